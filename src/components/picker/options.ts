export type PickerValue = string | number;

export interface PickerOption {
  value: PickerValue;
  label: string;
  /** The options of the next level. */
  children?: readonly PickerOption[];
}

export type PickerData = readonly PickerOption[] | readonly (readonly PickerOption[])[];

/** What a picker chooses from: a tree with a level for each wheel, or wheels of their own. */
export interface PickerShape {
  data?: PickerData;
  cascade: boolean;
  cols: number;
}

/** One wheel: its options, and the row of the chosen one. */
export interface OptionColumn {
  /** The choices on the levels above, which decide what this wheel offers. */
  parents: readonly PickerValue[];
  options: readonly PickerOption[];
  row: number;
}

const rowOf = (options: readonly PickerOption[], value: PickerValue | undefined) =>
  options.findIndex((option) => option.value === value);

/** The options that a value names; in a tree, down to the first level that has no such option. */
export function chosenOptions(
  { data = [], cascade }: PickerShape,
  value: readonly PickerValue[],
): PickerOption[] {
  if (!cascade) {
    const columns = data as readonly (readonly PickerOption[])[];
    return value.flatMap((entry, column) => {
      const options = columns[column] ?? [];
      return options[rowOf(options, entry)] ?? [];
    });
  }
  const chosen: PickerOption[] = [];
  let options = data as readonly PickerOption[];
  for (const entry of value) {
    const option = options[rowOf(options, entry)];
    if (!option) break;
    chosen.push(option);
    options = option.children ?? [];
  }
  return chosen;
}

/** The wheels to draw. Where nothing is chosen a wheel stands on its first row. */
export function columnsOf(shape: PickerShape, value: readonly PickerValue[]): OptionColumn[] {
  const { data = [], cascade, cols } = shape;
  if (!cascade) {
    return (data as readonly (readonly PickerOption[])[]).map((options, column) => ({
      parents: [],
      options,
      row: Math.max(0, rowOf(options, value[column])),
    }));
  }
  const columns: OptionColumn[] = [];
  const parents: PickerValue[] = [];
  let options = data as readonly PickerOption[];
  for (let level = depthOf(options, cols); level > 0; level--) {
    const row = Math.max(0, rowOf(options, value[columns.length]));
    columns.push({ parents: [...parents], options, row });
    const option = options[row];
    if (option) parents.push(option.value);
    options = option?.children ?? [];
  }
  return columns;
}

/** How many levels the tree has anywhere, up to a limit. */
function depthOf(options: readonly PickerOption[], limit: number): number {
  if (options.length === 0 || limit <= 0) return 0;
  let below = 0;
  for (const { children = [] } of options) {
    below = Math.max(below, depthOf(children, limit - 1));
    if (below === limit - 1) break;
  }
  return below + 1;
}

/** What the wheels stand on. */
export const valueOf = (columns: readonly OptionColumn[]): PickerValue[] =>
  columns.flatMap(({ options, row }) => options[row]?.value ?? []);

/** The value after one wheel has turned; in a tree the levels below start anew. */
export function turned(
  { cascade }: PickerShape,
  columns: readonly OptionColumn[],
  column: number,
  row: number,
): PickerValue[] {
  const changed = columns.map((entry, place) => (place === column ? { ...entry, row } : entry));
  return valueOf(cascade ? changed.slice(0, column + 1) : changed);
}
