import { areaScreens } from '@/navigation';

export const orderScreens = areaScreens(
  () => import('./lazy'),
  ['MyOrder', 'BizMyOrdersPage', 'PayOrder', 'SalesOrderDetailPage', 'ItineraryOrder'],
);
