import { totalYuan } from '../money';
import type { AirSummary } from '.';

/** By what people choose flights, for an adult: at home their fares, abroad the journey with its taxes. */
export function shownPriceOf(flights: readonly AirSummary[], ticketType: 0 | 1) {
  const last = flights.at(-1)!;
  return totalYuan(ticketType ? [last.Price, last.Tax] : flights.map(({ Price }) => Price));
}
