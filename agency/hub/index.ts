import { chatHub } from '../messaging/hub';
import type { Hub } from './types';

/** Each hub that clients can connect to. */
export const hubs: Hub[] = [chatHub];
