import { cities, distance, type City } from '../data/cities';
import { chinaTime } from '../dates';
import { chance } from '../flights/chance';
import { isLarge } from '../flights/network';
import { isFast } from './kinds';
import { stationsOf } from './stations';

/** A train between two cities, from the timetable or from an order. */
export interface Ride {
  code: string;
  /** Stations. */
  from: string;
  to: string;
  cities: readonly [City, City];
  /** When it leaves the first of them. */
  departure: string;
  minutes: number;
}

const NONE = '----';

/** How far somebody goes out of his way for a city. */
const isNearby = (detour: number, way: number) => detour < 12 + way * 0.05;

/** How many kilometres beyond its departure a train passes a city; below 0 before it, nothing if it never does. */
function placeOnWay(city: City, [from, to]: Ride['cities']) {
  const [first, second, way] = [distance(from, city), distance(city, to), distance(from, to)];
  if (isNearby(first + second - way, way)) return (way * first) / (first + second);
  if (isNearby(first + way - second, way)) return -first;
  if (isNearby(second + way - first, way)) return way + second;
  return undefined;
}

const known = cities.slice(0, 400).filter(({ IsInternal }) => IsInternal);

/** How far a train goes beyond a journey. */
const beyond = (way: number) => Math.min(500, way * 3);

/** The cities that a train passes, with their places on its way; both ends of the journey are among them. */
function citiesOn({ code, cities: ends }: Ride) {
  // Some neighbours share a place on the map.
  const way = Math.max(10, distance(...ends));
  const gap = Math.max(18, way / (isFast(code) ? 7 : 14));
  const others = (isFast(code) ? known.filter(isLarge) : known)
    .filter((city) => !ends.includes(city))
    .flatMap((city) => {
      const place = placeOnWay(city, ends);
      return place === undefined || place < -beyond(way) || place > way + beyond(way)
        ? []
        : { city, place };
    })
    // Not every train stops everywhere.
    .filter(({ city }) => chance(code + city.Code, 4) > 0);
  const stops = [
    { city: ends[0], place: 0 },
    { city: ends[1], place: way },
  ];
  for (const one of others)
    if (stops.every(({ place }) => Math.abs(place - one.place) >= gap)) stops.push(one);
  return stops.toSorted((a, b) => a.place - b.place).map((one) => ({ ...one, way }));
}

/** All stops of a train, also before and after the journey that somebody makes with it. */
export function stopsOf(ride: Ride) {
  const { code, cities: ends, departure, minutes } = ride;
  const start = chinaTime(departure);
  const stops = citiesOn(ride);
  return stops.map(({ city, place, way }, index) => {
    const interval = 2 + chance(code + city.Code, isFast(code) ? 3 : 9);
    const [isFirst, isLast] = [index === 0, index === stops.length - 1];
    const arrives = Math.round((place / way) * minutes) - (city === ends[1] ? 0 : interval);
    const time = (later: number) => start.add(later, 'minute').format('HH:mm');
    const station = stationsOf(city, isFast(code))[0]!;
    return {
      stationno: String(index + 1),
      name: city === ends[0] ? ride.from : city === ends[1] ? ride.to : station,
      // The railway names its two times the other way round.
      starttime: isFirst ? NONE : time(arrives),
      arrtime: isLast ? NONE : time(arrives + interval),
      interval: isFirst || isLast ? NONE : String(interval),
    };
  });
}
