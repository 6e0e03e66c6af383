import type { FlightLegProps } from '@/booking/common/screenProps';
import { screen, type Navigator, type ScreenName } from '@/navigation';

/** The page of the list from which a leg was chosen. */
const listOf = (navigator: Navigator, list: ScreenName, leg: number) =>
  navigator
    .getCurrentRoutes()
    .findLast(
      ({ component, passProps }) =>
        component === screen(list) && (passProps as FlightLegProps).sequence === leg,
    );

/** Flights of a travel application were chosen from none. */
export const hasLegList = (...leg: Parameters<typeof listOf>) => !!listOf(...leg);

/** Shows the list from which a leg was chosen, and closes those of the legs after it. */
export function backToLeg(navigator: Navigator, list: ScreenName, leg: number) {
  const route = listOf(navigator, list, leg);
  if (route) navigator.popToRoute(route);
}
