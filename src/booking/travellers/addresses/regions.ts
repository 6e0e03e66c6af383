import type { PickerOption } from '@/components/picker';
import type { DeliveryAddress } from '@/net/services/DeliveryInfo';
import { loadRegionTable } from '@/reference';
import type { RegionRecord } from '@/reference';

type Area = DeliveryAddress['Area'];

interface Region extends PickerOption {
  children: Region[];
}

/** The region of this name, which is entered when it comes for the first time. */
function enter(regions: Region[], value: string, label: string) {
  const known = regions.find((one) => one.value === value && one.label === label);
  if (known) return known;
  const region = { value, label, children: [] };
  regions.push(region);
  return region;
}

/** Provinces with their cities and the districts of these, for a picker with three wheels. */
function areaListOf(rows: readonly RegionRecord[]): readonly PickerOption[] {
  const provinces: Region[] = [];
  for (const row of rows) {
    const { children: cities } = enter(provinces, row.ProvinceCode, row.ProvinceName);
    if (!row.CityCode) continue;
    const { children: districts } = enter(cities, row.CityCode, row.CityName);
    // Where a city has no districts, the third wheel has an empty row.
    enter(districts, row.DistrictCode ?? '', row.DistrictName ?? '');
  }
  return provinces;
}

export async function loadRegions() {
  const { Area: rows } = await loadRegionTable();
  return { rows, areaList: areaListOf(rows) };
}

/** What a picker's wheels stand on. */
export const areaCodes = ({ ProvinceCode, CityCode, DistrictCode }: Area) =>
  ProvinceCode ? [ProvinceCode, CityCode, DistrictCode] : [];

/** The region with these codes; empty where a city has no districts. */
export function areaOf(rows: readonly RegionRecord[], codes: readonly unknown[]): Area | undefined {
  const [, city, district] = codes;
  const found = rows.find((row) => row.CityCode === city && (row.DistrictCode ?? '') === district);
  return found && { DistrictCode: '', DistrictName: '', ...found };
}
