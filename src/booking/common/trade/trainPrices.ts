import { locale } from '@/i18n/locale';
import { OrderOrigin } from '../codes';
import type { CabinPriceInfo } from '../show/CabinPriceRow';
import { isDerived, type MergedOrder } from './mergedTrade';
import { refundFee } from './refundFee';

/** "二等卧¥547x3", for each kind of seat. */
function seats({ parts }: MergedOrder) {
  const counts = new Map<string, number>();
  for (const { EurailP2P, Passengers } of parts) {
    for (const [place, { TicketPrice, PassengerQty }] of (EurailP2P?.Expenses ?? []).entries()) {
      const seat = EurailP2P!.Segments[place]?.Trains[0]?.CabinLevel ?? '';
      const kind = `${seat}¥${TicketPrice}`;
      counts.set(kind, (counts.get(kind) ?? 0) + (PassengerQty || Passengers.length));
    }
  }
  return [...counts].map(([kind, count]) => `${kind}x${count}`).join('  ');
}

/** What an order of trains costs; a change or a refund only its fee. */
export function trainPrice(orders: readonly MergedOrder[], order: MergedOrder): CabinPriceInfo {
  const { BusinessTypeID, TotalAmount: Price } = order;
  if (BusinessTypeID === OrderOrigin.refund) {
    const fee = refundFee(orders, order);
    return { type: 3, isBottom: true, ExtraPrice: locale.order_refundFee, Price: fee };
  }
  if (isDerived(order)) return { type: 3, isBottom: true, Price };
  return { type: 3, Price, ExtraPrice: seats(order) };
}
