import { areaScreens } from '@/navigation';

/** All orders that stand. */
export const orderScreens = areaScreens(
  () => import('./lazy'),
  [
    'MyOrder',
    'BizMyOrdersPage',
    'OrderDetailPage',
    'PayOrder',
    'SalesOrderDetailPage',
    'ItineraryOrder',
    'WebPayPage',
    'BookingResultPage',
    'FlightChange',
  ],
);
