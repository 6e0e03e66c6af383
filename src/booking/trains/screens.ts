import type { FunctionComponent } from 'react';
import type { TrainChangeReturnProps, TrainHomeProps } from '@/booking/common/screens';
import type { ScreenEntry } from '@/navigation';

/** Trains, from the search to the order. */
export const trainScreens = {
  // Not built yet.
  TrainHomePage: {} as ScreenEntry<FunctionComponent<TrainHomeProps>>,
  TrainChangeReturnPage: {} as ScreenEntry<FunctionComponent<TrainChangeReturnProps>>,
};
