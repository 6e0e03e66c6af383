/** The screens that are built. */
export { HotelListPage } from './list/HotelListPage';
export { HotelSearchPage } from './search/HotelSearchPage';
export { HotelOrderFillPage } from './order/HotelOrderFillPage';
