import { COLORS } from '@/components/theme';
import { areaScreens } from '@/navigation';

/** Flights, from the search to the order. */
export const flightScreens = areaScreens(
  () => import('@/booking/lazy'),
  [
    'FlightSearchPage',
    'DomesticFlightListPage',
    'IntlFlightListPage',
    'BundleProductDetailPage',
    'CabinSelectPage',
    'FlightOrderPage',
    'ProductRecommendationPage',
    'AncillaryServicesPage',
    'SeatPreferencePage',
    'LegacyHomePage',
  ],
  {
    FlightSearchPage: { background: COLORS.containerBg },
  },
);
