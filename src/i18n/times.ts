import dayjs, { type Dayjs } from 'dayjs';
import utc from 'dayjs/plugin/utc';

dayjs.extend(utc);

/**
 * A time as servers write it, "2027-01-30T08:30:00": the clock at the place that it is about, without a
 * zone. Here it is read as if that place were Greenwich, so that neither the zone of the phone nor its
 * summer time moves it. What stands behind the seconds doesn't count; what is no time reads as nothing.
 */
export type ServerTime = string | null | undefined;

const PARTS = /^(\d{4})[-/](\d{1,2})[-/](\d{1,2})(?:[T ]+(\d{1,2}):(\d{2})(?::(\d{2}))?)?/;

export function readTime(time: ServerTime): Dayjs | undefined {
  const parts = PARTS.exec(time ?? '');
  if (!parts) return undefined;
  const [year, month, day, hour, minute, second] = parts.slice(1).map((part) => Number(part ?? 0));
  return dayjs.utc(Date.UTC(year!, month! - 1, day, hour, minute, second));
}

/** By a pattern of `dayjs`. */
export const showTime = (time: ServerTime, pattern: string) =>
  readTime(time)?.format(pattern) ?? '';

/** A day alone has none. */
const hasClock = (time: ServerTime) => /\d:\d/.test(time ?? '');

/** 08:30 */
export const clock = (time: ServerTime) => (hasClock(time) ? showTime(time, 'HH:mm') : '');

/** 2027-01-30 */
export const dayOf = (time: ServerTime) => showTime(time, 'YYYY-MM-DD');

/** 2027-01-30 08:30; a day alone, and its midnight, stay a day. */
export const dayAndClock = (time: ServerTime) =>
  [dayOf(time), clock(time)].filter((part) => part && part !== '00:00').join(' ');

/** 2027.01.30 */
export const dottedDay = (time: ServerTime) => showTime(time, 'YYYY.MM.DD');

/** 2027.01.30 08:30, or only the day where the server told no more. */
export const dottedTime = (time: ServerTime) => `${dottedDay(time)} ${clock(time)}`.trim();

/** 周四 */
export const weekday = (time: ServerTime) => showTime(time, 'ddd');

/** 01.21(周四) */
export const shortDay = (time: ServerTime) => showTime(time, 'MM.DD(ddd)');

/** A server's day as the pickers of days take it: on the device's own calendar. */
export function pickerDay(time: ServerTime) {
  const day = dayOf(time);
  return day ? dayjs(day) : undefined;
}

/** A day that somebody has picked, as servers write it. */
export const dayText = (picked: Date | Dayjs) => dayjs(picked).format('YYYY-MM-DD');

/** Now, where the agency is and its orders are placed: China has one zone and no summer time. */
export const timeInChina = (now = Date.now()) =>
  dayjs.utc(now).add(8, 'hour').format('YYYY-MM-DDTHH:mm:ss');

/** Both at one place; begun minutes don't count. Nothing where one is missing or comes too early. */
export function minutesBetween(from: ServerTime, to: ServerTime) {
  const minutes = readTime(to)?.diff(readTime(from) ?? NaN, 'minute') ?? NaN;
  return minutes >= 0 ? minutes : undefined;
}

const DAY_MS = 86_400_000;
const dayNumber = (time: ServerTime) => Math.floor((readTime(time)?.valueOf() ?? NaN) / DAY_MS);

/** By the calendar, whatever the hours; below 0 for an earlier day. */
const daysFrom = (from: ServerTime, to: ServerTime) => dayNumber(to) - dayNumber(from);

export function nightsBetween(from: ServerTime, to: ServerTime) {
  const nights = daysFrom(from, to);
  return nights >= 0 ? nights : undefined;
}

/** The days that somebody is away, the first and the last one among them. */
export const daysBetween = (start: ServerTime, end: ServerTime) =>
  Math.abs(daysFrom(start, end)) + 1;

/** "+1" for an end on the next day, "-1" for one over the date line. */
export function dayMark(from: ServerTime, to: ServerTime) {
  const days = daysFrom(from, to);
  return days > 0 ? `+${days}` : days < 0 ? String(days) : '';
}

/** The day so many days after another, "2027-01-30"; before it for a number below 0. */
export const daysLater = (day: ServerTime, days: number) =>
  dayOf(readTime(day)?.add(days, 'day').toISOString());

/** 125 minutes are 2h5m. */
export const hoursAndMinutes = (minutes: number | undefined) =>
  minutes === undefined ? '' : `${Math.floor(minutes / 60)}h${minutes % 60}m`;

/** 2h5m from one time to another, whichever comes first. */
export const timeBetween = (one: ServerTime, other: ServerTime) =>
  hoursAndMinutes(minutesBetween(one, other) ?? minutesBetween(other, one));
