import type { TradeOrder } from '@/net/services/Trade';
import { isFruitless, personKey, type MergedPassenger } from './mergedTrade';

/** The changes and refunds of somebody's ticket: done, or under way. */
export function followUps(ticket: MergedPassenger, orders: readonly TradeOrder[]) {
  const key = personKey(ticket);
  return orders.filter(
    (order) =>
      order.OrderID.startsWith(`${ticket.OrderID}.`) &&
      !isFruitless(order) &&
      order.Passengers.some((one) => personKey(one) === key),
  );
}
