/*
 * Checks the texts of both languages, the translation of names and the taking over of English
 * fields. The language is shared state, in `locale` as in dayjs, so each test ends by going back
 * to Chinese. The first test has to run before any switch, as it checks what holds on loading
 * alone.
 */
import dayjs from 'dayjs';
import { en_US, locale, replaceData, setLocale, translate, zh_CN } from './locale';
import { localeTables } from './tables';

afterEach(() => setLocale(zh_CN));

test('days and months are Chinese before anybody has chosen a language', () => {
  expect(dayjs('2027-01-05').format('dddd')).toBe('星期二');
});

test('no text stands in two tables, where one of them would win without a word', () => {
  const twice = (['zh_CN', 'en_US'] as const).flatMap((language) => {
    const keys = Object.values(localeTables).flatMap((table) => Object.keys(table[language]));
    // `indexOf` finds the first place of a key, so a key at any later place is a repetition.
    return keys.filter((key, place) => keys.indexOf(key) !== place);
  });
  expect(twice).toEqual([]);
  expect(Object.keys(zh_CN)[0]).toBe('lang');
});

test('English and back: texts without an English form stay Chinese, empty ones show nothing', () => {
  setLocale(en_US);
  expect(locale).toMatchObject({
    lang: 'EN',
    confirm: 'Confirm',
    traApplicate_relatedOrders: '相关订单',
    change_refunding: '退款中',
    flights_turn: '',
  });
  expect(dayjs.locale()).toBe('en');

  setLocale(zh_CN);
  // The spread compares all fields at once, so an English text left behind would show.
  expect({ ...locale }).toEqual(zh_CN);
  expect(dayjs.locale()).toBe('zh-cn');
});

test('names that servers send in Chinese are translated in English mode only', () => {
  expect(translate('经济舱')).toBe('经济舱');
  setLocale(en_US);
  // A name that is not found, or that has no English text or an empty one, comes back unchanged
  // and without the blank.
  expect(['经济舱', '高端经济舱', '超级经济舱', '转'].map(translate)).toEqual([
    'Economy ',
    'Premium economy ',
    '超级经济舱',
    '转',
  ]);
});

// What counts is that the base field exists, not what either field holds, so null is taken over
// too. Only the exact ending `En` matters.
test.each([
  ['a field', { CityName: '北京', CityNameEn: 'Beijing' }, { CityName: 'Beijing' }],
  ['an empty English field', { CityName: '北京', CityNameEn: null }, { CityName: null }],
  ['an empty field', { CityName: null, CityNameEn: 'Beijing' }, { CityName: 'Beijing' }],
  ['other endings', { Nam: 1, NamEN: 2, Namen: 3 }, { Nam: 1 }],
  [
    'records in lists',
    { Rows: [{ Legs: [{ A: '一', AEn: 'one' }] }] },
    { Rows: [{ Legs: [{ A: 'one' }] }] },
  ],
])('English answers: %s', (_, answer, expected) => {
  replaceData(answer);
  expect(answer).toMatchObject(expected);
});

test('an answer cannot reach beyond its own fields', () => {
  // `JSON.parse` makes `__proto__En` an ordinary field. Its base, `__proto__`, is not the record's
  // own, so nothing is assigned; without that check the assignment would replace the prototype and
  // `admin` would appear.
  const answer = JSON.parse('{"OnlyEn":"x","__proto__En":{"admin":true}}') as object;
  replaceData(answer);
  expect(Object.keys(answer)).toEqual(['OnlyEn', '__proto__En']);
  expect(answer).not.toHaveProperty('admin');
  for (const value of [null, 5, true, 'NameEn']) expect(() => replaceData(value)).not.toThrow();
});
