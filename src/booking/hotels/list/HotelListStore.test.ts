/*
 * Drives HotelListStore against a mocked ServingClient whose questions wait in a list until the
 * test answers them. open answers the question that begins a search, found answers those for
 * pages, and fake time brings the next poll. Thus the tests can look at what shows between two
 * answers, or answer late or not at all.
 */
import { copyOf, tickEntry } from '@/components/filter';
import { ServingClient } from '@/net/ServingClient';
import { newRequest } from '../search/searchRequest';
import { HotelListStore } from './HotelListStore';
import type { HotelSummaryQuery } from './requests';

type Question = HotelSummaryQuery & { CheckInDate: string };

const summary = {
  Businesses: [
    { Name: '外滩', Code: 'L1' },
    { Name: '豫园', Code: 'L2' },
  ],
  Prices: [{ Label: '¥400以下', MinPrice: 0, MaxPrice: 399 }],
  Stars: [
    { Label: '二星', Star: [0, 1, 2] },
    { Label: '五星', Star: 5 },
  ],
  Brands: [{ EName: 'Yunting', ID: 7 }],
};

const execute = jest.spyOn(ServingClient, 'execute');
/**
 * Each entry keeps the resolver of its promise, which lets a test answer in another order than the
 * store asked.
 */
let asked: { question: Question; answer: (reply: unknown) => void }[] = [];

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'debug').mockImplementation(() => undefined);
  asked = [];
  execute.mockImplementation(
    (_, question) =>
      new Promise((answer) =>
        asked.push({ question: question as Question, answer: answer as never }),
      ),
  );
});
afterEach(() => jest.useRealTimers());

/** A second is from one question to the next. */
async function reply(Result: object, place = asked.length - 1) {
  asked[place]!.answer({ Code: 0, Result });
  // The async variant also lets promises settle, so a poll that falls due is in asked when this
  // returns.
  await jest.advanceTimersByTimeAsync(1000);
}

const hotels = (ids: string) => ids.split(' ').map((HotelID) => ({ HotelID }));

const found = (ids: string, more: object = {}) =>
  reply({ IsCompleted: true, HotelList: hotels(ids), TotalResults: 3, ...more });

/**
 * The check-in date doubles as the AsyncId, so a later question shows which search it belongs to.
 * On return the first page has been asked for but not answered.
 */
async function open(CheckInDate = '2027-05-01') {
  const store = new HotelListStore({ param: { ...newRequest(), CheckInDate } });
  const close = store.start();
  await reply({ AsyncId: CheckInDate, Data: summary });
  return { store, close };
}

const shown = ({ hotels: { rows } }: HotelListStore) =>
  rows.map(({ HotelID }) => HotelID).join(' ');

test('the first page is asked for until all are found; nobody loses a hotel that he has seen', async () => {
  const { store, close } = await open();
  await found('b d', { IsCompleted: false, Summary: { Prices: [] } });
  expect([shown(store), store.hotels.isSearching]).toEqual(['b d', true]);
  // The first page is now a b, without d; as 22 are too many for one page, d stays visible until
  // the rest is here.
  await found('a b', { TotalResults: 22 });
  expect([shown(store), store.hotels.end]).toEqual(['a b d', { kind: 'more' }]);
  store.hotels.more();
  store.hotels.more();
  // The beginning, two polls and one further page make four: the second more() finds the page
  // loading and does nothing.
  expect(asked).toHaveLength(4);
  expect(asked.at(-1)!.question).toMatchObject({ PageNo: 1, ShowSummaryData: false });
  await found('c', { TotalResults: 22 });
  expect([shown(store), store.hotels.end]).toEqual(['a b c', undefined]);
  close();
});

