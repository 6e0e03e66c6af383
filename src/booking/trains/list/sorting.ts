import type { SortOrder } from '@/booking/common/search/SortedRows';
import { lowestPrice, type TrainRecord } from '../trains';

interface Priced {
  train: TrainRecord;
  price?: number;
}

const early = ({ train: one }: Priced, { train: other }: Priced) =>
  one.from_time < other.from_time ? -1 : Number(one.from_time > other.from_time);

/** What costs nothing that anybody could compare comes last, whichever way. */
const byPrice = (way: 1 | -1) => (one: Priced, other: Priced) => {
  const [a, b] = [one.price, other.price];
  if (a === undefined || b === undefined) return Number(a === undefined) - Number(b === undefined);
  return way * (a - b);
};

const orders: Partial<Record<SortOrder, (one: Priced, other: Priced) => number>> = {
  cheapest: byPrice(1),
  dearest: byPrice(-1),
  latest: (one, other) => early(other, one),
};

/** A list of its own; trains that are equal go by the clock. */
export function sorted(trains: readonly TrainRecord[], order: SortOrder) {
  const compare = orders[order] ?? early;
  return trains
    .map((train) => ({ train, price: lowestPrice(train) }))
    .sort((one, other) => compare(one, other) || early(one, other))
    .map(({ train }) => train);
}
