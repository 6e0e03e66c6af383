import dayjs, { type Dayjs } from 'dayjs';
import { globals } from '../globals';

const MONTHS = 12;

export interface CalendarDayCell {
  /** Filled by the price calendar. */
  salesPrice: number | null;
  stockQty: number | null;
  /** The day at local midnight. */
  date: Dayjs;
  disabled: boolean;
  /** The day of the month, without a leading zero. */
  day: string;
}

/** Seven slots, Sunday first; empty where the week belongs to another month. */
export type CalendarWeek = (CalendarDayCell | null)[];

/** A month is its first day, followed by its weeks. */
export type CalendarRow = Dayjs | CalendarWeek;

function weeksOf(month: Dayjs): CalendarWeek[] {
  const blanks = month.day();
  const days = month.daysInMonth();
  return Array.from({ length: Math.ceil((blanks + days) / 7) }, (_, week) =>
    Array.from({ length: 7 }, (__, slot) => {
      const number = week * 7 + slot - blanks + 1;
      if (number < 1 || number > days) return null;
      const date = month.date(number);
      return { salesPrice: null, stockQty: null, date, disabled: false, day: String(number) };
    }),
  );
}

/** Prepares the months that the calendars show, from the current one on. */
export function initData() {
  const first = dayjs().startOf('month');
  globals.calendarData = Array.from({ length: MONTHS }, (_, offset) =>
    first.add(offset, 'month'),
  ).flatMap((month): CalendarRow[] => [month, ...weeksOf(month)]);
}
