/*
 * Searches flights over the agency's XML endpoints and holds the answers against the timetable and
 * the price check. `begin` starts a search and gives the job that `ask` needs; `answersTo` asks on
 * until an answer says that it is the last. The tests then flatten these answers and compare
 * flights, fares or codes. The price check and the timetable are also called directly, without the
 * endpoints. One agency serves all tests here, so a test that changes its settings has to put them
 * back.
 */
import { cities } from '../data/cities';
import { day } from '../dates';
import { testAgency } from '../testing';
import type { AirSummary } from './airSummary';
import type { Fare } from './berths';
import { itineraries } from './itineraries';
import { checkPrices } from './priceCheck';

const agency = testAgency();

/**
 * The part of an answer that the tests read. The type is only asserted: a refusal comes as text
 * and has neither field.
 */
interface Answer {
  isFinish: boolean;
  airSummary: AirSummary[];
}

const place = (cityCode: string) => ({ cityCode, cityName: '' });
/**
 * A valid search that each test alters by spreading its own fields over it. Departures, arrivals
 * and dates are lists that belong together by position, here with one leg.
 */
const search = {
  tripType: 0,
  ticketType: 0,
  adultQty: 1,
  childQty: 0,
  isPrivate: true,
  berthType: 'ALL',
  departures: [place('CAN')],
  arrivals: [place('BJS')],
  departureDates: [day(20)],
  officeIds: [49],
};

const begin = (change: object = {}) =>
  agency.xml('TicketAir.Shopping.searchFlight', { ...search, ...change });
const ask = (jobID: unknown) =>
  agency.xml('TicketAir.DomesticAir.getDomesticAir', { jobID, language: 'zh' });

/** All answers to a search. */
async function answersTo(change?: object) {
  // The asking must go one by one, since the end is known only from the last answer received. With
  // no answer yet, `at(-1)` gives undefined, so at least one is asked for.
  const jobID = await begin(change);
  const answers: Answer[] = [];
  while (!answers.at(-1)?.isFinish) answers.push((await ask(jobID)) as Answer);
  return answers;
}

/**
 * Flights of one way are joined by "/", so a connection never equals the number of a single
 * flight, and the keys of `changing` match direct flights only.
 */
const numberOf = ({ Segment }: AirSummary) =>
  Segment.ClassAvail.map(({ Flight }) => Flight.MarketingAirline + Flight.FlightNumber).join('/');

/**
 * The search summarises the economy fares of a way apart from its other cabins, so the first
 * fare's id is added to the segment's code. A summary is made only where there are fares, hence
 * the first one exists.
 */
const codesIn = ({ airSummary }: Answer) =>
  airSummary.map(({ Segment, BerthList }) => Segment.SegmentCode + BerthList[0]!.ABFareId);

test('a search finds all in some answers, and a lost one costs nothing', async () => {
  const answers = await answersTo();
  // Four is the default number of turns. Ways 0, 3, 6 are begun in the first, 1, 4, 7 in the
  // second and 2, 5, 8 in the third; the fourth begins none and brings what the third held back.
  expect(answers).toHaveLength(4);
  // Holds repeated codes too, as each answer carries again what the one before it had newly found.
  // The comparison below therefore goes through sets.
  const all = answers.flatMap(codesIn);
  // Whoever has lost the last one asks again.
  for (const lost of answers.slice(0, -1))
    expect(new Set(answers.filter((one) => one !== lost).flatMap(codesIn))).toEqual(new Set(all));
  // The first has enough to choose from.
  expect(answers[0]!.airSummary.length).toBeGreaterThan(10);
  // The same search finds the same, and another day has the same flights.
  expect((await answersTo()).flatMap(codesIn)).toEqual(all);
  // Only flight numbers are compared for the other day, in the same order and with the same
  // repeats; nothing is claimed about its fares.
  const later = await answersTo({ departureDates: [day(21)] });
  const numbers = (found: Answer[]) => found.flatMap(({ airSummary }) => airSummary.map(numberOf));
  expect(numbers(later)).toEqual(numbers(answers));
});

