import type { Data } from '../data';
import { refuse } from '../refusal';
import { productOrder, type BookedOrder, type ProductOrder } from './bookedOrder';
import { payBack } from './payment';
import { moveOn, originalNumber } from './progress';
import { OrderState } from './states';
import { Ticket } from './ticket';
import type { Product } from './submittedOrder';

export const findOriginal = ({ ProductSalesOrders }: BookedOrder, PSOShortNr: string) =>
  ProductSalesOrders.find((one) => one.PSOShortNr === PSOShortNr) ?? refuse('没有找到原订单');

/** The number of the latest change or refund that came from a product order, 0 without any. */
export const latestChange = ({ ProductSalesOrders }: BookedOrder, PSOShortNr: string) =>
  ProductSalesOrders.filter((one) => originalNumber(one) === PSOShortNr).length;

/** The tickets that are meant, if each of them can still be changed or given back. */
export function heldTickets(
  { PSOPassengers }: ProductOrder,
  isMeant: (ticket: ProductOrder['PSOPassengers'][number]) => boolean,
) {
  const tickets = PSOPassengers.filter(isMeant);
  return tickets.every(({ StatusID }) => StatusID === Ticket.holds) ? tickets : [];
}

type Derived = Pick<ProductOrder, 'PSOTypeID' | 'willFail' | 'returned'>;

/** Adds a change or refund to an order. It has the number of what it comes from, a point, and 1, 2, … */
export function derive(
  order: BookedOrder,
  origin: ProductOrder,
  sent: Product,
  more: Derived,
  data?: Data,
) {
  const derived = productOrder(sent, order.Passengers.length);
  const isChange = more.PSOTypeID === 2;
  Object.assign(derived, more, {
    PSOShortNr: `${origin.PSOShortNr}.${latestChange(order, origin.PSOShortNr) + 1}`,
    TravelNatureCode: origin.TravelNatureCode,
    payBack:
      data && payBack(order, isChange ? derived : origin, derived.PSOPassengers.length, data),
  });
  order.ProductSalesOrders.push(derived);
  moveOn(order, derived, isChange ? OrderState.changing : OrderState.refunding);
  return derived;
}
