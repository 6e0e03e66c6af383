/*
 * Runs the exchange and the return of train tickets from end to end against the test agency,
 * checking the prices, the number of calls that reached it and the orders it holds afterwards.
 * Both tests first buy tickets for two people, then pick tickets from the trade as it is read back
 * and place a change. Faults set on single methods show what is sent again after a failure and
 * what is not. Every step builds on the agency's state left by the one before.
 */
import { numberOf, passengers, read } from '@/booking/common/order/testing';
import { changedOrder } from '@/booking/common/trade/changedOrder';
import { changePassengers } from '@/booking/common/trade/changePassengers';
import { hasFailed } from '@/booking/common/trade/giveBack';
import { mergeTrade } from '@/booking/common/trade/mergedTrade';
import { TrainRefundChangeStore, type TrainTicket } from '@/booking/common/trade/refundChange';
import { settings } from '@/settings';
import { later } from '../../../../agency/orders/orderDesk';
import { agencyFor } from '../../../../agency/testing';
import { giveBack } from '../refund/giveBack';
import { orderOf, seats } from './testing';

const agency = agencyFor(settings);
const [HOLD, TAKE, REFUND] = ['Train.ToChange', 'Train.ConfirmChange', 'Train.RefundTicketV2'];

const countOf = async (method: string) => (await agency.control.requests(method)).length;

/** As the order's page has it now: the trade, and whose tickets are picked. */
async function picks(number: string, ...names: string[]) {
  // The trade is read anew on each call, so picking after an exchange also sees the orders that
  // the exchange added.
  const Trade = mergeTrade(await read(number));
  const store = new TrainRefundChangeStore({
    orderDetail: { Trade },
    changeOrReturn: 2,
  });
  // Everybody goes into the list, picked or not, because `toSelect` works by place: the index here
  // is the one at which the passenger was just added.
  changePassengers(Trade.Orders).forEach((one, place) => {
    store.addListItem(one as TrainTicket);
    if (names.includes(one.Name)) store.toSelect(place);
  });
  return store;
}

/** Two have paid for their tickets, and have them. */
async function issued(type: string) {
  const store = orderOf(await seats(type));
  store.edit({ passengers: await passengers('韩伟', '韩小宝') });
  const number = numberOf(await store.submit());
  later(10);
  const query = new URLSearchParams({ OrderId: number, PayLoginAccount: '500001' });
  const { headers } = agency.control;
  // Payment goes straight to the agency's own page, outside the store, as it would when somebody
  // pays in a browser.
  await fetch(`${agency.siteUrl}/GetPay.aspx?${query}`, { method: 'POST', headers });
  later(60);
  return { number, store };
}

test('a dearer ticket is paid in full, whoever else travels, and asked for once', async () => {
  const { number, store } = await issued('二等座');
  const { detail } = store.chosen;
  const dearer = await seats('一等座', ({ train_code }) => train_code !== detail.train_code);
  const orderDetail = changedOrder(await picks(number, '韩伟'));
  const change = orderOf({ ...dearer, toChange: true, orderDetail });
  const price = Number(dearer.data.price);
  // Only one of the two tickets was picked, so the line counts 1, and a change has no line for the
  // service fee.
  expect([change.getTotalPrice, change.getDetailData]).toEqual([
    price,
    [{ title: '票价', price, number: 1 }],
  ]);

  // Nothing is changed yet while seats are only held.
  await agency.control.fault(TAKE, { kind: 'drop', times: 1 });
  expect(await change.exchange()).toMatchObject({ status: 'refused', message: '请求改签失败' });
  await agency.control.fault(TAKE, { kind: 'answerLost', times: 1 });
  expect(numberOf(await change.exchange())).toBe(number);
  expect(numberOf(await change.exchange())).toBe(number);
  // The first try holds seats and loses its confirmation; the second holds and confirms, though
  // the answer is lost. That makes 2 and 2, so the third call sent neither: the change was already
  // found in the trade.
  expect([await countOf(HOLD), await countOf(TAKE)]).toEqual([2, 2]);
  const { Orders } = await read(number);
  expect(Orders.map((one) => [one.BusinessTypeID, one.TotalAmount])).toContainEqual([2, price]);
});

test('a cheaper ticket costs nothing; each of two goes back with an order of its own, once', async () => {
  const { number, store } = await issued('一等座');
  const { detail } = store.chosen;
  const cheaper = await seats('二等座', ({ train_code }) => train_code !== detail.train_code);
  const orderDetail = changedOrder(await picks(number, '韩伟'));
  const change = orderOf({ ...cheaper, toChange: true, orderDetail });
  expect(change.getTotalPrice).toBe(0);
  numberOf(await change.exchange());
  later(60);

  const both = await picks(number, '韩伟', '韩小宝');
  await agency.control.fault(REFUND, { kind: 'answerLost' });
  // Two rounds over the same two tickets end well four times, yet only two refunds are requested.
  // A lost answer must not lead to a second request for the same ticket.
  for (const ends of [await giveBack(both), await giveBack(both)])
    expect(ends.map(hasFailed)).toEqual([false, false]);
  expect(await countOf(REFUND)).toBe(2);
  later(30);
  const { Orders } = await read(number);
  const given = Orders.filter(({ BusinessTypeID }) => BusinessTypeID === 4);
  const ends = given.map(({ OrderID, StatusID }) => `${OrderID.split('.').length} ${StatusID}`);
  // Sorted, since the order in which the agency lists them is not what is checked. The differing
  // number of parts in the two ids shows that each ticket went back through an order of its own.
  expect(ends.sort()).toEqual(['2 20', '3 20']);
});
