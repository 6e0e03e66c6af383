import { cityOfAirport, distance } from '../data/cities';

/** By booking class: first, business, premium economy; all others are economy, some cheaper. */
const factors: Record<string, number> = {
  F: 4,
  C: 3,
  J: 3,
  W: 1.6,
  Y: 1,
  M: 0.85,
  Q: 0.7,
  V: 0.55,
};

const toTens = (amount: number) => Math.round(amount / 10) * 10;

/** What a seat on a flight costs an adult, in yuan. The lists and the price check agree on it. */
export function fare(from: string, to: string, bookingClass: string) {
  const [departure, arrival] = [cityOfAirport(from), cityOfAirport(to)];
  const isDomestic = departure?.IsInternal && arrival?.IsInternal;
  const kilometres = departure && arrival ? distance(departure, arrival) : 1500;
  const price = toTens((280 + kilometres * 0.55) * (factors[bookingClass] ?? 1));
  // At home the airport's fee and the fuel; abroad the taxes of two countries.
  return { price, tax: isDomestic ? 70 : toTens(90 + price * 0.2) };
}
