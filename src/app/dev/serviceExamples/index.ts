/*
 * Merges four tables of examples into one; if two held the same operation, the later would win.
 */
import { orderExamples } from './orders';
import { referenceExamples } from './reference';
import type { ServiceExamples } from './ServiceExample';
import { staffExamples } from './staff';
import { travellerExamples } from './travellers';

export const serviceExamples: ServiceExamples = {
  ...staffExamples,
  ...travellerExamples,
  ...orderExamples,
  ...referenceExamples,
};
