/*
 * Merges the poster examples into one gallery and one set of page properties; if two parts used
 * the same key, the later one in `parts` would win.
 */
import type { AreaExamples } from '@/components/dev/Examples';
import { editor } from './editor';
import { videos } from './films';
import { lists } from './lists';
import { pickers } from './pickers';

const parts = [editor, lists, pickers, videos];

export const examples: AreaExamples = {
  gallery: Object.assign({}, ...parts.map(({ gallery }) => gallery)) as AreaExamples['gallery'],
  properties: Object.assign(
    {},
    ...parts.map(({ properties }) => properties),
  ) as AreaExamples['properties'],
};
