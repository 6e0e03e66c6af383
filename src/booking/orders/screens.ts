import type { FunctionComponent } from 'react';
import type { BookingResultProps, WebPayProps } from '@/booking/common/screens';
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
    ],
  ),
  // Not built yet.
  WebPayPage: {} as ScreenEntry<FunctionComponent<WebPayProps>>,
  BookingResultPage: {} as ScreenEntry<FunctionComponent<BookingResultProps>>,
  FlightChange: {} as ScreenEntry,
};
