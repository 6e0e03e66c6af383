import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useInSightFirst } from '@/components/load/useInSightFirst';
import { StateView } from '@/components/StateView';
import { SPACE } from '@/components/theme';
import { LongList } from '@/platform/LongList';
import type { TrainRecord } from '../trains';
import type { TrainListStore } from './TrainListStore';
import { TrainRow } from './TrainRow';

interface Props {
  store: TrainListStore;
  onOpen: (train: TrainRecord) => void;
}

/** The trains of a day, or why there are none. */
export const Trains = observer(({ store, onOpen }: Props) => {
  const { filterData, isFinish, view, day } = store;
  const drawing = useInSightFirst(filterData.length > 0, 6);
  if (isFinish && !filterData.length) return <Nothing store={store} />;
  return (
    <LongList
      {...drawing}
      data={filterData}
      search={String(view)}
      // It is listed for each station of a city where one can get on or off.
      keyExtractor={(one) => [one.train_code, one.from_station, one.arrive_station].join()}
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
