import { totalYuan } from '../money';
import type { AirSummary } from '.';

/** By what people choose flights, for an adult: at home their fares, abroad the journey with its taxes. */
export const shownPriceOf = (flights: readonly AirSummary[], ticketType: 0 | 1) =>
  ticketType === 1 ? flights.at(-1)!.TotalPrice : totalYuan(flights.map(({ Price }) => Price));
