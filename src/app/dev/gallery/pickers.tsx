/*
 * Gives the gallery's group of pickers an empty list.
 */
import type { Example } from './Gallery';

export const pickers: Example[] = [];
