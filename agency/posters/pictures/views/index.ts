import { asia } from './asia';
import { china } from './china';
import type { View } from './view';
import { west } from './west';

/** The pictures of the library by their names, and SKY-1 to SKY-3 from a window seat. */
export const views: Record<string, View> = { ...china, ...asia, ...west };
