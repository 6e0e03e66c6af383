import { areaList } from '@vant/area-data';
import { continents } from './kept/abroad';
import { plainLatin, syllables } from './names';
import { isFirst, type Place } from './places';
import type { RegionCity } from './regions';
import { groupBy, type Airport } from './sources';

const isChinese = /\p{Script=Han}/u;
const spelt = (name: string) => syllables(name).join('').toLowerCase();
const english = new Intl.DisplayNames('en', { type: 'region' });

/** The first ones as they are, then the larger and better known before the others. */
function bestKnownFirst(places: Place[]) {
  const weight = ({ name, size, people }: Place) =>
    (people + size ** 3 * 50_000) * (isChinese.test(name) ? 1 : 0.1);
  return [
    ...places.filter(isFirst),
    ...places.filter((place) => !isFirst(place)).sort((a, b) => weight(b) - weight(a)),
  ];
}

/** The airports of each zone. In all of China clocks show the same. */
function airportsByZone(places: Place[], airports: Airport[]) {
  const zones = new Map(airports.map(({ code, zone }) => [code, zone]));
  const zoneOf = ({ country }: Place, code: string) =>
    country === 'CN' ? 'Asia/Shanghai' : zones.get(code)!;
  const all = places.flatMap((place) =>
    place.airports.map((code) => ({ code, zone: zoneOf(place, code) })),
  );
  return Object.fromEntries(
    [...groupBy(all, ({ zone }) => zone)].map(([zone, its]) => [
      zone,
      its.map(({ code }) => code).join(' '),
    ]),
  );
}

/**
 * What the local agency has to know of each country: name, continent, the name's Pinyin, English name;
 * and of each place: country, IATA code, code within the country, name,
 * Latin name, the name's Pinyin, province, position, airports and their names.
 */
export function agencyPlaces(
  flights: Place[],
  hotels: Place[],
  cities: RegionCity[],
  airports: Airport[],
) {
  const airportNames = new Map(airports.map(({ code, name }) => [code, plainLatin(name)]));
  const provinces = new Map(cities.map(({ name, province }) => [name, province.replace('市', '')]));
  const provinceOf = (name: string) => {
    const county = Object.entries(areaList.county_list).find(([, one]) => one.startsWith(name));
    const whole = county && areaList.province_list[`${county[0].slice(0, 2)}0000`];
    return [...provinces.values()].find((one) => whole?.startsWith(one)) ?? '';
  };
  const all = bestKnownFirst([...flights, ...hotels.filter(({ code }) => !code)]);
  return {
    countries: Object.fromEntries(
      flights.map(({ country, countryName, continent }) => [
        country,
        [
          countryName,
          continents[continent],
          spelt(countryName),
          english.of(country)!.replace('&', 'and'),
        ].join('|'),
      ]),
    ),
    places: all.map((place) => {
      const { country, code, local, name, latin, latitude, longitude } = place;
      return [
        country,
        code,
        local,
        name,
        latin,
        isChinese.test(name) ? spelt(name) : '',
        country === 'CN' ? (provinces.get(name) ?? provinceOf(name)) : '',
        latitude.toFixed(3),
        longitude.toFixed(3),
        ...place.airports.map(
          (airport) => `${airport} ${airportNames.get(airport) ?? `${latin} Airport`}`,
        ),
      ].join('|');
    }),
    zones: airportsByZone(all, airports),
  };
}
