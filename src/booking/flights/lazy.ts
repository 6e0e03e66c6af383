/** The screens that are built. */
export { BundleProductDetailPage } from '@/booking/common/products/BundleProductDetailPage';
export { FlightOrderPage } from './order/FlightOrderPage';
export { AncillaryServicesPage } from './ancillary/AncillaryServicesPage';
export { SeatPreferencePage } from './ancillary/SeatPreferencePage';
export { CabinSelectPage } from './cabins/CabinSelectPage';
export { IntlFlightListPage } from './journeys/IntlFlightListPage';
export { LegacyHomePage } from './home/LegacyHomePage';
export { DomesticFlightListPage } from './list/DomesticFlightListPage';
export { ProductRecommendationPage } from './products/ProductRecommendationPage';
export { FlightSearchPage } from './search/FlightSearchPage';
