import { totalYuan } from '../money';
import type { TradeOrder } from '@/net/services/Trade';

/** What somebody of this kind has paid for his ticket: a ticket order has one line for each kind. */
export function lineFor({ Ticket }: Pick<TradeOrder, 'Ticket'>, kind: string) {
  const lines = Ticket?.Expenses ?? [];
  return lines.find(({ PassengerTypeCode }) => PassengerTypeCode === kind) ?? lines[0];
}

/** What all who travel on it have paid, ticket and tax apart. */
export function paidFor(orders: readonly TradeOrder[]) {
  const lines = orders.flatMap((order) =>
    order.Passengers.flatMap(({ Type }) => lineFor(order, Type) ?? []),
  );
  return {
    tickets: totalYuan(lines.map(({ TicketPrice }) => TicketPrice)),
    taxes: totalYuan(lines.map(({ Tax }) => Tax)),
  };
}
