/*
 * Lists the poster screens' names beside a dynamic import, which runs only when the passed
 * function is called.
 */
import { areaScreens } from '@/navigation';

export const postersScreens = areaScreens(
  () => import('./lazy'),
  [
    'PosterEntrance',
    'DailyPosterListPage',
    'PosterDetailPage',
    'PosterRecordPage',
    'PosterSavedPage',
    'PosterTemplatePage',
    'PosterEditPage',
    'MaterialPickerPage',
    'ArticleTripPickerPage',
    'PosterVideoPage',
  ],
);
