import { finder } from '../data/search';
import { dayOf } from '../dates';
import { date, optional, text, type Args, type Check } from '../fields';
import { refuse } from '../refusal';
import type { BookedOrder } from './bookedOrder';
import { upToDate } from './progress';
import { summaryOf } from './summary';

/** Forms send what nobody filled in as an empty text. */
const filled =
  <T>(check: Check<T>): Check<T | undefined> =>
  (value, name) =>
    value === '' ? undefined : optional(check)(value, name);

/** What all lists of orders can be searched by; the dates are those on which they were placed. */
export const searchFields = {
  PassengerName: filled(text),
  BookerName: filled(text),
  StartDate: filled(date),
  EndDate: filled(date),
};

interface Search extends Partial<Args<typeof searchFields>> {
  number?: string;
  state?: number;
  category?: number;
}

const fits = (order: BookedOrder, wanted: Search) =>
  (!wanted.number || order.SOShortNr === wanted.number.trim().toUpperCase()) &&
  (!wanted.state || summaryOf(order).StatusID === wanted.state) &&
  (!wanted.category ||
    order.ProductSalesOrders.some((one) => one.ProductCategoryID === wanted.category)) &&
  order.Passengers.some(({ PassengerName }) => finder(wanted.PassengerName)(PassengerName)) &&
  finder(wanted.BookerName)(order.BookerName) &&
  !(wanted.StartDate && dayOf(order.OrderDate) < dayOf(wanted.StartDate)) &&
  !(wanted.EndDate && dayOf(order.OrderDate) > dayOf(wanted.EndDate));

export const findOrder = (orders: BookedOrder[], number: string) =>
  upToDate(orders).find(({ SOShortNr }) => SOShortNr === number);

/** One of an order's products by its own number, behind the order. */
export function findProduct(orders: BookedOrder[], PSOShortNr: string) {
  for (const order of upToDate(orders)) {
    const product = order.ProductSalesOrders.find((one) => one.PSOShortNr === PSOShortNr);
    if (product) return [order, product] as const;
  }
  return refuse('没有找到这个订单');
}

/** The latest first. */
export const findOrders = (orders: BookedOrder[], wanted: Search) =>
  upToDate(orders)
    .filter((order) => fits(order, wanted))
    .toSorted((a, b) => b.OrderDate.localeCompare(a.OrderDate));
