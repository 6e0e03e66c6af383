import type { Hub } from './types';

/** Each hub that clients can connect to. */
export const hubs: Hub[] = [];
