/*
 * Tries out reading and ticking a filter tree on one small sample. Ticking changes records in
 * place, so each test builds groups of its own.
 */
import { entriesOf, hasTicked, tickedEntries, type FilterMenuNode } from './filterTree';
import { clearTicks, tickEntry } from './ticks';

const all = (id: number): FilterMenuNode => ({ id, label: '不限', all: true, checked: true });
const option = (parentid: number, label: string): FilterMenuNode => ({ parentid, label });

/**
 * The first group has two sections: places 0 to 2 under id 1, places 3 and 4 under id 2. In the
 * third, SHA holds entries and is looked into, while PEK has an empty list and counts as an entry
 * itself.
 */
const makeGroups = (): FilterMenuNode[] => [
  {
    value: 1,
    label: '时间',
    children: [all(1), option(1, '上午'), option(1, '下午'), all(2), option(2, '上午到')],
  },
  { value: 2, label: '全部', isLeaf: true, children: [] },
  {
    value: 3,
    label: '机场',
    children: [
      { value: 'PEK', label: '首都', checked: true, children: [] },
      { value: 'SHA', label: '上海', children: [all(3), { label: '虹桥', checked: true }] },
    ],
  },
];

const labels = (groups: FilterMenuNode[]) =>
  tickedEntries(groups).map(({ position, entry }) => `${position} ${entry.label}`);

test('chips follow the order of the tree, look into sub-groups and leave out "all"', () => {
  const groups = makeGroups();
  groups[0]!.children![2]!.checked = true;
  expect(labels(groups)).toEqual(['1 下午', '3 首都', '3 虹桥']);
  expect(groups.map(hasTicked)).toEqual([true, false, true]);
  expect(makeGroups().map(hasTicked)).toEqual([false, false, true]);
});

test('the entries of the selected group, or of the first one while none is selected', () => {
  const groups = makeGroups();
  expect(entriesOf(groups, 3)).toBe(groups[2]!.children);
  expect(entriesOf(groups, '')).toBe(groups[0]!.children);
  expect(entriesOf(groups, 9)).toEqual([]);
});

test('"all" is ticked exactly while nothing else in its section is', () => {
  const [time] = makeGroups();
  const entries = time!.children!;
  /** Ticks the entries at these places, one after the other, and tells which are ticked then. */
  const tick = (...places: number[]) => {
    places.forEach((place) => tickEntry(time!, entries[place]!));
    return entries.flatMap(({ checked }, place) => (checked ? [place] : []));
  };
  // The `all` at 0 goes off, while the one at 3 belongs to the other section and stays.
  expect(tick(1, 2)).toEqual([1, 2, 3]);
  // Each call goes on from the state before it: this second tap on 1 unticks it.
  expect(tick(1)).toEqual([2, 3]);
  expect(tick(2)).toEqual([0, 3]);
  expect(tick(0)).toEqual([0, 3]);
  // Ticking 1, 2 and 4 turns off 0 and 3; the tap on 0 then clears its own section, so 4 remains.
  expect(tick(1, 2, 4, 0)).toEqual([0, 4]);
  clearTicks([time!]);
  expect(tick()).toEqual([0, 3]);
});
