import dayjs, { type ConfigType, type Dayjs } from 'dayjs';
// Chat times are Chinese in every display language.
import 'dayjs/locale/zh-cn';

type Key = string | number | null | undefined;

const MONDAY = 1;

function calendarOf(now: Dayjs) {
  const yesterday = now.subtract(1, 'day');
  const monday = yesterday.day(MONDAY);
  return { now, yesterday, monday, nextMonday: monday.add(7, 'day') };
}

let today: ReturnType<typeof calendarOf> | undefined;

/** What chat times are named by: yesterday, and the week that yesterday belongs to. */
function calendar() {
  const now = new Date();
  if (today?.now.toDate().toDateString() !== now.toDateString()) today = calendarOf(dayjs(now));
  return today!;
}

const read = (time: ConfigType) => (time ? dayjs(time).locale('zh-cn') : undefined);

/** The time above a group of chats. */
function formatChatTime(value?: ConfigType): string {
  const time = read(value);
  if (!time?.isValid()) return '';
  const { now, yesterday, monday, nextMonday } = calendar();
  if (time.isSame(now, 'day')) return time.format('H:mm');
  if (time.isSame(yesterday, 'day')) return time.format('昨天 H:mm');
  if (isWithin(time, monday, nextMonday)) return time.format('ddd H:mm');
  return time.format('M月D日 H:mm');
}

/** The time in a row of the conversation list, where there is little room. */
function formatChatTimeSimple(value?: ConfigType): string {
  const time = read(value);
  if (!time?.isValid()) return '';
  const { now, yesterday, monday, nextMonday } = calendar();
  if (time.isSame(now, 'day')) return time.format('H:mm');
  if (time.isSame(yesterday, 'day')) return '昨天';
  if (isWithin(time, monday, nextMonday)) return time.format('ddd');
  const nearest = time.isBefore(monday) ? monday : nextMonday;
  return time.format(time.isSame(nearest, 'year') ? 'M月D日' : 'YYYY-MM-DD');
}

const isWithin = (time: Dayjs, from: Dayjs, to: Dayjs) => !time.isBefore(from) && time.isBefore(to);

/** Only the width is bounded. */
const calcImageSize = (width: number, height: number, maxWidth = 200) =>
  width <= maxWidth ? { width, height } : { width: maxWidth, height: (height * maxWidth) / width };

const distinct = <Entry>(list: readonly Entry[]) => [...new Set(list)];

const isNullOrWhiteSpace = (text?: string | null) => !text?.trim();

let collator: Intl.Collator | undefined;
const orders = new Map<number, number>();
const isChinese = (code: number) => code >= 0x4e00 && code <= 0x9fa5;

function compareCodes(a: number, b: number) {
  if (a === b) return 0;
  if (isChinese(a) !== isChinese(b)) return isChinese(a) ? 1 : -1;
  // Names share few characters, and a phone's engine asks the system for each comparison.
  const pair = a * 0x10000 + b;
  let order = orders.get(pair);
  if (order === undefined) {
    collator ??= new Intl.Collator('zh-CN');
    order = collator.compare(String.fromCharCode(a), String.fromCharCode(b));
    orders.set(pair, order);
  }
  return order;
}

/** Orders names by their characters: Chinese ones last, by sound. What is missing comes first. */
function compareFn(a: Key, b: Key): number {
  if (a == null || b == null) return a == b ? 0 : a == null ? -1 : 1;
  if (typeof a === 'number' && typeof b === 'number') return a - b;
  const [left, right] = [String(a), String(b)];
  if (left === right) return 0;
  for (let position = 0; position < left.length; position++) {
    if (position >= right.length) return 1;
    const order = compareCodes(left.charCodeAt(position), right.charCodeAt(position));
    if (order) return order;
  }
  // Texts of one length get here when they differ in what has no place in the alphabet.
  return left.length < right.length || left < right ? -1 : 1;
}

const createCompare =
  <Item>(keyOf: (item: Item) => Key, ascending = true) =>
  (a: Item, b: Item) =>
    ascending ? compareFn(keyOf(a), keyOf(b)) : -compareFn(keyOf(a), keyOf(b));

let keys = 0;
const generateUniqueKey = () => String(keys++);

export const IMUtils = {
  formatChatTime,
  formatChatTimeSimple,
  calcImageSize,
  distinct,
  isNullOrWhiteSpace,
  compareFn,
  createCompare,
  generateUniqueKey,
};
