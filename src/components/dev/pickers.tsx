/*
 * Shows the option picker and the date picker, each closed behind a list row that opens it.
 * Builder functions turn plain data into option trees, and two further ones turn a title and
 * properties into an example. Each example mounts a wrapper that keeps the chosen value in state,
 * starting from the given one, and passes it back to the picker.
 */
import dayjs, { type Dayjs } from 'dayjs';
import { useState } from 'react';
import { List, ListItem } from '../list';
import {
  DatePicker,
  Picker,
  type DatePickerProps,
  type PickerOption,
  type PickerProps,
  type PickerValue,
} from '../picker';
import type { Example } from './Examples';

/**
 * The label doubles as the value, so a selection reads as a path of names, and names must differ
 * among siblings. Without children the option is a leaf.
 */
const option = (label: string, children?: PickerOption[]): PickerOption => ({
  value: label,
  label,
  children,
});
/**
 * Splits at single spaces, so a name cannot contain one. The arrow function is needed: map passes
 * the index as second argument, which option would take for children.
 */
const options = (labels: string) => labels.split(' ').map((label) => option(label));

/**
 * The branches differ in depth on purpose: most go down three levels, while 香港特别行政区 ends at the
 * first, leaving the later columns without options.
 */
const regions = [
  option('北京市', [
    option('北京市', options('东城区 西城区 朝阳区 海淀区 丰台区 石景山区 通州区')),
  ]),
  option('广东省', [
    option('广州市', options('越秀区 天河区 海珠区 荔湾区 白云区 番禺区')),
    option('深圳市', options('福田区 罗湖区 南山区 宝安区 龙岗区 盐田区')),
    option('珠海市', options('香洲区 斗门区 金湾区')),
  ]),
  option('甘肃省', [
    option('兰州市', options('城关区 七里河区 安宁区')),
    option('临夏回族自治州', options('临夏市 积石山保安族东乡族撒拉族自治县 东乡族自治县')),
  ]),
  option('香港特别行政区'),
];

const sexes = [
  { value: 'F', label: '女' },
  { value: 'M', label: '男' },
];
/**
 * Values 0 to 17, equal to the age in the label; [5, 8, 17] selects one in each of three columns.
 */
const ages = Array.from({ length: 18 }, (_, age) => ({ value: age, label: `${age}岁` }));
/**
 * The value is the index and the label adds 1000, so the selected 1234 reads 航班 CA2234.
 */
const flights = Array.from({ length: 2000 }, (_, number) => ({
  value: number,
  label: `航班 CA${1000 + number}`,
}));

/**
 * The wrappers supply the row themselves, so children are not accepted from outside.
 */
type PickProps = Omit<PickerProps, 'children'>;
type DateProps = Omit<DatePickerProps, 'children'>;

function Pick({ value: first, title, ...props }: PickProps) {
  // The first value is read once, on mount; a missing one becomes an empty selection.
  const [value, setValue] = useState<readonly PickerValue[]>(first ?? []);
  return (
    <List>
      <Picker {...props} title={title} value={value} onChange={setValue}>
        <ListItem arrow="horizontal">{title}</ListItem>
      </Picker>
    </List>
  );
}

function PickDate({ value: first, title, ...props }: DateProps) {
  // Undefined is kept as it is here, since no date chosen is a state of its own.
  const [value, setValue] = useState<Dayjs | null | undefined>(first);
  return (
    <List>
      <DatePicker {...props} title={title} value={value} onChange={setValue}>
        <ListItem arrow="horizontal">{title}</ListItem>
      </DatePicker>
    </List>
  );
}

/**
 * There are two titles: this one names the example, while the one in props labels the row and the
 * picker.
 */
const pick = (title: string, props: PickProps): Example => ({
  title,
  // Made once per call while the module loads, so the component keeps its identity and its state
  // across renders.
  Example: () => <Pick {...props} />,
});
const pickDate = (title: string, props: DateProps): Example => ({
  title,
  Example: () => <PickDate {...props} />,
});

/**
 * Shared by several examples, which is fine because Day.js objects do not change. It lies at the
 * end of a month, inside the limits below: 25 January to 3 February is ten days, 7 in one month
 * and 3 in the next.
 */
const noon = dayjs('2026-01-31 12:05');

export const pickers: Example[] = [
  pick('省市两级，未选', { title: '所在城市', data: regions, cols: 2 }),
  pick('省市区三级，已选，名称很长', {
    title: '配送地区',
    data: regions,
    value: ['甘肃省', '临夏回族自治州', '积石山保安族东乡族撒拉族自治县'],
  }),
  pick('单列，已选', { title: '性别', data: sexes, cols: 1, value: ['M'] }),
  pick('各列互不相关', {
    title: '儿童年龄',
    data: [ages, ages, ages],
    cascade: false,
    value: [5, 8, 17],
  }),
  pick('两千行', { title: '航班', data: flights, cols: 1, value: [1234] }),
  pick('不可选', { title: '性别', data: sexes, cols: 1, value: ['F'], disabled: true }),
  pick('没有选项', { title: '成本中心', extra: '请选择成本中心', data: [] }),
  pickDate('日期，未选', { title: '出生日期', mode: 'date' }),
  pickDate('日期，已选，只限十天', {
    title: '入住日期',
    mode: 'date',
    value: noon,
    minDate: dayjs('2026-01-25'),
    maxDate: dayjs('2026-02-03'),
  }),
  pickDate('时间', { title: '接机时间', mode: 'time', value: noon }),
  pickDate('日期和时间', { title: '出发时间', value: noon }),
  pickDate('月份，自定格式', {
    title: '信用卡有效期',
    mode: 'month',
    format: 'MM/YYYY',
    value: noon,
  }),
  pickDate('年份', { title: '入职年份', mode: 'year', format: 'YYYY年' }),
];
