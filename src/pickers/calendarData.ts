import dayjs, { type Dayjs } from 'dayjs';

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
  /** Somebody has pressed it. */
  chosen?: boolean;
}

/** Seven slots, Sunday first; empty where the week belongs to another month. */
export type CalendarWeek = readonly (CalendarDayCell | null)[];

/** A month is its first day, followed by its weeks. */
export type CalendarRow = Dayjs | CalendarWeek;

export const isWeek = (row: CalendarRow): row is CalendarWeek => Array.isArray(row);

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

/** Months in weeks, from the current one on. */
export function layOut(months: number): CalendarRow[] {
  const first = dayjs().startOf('month');
  return Array.from({ length: months }, (_, offset) => first.add(offset, 'month')).flatMap(
    (month) => [month, ...weeksOf(month)],
  );
}

let rows: readonly CalendarRow[] = [];

/** The months that all calendars show. They are laid out when the first calendar of a month opens. */
export function calendarData() {
  const [first] = rows;
  if (!first || !dayjs().isSame(first as Dayjs, 'month')) rows = layOut(MONTHS);
  return rows;
}
