/*
 * Runs the store against a mocked order service and checks what its four lists hold after a
 * search, a cancellation and a cleared form. Each row is read as its `StatusID`, or as its
 * `TradeID` while it has no status.
 */
import { noFilter } from '@/booking/common/orderList/OrderFilter';
import { toasts } from '@/components/toasts';
import { OrderInfo } from '@/net/services/OrderInfo';
import { readTrades } from '@/net/services/Trade';
import { BizMyOrdersStore } from './BizMyOrdersStore';

jest.mock('@/net/services/OrderInfo', () => ({ OrderInfo: { getBizSimTrades: jest.fn() } }));

const answer = jest.mocked(OrderInfo.getBizSimTrades);
const trades = (TradeIDs: string[], TotalResults = TradeIDs.length) =>
  ({
    Code: 0,
    Result: { TotalResults, Trades: readTrades(TradeIDs.map((TradeID) => ({ TradeID }))) },
  }) as never;
/**
 * `start` returns nothing to wait for; an immediate runs after the pending promise callbacks, so
 * the mocked pages are in the lists by then.
 */
const settle = () => new Promise(setImmediate);

async function setup() {
  answer.mockResolvedValue(trades(['T1', 'T2'], 30));
  const store = new BizMyOrdersStore('500001', null);
  store.start();
  await settle();
  const rows = () =>
    store.tabs.lists.map((list) => list.rows.map(({ TradeID, StatusID }) => StatusID ?? TradeID));
  return { store, rows };
}

it('a cancelled order shows so in each tab, also among what was found', async () => {
  const { store, rows } = await setup();
  answer.mockResolvedValue(trades(['T9', 'T2']));
  await store.applyFilter({ ...noFilter, traveller: '陈' });
  // This takes T2 from the second tab, yet T2 turns to 14 in all four, also beside the found T9 in
  // the first.
  store.markCancelled(store.tabs.lists[1]!.rows[1]!);
  expect(rows()).toEqual([
    ['T9', 14],
    ['T1', 14],
    ['T1', 14],
    ['T1', 14],
  ]);
});

it('what was found is all; a form without criteria brings the others back', async () => {
  const { store, rows } = await setup();
  store.tabs.choose(2);
  answer.mockResolvedValue(trades([]));
  await store.applyFilter({ ...noFilter, number: 'X' });
  // An empty result changes neither the chosen tab nor the list; it only raises a toast.
  expect([store.tabs.chosen, rows()[0], toasts()]).toEqual([
    2,
    ['T1', 'T2'],
    ['查无此单，请确认查询信息'],
  ]);

  // The total of 30 promises more than one row, but `more` must add nothing to a search.
  answer.mockResolvedValue(trades(['T9'], 30));
  await store.applyFilter({ ...noFilter, number: 'T9' });
  await store.tabs.lists[0]!.more();
  expect([store.tabs.chosen, rows()[0]]).toEqual([0, ['T9']]);

  answer.mockResolvedValue(trades(['T1', 'T2'], 30));
  await store.applyFilter(noFilter);
  await settle();
  expect(rows()[0]).toEqual(['T1', 'T2']);
});
