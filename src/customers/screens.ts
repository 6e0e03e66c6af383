/*
 * Ties three screen names to the exports of one import.
 */
import { areaScreens } from '@/navigation';

export const customerScreens = areaScreens(
  () => import('./lazy'),
  ['Customer', 'TravelerCertListPage', 'TravelerCertEditPage'],
);
