/*
 * Changes the tickets of two travellers at the agency from the testing helpers, with two answers
 * made to go wrong. The helper issued books, submits and pays an order and reads it back as a
 * merged trade. The test then asks for the same change twice and checks the messages, the number
 * of requests and the orders that result.
 */
import { numberOf, passengers, read } from '@/booking/common/order/testing';
import { mergeTrade } from '@/booking/common/trade/mergedTrade';
import { OrderInfo } from '@/net/services/OrderInfo';
import { settings } from '@/settings';
import { later } from '../../../../agency/orders/orderDesk';
import { agencyFor } from '../../../../agency/testing';
import { flight, journey, orderOf } from './testing';

const agency = agencyFor(settings);

/** With the tickets of both, and one page for all of them. */
async function issued(...names: string[]) {
  const store = orderOf(await journey());
  store.edit({ passengers: await passengers(...names) });
  const number = numberOf(await store.submit());
  later(10);
  const query = new URLSearchParams({ OrderId: number, PayLoginAccount: '500001' });
  const { headers } = agency.control;
  await fetch(`${agency.siteUrl}/GetPay.aspx?${query}`, { method: 'POST', headers });
  later(60);
  return mergeTrade(await read(number));
}

test('two travellers change their tickets, each once: one answer gets lost, one is a no', async () => {
  const Trade = await issued('韩伟', '韩小宝');
  const other = await flight(0, (code) => /^ZH(?!4330)/.test(code));
  const [flown] = Trade.Orders;
  const orderDetail = { Trade: { ...Trade, Orders: [flown!] } };
  const change = orderOf([other], { toChange: true, orderDetail });
  expect(change.travellers.map(({ name, ageGroup }) => name + ageGroup)).toEqual([
    '韩伟ADT',
    '韩小宝CHD',
  ]);

  const update = jest.spyOn(OrderInfo, 'updateSalesOrder');
  const send = update.getMockImplementation()!;
  // The request still gets through and only its answer is lost. The expected message nevertheless
  // reports the first traveller's change as submitted.
  update.mockImplementationOnce(async (...request) => {
    await send(...request);
    return null;
  });
  // Queued second, so it meets the second traveller. This refusal is never passed on, so no order
  // comes of it.
  update.mockResolvedValueOnce({ Code: 1, Msg: '已值机' } as never);
  const message = '韩伟：改签申请提交成功\n韩小宝：已值机';
  expect(await change.updateSalesOrder()).toEqual({ status: 'refused', title: '', message });
  expect(numberOf(await change.updateSalesOrder())).toBe(Trade.TradeID);
  // One request with a lost answer, one refused, and one for the refused traveller on the second
  // try. A fourth would mean that the first traveller was sent again.
  expect(update).toHaveBeenCalledTimes(3);

  const { Orders } = await read(Trade.TradeID);
  const changes = Orders.filter(({ BusinessTypeID }) => BusinessTypeID === 2);
  expect(changes.map(({ Passengers }) => Passengers.map(({ Name }) => Name))).toEqual([
    ['韩伟'],
    ['韩小宝'],
  ]);
});
