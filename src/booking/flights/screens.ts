import type { FunctionComponent } from 'react';
import type { FlightLegProps, FlightOrderProps, FlightSearchProps } from '@/booking/common/screens';
import type { ScreenEntry } from '@/navigation';

/** Flights, from the search to the order. */
export const flightScreens = {
  // Not built yet.
  FlightSearchPage: {} as ScreenEntry<FunctionComponent<FlightSearchProps>>,
  DomesticFlightListPage: {} as ScreenEntry<FunctionComponent<FlightLegProps>>,
  IntlFlightListPage: {} as ScreenEntry<FunctionComponent<FlightLegProps>>,
  FlightOrderPage: {} as ScreenEntry<FunctionComponent<FlightOrderProps>>,
};
