/*
 * Tests the filter by itself and the store together with its film list, with the requests
 * replaced. Each film query is recorded in `asked` and stays open until the test answers it, so a
 * test decides when and in what order replies come. `setup` makes the first query, which is why
 * later ones start at `asked[1]`. Labels and folders answer by themselves.
 */
import dayjs from 'dayjs';
import { dayOf, daysLater, timeInChina } from '@/i18n/times';
import type { FilmQuery } from '../requests';
import { FilmFilter } from './FilmFilter';
import { VideoListStore } from './VideoListStore';

const asked: { query: FilmQuery; answer: (reply: object | null) => void }[] = [];

// The factory's functions touch `asked` only when a query is made, not when the module is set up.
jest.mock('../requests', () => ({
  videoByCondition: (query: FilmQuery) => new Promise((answer) => asked.push({ query, answer })),
  // Place 0 is label 31 and place 1 is label 47. As `showLabel` counts from 1, `showLabel(2)` asks
  // for 47.
  labelMTRGetAllV2: async () => ({
    LabelMTRList: [
      { ID: 31, Name: '日本' },
      { ID: 47, Name: '海岛' },
    ],
  }),
  folderByLoginUserCode: async () => null,
}));

/**
 * `setImmediate` fires after the waiting promise callbacks have run, so a given answer has reached
 * the store by then.
 */
const settle = () => new Promise(setImmediate);
const film = (ID: number, PlayCount = 0, UploadDate = '') => ({ ID, PlayCount, UploadDate });
const today = dayOf(timeInChina());
const yesterday = daysLater(today, -1);
/**
 * The conditions of a filter in which nothing is chosen; the cases below name only what differs
 * from them.
 */
const none = { StartDate: null, EndDate: null, LabelID: null, ClassID: null, IsOwnVideo: null };

// The array is emptied, not replaced, because the mock holds on to this very one.
beforeEach(() => {
  asked.length = 0;
});

/**
 * Settling lets the labels reach the filter, while the first film query remains unanswered.
 */
async function setup() {
  const store = new VideoListStore({ UserCode: 'A', PersonCode: 'P' });
  store.load();
  await settle();
  return store;
}

test('films of today are those of today in China, wherever the phone is', () => {
  // 20:00 UTC on 1 January is 04:00 on 2 January in China. The fixed time serves one call of
  // `Date.now`; later calls get the real clock.
  jest.spyOn(Date, 'now').mockReturnValueOnce(Date.UTC(2027, 0, 1, 20));
  const filter = new FilmFilter();
  filter.toggle('uploadTime', 0);
  expect(filter.startDate).toBe('2027-01-02T00:00:00');
});

// Choices are places from 0, whereas classes are numbered from 1: place 11 becomes `ClassID` 12.
// An end carries 23:59:59 so that its whole day counts.
test.each<[string, (filter: FilmFilter) => void, Partial<FilmQuery>]>([
  ["others' films", (filter) => filter.toggle('roleType', 2), { IsOwnVideo: false }],
  ['everybody’s films', (filter) => filter.toggle('roleType', 0), {}],
  ['the last class', (filter) => filter.toggle('videoType', 11), { ClassID: 12 }],
  [
    'yesterday',
    (filter) => filter.toggle('uploadTime', 1),
    { StartDate: `${yesterday}T00:00:00`, EndDate: `${yesterday}T23:59:59` },
  ],
  [
    'a day that was given up',
    (filter) => {
      filter.toggle('uploadTime', 0);
      filter.toggle('uploadTime', 0);
    },
    {},
  ],
  [
    'a first day alone',
    (filter) => filter.pickStart(dayjs('2019-05-20')),
    { StartDate: '2019-05-20', EndDate: `${today}T23:59:59` },
  ],
  [
    'a period, chosen after a day',
    (filter) => {
      // Picking a first day replaces the chosen day, so nothing of place 2 is left in the result.
      filter.toggle('uploadTime', 2);
      filter.pickStart(dayjs('2019-05-20'));
      filter.pickEnd(dayjs('2019-05-22'));
    },
    { StartDate: '2019-05-20', EndDate: '2019-05-22T23:59:59' },
  ],
  [
    'a first day behind the last',
    (filter) => {
      // The end of 22 May lies before the new start of 1 June, so it gives way to the end of
      // today.
      filter.pickEnd(dayjs('2019-05-22'));
      filter.pickStart(dayjs('2019-06-01'));
    },
    { StartDate: '2019-06-01', EndDate: `${today}T23:59:59` },
  ],
])('the filter asks for %s', (_, choose, conditions) => {
  const filter = new FilmFilter();
  choose(filter);
  expect(filter.conditions).toEqual({ ...none, ...conditions });
});

