/*
 * Leads a WebPayStore through the addresses a web view would report, and checks the address it
 * starts with, the page left on top, the end it reports and its time limit. The navigator is real,
 * so leaving the pay page truly changes the stack. Most cases start from a visit whose first page
 * has already arrived.
 */
import { Navigator, Page, screen } from '@/navigation';
import { bookingUser } from '@/net/bookingUser';
import { settings } from '@/settings';
import { WebPayStore } from './WebPayStore';

// Answers undefined unless a test says otherwise, so payer and code come from the props.
jest.mock('@/net/bookingUser', () => ({ bookingUser: jest.fn() }));

const { payUrl, domain } = settings;
const payPage = `${payUrl}/GetPay.aspx`;

/** The pay page over an order, which lies over a business-travel home or over the tabs. */
function visit(below: 'BizTravelHome' | 'Index') {
  // The stack from bottom to top: a root, the home or the tabs, the order, the pay page.
  const navigator = new Navigator({ component: () => null });
  const component = screen(below);
  navigator.push({ component });
  navigator.push({ name: 'order', component: () => null });
  const route = { component: () => null };
  navigator.push(route);
  const onClosed = jest.fn();
  const props = {
    OrderID: 'T 1',
    PayMoney: 5,
    LoginAccount: 'a@b.c',
    AccountNo: '600001',
    onClosed,
  };
  const store = new WebPayStore(props, new Page(navigator, route));
  // The first page must arrive before other addresses count: arrived() keeps its path as the place
  // of choice, and leaving that path is what makes an end "unknown".
  store.visit(store.first.address);
  store.arrived();
  // Names the top page by its route, its name or its component, since only the order's route has a
  // name.
  const shown = () => {
    const { top } = navigator;
    return top === route ? 'pay page' : (top.name ?? (top.component === component && below));
  };
  return { store, shown, onClosed };
}

test('the payment site learns who pays what', () => {
  // Month 0 is January, so txnTime becomes 20270105040509.
  jest.useFakeTimers({ now: new Date(2027, 0, 5, 4, 5, 9) });
  expect(visit('Index').store.first.address).toBe(
    `${payPage}?OrderId=T%201&PayLoginAccount=a%40b.c&PayMoney=5&txnTime=20270105040509&ClientID=600001&PayRemark=test&PayProvadeID=8&PayType=0&PayCurrency=CNY&PayBankCode=&PayReturnVersion=2&IsChangePayInfo=false&PaySource=velunor`,
  );
  jest.useRealTimers();
});

test('who has neither telephone nor mail pays by his code', () => {
  // Empty texts must fall through to the account, which then serves as both payer and client.
  jest
    .mocked(bookingUser)
    .mockReturnValueOnce({ Account: '600009', Phone: '', Email: '' } as never);
  const { address } = new WebPayStore({ OrderID: 'T1', PayMoney: 5 }, null).first;
  const { searchParams } = new URL(address);
  expect([searchParams.get('PayLoginAccount'), searchParams.get('ClientID')]).toEqual([
    '600009',
    '600009',
  ]);
});

const result = `${payUrl}/result`;
// The path decides whether the payer has left the choice, but the whole address decides whether he
// is done: ?Homepage keeps the path and ends nothing, ?Home ends the visit. An end reached by way
// of another path turns "unknown" into "paid". The last two rows do both in one step, as their own
// path already differs from the choice.
test.each([
  ['another query of the pay page', [`${payPage}?Homepage`], 'pay page', 'unpaid'],
  ['a page of a payment provider', ['https://pay.example/'], 'pay page', 'unknown'],
  ['the way back from the pay page', [`${payPage}?Home`], 'order', 'unpaid'],
  ['the way back after a payment', [result, `${payPage}?Home`], 'order', 'paid'],
  ['the end of a payment', [`${payUrl}/MPay/default.aspx`], 'BizTravelHome', 'paid'],
  ['the website’s home', [`${domain}Home/Index`], 'BizTravelHome', 'paid'],
])('%s', (_, addresses, page, end) => {
  const { store, shown, onClosed } = visit('BizTravelHome');
  addresses.forEach((address) => store.mayLoad(address, payUrl));
  expect(shown()).toBe(page);
  store.close();
  expect(onClosed).toHaveBeenCalledWith(end);
});

// The search for a home finds none in the stack, so just the pay page is popped.
test('without a business-travel home a payment ends on the page below', () => {
  const { store, shown } = visit('Index');
  store.mayLoad(`${payUrl}/MPay/default.aspx`, payUrl);
  expect(shown()).toBe('order');
});

test('what no page is leads nowhere, and nobody waits for it', () => {
  const { store, onClosed } = visit('Index');
  // Refused before visit() sees them, so neither the current address nor the end changes, and no
  // time limit starts.
  expect(['about:blank', 'tel:020'].map((address) => store.mayLoad(address, payUrl))).toEqual([
    false,
    false,
  ]);
  expect(store.isLoading).toBe(false);
  store.close();
  expect(onClosed).toHaveBeenCalledWith('unpaid');
});

test('a page that takes too long can be asked for again', () => {
  jest.useFakeTimers();
  const { store } = visit('Index');
  store.mayLoad(result, payUrl);
  expect(store.isLoading).toBe(true);
  // Exactly the store's limit for a page.
  jest.advanceTimersByTime(60_000);
  expect([store.isLoading, store.isLate]).toEqual([false, true]);
  store.retry();
  // The retry begins at the address asked for last, not at the pay page.
  expect([store.isLoading, store.isLate, store.first.address]).toEqual([true, false, result]);
  store.arrived();
  // The limit was cleared on arrival, so the same time passes without effect.
  jest.advanceTimersByTime(60_000);
  expect([store.isLoading, store.isLate]).toEqual([false, false]);

  store.mayLoad(`${payUrl}/paid`, payUrl);
  jest.advanceTimersByTime(60_000);
  expect(store.isLate).toBe(true);
  // It comes after all, and may say that the money is taken.
  store.arrived();
  expect(store.isLate).toBe(false);
  jest.useRealTimers();
});
