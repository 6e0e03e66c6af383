/*
 * Joins the examples of trains and orders for the gallery; for a page named in both `properties`,
 * that of the orders wins.
 */
import type { AreaExamples } from '@/components/dev/Examples';
import { orderExamples, orderProperties } from './orders';
import { journeys, trainExamples, trainProperties } from './trains';

export const examples: AreaExamples = {
  gallery: { 车次: trainExamples, 因公与多程: journeys, 订单: orderExamples },
  properties: { ...trainProperties, ...orderProperties },
};
