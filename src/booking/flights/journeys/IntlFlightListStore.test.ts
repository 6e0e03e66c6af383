/*
 * Runs the real store and search against a faked flight service and a faked clock. The helpers
 * write a journey as the server does, once as the way out and once as the way back filed under it.
 * A test opens a store, feeds it answers one at a time, and compares the visible flights as short
 * texts such as B 5003.
 */
import type { AirSummary } from '@/booking/common/flights';
import { FlightShopping } from '@/net/services/FlightShopping';
import { CAN, fare, IST, LHR, option, segment } from '../dev/records';
import { IntlFlightListStore, type IntlFlightListProps } from './IntlFlightListStore';

// Opening a flight asks for offers; here there are none, and nothing goes over the network.
jest.mock('@/booking/common/products/bundleOffers', () => ({
  productsMultiSearch: jest.fn().mockResolvedValue([]),
}));

const at = (clock: string) => `2027-03-01 ${clock}:00`;

/** A leg of a journey at that price, as the server writes it. */
function leg(Key: string, No: number, HashCode: string, Price: number, more = {}) {
  // The price also sets the hour of departure, so that orders can be told apart: 4000 % 24 is 16,
  // which gives 16:00, and 6002 gives 02:00.
  const hour = `${String(Price % 24).padStart(2, '0')}:00`;
  // A key that begins with via gets a stop in IST and so is no direct flight.
  const stops = Key.startsWith('via') ? [IST, LHR] : [LHR];
  const flights = stops.map((end, place) =>
    segment('CZ303', [place ? IST : CAN, '', at(hour)], [end, '', at('23:59')]),
  );
  // Total and fare differ by 100, so a mix-up of the two would show in the expected prices.
  const journey = { Key, No, HashCode, TotalPrice: Price + 100 };
  return { ...option(flights, '13h', [fare(Price, more)]), ...journey };
}

/** There and back: the way out, and what follows it. */
function answerOf(journeys: [out: string, back: string, price: number, more?: object][]) {
  // Ways back, filed by the key of their way out. Several journeys with the same way out share one
  // list.
  const airSummaries: Record<string, AirSummary[]> = {};
  const airSummary = journeys.map(([out, back, price, more]) => {
    // Both halves of a journey carry this code, for example A-R.
    const code = `${out}-${back}`;
    (airSummaries[out] ??= []).push(leg(back, 1, code, price, more));
    return leg(out, 0, code, price, more);
  });
  return { airSummary, airSummaries, policy: null };
}

const param = { isPrivate: false, ticketType: 1, departureDates: ['', ''] };
/**
 * Just the props that these tests need, hence the cast.
 */
const open = (more: object = {}) =>
  new IntlFlightListStore({ param, sequence: 0, employee: [], ...more } as never);
const shown = ({ filterData }: IntlFlightListStore) =>
  filterData.map(({ Key, Price }) => `${Key} ${Price}`);

const polled = jest.spyOn(FlightShopping, 'getInterAir');
/**
 * The answer must be queued before the clock moves, because the poll within that second takes it.
 */
async function answer(...journeys: Parameters<typeof answerOf>[0]) {
  polled.mockResolvedValueOnce(answerOf(journeys));
  await jest.advanceTimersByTimeAsync(1000);
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(FlightShopping, 'searchFlight').mockResolvedValue('job');
  // By default a poll never settles, so the lists change only through answer().
  polled.mockReset().mockReturnValue(new Promise(() => {}));
});
afterEach(() => jest.useRealTimers());

const breaking = { IsConformPolicy: false };

