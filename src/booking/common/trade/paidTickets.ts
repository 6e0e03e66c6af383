import type { TradeOrder } from '@/net/services/Trade';
import { totalYuan } from '../money';
import type { MergedPassenger } from './mergedTrade';

/** What somebody of this kind has paid for his ticket: a ticket order has one line for each kind. */
function lineFor({ Ticket }: Pick<TradeOrder, 'Ticket'>, kind: string) {
  const lines = Ticket?.Expenses ?? [];
  return lines.find(({ PassengerTypeCode }) => PassengerTypeCode === kind) ?? lines[0];
}

/** What one traveller's ticket has cost with its tax. */
export function ticketPrice({ Type, ownOrder }: Pick<MergedPassenger, 'Type' | 'ownOrder'>) {
  const { EurailP2P } = ownOrder;
  if (EurailP2P) return totalYuan(EurailP2P.Expenses.map(({ TicketPrice }) => TicketPrice));
  const line = lineFor(ownOrder, Type);
  return line ? totalYuan([line.TicketPrice, line.Tax]) : 0;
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
