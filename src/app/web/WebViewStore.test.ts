/*
 * Drives `WebViewStore` without drawing anything: `open` builds a navigator stack and a fake view,
 * and the tests then call what the web view would call. Messages go in through `say`, addresses
 * through `mayLoad` with the asking page as second argument. Results are read from the depth of
 * the stack, the calls on the fake view and the mocked native functions. The domain and the
 * payment addresses come from the app's settings, so no test depends on a particular server.
 */
import { Linking } from 'react-native';
import { domain } from '@/globals';
import { Navigator, Page, type NavRoute } from '@/navigation';
import { UtilFunc } from '@/net/UtilFunc';
import { leaveApp } from '@/platform/backKey';
import { MyNativeModule } from '@/platform/native';
import { settings } from '@/settings';
import { WebViewStore } from './WebViewStore';

jest.mock('@/platform/backKey', () => ({ leaveApp: jest.fn(), onBackKey: jest.fn() }));
jest.mock('@/platform/native', () => ({
  MyNativeModule: {
    shareToPlatform: jest.fn(async () => undefined),
    invokeUPPay: jest.fn(async () => undefined),
    alipayInterceptorWithUrl: jest.fn(async () => undefined),
  },
}));
// Never settles, which lets the picture test at the end show that waiting has a limit.
jest.mock('@/platform/album', () => ({ saveToAlbum: () => new Promise(() => undefined) }));
const native = jest.mocked(MyNativeModule);

const first: NavRoute = { component: () => null };
const result = `${domain}booking/ordersucceed`;
/**
 * The return address is encoded as a whole; otherwise its own "?id=12" would not stay inside the
 * `ReturnUrl` value.
 */
const payment = `${settings.payUrl}/Mpay?ReturnUrl=${encodeURIComponent(`${result}?id=12`)}`;

/** A web page on top of as many others. */
function open(url = `${domain}bridge`, below: NavRoute[] = [first]) {
  const navigator = new Navigator(first);
  const route = { component: () => null, passProps: { url } };
  // Replaces the starting stack. By default that gives a depth of 2, and an empty `below` gives a
  // depth of 1 with nothing to go back to.
  navigator.immediatelyResetRouteStack([...below, route]);
  const view = { goBack: jest.fn(), load: jest.fn() };
  const pages = [new Page(navigator, route)];
  const store = new WebViewStore({ url, navigator, pages }, { current: view });
  // The sender is an origin, without a path, and is the agency's unless a test names another.
  const say = (message: object, sender = new URL(domain).origin) =>
    store.hear(JSON.stringify(message), sender);
  return { store, navigator, view, say, depth: () => navigator.getCurrentRoutes().length };
}

const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
// Clears the recorded calls but keeps the implementations, so `openURL` still resolves in later
// tests.
beforeEach(() => jest.clearAllMocks());

/**
 * Waits until pending promise callbacks have run. It needs real timers; the tests with fake ones
 * advance the clock instead.
 */
const settle = () => new Promise((resolve) => setImmediate(resolve));

test('only pages of the agency are obeyed', () => {
  const { say, depth } = open();
  say({ event: 'goHome' }, 'https://evil.example');
  // This origin begins with the agency's whole origin, so comparing only the start of the string
  // would let it through.
  say({ event: 'goHome' }, `${new URL(domain).origin}.evil.example`);
  expect(depth()).toBe(2);
  say({ event: 'goHome' });
  expect(depth()).toBe(1);
});

test('a covered page moves no other one', () => {
  const { say, depth, navigator } = open();
  // The push makes three pages, and the web page is no longer on top. Its message must leave all
  // three in place.
  navigator.push({ component: () => null });
  say({ event: 'goBack' });
  expect(depth()).toBe(3);
});

test.each([
  [1, '看看', '看看'],
  [3, '看看', `看看${domain}%E6%B8%B8%E8%AE%B0?a=b%20c`],
  [3, undefined, `${domain}%E6%B8%B8%E8%AE%B0?a=b%20c`],
])('shares with platform %i', (platform, text, Text) => {
  // The Chinese part of the path gets encoded while the existing "%20" stays as it is and does not
  // become "%2520". Platform 1 receives the text alone. Platform 3 receives the address appended
  // to it, or the address alone when there is no text.
  open().say({ event: 'share', platform, title: '方案', text, url: `${domain}游记?a=b%20c` });
  expect(native.shareToPlatform).toHaveBeenLastCalledWith(
    { Title: '方案', Text, Url: `${domain}%E6%B8%B8%E8%AE%B0?a=b%20c`, ImageUrl: undefined },
    platform,
  );
});

