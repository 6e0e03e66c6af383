import { events } from '../../globals';
import { Page, screen, type Navigator, type NavRoute } from '../../navigation';
import { AccountInfo } from '../../net/AccountInfo';
import { isTraveller, type TravellerAccountRecord } from './record';

/**
 * What the caller wants once somebody has signed in. It travels with the route of the sign-in, so
 * that each caller gets the answer to his own question.
 */
interface SignInRequest {
  /** Takes the place of the sign-in screen. */
  component?: NavRoute;
  callback?: (user: TravellerAccountRecord) => void;
  /** The stack stays as it is. */
  disabled?: boolean;
}

/** Names differ by letter case: "Login" is the sign-in of the advisers. */
const ROUTE_NAMES = ['login', 'WelcomeOrMain'];

/** Opens the sign-in of travellers. Who leaves it by going back calls nothing. */
export function login(
  navigator?: Navigator | null,
  component?: NavRoute,
  callback?: SignInRequest['callback'],
  disabled?: boolean,
) {
  const passProps = { component, callback, disabled };
  navigator?.push({ name: 'login', component: screen('TravellerLoginPage'), passProps });
}

/** Lets a traveller bind a telephone number to his WeChat account, or go on without. */
export function bindPhone(
  navigator?: Navigator | null,
  component?: NavRoute,
  callback?: SignInRequest['callback'],
  disabled?: boolean,
) {
  const passProps = { component, callback, disabled };
  if (navigator) navigator.push(bindingRoute(navigator, passProps, 'login'));
}

/** Leaving this page ends the sign-in too, so it cannot be swiped away. */
export function bindingRoute(navigator: Navigator, passProps: NavRoute['passProps'], name = '') {
  const route: NavRoute = { name, component: screen('BindPhone'), passProps, type: 'noScroll' };
  route.goback = () => {
    events.emit('Login', '');
    finishSignIn(new Page(navigator, route));
  };
  return route;
}

/**
 * Hands control back to whoever asked for the sign-in; `page` is the screen where it ended. The
 * stack changes only while that is on top.
 */
export function finishSignIn(page: Page, backToSignIn = false) {
  const routes = page.navigator.getCurrentRoutes();
  const position = routes.findLastIndex(({ name }) => ROUTE_NAMES.includes(name ?? ''));
  const request = (routes[position] ?? page.route).passProps as SignInRequest | undefined;
  if (page.onTop && backToSignIn) page.navigator.popToRoute(routes[position]!);
  else if (page.onTop && !request?.disabled) goOn(page.navigator, position, request?.component);

  const user = AccountInfo.getUserInfo();
  if (user) events.emit('SyncUserInfo', '');
  if (!backToSignIn && isTraveller(user)) request?.callback?.(user);
}

/** `position` is that of the sign-in, or -1 when it was opened in another way. */
function goOn(navigator: Navigator, position: number, next?: NavRoute) {
  const routes = navigator.getCurrentRoutes();
  if (next) navigator.immediatelyResetRouteStackWithAnimation(routes.slice(0, position), next);
  else if (position >= 0) navigator.popToRoute(routes[Math.max(position - 1, 0)]!);
}
