/*
 * Tests the payment page over HTTP and checks the orders afterwards through the order desk. The
 * tests share one agency, so a payment stays in its data; each test therefore works on an order of
 * its own.
 */
import { later, orderDesk } from '../orders/orderDesk';
import { OrderState } from '../orders/states';
import { testAgency } from '../testing';

const agency = testAgency();
const { read } = orderDesk(agency);
afterEach(() => jest.restoreAllMocks());

/** The page as the app opens it for 陈立群. */
async function payPage(OrderId: string, more: object = {}, method = 'GET') {
  // The amount is read anew for each request, because it has to equal what is owed. Fields in more
  // come last and replace the defaults. fetch follows redirects, so an accepted POST returns the
  // text of the result page.
  const { BalanceAmount } = await read({ SOShortNr: OrderId });
  const query = new URLSearchParams({
    OrderId,
    PayLoginAccount: '13900000001',
    PayMoney: String(BalanceAmount),
    ClientID: '500001',
    ...more,
  });
  const { headers } = agency.control;
  const answer = await fetch(`${agency.siteUrl}/GetPay.aspx?${query}`, { method, headers });
  return answer.text();
}

// The third case fails because login and client code belong to different people. In the fourth
// they agree, but the order is not his.
it.each([
  ['by telephone', {}, '确认支付'],
  ['by mail', { PayLoginAccount: 'chen@example.com' }, '确认支付'],
  ['with the login of somebody else', { PayLoginAccount: '13900000002' }, '付款账号不正确'],
  ['for somebody else', { PayLoginAccount: '13900000002', ClientID: '500002' }, '没有找到这个订单'],
  ['with another amount than is owed', { PayMoney: '1' }, '无法支付'],
])('is opened %s', async (_how, more, text) => {
  expect(await payPage('T700010', more)).toContain(text);
});

it('can be tried again when a payment has failed', async () => {
  const order = { SOShortNr: 'T700011' };
  expect(await payPage('T700011', {}, 'POST')).toContain('支付失败');
  // The empty object makes the match require exactly two product orders without checking the
  // second.
  expect(await read(order)).toMatchObject({
    IsPayable: true,
    Orders: [{ StatusID: OrderState.paymentFailed }, {}],
  });
  expect(await payPage('T700011', {}, 'POST')).toContain('出票中');
  expect(await read(order)).toMatchObject({ IsPayable: false, BalanceAmount: 0 });
});

it('takes a payment once, also one that arrives late', async () => {
  const order = { SOShortNr: 'T700012' };
  expect(await payPage('T700012', {}, 'POST')).toContain('支付处理中');
  // Sending the form again while the payment is pending changes nothing: still no money received,
  // and still payable.
  expect(await payPage('T700012', {}, 'POST')).toContain('支付处理中');
  const { TotalAmount, ReceivedAmount, IsPayable } = await read(order);
  expect([ReceivedAmount, IsPayable]).toEqual([0, true]);
  const cancelled = { SOShortNr: 'T700012', OperatorUserCode: '500001' };
  expect(await agency.rest('ABIS.SalesOrderCancel', cancelled)).toMatchObject({ Code: 1 });
  later(10);
  // Equal to the total and not twice as much, although the form was sent twice and the order was
  // cancelled in between.
  expect(await read(order)).toMatchObject({ ReceivedAmount: TotalAmount, IsPayable: false });
});
