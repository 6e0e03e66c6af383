/*
 * Draws both pickers around a real `ListItem` and uses them as a user would: press the row, turn
 * wheels, confirm or cancel. Wheels are turned through their accessibility actions, so no gesture
 * has to be imitated. Nothing feeds `onChange` back into `value`, so the pickers keep the value
 * they were drawn with. The expected texts are Chinese except where a test changes the locale.
 */
import { fireEvent, render, screen, within } from '@testing-library/react-native';
import dayjs, { type Dayjs } from 'dayjs';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { BaseComponent, en_US, zh_CN } from '@/i18n/BaseComponent';
import { display } from '@/platform/display';
import { OverlayHost } from '@/platform/Overlay';
import { ListItem } from '../list';
import { theme } from '../theme';
import { DatePicker, formatFn, Picker, type DatePickerProps, type PickerProps } from '.';

/**
 * 12 belongs to the first province alone, so `[2, 12]` is a value whose second level cannot be
 * found.
 */
const cities = [
  {
    value: 1,
    label: '广东省',
    children: [
      { value: 11, label: '广州市' },
      { value: 12, label: '深圳市' },
    ],
  },
  { value: 2, label: '甘肃省', children: [{ value: 21, label: '兰州市' }] },
];

const draw = (picker: ReactNode) =>
  render(
    <View>
      {picker}
      <OverlayHost />
    </View>,
  );
const drawPicker = (props: Omit<PickerProps, 'children'>) =>
  draw(
    <Picker {...props}>
      <ListItem arrow="horizontal">城市</ListItem>
    </Picker>,
  );
const drawDatePicker = (props: Omit<DatePickerProps, 'children'>) =>
  draw(
    <DatePicker {...props}>
      <ListItem>日期</ListItem>
    </DatePicker>,
  );
/**
 * `PickerField` puts its colour last in a style array; flattening gives the colour that wins.
 */
const colorOf = (text: string) =>
  (StyleSheet.flatten(screen.getByText(text).props.style) as { color: string }).color;
/**
 * Counts the wheels from the left, starting at 0; an increment moves one row down the options.
 */
const turn = (wheel: number, actionName: 'increment' | 'decrement') =>
  fireEvent(screen.getAllByRole('slider')[wheel]!, 'accessibilityAction', {
    nativeEvent: { actionName },
  });

// Without this the English of one test would stay for the next, and the disabled picker would pass
// merely because "确定" is missing.
afterEach(() => BaseComponent.setLocale(zh_CN));

// The last case has a value, yet `format` gives an empty text; `Picker` turns that into undefined,
// and so both the prompt and its paler colour come back.
test.each<[string, Partial<PickerProps>, string, string]>([
  ['the chosen labels', { value: [1, 12] }, '广东省,深圳市', '#333'],
  ['the labels down to a missing one', { value: [2, 12] }, '甘肃省', '#333'],
  ['the prompt without a value', { value: [] }, '请选择', theme.color.textPlaceholder],
  [
    'the prompt for an empty text',
    { value: [1], format: () => '' },
    '请选择',
    theme.color.textPlaceholder,
  ],
])('the row shows %s', (_, props, text, color) => {
  drawPicker({ data: cities, ...props });
  expect(colorOf(text)).toBe(color);
});

test('turning a level starts the next one anew, and only the confirmed choice is told', () => {
  const onChange = jest.fn();
  drawPicker({ data: cities, value: [1, 12], onChange });
  fireEvent.press(screen.getByText('城市'));
  // The draft becomes `[2]`, since the level below is dropped. On confirming, `columnsOf` puts the
  // second wheel on its first row, which gives `[2, 21]`.
  turn(0, 'increment');
  expect(onChange).not.toHaveBeenCalled();
  fireEvent.press(screen.getByText('确定'));
  expect(onChange.mock.calls).toEqual([[[2, 21]]]);

  // The cancelled turn had left a draft of `[1, 11]`. Opening again throws it away, so confirming
  // yields the value from the props.
  fireEvent.press(screen.getByText('城市'));
  turn(1, 'decrement');
  fireEvent.press(screen.getByText('取消'));
  fireEvent.press(screen.getByText('城市'));
  fireEvent.press(screen.getByText('确定'));
  expect(onChange).toHaveBeenLastCalledWith([1, 12]);
});

