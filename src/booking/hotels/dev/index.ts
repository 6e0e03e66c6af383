import type { AreaExamples } from '@/components/dev/Examples';
import { business, hotelExamples, hotelProperties } from './hotels';
import { orderExamples, orderProperties } from './orders';

export const examples: AreaExamples = {
  gallery: { 酒店列表: hotelExamples, 因公与证件: business, 订单: orderExamples },
  properties: { ...hotelProperties, ...orderProperties },
};