test('the list begins in the order that its bar marks, and the bar does what it says', async () => {
  const store = open();
  store.start();
  // Only C and D are direct and within the policy. B breaks it, and via A has a stop.
  await answer(
    ['via A', 'R', 4000],
    ['B', 'R', 5003, breaking],
    ['C', 'R', 6002],
    ['D', 'R', 7001],
  );
  expect([store.activeTab, shown(store)]).toEqual([
    3,
    ['C 6002', 'D 7001', 'B 5003', 'via A 4000'],
  ]);
  // Nobody has asked for an order yet, so three flights are recommended: the last one has index 2.
  expect(store.accordLastIndex).toBe(2);

  store.orderByPrice();
  expect([store.isLowToHight, shown(store)[0]]).toEqual([true, 'via A 4000']);
  store.orderByPrice();
  expect([store.isLowToHight, shown(store)[0]]).toEqual([false, 'D 7001']);
  // By departure C leaves at 02:00 and D at 17:00; B at 11:00 still comes after them. The
  // recommended part now ends with D, the last allowed direct flight, at index 1.
  store.orderByDepartureDate();
  expect(shown(store)).toEqual(['C 6002', 'D 7001', 'B 5003', 'via A 4000']);
  expect([store.activeTab, store.accordLastIndex]).toEqual([1, 1]);

  // This store takes over the running search, so it has its flights without being started.
  const cheap = open({ isLowPriority: true, search: store.run });
  expect([cheap.activeTab, shown(cheap)[0]]).toEqual([2, 'via A 4000']);
});

test('prices begin to rise, whatever was pressed before them', async () => {
  const store = open();
  store.start();
  await answer(['A', 'R', 4000], ['B', 'R', 5003]);
  // Another order comes first, yet the first press on prices still makes them rise. The second
  // press turns them round, though the departure order stood in between.
  store.orderByDepartureDate();
  store.orderByPrice();
  expect([store.isLowToHight, shown(store)]).toEqual([true, ['A 4000', 'B 5003']]);
  store.orderByDepartureDate();
  store.orderByPrice();
  expect([store.isLowToHight, shown(store)]).toEqual([false, ['B 5003', 'A 4000']]);
});

test('the list of the next leg grows with the search, and closes nothing', async () => {
  const first = open();
  const close = first.start();
  await answer(['A', 'R', 5000], ['B', 'S', 4000]);
  // The first way out, A, is chosen, so the next leg may show R, which belongs to A, but not S,
  // which belongs to B.
  const passProps: Partial<IntlFlightListProps> = {
    sequence: 1,
    selectedFlights: first.flights.slice(0, 1),
    search: first.run,
  };
  const second = open(passProps);
  const closeSecond = second.start();
  expect(shown(second)).toEqual(['R 5000']);
  second.openFlights.toggle(second.filterData[0]!);
  // R returns at a new price and in second place. It stays open because open flights are
  // remembered by key, not by object or position.
  await answer(['A', 'T', 4500], ['A', 'R', 4800]);
  expect(shown(second)).toEqual(['T 4500', 'R 4800']);
  expect(second.filterData.map(second.openFlights.isOpen)).toEqual([false, true]);

  // Closing the second page must leave the search alone: the first list still receives A at 4400
  // and keeps B from the first answer.
  closeSecond();
  await answer(['A', 'U', 4400]);
  expect(shown(first)).toEqual(['B 4000', 'A 4400']);
  close();
  // Once the first page has closed, five more seconds bring no further poll.
  const asked = polled.mock.calls.length;
  await jest.advanceTimersByTimeAsync(5000);
  expect(polled).toHaveBeenCalledTimes(asked);
});

test('nobody sees journeys that are sold out; private ones break no rule', async () => {
  const store = open({ param: { ...param, isPrivate: true } });
  store.start();
  // Seats C marks A as sold out, so it vanishes. C breaks the policy but stays.
  await answer(
    ['A', 'R', 4000, { Seats: 'C' }],
    ['C', 'R', 5000, { ...breaking, BreachPolicy: [{ SysKey: 'HighestCabin' }] }],
  );
  expect(shown(store)).toEqual(['C 5000']);
  // Looks at flights, which come before filtering: the breach is already removed there, not just
  // hidden in the view.
  expect(store.flights[0]!.BerthList[0]).toMatchObject({
    IsConformPolicy: true,
    BreachPolicy: null,
  });
});
