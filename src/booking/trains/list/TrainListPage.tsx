/*
 * Shows one day's trains between two cities and opens the details of the one that is pressed. A
 * single TrainListStore, made from the props, is shared by the days, the sorting frame and the
 * list, so a change made in one shows in the others.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { SortedList } from '@/booking/common/show/SortedList';
import { HostScreen } from '@/components/HostScreen';
import { useOpen } from '@/navigation';
import type { TrainListProps } from '../pages';
import { TrainDays } from '../show/TrainDays';
import type { TrainRecord } from '../trains';
import { TrainListStore } from './TrainListStore';
import { Trains } from './Trains';

/** The trains of a day between two cities. */
export const TrainListPage = observer((props: TrainListProps) => {
  const { param, employee, toChange, orderDetail, navigator } = props;
  // Made once for the life of the page; props that change later do not reach it.
  const [store] = useState(() => new TrainListStore(props));
  const open = useOpen(navigator);
  // What start returns is the cleanup, so leaving the page clears the loading.
  useEffect(() => store.start(), [store]);

  // Passes on the store's request, not `param`, because another day may have been chosen here
  // since.
  const openTrain = (data: TrainRecord) =>
    open('TrainDetailPage', { data, param: store.request, employee, toChange, orderDetail });
  const cities = [param.departures[0], param.arrivals[0]].map((city) => city?.cityName);
  return (
    <HostScreen title={cities.join('-')} navigator={navigator}>
      <TrainDays store={store} />
      <SortedList store={store}>
        <Trains store={store} onOpen={openTrain} />
      </SortedList>
    </HostScreen>
  );
});
