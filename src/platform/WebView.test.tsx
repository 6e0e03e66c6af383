/*
 * A mock takes the place of the phone's web view: it draws nothing, keeps the props it was last
 * given and offers a handle that only records injected scripts. The tests then act as the web
 * view, calling the handlers among those props and checking the answers and the props of the next
 * render.
 */
import { act, render } from '@testing-library/react-native';
import type { RefObject } from 'react';
import type { WebViewProps as PhoneProps } from 'react-native-webview';
import { WebView } from './WebView';

const mockInjected = jest.fn();
let mockPhone: PhoneProps;
// Jest lifts this call above the imports and lets its factory use outer variables only if their
// names begin with `mock`.
jest.mock('react-native-webview', () => ({
  WebView: ({ ref, ...props }: PhoneProps & { ref: RefObject<unknown> }) => {
    ref.current = { injectJavaScript: mockInjected };
    mockPhone = props;
    return null;
  },
}));

const agency = 'https://m.agency.example';
/** As Android asks, which tells of no frames. */
const asks = (url: string, more?: { isTopFrame: boolean }) =>
  mockPhone.onShouldStartLoadWithRequest!({ url, ...more } as never);

test('on the way to another site the app leaves out who is signed in', () => {
  const heard = jest.fn(() => true);
  render(
    <WebView
      source={{ uri: agency }}
      userAgentFor={(address) => (address.startsWith(agency) ? 'adviser' : 'app')}
      onLoadRequest={heard}
    />,
  );
  expect(mockPhone.userAgent).toBe('adviser');
  expect(asks(`${agency}/news`)).toBe(true);
  // Another user agent is wanted here, so the first request is refused. `act` lets the new state
  // render and its effect inject the address.
  act(() => expect(asks('https://news.example/?"')).toBe(false));
  expect(mockPhone.userAgent).toBe('app');
  // The quote in the address arrives escaped, so it cannot end the string in the script.
  expect(mockInjected).toHaveBeenCalledWith('location.assign("https://news.example/?\\""); true');
  expect(asks('https://news.example/?"')).toBe(true);
  // Once for the news page and once for the repeated request; the refused one never got as far as
  // the listener.
  expect(heard).toHaveBeenCalledTimes(2);
});

test('what a page shows in a frame of its own leads nowhere, unless to another app', () => {
  const heard = jest.fn(() => false);
  const props = { source: { uri: agency }, userAgentFor: (address: string) => address };
  render(<WebView {...props} onLoadRequest={heard} />);
  act(() => expect(asks('https://bank.example/check', { isTopFrame: false })).toBe(true));
  expect([mockPhone.userAgent, heard.mock.calls.length]).toEqual([agency, 0]);
  // An address outside the web is put to the listener even from a frame, and leaves the user agent
  // alone.
  expect(asks('weixin://pay', { isTopFrame: false })).toBe(false);
  expect(heard).toHaveBeenCalledWith('weixin://pay', agency);
});

test('the app learns which page wants to go on', () => {
  const heard = jest.fn(() => false);
  render(<WebView source={{ uri: agency }} onLoadRequest={heard} />);
  asks('tel:020');
  // Until the first navigation the source's address counts as the page; from here on the reported
  // one does.
  act(() => mockPhone.onNavigationStateChange!({ url: 'https://news.example/' } as never));
  asks('tel:020');
  expect(heard.mock.calls).toEqual([
    ['tel:020', agency],
    ['tel:020', 'https://news.example/'],
  ]);
});

test('only pages of the web load, first and later', () => {
  render(<WebView source={{ uri: 'javascript:alert(1)' }} />);
  expect(mockPhone.source).toEqual({ html: '' });
  const addresses = ['https://news.example', 'data:text/html,x', 'intent://x'];
  // No listener is given, so the kind of address alone decides.
  expect(addresses.map((address) => asks(address))).toEqual([true, false, false]);
});

test('a message counts as that of the frame that sent it', () => {
  const hear = jest.fn();
  render(<WebView source={{ uri: agency }} onMessage={hear} />);
  const send = (url: string) =>
    mockPhone.onMessage!({ nativeEvent: { data: 'hello', url } } as never);
  // The address of the page around the frame, from a web view that knows no better.
  send(`${agency}/page`);
  // Browsers give "null" as the origin of a frame that has none of its own, such as a sandboxed
  // one.
  send('null');
  expect(hear).not.toHaveBeenCalled();
  send(agency);
  expect(hear).toHaveBeenCalledWith('hello', agency);
});
