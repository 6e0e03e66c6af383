/*
 * Checks the rows of calendarData against a set clock: the twelve month rows, then February's
 * weeks as text, then the new start once the clock reaches the next month.
 */
import dayjs from 'dayjs';
import { calendarData, type CalendarWeek } from './calendarData';

it('lays out twelve months in weeks that begin on Sunday and never hold two months', () => {
  // The last minute of a 31-day month: only counting from its first midnight gives these rows.
  jest.useFakeTimers({ now: new Date(2024, 0, 31, 23, 59) });
  const rows = calendarData();
  const months = rows.filter((row) => dayjs.isDayjs(row));
  expect(months.map((month) => month.format('YYYY-MM-DD HH:mm'))).toEqual(
    Array.from({ length: 12 }, (_, month) => `2024-${String(month + 1).padStart(2, '0')}-01 00:00`),
  );
  // An empty slot becomes a dot. February 2024 begins on a Thursday, so 4 dots and 29 days take
  // five weeks.
  const shown = (week: CalendarWeek) => week.map((cell) => cell?.day ?? '.').join(' ');
  const february = rows.indexOf(months[1]!);
  expect(
    rows.slice(february + 1, rows.indexOf(months[2]!)).map((row) => shown(row as never)),
  ).toEqual([
    '. . . . 1 2 3',
    '4 5 6 7 8 9 10',
    '11 12 13 14 15 16 17',
    '18 19 20 21 22 23 24',
    '25 26 27 28 29 . .',
  ]);

  // The app may stay open for weeks.
  jest.setSystemTime(new Date(2024, 1, 1));
  expect(calendarData()[0]).toEqual(months[1]);
});
