/** The screens that are built. */
export { HotelDetailPage } from './detail/HotelDetailPage';
export { HotelListPage } from './list/HotelListPage';
export { HotelSearchPage } from './search/HotelSearchPage';
export { HotelOrderFillPage } from './order/HotelOrderFillPage';