describe('a payment', () => {
  const pay = { event: 'pay', method: 'invokeUPPay', TNCode: 'TN1' };

  test('ends on the page that the payment page names', async () => {
    // Opened on the payment page itself, so the return address is known from the start.
    const { say, view } = open(payment);
    say(pay);
    await settle();
    expect(view.load).toHaveBeenCalledWith(`${result}?id=12`);
  });

  test('that fails, or leads nowhere, leaves the page as it is', async () => {
    const { say, view, store } = open();
    // This payment succeeds, but no page has named a return address yet, so there is nothing to
    // load.
    say(pay);
    await settle();
    // Now a return address is known, and the next payment fails instead. Each half thus lacks just
    // one of the two conditions.
    store.mayLoad(payment, domain);
    native.invokeUPPay.mockRejectedValueOnce(new Error('cancelled'));
    say(pay);
    await settle();
    expect(view.load).not.toHaveBeenCalled();
  });

  test('with Alipay takes place outside the page', async () => {
    const { store, view } = open();
    // The store was opened on another page and picks up the return address from this request.
    expect(store.mayLoad(payment, domain)).toBe(true);
    // False keeps the address out of the view. It goes to the native Alipay call instead, and once
    // that resolves the view loads the result page.
    expect(store.mayLoad(`${settings.alipayUrl}?id=12`, payment)).toBe(false);
    await settle();
    expect(native.alipayInterceptorWithUrl).toHaveBeenCalledWith(`${settings.alipayUrl}?id=12`);
    expect(view.load).toHaveBeenCalledWith(`${result}?id=12`);
  });

  test('with WeChat goes on in its app', async () => {
    const { store, view } = open(payment);
    // The WeChat address itself still loads in the view; only the `weixin:` link that follows is
    // refused there and opened through the system.
    expect(store.mayLoad(`${settings.wechatPayUrl}?id=12`, payment)).toBe(true);
    expect(store.mayLoad('weixin://wap/pay?id=12', settings.wechatPayUrl)).toBe(false);
    await settle();
    expect(openURL).toHaveBeenCalledWith('weixin://wap/pay?id=12');
    expect(view.load).toHaveBeenCalledWith(`${result}?id=12`);
  });
});

test('whoever is fast presses what a page shows before its drawing ends, but not what he leaves', () => {
  const { store } = open();
  expect(store.isInReach).toBe(false);
  store.endLoading();
  // The end of loading puts the page in reach at once, although the sign is still showing.
  expect([store.loading, store.isInReach]).toEqual([true, true]);
  // Allowing a new page takes the current one out of reach, so a late press cannot land on it.
  store.mayLoad(payment, domain);
  expect(store.isInReach).toBe(false);
});

test('telephone numbers go to the dialler, unknown schemes nowhere', () => {
  const { store } = open();
  // The scheme is matched whatever its case, and from the start: "hotel:020" merely contains
  // "tel:". The code with * and # is refused without reaching the dialler, which leaves one call
  // to `openURL`.
  const addresses = ['TEL:020', 'tel:*#06#', 'hotel:020', 'javascript:alert(1)', domain];
  expect(addresses.map((address) => store.mayLoad(address, domain))).toEqual([
    false,
    false,
    false,
    false,
    true,
  ]);
  expect(openURL.mock.calls).toEqual([['TEL:020']]);
});

test('a foreign page opens no other app', () => {
  const { store } = open();
  const addresses = ['tel:020', 'weixin://wap/pay', settings.alipayUrl, settings.wechatPayUrl];
  // The asking page decides here: the agency's page could open a "tel:" address in the test above,
  // and a payment page could load the WeChat address.
  const answers = addresses.map((address) => store.mayLoad(address, 'https://news.example/'));
  expect(answers).toEqual([false, false, false, false]);
  expect(openURL).not.toHaveBeenCalled();
  expect(native.alipayInterceptorWithUrl).not.toHaveBeenCalled();
});

test('the back key steps back in the page, closes it, or leaves the app', () => {
  const { store, view, depth } = open();
  // While the view has history, going back happens inside it and the stack keeps its two pages.
  // Without history the page itself is popped.
  store.navigated({ canGoBack: true });
  store.goBack();
  expect([view.goBack.mock.calls.length, depth()]).toEqual([1, 2]);
  store.navigated({ canGoBack: false });
  store.goBack();
  expect(depth()).toBe(1);
  // The only page on its stack has nothing to pop to, so the key leaves the app.
  open(domain, []).store.goBack();
  expect(leaveApp).toHaveBeenCalledTimes(1);
});

test('the loading sign stays as long as something is under way', async () => {
  // Comes before `open`, so that the timers the store starts are fake ones.
  jest.useFakeTimers();
  const { store } = open();
  store.endLoading();
  // The sign outlasts the end of loading by 500 ms: still there at 499, gone at 500.
  jest.advanceTimersByTime(499);
  expect(store.loading).toBe(true);
  jest.advanceTimersByTime(1);
  expect(store.loading).toBe(false);
  // A failed task must take the sign down and still pass its error on to the caller.
  const failing = store.whileLoading(() => Promise.reject(new Error('lost')));
  expect(store.loading).toBe(true);
  await expect(failing).rejects.toThrow();
  expect(store.loading).toBe(false);
  jest.useRealTimers();
});

test('a picture that never comes keeps nobody from the page', async () => {
  jest.useFakeTimers();
  const { store, say } = open();
  store.endLoading();
  say({ event: 'saveImage', data: { imageURL: `${domain}a.png` } });
  // The async form also lets promise callbacks run between timers. The sign is still up after 30
  // seconds and gone after 60, although the save never settles.
  await jest.advanceTimersByTimeAsync(30_000);
  expect(store.loading).toBe(true);
  await jest.advanceTimersByTimeAsync(30_000);
  expect(store.loading).toBe(false);
  jest.useRealTimers();
});

test('who is signed in concerns only the agency', () => {
  UtilFunc.setStaffInfo({ UserCode: '200001' });
  const { store } = open();
  // Left without its closing brace, so that each expectation below can add its own ending.
  const agent =
    '{"SourceID":"23","Platforms":[0,1,2,3],"EquipmentID":4,"WebsiteID":10004,"LableName":"VelunorApp"';
  expect(store.userAgentFor(domain)).toBe(`${agent},"UserCode":"200001"}`);
  // Another site gets the same description of the app, but without the user code.
  expect(store.userAgentFor('https://evil.example')).toBe(`${agent}}`);
});
