import type { FunctionComponent } from 'react';
import type { TrainHomeProps } from '@/booking/common/screens';
import { areaScreens, type ScreenEntry } from '@/navigation';

/** Trains, from the search to the order. */
export const trainScreens = {
  ...areaScreens(() => import('@/booking/lazy'), ['TrainOrderFillPage', 'TrainChangeReturnPage']),
  // Not built yet.
  TrainHomePage: {} as ScreenEntry<FunctionComponent<TrainHomeProps>>,
};
