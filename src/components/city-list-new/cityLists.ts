import type { DistrictCity } from '../../net/services/DestInfo';
import type { CityListType, CityPlace } from './types';

export const GANGAOTAI = '港澳台';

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

/** A city and the code of its continent. */
export interface WorldCity {
  countient: string;
  city: CityPlace;
}

const isChinese = ({ city }: WorldCity) => city.countryCode === 'CN';

/** The cities of a table. */
export const readCities = (cities: string, type: CityListType): WorldCity[] =>
  cities.split('^').map((record) => {
    const [countryCode, countryName, countient = '', , district = '', name = '', ...rest] =
      record.split('|');
    const [cityNameEn = '', iata = '', flag] = rest;
    const cityCode = type === 'flight' ? iata : district;
    const isDomestic = flag === '1';
    const cityName = name || cityNameEn;
    return {
      countient,
      city: { countryName, countryCode, cityCode, cityName, cityNameEn, isDomestic },
    };
  });

/** The cities where hotels are sold; their continents have no codes but their names. */
export const readDistricts = (districts: readonly DistrictCity[]): WorldCity[] =>
  districts.map((one) => ({
    countient: one.CountientName,
    city: {
      countryCode: one.CountryCode,
      cityCode: one.CityCode,
      cityName: one.CityName || one.CityNameEn,
      cityNameEn: one.CityNameEn,
      countryName: one.CountryName,
      isDomestic: one.IsInternal,
    },
  }));

function groupBy<Row>(rows: readonly Row[], nameOf: (row: Row) => string) {
  const groups = new Map<string, Row[]>();
  for (const row of rows) {
    const name = nameOf(row);
    const group = groups.get(name);
    if (group) group.push(row);
    else groups.set(name, [row]);
  }
  return groups;
}

/** The mainland's cities by their first letter, from A to Z. */
export function citiesByLetter(cities: readonly WorldCity[]) {
  const domestic = cities.filter(({ city }) => city.isDomestic).map(({ city }) => city);
  const letters = groupBy(domestic, ({ cityNameEn }) => cityNameEn!.trim().charAt(0).toUpperCase());
  return new Map([...letters].sort(([a], [b]) => (a < b ? -1 : 1)));
}

const regionOf = ({ cityName, cityNameEn }: CityPlace) => {
  if (cityName === '香港' || cityNameEn === 'HONGKONG') return '香港';
  return cityName === '澳门' || cityNameEn === 'Macau' ? '澳门' : '台湾';
};

/** 香港, 澳门 and 台湾 with all their cities. */
export function getGangaotaiDistrict(cities: readonly WorldCity[]): CityGroup[] {
  const found = cities
    .filter((one) => isChinese(one) && !one.city.isDomestic)
    .map(({ city }) => ({ ...city, countientName: GANGAOTAI, region: regionOf(city) }));
  return [...groupBy(found, ({ region }) => region)]
    .map(([Region, Cities]) => ({ Region, Cities, _Cities: Cities }))
    .sort((a, b) => Number(b.Region === '香港') - Number(a.Region === '香港'));
}

/** The countries of a continent with their first cities. */
export function countriesOf(cities: readonly WorldCity[], countient: string): CityGroup[] {
  const found = cities
    .filter((one) => one.countient === countient && !one.city.isDomestic && !isChinese(one))
    .map(({ city }) => city);
  return [...groupBy(found, ({ countryName }) => countryName!)].map(([CountryName, _Cities]) => ({
    CountryName,
    Cities: _Cities.slice(0, FIRST_CITIES),
    _Cities,
  }));
}

export const withMoreCities = (group: CityGroup): CityGroup => ({
  ...group,
  Cities: group._Cities.slice(0, group.Cities.length + MORE_CITIES),
});

const tab = (CountientName: string, CountientCode = CountientName): Continent => ({
  CountientName,
  CountientCode,
});

/** The tabs of a table's continents, given as JSON text. */
export const tableContinents = (continents: string) => [
  tab(GANGAOTAI),
  ...Object.entries(JSON.parse(continents) as Record<string, string>).map(([code, name]) =>
    tab(name, code),
  ),
];

/** The tabs of those continents that have hotels. */
export const hotelContinents = (cities: readonly WorldCity[]) => [
  tab(GANGAOTAI),
  ...CONTINENTS.filter((name) => countriesOf(cities, name).length).map((name) => tab(name)),
];
