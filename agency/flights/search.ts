import { airSummary, type AirSummary } from './airSummary';
import { faresOf, type Buyer } from './berths';
import type { FlightRule } from './breaches';
import { itineraries, type Place } from './itineraries';

/** A leg that somebody looks for. */
export interface Search {
  from: Place;
  to: Place;
  day: string;
  buyer: Buyer;
  /** More than the timetable has, for measuring. */
  flights?: number;
  answers?: number;
}

export interface Answer {
  isFinish: boolean;
  airSummary: AirSummary[];
  policy: FlightRule[] | null;
}

const ANSWERS = 4;

/**
 * What a search finds, answer by answer. Each repeats the one before, which may have got lost on its
 * way; nothing is worked out twice, and nothing before somebody asks for it.
 */
export function* answersTo({ from, to, day, buyer, flights, answers = ANSWERS }: Search) {
  const ways = itineraries(from, to, day, flights);
  const policy = buyer.rules.length ? buyer.rules : null;
  let before: AirSummary[] = [];
  let next: AirSummary[] = [];
  for (let turn = 0; turn < answers; turn++) {
    const found = next;
    next = [];
    ways.forEach((way, index) => {
      if (index % (answers - 1) !== turn) return;
      const [economy, ...others] = faresOf(way, buyer).map((fares) =>
        fares.length ? [airSummary(way, fares)] : [],
      );
      // Some are found with their dear seats first.
      const [now, later] = index % 5 === 1 ? [others.flat(), economy!] : [economy!, others.flat()];
      found.push(...now);
      next.push(...later);
    });
    const isFinish = turn === answers - 1;
    const answer: Answer = { isFinish, airSummary: [...before, ...found], policy };
    yield answer;
    before = found;
  }
}
