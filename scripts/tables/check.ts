/** What the readers of the tables rely on. Each check names the rows that break a rule. */
import { continents } from './kept/abroad';

/** Chinese characters count twice, as in the columns that these names are stored in. */
export const width = (text: string) => text.length + (text.match(/[^\0-\xff]/g)?.length ?? 0);

/**
 * By index: 0 country, 1 its name, 2 continent code, 3 continent name, 4 code of the place, 5 its
 * name, 6 Latin name, 7 IATA code, 8 the sign for the mainland, "1" or "0". The checks below read
 * rows by these numbers, so a moved field changes them all.
 */
const FIELDS = 9;
/**
 * Without I, O, U and V: a mainland name under one of these is reported, and so is a letter listed
 * here that has no name.
 */
const LETTERS = 'ABCDEFGHJKLMNPQRSTWXYZ';

/**
 * Gives the repeats without the first occurrence: A, B, A, A yields A, A.
 */
const twice = (values: string[]) =>
  values.filter((value, index) => values.indexOf(value) !== index);

/** Keeps the entries that say something else than the first one with the same key. */
const differing = (pairs: [key: string, value: string][]) => {
  // A Map keeps the last value set for a key, so the reversal lets the first pair win and the
  // later, deviating ones are reported.
  const values = new Map(pairs.toReversed());
  return pairs.filter(([key, value]) => values.get(key) !== value).map((pair) => pair.join(' '));
};

export function checkCities(lines: string[], type: 'flight' | 'hotel'): Record<string, string[]> {
  const rows = lines.map((line) => line.split('|'));
  // Without the country in front, rest[7] is field 8 of the row. A row of CN without "1" there is
  // in neither list, so the rules for the mainland and for places abroad both pass it by.
  const mainland = rows.filter(([country, ...rest]) => country === 'CN' && rest[7] === '1');
  const others = rows.filter(([country]) => country !== 'CN');
  const letters = new Set(mainland.map((row) => row[6]!.trim()[0]));
  const bad = (isBad: (row: string[]) => boolean) => rows.filter(isBad).map((row) => row.join('|'));
  // An empty list means that the rule is kept. The includes calls on mainland and others compare
  // the arrays themselves, which works because filter hands on the same arrays that rows holds.
  // Hotel rows may lack an IATA code, flight rows may not.
  return {
    'nine fields, without the signs between them': bad(
      (row) => row.length !== FIELDS || row.join('').includes('^'),
    ),
    'only the Latin name and the code may be empty': bad((row) =>
      row.some((field, index) => !field && index !== 6 && index !== 7),
    ),
    'one name for a country': differing(rows.map((row) => [row[0]!, row[1]!])),
    'one continent for a country': differing(rows.map((row) => [row[0]!, row[2]!])),
    'a known continent': bad(([, , code = '', name]) =>
      Object.entries(continents).every(([known, its]) => known !== code || its !== name),
    ),
    'the code of the country in front': bad(
      ([country = '', , , , code = '']) => !code.startsWith(country),
    ),
    'codes of their own': twice(rows.map((row) => row[4]!)),
    'IATA codes of their own': twice(rows.map((row) => row[7]!).filter(Boolean)),
    'three letters for an IATA code': bad(
      (row) => !/^(?:[A-Z]{3})?$/.test(row[7]!) || (type === 'flight' && !row[7]),
    ),
    'Pinyin for the mainland': bad((row) => mainland.includes(row) && !/^[A-Z]+$/.test(row[6]!)),
    'no place abroad on the mainland': bad((row) => others.includes(row) && row[8] !== '0'),
    'a place under each letter': LETTERS.split('').filter((letter) => !letters.has(letter)),
    'no place under other letters': [...letters].filter(
      (letter) => !LETTERS.includes(letter!),
    ) as string[],
    ...(type === 'flight' && {
      'a place abroad on each continent': Object.keys(continents).filter(
        (code) => !others.some((row) => row[2] === code),
      ),
      'Hong Kong and Macau as the pickers know them': ['HONGKONG', 'Macau'].filter(
        (name) => !rows.some((row) => row[6] === name && row[8] === '0'),
      ),
    }),
  };
}

export function checkAirlines(lines: string[]): Record<string, string[]> {
  const rows = lines.map((line) => line.split('|'));
  const bad = (isBad: (row: string[]) => boolean) => rows.filter(isBad).map((row) => row.join('|'));
  // The lookahead asks for at least one letter: "3U" passes, "33" does not. Chinese characters
  // count twice, so 20 of them fill a name and 10 a short name, while the Latin name is measured
  // by plain length.
  return {
    'five fields': bad((row) => row.length !== 5),
    'two signs for a code, at most one a digit': bad(
      ([code = '']) => !/^(?=.*[A-Z])[A-Z\d]{2}$/.test(code),
    ),
    'codes of their own': twice(rows.map(([code = '']) => code)),
    'no blanks at the ends': bad((row) => row.some((field) => field !== field.trim())),
    'names that fit': bad(
      ([, name = '', short = '', latin = '']) =>
        width(name) > 40 || width(short) > 20 || latin.length > 40,
    ),
  };
}

/** By "CNZJ 浙江" and "CNHGH 杭州": the districts, such as "SCQ 上城区". */
export type Regions = Record<string, Record<string, string[]>>;

export function checkRegions(regions: Regions): Record<string, string[]> {
  // The provinces fall away here, so a city listed under two of them appears twice and is found as
  // a repeat.
  const cities = Object.values(regions).flatMap(Object.entries<string[]>);
  const names = cities.map(([city]) => city);
  // District codes need to be unique only within their city, hence the city's code in front:
  // "CNHGHSCQ" for 上城区.
  const codes = cities.flatMap(([city, districts]) =>
    districts.map((district) => city.split(' ')[0]! + district.split(' ')[0]!),
  );
  return {
    'each city in one province': twice(names.map((name) => name.split(' ')[1]!)),
    'codes of their own': [...twice(names.map((name) => name.split(' ')[0]!)), ...twice(codes)],
    'a code and a name': [
      ...Object.keys(regions),
      ...names,
      ...cities.flatMap(([, all]) => all),
    ].filter((entry) => !/^[A-Z]+ \p{Script=Han}+$/u.test(entry)),
    'districts are called so': cities.flatMap(([, districts]) =>
      districts.filter((district) => !/[区县市旗]$/.test(district)),
    ),
  };
}

/** The broken rules, each with the first rows that break it. */
export const broken = (checks: Record<string, string[]>) =>
  Object.entries(checks)
    .filter(([, rows]) => rows.length)
    .map(([rule, rows]) => `${rule}: ${rows.slice(0, 5).join(', ')}`);
