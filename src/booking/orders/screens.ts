import type { FunctionComponent } from 'react';
import type { OrderDetailProps } from '@/booking/common/screens';
import { areaScreens, type ScreenEntry } from '@/navigation';

/** All orders that stand. */
export const orderScreens = {
  ...areaScreens(
    () => import('./lazy'),
    ['MyOrder', 'BizMyOrdersPage', 'PayOrder', 'SalesOrderDetailPage', 'ItineraryOrder'],
  ),
  // Not built yet.
  OrderDetailPage: {} as ScreenEntry<FunctionComponent<OrderDetailProps>>,
};