test('an answer to an earlier search changes nothing, and a closed page asks nothing', async () => {
  const { store, close } = await open();
  const late = asked.length - 1;
  store.edit({ CheckInDate: '2027-05-02' });
  store.edit({ CheckInDate: '2027-05-03' });
  await reply({ AsyncId: 'new' });
  await reply({ IsCompleted: true, HotelList: hotels('old'), TotalResults: 1 }, late);
  expect([shown(store), asked.at(-1)!.question.AsyncId]).toEqual(['', 'new']);
  await found('new', { IsCompleted: false });
  expect(shown(store)).toBe('new');
  // Leaves a typing timer and a poll pending, so that closing has both to stop.
  store.setKeyWords('a');
  close();
  const { length } = asked;
  await jest.advanceTimersByTimeAsync(60_000);
  expect(asked).toHaveLength(length);
});

test('what is typed, ticked and sorted goes to the server, which has the search already', async () => {
  const { store } = await open();
  await found('a b c');
  // The second word restarts the 500 ms, so nothing is asked at 499 and the question follows at
  // 500.
  for (const typed of ['云', '云庭']) store.setKeyWords(typed);
  const { length } = asked;
  await jest.advanceTimersByTimeAsync(499);
  expect(asked).toHaveLength(length);
  await jest.advanceTimersByTimeAsync(1);
  await found('a b');

  // Taken off the store unbound, which works because it binds its actions itself. Each further
  // press on the price turns the order round.
  const orders = [store.orderByPrice, store.orderByPrice, store.orderByPrice, store.orderByStar];
  for (const order of orders) {
    order();
    await found('a');
  }
  expect(asked.slice(-4).map(({ question }) => question.Sorter)).toEqual([
    { Sortord: 'Price', Ascending: true },
    { Sortord: 'Price', Ascending: false },
    { Sortord: 'Price', Ascending: true },
    { Sortord: 'Star', Ascending: true },
  ]);

  // Ticks go into a copy and count only once execSifteData has it. Entry 0 of the first group
  // stands for no limit, so 2 is 豫园; entries 1 and 2 of the third give the stars 0, 1, 2 and 5.
  const groups = copyOf(store.getFilterData());
  for (const [group, entry] of [
    [0, 2],
    [2, 1],
    [2, 2],
  ] as const)
    tickEntry(groups[group]!, groups[group]!.children![entry]!);
  store.execSifteData(groups);
  expect(asked.at(-1)!.question).toMatchObject({
    AsyncId: '2027-05-01',
    PageNo: 0,
    Filter: {
      Keywords: { HotelName: '云庭' },
      Location: { Locations: ['L2'] },
      Price: { Ranges: [] },
      Star: { Stars: [0, 1, 2, 5] },
      Brand: { Brands: [] },
    },
  });

  // In other days nothing is left near 豫园: that can still be taken back.
  store.edit({ CheckInDate: '2027-06-01' });
  await reply({ AsyncId: 'x', Data: { ...summary, Businesses: [] } });
  expect(store.getFilterData()[0]!.children).toMatchObject([
    { label: '不限', checked: false },
    { label: '豫园', checked: true },
  ]);
});

test('a search that the server has forgotten begins anew, and all that showed stays', async () => {
  const { store } = await open();
  await found('a', { TotalResults: 50 });
  store.hotels.more();
  await found('b', { TotalResults: 50 });
  store.hotels.more();
  // A refusal, unlike other errors, marks the search as forgotten, so retry begins a new one
  // instead of asking for the page again.
  asked.at(-1)!.answer({ Code: -1, Msg: '查询已过期' });
  await jest.advanceTimersByTimeAsync(0);
  expect(store.hotels.end).toEqual({ kind: 'failed', failure: '查询已过期，请重新搜索' });
  store.hotels.retry();
  await reply({ AsyncId: 'again' });
  expect(asked.at(-1)!.question).toMatchObject({ AsyncId: 'again', PageNo: 0 });
  expect(shown(store)).toBe('a b');
  await found('c', { IsCompleted: false });
  expect(shown(store)).toBe('c a b');
  await found('b c');
  // The answer is complete and fits on one page, so what was kept from before is dropped: b stays
  // because it was found again, a goes.
  expect(shown(store)).toBe('b c');
});
