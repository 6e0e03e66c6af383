/*
 * Gives the gallery's filter menu group an empty list.
 */
import type { Example } from './Gallery';

export const filterMenu: Example[] = [];
