/** The screens that load with the first of them. */
export { MyOrder } from './list/MyOrder';
export { BizMyOrdersPage } from './list/BizMyOrdersPage';
export { PayOrder } from './pay/PayOrder';
export { SalesOrderDetailPage } from './detail/SalesOrderDetailPage';
export { ItineraryOrderPage as ItineraryOrder } from './trips/ItineraryOrderPage';
