import dayjs from 'dayjs';

export const showTime = (time: string | undefined, pattern: string) =>
  time ? dayjs(time).format(pattern) : '';

/** Both are local times of one place, at which no clock is put forward or back on the way. */
const minutesOf = (time: string) =>
  Date.parse(`${dayjs(time).format('YYYY-MM-DDTHH:mm:ss')}Z`) / 60_000;

/** From one time to a later one; nothing where one is missing or they stand the wrong way round. */
export function minutesBetween(from?: string, to?: string) {
  const minutes = from && to ? Math.floor(minutesOf(to) - minutesOf(from)) : -1;
  return minutes < 0 ? undefined : minutes;
}

/** Nights between two days, whatever the hours. */
export function nightsBetween(from?: string, to?: string) {
  const minutes = minutesBetween(from?.slice(0, 10), to?.slice(0, 10));
  return minutes === undefined ? undefined : minutes / (24 * 60);
}

/** 125 minutes are 2h5m. */
export const hoursAndMinutes = (minutes: number | undefined) =>
  minutes === undefined ? '' : `${Math.floor(minutes / 60)}h${minutes % 60}m`;
