/** By the letter that numbers begin with; those of the slowest trains have none. */
export type Kind = 'G' | 'C' | 'D' | 'Z' | 'T' | 'K' | 'Y' | 'L' | 'S' | '';

/** Kilometres in an hour with all stops, and what one of them costs in the cheapest class. */
export const kinds: Record<Kind, { speed: number; yuan: number }> = {
  G: { speed: 270, yuan: 0.46 },
  C: { speed: 150, yuan: 0.46 },
  D: { speed: 175, yuan: 0.31 },
  Z: { speed: 105, yuan: 0.13 },
  T: { speed: 95, yuan: 0.13 },
  K: { speed: 75, yuan: 0.12 },
  Y: { speed: 80, yuan: 0.14 },
  L: { speed: 65, yuan: 0.11 },
  S: { speed: 60, yuan: 0.1 },
  '': { speed: 45, yuan: 0.06 },
};

/** They have seats alone, and stations of their own. */
export const isFast = (code: string) => /^[GCD]/.test(code);

/** Trips and the railway know the classes by their places here. */
export const classNames = '商务座 特等座 一等座 二等座 高级软卧 软卧 硬卧 软座 硬座 无座'.split(
  ' ',
);

type Seats = 'rz2' | 'rz1' | 'tdz' | 'swz' | 'yz' | 'wz';
export type PriceField = Seats | 'ywx' | 'rwx' | 'gwx';
export type CountField = `${Seats | 'yw' | 'rw' | 'gw'}_num`;

export interface SeatClass {
  name: string;
  price: PriceField;
  count: CountField;
  /** Of the price of the cheapest class. */
  share: number;
  /** Left out: every train of the sort has it. */
  on?: RegExp;
}

/** Without a seat; it costs what the cheapest ones do. */
export const STANDING = '无座';
const standing: SeatClass = {
  name: STANDING,
  price: 'wz',
  count: 'wz_num',
  share: 1,
  on: /[1-6]$/,
};

const fastClasses: SeatClass[] = [
  { name: '二等座', price: 'rz2', count: 'rz2_num', share: 1 },
  { name: '一等座', price: 'rz1', count: 'rz1_num', share: 1.6 },
  { name: '特等座', price: 'tdz', count: 'tdz_num', share: 1.8, on: /^G.*[1-4]$/ },
  { name: '商务座', price: 'swz', count: 'swz_num', share: 3, on: /^G/ },
  standing,
];

const slowClasses: SeatClass[] = [
  { name: '硬座', price: 'yz', count: 'yz_num', share: 1 },
  { name: '硬卧', price: 'ywx', count: 'yw_num', share: 1.75, on: /^[A-RT-Z]/ },
  { name: '软卧', price: 'rwx', count: 'rw_num', share: 2.7, on: /^[ZTKY]/ },
  { name: '高级软卧', price: 'gwx', count: 'gw_num', share: 5, on: /^Z/ },
  standing,
];

export const classesOf = (code: string) =>
  (isFast(code) ? fastClasses : slowClasses).filter(({ on }) => !on || on.test(code));

/** The railway knows no coins below half a yuan. */
const toHalves = (amount: number) => Math.round(amount * 2) / 2;

export const priceIn = ({ share }: SeatClass, fare: number) => toHalves(fare * share);

/** Long ways cost less for each kilometre. */
export function fareFor(kind: Kind, kilometres: number) {
  const [near, far] = [Math.min(kilometres, 1000), Math.max(0, kilometres - 1000)];
  return Math.max(2, toHalves(kinds[kind].yuan * (near + far * 0.65)));
}
