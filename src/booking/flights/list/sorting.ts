import type { AirSummary } from '@/booking/common/flights';
import { byPrice } from '../shopping/groupFlights';

/** As the flights come: the cheapest first. The others are what people ask for. */
export type SortOrder = 'usual' | 'cheapest' | 'dearest' | 'earliest' | 'latest';

type Compare = (one: AirSummary, other: AirSummary) => number;

const byScore: Compare = (one, other) => other.Score - one.Score;
/** Times are texts of one form. */
const byTime: Compare = ({ DepartureDate: one }, { DepartureDate: other }) =>
  one < other ? -1 : one > other ? 1 : 0;
/** They cost nothing that anybody could compare. */
const soldOutLast: Compare = (one, other) =>
  Number(!one.BerthList.length) - Number(!other.BerthList.length);

const reversed =
  (compare: Compare): Compare =>
  (one, other) =>
    compare(other, one);

const orders: Record<SortOrder, Compare[]> = {
  usual: [soldOutLast, byPrice],
  cheapest: [soldOutLast, byScore, byPrice, byTime],
  dearest: [soldOutLast, byScore, reversed(byPrice), byTime],
  earliest: [byTime, byPrice],
  latest: [reversed(byTime), byPrice],
};

/** A list of its own; what is equal stays as it was. */
export const sorted = (flights: readonly AirSummary[], order: SortOrder) =>
  [...flights].sort((one, other) => {
    for (const compare of orders[order]) {
      const difference = compare(one, other);
      if (difference) return difference;
    }
    return 0;
  });
