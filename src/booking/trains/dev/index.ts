import type { AreaExamples } from '@/components/dev/Examples';
import { orderExamples, orderProperties } from './orders';

export const examples: AreaExamples = {
  gallery: { 订单: orderExamples },
  properties: { ...orderProperties },
};
