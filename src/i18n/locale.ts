import dayjs from 'dayjs';
import 'dayjs/locale/zh-cn';
import { display } from '@/platform/display';
import { setComponentTexts } from './componentTexts';
import { observableTexts } from './observableTexts';
import { localeTables } from './tables';

const {
  home,
  account,
  shared,
  travelapplicate,
  common,
  flights,
  booking,
  passengers,
  components,
  hotels,
  trainChange,
  trains,
  coupons,
  papers,
  orderForm,
  orders,
} = localeTables;

export type Language = 'ZH' | 'EN';

export const zh_CN = Object.freeze({
  lang: 'ZH' as Language,
  ...home.zh_CN,
  ...account.zh_CN,
  ...shared.zh_CN,
  ...travelapplicate.zh_CN,
  ...common.zh_CN,
  ...flights.zh_CN,
  ...booking.zh_CN,
  ...passengers.zh_CN,
  ...components.zh_CN,
  ...hotels.zh_CN,
  ...trainChange.zh_CN,
  ...trains.zh_CN,
  ...coupons.zh_CN,
  ...papers.zh_CN,
  ...orderForm.zh_CN,
  ...orders.zh_CN,
});

export const en_US = Object.freeze({
  lang: 'EN' as Language,
  ...home.en_US,
  ...account.en_US,
  ...shared.en_US,
  ...travelapplicate.en_US,
  ...common.en_US,
  ...flights.en_US,
  ...booking.en_US,
  ...passengers.en_US,
  ...components.en_US,
  ...hotels.en_US,
  ...trainChange.en_US,
  ...trains.en_US,
  ...coupons.en_US,
  ...papers.en_US,
  ...orderForm.en_US,
  ...orders.en_US,
});

export type Locale = typeof zh_CN;
export type TextKey = Exclude<keyof Locale, 'lang'>;
export type LanguageTable = typeof zh_CN | typeof en_US;

const current = observableTexts(zh_CN);
dayjs.locale('zh-cn');

/** The texts of the current language: one object for good, whose fields change with the language. */
export const locale = current.texts;

export function setLocale(table: LanguageTable) {
  current.merge(table);
  setComponentTexts(table);
  display.confirm = table.confirm;
  dayjs.locale(table.lang === 'EN' ? 'en' : 'zh-cn');
}

/** Servers send some names, such as cabins, in Chinese only. English ones end in a blank. */
export function translate(word: string): string {
  if (locale.lang !== 'EN') return word;
  const key = Object.keys(zh_CN).find((name) => zh_CN[name as TextKey] === word);
  const text = key && (en_US as Partial<Locale>)[key as TextKey];
  return text ? `${text} ` : word;
}

/** Puts the English fields of a server's answer in the place of the Chinese ones, at every depth. */
export function replaceData(value: unknown) {
  if (typeof value !== 'object' || value === null) return;
  const record = value as Record<string, unknown>;
  for (const key of Object.keys(record)) {
    setEn(record, key);
    replaceData(record[key]);
  }
}

/** `NameEn` overwrites `Name`, where the record has one. */
export function setEn(record: Record<string, unknown>, key: string) {
  if (!key.endsWith('En')) return;
  const base = key.slice(0, -2);
  try {
    if (Object.hasOwn(record, base)) record[base] = record[key];
  } catch (error) {
    console.debug('English field not taken over', key, error);
  }
}
