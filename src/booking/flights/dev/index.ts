import type { AreaExamples } from '@/components/dev/Examples';
import { cardExamples } from './cards';
import { fareExamples } from './fares';
import { listProperties } from './lists';

export const examples: AreaExamples = {
  gallery: { 航班卡片: cardExamples, 舱位: fareExamples },
  properties: { ...listProperties },
};
