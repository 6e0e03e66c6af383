import { airports } from './airports';

/**
 * By country: its code, its name and its continent. A line has the code of the city (and its code
 * within the country, where that differs), its name, its province, latitude, longitude, and its name
 * in Latin letters. The best known ones come first.
 */
const table: Record<string, string> = {
  'CN 中国 东南亚': `
CAN 广州 广东 23.129 113.264 GUANGZHOU
BJS 北京 北京 39.904 116.407 BEIJING
SHA 上海 上海 31.230 121.474 SHANGHAI
SZX 深圳 广东 22.543 114.058 SHENZHEN
HGH 杭州 浙江 30.274 120.155 HANGZHOU
CTU 成都 四川 30.573 104.066 CHENGDU
CKG 重庆 重庆 29.563 106.551 CHONGQING
SIA 西安 陕西 34.342 108.940 XIAN
SYX 三亚 海南 18.253 109.512 SANYA
NKG 南京 江苏 32.060 118.797 NANJING
WUH 武汉 湖北 30.593 114.305 WUHAN
CSX 长沙 湖南 28.228 112.939 CHANGSHA
XMN 厦门 福建 24.480 118.089 XIAMEN
KMG 昆明 云南 24.880 102.833 KUNMING
TAO 青岛 山东 36.067 120.383 QINGDAO
CGO 郑州 河南 34.747 113.625 ZHENGZHOU
TSN 天津 天津 39.084 117.201 TIANJIN
HAK 海口 海南 20.044 110.199 HAIKOU
DLC 大连 辽宁 38.914 121.615 DALIAN
SHE 沈阳 辽宁 41.806 123.432 SHENYANG
HRB 哈尔滨 黑龙江 45.804 126.535 HAERBIN
CGQ 长春 吉林 43.817 125.324 CHANGCHUN
TNA 济南 山东 36.651 117.120 JINAN
FOC 福州 福建 26.075 119.297 FUZHOU
KWE 贵阳 贵州 26.647 106.630 GUIYANG
NNG 南宁 广西 22.817 108.367 NANNING
KWL 桂林 广西 25.274 110.290 GUILIN
LHW 兰州 甘肃 36.061 103.834 LANZHOU
URC 乌鲁木齐 新疆 43.825 87.617 WULUMUQI
INC 银川 宁夏 38.487 106.231 YINCHUAN
XNN 西宁 青海 36.617 101.778 XINING
HET 呼和浩特 内蒙古 40.842 111.749 HUHEHAOTE
LXA 拉萨 西藏 29.650 91.141 LASA
KHN 南昌 江西 28.682 115.858 NANCHANG
HFE 合肥 安徽 31.821 117.227 HEFEI
TYN 太原 山西 37.871 112.549 TAIYUAN
SJW 石家庄 河北 38.043 114.515 SHIJIAZHUANG
NGB 宁波 浙江 29.868 121.544 NINGBO
WNZ 温州 浙江 27.994 120.699 WENZHOU
ZUH 珠海 广东 22.271 113.577 ZHUHAI
SWA:JYN 揭阳 广东 23.550 116.373 JIEYANG
LJG 丽江 云南 26.872 100.230 LIJIANG`,
  'CN 中国 港澳台': `
HKG 香港 香港 22.319 114.169 HONGKONG
MFM 澳门 澳门 22.199 113.544 Macau
TPE 台北 台湾 25.033 121.565 Taipei`,
  'TH 泰国 东南亚': `
BKK 曼谷 曼谷 13.756 100.502 Bangkok
HKT 普吉岛 普吉府 7.880 98.392 Phuket`,
  'SG 新加坡 东南亚': 'SIN 新加坡 新加坡 1.352 103.820 Singapore',
  'MY 马来西亚 东南亚': 'KUL 吉隆坡 吉隆坡 3.139 101.687 Kuala Lumpur',
  'ID 印度尼西亚 东南亚': 'DPS 巴厘岛 巴厘 -8.650 115.217 Bali',
  'PH 菲律宾 东南亚': 'MNL 马尼拉 马尼拉 14.600 120.984 Manila',
  'VN 越南 东南亚': `
SGN 胡志明市 胡志明 10.823 106.630 Ho Chi Minh City
HAN 河内 河内 21.028 105.854 Hanoi`,
  'JP 日本 东北亚': `
TYO 东京 东京都 35.676 139.650 Tokyo
OSA 大阪 大阪府 34.694 135.502 Osaka`,
  'KR 韩国 东北亚': 'SEL 首尔 首尔 37.567 126.978 Seoul',
  'MV 马尔代夫 中亚': 'MLE 马累 马累 4.175 73.509 Male',
  'AE 阿联酋 中亚': 'DXB 迪拜 迪拜 25.205 55.271 Dubai',
  'QA 卡塔尔 中亚': 'DOH 多哈 多哈 25.285 51.531 Doha',
  'TR 土耳其 欧洲': 'IST 伊斯坦布尔 伊斯坦布尔 41.008 28.978 Istanbul',
  'GB 英国 欧洲': 'LON:LOND 伦敦 英格兰 51.507 -0.128 London',
  'FR 法国 欧洲': 'PAR 巴黎 法兰西岛 48.857 2.352 Paris',
  'DE 德国 欧洲': 'FRA 法兰克福 黑森 50.111 8.682 Frankfurt',
  'NL 荷兰 欧洲': 'AMS 阿姆斯特丹 北荷兰 52.368 4.904 Amsterdam',
  'IT 意大利 欧洲': 'ROM 罗马 拉齐奥 41.903 12.496 Rome',
  'CH 瑞士 欧洲': 'ZRH 苏黎世 苏黎世 47.377 8.542 Zurich',
  'RU 俄罗斯 欧洲': 'MOW 莫斯科 莫斯科 55.756 37.617 Moscow',
  'US 美国 北美洲': `
NYC 纽约 纽约州 40.713 -74.006 New York
LAX 洛杉矶 加利福尼亚州 34.052 -118.244 Los Angeles
SFO 旧金山 加利福尼亚州 37.775 -122.419 San Francisco`,
  'CA 加拿大 北美洲': `
YVR 温哥华 不列颠哥伦比亚 49.283 -123.121 Vancouver
YTO 多伦多 安大略 43.653 -79.383 Toronto`,
  'AU 澳大利亚 大洋洲': `
SYD 悉尼 新南威尔士 -33.869 151.209 Sydney
MEL 墨尔本 维多利亚 -37.814 144.963 Melbourne`,
  'NZ 新西兰 大洋洲': 'AKL 奥克兰 奥克兰 -36.849 174.763 Auckland',
};

