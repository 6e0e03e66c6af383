import type { AirSummary, JourneyOffer } from '@/booking/common/flights';
import type { LegRecord } from '../shopping/readReply';

/** Abroad a journey is sold as a whole. */
interface Journey extends JourneyOffer {
  source: LegRecord[];
}

/** What answers told of journeys, by their `HashCode`; `rows` are those of which all legs are known. */
export interface FoundJourneys {
  rows: readonly Journey[];
  known: ReadonlyMap<string, Journey>;
}

const totalOf = ({ source }: Journey) => source[0]!.TotalPrice;

/** In the order of the legs, each once. */
const byLeg = (records: readonly LegRecord[]) =>
  [...new Map(records.map((one) => [one.No, one])).values()].sort(
    (one, other) => one.No - other.No,
  );

function journeysIn(records: readonly LegRecord[]) {
  const told = new Map<string, LegRecord[]>();
  for (const one of records) {
    const others = told.get(one.HashCode);
    if (others) others.push(one);
    else told.set(one.HashCode, [one]);
  }
  return told;
}

/** Keeps each journey at the lowest price that was told, all of its legs with it. */
export function takeJourneys(
  records: readonly LegRecord[],
  legs: number,
  before?: FoundJourneys,
): FoundJourneys {
  const isWhole = ({ source }: Journey) => source.length === legs;
  const newer = (told: Journey, held?: Journey) => {
    if (!held) return told;
    if (!isWhole(held)) return { ...told, source: byLeg([...held.source, ...told.source]) };
    return isWhole(told) && totalOf(told) < totalOf(held) ? told : held;
  };
  const known = new Map(before?.known);
  for (const [key, same] of journeysIn(records))
    known.set(key, newer({ key, source: byLeg(same) }, known.get(key)));
  return { known, rows: [...known.values()].filter(isWhole) };
}

type Way = Pick<AirSummary, 'Key'>;

/** Those that hold the flights chosen for their first legs. */
const holding = (journeys: readonly Journey[], chosen: readonly Way[]) =>
  journeys.filter(({ source }) => chosen.every(({ Key }, leg) => source[leg]!.Key === Key));

/** The ways to fly the next leg after the chosen ones, each as in the cheapest journey that has it. */
export function waysToFly(journeys: readonly Journey[], chosen: readonly Way[]): LegRecord[] {
  const ways = new Map<string, LegRecord>();
  for (const { source } of holding(journeys, chosen)) {
    const way = source[chosen.length]!;
    const known = ways.get(way.Key);
    if (!known || way.Price < known.Price) ways.set(way.Key, way);
  }
  return [...ways.values()];
}

/** What the chosen flights of all legs are sold for, the cheapest first. */
export const getAirSummaries = (
  journeys: readonly Journey[],
  chosen: readonly Way[],
): JourneyOffer[] => holding(journeys, chosen).sort((one, other) => totalOf(one) - totalOf(other));
