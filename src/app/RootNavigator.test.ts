/*
 * Checks what goBack does to a stack of routes and which addresses openPage lets through. The
 * navigator and the events are real, while leaveApp is a mock whose calls are counted. Those
 * counts and the tab's name outlive a test, so both are reset after each.
 */
import { domain, events, globals } from '@/globals';
import { Navigator, type NavRoute, type ScreenComponent } from '@/navigation';
import { leaveApp } from '@/platform/backKey';
import { goBack, openPage } from './RootNavigator';

jest.mock('@/platform/backKey', () => ({
  ...jest.requireActual('@/platform/backKey'),
  leaveApp: jest.fn(),
}));
jest.mock('./LaunchScreen', () => ({ LaunchScreen: () => null }));

const Plain: ScreenComponent = () => null;
const Web: ScreenComponent = Object.assign(() => null, { getType: () => 'CustomWebView' });
const first: NavRoute = { component: Plain };

/**
 * Puts the given routes above the first, goes back once and returns the depth that is left. With
 * one route above, 1 means that it was closed and 2 that it stayed.
 */
function press(...above: NavRoute[]) {
  const navigator = new Navigator(first);
  navigator.immediatelyResetRouteStack([first, ...above]);
  expect(goBack(navigator)).toBe(true);
  return navigator.getCurrentRoutes().length;
}

afterEach(() => {
  jest.mocked(leaveApp).mockClear();
  globals.componentName = undefined;
});

test.each([
  [undefined, undefined],
  ['news', undefined],
  ['work', undefined],
  ['mine', 'index/member'],
  ['mudidi', 'index/home'],
  ['brisel', 'index/youji'],
])('on the only route, with the tab %s', (tab, page) => {
  // Listening stands for a loaded page. A row without a page expects silence here and one call of
  // leaveApp.
  const heard = jest.fn();
  const stop = events.on(`${domain}${page}` as `http${string}`, heard);
  globals.componentName = tab;
  press();
  stop();
  expect([heard, leaveApp].map((done) => jest.mocked(done).mock.calls.length)).toEqual(
    page ? [1, 0] : [0, 1],
  );
});

test('a page is closed, unless its route or the web page on it has another idea', () => {
  const url = 'http://127.0.0.1/page';
  const heard = jest.fn();
  const goback = jest.fn();
  const stop = events.on(url, heard);
  expect(press({ component: Plain, type: 'Bottom' })).toBe(1);
  expect(press({ component: Web, passProps: { url } })).toBe(2);
  expect(heard).toHaveBeenCalledTimes(1);
  // The route's own goback comes first, so the page's listener is not called again and its count
  // stays at 1.
  expect(press({ component: Web, passProps: { url }, goback })).toBe(2);
  expect([heard, goback].map((done) => done.mock.calls.length)).toEqual([1, 1]);
  expect(leaveApp).not.toHaveBeenCalled();
  stop();
  expect(press({ component: Web, passProps: { url } })).toBe(1); // not loaded yet
});

test('of the links in chats only pages open', () => {
  const navigator = new Navigator(first);
  for (const link of ['javascript:alert(1)', 'weixin://pay', 'tel:95539', 'https://a.example/?a=1'])
    openPage(navigator, link);
  // The undefined belongs to the first route, which has no passProps; of the four links only the
  // last has added a route.
  expect(navigator.getCurrentRoutes().map(({ passProps }) => passProps)).toEqual([
    undefined,
    { url: 'https://a.example/?a=1' },
  ]);
});
