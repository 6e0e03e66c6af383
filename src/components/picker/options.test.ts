/*
 * Checks the functions that turn a picker's value into options and wheels and back again. One
 * shape is a tree whose branches differ in depth, the other has two columns that don't depend on
 * each other. Both allow three levels, more than the columns fill.
 */
import { chosenOptions, columnsOf, turned, valueOf, type PickerOption } from './options';

const option = (value: string | number, ...children: PickerOption[]): PickerOption => ({
  value,
  label: `label ${value}`,
  children,
});
const regions = [
  option('GD', option('GZ', option('TH'), option('YX')), option('SZ')),
  option('HK'),
  option('GS', option('LZ')),
];
const tree = { data: regions, cascade: true, cols: 3 };
/**
 * 5 and '5' share a label but are different choices, because `rowOf` compares with `===`.
 */
const ages = [option(5), option('5'), option(6)];
const columns = { data: [ages, ages], cascade: false, cols: 3 };

test.each([
  ['one option per level', tree, ['GD', 'GZ', 'YX'], ['GD', 'GZ', 'YX']],
  ['down to the level that misses its option', tree, ['GS', 'SZ', 'TH'], ['GS']],
  ['nothing for an empty value', tree, [], []],
  ['numbers and texts differ', columns, ['5', 5], ['5', 5]],
  ['columns without the option, or missing altogether, are passed over', columns, [7, 6, 5], [6]],
])('chosen options: %s', (_, shape, value, expected) => {
  expect(chosenOptions(shape, value).map((entry) => entry.value)).toEqual(expected);
});

test('the wheels show the first options where nothing is chosen, and keep the width of the tree', () => {
  expect(valueOf(columnsOf(tree, []))).toEqual(['GD', 'GZ', 'TH']);
  const hongKong = columnsOf(tree, ['HK']);
  // The depth is that of the deepest branch, so HK still gets three wheels. Its two empty ones
  // stand on row 0, where `valueOf` finds no option and adds nothing.
  expect(hongKong.map(({ options }) => options.length)).toEqual([3, 0, 0]);
  expect(valueOf(hongKong)).toEqual(['HK']);
  expect(columnsOf({ ...tree, data: ages }, [])).toHaveLength(1);
  expect(columnsOf({ ...tree, cols: 2 }, [])).toHaveLength(2);
});

test('a turned level starts the ones below anew; a column turns alone', () => {
  const value = columnsOf(tree, ['GD', 'GZ', 'YX']);
  expect(turned(tree, value, 0, 2)).toEqual(['GS']);
  // Row 1 under GD is SZ; the third wheel is cut off, so YX does not survive.
  expect(turned(tree, value, 1, 1)).toEqual(['GD', 'SZ']);
  expect(turned(columns, columnsOf(columns, [6, 6]), 0, 0)).toEqual([5, 6]);
});
