// Apart from the other times, which come with the first screen: this one brings all texts along.
import { locale } from './locale';
import { readTime, type ServerTime } from './times';

/** 1天2小时5分钟: how long it is between two times, whichever comes first; seconds don't count. */
export function getTimeLength(one: ServerTime, other: ServerTime, none = `0${locale.minute}`) {
  const [from, to] = [one, other].map((time) => readTime(time)?.startOf('minute'));
  const total = Math.abs(to?.diff(from ?? NaN, 'minute') || 0);
  const parts = [
    [Math.floor(total / 60 / 24), locale.day],
    [Math.floor(total / 60) % 24, locale.hour],
    [total % 60, locale.minute],
  ] as const;
  const text = parts.map(([count, unit]) => (count ? count + unit : '')).join('');
  return text || none;
}
