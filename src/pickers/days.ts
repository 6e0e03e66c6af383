import dayjs, { type ConfigType, type Dayjs } from 'dayjs';
import { calendarData, isWeek, type CalendarDayCell, type CalendarRow } from './calendarData';

/** A text such as "2027-01-31" is a local day; of a moment it is the local day that counts. */
export type DateValue = ConfigType;

export const toDay = (value: DateValue) => dayjs(value).startOf('day');

/**
 * Changes some days of a table, and never the table itself. A week without such a day stays the same
 * record, which need not be drawn again.
 */
export const changeDays = (
  rows: readonly CalendarRow[],
  change: (cell: CalendarDayCell) => Partial<CalendarDayCell> | false | undefined,
): readonly CalendarRow[] =>
  rows.map((row) => {
    if (!isWeek(row)) return row;
    const week = row.map((cell) => {
      const changes = cell && change(cell);
      return changes ? { ...cell, ...changes } : cell;
    });
    return week.some((cell, slot) => cell !== row[slot]) ? week : row;
  });

const DISABLED = { disabled: true };

export const disableOutside = (rows: readonly CalendarRow[], first: Dayjs, last?: Dayjs) =>
  changeDays(rows, ({ date }) => (date < first || (last && date > last)) && DISABLED);

/** The months with days to choose from. Without a first day, and with a last one, that is today. */
export function monthsBetween(minDate: DateValue, maxDate: DateValue) {
  const today = toDay(undefined);
  const first = minDate ? toDay(minDate) : today;
  const last = maxDate ? toDay(maxDate) : undefined;
  const months = calendarData();
  const start = months.findIndex((row) => !isWeek(row) && row.isSame(first, 'month'));
  const end = last ? months.findIndex((row) => !isWeek(row) && row > last) : -1;
  const shown = months.slice(Math.max(start, 0), end < 0 ? undefined : end);
  return disableOutside(shown, last && first < today ? today : first, last);
}

/** Where to find a day: the last week that also has an earlier one, or else the beginning. */
export const placeOf = (rows: readonly CalendarRow[], day: Dayjs) =>
  Math.max(
    rows.findLastIndex((row) => isWeek(row) && row.some((cell) => cell && cell.date < day)),
    0,
  );
