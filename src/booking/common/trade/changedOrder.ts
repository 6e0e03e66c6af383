import type { MergedPassenger, MergedTrade } from './mergedTrade';

interface Picks<Ticket> {
  orderDetail: { Trade: MergedTrade };
  picked: readonly Ticket[];
}

/**
 * For the search that finds another flight or train: the order that the tickets are from, with nobody but
 * those who change. Each of them still has the number of his own order, which stands among all `booked`.
 */
export function changedOrder<Ticket extends MergedPassenger>({
  orderDetail,
  picked,
}: Picks<Ticket>) {
  const order = { ...picked[0]!.ownOrder, Passengers: [...picked] };
  const booked = orderDetail.Trade.Orders.flatMap(({ parts }) => parts);
  return { Trade: { ...orderDetail.Trade, Orders: [order] }, booked };
}
