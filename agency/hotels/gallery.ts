import type { City } from '../data/cities';
import { HOUSE_WITHOUT_PICTURES, type Looks } from './houses';

/** The pictures that `make.ts` has drawn of each kind of house. */
const fronts: Record<Looks, number[]> = {
  tower: [2, 1, 3],
  grand: [4, 5],
  resort: [6, 7],
  inn: [9, 8],
  urban: [12, 10, 11],
  lodge: [14, 13],
};

/** What one sees from the windows, and the pictures that show it. */
const outlooks = {
  city: 'lobby-2 king-1 twin-4 family-1 suite-3 bath-1 breakfast-3 pool-2 view-3',
  night: 'lobby-4 king-2 twin-2 family-2 suite-1 bath-1 breakfast-3 pool-2 view-3',
  garden: 'lobby-1 king-4 twin-1 family-1 suite-3 bath-2 breakfast-2 pool-3 view-3',
  sea: 'lobby-3 king-3 twin-3 family-2 suite-1 bath-3 breakfast-1 pool-1 view-1',
  peaks: 'lobby-1 king-5 twin-1 family-1 suite-2 bath-2 breakfast-2 pool-3 view-2',
};

const atSea =
  `三亚 海口 厦门 青岛 大连 珠海 北海 舟山 普吉岛 巴厘岛 芭堤雅 苏梅岛 甲米 长滩岛 宿务 岘港 芽庄
富国岛 马累 塞班岛 关岛 檀香山 冲绳 济州岛 尼斯 凯恩斯 黄金海岸 亚庇 毛里求斯 坎昆 迈阿密 兰卡威`.split(
    /\s/,
  );
const belowPeaks =
  `丽江 大理 香格里拉 九寨沟 黄山 张家界 拉萨 林芝 长白山 武夷山 稻城 因特拉肯 采尔马特 霞慕尼 班夫
因斯布鲁克 萨尔茨堡 皇后镇 卢塞恩 加德满都 箱根`.split(/\s/);

/** Resorts stand by the sea and lodges below mountains, and in such places other houses look like them. */
export function looksIn({ Name, CountryCode }: City, looks: Looks, index: number): Looks {
  if (atSea.includes(Name)) return index % 2 || looks === 'lodge' ? 'resort' : looks;
  if (belowPeaks.includes(Name)) return index % 2 || looks === 'resort' ? 'lodge' : looks;
  if (looks === 'resort' || looks === 'lodge') return 'grand';
  return looks === 'inn' && CountryCode !== 'CN' ? 'urban' : looks;
}

function outlookOf(looks: Looks, index: number): keyof typeof outlooks {
  if (looks === 'resort') return 'sea';
  if (looks === 'lodge') return 'peaks';
  if (looks === 'tower' || looks === 'urban') return index % 2 ? 'night' : 'city';
  return 'garden';
}

const fileOf = (picture: string) => `${picture}.jpg`;

/** The pictures of a house: from the street, or of its best side, then what is inside. */
export function picturesOf(looks: Looks, index: number, sameBefore: number) {
  if (index === HOUSE_WITHOUT_PICTURES) return [];
  const front = `front-${fronts[looks][sameBefore % fronts[looks].length]}`;
  const inside = outlooks[outlookOf(looks, index)].split(' ');
  const best = inside.filter((one) => /lobby|pool|view|king/.test(one));
  // So that a list doesn't show houses alone.
  const first = index % 6 === 5 ? [best[index % best.length]!] : [];
  return [...new Set([...first, front, ...inside])].map(fileOf);
}

/** The pictures of a room: itself, its bath, and what one sees from it. */
export const roomPictures = (looks: Looks, index: number, kind: string) => {
  const inside = outlooks[outlookOf(looks, index)].split(' ');
  return inside.filter((one) => [kind, 'bath', 'view'].includes(one.split('-')[0]!)).map(fileOf);
};
