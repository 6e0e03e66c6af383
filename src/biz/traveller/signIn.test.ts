/*
 * Checks where the end of a traveller sign-in leaves the page stack and whom it tells. `open`
 * builds a real stack with the sign-in on it and one page above; `finishSignIn` is then called for
 * that upper page, as a screen would do it.
 */
import { events } from '@/globals';
import { Navigator, Page, type NavRoute } from '@/navigation';
import { AccountInfo } from '@/net/AccountInfo';
import { bindPhone, finishSignIn, login } from './signIn';

const page = (name: string): NavRoute => ({ name, component: () => null });
/**
 * `isTraveller` asks for both `UserCode` and `LoginType`; without them no callback would be
 * called.
 */
const traveller = { UserCode: '7', Account: '7', LoginType: 1 };

const names = (navigator: Navigator) => navigator.getCurrentRoutes().map(({ name }) => name);

/** A caller two pages up, whose sign-in has led on to another page. */
function open(...request: [next?: NavRoute, done?: () => void, stay?: boolean]) {
  // "Login" must not be taken for "login". The stack becomes Login, search, login, register, so
  // the sign-in is at position 2 and `slice(0, 2)` keeps the first two.
  const navigator = new Navigator(page('Login'));
  navigator.push(page('search'));
  login(navigator, ...request);
  navigator.push(page('register'));
  return { navigator, top: new Page(navigator, navigator.top) };
}

beforeEach(() => {
  jest.useFakeTimers();
  AccountInfo.removeUserInfo();
  AccountInfo.setUserInfo(traveller, 'traveller');
});

test.each([
  ['back to the caller', undefined, false, ['Login', 'search']],
  ['to the next page, over the caller', page('order'), false, ['Login', 'search', 'order']],
  ['to the sign-in, for the caller to remove', page('order'), true, ['Login', 'search', 'login']],
])('a sign-in leads %s', (_, next, stay, expected) => {
  const { navigator, top } = open(next, undefined, stay);
  finishSignIn(top);
  navigator.settle();
  expect(names(navigator)).toEqual(expected);
});

test('the caller hears of it once, after the stack has changed and the app was told', () => {
  const order: unknown[] = [];
  const stop = events.on('SyncUserInfo', () => order.push('SyncUserInfo'));
  const { navigator, top } = open(undefined, () => order.push(names(navigator)));
  finishSignIn(top);
  // Does nothing, as the route of `top` has left the stack.
  finishSignIn(top);
  stop();
  expect(order).toEqual(['SyncUserInfo', ['Login', 'search']]);
});

test('a new password leads back to the sign-in, and the caller goes on waiting', () => {
  const done = jest.fn();
  const { navigator, top } = open(undefined, done);
  // The callback stays in the props of the sign-in route, ready for the next try.
  finishSignIn(top, true);
  expect(names(navigator)).toEqual(['Login', 'search', 'login']);
  expect(done).not.toHaveBeenCalled();
});

test('a page that has come on top in the meantime stays', () => {
  const done = jest.fn();
  const { navigator, top } = open(undefined, done);
  navigator.push(page('news'));
  finishSignIn(top);
  // Only the page on top may change the stack, but the caller still gets his answer.
  expect(navigator.top.name).toBe('news');
  expect(done).toHaveBeenCalledWith(traveller);
});

test('who leaves the telephone binding without having signed in is nobody to the caller', () => {
  AccountInfo.removeUserInfo();
  const done = jest.fn();
  const navigator = new Navigator(page('web'));
  bindPhone(navigator, undefined, done);
  // The binding route is named "login", so going back leads to the page below it.
  navigator.top.goback!();
  expect(names(navigator)).toEqual(['web']);
  expect(done).not.toHaveBeenCalled();
});
