import type { AirSummary } from '@/booking/common/flights';
import { addReferenceFlights } from '@/booking/common/flights/referenceFlights';
import { openSignedIn } from '@/booking/common/order/openSignedIn';
import type { FlightLegProps, FlightOrderProps } from '@/booking/common/screenProps';
import { screen, type Given, type Page } from '@/navigation';

/** Where the last list leads to, at home and abroad. */

type Trip = NonNullable<FlightLegProps['routetrip']>;

/** Whoever writes a travel application only wants to say which flights he has in mind. */
export const isProposal = (trip?: Trip): trip is Trip & Pick<Required<Trip>, 'referenceTrips'> =>
  !!trip?.referenceTrips;

/** Back to the application, from where the search was opened. */
export function proposeFlights(
  { navigator, onTop }: Page,
  trip: Parameters<typeof addReferenceFlights>[0],
  flights: readonly AirSummary[],
  param: FlightLegProps['param'],
) {
  if (!onTop) return;
  const routes = navigator.getCurrentRoutes();
  const search = routes.findLastIndex(({ component }) => component === screen('FlightSearchPage'));
  navigator.popToRoute(routes[search - 1]!);
  addReferenceFlights(trip, flights, param);
}

export const openOrder = (page: Page, passProps: Given<FlightOrderProps>) =>
  openSignedIn(page, { component: screen('FlightOrderPage'), passProps });
