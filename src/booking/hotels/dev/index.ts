/*
 * Gathers the hotel samples into one object for the examples area; should two property maps share
 * a key, the one spread last wins.
 */
import type { AreaExamples } from '@/components/dev/Examples';
import { business, hotelExamples, hotelProperties } from './hotels';
import { orderExamples, orderProperties } from './orders';
import { roomExamples, roomProperties } from './rooms';

export const examples: AreaExamples = {
  gallery: {
    酒店列表: hotelExamples,
    房型: roomExamples,
    因公与证件: business,
    订单: orderExamples,
  },
  properties: { ...hotelProperties, ...roomProperties, ...orderProperties },
};
