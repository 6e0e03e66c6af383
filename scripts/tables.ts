/**
 * Makes the tables of places, airlines and regions anew, for the app and for the local agency. What no
 * package knows, or knows wrongly, stands in `tables/kept/`.
 */
import { writeFileSync } from 'node:fs';
import { format } from 'prettier';
import { airlineLines } from './tables/airlines';
import { broken, checkAirlines, checkCities, checkRegions, type Regions } from './tables/check';
import { hotelPlaces, resortsAbroad } from './tables/hotelPlaces';
import { continents } from './tables/kept/abroad';
import { formerPlaces } from './tables/kept/order';
import { entries } from './tables/kept/read';
import { provinceCodes } from './tables/kept/regions';
import { agencyPlaces } from './tables/agencyPlaces';
import { flightPlaces, type Place } from './tables/places';
import { regionCities, type RegionCity } from './tables/regions';
import { readAirports, readTowns } from './tables/sources';

/**
 * Keyed by the fifth field of each line, the same place where `cityLine` puts the code.
 */
const former = new Map(formerPlaces.map((line) => [line.split('|')[4], line]));

function cityLine(place: Place) {
  const code = place.country + place.local;
  const { country, countryName, continent, name, latin, code: iata, isDomestic } = place;
  const fields = [country, countryName, continent, continents[continent], code, name, latin, iata];
  // A former line replaces the new one as a whole, not field by field. New lines have nine fields,
  // the last being 1 for domestic places and 0 for others.
  return former.get(code) ?? [...fields, isDomestic ? 1 : 0].join('|');
}

function regionRecord(cities: RegionCity[]): Regions {
  const provinces: Regions = {};
  // Turned around, from name to code, because the cities carry only the name of their province.
  const codes = new Map(entries(provinceCodes).map(([code, name]) => [name, code]));
  for (const { code, name, province, districts } of cities) {
    // The first city of a province creates its record, and later ones join the same object, so the
    // cities needn't come grouped.
    const its = (provinces[`CN${codes.get(province)} ${province}`] ??= {});
    its[`CN${code} ${name}`] = districts.map((one) => `${one.code} ${one.name}`);
  }
  return provinces;
}

async function write(file: string, table: object) {
  const text = await format(JSON.stringify(table), { parser: 'json', printWidth: 100 });
  writeFileSync(file, text);
  console.log(`${file}: ${text.length} characters`);
}

/**
 * Each list builds on those before it: flights need airports and towns, cities need flights, and
 * hotels need all but the airports directly.
 */
async function makeTables() {
  const towns = readTowns();
  const airports = await readAirports();
  const flights = flightPlaces(airports, towns);
  const cities = regionCities(flights);
  const hotels = hotelPlaces(flights, cities, towns);
  const tables = {
    flightCities: { continents, cities: flights.map(cityLine) },
    hotelCities: { continents: { DN: continents.DN }, cities: hotels.map(cityLine) },
    airlines: airlineLines(),
    regions: regionRecord(cities),
  };
  // The faults of all four tables are gathered before anything is written, so one run reports them
  // together and a faulty table leaves the existing files as they were.
  const faults = [
    ...broken(checkCities(tables.flightCities.cities, 'flight')),
    ...broken(checkCities(tables.hotelCities.cities, 'hotel')),
    ...broken(checkAirlines(tables.airlines)),
    ...broken(checkRegions(tables.regions)),
  ];
  if (faults.length)
    throw new Error(`The tables would break what their readers rely on:\n${faults.join('\n')}`);
  // The keys of `tables` become file names: `airlines` goes to `src/reference/data/airlines.json`.
  for (const [name, table] of Object.entries(tables))
    await write(`src/reference/data/${name}.json`, table);
  // Resorts abroad reach only the agency's places; the app's `hotelCities` is made from `hotels`
  // alone.
  const toSleepIn = [...hotels, ...resortsAbroad(flights, towns)];
  await write('agency/data/places.json', agencyPlaces(flights, toSleepIn, cities, airports));
  // The same object as the app's regions, so both sides hold the same codes.
  await write('agency/data/regions.json', tables.regions);
}

void makeTables();
