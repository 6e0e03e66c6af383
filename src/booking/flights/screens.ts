import type { FunctionComponent } from 'react';
import type { FlightLegProps, FlightOrderProps, FlightSearchProps } from '@/booking/common/screens';
import { areaScreens, type ScreenEntry } from '@/navigation';

/** Flights, from the search to the order. */
export const flightScreens = {
  ...areaScreens(() => import('@/booking/lazy'), ['DomesticFlightListPage']),
  // Not built yet.
  FlightSearchPage: {} as ScreenEntry<FunctionComponent<FlightSearchProps>>,
  IntlFlightListPage: {} as ScreenEntry<FunctionComponent<FlightLegProps>>,
  FlightOrderPage: {} as ScreenEntry<FunctionComponent<FlightOrderProps>>,
};
