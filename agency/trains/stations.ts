import { cities, type City } from '../data/cities';
import { refuse } from '../refusal';

/** Where fast trains stop in a city, and after the bar where all others do. Elsewhere one has its name. */
const table = `
北京 北京南 北京西 北京朝阳 | 北京西 北京 北京丰台
上海 上海虹桥 上海 | 上海南 上海
广州 广州南 广州白云 | 广州 广州白云 广州东
深圳 深圳北 福田 | 深圳 深圳东
杭州 杭州东 杭州西 | 杭州 杭州南
成都 成都东 成都南 | 成都西 成都
重庆 重庆北 重庆西 | 重庆西 重庆北
西安 西安北 | 西安
昆明 昆明南 | 昆明
南京 南京南 | 南京
武汉 武汉 汉口 | 武昌 汉口
长沙 长沙南 | 长沙
厦门 厦门北 | 厦门
青岛 青岛北 青岛 | 青岛
天津 天津南 天津西 | 天津
郑州 郑州东 | 郑州
海口 海口东 | 海口
大连 大连北 | 大连
沈阳 沈阳北 沈阳南 | 沈阳 沈阳北
哈尔滨 哈尔滨西 | 哈尔滨
长春 长春西 | 长春
济南 济南西 济南东 | 济南
福州 福州南 | 福州
贵阳 贵阳北 | 贵阳
南宁 南宁东 | 南宁
桂林 桂林北 桂林西 | 桂林
兰州 兰州西 | 兰州
太原 太原南 | 太原
合肥 合肥南 | 合肥
南昌 南昌西 | 南昌
温州 温州南 | 温州
无锡 无锡东 | 无锡
苏州 苏州北 | 苏州
常州 常州北 | 常州
徐州 徐州东 | 徐州
东莞 虎门 东莞南 | 东莞东
佛山 佛山西 | 佛山
揭阳 潮汕 | 揭阳`;

const known = new Map(
  table
    .trim()
    .split('\n')
    .map((line) => {
      const [name = '', ...stations] = line.replace(' |', '|').split(' ');
      const [fast = '', slow = ''] = stations.join(' ').split('|');
      return [name, { fast: fast.split(' '), slow: slow.trim().split(' ') }] as const;
    }),
);

/** Its main station comes first. */
export function stationsOf({ Name }: City, isFast: boolean) {
  const stations = known.get(Name);
  return stations ? stations[isFast ? 'fast' : 'slow'] : [Name];
}

/** Trains know cities by the code that they have within their country. */
export const railCode = ({ Code, CountryCode }: City) => Code.slice(CountryCode.length);

const byName = new Map(cities.filter(({ IsInternal }) => IsInternal).map((one) => [one.Name, one]));

/** Trains go between all places on the mainland; they are asked for by name. */
export const railCity = (name: string) => byName.get(name) ?? refuse(`没有到${name}的列车`);
