/** The screens that are built. */
export { BundleProductDetailPage } from '@/booking/common/products/BundleProductDetailPage';
export { DomesticFlightListPage } from './list/DomesticFlightListPage';
export { FlightSearchPage } from './search/FlightSearchPage';
