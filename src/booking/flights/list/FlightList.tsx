import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { GrowingList } from '@/booking/common/search/GrowingList';
import { RetryLine } from '@/components/RetryLine';
import { StateView } from '@/components/StateView';
import { SPACE } from '@/components/theme';
import { codeOf } from '../shopping/groupFlights';
import type { DomesticFlightListStore } from './DomesticFlightListStore';
import { FlightListRow } from './FlightListRow';

interface Props {
  store: DomesticFlightListStore;
  /** Above the first flight; it scrolls away with it. */
  header: ReactNode;
}

/** The flights of a leg, or why there are none. */
export const FlightList = observer(({ store, header }: Props) => {
  const { run, filterData, isFinish } = store;
  const isEmpty = !filterData.length;
  return (
    <GrowingList
      key={store.view}
      rows={filterData}
      keyOf={codeOf}
      opened={store.openFares.last}
      renderItem={({ item }) => <FlightListRow rowData={item} store={store} />}
      ListHeaderComponent={isEmpty && isFinish ? null : <>{header}</>}
      ListEmptyComponent={isFinish ? <Nothing store={store} /> : null}
      ListFooterComponent={
        <View style={styles.end}>
          {run.status === 'ended' && !isEmpty && (
            <RetryLine message={run.failure} onRetry={run.start} />
          )}
        </View>
      }
    />
  );
});

/** A filter may hide all that was found, also when the search has failed after that. */
const Nothing = observer(({ store: { run } }: Pick<Props, 'store'>) =>
  run.failure ? (
    <StateView state="failed" text={run.failure} onAction={run.start} />
  ) : (
    <StateView state="notFound" />
  ),
);

const styles = StyleSheet.create({ end: { minHeight: SPACE.s } });
