import type { FlightLegProps } from '@/booking/common/screens';
import { screen, type Navigator, type ScreenName } from '@/navigation';

/** Shows the list from which a leg was chosen, and closes those of the legs after it. */
export function backToLeg(navigator: Navigator, list: ScreenName, leg: number) {
  const route = navigator
    .getCurrentRoutes()
    .findLast(
      ({ component, passProps }) =>
        component === screen(list) && (passProps as FlightLegProps).sequence === leg,
    );
  if (route) navigator.popToRoute(route);
}
