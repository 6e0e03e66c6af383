import {
  continentOfCountry,
  countryNames,
  countryOfAirport,
  namesAbroad,
  continents,
} from './kept/abroad';
import { cityAirports, leftOut, newlyServed } from './kept/airports';
import { localCodes, mainlandNames, nearbyPlaces } from './kept/mainland';
import { firstPlaces } from './kept/order';
import { entries, headings, words } from './kept/read';
import { chineseName, plainLatin, syllables } from './names';
import { distance, groupBy, type Airport, type Position, type Town } from './sources';

type Continent = keyof typeof continents;

export interface Place extends Position {
  /** Its IATA code, and the code that it has within its country. */
  code: string;
  local: string;
  name: string;
  latin: string;
  country: string;
  countryName: string;
  continent: Continent;
  /** On the mainland of China. */
  isDomestic: boolean;
  airports: string[];
  size: number;
  people: number;
}

/** "SWA:JYN LON:LOND" by the codes before the colons. */
const pairs = (text: string) =>
  new Map(words(text).map((pair) => pair.split(':') as [string, string]));

/** Names such as "JER 泽西岛 Jersey", by their codes. */
const named = (text: string) =>
  new Map(
    entries(text).map(([code = '', name = '', ...latin]) => [
      code,
      { name, latin: latin.join(' ') },
    ]),
  );

const continentOfCode: Record<string, Continent> = {
  AS: 'YA',
  EU: 'AO',
  NA: 'BM',
  SA: 'NM',
  OC: 'DY',
  AF: 'FZ',
};
const continentNames = new Map(
  Object.entries(continentOfCountry).flatMap(([continent, countries]) =>
    words(countries).map((country) => [country, continent as Continent]),
  ),
);

/** A country is where most of its airports are. */
function continentOf(country: string, airports: Airport[]): Continent {
  const counts = groupBy(airports, ({ continent }) => continent);
  const [most] = [...counts].sort(([, a], [, b]) => b.length - a.length)[0]!;
  return continentNames.get(country) ?? continentOfCode[most]!;
}

const official = new Intl.DisplayNames('zh-Hans', { type: 'region' });
const countryName = (country: string) => countryNames[country] ?? official.of(country)!;

const countries = pairs(countryOfAirport);
const countryOf = ({ code, country }: Airport) => countries.get(code) ?? country;
const locals = pairs(localCodes);
const mainland = named(mainlandNames);
const abroad = new Map(
  Object.entries(namesAbroad).map(([country, text]) => [country, named(text)]),
);
const kept = new Set([
  ...mainland.keys(),
  ...[...abroad.values()].flatMap((one) => [...one.keys()]),
]);
const ignored = new Set(words(leftOut));
const added = new Set(words(newlyServed));

const cityOfAirport = headings(cityAirports);

/** An airport that only one package knows is a heliport or a military field, unless its name is kept. */
const isServed = (airport: Airport) =>
  !ignored.has(airport.code) &&
  (airport.isScheduled || added.has(airport.code)) &&
  (airport.town !== '' || kept.has(airport.code) || cityOfAirport.has(airport.code));

const letters = (name: string) =>
  plainLatin(name)
    .toLowerCase()
    .replace(/[^a-z]/g, '');

/** The town with the airport's code among its names, else the one that the airport is named with. */
function findTown(code: string, airport: Airport, towns: Town[]) {
  const near = towns
    .filter(
      (town) => Math.abs(town.latitude - airport.latitude) < 1 && distance(town, airport) < 100,
    )
    .sort((a, b) => b.people - a.people);
  const wanted = letters(airport.town);
  return (
    near.find(({ names }) => names.includes(code) || names.includes(airport.code)) ??
    near.find(({ names }) => wanted && names.some((name) => letters(name) === wanted))
  );
}

function makePlace(
  code: string,
  airports: Airport[],
  towns: Map<string, Town[]>,
): Omit<Place, 'continent'> {
  const [main] = airports as [Airport];
  const country = countryOf(main);
  const isDomestic = country === 'CN';
  const town = findTown(code, main, towns.get(main.country) ?? []);
  const own = isDomestic ? mainland.get(code) : abroad.get(country)?.get(code);
  if (isDomestic && !own) throw new Error(`${main.name} (${code}) has no name in mainlandNames`);
  const latin = own?.latin || plainLatin(town?.name || main.town || main.name);
  const name = own?.name || chineseName(town?.names ?? [], country) || latin;
  return {
    code,
    local: locals.get(code) ?? code,
    name,
    latin: isDomestic ? syllables(name).join('') : latin,
    country,
    countryName: countryName(country),
    isDomestic,
    airports: airports.map((airport) => airport.code),
    latitude: (town ?? main).latitude,
    longitude: (town ?? main).longitude,
    size: Math.max(...airports.map(({ size }) => size)),
    people: town?.people ?? 0,
  };
}

/** Hong Kong, Macau and the cities of Taiwan. */
const nearby = (): Place[] =>
  entries(nearbyPlaces).map(([code = '', name = '', latitude, longitude, ...latin]) => {
    const airports = [...cityOfAirport].filter(([, city]) => city === code).map(([one]) => one);
    return {
      code,
      local: code,
      name,
      latin: latin.join(' '),
      country: 'CN',
      countryName: countryName('CN'),
      continent: 'DN',
      isDomestic: false,
      airports: airports.length ? airports : [code],
      latitude: Number(latitude),
      longitude: Number(longitude),
      size: 2,
      people: 0,
    };
  });

const first = new Map(words(firstPlaces).map((code, index) => [code, index]));
const rankOf = ({ code }: Place) => first.get(code) ?? first.size;
export const isFirst = ({ code }: Place) => first.has(code);

/** The best known ones first, then country by country, the larger before the smaller. */
function inOrder(places: Place[]) {
  const people = new Map<string, number>();
  for (const place of places)
    people.set(place.country, (people.get(place.country) ?? 0) + place.people);
  return places.toSorted(
    (a, b) =>
      rankOf(a) - rankOf(b) ||
      people.get(b.country)! - people.get(a.country)! ||
      b.size - a.size ||
      b.people - a.people,
  );
}

export function flightPlaces(airports: Airport[], towns: Town[]): Place[] {
  const townsOf = groupBy(towns, ({ country }) => country);
  const order = new Map([...cityOfAirport.keys()].map((code, index) => [code, index]));
  const served = airports
    .filter((airport) => !['HK', 'MO', 'TW'].includes(airport.country) && isServed(airport))
    .sort((a, b) => (order.get(a.code) ?? 0) - (order.get(b.code) ?? 0));
  const cities = groupBy(served, ({ code }) => cityOfAirport.get(code) ?? code);
  const continent = new Map(
    [...groupBy(served, countryOf)].map(([country, its]) => [country, continentOf(country, its)]),
  );
  return inOrder([
    ...nearby(),
    ...[...cities]
      .map(([code, its]) => makePlace(code, its, townsOf))
      .map((place) => ({ ...place, continent: continent.get(place.country)! })),
  ]);
}
