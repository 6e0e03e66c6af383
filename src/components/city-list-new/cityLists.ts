import type { DistrictCity } from '@/net/services/DestInfo';
import type { CityTable } from '@/reference';
import { groupBy } from '../list/groupBy';
import type { CityListType, CityPlace } from './types';

export const GANGAOTAI = '港澳台';
const CHINA = 'CN';
/** What the records of Chinese cities begin with. */
export const CHINESE = `${CHINA}|中国|`;

/** The hotels' continents in the order of their tabs. */
const CONTINENTS = ['东南亚', '东北亚', '欧洲', '北美洲', '南美洲', '大洋洲', '中亚', '非洲'];

/** How many cities of a country show at first, and how many more with each wish for more. */
const FIRST_CITIES = 8;
const MORE_CITIES = 9;

export interface Continent {
  CountientName: string;
  CountientCode: string;
}

/** The cities of a country, or of a part of 港澳台. */
export interface CityGroup {
  CountryName?: string;
  Region?: string;
  /** Those that show, and all. */
  Cities: readonly CityPlace[];
  _Cities: readonly CityPlace[];
}

/** The cities of a table, or only those whose records contain the text. */
export const readCities = (cities: string, type: CityListType, part = ''): CityPlace[] =>
  cities
    .split('^')
    .filter((record) => record.includes(part))
    .map((record) => {
      const [countryCode, countryName, , , district = '', name = '', ...rest] = record.split('|');
      const [cityNameEn = '', iata = '', flag] = rest;
      const cityCode = type === 'flight' ? iata : district;
      const isDomestic = flag === '1';
      return {
        countryName,
        countryCode,
        cityCode,
        cityName: name || cityNameEn,
        cityNameEn,
        isDomestic,
      };
    });

/** The cities where hotels are sold. */
export const readDistricts = (districts: readonly DistrictCity[]): CityPlace[] =>
  districts.map((one) => ({
    countryCode: one.CountryCode,
    cityCode: one.CityCode,
    cityName: one.CityName || one.CityNameEn,
    cityNameEn: one.CityNameEn,
    countryName: one.CountryName,
    isDomestic: one.IsInternal,
  }));

/** The mainland's cities by their first letter, from A to Z. */
export function citiesByLetter(cities: readonly CityPlace[]) {
  const domestic = cities.filter(({ isDomestic }) => isDomestic);
  const letters = groupBy(domestic, ({ cityNameEn }) => cityNameEn!.trim().charAt(0).toUpperCase());
  return new Map([...letters].sort(([a], [b]) => (a < b ? -1 : 1)));
}

const regionOf = ({ cityName, cityNameEn }: CityPlace) => {
  if (cityName === '香港' || cityNameEn === 'HONGKONG') return '香港';
  return cityName === '澳门' || cityNameEn === 'Macau' ? '澳门' : '台湾';
};

/** 香港, 澳门 and 台湾 with all their cities. */
export function getGangaotaiDistrict(cities: readonly CityPlace[]): CityGroup[] {
  const found = cities
    .filter((city) => city.countryCode === CHINA && !city.isDomestic)
    .map((city) => ({ ...city, countientName: GANGAOTAI, region: regionOf(city) }));
  return [...groupBy(found, ({ region }) => region)]
    .map(([Region, Cities]) => ({ Region, Cities, _Cities: Cities }))
    .sort((a, b) => Number(b.Region === '香港') - Number(a.Region === '香港'));
}

const isAbroad = ({ countryCode, isDomestic }: CityPlace) => countryCode !== CHINA && !isDomestic;

/** The countries of these cities, each with its first ones. */
export const countriesOf = (cities: readonly CityPlace[]): CityGroup[] =>
  [...groupBy(cities.filter(isAbroad), ({ countryName }) => countryName!)].map(
    ([CountryName, _Cities]) => ({
      CountryName,
      Cities: _Cities.slice(0, FIRST_CITIES),
      _Cities,
    }),
  );

export const withMoreCities = (group: CityGroup): CityGroup => ({
  ...group,
  Cities: group._Cities.slice(0, group.Cities.length + MORE_CITIES),
});

const tab = (CountientName: string, CountientCode = CountientName): Continent => ({
  CountientName,
  CountientCode,
});

/** The continents of the international tab, and what each of them holds. */
export interface World {
  continents: readonly Continent[];
  groupsOf: (countient: string) => CityGroup[];
}

/** Every airport. A continent is read only when it is chosen: there are thousands. */
export const flightWorld = ({ continents, cities }: CityTable): World => ({
  continents: [
    tab(GANGAOTAI),
    ...Object.entries(JSON.parse(continents) as Record<string, string>).map(([code, name]) =>
      tab(name, code),
    ),
  ],
  groupsOf: (code) =>
    code === GANGAOTAI
      ? getGangaotaiDistrict(readCities(cities, 'flight', CHINESE))
      : countriesOf(readCities(cities, 'flight', `|${code}|`)),
});

/** The cities where hotels are sold; their continents have no codes but their names. */
export function hotelWorld(districts: readonly DistrictCity[]): World {
  const groupsOf = (name: string) =>
    name === GANGAOTAI
      ? getGangaotaiDistrict(readDistricts(districts))
      : countriesOf(readDistricts(districts.filter((one) => one.CountientName === name)));
  const continents = CONTINENTS.filter((name) => groupsOf(name).length).map((name) => tab(name));
  return { continents: [tab(GANGAOTAI), ...continents], groupsOf };
}
