/*
 * Gives the gallery's group of lists no examples.
 */
import type { Example } from './Gallery';

export const lists: Example[] = [];
