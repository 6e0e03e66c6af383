import type { AreaExamples } from '@/components/dev/Examples';
import { entries } from './entries';

export const examples: AreaExamples = {
  gallery: { 地址与抬头: entries },
};
