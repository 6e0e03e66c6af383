import type { City } from '../data/cities';
import { chinaTime, day, dayOf, isoTime } from '../dates';
import { chance } from '../flights/chance';
import type { Product } from '../orders/submittedOrder';
import {
  classesOf,
  priceIn,
  STANDING,
  type CountField,
  type PriceField,
  type SeatClass,
} from './kinds';
import { railCity } from './stations';
import { trainsBetween, type Train } from './timetable';

/** Tickets are sold so many days ahead. */
const PRESALE_DAYS = 31;

const NONE = '-';

/** A train with what is left of it, as people are offered it; "-" stands for what it doesn't have. */
export type TrainRecord = Record<CountField | PriceField, string> & {
  train_code: string;
  from_station: string;
  arrive_station: string;
  from_time: string;
  arrive_time: string;
  /** In minutes. */
  cost_time: number;
};

const isWeekend = (date: string) => [0, 6].includes(chinaTime(date).day());

/** As it runs on a day. */
function onDay(train: Train, date: string) {
  const later = isWeekend(date) ? train.laterAtWeekends : 0;
  const departure = isoTime(`${date}T${train.start}:00`, later);
  return { ...train, departure, arrival: isoTime(departure, train.minutes) };
}
type DatedTrain = ReturnType<typeof onDay>;

/** Those that somebody can still buy a ticket for. */
export function trainsOn(from: City, to: City, date: string, count?: number) {
  if (date > day(PRESALE_DAYS)) return [];
  const now = isoTime();
  return trainsBetween(from, to, count)
    .filter(({ isOnlyAtWeekends }) => !isOnlyAtWeekends || isWeekend(date))
    .map((train) => onDay(train, date))
    .filter(({ departure }) => departure > now)
    .toSorted((a, b) => a.departure.localeCompare(b.departure));
}

type Asked = NonNullable<Product['TrainDetails']>[number];

/** The train of an order as it runs on that day, also when it has left. */
export function findTrain({ TrainNr, DepartureCity, ArrivalCity, DepartureDate }: Asked) {
  const train = trainsBetween(railCity(DepartureCity), railCity(ArrivalCity)).find(
    ({ code }) => code === TrainNr,
  );
  return train && onDay(train, dayOf(DepartureDate));
}

/** Those that most people want: the cheapest ones on which somebody sits. */
const isUsual = ({ name, share }: SeatClass) => share === 1 && name !== STANDING;

/** How many tickets of a class are left; enough for everybody, unless the train has trouble. */
export function seatsLeft({ code, departure, fate }: DatedTrain, seats: SeatClass) {
  const { name, share } = seats;
  if (fate === 'full' || (fate === 'cheapestGone' && share === 1)) return 0;
  if (isUsual(seats) && fate === 'twoLeft') return 2;
  if (isUsual(seats) && fate === 'lastGoes') return 1;
  // Dear classes are small, and on some trains sold out.
  if (share > 2 && chance(code + name, 6) === 0) return 0;
  return 8 + chance(code + name + departure, Math.round(200 / share ** 2));
}

/** Somebody else will have been faster. */
export const isLastGone = ({ fate }: DatedTrain, seats: SeatClass) =>
  fate === 'lastGoes' && isUsual(seats);

/** Whether an order for so many seats will fail. */
export function lacksSeats(train: DatedTrain, name: string, travellers: number) {
  const seats = classesOf(train.code).find((one) => one.name === name);
  return !seats || isLastGone(train, seats) || seatsLeft(train, seats) < travellers;
}

const nothing: Record<CountField | PriceField, string> = {
  rz2_num: NONE,
  rz1_num: NONE,
  tdz_num: NONE,
  swz_num: NONE,
  yz_num: NONE,
  yw_num: NONE,
  rw_num: NONE,
  gw_num: NONE,
  wz_num: NONE,
  rz2: NONE,
  rz1: NONE,
  tdz: NONE,
  swz: NONE,
  yz: NONE,
  ywx: NONE,
  rwx: NONE,
  gwx: NONE,
  wz: NONE,
};

export function trainRecord(train: DatedTrain): TrainRecord {
  const classes = train.fate === 'cancelled' ? [] : classesOf(train.code);
  const sold = classes.flatMap((one) => [
    [one.count, String(seatsLeft(train, one))],
    [one.price, String(priceIn(one, train.fare))],
  ]);
  return {
    ...nothing,
    ...(Object.fromEntries(sold) as Partial<typeof nothing>),
    train_code: train.code,
    from_station: train.from,
    arrive_station: train.to,
    from_time: train.departure.slice(11, 16),
    arrive_time: train.arrival.slice(11, 16),
    cost_time: train.minutes,
  };
}
