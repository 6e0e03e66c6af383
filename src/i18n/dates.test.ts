/*
 * Checks the moving, comparing and writing of dates. The main tables run in a zone ahead of UTC
 * and in one behind it, since months and patterns go by local time while days and weeks are
 * counted by UTC. Each group sets the zone for the whole process, and it is put back only at the
 * very end, so the cases after the groups must hold in any zone.
 */
import { runInThisContext } from 'node:vm';
import {
  addDay,
  addMonth,
  addYear,
  dateAdd,
  dateDiff,
  dateToString,
  equals,
  getDatePart,
  maxDayOfDate,
  type Interval,
} from './dates';

/** Jest gives tests a copy of the environment; only the real one moves the clock. */
const env = runInThisContext('process.env') as NodeJS.ProcessEnv;
const usualZone = env.TZ;
afterAll(() => {
  // Assigning undefined would store the text "undefined" as the zone, so a variable that was not
  // set has to be deleted.
  if (usualZone === undefined) delete env.TZ;
  else env.TZ = usualZone;
});

/** Local time, as the app's users write it. */
const at = (text: string) => new Date(text.replace(' ', 'T'));

describe.each([
  ['Asia/Shanghai', -480],
  ['America/New_York', 300],
])('in %s', (zone, offset) => {
  beforeAll(() => {
    env.TZ = zone;
    // Makes sure that the zone took effect. The offset is UTC minus local time in minutes:
    // Shanghai is 8 hours ahead, hence -480, and New York is 5 hours behind in January, hence 300.
    expect(at('2021-01-01 00:00').getTimezoneOffset()).toBe(offset);
  });

  // In the first case 31 January becomes 31 February, which is 3 days past the 28 of 2021 and so 3
  // March; in the leap year 2020 it is 2 March.
  it.each<[string, Interval, number, string]>([
    ['2021-01-31 10:00:00', 'm', 1, '2021-03-03 10:00:00'],
    ['2020-01-31 10:00:00', 'm', 1, '2020-03-02 10:00:00'],
    ['2020-02-29 10:00:00', 'y', -1, '2019-03-01 10:00:00'],
    ['2021-11-15 10:00:00', 'q', 1, '2022-02-15 10:00:00'],
    ['2021-03-05 10:00:00', 'w', -1, '2021-02-26 10:00:00'],
    // The clocks of New York go forward on the 14th.
    ['2021-03-13 10:00:00', 'd', 1, '2021-03-14 10:00:00'],
    ['2021-12-31 23:00:00', 'h', 2, '2022-01-01 01:00:00'],
    ['2021-12-31 23:59:00', 'n', 1, '2022-01-01 00:00:00'],
    ['2021-01-01 00:00:00', 's', -1, '2020-12-31 23:59:59'],
    ['2021-01-01 00:00:00', 'ms', -1000, '2020-12-31 23:59:59'],
  ])('%s %s %i is %s', (text, interval, count, moved) => {
    const date = at(text);
    expect(dateToString(dateAdd(date, interval, count))).toBe(moved);
    // The setters change the date they are called on, so this holds only while `dateAdd` works on
    // a copy.
    expect(dateToString(date)).toBe(text);
  });

  // Boundaries count, not the time that has passed: 09:59 to 10:00 is one hour. The cases for days
  // and weeks use noon, which lies on the same UTC day in both zones.
  it.each<[string, Interval, string, number]>([
    ['2021-12-31 23:00', 'y', '2022-01-01 01:00', 1],
    ['2021-01-01 00:00', 'q', '2021-04-01 00:00', 1],
    ['2021-01-01 00:00', 'q', '2020-12-31 00:00', -1],
    ['2021-01-31 00:00', 'm', '2021-02-01 00:00', 1],
    ['2021-03-05 12:00', 'w', '2021-03-06 12:00', 0],
    ['2021-03-05 12:00', 'w', '2021-03-07 12:00', 1],
    ['2021-03-05 12:00', 'd', '2021-03-08 12:00', 3],
    ['2021-03-05 09:59', 'h', '2021-03-05 10:00', 1],
    ['2021-03-05 10:00', 'n', '2021-03-05 09:59', -1],
    ['2021-03-05 10:00', 's', '2021-03-05 10:01', 60],
    ['2021-03-05 10:00', 'ms', '2021-03-05 10:01', 60_000],
  ])('from %s in %s to %s is %i', (from, interval, to, difference) => {
    expect(dateDiff(at(from), interval, at(to))).toBe(difference);
  });

  it.each([
    ['2021-01-31', 31],
    ['2021-02-01', 28],
    ['2020-02-29', 29],
    ['2021-12-01', 31],
  ])('the month of %s has %i days', (day, days) => {
    expect(maxDayOfDate(at(`${day} 12:00`))).toBe(days);
  });

  it('cuts a date to its day', () => {
    const date = at('2021-03-14 23:59:59');
    expect(dateToString(getDatePart(date))).toBe('2021-03-14 00:00:00');
    expect(dateToString(date)).toBe('2021-03-14 23:59:59');
  });

  // The longest token wins, so in the last case `ddddd` is `dddd` and `d`, and `yyy` is `yy` and a
  // plain y. A quote without a partner stays as it is.
  it.each([
    [undefined, '2021-03-05 09:07:03'],
    ['yyyy年M月d日 dddd', '2021年3月5日 星期五'],
    ['ddd MMM MMMM', '周五 3月 三月'],
    ['yy/MM/dd h:m:s hh H tt TT', '21/03/05 9:7:3 09 9 上午 上午'],
    ['l L Z', '045 45 GMT'],
    [`"dd 'at'" 'HH' yyyy`, `dd 'at' HH 2021`],
    // Whatever looks like a token and has no value loses its ends.
    ['[D][DD][DDD][YYYY][S][t][Mm][Hh]', '[][][D][YY][][][][]'],
    ['ddddd yyy "open', '星期五5 21y "open'],
  ])('writes %s as %s', (pattern, text) => {
    expect(dateToString(at('2021-03-05 09:07:03.045'), pattern)).toBe(text);
  });
});

