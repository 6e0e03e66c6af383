import { airSummary } from './airSummary';
import { fareIn, pricing, type Buyer, type Fare } from './berths';
import { productsIn, type FareProduct } from './brands';
import type { DatedFlight } from './datedFlight';
import { itineraries } from './itineraries';
import { CHILD_SHARE, offices } from './prices';
import { inTurns, type Search } from './search';

/** One way to fly for each leg. */
type Journey = DatedFlight[][];

/** Sold at most: people see them leg by leg, and each has several prices. */
const MOST = 40;

/** Worked out at most: with each leg there are many times as many. */
const MOST_TRIED = 100_000;

/** Some of the ways of a leg, so few that those of all legs can be combined. */
function thinnedOut(ways: Journey, legs: number) {
  const step = Math.ceil(ways.length / Math.floor(MOST_TRIED ** (1 / legs)));
  return ways.filter((_, index) => index % step === 0);
}

/** The ways of each leg in so many groups, each of which combines them all. */
const combined = (legs: Journey[], groups: number) =>
  Array.from({ length: groups }, (_, group) =>
    legs.reduce<Journey[]>(
      (journeys, ways) => {
        const [start, end] = [group, group + 1].map((one) =>
          Math.floor((one * ways.length) / groups),
        );
        const isAfter = (journey: Journey, [first]: DatedFlight[]) =>
          !journey.length || first!.leavesAt > journey.at(-1)!.at(-1)!.landsAt;
        return journeys.flatMap((journey) =>
          ways
            .slice(start, end)
            .filter((way) => isAfter(journey, way))
            .map((way) => [...journey, way]),
        );
      },
      [[]],
    ),
  ).flat();

/** What of all that could be flown is sold; mostly airlines combine their own flights. */
function journeysFor({ legs, flights }: Search) {
  const airline = ([first]: DatedFlight[]) => first!.airline;
  const ways = legs.map(({ from, to, day }) =>
    thinnedOut(itineraries(from, to, day, flights), legs.length).sort((a, b) =>
      airline(a).localeCompare(airline(b)),
    ),
  );
  const fewest = Math.min(...ways.map(({ length }) => length));
  for (let groups = 1; groups <= fewest; groups++) {
    const journeys = combined(ways, groups);
    if (journeys.length <= (flights ?? MOST) || groups === fewest) return journeys;
  }
  return [];
}

const sum = (fares: Fare[], key: 'Price' | 'Tax') => fares.reduce((all, one) => all + one[key], 0);

/** Abroad a blank stands between day and time. */
const withBlanks = (way: DatedFlight[]) =>
  way.map((one) => ({
    ...one,
    departure: one.departure.replace('T', ' '),
    arrival: one.arrival.replace('T', ' '),
  }));

/** A record for each leg, all with the price of the whole journey. */
function recordsOf(journey: Journey, { letter, office, Brand }: FareProduct, buyer: Buyer) {
  const fares = journey.map((way) => fareIn(letter, way, office, buyer));
  const [Price, Tax] = [sum(fares, 'Price'), sum(fares, 'Tax')];
  const child = office === offices.airline ? Price : Price * CHILD_SHARE;
  const TicketPricing = [
    pricing('ADT', Price, Tax),
    ...(buyer.hasChildren ? [pricing('CHD', child, Tax)] : []),
  ];
  const numbers = journey.flat().map((one) => one.airline + one.number);
  const HashCode = [...numbers, letter, office.AgencyCode].join('-');
  return journey.map((way, No) => {
    const option = airSummary(withBlanks(way), [{ ...fares[No]!, Price, Tax, TicketPricing }]);
    return { ...option, Key: option.Segment.SegmentCode, HashCode, No, Brand };
  });
}
export type LegRecord = ReturnType<typeof recordsOf>[number];

/** By the key of a way to fly, those of the next leg that go with it. */
function followers(journeys: LegRecord[][]) {
  const table: Record<string, LegRecord[]> = {};
  for (const records of journeys)
    for (const [leg, next] of records.slice(1).entries())
      (table[records[leg]!.Key] ??= []).push(next);
  return table;
}

/** The answers to a search abroad. */
export function* journeysFound(search: Search) {
  const { cabin, buyer, answers } = search;
  const policy = buyer.rules.length ? buyer.rules : null;
  const turns = inTurns(
    journeysFor(search),
    (journey) => {
      const isDirect = journey.flat().every(({ airline }) => airline === 'CZ');
      const [usual, ...others] = productsIn(cabin, isDirect).map((product) =>
        recordsOf(journey, product, buyer),
      );
      return [[usual!], others];
    },
    answers,
  );
  for (const { isFinish, found } of turns) {
    const airSummary = found.map(([first]) => first!);
    yield { isFinish, airSummary, airSummaries: followers(found), policy };
  }
}
