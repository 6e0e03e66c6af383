import { airSummary } from './airSummary';
import { fareIn, pricing, type Buyer, type Fare } from './berths';
import { productsIn, type FareProduct } from './brands';
import { chance } from './chance';
import type { DatedFlight } from './datedFlight';
import { itineraries } from './itineraries';
import { CHILD_SHARE } from './fares';
import { offices } from './prices';
import { inTurns, type Search } from './search';

/** One way to fly for each leg. */
type Journey = DatedFlight[][];

/** Sold at most, more or less: people see them leg by leg, and each has several prices. */
const MOST = 70;

const isAfter = ([first]: DatedFlight[], before?: DatedFlight[]) =>
  !before || first!.leavesAt > before.at(-1)!.landsAt;

/** Not every flight of a third leg is sold with every one of the first, but with half of them. */
const goesWith = (way: DatedFlight[], earlier?: DatedFlight[]) =>
  !earlier || chance(earlier[0]!.number + way[0]!.number, 2) === 0;

/** One of so many parts of a list, none of them empty. */
function part<Item>(items: Item[], index: number, parts: number) {
  const [start, end] = [index, index + 1].map((one) => Math.floor((one * items.length) / parts));
  return items.slice(start, Math.max(end!, start! + 1));
}

/** The ways of each leg in so many groups that they can be combined within each of them. */
function grouped(legs: Journey[], most: number) {
  const longest = Math.max(...legs.map(({ length }) => length));
  for (let count = 1; ; count++) {
    const groups = Array.from({ length: count }, (_, index) =>
      legs.map((ways) => part(ways, index, count)),
    );
    const combinations = groups.map((group) => group.reduce((all, ways) => all * ways.length, 1));
    const isEnough = combinations.reduce((all, one) => all + one, 0) <= most;
    if (isEnough || count >= longest) return groups;
  }
}

const combined = (legs: Journey[]) =>
  legs.reduce<Journey[]>(
    (journeys, ways) =>
      journeys.flatMap((journey) =>
        ways
          .filter((way) => isAfter(way, journey.at(-1)) && goesWith(way, journey.at(-2)))
          .map((way) => [...journey, way]),
      ),
    [[]],
  );

/** Those of which something becomes stand together, so that they meet; all others by airline. */
const place = ([first]: DatedFlight[]) => (first!.fate ? '' : first!.airline);

/** What of all that could be flown is sold; mostly airlines combine their own flights. */
function journeysFor({ legs, flights }: Search) {
  const ways = legs.map(({ from, to, day }) =>
    itineraries(from, to, day, flights).sort((a, b) => place(a).localeCompare(place(b))),
  );
  if (ways.some(({ length }) => !length)) return [];
  const most = flights ? 2 * flights : MOST;
  return grouped(ways, most * 2 ** Math.max(0, legs.length - 2)).flatMap(combined);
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
