import { day } from '../dates';
import { testAgency } from '../testing';
import type { LegRecord } from './journeys';
import { checkPrices } from './priceCheck';

const agency = testAgency();

interface Answer {
  isFinish: boolean;
  airSummary: LegRecord[];
  airSummaries: Record<string, LegRecord[]>;
}

/** All that is found for a journey through these cities, a week in each. */
async function journeyThrough(...codes: string[]) {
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
      legs[record.No] = record;
      journeys.set(record.HashCode, legs);
    }
  return [...journeys.values()];
}

test('whatever one chooses leg by leg is a journey with a price', async () => {
  const answers = await journeyThrough('CAN', 'TYO', 'SEL', 'CAN');
  const paths = new Set(journeysIn(answers).map((legs) => legs.map(({ Key }) => Key).join()));
  const after = (key: string) => [
    ...new Set(
      answers.flatMap(({ airSummaries }) => airSummaries[key] ?? []).map(({ Key }) => Key),
    ),
  ];
  const starts = new Set(answers.flatMap(({ airSummary }) => airSummary).map(({ Key }) => Key));
  const chosen = [...starts].flatMap((first) =>
    after(first).flatMap((second) => after(second).map((third) => [first, second, third].join())),
  );
  expect(chosen.length).toBeGreaterThan(10);
  expect(chosen.filter((path) => !paths.has(path))).toEqual([]);
});

test('a journey of many legs is answered, even where flights leave in every hour', async () => {
  const journeys = journeysIn(
    await journeyThrough('CAN', 'BJS', 'SHA', 'CTU', 'SZX', 'TYO', 'CAN'),
  );
  expect(journeys.length).toBeGreaterThan(1);
  expect(journeys.length).toBeLessThan(200);
  expect(journeys.filter((legs) => Object.keys(legs).length !== 6)).toEqual([]);
});

test('there and back has one price, which the check confirms; cheaper ones come later', async () => {
  const answers = await journeyThrough('CAN', 'NYC', 'CAN');
  const journeys = journeysIn(answers);
  const returns = journeys.map((legs) => legs[1]!.Key);
  const pairs = journeys.map((legs) => legs.map(({ Key }) => Key).join());
  // Some outbound flights share a return flight.
  expect(new Set(pairs).size).toBeGreaterThan(new Set(returns).size);
  for (const legs of journeys) {
    const { BerthList, Price, Tax, AgencyCode, AgencyRay } = legs.at(-1)!;
    const asked = legs.map(({ Segment }) =>
      Segment.ClassAvail.map(({ Flight }) => ({
        ...Flight,
        Airline: Flight.MarketingAirline,
        Cabin: BerthList[0]!.FlightCOS,
      })),
    );
    const offices = checkPrices(asked, AgencyCode)!.Pricings[0]!.MultiOffices;
    const own = offices.find((one) => one.Agency === AgencyCode && one.AgencyRay === AgencyRay);
    expect(own).toMatchObject({ SalePrice: Price, Tax });
    expect(legs[0]).toMatchObject({ Price, Tax });
    expect(legs[1]!.DepartureDate > legs[0]!.ArrivalDate).toBe(true);
  }
  const [key] = answers[0]!.airSummary.map(({ Key }) => Key);
  const lowest = answers.map(({ airSummary }) =>
    Math.min(...airSummary.filter(({ Key }) => Key === key).map(({ Price }) => Price)),
  );
  expect(lowest[1]).toBeLessThan(lowest[0]!);

  const { AgencyCode: Agency, ABFareId } = journeys[0]![1]!;
  const { Result } = await agency.rest('IntlAir.FlightShoppingTerms', { Agency, ABFareId });
  expect(Result).toEqual({
    TermText: expect.stringMatching(/^退票：.+\\n改签：.+\\n签转：/) as string,
  });
});