// One answer is the edge case: all ways are begun at once and the held-back fares must come in
// that same turn. With ten, the ways are spread over nine turns.
test.each([
  [1, 40],
  [10, 300],
])('in %i answers it finds %i flights just the same', async (answers, flights) => {
  await agency.control.addMany({ answers, flights });
  const found = await answersTo();
  expect(found).toHaveLength(answers);
  // The same flight comes back in repeated answers and once more for its other cabins, so only
  // distinct numbers can be counted.
  expect(new Set(found.flatMap(({ airSummary }) => airSummary.map(numberOf))).size).toBe(flights);
  await agency.post('/control/reset', '');
});

test('who asks after the end gets the last answer; an unknown search is refused', async () => {
  const jobID = await begin();
  const answers = [];
  // Four asks use up the search, and the fifth goes past its end.
  for (let turn = 0; turn < 5; turn++) answers.push(await ask(jobID));
  expect(answers[4]).toEqual(answers[3]);
  expect(await ask('FS1')).toContain('<Msg>查询已过期，请重新查询</Msg>');
});

/** What the price check says of a fare, at the office that it comes from. */
function check({ Segment }: AirSummary, fare: Fare, hasChildren = false) {
  // The price check wants the airline and cabin under its own names. The fare's one booking class
  // is set on every flight of the way.
  const flights = Segment.ClassAvail.map(({ Flight }) => ({
    ...Flight,
    Airline: Flight.MarketingAirline,
    Cabin: fare.FlightCOS,
  }));
  const checked = checkPrices([flights], fare.AgencyCode, hasChildren);
  const prices = checked?.Pricings.map(({ MultiOffices }) => {
    // Several offices may sell the same flights, so both the agency and its ray must agree to find
    // the price of this very fare.
    const isOwn = (one: (typeof MultiOffices)[number]) =>
      one.Agency === fare.AgencyCode && one.AgencyRay === fare.AgencyRay;
    return MultiOffices.find(isOwn)!;
  });
  const seats = checked?.IntlSegments[0]!.IntlFlights.map(({ Seats }) => Seats) ?? [];
  // The scarcest flight decides for the whole way. For a fare that the check does not know the
  // list is empty and the minimum is Infinity, which does not count as full.
  return { prices, seats: Math.min(...seats), tickets: checked?.IntlTickets };
}

/** The README names them: how much dearer a fare is by the time of the check, and its seats. */
const changing: Record<string, [rise: number | undefined, isFull?: boolean]> = {
  ZH4330: [50],
  HU4329: [30],
  SC4336: [0, true],
  '3U4335': [0, true],
  MU4342: [undefined],
  CA4341: [undefined],
};

test.each([
  ['there', 'CAN', 'BJS'],
  ['back', 'BJS', 'CAN'],
])('the price check knows each fare of the list, and what has changed: %s', async (_, ...way) => {
  const [departures, arrivals] = way.map((code) => [place(code)]);
  const answers = await answersTo({ departures, arrivals, childQty: 1 });
  const known = answers.flatMap(({ airSummary }) =>
    airSummary.flatMap((option) =>
      option.BerthList.map((fare) => {
        const { prices, seats, tickets } = check(option, fare, true);
        // A flight that is not named has risen by 0. An undefined rise is different: the check
        // must no longer know the fare.
        const [rise, isFull = false] = changing[numberOf(option)] ?? [0];
        const adult = fare.Price + (rise ?? 0);
        // Adult and child prices in one text: a fare of 800 that rises by 50 gives "850,425", but
        // "850,850" from CZA, where a child pays as much as an adult.
        const expected = [adult, fare.AgencyCode === 'CZA' ? adult : adult / 2].join();
        return {
          fare: fare.ABFareId,
          prices: prices?.map(({ SalePrice }) => SalePrice).join(),
          source: tickets?.map(({ SourceBasePrice }) => SourceBasePrice).join(),
          tax: prices?.[0]!.Tax ?? fare.Tax,
          isFull: fare.Seats !== 'C' && seats === 0,
          expected: rise === undefined ? undefined : expected,
          listed: { tax: fare.Tax, isFull: isFull && fare.Seats !== 'C' },
        };
      }),
    ),
  );
  // Gathers all fares that differ instead of stopping at the first, so a failure shows each with
  // its expected values.
  const differing = known.filter(
    (one) =>
      one.prices !== one.expected ||
      one.source !== one.expected ||
      one.tax !== one.listed.tax ||
      one.isFull !== one.listed.isFull,
  );
  // Without this an empty list would pass, as nothing in it could differ.
  expect(known.length).toBeGreaterThan(300);
  expect(differing).toEqual([]);
});

