/** Provinces, their cities, and the districts of these; some cities have none. `npm run tables` writes them. */
import regions from './regions.json';

const place = (text: string) => {
  const [value = '', label = ''] = text.split(' ');
  return { value, label };
};

const cityOf = ([name, districts]: [string, string[]]) => {
  const city = place(name);
  return { ...city, children: districts.map((district) => place(city.value + district)) };
};

/** The static list of provinces, cities and districts. */
export const areaList = Object.entries<Record<string, string[]>>(regions).map(
  ([province, cities]) => ({ ...place(province), children: Object.entries(cities).map(cityOf) }),
);

/** An address names its city and district by their codes alone. */
export function findArea(CityCode: string, DistrictCode = '') {
  for (const province of areaList) {
    const city = province.children.find(({ value }) => value === CityCode);
    const district = city?.children.find(({ value }) => value === DistrictCode);
    if (city && (district || !DistrictCode)) {
      return {
        ProvinceCode: province.value,
        ProvinceName: province.label,
        CityCode,
        CityName: city.label,
        DistrictCode,
        DistrictName: district?.label ?? '',
      };
    }
  }
  return undefined;
}
