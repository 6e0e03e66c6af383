/*
 * Checks the order, the filter and the change of days of the list store with answers that the
 * tests hold back. RestAPI.execute is spied on, so a test decides when the answer for a day
 * arrives. `open` starts a store and answers its first day, `tick` plays the user in the filter,
 * and `shown` reduces the list to its train numbers.
 */
import { copyOf, tickEntry } from '@/components/filter';
import { daysLater } from '@/i18n/times';
import { RestAPI } from '@/net/RestAPI';
import type { TrainListProps } from '../pages';
import { fromTo, holdAnswers, sampleTrain } from '../testing';
import { TrainListStore } from './TrainListStore';

const param = fromTo();
const day = param.departureDates[0]!;

/**
 * Each text gives number, departure and price; G3 has no price and stands for a train without
 * tickets. 05:59 and 06:00 lie on either side of the start of a part of the day.
 */
const trains = [
  sampleTrain('G1 09:00 1080'),
  sampleTrain('D2 12:00 368.5', { from_station: '北京西' }),
  sampleTrain('G3 06:00'),
  sampleTrain('1461 18:30 136.5', { arrive_station: '上海南' }),
  sampleTrain('K5 05:59 142.5'),
];

const shown = ({ filterData }: TrainListStore) =>
  filterData.map(({ train_code }) => train_code).join(' ');

async function open(more: Partial<TrainListProps> = {}) {
  const server = holdAnswers(jest.spyOn(RestAPI, 'execute'));
  const store = new TrainListStore({ param, employee: [], ...more });
  // Has to come before the answer, since it is what sends the request for the day.
  store.start();
  await server.answer(day, trains);
  return { store, server };
}

/** Ticks an entry of a group, below one of its heads, and confirms it. */
function tick(store: TrainListStore, group: number, label: RegExp, head = 1) {
  // Ticks go into a copy; the store learns of them only through execSifteData, as when somebody
  // confirms.
  const groups = copyOf(store.getFlightCondition());
  // Both station sections lie in one list of children, so the label is not enough and parentid
  // tells departure (1) from arrival (2).
  const entries = groups[group]!.children!;
  tickEntry(
    groups[group]!,
    entries.find((one) => label.test(one.label) && one.parentid === head)!,
  );
  store.execSifteData(groups);
}

test('the list has the order that the bar marks; a train without tickets comes last by price', async () => {
  const { store } = await open();
  expect([store.activeTab, shown(store)]).toEqual([2, '1461 K5 D2 G1 G3']);
  store.orderByPrice();
  // A second choice of price turns the order round, yet G3 stays last: having no price is not the
  // same as being cheapest or dearest.
  expect(shown(store)).toBe('G1 D2 K5 1461 G3');
  store.orderByDepartureDate();
  expect([store.activeTab, shown(store)]).toEqual([1, 'K5 G3 G1 D2 1461']);
  store.orderByDepartureDate();
  expect(shown(store)).toBe('1461 D2 G1 G3 K5');
  tick(store, 1, /高铁/);
  expect(shown(store)).toBe('G1 G3');
});

// Each tick is group, label and, for arrivals, head 2. In the first case 06:00 and 12:00 both
// count as 上午 while 05:59 does not. In the last, the two departure stations widen the choice and
// the arrival station narrows it, so D2 drops out.
test.each([
  ['both ends of a part of the day count', [[0, /上午/]], 'D2 G1 G3'],
  ['only multiple units', [[1, /动车/]], 'D2'],
  [
    'numbers without a letter are of no kind',
    [
      [1, /普通/],
      [1, /其他/],
    ],
    'K5',
  ],
  [
    'one of two stations, and one to arrive at',
    [
      [2, /北京南/],
      [2, /北京西/],
      [2, /上海南/, 2],
    ],
    '1461',
  ],
] satisfies [string, [number, RegExp, number?][], string][])(
  'filter: %s',
  async (_, ticks, left) => {
    const { store } = await open();
    // Each tick starts from the filter that the one before it confirmed, so they add up.
    for (const [group, label, head] of ticks) tick(store, group, label, head);
    expect(shown(store)).toBe(left);
  },
);

test('a search for fast trains begins with these, on each day, and the filter shows it', async () => {
  const { store, server } = await open({ high_speed: true });
  expect(shown(store)).toBe('D2 G1 G3');
  // Nothing is narrowed by what the filter leaves open.
  store.execSifteData(copyOf(store.getFlightCondition()));
  expect(shown(store)).toBe('D2 G1 G3');
  tick(store, 2, /北京西/);
  expect(shown(store)).toBe('D2');

  const next = daysLater(day, 1);
  store.setDepartureDate(next);
  // G7 would be hidden if the tick on 北京西 had outlived the change of day. K5 is hidden by its
  // kind, yet its station 北京南 is offered below, because the groups are built from all trains of
  // the day.
  await server.answer(next, [sampleTrain('G7 08:00 553', { from_station: '北京朝阳' }), trains[4]]);
  expect(shown(store)).toBe('G7');
  const stations = store.getFlightCondition()[2]!.children!.map(({ label }) => label);
  expect(stations).toEqual(['不限', '北京朝阳', '北京南', '不限', '上海']);
});

test('whoever changes days quickly sees the trains of the last one alone', async () => {
  const { store, server } = await open();
  const [second, third] = [daysLater(day, 1), daysLater(day, 2)];
  store.setDepartureDate(second);
  store.setDepartureDate(third);
  expect([store.isFinish, shown(store)]).toEqual([false, '']);
  // The answers come in the wrong order on purpose: the late one for the second day holds all five
  // trains and must not replace G1.
  await server.answer(third, [trains[0]]);
  await server.answer(second, trains);
  expect([store.isFinish, shown(store), store.day]).toEqual([true, 'G1', third]);
  // The store moves its own request to the new day; the caller's stays as it was.
  expect(param.departureDates).toEqual([day]);
});
