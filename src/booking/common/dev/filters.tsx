/*
 * Shows the filter popup with two sets of data: flights with several kinds of groups, and hotels
 * with very long ones. Small builders turn lists of labels into the menu tree, and one component
 * keeps that tree in state. The popup gets the tree, hands a new one back on confirmation, and the
 * ticked labels are then read from it and written under the button.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Button } from '@/components/Button';
import type { Example } from '@/components/dev/Examples';
import { tickedEntries, type FilterMenuNode } from '@/components/filter/filterTree';
import { SPACE, TEXT } from '@/components/theme';
import { Text } from '@/platform/Text';
import { FilterPopup } from '../show/FilterPopup';

const TIMES = [
  '上午（06:00-12:00）',
  '下午（12:00-18:00）',
  '夜晚（18:00-24:00）',
  '凌晨（00:00-06:00）',
];

/** A part of a group: its "不限", and what else can be ticked. */
const part = (id: number, labels: string[], subtitle?: string): FilterMenuNode[] => [
  { id, label: '不限', all: true, checked: true, subtitle },
  ...labels.map((label) => ({ parentid: id, label, value: label })),
];

/**
 * The children come in one flat list. Entries find their part through parentid, which is the id of
 * that part's 不限 entry, so ids have to differ within a group but may repeat between groups.
 */
const group = (value: number, label: string, children: FilterMenuNode[]): FilterMenuNode => ({
  value,
  label,
  children,
});

/**
 * The first group has two parts with the same labels, kept apart by the ids 1 and 2. For the
 * airlines, an icon is added to each entry except 不限, which is passed through as it is.
 */
const flights = [
  group(1, '起抵时间', [...part(1, TIMES, '出发时间'), ...part(2, TIMES, '抵达时间')]),
  group(2, '机场', part(1, ['圣卢西亚乔治·查尔斯机场', '乌兰巴托成吉思汗国际机场'], '出发机场')),
  group(
    3,
    '航空公司',
    part(1, ['南航', '圣文森特和格林纳丁斯航空']).map((entry) =>
      entry.all ? entry : { ...entry, icon: '/favicon.ico' },
    ),
  ),
  group(4, '舱位等级', part(1, ['经济舱', '高端经济舱', '商务舱', '头等舱'])),
];

/**
 * Counts from 1, so the labels run from "商圈 1" to "商圈 300" and stay distinct.
 */
const numbered = (label: string) =>
  Array.from({ length: 300 }, (_, index) => `${label} ${index + 1}`);

const hotels = [
  group(1, '酒店位置', part(1, ['外滩/人民广场/南京东路步行街商圈', ...numbered('商圈')])),
  group(2, '连锁品牌', part(1, numbered('Grand Continental Residence'))),
];

/** Tells what the popup handed over last. */
const Popup = ({ given }: { given: FilterMenuNode[] }) => {
  const [isOpen, setIsOpen] = useState(false);
  // The given tree is only the starting value. Closing the popup changes nothing here; the state
  // is replaced on confirmation alone.
  const [groups, setGroups] = useState(given);
  const ticked = tickedEntries(groups).map(({ entry }) => entry.label);
  return (
    <View style={{ paddingHorizontal: SPACE.m, gap: SPACE.s }}>
      <Button type="primary" onClick={() => setIsOpen(true)}>
        筛选
      </Button>
      <Text style={TEXT.note}>{ticked.join('、') || '不限'}</Text>
      <FilterPopup
        visible={isOpen}
        groups={groups}
        onConfirm={setGroups}
        onClose={() => setIsOpen(false)}
      />
    </View>
  );
};

export const filters: Example[] = [
  { title: '航班：只有“确定”才算数', Example: () => <Popup given={flights} /> },
  { title: '酒店：每组三百项', Example: () => <Popup given={hotels} /> },
];
