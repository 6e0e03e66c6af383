import type { AreaExamples } from '@/components/dev/Examples';
import { details } from './details';
import { lists } from './lists';
import { results } from './results';
import { tripExamples } from './trips';

export const examples: AreaExamples = {
  gallery: { ...lists.gallery, ...details.gallery, ...results.gallery, 行程: tripExamples },
  properties: { ...lists.properties, ...details.properties, ...results.properties },
};
