import type { FunctionComponent } from 'react';
import type { FlightOrderProps } from '@/booking/common/screens';
import { COLORS } from '@/components/theme';
import { areaScreens, type ScreenEntry } from '@/navigation';

/** Flights, from the search to the order. */
export const flightScreens = {
  ...areaScreens(
    () => import('@/booking/lazy'),
    [
      'FlightSearchPage',
      'DomesticFlightListPage',
      'IntlFlightListPage',
      'BundleProductDetailPage',
      'CabinSelectPage',
      'LegacyHomePage',
    ],
    {
      FlightSearchPage: { background: COLORS.containerBg },
    },
  ),
  // Not built yet.
  FlightOrderPage: {} as ScreenEntry<FunctionComponent<FlightOrderProps>>,
};
