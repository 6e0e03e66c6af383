/*
 * Collects the example lists of this folder under one gallery, where each key is the Chinese
 * heading of a group and each value its list of examples.
 */
import type { AreaExamples } from '@/components/dev/Examples';
import { bars } from './bars';
import { choices } from './choices';
import { filters } from './filters';
import { forms } from './forms';
import { journeys } from './journeys';
import { lists } from './lists';
import { searches } from './searches';
import { words } from './words';

export const examples: AreaExamples = {
  gallery: {
    价格与标签: words,
    行程: journeys,
    搜索表单: searches,
    列表的上下栏: lists,
    筛选: filters,
    订单表单: forms,
    勾选的行: choices,
    底部栏: bars,
  },
};
