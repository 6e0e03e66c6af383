import { airSummary } from './airSummary';
import { fareIn, pricing, type Buyer, type Fare } from './berths';
import { productsIn, type FareProduct } from './brands';
import { chance } from './chance';
import type { DatedFlight } from './datedFlight';
import { itineraries } from './itineraries';
import { CHILD_SHARE, offices } from './prices';
import { inTurns, type Search } from './search';

/** One way to fly for each leg. */
type Journey = DatedFlight[][];

/** Sold at most: people see them leg by leg, and each has several prices. */
const MOST = 70;

/** Worked out at most: with each leg there are many times as many. */
const MOST_TRIED = 100_000;

/** Some of the ways of a leg, so few that those of all legs can be combined. */
function thinnedOut(ways: Journey, legs: number) {
  const step = Math.ceil(ways.length / Math.floor(MOST_TRIED ** (1 / legs)));
  return ways.filter((_, index) => index % step === 0);
}

const isAfter = ([first]: DatedFlight[], before?: DatedFlight[]) =>
  !before || first!.leavesAt > before.at(-1)!.landsAt;

/** Not every flight of a third leg is sold with every one of the first. */
const goesWith = (way: DatedFlight[], earlier?: DatedFlight[]) =>
  !earlier || chance(earlier[0]!.number + way[0]!.number, 2) === 0;

/** The ways of each leg in so many groups, each of which combines them all. */
const combined = (legs: Journey[], groups: number) =>
  Array.from({ length: groups }, (_, group) =>
    legs.reduce<Journey[]>(
      (journeys, ways) => {
        const [start, end] = [group, group + 1].map((one) =>
          Math.floor((one * ways.length) / groups),
        );
        return journeys.flatMap((journey) =>
          ways
            .slice(start, end)
            .filter((way) => isAfter(way, journey.at(-1)) && goesWith(way, journey.at(-2)))
            .map((way) => [...journey, way]),
        );
      },
      [[]],
    ),
  ).flat();

/** Those of which something becomes stand together, so that they meet; all others by airline. */
const place = ([first]: DatedFlight[]) => (first!.fate ? '' : first!.airline);

/** What of all that could be flown is sold; mostly airlines combine their own flights. */
function journeysFor({ legs, flights }: Search) {
  const ways = legs.map(({ from, to, day }) =>
    thinnedOut(itineraries(from, to, day, flights), legs.length).sort((a, b) =>
      place(a).localeCompare(place(b)),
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

/** By how much a journey is dearer until a later answer has its true price. */
const FIRST_GUESS = 200;

/** A record for each leg, all with the price of the whole journey. */
function recordsOf(
  journey: Journey,
  { letter, office, Brand }: FareProduct,
  buyer: Buyer,
  extra = 0,
) {
  const fares = journey.map((way) => fareIn(letter, way, office, buyer));
  const [Price, Tax] = [sum(fares, 'Price') + extra, sum(fares, 'Tax')];
  const child = office === offices.airline ? Price : Price * CHILD_SHARE;
  const TicketPricing = [
    pricing('ADT', Price, Tax),
    ...(buyer.hasChildren ? [pricing('CHD', child, Tax)] : []),
  ];
  const options = journey.map((way, No) =>
    airSummary(withBlanks(way), [{ ...fares[No]!, Price, Tax, TicketPricing }]),
  );
  const keys = options.map(({ Segment }) => Segment.SegmentCode);
  const HashCode = [...keys, letter, office.AgencyCode].join('_');
  return options.map((option, No) => ({ ...option, Key: keys[No]!, HashCode, No, Brand }));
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
      const products = productsIn(cabin, isDirect);
      const [usual, ...others] = products.map((product) => recordsOf(journey, product, buyer));
      const isGuessed = journey.flat().some(({ fate }) => fate === 'cheaperSoon');
      return isGuessed
        ? [[recordsOf(journey, products[0]!, buyer, FIRST_GUESS)], [usual!, ...others]]
        : [[usual!], others];
    },
    answers,
  );
  for (const { isFinish, found } of turns) {
    const airSummary = found.map(([first]) => first!);
    yield { isFinish, airSummary, airSummaries: followers(found), policy };
  }
}
