/*
 * Plays payments through with a false server order, a real navigator and a clock that the tests
 * move. Each opened page has its own Loading and Payment, while the note that money is on its way
 * is shared by order number across the module. That note outlasts a test, so every case takes a
 * number of its own.
 */
import { Loading } from '@/components/load/Loading';
import { Navigator, Page, type NavRoute } from '@/navigation';
import type { Trade } from '@/net/services/Trade';
import type { PaymentEnd, WebPayProps } from '@/booking/common/screenProps';
import { Payment } from './Payment';

jest.useFakeTimers();

/** An order at a server, and pages that show it. */
function order(OrderID: string) {
  const trade = {
    IsPayable: true,
    TotalAmount: 300.3,
    ReceivedAmount: 100.1,
    Orders: [{ StatusID: 3 }],
  };
  const route: NavRoute = { component: () => null };
  const navigator = new Navigator(route);
  const page = new Page(navigator, route);
  const open = async () => {
    // Copies the order at each load, so that a change to trade shows only after the payment has
    // asked again.
    const loading = new Loading(async () => ({ ...trade }) as Trade);
    await loading.reload();
    const payment = new Payment(OrderID, loading);
    payment.follow();
    return payment;
  };
  // Undefined while the order's own page is on top, since its route has no passProps.
  const payPage = () => navigator.top.passProps as WebPayProps | undefined;
  // Takes the page off before telling the end, then lets half a second pass so that promises and
  // timers can run.
  const leavePayPage = async (end: PaymentEnd) => {
    const { onClosed } = payPage()!;
    navigator.pop();
    navigator.settle();
    onClosed!(end);
    await jest.advanceTimersByTimeAsync(500);
  };
  return { trade, page, open, payPage, leavePayPage };
}

// Owed are 300.3 - 100.1 = 200.2 yuan. The end "unpaid" has a waiting time of 0 seconds, so
// nothing is noted and the second visit can pay at once.
test('what is still owed is paid, and can be paid later by whoever leaves half-way', async () => {
  const { page, open, payPage, leavePayPage } = order('T1');
  const payment = await open();
  for (let visit = 0; visit < 2; visit++) {
    payment.pay(page);
    expect(payPage()).toMatchObject({ OrderID: 'T1', PayMoney: 200.2 });
    await leavePayPage('unpaid');
    expect(payment.isUnderWay).toBe(false);
  }
});

test('money on its way is not asked for again, on whichever page, until it shows', async () => {
  const { trade, page, open, payPage, leavePayPage } = order('T2');
  const payment = await open();
  payment.pay(page);
  await leavePayPage('paid');
  await jest.advanceTimersByTimeAsync(10_000);
  const other = await open();
  other.pay(page);
  expect([payment.isUnderWay, other.isUnderWay, payPage()]).toEqual([true, true, undefined]);
  // The order's standing goes from "true,100.1,3" to "false,300.3,3", which ends the wait before
  // its 60 seconds are over.
  Object.assign(trade, { IsPayable: false, ReceivedAmount: trade.TotalAmount });
  // As long as the pause between two questions, so both payments have asked once more.
  await jest.advanceTimersByTimeAsync(3000);
  expect([payment.isUnderWay, payment.due, other.isUnderWay]).toEqual([false, 0, false]);
});

test.each<[PaymentEnd, seconds: number]>([
  ['paid', 60],
  ['unknown', 20],
])('after an end of the kind "%s" it is offered again in %i seconds', async (end, seconds) => {
  const { page, open, leavePayPage } = order(end);
  const payment = await open();
  payment.pay(page);
  await leavePayPage(end);
  // With the half second spent in leavePayPage this is 59.5 or 19.5 seconds after the end; one
  // more second passes the limit.
  await jest.advanceTimersByTimeAsync((seconds - 1) * 1000);
  expect(payment.isUnderWay).toBe(true);
  await jest.advanceTimersByTimeAsync(1000);
  expect(payment.isUnderWay).toBe(false);
});
