/*
 * Gives the gallery's group of forms an empty list.
 */
import type { Example } from './Gallery';

export const forms: Example[] = [];
