/*
 * Drives the real list store against a mocked flight service, under fake timers. A test opens a
 * store, feeds it answers one poll at a time, and compares what is listed as short texts of flight
 * number and price. Between answers it ticks filters, sorts, opens fares or changes the day, to
 * show what survives the next answer and what starts afresh. The last test calls the choice of
 * first fares directly, without a store.
 */
import type { AirSummary, Berth } from '@/booking/common/flights';
import type { FlightLegProps } from '@/booking/common/screenProps';
import { clearTicks, copyOf, tickEntry, type FilterMenuNode } from '@/components/filter';
import { FlightShopping } from '@/net/services/FlightShopping';
import { CAN, fare, option, PEK, segment } from '../dev/records';
import { DomesticFlightListStore } from './DomesticFlightListStore';
import { firstFares } from './OpenFares';

const DAY = '2027-01-21';

/** CZ1 from eight o'clock on, and so forth. */
const flight = (number: string, hour: string, fares: Berth[], more?: Partial<AirSummary>) =>
  option(
    [segment(number, [CAN, '', `${DAY} ${hour}:00`], [PEK, '', `${DAY} 23:30:00`])],
    '3h',
    fares,
    more,
  );
const business = { Cabin: 'C', FlightCOS: 'J' };
const direct = { AgencyCode: 'CZA' };

interface Answer {
  airSummary?: unknown[];
  isFinish?: boolean;
}

/**
 * The trip goes there and back by default, with the first leg listed. The param is handed back
 * too, because a change of day writes new dates into that same object.
 */
function open(more: Partial<FlightLegProps['param']> = {}, props: Partial<FlightLegProps> = {}) {
  const place = (cityCode: string) => ({ cityCode, cityName: cityCode });
  const param = {
    tripType: 1 as const,
    ticketType: 0 as const,
    isPrivate: false,
    berthType: 'ALL',
    adultQty: 1,
    childQty: 0,
    departures: [place('CAN'), place('BJS')],
    arrivals: [place('BJS'), place('CAN')],
    departureDates: [DAY, '2027-01-22'],
    officeIds: [49],
    ...more,
  };
  const leg = { param, sequence: 0, employee: [], navigator: undefined as never, ...props };
  const store = new DomesticFlightListStore(leg);
  store.start();
  return { store, param };
}

const asked = jest.spyOn(FlightShopping, 'searchFlight');
const polled = jest.spyOn(FlightShopping, 'getDomesticAir');

/** The next question is answered with these flights. */
async function answer(airSummary: unknown[], more: Answer = {}) {
  // The reply has to be queued before the clock moves, since the poll that takes it fires within
  // that second.
  polled.mockResolvedValueOnce({ airSummary, ...more });
  await jest.advanceTimersByTimeAsync(1000);
}

beforeEach(() => {
  jest.useFakeTimers();
  asked.mockReset().mockResolvedValue('job');
  // A poll without a prepared answer stays pending for good, so the list changes only when a test
  // calls for it.
  polled.mockReset().mockReturnValue(new Promise(() => {}));
});
afterEach(() => jest.useRealTimers());

const shown = ({ filterData }: DomesticFlightListStore) =>
  filterData.map((one) => `${one.MarketingAirline}${one.FlightNumber} ${one.Price}`);
const pricesOf = (fares: readonly Berth[] = []) => fares.map(({ Price }) => Price);

/** Ticks something in the filter and confirms it. */
function tick(store: DomesticFlightListStore, label: string | RegExp) {
  // The ticks go into a copy and count only once execSifteData hands it to the store.
  const groups = copyOf(store.getFlightCondition());
  const find = (group: FilterMenuNode) => group.children!.find((one) => one.label.match(label));
  const group = groups.find(find)!;
  tickEntry(group, find(group)!);
  store.execSifteData(groups);
}

test('all fares of a flight stand together: by price, one of its airline last, none that is gone', async () => {
  const { store } = open();
  await answer([
    flight('CZ1', '08:00', [fare(900), fare(700, { Seats: 'C' }), fare(300, { AgencyCode: 'X' })]),
    flight('CZ1', '08:00', [fare(800, direct), fare(850, direct), fare(880)]),
    flight('CZ2', '09:00', [fare(600, { Seats: '0' })]),
    flight('CZ3', '10:00', []),
    { Segment: {} },
    null,
  ]);
  // The second answer tells of one again, which meanwhile is sold out.
  await answer([flight('CZ1', '08:00', [fare(950), fare(880, { Seats: 'C' })])], {
    isFinish: true,
  });
  // Of the CZ1 fares, 700 and later 880 are sold out, 300 belongs to agency X, and 850 is the
  // dearer of two from the airline. CZ2 stays listed at 600 with no fare left to book, while CZ3,
  // which never had one, and the two broken records are dropped.
  expect(shown(store)).toEqual(['CZ1 800', 'CZ2 600']);
  expect(store.filterData.map(({ BerthList }) => pricesOf(BerthList))).toEqual([
    [900, 950, 800],
    [],
  ]);
  expect(store.isFinish).toBe(true);
});

