/*
 * Checks that an alert asked for before `init` does no harm, and that a later one lies on top of
 * the navigator as a 'Bottom' page that leaves when its back control is pressed.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { globals } from '@/globals';
import { Navigator, type NavRoute } from '@/navigation';
import { Text } from '@/platform/Text';
import { ModalBox } from './ModalBox';

const below: NavRoute = { component: () => null };
const caller: NavRoute = { component: () => null };

test('an alert page closes itself once, and never the page below', () => {
  new ModalBox().alert('no navigator yet', '退改签');

  const navigator = new Navigator(below);
  navigator.push(caller);
  ModalBox.init({ navigator });
  new ModalBox().alert(<Text>起飞后不得退票</Text>, '退改签');
  const { component: Page, passProps, type } = navigator.top;
  expect(type).toBe('Bottom');

  render(<Page {...passProps} navigator={navigator} />);
  expect(screen.getByText('起飞后不得退票')).toBeTruthy();
  const back = screen.getByLabelText('返回');
  fireEvent.press(back);
  // By now `caller` is on top, not the alert's route, so `close` pops nothing; without that
  // comparison `below` would end up on top.
  fireEvent.press(back);
  expect(globals.navigatorInstance?.top).toBe(caller);
});
