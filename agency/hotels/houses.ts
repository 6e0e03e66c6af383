import { chance } from '../flights/chance';
import type { City } from '../data/cities';

/** How a house looks from outside; `make.ts` draws them. */
export type Looks = 'tower' | 'grand' | 'resort' | 'inn' | 'urban' | 'lodge';

type House = [
  name: string,
  latin: string,
  stars: number,
  /** Of the cheapest room, on a weekday in a large city. */
  price: number,
  looks: Looks,
  /** Where it belongs to a chain. */
  brand?: [id: number, latin: string],
];

/** In the order in which cities have them. The first seven stand in every city. */
const houses: House[] = [
  ['云庭大酒店', 'Yunting Grand Hotel', 5, 980, 'grand', [11, 'Yunting']],
  ['锦溪国际酒店', 'Jinxi International Hotel', 5, 760, 'tower', [12, 'Jinxi']],
  ['悦行商务酒店', 'Yuexing Business Hotel', 4, 460, 'urban', [13, 'Yuexing']],
  ['青禾精选酒店', 'Qinghe Select Hotel', 3, 320, 'urban', [14, 'Qinghe']],
  ['途安快捷酒店', "Tu'an Express Inn", 2, 199, 'urban', [15, "Tu'an"]],
  ['望舒酒店', 'Wangshu Hotel', 4, 560, 'tower', [16, 'Wangshu']],
  ['听雨轩庭院酒店', 'Tingyu Courtyard Hotel', 4, 688, 'inn'],
  ['拾光公寓酒店', 'Shiguang Residence', 3, 388, 'urban', [17, 'Shiguang']],
  ['麦田青年旅舍', 'Maitian Hostel', 2, 128, 'urban', [18, 'Maitian']],
  ['澜岸度假酒店', "Lan'an Resort", 5, 1180, 'resort', [19, "Lan'an"]],
  ['鹿鸣居酒店', 'Luming Lodge', 3, 420, 'lodge'],
  ['公园酒店', 'Park Hotel', 4, 520, 'grand'],
  ['会展酒店', 'Convention Hotel', 4, 590, 'tower'],
  ['老街客栈', 'Old Street Inn', 3, 260, 'inn'],
  ['钟楼酒店', 'Clock Tower Hotel', 4, 640, 'grand'],
  ['站前宾馆', 'Station Guest House', 2, 168, 'urban'],
  ['画廊酒店', 'Gallery Hotel', 5, 890, 'tower'],
  ['植物园酒店', 'Botanic Garden Hotel', 4, 720, 'grand'],
  ['河畔公寓', 'Riverside Apartments', 3, 350, 'urban'],
  ['大学宾馆', 'University Guest House', 3, 240, 'urban'],
];
const chains = houses.filter(([, , , , , brand]) => brand);

export const FULL_HOUSE = houses.findIndex(([name]) => name === '望舒酒店');
export const HOUSE_WITH_TROUBLE = houses.findIndex(([name]) => name === '悦行商务酒店');
/** Its supplier's text has a script in it. */
export const HOUSE_WITH_SCRIPT = houses.findIndex(([name]) => name === '听雨轩庭院酒店');
export const HOUSE_WITHOUT_PICTURES = houses.findIndex(([name]) => name === '站前宾馆');

const streets = {
  china: `
人民路|Renmin Road
滨江大道|Binjiang Avenue
会展路|Huizhan Road
中山路|Zhongshan Road
站前路|Zhanqian Road
文化路|Wenhua Road
湖滨路|Hubin Road
和平路|Heping Road
解放路|Jiefang Road
花园路|Huayuan Road
新华街|Xinhua Street
迎宾大道|Yingbin Avenue
东风路|Dongfeng Road
学府街|Xuefu Street
长江路|Changjiang Road
建设路|Jianshe Road
府前街|Fuqian Street`,
  abroad: `
中央大道|Central Avenue
河滨路|Riverside Road
市场街|Market Street
花园街|Garden Street
车站街|Station Street
教堂街|Church Street
公园路|Park Road
港湾路|Harbour Road
大学街|University Street
剧院街|Theatre Street
桥头街|Bridge Street
博物馆路|Museum Road
磨坊街|Mill Street
城门街|Gate Street
喷泉街|Fountain Street
南大街|South Street
北大街|North Street`,
};

const read = (lines: string) =>
  lines
    .trim()
    .split('\n')
    .map((line) => line.split('|') as [name: string, latin: string]);
const streetsOf = { china: read(streets.china), abroad: read(streets.abroad) };

export function streetOf({ CountryCode }: City, index: number) {
  const names = streetsOf[CountryCode === 'CN' ? 'china' : 'abroad'];
  return names[index % names.length]!;
}

/** By its place among the best known ones. */
export const isLarge = (rank: number) => rank < 160;

/** How many hotels a city has. */
export const houseCount = ({ Code }: City, rank: number) =>
  isLarge(rank) ? 42 + chance(Code, 16) : 7 + chance(Code, 6);

export const isBranch = (index: number) => index >= houses.length;

/** The house at a place of the city's list; behind the others come branches of the chains. */
export function houseAt(city: City, index: number) {
  const [name, latin, Star, price, looks, brand] =
    houses[index] ?? chains[(index - houses.length) % chains.length]!;
  const [street, latinStreet] = streetOf(city, index);
  return {
    HotelName: city.Name + name + (isBranch(index) ? `（${street}店）` : ''),
    HotelEName: `${latinName(city)} ${latin}${isBranch(index) ? `, ${latinStreet}` : ''}`,
    Star,
    price,
    looks,
    brand: brand && { ID: brand[0], EName: brand[1] },
  };
}

/** The tables write cities of China in capitals. */
const latinName = ({ EName }: City) =>
  EName === EName.toUpperCase() ? EName.charAt(0) + EName.slice(1).toLowerCase() : EName;
