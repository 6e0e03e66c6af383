import { dayOf } from '../dates';
import type { BookedOrder, ProductOrder } from './bookedOrder';
import { HOLDING } from './ticket';

/** When people travel on a product order for which anybody still has a ticket. */
function timesOf({ PSOPassengers, TicketDetails = [], TrainDetails = [] }: ProductOrder) {
  if (!PSOPassengers.some(({ StatusID }) => HOLDING.includes(StatusID))) return [];
  return [
    ...TicketDetails.flatMap((one) => [one.TakeOffDate, one.ArrivalDate]),
    ...TrainDetails.flatMap((one) => [one.DepartureDate, one.ArrivalDate]),
  ];
}

/** After a change or refund the insurance of an order reaches from its first journey to its last one. */
export function moveInsurance({ ProductSalesOrders: products }: BookedOrder) {
  const days = products
    .flatMap(timesOf)
    .map((time) => dayOf(time))
    .toSorted();
  if (!days.length) return;
  const [EffectiveStart, EffectiveEnd] = [`${days[0]}T00:00:00`, `${days.at(-1)}T23:59:59`];
  for (const product of products) {
    if (!product.PSOInsurance) continue;
    product.PSOInsurance = { ...product.PSOInsurance, EffectiveStart, EffectiveEnd };
    product.FirstDepartureDate = EffectiveStart;
  }
}
