/*
 * Pins down the date arithmetic behind the wheels, without drawing any. The limits fall in the
 * middle of a month, day and hour, so that each unit can be cut short at either end.
 */
import dayjs from 'dayjs';
import { dateColumns, rangeOf, within, withUnit } from './dates';

const range = { min: dayjs('2024-01-30 09:30'), max: dayjs('2026-03-05 18:15') };
/**
 * Writes each wheel as "from-to", with months counted from 0 as dayjs does.
 */
const shapeOf = (mode: string, date: string) =>
  dateColumns(mode, dayjs(date), range)
    .map(({ from, to }) => `${from}-${to}`)
    .join(' ');

test.each([
  ['a leap year’s February', 'date', '2024-02-10', '2024-2026 0-11 1-29'],
  ['a common one', 'date', '2025-02-10', '2024-2026 0-11 1-28'],
  ['the first day allowed', 'datetime', '2024-01-30 09:40', '2024-2026 0-11 30-31 9-23 30-59'],
  ['the last day allowed', 'datetime', '2026-03-05 18:00', '2024-2026 0-2 1-5 0-18 0-15'],
  ['only the time', 'time', '2025-06-01 09:40', '0-23 0-59'],
  ['only the month', 'month', '2026-01-01', '2024-2026 0-2'],
  ['a mode of no other kind', 'birthday', '2025-04-01', '2024-2026 0-11 1-30'],
])('wheels for %s', (_, mode, date, expected) => {
  expect(shapeOf(mode, date)).toBe(expected);
});

test('a turned wheel takes the day along as far as the month and the range allow', () => {
  const turn = (date: string, unit: 'year' | 'month', value: number) =>
    withUnit(dayjs(date), unit, value, range).format('YYYY-MM-DD');
  expect(turn('2025-01-31', 'month', 1)).toBe('2025-02-28');
  expect(turn('2024-02-29', 'year', 2025)).toBe('2025-02-28');
  // 2026-12-24 lies past the upper limit, so `within` returns the limit itself; 2024-01-02 below
  // is raised to the lower one in the same way.
  expect(turn('2025-12-24', 'year', 2026)).toBe('2026-03-05');
  expect(turn('2025-01-02', 'year', 2024)).toBe('2024-01-30');
});

test('without limits old birthdays and far expiry dates are in reach', () => {
  // `toBe` asks for the same object: a date inside the range is handed back, not copied.
  for (const date of [dayjs('1921-07-01'), dayjs().add(40, 'year')])
    expect(within(date, rangeOf())).toBe(date);
});
