import { analytics } from '@/net/Analytics';
import type { PlacedOrder } from '@/net/services/OrderInfo';
import { CurrencyID, orderTime } from './salesOrder';

/** Tells the statistics of an order: flights are "A", hotels "H". Nobody waits for it. */
export const trackOrder = (
  BookerID: string,
  ProductCategoryCode: 'A' | 'H',
  { SOShortNr }: PlacedOrder,
  TotalAmount: number,
) =>
  analytics({
    AccessURL: '订单提交',
    ProductCategoryCode,
    BrowseOrder: {
      BookerID,
      SOShortNr,
      TotalAmount,
      CurrencyID,
      OrderDate: orderTime(),
    },
  });
