/*
 * Joins the examples of this area; where keys are equal, `details` wins over `lists`.
 */
import type { AreaExamples } from '../../components/dev/Examples';
import { details } from './details';
import { lists } from './lists';

export const examples: AreaExamples = {
  gallery: { ...lists.gallery, ...details.gallery },
  properties: { ...lists.properties, ...details.properties },
};
