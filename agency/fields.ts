import { refuse } from './refusal';

/** Gives the value in its right type, or refuses it with a text that names the field. */
export type Check<T> = (value: unknown, name: string) => T;

/** What a method takes: a record of named fields, or one check for an argument that is no record. */
export type Shape = Record<string, Check<unknown>> | Check<unknown>;
export type Args<S extends Shape> = S extends (value: unknown, name: string) => infer T
  ? T
  : { [K in keyof S]: S[K] extends Check<infer T> ? T : never };

const kind =
  <T>(expected: string, test: (value: unknown) => boolean): Check<T> =>
  (value, name) =>
    test(value) ? (value as T) : refuse(`参数 ${name} 应为${expected}`);

export const text = kind<string>('文本', (value) => typeof value === 'string');
export const number = kind<number>('数字', (value) => typeof value === 'number');
export const whole = kind<number>('整数', Number.isInteger);
export const flag = kind<boolean>('布尔值', (value) => typeof value === 'boolean');
/** A date, with or without a time of day: 2021-03-05, 2021-03-05 09:07:03, 2021-03-05T09:07:03. */
export const date = kind<string>(
  '日期',
  (value) =>
    typeof value === 'string' &&
    /^\d{4}-\d\d-\d\d([T ]\d\d:\d\d|$)/.test(value) &&
    !Number.isNaN(Date.parse(value.slice(0, 10))),
);
/** Of a page that browsers open; anything else could run a script or reach into the phone. */
export const webAddress = kind<string>(
  '以 http 或 https 开头的网址',
  (value) => typeof value === 'string' && /^https?:\/\/\S+$/i.test(value) && URL.canParse(value),
);
export const anything: Check<unknown> = (value) => value;

export const oneOf = <const T extends string | number | boolean>(...allowed: T[]) =>
  kind<T>(allowed.join('、') + '之一', (value) => allowed.includes(value as T));

/** May be left out, and may be null. */
export const optional =
  <T>(check: Check<T>): Check<T | undefined> =>
  (value, name) =>
    value === undefined || value === null ? undefined : check(value, name);

export const list =
  <T>(item: Check<T>): Check<T[]> =>
  (value, name) =>
    Array.isArray(value)
      ? value.map((entry, index) => item(entry, `${name}[${index}]`))
      : refuse(`参数 ${name} 应为列表`);

export const record =
  <S extends Record<string, Check<unknown>>>(fields: S): Check<Args<S>> =>
  (value, name) => {
    if (typeof value !== 'object' || value === null || Array.isArray(value)) {
      return refuse(name ? `参数 ${name} 应为对象` : '参数应为对象');
    }
    const given = value as Record<string, unknown>;
    const path = (key: string) => (name ? `${name}.${key}` : key);
    return Object.fromEntries(
      Object.entries(fields).map(([key, check]) => [key, check(given[key], path(key))]),
    ) as Args<S>;
  };

/** Codes of people or things: one, several joined by commas, or a list. */
export const codes: Check<string[]> = (value, name) =>
  typeof value === 'string' ? value.split(',').filter(Boolean) : list(text)(value, name);

/** A code that some callers send as a number. */
export const code: Check<string> = (value, name) =>
  text(typeof value === 'number' ? String(value) : value, name);

/** One id, which may come as a text. */
export const id: Check<number> = (value, name) =>
  whole(typeof value === 'string' && value ? Number(value) : value, name);

/** The same as codes for ids, which may come as numbers. */
export const ids: Check<string[]> = (value, name) =>
  codes(typeof value === 'number' ? String(value) : value, name);
