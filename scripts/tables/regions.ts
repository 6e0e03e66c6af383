import { areaList } from '@vant/area-data';
import {
  citiesOfTheirOwn,
  cityCodes,
  districtCodes,
  lastCity,
  provinceCodes,
  zonesToLiveIn,
} from './kept/regions';
import { entries } from './kept/read';
import { syllables } from './names';
import type { Place } from './places';
import { groupBy } from './sources';

export interface RegionCity {
  /** Without the country's letters. */
  code: string;
  name: string;
  province: string;
  districts: { code: string; name: string }[];
}

const NATIONALITIES =
  '朝鲜|土家|苗|藏|羌|彝|布依|侗|哈尼|壮|傣|白|景颇|傈僳|回|蒙古|哈萨克|柯尔克孜|黎|维吾尔';
const suffix = new RegExp(
  `(?:(?:${NATIONALITIES})族?)*自治[州县]$|(?:壮族|回族|维吾尔)?自治区$|特别行政区$|(?<=..)(?:省|市|县|地区|盟|林区)$`,
);

/** "恩施" for 恩施土家族苗族自治州. */
const shortName = (name: string) => name.replace(suffix, '');

/** Development zones have numbers of their own; few of them are a place where people live. */
const isDistrict = ({ id, name }: Area) =>
  /[区县市旗]$/.test(name) &&
  !/^(?:市辖|其它)区$|填海区$|开发区$/.test(name) &&
  (!/[79]\d$/.test(id) || zonesToLiveIn.includes(name));

/** The first free one of the codes that a name can have. */
function freeCode(candidates: string[], taken: Set<string>) {
  const code = candidates.find((one) => !taken.has(one));
  if (!code) throw new Error(`No code is left among ${candidates.join(', ')}`);
  taken.add(code);
  return code;
}

const LETTERS = 'ABCDEFGHIJKLMNOPQRSTUVWXYZ'.split('');

function cityCode(name: string, taken: Set<string>) {
  const [first = '', second = first] = syllables(name);
  const initials = first[0]! + second[0]!;
  return freeCode(
    [
      `${initials}MT`,
      ...(second.slice(1) + first.slice(1)).split('').map((one) => `${initials}${one}T`),
    ],
    taken,
  );
}

function districtCode(name: string, taken: Set<string>) {
  const [first = '', second = '', third = second.slice(1)] = syllables(name);
  const initials = first[0]! + second[0]!;
  return freeCode([initials + third[0], ...LETTERS.map((one) => initials + one)], taken);
}

interface Area {
  id: string;
  name: string;
}
const listOf = (list: Record<string, string>): Area[] =>
  Object.entries(list).map(([id, name]) => ({ id, name }));

/** Cities with their districts; those that no city governs are cities of their own. */
function citiesOf(province: Area, counties: Map<string, Area[]>) {
  const whole = shortName(province.name);
  const inside = listOf(areaList.city_list).filter(({ id }) =>
    id.startsWith(province.id.slice(0, 2)),
  );
  if (['北京', '天津', '上海', '重庆', '香港', '澳门'].includes(whole))
    return [{ name: whole, areas: inside.flatMap(({ id }) => counties.get(id.slice(0, 4)) ?? []) }];
  if (whole === '台湾')
    return [...new Set(inside.map(({ name }) => shortName(name)))].map((name) => ({
      name,
      areas: [],
    }));
  return inside.flatMap(({ id, name }) => {
    const areas = counties.get(id.slice(0, 4)) ?? [];
    if (/直辖县/.test(name)) return areas.map((one) => ({ name: shortName(one.name), areas: [] }));
    const own = areas.filter((one) => citiesOfTheirOwn.includes(one.name));
    return [
      { name: shortName(name), areas: areas.filter((one) => !own.includes(one)) },
      ...own.map((one) => ({ name: shortName(one.name), areas: [] })),
    ];
  });
}

/** All provinces with their cities; a place with an airport has the same code in every table. */
export function regionCities(places: Place[]): RegionCity[] {
  const counties = groupBy(listOf(areaList.county_list), ({ id }) => id.slice(0, 4));
  const known = new Map(
    places.filter(({ country }) => country === 'CN').map((one) => [one.name, one]),
  );
  const keptCodes = new Map(entries(cityCodes).map(([code, name]) => [name, code]));
  const keptDistricts = new Map(entries(districtCodes).map(([code, name]) => [name, code]));
  const taken = new Set([
    ...[...known.values()].map(({ local }) => local),
    ...entries(cityCodes).map(([code = '']) => code),
  ]);
  const provinces = new Map(
    listOf(areaList.province_list).map((one) => [shortName(one.name), one]),
  );

  return entries(provinceCodes).flatMap(([, province = '']) => {
    const found = provinces.get(shortName(province));
    if (!found) throw new Error(`No province is called ${province}`);
    const cities = citiesOf(found, counties).map(({ name, areas }) => {
      const code = known.get(name)?.local ?? keptCodes.get(name) ?? cityCode(name, taken);
      const used = new Set<string>();
      const districts = areas.filter(isDistrict).map((one) => ({
        name: one.name,
        code: keptDistricts.get(one.name) ?? districtCode(one.name, used),
      }));
      return { code, name, province, districts };
    });
    return cities.sort((a, b) => Number(a.name === lastCity) - Number(b.name === lastCity));
  });
}
