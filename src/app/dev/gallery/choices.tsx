/*
 * Gives the gallery's group of choices an empty list.
 */
import type { Example } from './Gallery';

export const choices: Example[] = [];
