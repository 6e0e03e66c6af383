/*
 * Packs the flight cities into strings: continents as JSON, cities joined by ^.
 */
import table from './data/flightCities.json';
import type { CityTable } from './types';

export const flightCityTable: CityTable = {
  continents: JSON.stringify(table.continents),
  cities: table.cities.join('^'),
};
