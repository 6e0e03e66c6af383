import { airportName } from '../flights/airports';
import { airportsOfCity, cities, type City } from './cities';

/** Well-known places by city: the kind, the name, latitude and longitude. */
const landmarks: Record<string, string> = {
  CAN: `
热门地区 天河体育中心 23.137 113.325
热门地区 珠江新城 23.119 113.321
热门地区 北京路步行街 23.124 113.270
热门地区 上下九 23.117 113.247
热门地区 琶洲会展中心 23.098 113.362
热门地区 白云新城 23.184 113.266
热门地区 番禺万博 23.004 113.345
车站机场 广州南站 22.989 113.269
车站机场 广州东站 23.150 113.325
景点 广州塔 23.106 113.324
景点 长隆旅游度假区 22.998 113.331
景点 陈家祠 23.126 113.246`,
  BJS: `
热门地区 国贸 39.908 116.461
热门地区 王府井 39.914 116.411
热门地区 中关村 39.983 116.316
车站机场 北京南站 39.865 116.379
车站机场 北京西站 39.895 116.322
景点 故宫 39.916 116.397
景点 颐和园 39.999 116.275`,
  SHA: `
热门地区 人民广场 31.233 121.475
热门地区 陆家嘴 31.240 121.500
热门地区 徐家汇 31.194 121.437
车站机场 上海虹桥站 31.194 121.320
景点 外滩 31.240 121.490
景点 豫园 31.227 121.492`,
  SZX: `
热门地区 科技园 22.541 113.953
热门地区 华强北 22.547 114.085
热门地区 会展中心 22.532 114.061
车站机场 深圳北站 22.609 114.029
景点 世界之窗 22.535 113.973`,
  HGH: `
热门地区 武林广场 30.271 120.164
热门地区 钱江新城 30.245 120.212
车站机场 杭州东站 30.291 120.213
景点 西湖 30.243 120.141`,
};

type Line = [kind: string, name: string, latitude: number, longitude: number];

const known = (lines: string): Line[] =>
  lines
    .trim()
    .split('\n')
    .map((line) => {
      const [kind = '', name = '', latitude, longitude] = line.split(' ');
      return [kind, name, Number(latitude), Number(longitude)];
    });

/** Every city has a centre, a station and its airports. */
function placesOf(city: City): Line[] {
  const { Name, Latitude, Longitude } = city;
  const landmark = landmarks[city.IATACode];
  return [
    ['热门地区', `${Name}市中心`, Latitude, Longitude],
    ...(landmark
      ? known(landmark)
      : [['车站机场', `${Name}站`, Latitude + 0.02, Longitude - 0.03] satisfies Line]),
    ...airportsOfCity(city).map(({ code }, index): Line => [
      '车站机场',
      airportName(code),
      Latitude + 0.2 + index / 10,
      Longitude + 0.1,
    ]),
  ];
}

const numbers = new Map(cities.map((city, number) => [city, number]));
const degrees = (value: number) => Math.round(value * 1000) / 1000;

const location = (city: City, [kind, Name, latitude, longitude]: Line, index: number) => ({
  ID: 100000 + numbers.get(city)! * 100 + index,
  Code: `${city.Code}L${index + 1}`,
  Name,
  LocationTypeParentCName: kind,
  Latitude: degrees(latitude),
  Longitude: degrees(longitude),
  city,
});

/** Places that hotels are searched around. */
export const locationsOf = (city: City) =>
  placesOf(city).map((line, index) => location(city, line, index));

export const findLocations = (fits: (names: string) => boolean) =>
  cities.flatMap((city) =>
    placesOf(city).flatMap((line, index) =>
      fits(`${city.Name} ${line[1]}`) ? location(city, line, index) : [],
    ),
  );
