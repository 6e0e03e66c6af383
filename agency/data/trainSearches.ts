import type { Ride } from '../trains/stops';

/** The trains that people have seen, by their numbers, and how many a search finds for measuring. */
export const trainSearches = () => ({
  seen: new Map<string, Ride>(),
  count: undefined as number | undefined,
});
