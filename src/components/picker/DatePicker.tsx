import dayjs, { type Dayjs } from 'dayjs';
import { useState } from 'react';
import { Wheels } from '../sheet/Wheels';
import {
  dateColumns,
  dateLabel,
  rangeOf,
  within,
  withUnit,
  type DateRange,
  type DateWords,
} from './dates';
import { PickerField, type PickerFieldProps } from './PickerField';

export interface DatePickerProps extends PickerFieldProps {
  /** "date", "time", "datetime", "month" or "year". */
  mode?: string;
  value?: Dayjs | null;
  /** Where the wheels stand while nothing is chosen. */
  defaultDate?: Dayjs;
  minDate?: Dayjs;
  maxDate?: Dayjs;
  /** Makes the row's text: a pattern of the date library, or an operation. */
  format?: string | ((date: Dayjs) => string);
  okText?: string;
  dismissText?: string;
  locale?: DateWords;
  onChange?: (date: Dayjs) => void;
  /** Told of every turn of a wheel, before the user confirms. */
  onPickerChange?: (date: Dayjs) => void;
}

const dateWords: DateWords = { year: '年', month: '月', date: '日', hour: '时', minute: '分' };

export const getProps = () => ({
  mode: 'datetime',
  locale: dateWords,
  extra: '请选择',
  defaultDate: dayjs(),
  onChange: (_date: Dayjs) => {},
  okText: '确定',
  dismissText: '取消',
  title: '',
});

const defaults = getProps();

const patterns: Partial<Record<string, string>> = { time: 'HH:mm', datetime: 'YYYY-MM-DD HH:mm' };

/** The text that a date picker's row shows for a date. */
export function formatFn({ format, mode }: Pick<DatePickerProps, 'format' | 'mode'>, date: Dayjs) {
  if (typeof format === 'function') return format(date);
  return date.format(format || (patterns[mode ?? defaults.mode] ?? 'YYYY-MM-DD'));
}

/** Chooses a date, a time or both. */
export function DatePicker(props: DatePickerProps) {
  const given = Object.fromEntries(
    Object.entries(props).filter(([, value]) => value !== undefined),
  );
  const picker = { ...defaults, ...given } as DatePickerProps & typeof defaults;
  const { mode, defaultDate, minDate, maxDate, locale, onChange, onPickerChange } = picker;
  const value = picker.value?.isValid() ? picker.value : undefined;
  /** What the wheels of the open sheet show, once the user has turned one. */
  const [draft, setDraft] = useState<Dayjs>();
  const range = rangeOf(minDate, maxDate);
  const shown = within(draft ?? value ?? defaultDate, range);
  return (
    <PickerField
      {...picker}
      getType={picker.getType ?? DatePicker.getType}
      value={value}
      text={value && formatFn(picker, value)}
      onOpen={() => setDraft(undefined)}
      onOk={() => onChange(shown)}
      wheels={
        <DateWheels
          {...{ mode, range }}
          date={shown}
          words={locale}
          onTurn={(date) => {
            setDraft(date);
            onPickerChange?.(date);
          }}
        />
      }
    />
  );
}

DatePicker.getType = () => 'DatePicker';

interface DateWheelsProps {
  mode: string;
  date: Dayjs;
  range: DateRange;
  words: DateWords;
  onTurn: (date: Dayjs) => void;
}

function DateWheels({ mode, date, range, words, onTurn }: DateWheelsProps) {
  const columns = dateColumns(mode, date, range);
  return (
    <Wheels
      columns={columns.map(({ unit, from, to }) => ({
        // Where a wheel begins elsewhere, the same choice has another row: no turning there.
        key: `${unit} ${from}`,
        rowCount: to - from + 1,
        labelOf: (row) => dateLabel(unit, from + row, words),
        row: date.get(unit) - from,
        name: words[unit],
      }))}
      onRow={(place, row) => {
        const column = columns[place];
        if (column) onTurn(withUnit(date, column.unit, column.from + row, range));
      }}
    />
  );
}
