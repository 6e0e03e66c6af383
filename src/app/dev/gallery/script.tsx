/*
 * Gives the gallery's script group an empty list.
 */
import type { Example } from './Gallery';

export const script: Example[] = [];
