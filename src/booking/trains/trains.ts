import { dayMark, readTime } from '@/i18n/times';

type SeatCount = `${'rz2' | 'rz1' | 'tdz' | 'swz' | 'yz' | 'yw' | 'rw' | 'gw' | 'wz'}_num`;
export type SeatPrice = 'rz2' | 'rz1' | 'tdz' | 'swz' | 'yz' | 'ywx' | 'rwx' | 'gwx' | 'wz';

/** A train between two stations: "-" as the tickets left in a class, or as its price, means no booking. */
export interface TrainRecord extends Record<SeatCount | SeatPrice, string> {
  train_code: string;
  from_station: string;
  arrive_station: string;
  /** 08:05, as clocks in China have it. */
  from_time: string;
  arrive_time: string;
  /** In minutes. */
  cost_time: number;
}

/** One of a train's stops. */
export interface TrainStopStation {
  stationno: string;
  name: string;
  /** When it arrives there: the server names its two times the other way round. */
  starttime: string;
  arrtime: string;
  /** In minutes, or a text where the line begins or ends. */
  interval: string;
}

/** A class of seats on a train. */
export interface SeatClassRow {
  /** 二等座 */
  type: string;
  /** The tickets left. */
  num: string;
  /** Of one ticket, in yuan. */
  price: string;
  /** Where the train's record has its price; the map of its seats goes by that. */
  code: SeatPrice;
}

type Entry = readonly [type: string, num: SeatCount, price: SeatPrice];

const standing: Entry = ['无座', 'wz_num', 'wz'];

const fastClasses: readonly Entry[] = [
  ['二等座', 'rz2_num', 'rz2'],
  ['一等座', 'rz1_num', 'rz1'],
  ['特等座', 'tdz_num', 'tdz'],
  ['商务座', 'swz_num', 'swz'],
  standing,
];
const slowClasses: readonly Entry[] = [
  ['硬座', 'yz_num', 'yz'],
  ['硬卧', 'yw_num', 'ywx'],
  ['软卧', 'rw_num', 'rwx'],
  ['高级软卧', 'gw_num', 'gwx'],
  standing,
];

/** G, C and D are high speed and multiple units. */
const classesOf = ({ train_code }: TrainRecord) =>
  /^[GDC]/.test(train_code) ? fastClasses : slowClasses;

/** What has no price can't be sold. */
export const canBook = ({ num, price }: SeatClassRow) => num !== '-' && Number(price) > 0;

/** The four classes that trains of its kind have, and a place to stand where there is one. */
export const seatClasses = (train: TrainRecord): SeatClassRow[] =>
  classesOf(train)
    .map(([type, num, code]) => ({ type, num: train[num], price: train[code], code }))
    .filter((one) => one.code !== 'wz' || canBook(one));

/** Those of its seats: whoever stands is not counted in lists. */
export const seatedClasses = (train: TrainRecord) =>
  seatClasses(train).filter(({ code }) => code !== 'wz');

/** Of the cheapest ticket that is left. Lists ask for that of each train before they show any. */
export function lowestPrice(train: TrainRecord) {
  let lowest = Infinity;
  for (const [, num, code] of classesOf(train)) {
    const price = Number(train[num]) > 0 ? Number(train[code]) : 0;
    if (price > 0 && price < lowest) lowest = price;
  }
  return lowest === Infinity ? undefined : lowest;
}

export const isFull = (train: TrainRecord) => lowestPrice(train) === undefined;

type Times = Pick<TrainRecord, 'from_time' | 'cost_time'>;

/** When it leaves on a day, "2027-01-21T08:05:00", as servers write times. */
export const departureOf = (day: string, { from_time }: Times) => `${day}T${from_time}:00`;

export const arrivalOf = (day: string, train: Times) =>
  readTime(departureOf(day, train))?.add(train.cost_time, 'minute').format('YYYY-MM-DDTHH:mm:ss') ??
  '';

/** "+1" for a train that arrives on the day after its departure. */
export const daysUnderway = (day: string, train: Times) =>
  dayMark(departureOf(day, train), arrivalOf(day, train));
