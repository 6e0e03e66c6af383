import type { HeldSeats } from '../orders/trainChange';
import type { Ride } from '../trains/stops';

/** What the railway remembers. */
export const railway = () => ({
  /** The trains that people have looked at, by their numbers. */
  seen: new Map<string, Ride>(),
  /** Seats for tickets that are being changed, by the number that the new order is going to have. */
  held: new Map<string, HeldSeats>(),
  /** How many trains a search finds, for measuring. */
  count: undefined as number | undefined,
});
