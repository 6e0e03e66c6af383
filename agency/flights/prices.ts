import { cityOfAirport } from '../data/cities';
import { chance } from './chance';
import type { ScheduledFlight } from './datedFlight';
import { bookingClass, priceIn, taxes, toTens, usualFare } from './fares';
import { flightsBetween } from './schedule';

type PricedFlight = Pick<ScheduledFlight, 'from' | 'to' | 'fullFare' | 'fate'>;

/** A flight of the timetable by its number; others, such as those of old orders, have usual prices. */
export function findFlight(
  airline: string,
  number: string,
  from: string,
  to: string,
): PricedFlight {
  const [departure, arrival] = [cityOfAirport(from), cityOfAirport(to)];
  const known = departure && arrival ? flightsBetween(departure, arrival) : [];
  const isMeant = (one: ScheduledFlight) => one.airline === airline && one.number === number;
  return known.find(isMeant) ?? { from, to, fullFare: usualFare(from, to) };
}

/** Who sells: the reservation system at two of its counters, and one airline itself, for less. */
export const offices = {
  counter: { AgencyCode: '1E', AgencyRay: '1', extra: 0 },
  dearCounter: { AgencyCode: '1E', AgencyRay: '2', extra: 20 },
  airline: { AgencyCode: 'CZA', AgencyRay: '1', extra: -10 },
};
export type Office = (typeof offices)[keyof typeof offices];

/** With a change one flies for less. */
const WITH_CHANGES = 0.8;

/** What an adult pays for the flights of one leg. The lists and the price check agree on it. */
export function legPrice(flights: readonly PricedFlight[], letter: string, { extra }: Office) {
  const [first, last] = [flights[0]!, flights.at(-1)!];
  const fullFare =
    first === last ? first.fullFare : toTens(usualFare(first.from, last.to) * WITH_CHANGES);
  const airports = [first.from, ...flights.map(({ to }) => to)];
  return { price: priceIn(letter, fullFare) + extra, tax: taxes(airports, fullFare) };
}

/** Nobody is told of more. */
export const MOST_SEATS = 9;

/** Cheap seats run out first; at nearly the full price there are always some. */
export function seatsLeft(
  { airline, number, departure }: Record<'airline' | 'number' | 'departure', string>,
  letter: string,
) {
  const { DiscountRate } = bookingClass(letter);
  // Abroad a blank stands between day and time.
  const seed = airline + number + departure.replace(' ', 'T') + letter;
  if (DiscountRate >= 8 || chance(seed, 2)) return MOST_SEATS;
  const left = chance(`seats${seed}`, 7);
  return DiscountRate < 6 ? left : left + 1;
}
