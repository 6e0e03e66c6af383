import { readFileSync } from 'node:fs';
import { join } from 'node:path';

// Read as text: an import would turn it into a program first, which takes thirty times as long.
const table = JSON.parse(readFileSync(join(__dirname, 'places.json'), 'utf8')) as {
  countries: Record<string, string>;
  places: string[];
  /** The airports of each zone. */
  zones: Record<string, string>;
};
const { countries, places } = table;

/** All places of the app's tables, the best known ones first; `npm run tables` makes their list. */
export interface City {
  /** The code that hotels use, such as CNCAN; flights use the IATA code. */
  Code: string;
  /** Empty for cities without an airport. */
  IATACode: string;
  Name: string;
  EName: string;
  ProviceName: string;
  CountryCode: string;
  CountryName: string;
  CountientName: string;
  /** On the mainland of China. */
  IsInternal: boolean;
  Latitude: number;
  Longitude: number;
}

const NEARBY = ['香港', '澳门', '台湾'];

const airportsOf = new Map<City, { code: string; latin: string }[]>();
const pinyinOf = new Map<City, string>();

/** A country's name in Chinese, in Pinyin and in English. */
export function countryNames({ CountryCode }: City) {
  const [name = '', , ...latin] = countries[CountryCode]!.split('|');
  return [name, ...latin];
}

export const cities: City[] = places.map((line) => {
  const [CountryCode = '', IATACode = '', local = '', Name = '', EName = '', pinyin = '', ...rest] =
    line.split('|');
  const [ProviceName = '', latitude, longitude, ...airports] = rest;
  const [CountryName = '', continent] = countries[CountryCode]!.split('|');
  const isNearby = NEARBY.includes(ProviceName);
  const city = {
    Code: CountryCode + local,
    IATACode,
    Name,
    EName,
    ProviceName,
    CountryCode,
    CountryName,
    CountientName: isNearby ? '港澳台' : continent!,
    IsInternal: CountryCode === 'CN' && !isNearby,
    Latitude: Number(latitude),
    Longitude: Number(longitude),
  };
  pinyinOf.set(city, pinyin);
  airportsOf.set(
    city,
    airports.map((one) => ({ code: one.slice(0, 3), latin: one.slice(4) })),
  );
  return city;
});

const byCode = new Map(
  cities.flatMap((city) => [city.Code, city.IATACode].map((code) => [code, city] as const)),
);
const byAirport = new Map(
  cities.flatMap((city) => airportsOf.get(city)!.map(({ code }) => [code, city] as const)),
);

/** Finds a city by the code of hotels or of flights. */
export const findCity = (code: string) => (code ? byCode.get(code) : undefined);

export const cityOfAirport = (code: string) => byAirport.get(code) ?? findCity(code);

export const airportsOfCity = (city: City) => airportsOf.get(city) ?? [];

const zones = new Map(
  Object.entries(table.zones).flatMap(([zone, airports]) =>
    airports.split(' ').map((code) => [code, zone] as const),
  ),
);

/** The zone of an airport's clocks, such as Asia/Tokyo. A city goes by the first of its airports. */
export function zoneOfAirport(code: string) {
  const city = findCity(code);
  const [first] = city ? airportsOfCity(city) : [];
  return zones.get(code) ?? zones.get(first?.code ?? '') ?? 'Asia/Shanghai';
}

/** The name as it is spoken, in Latin letters: "wengehua" for 温哥华. */
export const pinyin = (city: City) => pinyinOf.get(city) ?? '';

/** Kilometres between two points of the globe. */
export function distance(from: Point, to: Point) {
  const radians = (degrees: number) => (degrees * Math.PI) / 180;
  const [a, b] = [radians(from.Latitude), radians(to.Latitude)];
  const across = Math.cos(a) * Math.cos(b) * Math.cos(radians(to.Longitude - from.Longitude));
  return 6371 * Math.acos(Math.min(1, Math.sin(a) * Math.sin(b) + across));
}
type Point = Pick<City, 'Latitude' | 'Longitude'>;
