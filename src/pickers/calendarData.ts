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

function layOut(): CalendarRow[] {
  const first = dayjs().startOf('month');
  return Array.from({ length: MONTHS }, (_, offset) => first.add(offset, 'month')).flatMap(
    (month) => [month, ...weeksOf(month)],
  );
}

let rows: readonly CalendarRow[] | undefined;

/** The months that all calendars show, from the one on in which the first of them opens. */
export const calendarData = () => (rows ??= layOut());
