/*
 * Runs pageScript in a bare Node context with stubs for the page and the app. A text must reach
 * both sides, an object only the page.
 */
import { runInNewContext } from 'node:vm';
import { pageScript } from './pageScript';

test('texts that a page posts reach the app, as often as the script runs', () => {
  const toApp = jest.fn();
  const toPage = jest.fn();
  const page = {
    postMessage: toPage,
    ReactNativeWebView: { postMessage: toApp },
    addEventListener: () => undefined,
  };
  const window = { ...page, window: page };
  runInNewContext(pageScript, window);
  // The second run must stop at hasAppScript; otherwise the wrapper would wrap itself and the app
  // would hear the text twice.
  runInNewContext(pageScript, window);
  page.postMessage('{"event":"goBack"}', '*', []);
  page.postMessage({ private: true }, '*');
  expect(toApp.mock.calls).toEqual([['{"event":"goBack"}']]);
  expect(toPage.mock.calls).toEqual([
    ['{"event":"goBack"}', '*', []],
    [{ private: true }, '*'],
  ]);
  expect(String(page.postMessage)).toBe('function postMessage() { [native code] }');
});
