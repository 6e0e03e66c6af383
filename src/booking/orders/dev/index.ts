import type { AreaExamples } from '@/components/dev/Examples';
import { details } from './details';
import { lists } from './lists';
import { tripExamples } from './trips';

export const examples: AreaExamples = {
  gallery: { ...lists.gallery, ...details.gallery, 行程: tripExamples },
  properties: { ...lists.properties, ...details.properties },
};
