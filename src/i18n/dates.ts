import dayjs from 'dayjs';
import zh from 'dayjs/locale/zh-cn';

/** Years, quarters, months, weeks, days, hours, minutes, seconds, milliseconds. */
export type Interval = 'y' | 'q' | 'm' | 'w' | 'd' | 'h' | 'n' | 's' | 'ms';

const SECOND_MS = 1000;
const MINUTE_MS = 60 * SECOND_MS;
const HOUR_MS = 60 * MINUTE_MS;
const DAY_MS = 24 * HOUR_MS;

/** What a field cannot hold runs over into the larger ones: 31 January and a month is in March. */
const moves: Record<Interval, (date: Date, count: number) => number> = {
  y: (date, count) => date.setFullYear(date.getFullYear() + count),
  q: (date, count) => date.setMonth(date.getMonth() + 3 * count),
  m: (date, count) => date.setMonth(date.getMonth() + count),
  w: (date, count) => date.setDate(date.getDate() + 7 * count),
  d: (date, count) => date.setDate(date.getDate() + count),
  h: (date, count) => date.setHours(date.getHours() + count),
  n: (date, count) => date.setMinutes(date.getMinutes() + count),
  s: (date, count) => date.setSeconds(date.getSeconds() + count),
  ms: (date, count) => date.setMilliseconds(date.getMilliseconds() + count),
};

/** Numbers the units: months and longer ones by the local calendar, shorter ones by UTC. */
const numbers: Record<Interval, (date: Date) => number> = {
  y: (date) => date.getFullYear(),
  q: (date) => 4 * date.getFullYear() + Math.floor(date.getMonth() / 3),
  m: (date) => 12 * date.getFullYear() + date.getMonth(),
  // Weeks begin on Sunday, and the count of milliseconds on a Thursday.
  w: (date) => Math.floor((date.getTime() + 4 * DAY_MS) / (7 * DAY_MS)),
  d: (date) => Math.floor(date.getTime() / DAY_MS),
  h: (date) => Math.floor(date.getTime() / HOUR_MS),
  n: (date) => Math.floor(date.getTime() / MINUTE_MS),
  s: (date) => Math.floor(date.getTime() / SECOND_MS),
  ms: (date) => date.getTime(),
};

/** Answers a new date; the given one stays as it is. */
export function dateAdd(date: Date, interval: Interval, count: number) {
  const moved = new Date(date);
  moves[interval](moved, count);
  return moved;
}

export const addYear = (date: Date, count: number) => dateAdd(date, 'y', count);
export const addMonth = (date: Date, count: number) => dateAdd(date, 'm', count);
export const addDay = (date: Date, count: number) => dateAdd(date, 'd', count);

/**
 * How many boundaries of the unit lie between a date and another; negative when that is earlier, and
 * nothing for a unit that does not exist.
 */
export function dateDiff(date: Date, interval: Interval, other: Date) {
  const numberOf = numbers[interval];
  return numberOf && numberOf(other) - numberOf(date);
}

export const maxDayOfDate = (date: Date) => dayjs(date).daysInMonth();

/** The local midnight at which the day began. */
export const getDatePart = (date: Date) => dayjs(date).startOf('day').toDate();

export const equals = (date: Date, other?: Date | null) => other?.getTime() === date.getTime();

const padded = (value: number, width = 2) => String(value).padStart(width, '0');
const halfOfDay = (date: Date) => (date.getHours() < 12 ? '上午' : '下午');

const { weekdays, weekdaysShort, months, monthsShort } = zh as Required<typeof zh>;

const tokens: Record<string, (date: Date) => string | number | undefined> = {
  d: (date) => date.getDate(),
  dd: (date) => padded(date.getDate()),
  ddd: (date) => weekdaysShort[date.getDay()],
  dddd: (date) => weekdays[date.getDay()],
  M: (date) => date.getMonth() + 1,
  MM: (date) => padded(date.getMonth() + 1),
  MMM: (date) => monthsShort[date.getMonth()],
  MMMM: (date) => months[date.getMonth()],
  yy: (date) => String(date.getFullYear()).slice(2),
  yyyy: (date) => date.getFullYear(),
  h: (date) => date.getHours() % 12,
  hh: (date) => padded(date.getHours() % 12),
  H: (date) => date.getHours(),
  HH: (date) => padded(date.getHours()),
  m: (date) => date.getMinutes(),
  mm: (date) => padded(date.getMinutes()),
  s: (date) => date.getSeconds(),
  ss: (date) => padded(date.getSeconds()),
  l: (date) => padded(date.getMilliseconds(), 3),
  L: (date) => {
    const ms = date.getMilliseconds();
    return padded(ms > 99 ? Math.round(ms / 10) : ms);
  },
  tt: halfOfDay,
  TT: halfOfDay,
  Z: () => 'GMT',
};

const TOKEN = /"[^"]*"|'[^']*'|d{1,4}|m{1,4}|yy(?:yy)?|([hmst])\1?|[lz]/gi;

/** The local time by a pattern, in which a text in quotes stands for itself. */
export const dateToString = (date: Date, pattern = 'yyyy-MM-dd HH:mm:ss') =>
  pattern.replace(TOKEN, (token) => String(tokens[token]?.(date) ?? token.slice(1, -1)));
