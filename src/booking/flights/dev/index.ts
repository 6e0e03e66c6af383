import type { AreaExamples } from '@/components/dev/Examples';
import { cardExamples } from './cards';
import { fareExamples } from './fares';

export const examples: AreaExamples = {
  gallery: { 航班卡片: cardExamples, 舱位: fareExamples },
};
