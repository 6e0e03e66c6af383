/*
 * Runs whole flight searches against a test agency and checks the journeys that come back. A
 * search is started once and then asked for answers until one says that it is finished; the
 * records of all answers are put together into journeys by their HashCode. The tests look at how
 * legs lead on to each other, at prices and seats that the price check confirms or changes, at
 * fares that fall between answers, and at changes and days on the way.
 */
import { isDeepStrictEqual } from 'node:util';
import { day, daysFrom } from '../dates';
import { testAgency } from '../testing';
import type { LegRecord } from './journeys';
import { checkPrices } from './priceCheck';

const agency = testAgency();

interface Answer {
  isFinish: boolean;
  airSummary: LegRecord[];
  /**
   * Records of a next leg, by the Key of the flight chosen before it; airSummary has those of the
   * first leg.
   */
  airSummaries: Record<string, LegRecord[]>;
}

/** All that is found for a journey through these cities, a week in each. */
async function journeyThrough(...codes: string[]) {
  // Neighbouring places make a leg: CAN, TYO, CAN becomes departures CAN, TYO and arrivals TYO,
  // CAN, on days 20 and 27 from now.
  const places = codes.map((cityCode) => ({ cityCode }));
  const jobID = await agency.xml('TicketAir.Shopping.searchFlight', {
    tripType: 2,
    ticketType: 1,
    adultQty: 1,
    childQty: 0,
    berthType: 'Y',
    departures: places.slice(0, -1),
    arrivals: places.slice(1),
    departureDates: places.slice(1).map((_, leg) => day(20 + 7 * leg)),
    officeIds: [49],
  });
  const args = { jobID, language: 'zh', allFlights: true };
  const answers: Answer[] = [];
  // With no answers yet isFinish is undefined, so at least one request is made. They are awaited
  // one by one, which keeps the answers in the order that the test of falling prices needs.
  while (!answers.at(-1)?.isFinish)
    answers.push((await agency.xml('TicketAir.InterAir.getInterAir', args)) as Answer);
  return answers;
}

/** Each journey by its code: the records of its legs in order. */
function journeysIn(answers: Answer[]) {
  const journeys = new Map<string, LegRecord[]>();
  for (const { airSummary, airSummaries } of answers)
    for (const record of [airSummary, ...Object.values(airSummaries)].flat()) {
      const legs = journeys.get(record.HashCode) ?? [];
      // No counts legs from 0. A later answer replaces the record of the same journey and leg, so
      // the last price stays; a leg that never came leaves a hole.
      legs[record.No] = record;
      journeys.set(record.HashCode, legs);
    }
  return [...journeys.values()];
}

test('each choice of a flight leads on, though not to every flight of the last leg', async () => {
  const answers = await journeyThrough('CAN', 'TYO', 'SEL', 'CAN');
  const paths = new Set(journeysIn(answers).map((legs) => legs.map(({ Key }) => Key).join()));
  // What is offered after a flight, over all answers and without repeats; an empty list if nothing
  // follows.
  const after = (key: string) => [
    ...new Set(
      answers.flatMap(({ airSummaries }) => airSummaries[key] ?? []).map(({ Key }) => Key),
    ),
  ];
  const starts = new Set(answers.flatMap(({ airSummary }) => airSummary).map(({ Key }) => Key));
  const sold = [...starts].flatMap((first) =>
    after(first).map((second) => {
      // This list hangs on the second flight alone, so it can hold flights that do not fit the
      // first one. Those that do are found among the paths of complete journeys.
      const thirds = after(second);
      return [thirds.filter((third) => paths.has([first, second, third].join())), thirds] as const;
    }),
  );
  // Without enough pairs the next check would pass on an empty list.
  expect(sold.length).toBeGreaterThan(20);
  expect(sold.filter(([fitting]) => !fitting.length)).toEqual([]);
  expect(sold.some(([fitting, all]) => fitting.length < all.length)).toBe(true);
});

test('a journey of many legs is answered, even where flights leave in every hour', async () => {
  const journeys = journeysIn(
    await journeyThrough('CAN', 'BJS', 'SHA', 'CTU', 'SZX', 'TYO', 'CAN'),
  );
  expect(journeys.length).toBeGreaterThan(1);
  expect(journeys.length).toBeLessThan(200);
  // Seven cities make six legs. Object.keys skips holes, where the length of the list would count
  // them.
  expect(journeys.filter((legs) => Object.keys(legs).length !== 6)).toEqual([]);
});

/** What the price check says of a journey: by how much it is dearer now, and which of its flights are full. */
function check(legs: LegRecord[]) {
  // The last leg's record stands for the whole journey here: its price, its seller, and its
  // booking class for every flight.
  const { BerthList, Price, Tax, AgencyCode, AgencyRay } = legs.at(-1)!;
  const asked = legs.map(({ Segment }) =>
    Segment.ClassAvail.map(({ Flight }) => ({
      ...Flight,
      Airline: Flight.MarketingAirline,
      Cabin: BerthList[0]!.FlightCOS,
    })),
  );
  const { Pricings, IntlSegments } = checkPrices(asked, AgencyCode)!;
  // The check answers for several offices; only the one with the same code and ray can be compared
  // with the listed price.
  const own = Pricings[0]!.MultiOffices.find(
    (one) => one.Agency === AgencyCode && one.AgencyRay === AgencyRay,
  )!;
  const flights = IntlSegments.flatMap(({ IntlFlights }) => IntlFlights);
  const listed = legs.flatMap(({ Segment }) => Segment.ClassAvail.map(({ Flight }) => Flight));
  // Both lists are flattened in the same order, so an index means the same flight in each. A
  // flight that the list already showed without seats, as C, is not news and is left out.
  const full = flights.filter(({ Seats }, index) => !Seats && listed[index]!.Seats !== 'C');
  return {
    rise: own.SalePrice - Price,
    taxes: own.Tax - Tax,
    full: full.map(({ Airline, FlightNumber }) => Airline + FlightNumber),
  };
}

