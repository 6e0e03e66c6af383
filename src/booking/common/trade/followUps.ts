import type { TradeOrder, TradePassenger } from '@/net/services/Trade';
import { isFruitless, personKey } from './mergedTrade';

/** Somebody's ticket, with the number of the order that it is from. */
type Ticket = TradePassenger & Pick<TradeOrder, 'OrderID'>;

/** The changes and refunds of somebody's ticket: done, or under way. */
export function followUps(ticket: Ticket, orders: readonly TradeOrder[]) {
  const key = personKey(ticket);
  return orders.filter(
    (order) =>
      order.OrderID.startsWith(`${ticket.OrderID}.`) &&
      !isFruitless(order) &&
      order.Passengers.some((one) => personKey(one) === key),
  );
}
