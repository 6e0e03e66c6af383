/*
 * Checks the stack that Navigator keeps, without drawing anything: the clock is faked, and
 * settle() is called by hand where the drawing would call it. Routes have one-letter names, which
 * names() joins bottom first, so 'abd' has d as its last route. The last test is about the helpers
 * that read a screen's kind, background and motion.
 */
import { Navigator, TRANSITION_MS } from './Navigator';
import { backgroundOf, kindOf, motionOf, type NavRoute, type ScreenComponent } from './routes';

/**
 * Each route gets a component of its own, because push compares components to recognise a double
 * tap.
 */
const route = (name: string): NavRoute => ({ name, component: () => null });
const [a, b, c, d] = ['a', 'b', 'c', 'd'].map(route) as [NavRoute, NavRoute, NavRoute, NavRoute];

/**
 * The constructor takes a single route; the reset puts in the others without animation, so nothing
 * is leaving when a test begins.
 */
function open(...routes: NavRoute[]) {
  const navigator = new Navigator(routes[0]!);
  navigator.immediatelyResetRouteStack(routes);
  return navigator;
}
const names = (navigator: Navigator) =>
  navigator
    .getCurrentRoutes()
    .map(({ name }) => name)
    .join('');

// The faked clock holds Date.now still, too: two pushes in a row are 0 ms apart.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// The last two columns are the whole stack and the presented route. They part only for jumpTo,
// which moves the index and leaves b and c above.
test.each<[string, (navigator: Navigator) => void, string, string]>([
  ['push', (navigator) => navigator.push(d), 'abcd', 'd'],
  ['pop', (navigator) => navigator.pop(), 'ab', 'b'],
  ['popToTop', (navigator) => navigator.popToTop(), 'a', 'a'],
  ['popToRoute', (navigator) => navigator.popToRoute(a), 'a', 'a'],
  ['popToRoute of a stranger', (navigator) => navigator.popToRoute(d), 'abc', 'c'],
  ['replace', (navigator) => navigator.replace(d), 'abd', 'd'],
  ['resetTo', (navigator) => navigator.resetTo(d), 'd', 'd'],
  ['jumpTo keeps the routes above', (navigator) => navigator.jumpTo(a), 'abc', 'a'],
])('%s', (_, change, stack, top) => {
  const navigator = open(a, b, c);
  change(navigator);
  expect([names(navigator), navigator.top.name]).toEqual([stack, top]);
});

test('the last route stays', () => {
  const navigator = open(a);
  navigator.pop();
  expect(names(navigator)).toBe('a');
});

test('a double tap opens one page; later the same page can open again', () => {
  const navigator = open(a);
  // Copies are different objects with the same component. At 0 ms the second is ignored; after 300
  // ms the gap is no longer below TRANSITION_MS, so it opens.
  navigator.push({ ...b });
  navigator.push({ ...b });
  expect(names(navigator)).toBe('ab');
  jest.advanceTimersByTime(TRANSITION_MS);
  navigator.push({ ...b });
  expect(names(navigator)).toBe('abb');
});

// After the first pop c is leaving, which blocks the second until settle() clears it.
test('a double press closes one page, and the next press the next one', () => {
  const navigator = open(a, b, c);
  navigator.pop();
  navigator.pop();
  expect(names(navigator)).toBe('ab');
  navigator.settle();
  navigator.pop();
  expect(names(navigator)).toBe('a');
});

// A push leaves a on the stack, so nothing is leaving and pop is free to act.
test('a page that was opened by mistake can be closed while it still slides in', () => {
  const navigator = open(a);
  navigator.push(b);
  navigator.pop();
  expect(names(navigator)).toBe('a');
});

// The jump to b makes 'ab' the part that counts, so c is gone. The stack is 'abd' while d slides
// in, and 'ad' once it has settled.
test('a route that slides in takes the place of the covered one when it has arrived', () => {
  const navigator = open(a, b, c);
  navigator.jumpTo(b);
  navigator.replaceWithAnimation(d);
  expect(names(navigator)).toBe('abd');
  navigator.settle();
  expect(names(navigator)).toBe('ad');

  navigator.immediatelyResetRouteStackWithAnimation([c], b);
  navigator.settle();
  expect(names(navigator)).toBe('cb');
});

// pop starts from the stack to come, 'ad', and so ends at 'a'; from the shown 'abd' it would
// return to the replaced b.
test('whoever goes back before it has arrived gets where he would a moment later', () => {
  const navigator = open(a, b);
  navigator.replaceWithAnimation(d);
  navigator.pop();
  navigator.settle();
  expect(names(navigator)).toBe('a');
});

test('a screen tells its kind and background, among its properties or itself', () => {
  const page: ScreenComponent = () => null;
  const web: ScreenComponent = Object.assign(() => null, {
    defaultProps: { getType: () => 'CustomWebView' },
    unsafeAreaViewOptions: { backgroundColor: 'transparent' },
  });
  // A plain page has no kind, is white and can be swiped back; a CustomWebView cannot, even
  // without a type.
  expect([kindOf(page), kindOf(web)]).toEqual([undefined, 'CustomWebView']);
  expect([backgroundOf(page), backgroundOf(web)]).toEqual(['#fff', 'transparent']);
  expect(motionOf({ component: page })).toEqual({ from: 'right', swipeBack: true });
  expect(motionOf({ component: page, type: 'noScroll' }).swipeBack).toBe(false);
  expect(motionOf({ component: web })).toEqual({ from: 'right', swipeBack: false });
  expect(motionOf({ component: web, type: 'Bottom' }).from).toBe('bottom');
});
