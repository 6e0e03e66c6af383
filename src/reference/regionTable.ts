/*
 * Flattens the nested regions JSON once, as the module loads, into a list of rows in which each
 * district repeats its city and province.
 */
import provinces from './data/regions.json';
import type { RegionRecord } from './types';

/** "CNZJ 浙江" as a code and a name. */
const split = (text: string) => text.split(' ') as [string, string];

function rowsOf(province: string, city: string, districts: string[]): RegionRecord[] {
  const [ProvinceCode, ProvinceName] = split(province);
  const [CityCode, CityName] = split(city);
  const row = { ProvinceCode, ProvinceName, CityCode, CityName };
  // Without this, a city with an empty list would vanish, as mapping over nothing gives no rows.
  if (!districts.length) return [row];
  return districts.map((district) => {
    const [code, DistrictName] = split(district);
    // A district's own code is only the end of the full one: "1201" and "05" give "120105".
    return { ...row, DistrictCode: CityCode + code, DistrictName };
  });
}

export const regionTable = {
  Area: Object.entries<Record<string, string[]>>(provinces).flatMap(([province, cities]) =>
    Object.entries(cities).flatMap(([city, districts]) => rowsOf(province, city, districts)),
  ),
};
