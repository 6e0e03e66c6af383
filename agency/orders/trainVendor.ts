/*
 * Answers requests to change or refund train tickets in the vendor's manner. A change runs in two
 * steps: `holdSeats` checks it, prices it and stores it in `railway.held`, and `takeSeats` fetches
 * it by its new number, checks it again and carries it out. A refund is done in one call by
 * `refundTrain`. Holding and refunding go through `asVendor`, which puts refusals into the
 * vendor's form, while a refusal on confirming is passed on as it is.
 */
import type { Data } from '../data';
import { refuse, Refusal } from '../refusal';
import { classNames } from '../trains/kinds';
import { isLastGone, seatsLeft } from '../trains/offers';
import { railCity, railCode } from '../trains/stations';
import type { BookedOrder, ProductOrder } from './bookedOrder';
import { heldTickets, latestChange } from './derived';
import { trainOffer } from './offeredTrains';
import { refundTickets, worthOf } from './refund';
import { findProduct } from './search';
import { originalNumber } from './progress';
import { changeTrain, checkInTime, checkTrainChange, priceOfChange } from './trainChange';

const ACCEPTED = { return_code: '000' };
const REFUSED = { return_code: '101' };

/** The vendor of train tickets says no in an answer of its own, which the gateway hands on. */
function asVendor<Answer>(work: () => Answer, refusal: object): Answer {
  // The work has to be synchronous, as the rejection of a promise would get past this `try`.
  // Errors other than a `Refusal` are thrown on unchanged.
  try {
    return work();
  } catch (error) {
    if (error instanceof Refusal) refuse(error.Msg, { Code: 0, Result: refusal });
    throw error;
  }
}

/**
 * Name and certificate number must both match a passenger. Somebody unknown gets the place -1,
 * which holds no ticket, so a refund that includes him is refused as a whole.
 */
interface Person {
  user_name: string;
  user_ids: string;
}

/** Their places among all who travel on an order. */
const placesOf = ({ Passengers }: BookedOrder, people: Person[]) =>
  people.map(({ user_name, user_ids }) =>
    Passengers.findIndex((one) => one.PassengerName === user_name && one.CertNr === user_ids),
  );

interface ChangeRequest {
  merchant_order_id: string;
  from_station_code: string;
  to_station_code: string;
  change_train_no: string;
  change_from_time: string;
  /** The place of its name among all classes. */
  change_seat_type: string;
  ticketinfo: Person[];
  /**
   * Only the first entry is looked at, and its amount has to equal the price of the change.
   */
  ExpenseInfos: { TotalAmount: number }[];
}

/** What is wanted in place of the tickets that were booked: another train between the same cities. */
function wantedTickets({ TrainDetails = [], ...original }: ProductOrder, asked: ChangeRequest) {
  const booked = TrainDetails[0] ?? refuse('该订单没有火车票');
  // The booked cities are turned into codes so that they can be compared with those asked for; the
  // stations within a city may differ.
  const codes = [booked.DepartureCity, booked.ArrivalCity].map((name) => railCode(railCity(name)));
  if (codes.join() !== [asked.from_station_code, asked.to_station_code].join())
    refuse('改签不能更换出发或到达城市');
  const { train, seats, price } = trainOffer({
    ...booked,
    TrainNr: asked.change_train_no,
    DepartureDate: asked.change_from_time,
    CabinClass: classNames[Number(asked.change_seat_type)] ?? '',
  });
  const Qty = asked.ticketinfo.length;
  if (seatsLeft(train, seats) < Qty) refuse(`${train.code} 的${seats.name}余票不足`);
  const detail = {
    ...booked,
    TrainNr: train.code,
    CabinClass: seats.name,
    Seat: '',
    DepartureTrainStationName: train.from,
    ArrivalTrainStationName: train.to,
    DepartureDate: train.departure,
    ArrivalDate: train.arrival,
    ElapsedTime: train.minutes,
  };
  // Whether the change will fail is settled here, while seats are being held, and travels with the
  // held change until it is confirmed. The price carries no booking fee: two tickets at 900 come
  // to 1800.
  return {
    willFail: isLastGone(train, seats),
    wanted: {
      ...original,
      TrainDetails: [detail],
      TrainExpenses: [{ TicketPrice: price, OtherFee: 0, Qty, TotalAmount: price * Qty }],
    },
  };
}

