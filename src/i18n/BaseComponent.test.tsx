/*
 * Draws a small class component, switches it to English and back, and checks the texts, the open
 * routes and the stored language. The steps build on each other, so their order matters.
 */
import { act, render, screen } from '@testing-library/react-native';
import { storage } from '@/globals';
import { EmptyScreen, Navigator } from '@/navigation';
import { Text } from '@/platform/Text';
import { BaseComponent, en_US, zh_CN } from './BaseComponent';
import { LanguageType } from './LanguageType';

const locale = BaseComponent.getLocale();

class Greeting extends BaseComponent<object, { name: string }> {
  state = { name: 'A' };

  /**
   * Reads an observable text and plain state together, so a redraw from either cause shows.
   */
  render() {
    return <Text>{`${locale.confirm} ${this.state.name}`}</Text>;
  }
}

test('a change of the language redraws, is stored and leaves only the empty screen', async () => {
  const navigator = new Navigator({ component: Greeting });
  navigator.push({ component: Greeting });
  const greeting = { current: null as Greeting | null };
  render(<Greeting ref={greeting} navigator={navigator} />);
  const older = LanguageType.setType();

  act(() => greeting.current!.changeLocale(en_US));
  screen.getByText('Confirm A');
  expect(navigator.getCurrentRoutes()).toEqual([{ component: EmptyScreen }]);
  expect(await storage.load({ key: 'localeLang' })).toBe('EN');
  // The texts object must stay the same one, since modules such as this keep it from loading
  // onwards.
  expect(BaseComponent.getLocale()).toBe(locale);
  // `changeLocale` leaves the older holder alone, so its texts stay Chinese.
  expect(older.cancel).toBe('取消');

  act(() => greeting.current!.setState({ name: 'B' }));
  screen.getByText('Confirm B');

  act(() => greeting.current!.changeLocale(zh_CN));
  screen.getByText('确定 B');
  expect(await storage.load({ key: 'localeLang' })).toBe('CN');
});