test('filter, order and open fares outlast the answers', async () => {
  const { store } = open();
  await answer([
    flight('CZ1', '08:00', [fare(500), fare(600), fare(2000, business)]),
    flight('CZ2', '13:00', [fare(400)]),
  ]);
  tick(store, '上午');
  store.orderByPrice();
  const [opened] = store.filterData;
  store.openFares.toggle(opened!);
  // The 600 fare waits, as 500 is cheaper in the same cabin.
  expect(pricesOf(store.openFares.of(opened!))).toEqual([500, 2000]);
  store.openFares.showAll(opened!);

  await answer([
    flight('CZ1', '08:00', [fare(450)]),
    flight('CZ3', '12:00', [fare(300)]),
    flight('CZ4', '12:01', [fare(200)]),
  ]);
  // Noon still counts as morning: CZ3 at 12:00 passes the filter, CZ4 at 12:01 does not. This
  // order by price has the dearest first.
  expect(shown(store)).toEqual(['CZ1 450', 'CZ3 300']);
  // The newest fare waits behind 更多舱位.
  expect(pricesOf(store.openFares.of(store.filterData[0]!))).toEqual([500, 2000, 600]);
  store.orderByDepartureDate();
  store.orderByDepartureDate();
  // After the second call the latest departure leads, 12:00 before 08:00.
  expect(shown(store)).toEqual(['CZ3 300', 'CZ1 450']);
});

test('a search for one cabin loses no other, and the filter hides nothing from the policy', async () => {
  const { store } = open({ berthType: 'Y' });
  await answer([
    flight('CZ1', '08:00', [fare(900), fare(2000, business)]),
    flight('CZ2', '09:00', [fare(1800, business)]),
  ]);
  await answer([flight('CZ1', '08:00', [fare(1900, business), fare(950, direct)])]);
  expect(shown(store)).toEqual(['CZ1 900']);

  tick(store, '商务舱');
  // Economy is ticked from the start because the search asked for it, so this takes its tick away
  // and leaves business alone.
  tick(store, '经济舱');
  expect(shown(store)).toEqual(['CZ2 1800', 'CZ1 1900']);
  // The flights for the policy still follow the cabin searched for, so the ticks change nothing
  // here.
  expect(store.flights.map(({ BerthList }) => pricesOf(BerthList))).toEqual([[900, 950]]);

  const groups = copyOf(store.getFlightCondition());
  clearTicks(groups);
  store.execSifteData(groups);
  // With no tick at all, every cabin shows. The airline's own 950 stands last despite its price.
  expect(pricesOf(store.filterData[0]!.BerthList)).toEqual([900, 1900, 2000, 950]);
});

test('another day begins with an empty list, and moves the way back', async () => {
  const { store, param } = open();
  await answer([flight('CZ1', '08:00', [fare(500)])]);
  // Were this filter to outlast the change of day, the 08:00 flight of the new day would be hidden
  // below.
  tick(store, '下午');
  // Keeps a poll of the old day open, so that its reply arrives after the new search has begun;
  // its CZ1 must not get into the list.
  let late: (reply: object) => void = () => undefined;
  polled.mockReturnValueOnce(new Promise((resolve) => (late = resolve)));
  await jest.advanceTimersByTimeAsync(1000);
  store.addDays(2);
  expect([shown(store), store.isFinish, store.flightCondition]).toEqual([[], false, []]);
  late({ airSummary: [flight('CZ1', '08:00', [fare(500)])] });
  await answer([flight('CZ2', '08:00', [fare(600)])]);
  expect(shown(store)).toEqual(['CZ2 600']);
  // The way out moves from the 21st to the 23rd, past the return on the 22nd, which therefore
  // moves to the 28th.
  expect(param.departureDates).toEqual(['2027-01-23', '2027-01-28']);
  expect(asked.mock.lastCall![0]).toMatchObject({
    departureDates: ['2027-01-23'],
    arrivals: [{ cityCode: 'BJS' }],
  });
});

/** For ways such as "CAN-BJS CZ". */
const ticket = (ways: string[]) => ({
  Segments: ways.map((way) => {
    // Splits at the hyphen and the space: "CAN-BJS CZ" gives CAN, BJS and CZ.
    const [from, to, Code] = way.split(/\W/);
    const [DepartureAirport, ArrivalAirport] = [{ CityCode: from }, { CityCode: to }];
    return { Flights: [{ MarketingAirline: { Code }, DepartureAirport, ArrivalAirport }] };
  }),
  Expenses: [{ TicketPrice: 800 }],
});

test.each([
  ['one way, for no less than it has cost', ['CAN-BJS CZ'], ['CZ1 800']],
  [
    'there and back, whose price is that of both',
    ['BJS-CAN MU', 'CAN-BJS CZ'],
    ['CZ2 100', 'CZ1 799'],
  ],
])('a ticket %s changes to the airline of that way', async (_, ways, expected) => {
  const orderDetail = { Trade: { Orders: [{ Ticket: ticket(ways) }] } } as never;
  const { store } = open({ isPrivate: true }, { toChange: true, orderDetail });
  await answer([
    flight('CZ1', '08:00', [fare(799), fare(800, { IsConformPolicy: false })]),
    flight('CZ2', '08:00', [fare(100)]),
    flight('MU1', '08:00', [fare(900)]),
  ]);
  // The leg searched is CAN to BJS, flown with CZ on both tickets, so MU1 drops out. One way, the
  // 800 paid is the least allowed, which removes 799 and 100; for a return ticket 800 covers both
  // ways and sets no limit.
  expect(shown(store)).toEqual(expected);
  // Nobody is held against a policy on a private trip.
  expect(store.flights.at(-1)!.BerthList.at(-1)!.IsConformPolicy).toBe(true);
});

test('a flight opens with the cheapest of each cabin, the full fare and that of the airline', () => {
  const economy = { FlightCOS: 'E' };
  const fares = [
    fare(500, economy),
    fare(600, economy),
    fare(1200),
    fare(2000, business),
    fare(2500, business),
    fare(450, { ...direct, ...economy }),
  ];
  // The dearer 600 and 2500 are left out. The airline's 450 stands beside the 500 of the same
  // cabin instead of replacing it.
  expect(pricesOf(firstFares(fares))).toEqual([450, 500, 1200, 2000]);
});
