/*
 * Gives the gallery's group of buttons an empty list.
 */
import type { Example } from './Gallery';

export const buttons: Example[] = [];
