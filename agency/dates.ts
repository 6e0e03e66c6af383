import dayjs, { type Dayjs } from 'dayjs';
import utc from 'dayjs/plugin/utc';
import { refuse } from './refusal';

dayjs.extend(utc);

/** The agency writes the time of China, wherever it runs: one zone, and no summer time. */
const AHEAD_OF_UTC = 8;

export const hasZone = (time: string) => /:\d\d\S*(Z|[+-]\d\d:?\d\d)$/i.test(time);

/** Milliseconds, or a text: one that names its zone is a moment, any other is China's time already. */
type Time = number | string;

/**
 * What clocks in China show, to count with and to write. It is held as if China were Greenwich, so that
 * neither the zone of the machine nor its summer time moves it.
 */
export const chinaTime = (time: Time = Date.now()): Dayjs =>
  typeof time === 'number' || hasZone(time)
    ? dayjs.utc(time).add(AHEAD_OF_UTC, 'hour')
    : dayjs.utc(time);

/** As servers write it, so many minutes later: 2027-01-05T10:00:00. */
export const isoTime = (time?: Time, later = 0) =>
  chinaTime(time).add(later, 'minute').format('YYYY-MM-DDTHH:mm:ss');
/** 2027-01-05, so many days later. */
export const dayOf = (time?: Time, later = 0) =>
  chinaTime(time).add(later, 'day').format('YYYY-MM-DD');
/** As people say it: 3月5日. */
export const spokenDay = (time?: Time, later = 0) =>
  chinaTime(time).add(later, 'day').format('M月D日');
/** With its zone, as messaging tells times: 2027-01-05T02:00:00.000Z. */
export const zonedTime = (time?: Time) =>
  chinaTime(time).subtract(AHEAD_OF_UTC, 'hour').toISOString();

/** Dates of demo data are told from today, so that a trip of next week is always next week's. */
export const day = (days: number) => dayOf(Date.now(), days);
/** `moment(-1, '09:30')`: yesterday at half past nine. */
export const moment = (days: number, time: string) => `${day(days)}T${time}:00`;

/** The same for what has happened already: before that hour of today, it has happened just now. */
export const happened = (days: number, time: string) => byNow(moment(days, time));

export function byNow(time: string) {
  const now = isoTime();
  return time < now ? time : now;
}

/** By the calendar, whatever the hours; below 0 for an earlier day. */
export const daysFrom = (start: Time, end: Time) =>
  chinaTime(dayOf(end)).diff(chinaTime(dayOf(start)), 'day');

/** How many days a journey takes; the first and the last one count. */
export function daysBetween(start: string, end: string) {
  const days = daysFrom(start, end) + 1;
  return days > 0 ? days : refuse('结束日期不能早于开始日期');
}
