import dayjs from 'dayjs';
import 'dayjs/locale/zh-cn';
import { display } from '@/platform/display';
import { setComponentTexts } from './componentTexts';
import { observableTexts } from './observableTexts';
import { localeTables } from './tables';

export type Language = 'ZH' | 'EN';

type Table = (typeof localeTables)[keyof typeof localeTables];

/** The texts of all tables in one record. Editors still lead from its fields to the texts. */
type Merged<Texts> = (Texts extends unknown ? (one: Texts) => void : never) extends (
  all: infer All,
) => void
  ? Readonly<All & { lang: Language }>
  : never;

const merged = <Name extends keyof Table>(lang: Language, name: Name) =>
  Object.freeze(
    Object.assign({ lang }, ...Object.values(localeTables).map((table) => table[name])),
  ) as Merged<Table[Name]>;

export const zh_CN = merged('ZH', 'zh_CN');
export const en_US = merged('EN', 'en_US');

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
  const key = (Object.keys(zh_CN) as TextKey[]).find((name) => zh_CN[name] === word);
  const text = key && (en_US as Partial<Locale>)[key];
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