const numbersOf = (legs: LegRecord[]) =>
  legs.flatMap(({ Segment }) =>
    Segment.ClassAvail.map(({ Flight }) => Flight.MarketingAirline + Flight.FlightNumber),
  );

test('there and back has one price, which the check confirms but for the flights that the README names', async () => {
  const journeys = journeysIn(await journeyThrough('CAN', 'TYO', 'CAN'));
  const pairs = journeys.map((legs) => legs.map(({ Key }) => Key).join());
  expect(new Set(pairs).size).toBeGreaterThan(55);
  expect(new Set(pairs).size).toBeLessThan(75);
  // Some outbound flights share a return flight.
  const returns = journeys.map((legs) => legs[1]!.Key);
  expect(new Set(pairs).size).toBeGreaterThan(new Set(returns).size);
  // What the check adds by flight: a journey with both of these is expected to be 80 dearer, one
  // with neither 0.
  const rises: Record<string, number> = { JL1505: 30, MU1506: 50 };
  const checked = journeys.map((legs) => {
    const numbers = numbersOf(legs);
    const expected = {
      rise: numbers.reduce((sum, one) => sum + (rises[one] ?? 0), 0),
      taxes: 0,
      full: numbers.filter((one) => ['CZ1511', 'CZ1512'].includes(one)),
    };
    return { numbers, found: check(legs), expected };
  });
  // Keeps the journeys that differ, so that a failure shows their flight numbers with both
  // results.
  expect(checked.filter(({ found, expected }) => !isDeepStrictEqual(found, expected))).toEqual([]);
  // Makes sure that the full flights turn up alone and together; otherwise the comparison above
  // could pass without meeting any.
  expect(new Set(checked.map(({ found }) => found.full.length))).toEqual(new Set([0, 1, 2]));
  for (const [there, back] of journeys) {
    expect(there).toMatchObject({ Price: back!.Price, Tax: back!.Tax });
    expect(back!.DepartureDate > there!.ArrivalDate).toBe(true);
  }

  const { AgencyCode: Agency, ABFareId } = journeys[0]![1]!;
  const { Result } = await agency.rest('IntlAir.FlightShoppingTerms', { Agency, ABFareId });
  // In this pattern the doubled backslash stands for a real one: the text has a backslash and an n
  // between its parts, not a line break.
  expect(Result).toEqual({
    TermText: expect.stringMatching(/^退票：.+\\n改签：.+\\n签转：/) as string,
  });
});

test('later answers have cheaper fares for a flight, and one journey itself for less', async () => {
  const answers = await journeyThrough('CAN', 'TYO', 'CAN');
  const pricesIn = ({ airSummary }: Answer, isMeant: (one: LegRecord) => boolean) =>
    airSummary.filter(isMeant).map(({ Price }) => Price);
  const [{ Key }] = answers[0]!.airSummary as [LegRecord];
  // The lowest price of the same first flight in each answer. If the second answer lacked the
  // flight, its minimum would be Infinity and the next check would fail.
  const lowest = answers.map((one) => Math.min(...pricesIn(one, (record) => record.Key === Key)));
  expect(lowest[1]).toBeLessThan(lowest[0]!);
  // Compared by HashCode, so this is the same journey at a lower price, not another one with the
  // same first flight.
  const cheaper = answers[0]!.airSummary.filter(({ HashCode, Price }) =>
    pricesIn(answers[1]!, (one) => one.HashCode === HashCode).some((price) => price < Price),
  );
  expect(cheaper.length).toBeGreaterThan(0);
  expect(cheaper.length).toBeLessThan(answers[0]!.airSummary.length);
});

test('people change once or twice, spend two nights on the way, or land the day before they left', async () => {
  const answers = await journeyThrough('CAN', 'LAX', 'CAN');
  const ways = answers.flatMap(({ airSummary }) => airSummary);
  const flights = ways.map(({ Segment }) => Segment.ClassAvail.map(({ Flight }) => Flight));
  // Counted from the date of departure to that of arrival, so a flight across the date line can
  // give -1.
  const days = ways.map((one) => daysFrom(one.DepartureDate, one.ArrivalDate));
  expect(new Set(flights.map(({ length }) => length))).toEqual(new Set([1, 2, 3]));
  // Equal sets ask for two things: each of these values occurs, and no other does.
  expect(new Set(days)).toEqual(new Set([-1, 0, 1, 2]));
  expect(flights.flat().some(({ OperatingAirline }) => OperatingAirline)).toBe(true);
});
