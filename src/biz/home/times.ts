import dayjs from 'dayjs';
import { useEffect, useState } from 'react';
import { locale } from '@/i18n/locale';
import { clock, dottedDay } from '../trips/journeys';

const MINUTE_MS = 60_000;

/** How long it is between two times, whichever comes first; seconds don't count. */
export function getTimeLength(one: dayjs.ConfigType, other: dayjs.ConfigType) {
  const [from, to] = [one, other].map((time) => dayjs(time).startOf('minute').valueOf());
  const total = Math.abs(from! - to!) / MINUTE_MS;
  const parts = [
    [Math.floor(total / 60 / 24), locale.day],
    [Math.floor(total / 60) % 24, locale.hour],
    [total % 60, locale.minute],
  ] as const;
  const text = parts.map(([count, unit]) => (count ? count + unit : '')).join('');
  return text || `0${locale.minute}`;
}

/** 2027.01.30 08:00, or only the day where the server told no more. */
export const dottedTime = (time: string) => `${dottedDay(time)} ${clock(time)}`.trim();

/** People leave the page open: what it tells of waiting and leaving goes on. */
export function useNow() {
  const [now, setNow] = useState(Date.now);
  useEffect(() => {
    const timer = setInterval(() => setNow(Date.now()), MINUTE_MS / 2);
    return () => clearInterval(timer);
  }, []);
  return now;
}