test('between the largest cities every kind of flight and fare is there', async () => {
  // Only this search sends a client's code, and only this test looks for a fare with a
  // `BigCustomerCode`.
  const answers = await answersTo({ clientCode: '620001' });
  const options = answers.flatMap(({ airSummary }) => airSummary);
  const fares = options.flatMap(({ BerthList }) => BerthList);
  const ways = options.map(({ Segment }) => Segment.ClassAvail.map(({ Flight }) => Flight));
  // A flight without an operating airline counts as the marketing airline's own.
  const isShared = ({ OperatingAirline, MarketingAirline }: (typeof ways)[number][number]) =>
    !!OperatingAirline && OperatingAirline !== MarketingAirline;
  // Makes one value of the counts 1 to 8, while the letters stay. A 0 or a 9 would remain as it is
  // and fail the comparison below.
  const seats = fares.map(({ Seats }) => Seats.replace(/[1-8]/, 'some'));
  expect(new Set(options.map(numberOf)).size).toBeGreaterThanOrEqual(40);
  expect(new Set(ways.map(({ length }) => length))).toEqual(new Set([1, 2, 3]));
  expect(options.some(({ StopQuantity }) => StopQuantity > 0)).toBe(true);
  expect(ways.flat().some(isShared)).toBe(true);
  expect(new Set(fares.map(({ Cabin }) => Cabin))).toEqual(new Set(['Y', 'P', 'C', 'F']));
  expect(new Set(fares.map(({ AgencyCode }) => AgencyCode))).toEqual(new Set(['1E', 'CZA']));
  expect(new Set(seats)).toEqual(new Set(['A', 'C', 'some']));
  expect(fares.some(({ BigCustomerCode }) => BigCustomerCode)).toBe(true);
  // By day and by night one leaves within every hour.
  const starts = ways
    .filter(({ length }) => length === 1)
    .map(([first]) => Date.parse(first!.DepartureDate))
    .sort((a, b) => a - b);
  // Minutes from one direct start to the next: 08:10 and 08:55 give 45. Dropping the first start
  // makes `index` point at the one before. A flight listed twice only adds a wait of 0.
  const waits = starts.slice(1).map((start, index) => (start - starts[index]!) / 60_000);
  expect(Math.max(...waits)).toBeLessThan(60);
});

test('all places are connected, if not on every day', () => {
  const served = cities.filter(({ IATACode }) => IATACode);
  const days = [20, 21, 22, 23, 24, 25, 26].map(day);
  for (let index = 0; index < 200; index++) {
    // The multipliers scatter the pairs over the list but give the same ones at every run. The 200
    // destinations all differ, since 31 and 400 share no factor; at least 400 served cities are
    // needed.
    const [from, to] = [served[(index * 7919) % served.length]!, served[(index * 31) % 400]!];
    const ways = days.flatMap((date) => itineraries({ city: from }, { city: to }, date));
    // The names stand in the comparison only so that a failure tells which pair has no way. A city
    // paired with itself needs none.
    expect([from.Name, to.Name, ways.length > 0 || from === to]).toEqual([
      from.Name,
      to.Name,
      true,
    ]);
    // Within a connection `index` counts from the second flight, so `flights[index]` is the one
    // before `next`, which must have landed earlier.
    for (const flights of ways)
      for (const [index, next] of flights.slice(1).entries())
        expect(next.leavesAt).toBeGreaterThan(flights[index]!.landsAt);
  }
});
