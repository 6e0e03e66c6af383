import type { TradeOrder } from '@/net/services/Trade';
import { OrderState } from '../codes';
import { personKey, type MergedPassenger } from './mergedTrade';

/** What was asked for in such an order has not happened. */
const FRUITLESS: readonly number[] = [
  OrderState.refused,
  OrderState.cancelled,
  OrderState.reservationFailed,
  OrderState.changeFailed,
  OrderState.refundFailed,
];

/** The changes and refunds of somebody's ticket: done, or under way. */
export function followUps(ticket: MergedPassenger, orders: readonly TradeOrder[]) {
  const key = personKey(ticket);
  return orders.filter(
    ({ OrderID, StatusID, Passengers }) =>
      OrderID.startsWith(`${ticket.OrderID}.`) &&
      !FRUITLESS.includes(StatusID) &&
      Passengers.some((one) => personKey(one) === key),
  );
}
