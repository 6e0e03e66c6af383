import dayjs, { type Dayjs } from 'dayjs';

const UNITS = ['year', 'month', 'date', 'hour', 'minute'] as const;
export type DateUnit = (typeof UNITS)[number];

/** The words behind the numbers of the date wheels. */
export type DateWords = Record<DateUnit, string>;

const unitsOfModes: Partial<Record<string, readonly DateUnit[]>> = {
  year: ['year'],
  month: ['year', 'month'],
  time: ['hour', 'minute'],
  datetime: UNITS,
};
const dateUnits: readonly DateUnit[] = ['year', 'month', 'date'];

export interface DateRange {
  min: Dayjs;
  max: Dayjs;
}

export interface DateColumn {
  unit: DateUnit;
  from: number;
  to: number;
}

/** Reaches from the oldest traveller's birthday to the last expiry date of a passport. */
export const rangeOf = (minDate?: Dayjs, maxDate?: Dayjs): DateRange => ({
  min: minDate ?? dayjs('1900-01-01'),
  max: maxDate ?? dayjs().add(50, 'year').endOf('year'),
});

export function within(date: Dayjs, { min, max }: DateRange): Dayjs {
  if (date.isBefore(min)) return min;
  return date.isAfter(max) ? max : date;
}

/** The wheels of a mode, each with the numbers that it offers beside the others' choices. */
export function dateColumns(mode: string, date: Dayjs, { min, max }: DateRange): DateColumn[] {
  const whole: Record<DateUnit, [number, number]> = {
    year: [min.year(), max.year()],
    month: [0, 11],
    date: [1, date.daysInMonth()],
    hour: [0, 23],
    minute: [0, 59],
  };
  return (unitsOfModes[mode] ?? dateUnits).map((unit) => {
    const above = UNITS[UNITS.indexOf(unit) - 1];
    const isAt = (limit: Dayjs) => !above || date.isSame(limit, above);
    const [from, to] = whole[unit];
    return {
      unit,
      from: isAt(min) ? min.get(unit) : from,
      to: isAt(max) ? max.get(unit) : to,
    };
  });
}

export function dateLabel(unit: DateUnit, value: number, words: DateWords): string {
  const shown = unit === 'month' ? value + 1 : value;
  const digits = unit === 'hour' || unit === 'minute' ? 2 : 1;
  return `${String(shown).padStart(digits, '0')}${words[unit]}`;
}

/** A day that the new month does not have becomes its last one. */
export const withUnit = (date: Dayjs, unit: DateUnit, value: number, range: DateRange) =>
  within(date.set(unit, value), range);
