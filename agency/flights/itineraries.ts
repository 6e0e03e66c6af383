import type { City } from '../data/cities';
import { dayOf } from '../dates';
import { datedFlight, isOn, type DatedFlight } from './datedFlight';
import { waysBetween } from './network';
import { remembering } from './remembering';
import { flightsBetween } from './schedule';

/** Minutes that people need to change, at one airport and to the city's other one. */
const changeTime = (from: string, to: string) => (from === to ? 60 : 240);

const days = remembering<DatedFlight[]>();

const flightsOn = (from: City, to: City, day: string, count?: number) =>
  days([from.IATACode, to.IATACode, day, count].join(), () =>
    flightsBetween(from, to, count)
      .filter((one) => isOn(one, day))
      .map((one) => datedFlight(one, day)),
  );

/** Those that can be sold together with others. */
const isPlain = ({ operator, fate }: DatedFlight) => !operator && !fate;

/** To the smallest places nobody flies on the day after, or on the next one. */
const LONGEST_WAIT = 3;

/** The first flight on that follows another one, so many minutes later or more. */
function onwardFlight(before: DatedFlight, from: City, to: City, least: number) {
  const landing = before.arrival.slice(0, 10);
  for (let wait = 0; wait <= LONGEST_WAIT; wait++) {
    const [next] = flightsOn(from, to, dayOf(landing, wait))
      .filter(isPlain)
      .filter((one) => {
        const wait = (one.leavesAt - before.landsAt) / 60_000;
        return wait >= Math.max(least, changeTime(before.to, one.from));
      })
      .sort((a, b) => a.leavesAt - b.leavesAt);
    if (next) return next;
  }
  return undefined;
}

/** A flight together with those that lead on through these cities, if there are any. */
function onFrom(first: DatedFlight, cities: City[], wait = 0) {
  const flights = [first];
  for (const [index, city] of cities.slice(1).entries()) {
    const next = onwardFlight(flights.at(-1)!, cities[index]!, city, wait);
    if (!next) return undefined;
    flights.push(next);
  }
  return flights;
}

/** Ways to fly through these cities; of two that end with the same flight the one that leaves later. */
function connections([from, ...cities]: City[], day: string, most?: number) {
  const starts = flightsOn(from!, cities[0]!, day).filter(isPlain);
  // Of ways that nobody has to take a few are sold, spread over the day.
  const taken = most ? starts.filter((_, index) => index % 3 === 1).slice(0, most) : starts;
  const ways = taken.map((one) => onFrom(one, cities)).filter((flights) => flights !== undefined);
  return [...new Map(ways.map((flights) => [flights.at(-1), flights])).values()];
}

/** Minutes. Who leaves in the evening and stays for a day is on the way for two nights. */
const STOPOVER = 24 * 60;
function withStopover([from, ...cities]: City[], day: string) {
  const latest = flightsOn(from!, cities[0]!, day).filter(isPlain).at(-1);
  return (latest && onFrom(latest, cities, STOPOVER)) ?? [];
}

/** How many of each detour. */
const SOLD_DETOURS = [3, 2, 1];

/** A city, or one of its airports. */
export interface Place {
  city: City;
  airport?: string;
}

/** Every way to fly on a day that can still be reached; `count` makes it so many. */
export function itineraries(from: Place, to: Place, day: string, count?: number) {
  const [usual, ...detours] = waysBetween(from.city, to.city);
  const isAbroad = !from.city.IsInternal || !to.city.IsInternal;
  const all = [
    ...(usual!.length === 2
      ? flightsOn(from.city, to.city, day, count).map((one) => [one])
      : connections(usual!, day)),
    ...detours.flatMap((way, index) => connections(way, day, SOLD_DETOURS[index])),
    ...(isAbroad && detours[0] ? [withStopover(detours[0], day)] : []),
  ].filter(([first]) => first && first.leavesAt > Date.now());
  const fitting = all.filter(
    (flights) =>
      (!from.airport || flights[0]!.from === from.airport) &&
      (!to.airport || flights.at(-1)!.to === to.airport),
  );
  // From an airport that nobody uses one is sent to the others of its city.
  return (fitting.length ? fitting : all).slice(0, count);
}