// With no value, opening stores what the wheels stand on, `[1, 11]`, as the draft. An empty tree
// has no wheels, so the chosen value is empty and `onChange` is left out: the count stays at 1.
test('confirming without a turn chooses what the wheels show; without options nothing', () => {
  const onChange = jest.fn();
  const { unmount } = drawPicker({ data: cities, onChange });
  fireEvent.press(screen.getByText('城市'));
  fireEvent.press(screen.getByText('确定'));
  expect(onChange).toHaveBeenCalledWith([1, 11]);
  unmount();

  drawPicker({ data: [], onChange });
  fireEvent.press(screen.getByText('城市'));
  fireEvent.press(screen.getByText('确定'));
  expect(onChange).toHaveBeenCalledTimes(1);
});

test('the sheet speaks the current language, the prompt that of the start', () => {
  // The prompt was read when the picker's module loaded, the words of the sheet are read at each
  // drawing. That is why "请选择" is still found here.
  BaseComponent.setLocale(en_US);
  drawPicker({ data: cities });
  fireEvent.press(screen.getByText('请选择'));
  expect(screen.getByText('Confirm')).toBeTruthy();
  expect(screen.getByText('Cancel')).toBeTruthy();
});

test('a disabled picker does not open', () => {
  drawPicker({ data: cities, disabled: true });
  fireEvent.press(screen.getByText('城市'));
  expect(screen.queryByText('确定')).toBeNull();
});

test('options are shown in the chosen script, and the caller’s stay as they are', () => {
  const options = display.options;
  // Builds new entries, as `shownLabel` shows the returned label and the caller's option must keep
  // its own.
  display.options = (list) => list.map((entry) => ({ ...entry, label: `繁${entry.label}` }));
  drawPicker({ data: cities, value: [2] });
  fireEvent.press(screen.getByText('繁甘肃省'));
  // Value `[2]` names no city, so the second wheel stands on its first row.
  expect(within(screen.getAllByRole('slider')[1]!).getByText('繁兰州市')).toBeTruthy();
  expect(cities[1]!.label).toBe('甘肃省');
  display.options = options;
});

const date = dayjs('2026-02-03 04:05');
// "year" has no pattern of its own and falls back to the full date, although its wheel offers the
// year alone.
test.each<[DatePickerProps['mode'], DatePickerProps['format'], string]>([
  ['date', undefined, '2026-02-03'],
  ['time', undefined, '04:05'],
  ['datetime', undefined, '2026-02-03 04:05'],
  ['year', undefined, '2026-02-03'],
  ['date', 'M月D日', '2月3日'],
  ['date', (day: Dayjs) => `第${day.date()}天`, '第3天'],
])('a date in mode %s with format %s', (mode, format, text) => {
  expect(formatFn({ mode, format }, date)).toBe(text);
  drawDatePicker({ mode, format, value: date });
  expect(colorOf(text)).toBe('#333');
});

test('without a value the date wheels open at the default date', () => {
  const onChange = jest.fn<void, [Dayjs]>();
  drawDatePicker({ mode: 'date', defaultDate: dayjs('2024-02-29'), onChange });
  // The default date merely places the wheels; the row goes on showing the prompt.
  expect(colorOf('请选择')).toBe(theme.color.textPlaceholder);
  fireEvent.press(screen.getByText('日期'));
  turn(0, 'increment');
  fireEvent.press(screen.getByText('确定'));
  // One year after 2024-02-29 there is no 29 February, so the day falls back to the 28th.
  expect(onChange.mock.calls[0]![0].format('YYYY-MM-DD')).toBe('2025-02-28');
});
