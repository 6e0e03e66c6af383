/*
 * Names the screens to be found among the exports of ./lazy, imported dynamically.
 */
import { areaScreens } from '@/navigation';

export const mineScreens = areaScreens(() => import('./lazy'), ['MinePage', 'Person', 'Turnover']);
