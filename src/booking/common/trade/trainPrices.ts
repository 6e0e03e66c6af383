import { locale } from '@/i18n/locale';
import type { TradeOrder } from '@/net/services/Trade';
import { OrderOrigin } from '../codes';
import { roundYuan, showYuan, totalYuan } from '../money';
import type { CabinPriceInfo } from '../show/CabinPriceRow';
import { isDerived, type MergedOrder } from './mergedTrade';
import { refundFee } from './refundFee';

type Priced = Pick<TradeOrder, 'EurailP2P'> & { Passengers: readonly unknown[] };

const ticketsOf = ({ EurailP2P, Passengers }: Priced) =>
  (EurailP2P?.Expenses ?? []).map(({ TicketPrice, PassengerQty }, place) => ({
    seat: EurailP2P!.Segments[place]?.Trains[0]?.CabinLevel ?? '',
    TicketPrice,
    count: PassengerQty || Passengers.length,
  }));

/** "服务费 ¥20": what of a total is not the price of its tickets; nothing where that is not known. */
export function serviceFee(orders: readonly Priced[], total: number) {
  const tickets = orders.flatMap(ticketsOf);
  const fee = roundYuan(total - totalYuan(tickets.map((one) => one.TicketPrice * one.count)));
  const isKnown = tickets.length > 0 && tickets.every((one) => one.TicketPrice > 0);
  return isKnown && fee > 0 ? `${locale.booking_serviceFee} ${showYuan(fee)}` : '';
}

/** "二等卧¥547x3", for each kind of seat, and the fee for all of them. */
function calculation({ parts, TotalAmount }: MergedOrder) {
  const counts = new Map<string, number>();
  for (const { seat, TicketPrice, count } of parts.flatMap(ticketsOf)) {
    const kind = `${seat}¥${TicketPrice}`;
    counts.set(kind, (counts.get(kind) ?? 0) + count);
  }
  const seats = [...counts].map(([kind, count]) => `${kind}x${count}`);
  return [...seats, serviceFee(parts, TotalAmount)].filter(Boolean).join('  ');
}

/** What an order of trains costs; a change or a refund only its fee. */
export function trainPrice(orders: readonly MergedOrder[], order: MergedOrder): CabinPriceInfo {
  const { BusinessTypeID, TotalAmount: Price } = order;
  if (BusinessTypeID === OrderOrigin.refund) {
    const fee = refundFee(orders, order);
    return { type: 3, isBottom: true, ExtraPrice: locale.order_refundFee, Price: fee };
  }
  if (isDerived(order)) return { type: 3, isBottom: true, Price };
  return { type: 3, Price, ExtraPrice: calculation(order) };
}
