import { COLORS } from '@/components/theme';
import { areaScreens } from '@/navigation';

/** Trains, from the search to the order. */
export const trainScreens = areaScreens(
  () => import('@/booking/lazy'),
  [
    'TrainHomePage',
    'TrainListPage',
    'TrainDetailPage',
    'TrainOrderFillPage',
    'TrainChangeReturnPage',
  ],
  { TrainHomePage: { background: COLORS.containerBg } },
);
