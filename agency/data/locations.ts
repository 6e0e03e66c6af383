/*
 * Provides the places around which hotels are searched, city by city. The text of landmarks is
 * parsed into lines, to which placesOf adds a centre and the airports, with made-up coordinates
 * near the city's own. locationsOf lists the places of one city and findLocations searches those
 * of all cities; both number a place by its position in placesOf, so they agree on its ID.
 */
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
  CTU: `
热门地区 春熙路 30.655 104.081
热门地区 天府广场 30.657 104.066
热门地区 宽窄巷子 30.664 104.056
车站机场 成都东站 30.629 104.141
景点 武侯祠 30.646 104.048`,
  CKG: `
热门地区 解放碑 29.557 106.577
热门地区 观音桥 29.574 106.532
车站机场 重庆北站 29.607 106.551
景点 洪崖洞 29.562 106.579`,
  SIA: `
热门地区 钟楼 34.261 108.942
热门地区 小寨 34.224 108.942
车站机场 西安北站 34.377 108.939
景点 大雁塔 34.220 108.964`,
  SYX: `
热门地区 三亚湾 18.268 109.470
热门地区 亚龙湾 18.229 109.641
热门地区 海棠湾 18.333 109.735
车站机场 三亚站 18.296 109.493
景点 天涯海角 18.293 109.349`,
  HKG: `
热门地区 尖沙咀 22.298 114.172
热门地区 铜锣湾 22.280 114.185
热门地区 中环 22.282 114.158
车站机场 西九龙站 22.304 114.165
景点 太平山顶 22.271 114.150`,
  TPE: `
热门地区 西门町 25.042 121.508
热门地区 信义区 25.033 121.567
车站机场 台北车站 25.048 121.517
景点 台北故宫 25.102 121.549`,
  TYO: `
热门地区 新宿 35.690 139.700
热门地区 银座 35.672 139.765
热门地区 涩谷 35.659 139.701
车站机场 东京站 35.681 139.767
景点 浅草寺 35.715 139.797`,
  OSA: `
热门地区 心斋桥 34.672 135.501
热门地区 梅田 34.705 135.498
车站机场 新大阪站 34.733 135.500
景点 大阪城 34.687 135.526`,
  SEL: `
热门地区 明洞 37.564 126.985
热门地区 弘大 37.556 126.923
热门地区 江南 37.498 127.028
车站机场 首尔站 37.555 126.971
景点 景福宫 37.580 126.977`,
  SIN: `
热门地区 滨海湾 1.283 103.860
热门地区 乌节路 1.304 103.832
热门地区 牛车水 1.284 103.844
景点 圣淘沙 1.249 103.830`,
  BKK: `
热门地区 暹罗广场 13.746 100.534
热门地区 素坤逸 13.738 100.561
热门地区 考山路 13.759 100.497
景点 大皇宫 13.750 100.491`,
  PAR: `
热门地区 香榭丽舍大街 48.870 2.307
热门地区 玛黑区 48.859 2.360
车站机场 巴黎北站 48.881 2.355
景点 埃菲尔铁塔 48.858 2.294
景点 卢浮宫 48.861 2.336`,
  LON: `
热门地区 威斯敏斯特 51.499 -0.127
热门地区 考文特花园 51.512 -0.123
车站机场 国王十字车站 51.531 -0.123
景点 大英博物馆 51.519 -0.127
景点 塔桥 51.505 -0.075`,
  NYC: `
热门地区 时代广场 40.758 -73.985
热门地区 华尔街 40.706 -74.009
车站机场 中央车站 40.753 -73.977
景点 中央公园 40.783 -73.965`,
};

type Line = [kind: string, name: string, latitude: number, longitude: number];

/**
 * Without the trim, the line break that opens each text would yield an empty place with NaN as its
 * coordinates.
 */
const known = (lines: string): Line[] =>
  lines
    .trim()
    .split('\n')
    .map((line) => {
      // Single spaces separate the four parts, so a name must not contain one: its second half
      // would be read as the latitude.
      const [kind = '', name = '', latitude, longitude] = line.split(' ');
      return [kind, name, Number(latitude), Number(longitude)];
    });

/** Every city has a centre, a station and its airports. */
function placesOf(city: City): Line[] {
  const { Name, Latitude, Longitude } = city;
  const landmark = landmarks[city.IATACode];
  // The order counts, because the index of a place goes into its ID and Code: a landmark inserted
  // in the middle renumbers those behind it. A city with landmarks gets no invented station, so
  // SIN and BKK have none. Airports are set apart by their index: at latitude 30 the first lies at
  // 30.2, the second at 30.3.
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

/**
 * Keyed by the city object itself, so a copy of a city is not found and its places would get NaN
 * as their ID.
 */
const numbers = new Map(cities.map((city, number) => [city, number]));
const degrees = (value: number) => Math.round(value * 1000) / 1000;

/**
 * For the city at position 3, the place with index 4 gets the ID 100000 + 300 + 4 = 100304 and a
 * Code ending in L5. IDs stay distinct while no city has more than 100 places.
 */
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

/**
 * The test sees the city's name and the place's name together, so a city's name alone can match
 * all its places. The index is taken before anything is left out.
 */
export const findLocations = (fits: (names: string) => boolean) =>
  cities.flatMap((city) =>
    placesOf(city).flatMap((line, index) =>
      fits(`${city.Name} ${line[1]}`) ? location(city, line, index) : [],
    ),
  );
