/*
 * Spreads four groups of channel methods into one table; where names are equal, the later spread
 * wins.
 */
import type { Methods } from '../method';
import { materialMethods } from './Channel.materials';
import { posterMethods } from './Channel.posters';
import { videoMethods } from './Channel.videos';
import { videoActionMethods } from './Channel.videoActions';

export const Channel: Methods = {
  ...posterMethods,
  ...materialMethods,
  ...videoMethods,
  ...videoActionMethods,
};
