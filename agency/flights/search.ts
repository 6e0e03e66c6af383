import { airSummary } from './airSummary';
import { faresOf, type Buyer } from './berths';
import { itineraries, type Place } from './itineraries';

/** What somebody looks for: one leg at home, all legs of a journey abroad. */
export interface Search {
  legs: { from: Place; to: Place; day: string }[];
  /** "ALL" for any. */
  cabin: string;
  buyer: Buyer;
  /** More than the timetable has, for measuring. */
  flights?: number;
  answers?: number;
}

const ANSWERS = 4;

/**
 * Hands out what is found of each item, a part at one turn and the rest at the next. Each turn repeats
 * the one before, whose answer may have got lost; nothing is worked out before somebody asks for it.
 */
export function* inTurns<Item, Found>(
  items: Item[],
  find: (item: Item, index: number) => [now: Found[], later: Found[]],
  turns = ANSWERS,
) {
  let before: Found[] = [];
  let later: Found[] = [];
  const starts = Math.max(1, turns - 1);
  for (let turn = 0; turn < turns; turn++) {
    const parts = items.flatMap((item, index) =>
      index % starts === turn ? [find(item, index)] : [],
    );
    const isFinish = turn === turns - 1;
    const rest = parts.flatMap(([, others]) => others);
    const found = [...later, ...parts.flatMap(([now]) => now), ...(isFinish ? rest : [])];
    yield { isFinish, found: [...before, ...found] };
    before = found;
    later = rest;
  }
}

/** The answers to a search at home. */
export function* flightsFound({ legs, buyer, flights, answers }: Search) {
  const { from, to, day } = legs[0]!;
  const ways = itineraries(from, to, day, flights);
  const policy = buyer.rules.length ? buyer.rules : null;
  const turns = inTurns(
    ways,
    (way, index) => {
      const [economy, ...others] = faresOf(way, buyer).map((fares) =>
        fares.length ? [airSummary(way, fares)] : [],
      );
      // Some are found with their dear seats first.
      return index % 5 === 1 ? [others.flat(), economy!] : [economy!, others.flat()];
    },
    answers,
  );
  for (const { isFinish, found } of turns) yield { isFinish, airSummary: found, policy };
}
