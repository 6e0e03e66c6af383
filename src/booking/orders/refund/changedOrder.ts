import type { ChangedOrder } from '@/booking/common/screens';
import type { FlightRefundChangeStore } from '@/booking/common/trade/refundChange';

/**
 * For the search that finds other flights: the order that the tickets are from, with nobody but those who
 * change. Each of them still has the number of his own order.
 */
export function changedOrder({ orderDetail, picked }: FlightRefundChangeStore): ChangedOrder {
  const order = { ...picked[0]!.ownOrder, Passengers: picked };
  return { Trade: { ...orderDetail.Trade, Orders: [order] } };
}
