import { refuse } from '../refusal';
import type { Product } from './submittedOrder';
import { productOrder, type BookedOrder } from './bookedOrder';
import { setState } from './states';

/** The number of the latest change or refund that came from a product order, 0 without any. */
export const latestChange = ({ ProductSalesOrders }: BookedOrder, PSOShortNr: string) =>
  ProductSalesOrders.filter((one) => one.PSOShortNr.startsWith(`${PSOShortNr}.`)).length;

/** Exchanges tickets of a product order for others. */
export function changeTickets(order: BookedOrder, PSOShortNr: string, wanted: Product[]) {
  const original = order.ProductSalesOrders.find((one) => one.PSOShortNr === PSOShortNr);
  if (!original) return refuse('没有找到原订单');
  const travellers = new Set(wanted.flatMap((one) => one.PSOPassengers ?? []).map(indexOf));
  const tickets = original.PSOPassengers.filter((one) => travellers.has(indexOf(one)));
  if (!tickets.length || tickets.some(({ StatusID }) => StatusID !== 22)) {
    refuse('所选旅客没有可以改签的客票');
  }
  for (const ticket of tickets) ticket.StatusID = 18;
  for (const product of wanted) {
    const change = productOrder(product, order.Passengers.length);
    change.PSOShortNr = `${PSOShortNr}.${latestChange(order, PSOShortNr) + 1}`;
    change.PSOTypeID = 2;
    change.TravelNatureCode = original.TravelNatureCode;
    setState(change, 17);
    order.ProductSalesOrders.push(change);
    order.TotalAmount += change.TotalAmount;
  }
}

const indexOf = ({ PassengerIndex }: { PassengerIndex: number }) => PassengerIndex;
