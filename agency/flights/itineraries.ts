import type { City } from '../data/cities';
import { dayOf } from '../dates';
import { datedFlight, isOn, type DatedFlight } from './datedFlight';
import { waysBetween } from './network';
import { flightsBetween } from './schedule';

/** Minutes that people need to change, at one airport and to the city's other one. */
const changeTime = (from: string, to: string) => (from === to ? 60 : 240);

/** Flights of a route on a day; each day of a route is worked out once. */
function flightsByDay(count?: number) {
  const known = new Map<string, DatedFlight[]>();
  return (from: City, to: City, day: string) => {
    const key = from.IATACode + to.IATACode + day;
    const flights =
      known.get(key) ??
      flightsBetween(from, to, count)
        .filter((one) => isOn(one, day))
        .map((one) => datedFlight(one, day));
    known.set(key, flights);
    return flights;
  };
}
type FlightsOn = ReturnType<typeof flightsByDay>;

/** Those that can be sold together with others. */
const isPlain = ({ operator, fate }: DatedFlight) => !operator && !fate;

/** The first flight on that follows another one, on the same day or the next. */
function onwardFlight(flightsOn: FlightsOn, before: DatedFlight, from: City, to: City) {
  const day = before.arrival.slice(0, 10);
  return [day, dayOf(day, 1)]
    .flatMap((one) => flightsOn(from, to, one))
    .filter(isPlain)
    .filter((one) => one.leavesAt >= before.landsAt + changeTime(before.to, one.from) * 60_000)
    .sort((a, b) => a.leavesAt - b.leavesAt)[0];
}

/** All ways to fly through these cities, none with a longer wait than another one with the same end. */
function connections(flightsOn: FlightsOn, [from, ...cities]: City[], day: string) {
  const [second, ...others] = cities;
  const found = new Map<DatedFlight, DatedFlight[]>();
  for (const first of flightsOn(from!, second!, day).filter(isPlain)) {
    const flights: (DatedFlight | undefined)[] = [first];
    others.forEach((city, index) => {
      const before = flights.at(-1);
      flights.push(before && onwardFlight(flightsOn, before, cities[index]!, city));
    });
    const last = flights.at(-1);
    if (last) found.set(last, flights as DatedFlight[]);
  }
  return [...found.values()];
}

/** Of the ways with changes that nobody has to make, so many are sold. */
const SOLD_DETOURS = [3, 2, 1];

/** A city, or one of its airports. */
export interface Place {
  city: City;
  airport?: string;
}

/** Every way to fly on a day that can still be reached; `count` gives a route more flights. */
export function itineraries(from: Place, to: Place, day: string, count?: number) {
  const flightsOn = flightsByDay();
  const [usual, ...detours] = waysBetween(from.city, to.city);
  const all = [
    ...(usual!.length === 2
      ? flightsByDay(count)(from.city, to.city, day).map((one) => [one])
      : connections(flightsOn, usual!, day)),
    ...detours.flatMap((way, index) =>
      connections(flightsOn, way, day).slice(0, SOLD_DETOURS[index]),
    ),
  ].filter(([first]) => first!.leavesAt > Date.now());
  const fitting = all.filter(
    (flights) =>
      (!from.airport || flights[0]!.from === from.airport) &&
      (!to.airport || flights.at(-1)!.to === to.airport),
  );
  // From an airport that nobody uses one is sent to the others of its city.
  return fitting.length ? fitting : all;
}
