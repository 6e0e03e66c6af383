/**
 * Keeps animations in the browser running within the scripts.
 */
export const nativeDriver = false;
