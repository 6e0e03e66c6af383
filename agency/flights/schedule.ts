import { airportsOfCity, cities, cityOfAirport, distance, type City } from '../data/cities';
import { airlinesFrom } from './airlines';
import { chance } from './chance';
import type { Fate, ScheduledFlight } from './datedFlight';
import { demoFlights } from './demoFlights';
import { toTens, usualFare } from './fares';
import { homeOf, isLarge, isTrunkRoute } from './network';
import { remembering } from './remembering';

/** Between the largest cities, by their places in the day: one of each kind. */
const fates = new Map<number, Fate>([
  [9, 'cheapestGone'],
  [12, 'full'],
  [14, 'dearer'],
  [17, 'fullSoon'],
  [20, 'unpriced'],
]);

/** The same between large cities of two countries. */
const fatesAbroad = new Map<number, Fate>([
  [2, 'dearer'],
  [3, 'cheaperSoon'],
  [5, 'fullSoon'],
]);

const clock = (minutes: number) =>
  [Math.floor(minutes / 60), minutes % 60].map((one) => String(one).padStart(2, '0')).join(':');
const toFives = (minutes: number) => Math.round(minutes / 5) * 5;

const NIGHT_FLIGHTS = 7;

/** So many starts between two times of the day, in minutes. */
const spread = (count: number, first: number, last: number) =>
  Array.from({ length: count }, (_, index) =>
    toFives(first + ((last - first) * index) / Math.max(1, count - 1)),
  );

/** Where many fly, one leaves within every hour, also at night; abroad the first one soon after midnight. */
function startsOf(count: number, { name, isWorld }: Route) {
  const shift = 5 * chance(name, 4);
  if (isWorld) return [15 + shift, ...spread(count - 1, 400 + 6 * shift, 1300)].map(clock);
  const night = count > 24 ? spread(NIGHT_FLIGHTS, 10 + shift, 310 + shift) : [];
  const [first, last] = night.length ? [360 + shift, 1435] : [400 + 6 * shift, 1300];
  return [...night, ...spread(count - night.length, first, last)].map(clock);
}

const isAtHome = (from: City, to: City) => from.IsInternal && to.IsInternal;

const known = new Set(cities.slice(0, 200));
/** People go there often, even if the airport is small. */
const isPopular = (city: City) => isLarge(city) || known.has(city);

/** How many fly on a day. */
function frequency(from: City, to: City) {
  if (!isPopular(from) || !isPopular(to)) return 1 + chance(from.IATACode + to.IATACode, 2);
  if (!isLarge(from) || !isLarge(to)) return 4;
  if (isAtHome(from, to)) return isTrunkRoute(from, to) ? 32 : 10;
  return distance(from, to) < 3000 ? 9 : 8;
}

/** Kilometres a minute; those that fly far are faster. */
const speed = (kilometres: number) => (kilometres < 4500 ? 12.5 : 14.5);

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

/** What all flights from a city to another have in common. */
function routeOf(from: City, to: City) {
  const [name, back] = [from.IATACode + to.IATACode, to.IATACode + from.IATACode];
  const isBack = back < name;
  // There and back the numbers are of one family, odd and even.
  const firstNumber = 1001 + 100 * chance(isBack ? back : name, 40) + Number(isBack);
  const isWorld = isLarge(from) && isLarge(to) && !isAtHome(from, to);
  return {
    from,
    to,
    name,
    firstNumber,
    firstShared: isWorld ? firstNumber + 4000 : 9000 + Number(isBack),
    kilometres: distance(from, to),
    airlines: airlinesOn(from, to),
    isTrunk: isTrunkRoute(from, to),
    isWorld,
    isRare: !isPopular(from) || !isPopular(to),
  };
}
type Route = ReturnType<typeof routeOf>;

/** To small places many flights leave on some days of the week only. */
const rareDays = [undefined, '1357', '0246', '15'];

function flightAt(route: Route, start: string, index: number) {
  const { kilometres, airlines, firstNumber, isTrunk, isWorld } = route;
  const seed = route.name + index;
  const stops = isTrunk && index % 8 === 3 ? 1 : 0;
  const [from, to] = [airportAt(route.from, index), airportAt(route.to, index >> 1)];
  const flight: ScheduledFlight = {
    from,
    to,
    airline: airlines[(index + firstNumber) % airlines.length]!,
    number: String(firstNumber + 2 * index),
    start,
    minutes: toFives(25 + kilometres / speed(kilometres) + chance(`wind${seed}`, 20) + 55 * stops),
    equipment: equipmentFor(kilometres, seed),
    stops,
    fullFare: toTens(usualFare(from, to) * fareFactor(start, seed)),
    weekdays: route.isRare ? rareDays[chance(seed, rareDays.length)] : undefined,
    fate: isTrunk ? fates.get(index) : isWorld ? fatesAbroad.get(index) : undefined,
  };
  const isShared = isTrunk ? index % 10 === 6 : isWorld && index === 4;
  return isShared ? [flight, codeshare(flight, airlines, route.firstShared + 2 * index)] : [flight];
}

const routes = remembering<ScheduledFlight[]>();

/** All flights from a city to another without a change; more than usual for measuring. */
export const flightsBetween = (from: City, to: City, count?: number) =>
  routes([from.IATACode, to.IATACode, count].join(), () => {
    const route = routeOf(from, to);
    const demo = demoFlights.filter(
      (one) => cityOfAirport(one.from) === from && cityOfAirport(one.to) === to,
    );
    const starts = startsOf(count ?? frequency(from, to), route);
    return [...demo, ...starts.flatMap((start, index) => flightAt(route, start, index))];
  });
