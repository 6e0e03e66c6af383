/*
 * Builds the places to sleep in, at home and abroad, in the same shape as the flight places. New
 * entries start as a copy of a flight place in the same country, which lends the fields about the
 * country, and then get their own name, code, position and number of people. They have no IATA
 * code and no airports. A governing town or a resort without a known position stops the work with
 * an error.
 */
import { townsToStay } from './kept/abroad';
import { countyTowns } from './kept/mainland';
import { regionPositions } from './kept/regions';
import { entries } from './kept/read';
import { plainLatin, syllables } from './names';
import { isFirst, type Place } from './places';
import type { RegionCity } from './regions';
import type { Town } from './sources';

/**
 * With 0 people, these entries sort behind all towns whose number is known.
 */
const positionsIn = (text: string) =>
  new Map(
    entries(text).map(([name = '', latitude, longitude]) => [
      name,
      { latitude: Number(latitude), longitude: Number(longitude), people: 0 },
    ]),
  );
const positions = positionsIn(regionPositions);

/** The codes of small towns begin as their names do. */
const codeOf = (latin: string) =>
  latin
    .replace(/[^a-z]/gi, '')
    .slice(0, 5)
    .toUpperCase();

/** The largest town of that name, written in Chinese or in Pinyin. */
function findTown(name: string, towns: Town[]) {
  const spelt = syllables(name).join('').toLowerCase();
  // The kept positions go first, then the Chinese name with or without 市, then Pinyin stripped of
  // signs, so that "Xi'an" matches "xian". As find takes the first match, the towns must come
  // sorted by people, largest first.
  const town =
    positions.get(name) ??
    towns.find(({ names }) => names.includes(name) || names.includes(`${name}市`)) ??
    towns.find(({ names }) => names.some((one) => one.toLowerCase().replace(/\W/g, '') === spelt));
  if (!town) throw new Error(`Nobody knows where ${name} lies: add it to regionPositions`);
  return town;
}

/** Towns of the mainland to sleep in: with an airport, with a region to govern, or well known. */
export function hotelPlaces(flights: Place[], regions: RegionCity[], towns: Town[]): Place[] {
  const domestic = flights.filter(({ isDomestic }) => isDomestic);
  const known = new Set(domestic.map(({ name }) => name));
  // The filter makes a new array, so sorting leaves the caller's towns in their order.
  const chinese = towns
    .filter(({ country }) => country === 'CN')
    .sort((a, b) => b.people - a.people);
  const governing = regions
    .filter(
      ({ name, province }) => !known.has(name) && !['香港', '澳门', '台湾'].includes(province),
    )
    .map(({ code, name }) => ({ code, name, town: findTown(name, chinese) }));
  const small = [...positionsIn(countyTowns)].map(([name, town]) => ({
    code: codeOf(syllables(name).join('')),
    name,
    town,
  }));
  const others = [...governing, ...small].map(
    ({ code, name, town: { latitude, longitude, people } }): Place => ({
      ...domestic[0]!,
      code: '',
      local: code,
      name,
      latin: syllables(name).join(''),
      latitude,
      longitude,
      people,
      size: 0,
      airports: [],
    }),
  );
  // The first places keep the order of flights; only the others are sorted by people.
  const first = domestic.filter(isFirst);
  const rest = domestic.filter((place) => !isFirst(place));
  return [...first, ...[...rest, ...others].sort((a, b) => b.people - a.people)];
}

/** Small towns, but well known: their guests count when places are put in order. */
const GUESTS = 2_000_000;

/** Towns abroad to sleep in, beside those with an airport. */
export function resortsAbroad(flights: Place[], towns: Town[]): Place[] {
  return Object.entries(townsToStay).flatMap(([country, text]) => {
    const neighbour = flights.find((place) => place.country === country)!;
    const its = towns.filter((town) => town.country === country);
    return entries(text).map(([name = '', ...words]): Place => {
      const latin = words.join(' ');
      // Several towns of a country can share a Latin name; the largest is taken.
      const [town] = its
        .filter(({ names }) => names.some((one) => plainLatin(one) === latin))
        .sort((a, b) => b.people - a.people);
      if (!town) throw new Error(`No package knows ${latin} in ${country}`);
      // A town of 30,000 people counts as 2,030,000 when ordered.
      return {
        ...neighbour,
        code: '',
        local: latin
          .replace(/[^a-z]/gi, '')
          .slice(0, 5)
          .toUpperCase(),
        name,
        latin,
        latitude: town.latitude,
        longitude: town.longitude,
        people: town.people + GUESTS,
        size: 0,
        airports: [],
      };
    });
  });
}
