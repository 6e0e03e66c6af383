/*
 * Checks two things that `NavBar` does through its hooks: where the focus of screen readers goes
 * when a page arrives, and how far below the top edge the controls start. The focus test follows
 * one page through two rounds of push and pop, counting the focus events sent so far, so its steps
 * depend on their order.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Navigator, Page, type NavRoute } from '@/navigation';
import { TRANSITION_MS } from '@/navigation/Navigator';
import { PageContext } from '@/navigation/Page';
import { NavBar } from './NavBar';
import { Press } from './Press';

afterEach(() => jest.useRealTimers());

test('screen readers come to the heading of a page, and back to what was pressed there', () => {
  jest.useFakeTimers();
  const focus = jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent').mockReturnValue();
  const route: NavRoute = { component: () => null };
  const navigator = new Navigator(route);
  const arrive = () => act(() => jest.advanceTimersByTime(TRANSITION_MS));
  render(
    <PageContext value={new Page(navigator, route)}>
      <NavBar title="联系人" />
      <Press onPress={() => navigator.push({ component: () => null })} aria-label="安然" />
    </PageContext>,
  );
  arrive();
  expect(focus).toHaveBeenCalledTimes(1);

  // Stands for the pressed view: `PressBox` keeps the event's `currentTarget` as the last press,
  // and the focus returns to it.
  const row = { isConnected: true };
  fireEvent.press(screen.getByLabelText('安然'), { currentTarget: row });
  arrive();
  expect(focus).toHaveBeenCalledTimes(1);
  act(() => navigator.pop());
  arrive();
  expect(focus.mock.calls.slice(1)).toEqual([[row, 'focus']]);

  // The list has been loaded anew meanwhile.
  act(() => navigator.push({ component: () => null }));
  // With the row gone from the screen, the focus has to fall back to the heading, as on the first
  // arrival.
  row.isConnected = false;
  act(() => navigator.pop());
  arrive();
  expect(focus.mock.lastCall).toEqual(focus.mock.calls[0]);
});

// At 24 the 26 that `NavBar` hands to `useTopInset` holds as the least distance; at 48 the inset
// itself does.
test.each([
  [24, 26],
  [48, 48],
])('below a status bar of %i points its controls begin at %i', (top, start) => {
  const { toJSON } = render(
    <SafeAreaInsetsContext value={{ top, left: 0, right: 0, bottom: 0 }}>
      <NavBar title="联系人" />
    </SafeAreaInsetsContext>,
  );
  expect(toJSON()).toMatchObject({
    children: [{ props: { style: expect.arrayContaining([{ marginTop: start }]) as unknown } }],
  });
});
