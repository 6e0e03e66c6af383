import type { FunctionComponent } from 'react';
import type { BookingResultProps } from '@/booking/common/screens';
import { areaScreens, type ScreenEntry } from '@/navigation';

/** All orders that stand. */
export const orderScreens = {
  ...areaScreens(
    () => import('./lazy'),
    [
      'MyOrder',
      'BizMyOrdersPage',
      'OrderDetailPage',
      'PayOrder',
      'SalesOrderDetailPage',
      'ItineraryOrder',
      'WebPayPage',
    ],
  ),
  // Not built yet.
  BookingResultPage: {} as ScreenEntry<FunctionComponent<BookingResultProps>>,
  FlightChange: {} as ScreenEntry,
};
