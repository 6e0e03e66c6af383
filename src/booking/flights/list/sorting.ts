import type { AirSummary } from '@/booking/common/flights';
import { flightsOf } from '@/booking/common/flights/flightsOf';
import type { SortOrder } from '@/booking/common/search/SortedRows';
import { byPrice } from '../shopping/groupFlights';

type Compare = (one: AirSummary, other: AirSummary) => number;

const byScore: Compare = (one, other) => other.Score - one.Score;
/** Times are texts of one form. */
const byTime: Compare = ({ DepartureDate: one }, { DepartureDate: other }) =>
  one < other ? -1 : one > other ? 1 : 0;
/** They cost nothing that anybody could compare. */
const soldOutLast: Compare = (one, other) =>
  Number(!one.BerthList.length) - Number(!other.BerthList.length);

export const isDirect = (flight: AirSummary) => flightsOf(flight).length === 1;
/** One that a company would choose. */
export const isAllowedDirect = (flight: AirSummary) =>
  isDirect(flight) && flight.BerthList[0]?.IsConformPolicy === true;
const first =
  (isFirst: (flight: AirSummary) => boolean): Compare =>
  (one, other) =>
    Number(isFirst(other)) - Number(isFirst(one));

const reversed =
  (compare: Compare): Compare =>
  (one, other) =>
    compare(other, one);

/** At home the flights come in the usual order: the cheapest first. */
const orders: Record<SortOrder, Compare[]> = {
  usual: [soldOutLast, byPrice],
  cheapest: [soldOutLast, byScore, byPrice, byTime],
  dearest: [soldOutLast, byScore, reversed(byPrice), byTime],
  earliest: [byTime, byPrice],
  latest: [reversed(byTime), byPrice],
  direct: [first(isAllowedDirect), first(isDirect), byPrice, byTime],
};

/** A list of its own; what is equal stays as it was. */
function sortedBy(flights: readonly AirSummary[], compares: readonly Compare[]) {
  return [...flights].sort((one, other) => {
    for (const compare of compares) {
      const difference = compare(one, other);
      if (difference) return difference;
    }
    return 0;
  });
}

export const sorted = (flights: readonly AirSummary[], order: SortOrder) =>
  sortedBy(flights, orders[order]);

const byClock = (order: SortOrder) => order === 'earliest' || order === 'latest';

/** Abroad direct flights that a company would choose come first by the clock, too. */
export const sortedAbroad = (flights: readonly AirSummary[], order: SortOrder) =>
  sortedBy(flights, [...(byClock(order) ? [first(isAllowedDirect)] : []), ...orders[order]]);
