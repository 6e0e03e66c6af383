/** Each table loads by itself, when somebody first needs it. `npm run tables` makes their data. */
import type { CityTable } from './types';

export type { AirlineRecord, CityTable, RegionRecord } from './types';

export async function loadCityTable(type: 'flight' | 'hotel'): Promise<CityTable> {
  return type === 'flight'
    ? (await import('./flightCityTable')).flightCityTable
    : (await import('./hotelCityTable')).hotelCityTable;
}

export const loadAirData = async () => (await import('./airData')).airData;

export const loadRegionTable = async () => (await import('./regionTable')).regionTable;
