import { events } from '@/globals';
import { Page, screen, type Navigator, type NavRoute } from '@/navigation';
import { AccountInfo } from '@/net/AccountInfo';
import { isTraveller, type TravellerAccountRecord } from './record';

/**
 * What the caller wants once somebody has signed in. It travels with the route of the sign-in, so
 * that each caller gets the answer to his own question.
 */
export interface SignInRequest {
  /** Takes the place of the sign-in screen. */
  component?: NavRoute;
  callback?: (user: TravellerAccountRecord) => void;
  /** The sign-in screen stays, for the caller to remove. */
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
 * Hands control back to whoever asked for the sign-in. `page` is the screen where it ended: if the
 * user has left that, there is nothing to go on with.
 */
export function finishSignIn(page: Page, backToSignIn = false) {
  const routes = page.navigator.getCurrentRoutes();
  if (!routes.includes(page.route)) return;
  const position = routes.findLastIndex(({ name }) => ROUTE_NAMES.includes(name ?? ''));
  const signIn = routes[position] ?? page.route;
  const { component, callback, disabled } = (signIn.passProps ?? {}) as SignInRequest;
  if (page.onTop) {
    if (backToSignIn || disabled) page.navigator.popToRoute(signIn);
    else goOn(page.navigator, routes, position, component);
  }
  const user = AccountInfo.getUserInfo();
  if (user) events.emit('SyncUserInfo', '');
  if (!backToSignIn && isTraveller(user)) callback?.(user);
}

/** `position` is that of the sign-in, or -1 when it was opened in another way. */
function goOn(navigator: Navigator, routes: NavRoute[], position: number, next?: NavRoute) {
  if (next) navigator.immediatelyResetRouteStackWithAnimation(routes.slice(0, position), next);
  else if (position >= 0) navigator.popToRoute(routes[Math.max(position - 1, 0)]!);
}
