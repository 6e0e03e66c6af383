import { airportsOfCity, cityOfAirport, distance, type City } from '../data/cities';
import { airlinesFrom } from './airlines';
import { chance } from './chance';
import { demoFlights } from './demoFlights';
import { toTens, usualFare } from './fares';
import { homeOf, isLarge, isTrunkRoute } from './network';

/**
 * What becomes of a flight between the list and the order. Between the largest cities there is one of
 * each kind: full already, full by the time of the price check, dearer there, without a price there.
 */
export type Fate = 'full' | 'fullSoon' | 'dearer' | 'unpriced';
const fates = new Map<number, Fate>([
  [12, 'full'],
  [14, 'dearer'],
  [17, 'fullSoon'],
  [20, 'unpriced'],
]);

/** A flight of the timetable, the same on every day that it flies. */
export interface ScheduledFlight {
  airline: string;
  number: string;
  /** Airports. */
  from: string;
  to: string;
  /** By the clock of the airport: 08:00. */
  start: string;
  minutes: number;
  equipment: string;
  /** Landings on the way. */
  stops: number;
  /** What a full economy seat costs. */
  fullFare: number;
  /** Left out: every day. Else on these days of the week, 0 for Sunday. */
  weekdays?: string;
  /** The airline that flies it, where another one sells it too. */
  operator?: string;
  fate?: Fate;
}

const clock = (minutes: number) =>
  [Math.floor(minutes / 60), minutes % 60].map((one) => String(one).padStart(2, '0')).join(':');
const toFives = (minutes: number) => Math.round(minutes / 5) * 5;

const NIGHT_FLIGHTS = 7;

/** So many starts between two times of the day, in minutes. */
const spread = (count: number, first: number, last: number) =>
  Array.from({ length: count }, (_, index) =>
    toFives(first + ((last - first) * index) / Math.max(1, count - 1)),
  );

/** Where many fly, one leaves within every hour, also at night. */
function startsOf(count: number, route: string) {
  const shift = 5 * chance(route, 4);
  const night = count > 24 ? spread(NIGHT_FLIGHTS, 10 + shift, 310 + shift) : [];
  const [first, last] = night.length ? [360 + shift, 1435] : [400 + 6 * shift, 1300];
  return [...night, ...spread(count - night.length, first, last)].map(clock);
}

const isAtHome = (from: City, to: City) => from.IsInternal && to.IsInternal;

/** How many fly on a day. */
function frequency(from: City, to: City) {
  if (!isLarge(from) || !isLarge(to)) return 1 + chance(from.IATACode + to.IATACode, 2);
  if (isAtHome(from, to)) return isTrunkRoute(from, to) ? 32 : 10;
  const kilometres = distance(from, to);
  return kilometres < 3000 ? 6 : kilometres < 7000 ? 4 : 3;
}

function equipmentFor(kilometres: number, seed: string) {
  const fleet = kilometres < 3500 ? ['320', '738', '321', '32N', '333'] : ['77W', '359', '789'];
  return fleet[chance(seed, fleet.length)]!;
}

const mostly = [1, 1.1, 0.95, 1.2, 0.9];
const fareFactor = (start: string, seed: string) =>
  start < '06:00' ? 0.75 : mostly[chance(`fare${seed}`, mostly.length)]!;

/** Airlines of both ends take turns. */
function airlinesOn(from: City, to: City) {
  const [own, theirs] = [from, to].map((city) => airlinesFrom(homeOf(city)));
  if (homeOf(from) === homeOf(to)) return own!;
  return [0, 1, 2, 3]
    .flatMap((place) => [own![place], theirs![place]])
    .filter((one) => one !== undefined);
}

/** Cities with several airports use the first two most. */
function airportAt(city: City, turn: number) {
  const airports = airportsOfCity(city).map(({ code }) => code);
  const [main, others] = [airports.slice(0, 2), airports.slice(2)];
  const isOther = others.length > 0 && turn % 4 === 3;
  return isOther ? others[(turn >> 2) % others.length]! : main[turn % main.length]!;
}

/** The other airline that sells the same flight under a number of its own. */
const codeshare = (flight: ScheduledFlight, airlines: string[], number: number) => ({
  ...flight,
  airline: airlines[(airlines.indexOf(flight.airline) + 1) % airlines.length]!,
  number: String(number),
  operator: flight.airline,
});

/** All flights from a city to another without a change; more than usual for measuring. */
export function flightsBetween(from: City, to: City, count = frequency(from, to)) {
  const route = from.IATACode + to.IATACode;
  const back = to.IATACode + from.IATACode;
  const isBack = back < route ? 1 : 0;
  const firstNumber = 1001 + 100 * chance(isBack ? back : route, 40) + isBack;
  const kilometres = distance(from, to);
  const airlines = airlinesOn(from, to);
  const isTrunk = isTrunkRoute(from, to);
  const isRare = !isLarge(from) || !isLarge(to);
  const made = startsOf(count, route).flatMap((start, index): ScheduledFlight[] => {
    const seed = route + index;
    const stops = isTrunk && index % 8 === 3 ? 1 : 0;
    const airports = { from: airportAt(from, index), to: airportAt(to, index >> 1) };
    const flight: ScheduledFlight = {
      ...airports,
      airline: airlines[(index + firstNumber) % airlines.length]!,
      number: String(firstNumber + 2 * index),
      start,
      minutes: toFives(30 + kilometres / 12.5 + 10 * isBack + 55 * stops),
      equipment: equipmentFor(kilometres, seed),
      stops,
      fullFare: toTens(usualFare(airports.from, airports.to) * fareFactor(start, seed)),
      weekdays: isRare ? [undefined, '1357', '0246', '15'][chance(seed, 4)] : undefined,
      fate: isTrunk ? fates.get(index) : undefined,
    };
    return isTrunk && index % 10 === 6
      ? [flight, codeshare(flight, airlines, 9000 + 2 * index + isBack)]
      : [flight];
  });
  const demo = demoFlights.filter(
    (one) => cityOfAirport(one.from) === from && cityOfAirport(one.to) === to,
  );
  return [...demo, ...made];
}
