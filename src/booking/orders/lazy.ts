/** The screens that load with the first of them. */
export { MyOrder } from './list/MyOrder';
export { BizMyOrdersPage } from './list/BizMyOrdersPage';
export { OrderDetailPage } from './detail/OrderDetailPage';
export { PayOrder } from './followed/pay/PayOrder';
export { SalesOrderDetailPage } from './followed/SalesOrderDetailPage';
export { ItineraryOrderPage as ItineraryOrder } from './trips/ItineraryOrderPage';
export { WebPayPage } from './pay/WebPayPage';
export { FlightChange } from './refund/FlightChange';
export { BookingResultPage } from './result/BookingResultPage';
