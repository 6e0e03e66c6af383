/*
 * Packs the hotel cities into strings: continents as JSON, cities joined by ^.
 */
import table from './data/hotelCities.json';
import type { CityTable } from './types';

export const hotelCityTable: CityTable = {
  continents: JSON.stringify(table.continents),
  cities: table.cities.join('^'),
};
