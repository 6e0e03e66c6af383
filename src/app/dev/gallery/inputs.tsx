/*
 * Gives the gallery's group of inputs an empty list.
 */
import type { Example } from './Gallery';

export const inputs: Example[] = [];
