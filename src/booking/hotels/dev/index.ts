import type { AreaExamples } from '@/components/dev/Examples';
import { business, hotelExamples, hotelProperties } from './hotels';

export const examples: AreaExamples = {
  gallery: { 酒店列表: hotelExamples, 因公与证件: business },
  properties: hotelProperties,
};