test('a label keeps what else was chosen, and "all" sets the whole filter aside', async () => {
  const store = await setup();
  // A choice alone sends nothing: the one query is still that of `load`.
  store.filter.toggle('videoType', 2);
  expect(asked).toHaveLength(1);
  const ask = (act: () => void) => {
    act();
    // The query is read without settling, so a reload has to ask at once, within the same call.
    const { LabelID, ClassID } = asked.at(-1)!.query;
    return { LabelID, ClassID, shown: store.shownLabel };
  };
  // The steps build on each other. Null means that the filter counts but holds no label; undefined
  // means that its conditions were left out. Class 3 returns in the last step because
  // `showLabel(0)` only set it aside.
  expect([
    ask(() => store.showLabel(2)),
    ask(() => store.showLabel(2)),
    ask(() => store.showLabel(1)),
    ask(() => store.showLabel(0)),
    ask(() => store.applyFilter()),
  ]).toEqual([
    { LabelID: '47', ClassID: 3, shown: 2 },
    { LabelID: null, ClassID: 3, shown: -1 },
    { LabelID: '31', ClassID: 3, shown: 1 },
    { LabelID: undefined, ClassID: undefined, shown: 0 },
    { LabelID: null, ClassID: 3, shown: -1 },
  ]);
});

test('further pages answer the same question, whatever was chosen meanwhile', async () => {
  const store = await setup();
  store.search('京都');
  // 21 films in all, with one at hand, leave something for `more` to fetch.
  asked[1]!.answer({ RowCount: 21, VideoList: [film(1)] });
  await settle();
  store.filter.toggle('videoType', 0);
  void store.list.more();
  // Class 1 was chosen after the search, yet the second page repeats the search's query and
  // differs in `PageCount` alone.
  expect(asked[2]!.query).toEqual({ ...asked[1]!.query, PageCount: 2 });
  expect(asked[2]!.query).toMatchObject({
    Title: '京都',
    LoginUserCode: 'A',
    LoginPersonCode: 'P',
  });
});

test('each sort keeps its own direction, and what comes later follows below', async () => {
  const store = await setup();
  const films = [
    film(1, 5, '2026-01-01T10:00:00'),
    film(2, 9, '2026-03-01T10:00:00'),
    film(3, 7, '2026-02-01T10:00:00'),
  ];
  asked[0]!.answer({ RowCount: 25, VideoList: films });
  await settle();
  const order = () => store.list.rows.map(({ ID }) => ID).join('');
  // The first press sorts downwards: plays 9, 7, 5 give 231, and so do the dates. The second press
  // on plays turns only that sort round: 5, 7, 9 give 132.
  const sorted = (['SortByPlayCount', 'SortByCreate', 'SortByPlayCount'] as const).map((sort) => {
    store.toggleSort(sort);
    return order();
  });
  expect(sorted).toEqual(['231', '231', '132']);
  void store.list.more();
  asked[1]!.answer({ RowCount: 25, VideoList: [film(4, 6)] });
  await settle();
  expect(order()).toBe('1324');

  // So it does when a film was deleted, and another one moves up behind it.
  void store.remove(film(3));
  // Both loaded pages are asked for again at once. Films 1, 2 and 4 return to places 0, 1 and 2,
  // while the unknown film 5 gets place 3 and goes last. `remove` is not awaited above, since it
  // waits for these answers.
  asked[2]!.answer({ RowCount: 24, VideoList: [film(4), film(2), film(1)] });
  asked[3]!.answer({ RowCount: 24, VideoList: [film(5)] });
  await settle();
  expect(order()).toBe('1245');
});
