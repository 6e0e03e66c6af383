/*
 * Gives the gallery's group of bars an empty list.
 */
import type { Example } from './Gallery';

export const bars: Example[] = [];