describe('in China', () => {
  beforeAll(() => {
    env.TZ = 'Asia/Shanghai';
  });

  // UTC midnight is 08:00 in China, so the day changes there: 23:00 to 01:00 crosses nothing, and
  // 23:00 to 08:00 crosses one boundary. The week changes at the same hour on Sunday, 7 March.
  it('counts days and weeks by UTC', () => {
    const evening = at('2021-03-05 23:00');
    expect(dateDiff(evening, 'd', at('2021-03-06 01:00'))).toBe(0);
    expect(dateDiff(evening, 'd', at('2021-03-06 08:00'))).toBe(1);
    expect(dateDiff(evening, 'w', at('2021-03-07 07:59'))).toBe(0);
    expect(dateDiff(evening, 'w', at('2021-03-07 08:00'))).toBe(1);
  });
});

// Noon is hour 0 of the afternoon. Up to 99 the milliseconds stand as they are; above that they
// are divided by ten and rounded, so 994 gives 99 and 995 gives 100.
it.each([
  ['11:59', 5, '上午 11 05'],
  ['12:00', 99, '下午 0 99'],
  ['13:00', 994, '下午 1 99'],
  ['23:59', 995, '下午 11 100'],
])('writes half a day and rounded milliseconds at %s and %i ms', (time, ms, text) => {
  const date = dateAdd(at(`2021-03-05 ${time}`), 'ms', ms);
  expect(dateToString(date, 'tt h L')).toBe(text);
});

it('moves by year, month and day, and knows the same instant', () => {
  const date = at('2021-03-05 12:00');
  const moved = addDay(addMonth(addYear(date, 1), 1), 1);
  expect(equals(moved, at('2022-04-06 12:00'))).toBe(true);
  // A missing date yields undefined instead of a time, and that equals no number.
  expect([date, null, undefined].map((other) => equals(moved, other))).toEqual([
    false,
    false,
    false,
  ]);
});

// Units are case-sensitive. `dateAdd` calls the function it looked up and so throws when there is
// none, while `dateDiff` tests for it first and answers undefined.
it('knows no other intervals', () => {
  const date = at('2021-03-05 12:00');
  expect(() => dateAdd(date, 'D' as Interval, 1)).toThrow();
  expect(dateDiff(date, 'D' as Interval, date)).toBeUndefined();
});
