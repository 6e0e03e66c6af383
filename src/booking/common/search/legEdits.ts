import { daysLater } from '@/i18n/times';
import type { TravelPlace } from './request';

/** Between a leg and the next one, unless somebody chooses another day. */
export const USUAL_DAYS = 5;

/** Moves the days after one that was changed, so that none lies before the one before it. */
export function resetDate(request: { departureDates: string[] }, start: number) {
  const days = [...request.departureDates];
  for (let leg = start; leg < days.length - 1; leg++)
    if (days[leg]! > days[leg + 1]!) days[leg + 1] = daysLater(days[leg]!, USUAL_DAYS);
  request.departureDates = days;
}

/** Each leg has its day, and one more is kept for the next leg or the way back. */
export function withSpareDay(days: readonly string[], legs: number) {
  const filled = [...days];
  while (filled.length <= legs) filled.push(daysLater(filled.at(-1), USUAL_DAYS));
  return filled;
}

/** What the form changes in the legs of a search: each answers the fields that are others by then. */

export type LegEnd = 'departures' | 'arrivals';
export type Legs = Record<LegEnd, TravelPlace[]> & { departureDates: string[] };

const replaced = <Entry>(list: readonly Entry[], place: number, entry: Entry) => [
  ...list.slice(0, place),
  entry,
  ...list.slice(place + 1),
];

const without = <Entry>(list: readonly Entry[], place: number) =>
  list.filter((_, index) => index !== place);

/** The next leg begins where this one ends. */
export function withPlace(
  { departures, arrivals }: Legs,
  leg: number,
  end: LegEnd,
  place: TravelPlace,
): Partial<Legs> {
  if (end === 'departures') return { departures: replaced(departures, leg, place) };
  const hasNext = leg < departures.length - 1;
  return {
    arrivals: replaced(arrivals, leg, place),
    ...(hasNext && { departures: replaced(departures, leg + 1, place) }),
  };
}

/** The other legs stay as they are. */
export function withPlacesSwapped({ departures, arrivals }: Legs, leg: number): Partial<Legs> {
  const [from, to] = [departures[leg], arrivals[leg]];
  if (!from || !to) return {};
  return { departures: replaced(departures, leg, to), arrivals: replaced(arrivals, leg, from) };
}

/** One day, or those there and back; later ones follow. */
export function withDays({ departureDates }: Legs, place: number, days: string[]) {
  const request = { departureDates: [...departureDates] };
  request.departureDates.splice(place, days.length, ...days);
  resetDate(request, place);
  return request;
}

/** It begins where the last one ends. */
export function withNewLeg({ departures, arrivals, departureDates }: Legs): Partial<Legs> {
  const starts = [...departures, arrivals[departures.length - 1]!];
  return { departures: starts, departureDates: withSpareDay(departureDates, starts.length) };
}

/** With its day. */
export function withoutLeg({ departures, arrivals, departureDates }: Legs, leg: number): Legs {
  return {
    departures: without(departures, leg),
    arrivals: without(arrivals, leg),
    departureDates: withSpareDay(without(departureDates, leg), departures.length - 1),
  };
}
