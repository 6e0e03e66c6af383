import type { AreaExamples } from '@/components/dev/Examples';
import { cardExamples } from './cards';

export const examples: AreaExamples = {
  gallery: { 航班卡片: cardExamples },
};
