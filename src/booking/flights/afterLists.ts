import type { AirSummary } from '@/booking/common/flights';
import { addReferenceFlights } from '@/booking/common/flights/referenceFlights';
import type { FlightLegProps, FlightOrderProps } from '@/booking/common/screens';
import { screen, type Given, type Page, type RouteTo } from '@/navigation';
import { bookingUser } from '@/net/bookingUser';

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

/** For what belongs to somebody: whoever is nobody yet signs in first. */
export function openSignedIn<Props>(page: Page, route: RouteTo<Props>) {
  if (bookingUser()) page.push(route);
  else
    page.push({
      // By this name the sign-in finds what comes after it.
      name: 'login',
      component: screen('TravellerLoginPage'),
      passProps: { component: route },
    });
}

export const openOrder = (page: Page, passProps: Given<FlightOrderProps>) =>
  openSignedIn(page, { component: screen('FlightOrderPage'), passProps });
