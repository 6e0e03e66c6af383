import type { AreaExamples } from '../../components/dev/Examples';
import { lists } from './lists';

const parts = [lists];

export const examples: AreaExamples = {
  gallery: Object.assign({}, ...parts.map(({ gallery }) => gallery)) as AreaExamples['gallery'],
  properties: Object.assign(
    {},
    ...parts.map(({ properties }) => properties),
  ) as AreaExamples['properties'],
};
