import airlines from './data/airlines.json';
import type { AirlineRecord } from './types';

const FIELDS = ['carriercode', 'airwayname', 'shortname', 'englishname', 'country'] as const;

/** A field that a line leaves empty is absent. */
const record = (line: string) =>
  Object.fromEntries(
    line.split('|').flatMap((value, index) => (value ? [[FIELDS[index], value]] : [])),
  ) as unknown as AirlineRecord;

export const airData = { NewDataSet: { AirDataList: airlines.map(record) } };
