import { observer } from 'mobx-react-lite';
import type { ReactElement, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { GrowingList } from '@/booking/common/search/GrowingList';
import { NothingFound } from '@/booking/common/show/SearchProgress';
import { RetryLine } from '@/components/RetryLine';
import { SPACE } from '@/components/theme';
import type { FlightListStore } from './FlightListStore';

interface Props<Row> {
  store: FlightListStore;
  /** Above the first flight; it scrolls away with it. */
  header: ReactNode;
  /** The flights that show, and whatever stands between them. */
  rows: readonly Row[];
  keyOf: (row: Row) => string;
  /** The row in which somebody chooses. */
  opened?: string;
  renderRow: (row: Row) => ReactElement;
}

/** The flights of a leg, or why there are none. */
export const LegFlights = observer(
  <Row,>({ store, header, rows, keyOf, opened, renderRow }: Props<Row>) => {
    const { run, isFinish } = store;
    const isEmpty = !rows.length;
    return (
      <GrowingList
        key={store.view}
        rows={rows}
        keyOf={keyOf}
        opened={opened}
        renderItem={({ item }) => renderRow(item)}
        ListHeaderComponent={isEmpty && isFinish ? null : <>{header}</>}
        ListEmptyComponent={isFinish ? <NothingFound run={run} /> : null}
        ListFooterComponent={
          <View style={styles.end}>
            {run.status === 'ended' && !isEmpty && (
              <RetryLine message={run.failure} onRetry={run.retry} />
            )}
          </View>
        }
      />
    );
  },
);

const styles = StyleSheet.create({ end: { minHeight: SPACE.s } });