/** Holds seats for tickets that are to be changed, which binds nobody. */
export const holdSeats = (asked: ChangeRequest, { bookedOrders, railway }: Data) =>
  asVendor(
    () => {
      const PSOShortNr = asked.merchant_order_id;
      const [order, original] = findProduct(bookedOrders, PSOShortNr);
      const { wanted, willFail } = wantedTickets(original, asked);
      const PSOPassengers = placesOf(order, asked.ticketinfo).map((PassengerIndex) => ({
        PassengerIndex,
      }));
      const change = { order, PSOShortNr, wanted: { ...wanted, PSOPassengers }, willFail };
      // This comes before the price, so a change that isn't allowed is refused for that reason and
      // not for a wrong amount.
      checkTrainChange(change);
      const price = priceOfChange(change);
      if (asked.ExpenseInfos[0]?.TotalAmount !== price)
        refuse(`改签现需先支付 ¥${price}，请重新查询`);
      // The number continues from the latest change of the same tickets: after change 1 the new
      // one ends in `.2`.
      const new_merchant_order_id = `${PSOShortNr}.${latestChange(order, PSOShortNr) + 1}`;
      railway.held.set(new_merchant_order_id, change);
      return { ToChangeInfo: ACCEPTED, new_merchant_order_id };
    },
    { ToChangeInfo: REFUSED },
  );

/** Changes the tickets for which seats are held. */
export function takeSeats(number: string, data: Data) {
  const change = data.railway.held.get(number) ?? refuse('没有可以确认的改签，请重新申请');
  // Removed before the check, so a held change can be confirmed once at most; if the check refuses
  // it, seats must be asked for anew.
  data.railway.held.delete(number);
  // Time may have passed since the seats were held, so what was allowed then may be too late now.
  checkTrainChange(change);
  changeTrain(change, data);
  return ACCEPTED;
}

interface RefundRequest {
  merchant_order_id: string;
  refund_order_type: '1' | '3';
  refundinfo: Person[];
}

/** Those for which people have tickets: as first booked, or what they were changed to. */
function ordersMeant(order: BookedOrder, { merchant_order_id, refund_order_type }: RefundRequest) {
  const isMeant = (one: ProductOrder) =>
    refund_order_type === '1'
      ? one.PSOShortNr === merchant_order_id
      : one.PSOTypeID === 2 && originalNumber(one) === merchant_order_id;
  return order.ProductSalesOrders.filter(isMeant);
}

/** Gives tickets back, for what the railway leaves of their price by now. */
export const refundTrain = (asked: RefundRequest, data: Data) =>
  asVendor(() => {
    const [order] = findProduct(data.bookedOrders, asked.merchant_order_id);
    const places = placesOf(order, asked.refundinfo);
    const found = ordersMeant(order, asked)
      .map((product) => ({
        product,
        tickets: heldTickets(product, ({ PassengerIndex }) => places.includes(PassengerIndex)),
      }))
      .filter(({ tickets }) => tickets.length);
    // Everybody named must have a ticket to give back. If two are named and one has returned his
    // already, 1 is not 2 and neither gets a refund.
    if (found.flatMap(({ tickets }) => tickets).length !== places.length)
      refuse('所选旅客没有可以退的车票');
    // All products are checked before the first ticket is touched, so a late one can't leave the
    // request half done.
    for (const { product } of found) checkInTime(product);
    for (const { product, tickets } of found) {
      // The worth is written on the ticket at the time of asking, so the amount is fixed by the
      // hours left now.
      for (const ticket of tickets) ticket.namedRefund = worthOf(order, product, ticket);
      const amounts = tickets.map(
        ({ TicketNr, namedRefund = 0 }) => [TicketNr, namedRefund] as const,
      );
      refundTickets(order, product.PSOShortNr, new Map(amounts), data);
    }
    return ACCEPTED;
  }, REFUSED);
