/*
 * Exchanges train tickets for seats on another train in two calls: one holds the seats, the other
 * takes them. The first request is built from the old tickets and the chosen train; the second
 * repeats its order id and passes on what the hold returned. `changePrice` serves both the price
 * shown on the form and the amount sent, so the two agree. To avoid asking twice, `isOn`
 * recognises the wanted train among the orders of changes it is given.
 */
import { roundYuan } from '@/booking/common/money';
import { CurrencyID } from '@/booking/common/order/salesOrder';
import type { ChangedTrainOrder } from '@/booking/common/screenProps';
import type { TrainTicket } from '@/booking/common/trade/refundChange';
import { TicketExchange } from '@/booking/common/trade/TicketExchange';
import { locale } from '@/i18n/locale';
import { dayOf } from '@/i18n/times';
import { changeOrFail } from '@/net/answers';
import { restCall } from '@/net/facade';
import type { TradeOrder } from '@/net/services/Trade';
import { accepted, tellAt, type VendorAnswer } from '../railway';
import { getSeatType } from './seats';
import { arrivalTime, departureTime, priceOf, type ChosenTrain } from './trainOrder';

/**
 * The reply may be null and both of its fields may be absent, which is why they are read with `?.`
 * further down.
 */
const toChange = restCall<
  { ToChangeInfo?: VendorAnswer; new_merchant_order_id?: string } | null,
  ReturnType<typeof changeRequest>
>('Train.ToChange');

const confirmChange = restCall<
  unknown,
  {
    order_id: string;
    new_merchant_order_id?: string;
    callbackurl: string;
    ToChangeInfo?: VendorAnswer;
    UseStatus: 1;
  }
>('Train.ConfirmChange');

/**
 * An order without rail details or segments gives an empty list, so callers can search it without
 * checking first.
 */
const trainsIn = ({ EurailP2P }: TradeOrder) =>
  (EurailP2P?.Segments ?? []).flatMap(({ Trains }) => Trains);

/** Of one of the tickets that were bought together. */
const pricePaid = ({ ownOrder }: TrainTicket) => ownOrder.EurailP2P?.Expenses[0]?.TicketPrice ?? 0;

/** A dearer ticket is paid in full, and the old one goes back; for any other nothing is owed. */
export function changePrice(ticket: TrainTicket, chosen: ChosenTrain) {
  // The full new price is due, not the difference: with 300 paid, a ticket of 450 costs 450, while
  // one of 300 or 200 costs 0. Where the old order has no expense, the price paid counts as 0, and
  // any positive price is due in full.
  const price = priceOf(chosen);
  return price > pricePaid(ticket) ? price : 0;
}

/**
 * Needs at least one ticket, and all of them from one order and at one price: order id, bill
 * number, former class and price are read from the first, and only names and document numbers from
 * each. Two tickets at 450 give a `Qty` of 2 and a `TotalAmount` of 900.
 */
function changeRequest(tickets: readonly TrainTicket[], chosen: ChosenTrain) {
  const { param, detail, data } = chosen;
  const { OrderID, EurailP2P } = tickets[0]!.ownOrder;
  // Only the first train of the old order tells the former class. Where it is missing,
  // `getSeatType('')` finds no such name and gives '10'.
  const [former] = trainsIn(tickets[0]!.ownOrder);
  const TicketPrice = changePrice(tickets[0]!, chosen);
  const billNumber = EurailP2P?.OriginalVendorOrderID ?? '';
  return {
    order_id: EurailP2P?.MiddleVendorOrderID ?? '',
    merchant_order_id: OrderID,
    from_station_code: param.departures[0]!.cityCode,
    from_station_name: detail.from_station,
    to_station_code: param.arrivals[0]!.cityCode,
    to_station_name: detail.arrive_station,
    isChangeTo: '0',
    out_ticket_billno: billNumber,
    change_train_no: detail.train_code,
    change_from_time: departureTime(chosen),
    change_to_time: arrivalTime(chosen),
    seat_type: getSeatType(former?.CabinLevel ?? ''),
    change_seat_type: getSeatType(data.type),
    callbackurl: tellAt('Applichange'),
    ticketinfo: tickets.map(({ Name, CertNr }) => ({
      user_name: Name,
      user_ids: CertNr,
      old_ticket_no: billNumber,
    })),
    ExpenseInfos: [
      {
        PassengerTypeCode: 'ADT',
        Qty: tickets.length,
        TicketPrice,
        OtherFee: 0,
        TotalAmount: roundYuan(TicketPrice * tickets.length),
        CurrencyID,
      },
    ],
  };
}

/** Exchanges the tickets of an order for another train: its seats are held, and then taken. */
export class TrainChange extends TicketExchange<TrainTicket, ChosenTrain> {
  constructor(order: ChangedTrainOrder) {
    super(order);
  }

  protected override get texts() {
    return { done: locale.change_asked, failed: locale.change_notAsked };
  }

  protected override async send(tickets: readonly TrainTicket[], chosen: ChosenTrain) {
    const request = changeRequest(tickets, chosen);
    // The hold has to succeed first, because the confirmation needs the new order id and the
    // `ToChangeInfo` that come with its reply.
    const { Result } = await changeOrFail(async () =>
      accepted(await toChange(request), (reply) => reply.Result?.ToChangeInfo),
    );
    return changeOrFail(() =>
      confirmChange({
        order_id: request.order_id,
        new_merchant_order_id: Result?.new_merchant_order_id,
        callbackurl: tellAt('AppliComfigChange'),
        ToChangeInfo: Result?.ToChangeInfo,
        UseStatus: 1,
      }),
    );
  }

  /**
   * Number and day must both match, since a train number alone doesn't tell the day.
   * `DepartureTime` is cut to its day because the search holds only dates. One matching train in
   * any of the orders is enough.
   */
  protected override isOn(changes: readonly TradeOrder[], chosen: ChosenTrain) {
    return changes
      .flatMap(trainsIn)
      .some(
        ({ TrainNumber, DepartureTime }) =>
          TrainNumber === chosen.detail.train_code &&
          dayOf(DepartureTime) === chosen.param.departureDates[0],
      );
  }
}
