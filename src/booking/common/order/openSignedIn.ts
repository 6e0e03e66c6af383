import { screen, type Given, type Page, type RouteTo, type ScreenProps } from '@/navigation';
import { bookingUser } from '@/net/bookingUser';

/** What follows takes the place of the sign-in as a page, or is called once somebody has signed in. */
export const signIn = (page: Page, next: Given<ScreenProps<'TravellerLoginPage'>>) =>
  // By this name the sign-in finds what comes after it.
  page.push({ name: 'login', component: screen('TravellerLoginPage'), passProps: next });

/** For what belongs to somebody: whoever is nobody yet signs in first. */
export function openSignedIn<Props>(page: Page, route: RouteTo<Props>) {
  if (bookingUser()) page.push(route);
  else signIn(page, { component: route });
}
