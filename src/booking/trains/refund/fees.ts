import { roundYuan } from '@/booking/common/money';
import type { TrainTicket } from '@/booking/common/trade/refundChange';
import { minutesBetween, type ServerTime } from '@/i18n/times';

/** What the railway keeps of a price, by the hours that are left at least. */
const shares = [
  [15 * 24, 0],
  [48, 0.05],
  [24, 0.1],
  [0, 0.2],
] as const;

/** Until the train of his present ticket leaves; nothing once it has left. */
export function hoursLeft({ ownOrder }: TrainTicket, now: ServerTime) {
  const train = ownOrder.EurailP2P?.Segments[0]?.Trains[0];
  const minutes = minutesBetween(now, train?.DepartureTime);
  return minutes === undefined ? undefined : minutes / 60;
}

/** What it costs to give a ticket back. */
export function refundFee(ticket: TrainTicket, now: ServerTime) {
  const hours = hoursLeft(ticket, now) ?? 0;
  const [, share] = shares.find(([atLeast]) => hours >= atLeast)!;
  const price = ticket.ownOrder.EurailP2P?.Expenses[0]?.TicketPrice ?? 0;
  return roundYuan(price * share);
}

/** "(27.65x2)"; fees that differ stand side by side. */
export function feeCalculation(offered: readonly number[], picked: readonly number[]) {
  const kinds = [...new Set(offered)].map(
    (fee) => `${fee}x${picked.filter((one) => one === fee).length}`,
  );
  return `(${kinds.join('+')})`;
}
