/*
 * Shows the filter menu with two levels, with one, and with a group that has no entries. The menu
 * reports each tap as the value of the group or entry, followed by the entry if there is one, and
 * the example changes its data and hands it back. One example changes a lasting tree in place,
 * another derives new data at each render.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Text } from '@/platform/Text';
import { FilterMenu, tickEntry, type FilterMenuNode, type FilterReport } from '../filter';
import type { Example } from './Examples';

/** A section: its `all` entry and the others. */
const section = (id: number, labels: string[], subtitle?: string): FilterMenuNode[] => [
  { id, label: '不限', all: true, checked: true, subtitle },
  ...labels.map((label, value) => ({ parentid: id, label, value, checked: false })),
];

const TIMES = ['00:00 - 06:00', '06:00 - 12:00', '12:00 - 18:00', '18:00 - 24:00'];
const AIRPORTS = ['首都国际机场', '大兴国际机场', '虹桥国际机场', '浦东国际机场三号航站楼国际出发'];

/**
 * A function and not a constant, because ticking changes the entries: each mounted example gets a
 * fresh tree. Section ids differ across the whole tree, and the first group holds two sections. In
 * the last group, index 3 is 头等舱, as 不限 takes index 0.
 */
const makeGroups = (): FilterMenuNode[] => [
  {
    value: 1,
    label: '起降时间',
    children: [...section(1, TIMES, '起飞时间'), ...section(2, TIMES, '到达时间')],
  },
  { value: 2, label: '经停', children: section(3, ['直飞', '一次中转', '两次中转']) },
  { value: 3, label: '机场', children: section(4, AIRPORTS) },
  {
    value: 4,
    label: '航空公司',
    children: section(
      5,
      Array.from({ length: 300 }, (_, index) => `第 ${index + 1} 航空公司`),
    ).map((entry) => (entry.all ? entry : { ...entry, icon: '/favicon.ico' })),
  },
  {
    value: 5,
    label: '舱位等级与餐食',
    children: section(6, ['经济舱', '商务舱', '头等舱（已售完）']).map((entry, index) =>
      index === 3 ? { ...entry, disabled: true } : entry,
    ),
  },
];

/** Owns the tree, as the popups of the lists do. */
const InPlace = () => {
  // The function itself is passed, so React builds the tree only on the first render and keeps it
  // from then on.
  const [groups] = useState(makeGroups);
  const [, setTaps] = useState(0);
  const tick = ([position, entry]: FilterReport) => {
    // Group values count from 1 and places from 0, so value 2 finds groups[1]; the values must
    // follow the order of the groups. A report without an entry ticks nothing.
    if (entry) tickEntry(groups[Number(position) - 1]!, entry);
    // The tree stays the same object, which React wouldn't notice; the count makes it render
    // again.
    setTaps((taps) => taps + 1);
  };
  return <FilterMenu data={groups} value={[2]} onChange={tick} />;
};

const SORTS = ['推荐排序', '价格从低到高', '起飞从早到晚'];

const OneLevel = () => {
  const [chosen, setChosen] = useState<unknown>(0);
  // Built anew from the chosen value at each render, so exactly one entry is checked, at first
  // 推荐排序 with value 0.
  const data = SORTS.map((label, value) => ({ label, value, checked: value === chosen }));
  return (
    <View style={{ height: 150 }}>
      <FilterMenu level={1} data={data} onChange={([value]) => setChosen(value)} />
    </View>
  );
};

/**
 * The first group is a leaf with no children, so a tap on it is itself the choice: the text below
 * then reads 已报告 1.
 */
const Leaf = () => {
  const [report, setReport] = useState('');
  return (
    <>
      <View style={{ height: 150 }}>
        <FilterMenu
          data={[
            { value: 1, label: '全部', isLeaf: true, children: [] },
            { value: 2, label: '星级', children: section(1, ['五星', '四星']) },
          ]}
          onChange={([value]) => setReport(`已报告 ${Number(value)}`)}
        />
      </View>
      <Text>{report}</Text>
    </>
  );
};

export const filterMenu: Example[] = [
  { title: '放在页面里，从第二组开始', Example: InPlace },
  { title: '只有一级', Example: OneLevel },
  { title: '没有子项的分组', Example: Leaf },
];