/** Airports whose city has another code, as after each colon. */
const otherCities = new Map(
  (
    'PEK:BJS PKX:BJS PVG:SHA TFU:CTU XIY:SIA NRT:TYO HND:TYO KIX:OSA ICN:SEL ' +
    'LHR:LON CDG:PAR FCO:ROM SVO:MOW JFK:NYC YYZ:YTO'
  )
    .split(' ')
    .map((pair) => pair.split(':') as [string, string]),
);

export interface City {
  /** The code that hotels use, such as CNCAN; flights use the IATA code. */
  Code: string;
  IATACode: string;
  Name: string;
  EName: string;
  ProviceName: string;
  CountryCode: string;
  CountryName: string;
  CountientName: string;
  /** On the mainland of China. */
  IsInternal: boolean;
  Latitude: number;
  Longitude: number;
}

export const cities: City[] = Object.entries(table).flatMap(([country, lines]) => {
  const [CountryCode = '', CountryName = '', CountientName = ''] = country.split(' ');
  return lines
    .trim()
    .split('\n')
    .map((line) => {
      const [codes = '', Name = '', ProviceName = '', latitude, longitude, ...EName] =
        line.split(' ');
      const [IATACode = '', local = IATACode] = codes.split(':');
      return {
        Code: CountryCode + local,
        IATACode,
        Name,
        EName: EName.join(' '),
        ProviceName,
        CountryCode,
        CountryName,
        CountientName,
        IsInternal: country === 'CN 中国 东南亚',
        Latitude: Number(latitude),
        Longitude: Number(longitude),
      };
    });
});

/** Finds a city by the code of hotels or of flights. */
export const findCity = (code: string) =>
  cities.find((city) => city.Code === code || city.IATACode === code);

export const cityOfAirport = (AirportCode: string) =>
  findCity(otherCities.get(AirportCode) ?? AirportCode);

export const airportsOfCity = (city: City) =>
  airports.filter(({ AirportCode }) => cityOfAirport(AirportCode) === city);

/** Kilometres between two points of the globe. */
export function distance(from: Point, to: Point) {
  const radians = (degrees: number) => (degrees * Math.PI) / 180;
  const [a, b] = [radians(from.Latitude), radians(to.Latitude)];
  const across = Math.cos(a) * Math.cos(b) * Math.cos(radians(to.Longitude - from.Longitude));
  return 6371 * Math.acos(Math.min(1, Math.sin(a) * Math.sin(b) + across));
}
type Point = Pick<City, 'Latitude' | 'Longitude'>;
