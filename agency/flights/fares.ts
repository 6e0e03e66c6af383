import { cityOfAirport, distance } from '../data/cities';

/** For each departure at home; the demo orders have it, too. */
export const AIRPORT_TAX = 50;

/** Children fly for half the price where the seller knows them; taxes are the same. */
export const CHILD_SHARE = 0.5;

export const cabinNames = { F: '头等舱', C: '商务舱', P: '高端经济舱', Y: '经济舱' };
export type Cabin = keyof typeof cabinNames;

/** Booking classes by cabin: their price in tenths of a full economy seat, the full one first. */
const classes: Record<Cabin, Record<string, number>> = {
  F: { F: 40, A: 28 },
  C: { J: 30, C: 30, D: 21 },
  P: { W: 16 },
  // G is for companies under contract.
  Y: { Y: 10, B: 9, M: 8.5, H: 7.8, Q: 7, L: 6.2, G: 6, V: 5.5, E: 4.6, T: 3.8 },
};

const byLetter = new Map(
  Object.entries(classes).flatMap(([cabin, letters]) => {
    const [full = 10] = Object.values(letters);
    return Object.entries(letters).map(([letter, tenths]) => {
      const DiscountRate = Math.round((tenths / full) * 100) / 10;
      const Cabin = cabin as Cabin;
      return [letter, { Cabin, CabinName: cabinNames[Cabin], DiscountRate, tenths }] as const;
    });
  }),
);

export const bookingClass = (letter: string) => byLetter.get(letter) ?? byLetter.get('Y')!;

export const toTens = (amount: number) => Math.round(amount / 10) * 10;

/** Between two countries people pay more for the same way. */
const ABROAD = 1.7;

/** What a full economy seat usually costs between two airports. */
export function usualFare(from: string, to: string) {
  const [departure, arrival] = [cityOfAirport(from), cityOfAirport(to)];
  const atHome = 280 + (departure && arrival ? distance(departure, arrival) : 1500) * 0.55;
  return toTens(departure?.CountryCode === arrival?.CountryCode ? atHome : atHome * ABROAD);
}

export const priceIn = (letter: string, fullFare: number) =>
  toTens((fullFare * bookingClass(letter).tenths) / 10);

/** The other way round. */
export const fullFareOf = (letter: string, price: number) =>
  toTens((price * 10) / bookingClass(letter).tenths);

/** The airports' fees and the fuel; abroad two countries tax the ticket. */
export function taxes(airports: string[], fullFare: number) {
  const isAtHome = airports.every((code) => cityOfAirport(code)?.IsInternal);
  return isAtHome ? AIRPORT_TAX * (airports.length - 1) : toTens(90 + fullFare * 0.2);
}
