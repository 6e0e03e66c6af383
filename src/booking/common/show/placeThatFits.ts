import { TEXT } from '@/components/theme';

const SIZE = TEXT.note.fontSize;

/** Chinese characters are as wide as they are high, all others little more than half of it. */
const widthOf = (text: string) =>
  Array.from(text).reduce((width, one) => width + (one > '\u2e80' ? SIZE : SIZE * 0.6), 0);

/** "北京首都" for "北京首都国际机场" where the whole name has no room: "北京首都国…" would say less. */
export const placeThatFits = (place: string, room: number) =>
  widthOf(place) <= room ? place : place.replace(/(国际)?机场$/, '');
