import type { FunctionComponent } from 'react';
import type { FlightOrderProps, FlightSearchProps } from '@/booking/common/screens';
import type { ScreenEntry } from '@/navigation';

/** Flights, from the search to the order. */
export const flightScreens = {
  // Not built yet.
  FlightSearchPage: {} as ScreenEntry<FunctionComponent<FlightSearchProps>>,
  FlightOrderPage: {} as ScreenEntry<FunctionComponent<FlightOrderProps>>,
};
