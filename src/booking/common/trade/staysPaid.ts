/*
 * Picks the booked trains and the insurance out of a merged trade and turns them into at most two
 * lines, the fee first; where neither applies the list is empty.
 */
import { locale } from '@/i18n/locale';
import { OrderOrigin, OrderState, Product } from '../codes';
import { totalYuan } from '../money';
import { isFruitless, type MergedTrade } from './mergedTrade';
import { serviceFee } from './trainPrices';

/** What does not come back with the tickets of an order, in words. */
export function staysPaid({ Orders }: MergedTrade) {
  const trains = Orders.filter(
    ({ OrderType, BusinessTypeID }) =>
      OrderType === Product.train && BusinessTypeID === OrderOrigin.booked,
  );
  const total = totalYuan(trains.map(({ TotalAmount }) => TotalAmount));
  // Empty where a ticket's price is unknown or nothing is left over, and then its line falls away.
  const fee = serviceFee(
    trains.flatMap(({ parts }) => parts),
    total,
  );
  const isInsured = Orders.some(
    (one) =>
      one.OrderType === Product.insurance &&
      one.StatusID !== OrderState.refunded &&
      !isFruitless(one),
  );
  return [
    ...(fee ? [locale.order_feeStays.replace('#', fee)] : []),
    ...(isInsured ? [locale.order_insuranceStays] : []),
  ];
}
