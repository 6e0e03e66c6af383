/*
 * Gathers the example sets of the order pages into one gallery and one map of screen properties.
 * Where two sets use the same key, the later spread replaces the earlier, so titles must differ.
 */
import type { AreaExamples } from '@/components/dev/Examples';
import { approvals } from './approvals';
import { details } from './details';
import { lists } from './lists';
import { operations } from './operations';
import { orderViews } from './orderViews';
import { results } from './results';
import { tripExamples } from './trips';

export const examples: AreaExamples = {
  gallery: {
    ...lists.gallery,
    ...details.gallery,
    ...results.gallery,
    ...operations.gallery,
    订单: orderViews,
    审批进度: approvals,
    行程: tripExamples,
  },
  properties: {
    ...lists.properties,
    ...details.properties,
    ...results.properties,
    ...operations.properties,
  },
};
