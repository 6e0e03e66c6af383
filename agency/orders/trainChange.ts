import type { Data } from '../data';
import { dayOf } from '../dates';
import { refuse } from '../refusal';
import type { BookedOrder, ProductOrder } from './bookedOrder';
import { derive, findOriginal, heldTickets } from './derived';
import { hoursLeft, priceOf, trainFee } from './fees';
import { chargeChange } from './payment';
import type { Product } from './submittedOrder';

const CHANGE = 2;

/** Later than this only the counters at stations change tickets, or take them back. */
const LAST_HOURS = 35 / 60;

/** From here on a ticket can be changed only to trains of its own day, or earlier ones. */
const SAME_DAY_HOURS = 48;

/** Refuses to touch a ticket whose train leaves soon, or has left. */
export function checkInTime(product: ProductOrder) {
  const hours = hoursLeft(product);
  if (hours <= 0) refuse('列车已开出，不能办理改签和退票');
  if (hours < LAST_HOURS) refuse('距开车不足 35 分钟，请到车站窗口办理');
}

function checkRules(original: ProductOrder, { TrainDetails: [wanted] = [] }: Product) {
  if (original.PSOTypeID === CHANGE) refuse('车票只能改签一次');
  checkInTime(original);
  const day = dayOf(original.TrainDetails![0]!.DepartureDate);
  if (hoursLeft(original) < SAME_DAY_HOURS && dayOf(wanted!.DepartureDate) > day)
    refuse('开车前 48 小时内只能改签票面日期当日及以前的列车');
}

/** What a new ticket costs at first, and what goes back once it is issued. */
function sumsOf(original: ProductOrder, price: number) {
  const { fare } = priceOf(original, 'ADT');
  if (price > fare) return { owed: price, returned: fare };
  const difference = fare - price;
  return { owed: 0, returned: difference - trainFee(original, difference) };
}

export interface HeldSeats {
  order: BookedOrder;
  PSOShortNr: string;
  /** The new tickets, with those who are to have them. */
  wanted: Product;
  /** They will be gone. */
  willFail: boolean;
}

/** Those whose tickets are to be changed, as long as the railway's rules let them. */
export function checkTrainChange({ order, PSOShortNr, wanted }: Omit<HeldSeats, 'willFail'>) {
  const original = findOriginal(order, PSOShortNr);
  const travellers = wanted.PSOPassengers?.map(({ PassengerIndex }) => PassengerIndex) ?? [];
  const tickets = heldTickets(original, (one) => travellers.includes(one.PassengerIndex));
  if (!tickets.length || tickets.length !== travellers.length) refuse('所选旅客没有可以改签的车票');
  checkRules(original, wanted);
  return original;
}

const priceIn = ({ TrainExpenses }: Product) => TrainExpenses?.[0]?.TicketPrice ?? 0;

/** What has to be paid for a change before it is made. */
export function priceOfChange({ order, PSOShortNr, wanted }: HeldSeats) {
  const { owed } = sumsOf(findOriginal(order, PSOShortNr), priceIn(wanted));
  return owed * wanted.PSOPassengers!.length;
}

/** Exchanges tickets for others. A dearer one is paid first, before the old one's price goes back. */
export function changeTrain({ order, PSOShortNr, wanted, willFail }: HeldSeats, data?: Data) {
  const original = findOriginal(order, PSOShortNr);
  const { TrainDetails, TrainExpenses, PSOPassengers = [] } = wanted;
  const { owed, returned } = sumsOf(original, priceIn(wanted));
  const TotalAmount = owed * PSOPassengers.length;
  const change = {
    ...original,
    TrainDetails,
    TrainExpenses,
    PSOPassengers: PSOPassengers.map(({ PassengerIndex }) => ({ PassengerIndex })),
    TotalAmount,
  };
  if (data) chargeChange(order, change, data);
  order.TotalAmount += TotalAmount;
  const more = { PSOTypeID: CHANGE, willFail, returned: returned * PSOPassengers.length } as const;
  return derive(order, original, change, more, data);
}
