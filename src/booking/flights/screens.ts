import type { FunctionComponent } from 'react';
import type { CabinSelectProps, FlightLegProps, FlightOrderProps } from '@/booking/common/screens';
import { COLORS } from '@/components/theme';
import { areaScreens, type ScreenEntry } from '@/navigation';

/** Flights, from the search to the order. */
export const flightScreens = {
  ...areaScreens(
    () => import('@/booking/lazy'),
    ['FlightSearchPage', 'DomesticFlightListPage', 'BundleProductDetailPage'],
    {
      FlightSearchPage: { background: COLORS.containerBg },
    },
  ),
  // Not built yet.
  IntlFlightListPage: {} as ScreenEntry<FunctionComponent<FlightLegProps>>,
  CabinSelectPage: {} as ScreenEntry<FunctionComponent<CabinSelectProps>>,
  FlightOrderPage: {} as ScreenEntry<FunctionComponent<FlightOrderProps>>,
};
