import dayjs from 'dayjs';
import { refuse } from './refusal';

/** Dates of demo data are told from today, so that a trip of next week is always next week's. */
export const day = (days: number) => dayjs().add(days, 'day').format('YYYY-MM-DD');
/** `moment(-1, '09:30')`: yesterday at half past nine, as servers write it. */
export const moment = (days: number, time: string) => `${day(days)}T${time}:00`;
/** As people say it: 3月5日. */
export const spokenDay = (date: string, days = 0) => dayjs(date).add(days, 'day').format('M月D日');

/** How many days a journey takes; the first and the last one count. */
export function daysBetween(start: string, end: string) {
  const days = dayjs(end.slice(0, 10)).diff(start.slice(0, 10), 'day') + 1;
  return days > 0 ? days : refuse('结束日期不能早于开始日期');
}
