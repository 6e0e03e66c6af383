import type { FilterMenuNode } from '@/components/filter';
import { locale } from '@/i18n/locale';

/** What the filters of lists are made of, and how they narrow a list. */

type FilterValue = NonNullable<FilterMenuNode['value']>;
export type FilterEntry = Pick<FilterMenuNode, 'label' | 'icon' | 'checked'> & {
  value: FilterValue;
};

/** A part of a group: its "不限", and what can be ticked in its place. */
export const section = (
  id: number,
  entries: readonly FilterEntry[],
  subtitle?: string,
): FilterMenuNode[] => [
  {
    id,
    label: locale.flights_filter_unlimited,
    subtitle,
    checked: !entries.some(({ checked }) => checked),
    all: true,
  },
  ...entries.map((entry) => ({ checked: false, ...entry, parentid: id })),
];

/** Each once, in the order in which they first come. */
export const distinct = (entries: readonly FilterEntry[]) => [
  ...new Map(entries.map((entry) => [entry.value, entry])).values(),
];

const timesOfDay = (): FilterEntry[] => [
  { label: `${locale.flights_filter_morning}（06:00-12:00）`, value: ['06:00', '12:00'] },
  { label: `${locale.flights_filter_afternoon}（12:00-18:00）`, value: ['12:00', '18:00'] },
  { label: `${locale.flights_filter_night}（18:00-24:00）`, value: ['18:00', '24:00'] },
  { label: `${locale.flights_filter_beforeDawn}（00:00-06:00）`, value: ['00:00', '06:00'] },
];

/** When one leaves, and when one arrives. */
export const timeGroup = (): FilterMenuNode => ({
  value: '1',
  label: locale.flights_filter_departureArrivalTime,
  children: [
    ...section(1, timesOfDay(), locale.flights_filter_departureTime),
    ...section(2, timesOfDay(), locale.flights_filter_arrivalTime),
  ],
});

/** Whether a time, "08:30", lies in one of these parts of the day; both ends count. */
export function isIn(value: FilterValue, time: string) {
  const [from, to] = value as string[];
  return time >= from! && time <= to!;
}

/** The ticks of one list in a newer one, which may have more to tick; other groups stay as they are. */
export function withTicksOf(ticked: readonly FilterMenuNode[], groups: FilterMenuNode[]) {
  const same = (one: FilterMenuNode, other: FilterMenuNode) =>
    one.id === other.id &&
    one.parentid === other.parentid &&
    JSON.stringify(one.value) === JSON.stringify(other.value);
  return groups.map((group, place) => {
    const before = ticked[place]?.children;
    if (!before) return group;
    const checked = (entry: FilterMenuNode) => !!before.find((one) => same(one, entry))?.checked;
    const children = group.children?.map((entry) => ({ ...entry, checked: checked(entry) }));
    return { ...group, children };
  });
}

/** Whether something ticked fits in each section that isn't left open. */
function allows(
  { children = [] }: FilterMenuNode,
  fits: (value: FilterValue, isArrival: boolean) => boolean,
) {
  return children
    .filter(({ id, checked }) => id !== undefined && !checked)
    .every(({ id }) =>
      children.some((one) => one.parentid === id && one.checked && fits(one.value!, id === 2)),
    );
}

/** Whether a row fits what was ticked in one group; `isArrival` in its second section. */
type GroupTest<Row> = (row: Row, value: FilterValue, isArrival: boolean) => boolean;

/** Whether a row shows: with a test for each group, in their order. */
export const showsRow =
  <Row>(tests: readonly GroupTest<Row>[]) =>
  (row: Row, groups: readonly FilterMenuNode[]) =>
    tests.every((fits, place) =>
      allows(groups[place] ?? { label: '' }, (value, isArrival) => fits(row, value, isArrival)),
    );
