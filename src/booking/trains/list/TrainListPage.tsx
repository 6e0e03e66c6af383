import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SortedList } from '@/booking/common/show/SortedList';
import { HostScreen } from '@/components/HostScreen';
import { useInSightFirst } from '@/components/load/useInSightFirst';
import { StateView } from '@/components/StateView';
import { SPACE } from '@/components/theme';
import { useOpen } from '@/navigation';
import { LongList } from '@/platform/LongList';
import type { TrainListProps } from '../pages';
import { TrainDays } from '../show/TrainDays';
import type { TrainRecord } from '../trains';
import { TrainListStore } from './TrainListStore';
import { TrainRow } from './TrainRow';

/** The trains of a day between two cities. */
export const TrainListPage = observer((props: TrainListProps) => {
  const { param, employee, toChange, orderDetail, navigator } = props;
  const [store] = useState(() => new TrainListStore(props));
  const open = useOpen(navigator);
  useEffect(() => store.start(), [store]);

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

interface Props {
  store: TrainListStore;
  onOpen: (train: TrainRecord) => void;
}

const Trains = observer(({ store, onOpen }: Props) => {
  const { filterData, isFinish, view, day } = store;
  const drawing = useInSightFirst(filterData.length > 0, 6);
  if (isFinish && !filterData.length) return <Nothing store={store} />;
  return (
    <LongList
      {...drawing}
      data={filterData}
      search={String(view)}
      keyExtractor={({ train_code, from_station }) => train_code + from_station}
      renderItem={({ item }) => <TrainRow train={item} day={day} onPress={onOpen} />}
      ListFooterComponent={<View style={styles.end} />}
    />
  );
});

/** A filter may hide all there are. */
const Nothing = observer(({ store: { trains } }: Pick<Props, 'store'>) =>
  trains.failure ? (
    <StateView state="failed" text={trains.failure} onAction={trains.reload} />
  ) : (
    <StateView state="empty" />
  ),
);

const styles = StyleSheet.create({ end: { height: SPACE.s } });
