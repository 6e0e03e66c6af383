/*
 * Follows one web tab through a sign-in and through the back key, using real navigators and
 * events. The web view is replaced by a text with its address, so finding that text proves which
 * page is shown.
 */
import { act, render, screen } from '@testing-library/react-native';
import { domain, events } from '@/globals';
import { Navigator, Page, type NavRoute } from '@/navigation';
import { PageContext } from '@/navigation/Page';
import { leaveApp } from '@/platform/backKey';
import { HomeWebTab } from './WebTab';

jest.mock('@/platform/backKey', () => ({
  leaveApp: jest.fn(),
  onBackKey: jest.fn(() => () => undefined),
}));
jest.mock('@/platform/WebView', () => {
  // Required inside the factory because Jest hoists `jest.mock` above the imports.
  const { Text } = jest.requireActual<typeof import('@/platform/Text')>('@/platform/Text');
  return {
    WebView: ({ source }: { source: { uri: string } }) => <Text>{source.uri}</Text>,
  };
});

test('a web tab is made anew after a sign-in, and hears the back key while its tabs show', () => {
  const tabs: NavRoute = { component: () => null };
  const navigator = new Navigator(tabs);
  render(
    <PageContext value={new Page(navigator, tabs)}>
      <HomeWebTab navigator={navigator} />
    </PageContext>,
  );
  const address = `${domain}index/home`;
  screen.getByText(address);
  screen.getByText('加载中...');
  // The renewed page has the same address but no loading sign, so the missing sign is what proves
  // the replacement.
  act(() => void events.emit('Login', ''));
  screen.getByText(address);
  expect(screen.queryByText('加载中...')).toBeNull();

  // The page's address doubles as the name of its back key event.
  const press = () => events.emit(address as `http${string}`, '');
  // With another page on top of the tabs, the key must neither pop that page nor leave the app.
  act(() => navigator.push({ component: () => null }));
  press();
  expect([navigator.index, jest.mocked(leaveApp).mock.calls.length]).toEqual([1, 0]);
  act(() => navigator.pop());
  press();
  expect(leaveApp).toHaveBeenCalledTimes(1);
});
