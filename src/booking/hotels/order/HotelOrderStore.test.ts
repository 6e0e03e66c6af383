import { settings } from '@/settings';
import { agencyFor } from '../../../../agency/testing';
import { checkedRate, fillIn, numberOf, orderOf, read, stayIn } from './testing';

const agency = agencyFor(settings);
afterEach(() => jest.restoreAllMocks());

const PLACE = 'Ormida.Order.SalesOrderAddAutoFlow';

test('two rooms are booked once, although the answer got lost, and cost the same everywhere', async () => {
  const param = stayIn({ RoomCount: 2 });
  const store = orderOf(await checkedRate(agency, param), param);
  fillIn(store, { FirstNameEn: 'LEI', LastNameEn: 'LI' }, { FirstNameEn: 'MEI', LastNameEn: 'WU' });
  // Whatever somebody types, the request stays readable.
  store.editBooking({ ContactEmail: `<a&b>"'\u0001\ud800@example.com` });
  await agency.control.fault(PLACE, { kind: 'answerLost', times: 1 });
  const first = await store.submit();
  const order = await read(numberOf(first?.status === 'placed' ? first : await store.submit()));
  expect(await agency.control.requests(PLACE)).toHaveLength(1);

  const { TotalAmount } = store.chosen.data;
  expect([store.getTotalPrice, order.TotalAmount]).toEqual([TotalAmount, TotalAmount]);
  const [{ RoomPrice, RoomQty, DayQty }] = order.Orders[0]!.Hotal!.Expenses as [
    Record<'RoomPrice' | 'RoomQty' | 'DayQty', number>,
  ];
  expect([RoomQty, DayQty, RoomPrice * RoomQty * DayQty]).toEqual([2, 2, TotalAmount]);
});
