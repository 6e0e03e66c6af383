/*
 * Checks how city tables and server lists become letters, continents, countries and groups of
 * places. Some tests read the real tables, so their expected names, counts and codes change with
 * that data; others build a few records by hand to pin down a single rule. The helpers at the top
 * shorten both kinds.
 */
import type { DistrictCity } from '@/net/services/DestInfo';
import { loadCityTable } from '@/reference';
import {
  citiesByLetter,
  flightWorld,
  hotelWorld,
  readCities,
  withMoreCities,
  type CityGroup,
} from './cityLists';
import { locationGroups, withMorePlaces } from './locationGroups';

/**
 * The default turns a missing letter or group into an empty list, so the comparison fails instead
 * of the helper.
 */
const names = (cities: CityGroup['Cities'] = []) => cities.map(({ cityName }) => cityName);
const read = async (type: 'flight' | 'hotel') =>
  readCities((await loadCityTable(type)).cities, type);
/**
 * Fields go by position: country code, country, continent code, continent, district code, name,
 * English name, airport code, and '1' for the mainland.
 */
const record = (...fields: string[]) => fields.join('|');

describe('places to fly to', () => {
  test('the mainland stands under 22 letters, in the order of the table', async () => {
    const letters = citiesByLetter(await read('flight'));
    // I, O, U and V are absent, as a letter without cities gets no entry.
    expect([...letters.keys()].join('')).toBe('ABCDEFGHJKLMNPQRSTWXYZ');
    expect(names(letters.get('C')).slice(0, 2)).toEqual(['成都', '重庆']);
    // 香港 has the country code CN too; the last field of its record keeps it out.
    expect(names([...letters.values()].flat())).not.toContain('香港');
    expect(letters.get('B')?.[0]).toEqual({
      countryName: '中国',
      countryCode: 'CN',
      cityCode: 'BJS',
      cityName: '北京',
      cityNameEn: 'BEIJING',
      isDomestic: true,
    });
  });

  test('a letter is found behind a blank and in lower case', () => {
    const city = (name: string) =>
      record('CN', '中国', 'DN', '东南亚', 'CNX', name, name, 'X', '1');
    // Y comes first in the table, so this also shows that the letters are sorted.
    const letters = citiesByLetter(readCities([city(' yiwu'), city('Anshan')].join('^'), 'flight'));
    expect([...letters.keys()]).toEqual(['A', 'Y']);
  });

  test('港澳台 is 香港, 台湾 and 澳门', async () => {
    // 香港 is moved to the front. 台湾 takes each city that is recognised as neither 香港 nor 澳门.
    const regions = flightWorld(await loadCityTable('flight')).groupsOf('港澳台');
    expect(regions.map(({ Region, Cities }) => [Region, Cities.length])).toEqual([
      ['香港', 1],
      ['台湾', 9],
      ['澳门', 1],
    ]);
    expect(regions[0]!.Cities[0]).toMatchObject({ region: '香港', countientName: '港澳台' });
  });

  test('a country shows eight cities, then nine more at a time', async () => {
    const { continents } = await loadCityTable('flight');
    const cities = Array.from({ length: 20 }, (_, place) =>
      record('GB', '英国', 'AO', '欧洲', `GB${place}`, '', `Town ${place}`, `${place}`, '0'),
    );
    // Real continents with invented cities: 港澳台 is put before the eight from the table.
    const world = flightWorld({ continents, cities: cities.join('^') });
    expect(world.continents.map(({ CountientName }) => CountientName)).toEqual(
      '港澳台 东南亚 东北亚 欧洲 北美洲 南美洲 大洋洲 中亚 非洲'.split(' '),
    );
    let [group] = world.groupsOf('AO');
    expect(names(group!.Cities)[7]).toBe('Town 7');
    // The length is noted before the group grows: 8, then 8 + 9 = 17, then 26, which slice cuts to
    // the 20 there are.
    const counts = [1, 2, 3].map(() => {
      const { length } = group!.Cities;
      group = withMoreCities(group!);
      return length;
    });
    expect(counts).toEqual([8, 17, 20]);
  });
});

// The same record yields BJS for flights and CNBJS for hotels, from different fields.
test('hotels know the cities by other codes', async () => {
  const letters = citiesByLetter(await read('hotel'));
  expect(letters.get('B')?.[0]?.cityCode).toBe('CNBJS');
  expect(letters.get('J')?.find(({ cityName }) => cityName === '揭阳')?.cityCode).toBe('CNJYN');
});

test('the continents of hotels are those that the server has', () => {
  // The cast allows a city with just the fields that matter here. IsInternal is left out, so a
  // city counts as outside the mainland unless a test sets it.
  const city = (CountryCode: string, CountientName: string, CityName: string, CityNameEn: string) =>
    ({
      CountryCode,
      CountientName,
      CityName,
      CityNameEn,
      CountryName: CountryCode,
    }) as DistrictCity;
  // 广州 is internal and belongs in no group. As the other three CN cities go to 港澳台, 东南亚 ends up
  // without countries.
  const world = hotelWorld([
    city('CN', '东南亚', '台北', 'Taipei'),
    city('CN', '东南亚', '香港', 'Hong Kong'),
    city('CN', '东南亚', '澳门', 'Macao'),
    { ...city('CN', '东南亚', '广州', 'GUANGZHOU'), IsInternal: true },
    city('EG', '非洲', '', 'Luxor'),
    city('FR', '欧洲', '巴黎', 'Paris'),
    city('AQ', '南极洲', '南极', 'South Pole'),
  ]);
  // The order is that of the tabs, not of the input, where 非洲 came first. 东南亚 is empty and 南极洲 is
  // not among the known tabs, so both are missing.
  expect(world.continents.map(({ CountientCode }) => CountientCode)).toEqual([
    '港澳台',
    '欧洲',
    '非洲',
  ]);
  // 台北 was given first, yet 香港 leads; the other two keep their order.
  expect(world.groupsOf('港澳台').map(({ Region }) => Region)).toEqual(['香港', '台湾', '澳门']);
  expect(names(world.groupsOf('非洲')[0]!.Cities)).toEqual(['Luxor']);
});

test('places of a city stand in groups, of which six show at first', () => {
  const places = (LocationTypeParentCName: string, count: number) =>
    Array.from({ length: count }, (_, ID) => ({
      LocationTypeParentCName,
      ID,
      Code: `L${ID}`,
      Name: `${LocationTypeParentCName}${ID}`,
      Latitude: 23,
      Longitude: 113,
      CountryName: '中国',
      CountryCode: 'CN',
    }));
  const city = { cityCode: 'CNCAN', cityName: '广州' };
  // 景点 goes in first, but 热门地区 comes out first. Six places are all there is to show, a seventh
  // makes isAll false.
  const groups = locationGroups([...places('景点', 6), ...places('热门地区', 7)], city);
  expect(groups.map(({ LocationTypeCName, isAll }) => [LocationTypeCName, isAll])).toEqual([
    ['热门地区', false],
    ['景点', true],
  ]);
  const [popular] = groups;
  // The same function opens and closes: 6, 7, then 6 again. It has to return a new group, since
  // popular is counted after both calls and must still have 6.
  const open = withMorePlaces(popular!);
  const closed = withMorePlaces(open);
  expect([popular!, open, closed].map((group) => group.LocationDetails.length)).toEqual([6, 7, 6]);
  // Each place also carries its city, so a picked one can stand alone.
  expect(popular!.LocationDetails[0]).toMatchObject({ ...city, LocationName: '热门地区0' });
});
