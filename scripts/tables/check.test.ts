/*
 * Runs the stored airline, city and region tables through their checks and expects no broken rule.
 * Single faulty rows then show that the city checks report them. Finally the city rows are looked
 * up in the agency's own data, and the airports of its cities are asked for a local time.
 */
import airlines from '../../src/reference/data/airlines.json';
import flightCities from '../../src/reference/data/flightCities.json';
import hotelCities from '../../src/reference/data/hotelCities.json';
import regions from '../../src/reference/data/regions.json';
import { airportsOfCity, cities, findCity } from '../../agency/data/cities';
import { timeAt } from '../../agency/flights/localTimes';
import { broken, checkAirlines, checkCities, checkRegions } from './check';

test('the tables keep what their readers rely on', () => {
  expect(broken(checkCities(flightCities.cities, 'flight'))).toEqual([]);
  expect(broken(checkCities(hotelCities.cities, 'hotel'))).toEqual([]);
  expect(broken(checkAirlines(airlines))).toEqual([]);
  expect(broken(checkRegions(regions))).toEqual([]);
});

/**
 * The faulty row goes behind the whole table, because rules such as one name for a country need
 * earlier rows to clash with.
 */
const withOne = (line: string) => broken(checkCities([...flightCities.cities, line], 'flight'));

test.each([
  ['CN|中国|DN|东南亚|CNXXA|某地|mou di|XXA|1', 'Pinyin for the mainland'],
  ['SG|狮城|DN|东南亚|SGXXA|某地|Some|XXA|0', 'one name for a country'],
  ['SG|新加坡|AO|欧洲|SGXXA|某地|Some|XXA|0', 'one continent for a country'],
  ['SG|新加坡|DN|东南亚|SGXXA|某地|Some|SIN|0', 'IATA codes of their own'],
  ['SG|新加坡|DN|东南亚|SGXXA|某|地|Some|XXA|0', 'nine fields'],
])('%s breaks a rule', (line, rule) => {
  expect(withOne(line).join('\n')).toContain(rule);
});

test('the local agency knows every place, where it lies and its airports', () => {
  const unknown = [...flightCities.cities, ...hotelCities.cities].filter((line) => {
    const [, , , , code = '', name, , iata = ''] = line.split('|');
    const city = findCity(code);
    const isThere = city?.Name === name && city?.IATACode === iata && city.Latitude !== 0;
    return !isThere || (iata !== '' && airportsOfCity(city).length === 0);
  });
  expect(unknown).toEqual([]);
});

test('each airport has a clock', () => {
  const times = cities.flatMap(airportsOfCity).map(({ code }) => timeAt(code, 0));
  // Moment 0 is midnight UTC on 1 January 1970, so clocks west of Greenwich still show 1969 and
  // both years must pass.
  expect(times.filter((time) => !/^19(69|70)-\d\d-\d\dT\d\d:\d\d:\d\d$/.test(time))).toEqual([]);
});
