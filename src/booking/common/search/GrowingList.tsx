import { useEffect, useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useInSightFirst } from '@/components/load/useInSightFirst';
import { LongList, type LongListProps } from '@/platform/LongList';
import { StillRows } from './StillRows';

interface Props<Row> extends Pick<
  LongListProps<Row>,
  | 'renderItem'
  | 'ListHeaderComponent'
  | 'ListEmptyComponent'
  | 'ListFooterComponent'
  | 'onEndReached'
  | 'onEndReachedThreshold'
> {
  rows: readonly Row[];
  keyOf: (row: Row) => string;
  /** The row that somebody has opened last, and in which he chooses. */
  opened?: string;
}

/**
 * Rows that still come in while people choose from them. They wait while a finger is on the list or moves
 * it, and then push aside neither the row that he has opened nor the first one that he sees. Who has
 * touched nothing yet sees the best ones arrive at the top.
 */
export function GrowingList<Row>({ rows, keyOf, opened, ...props }: Props<Row>) {
  const [shown, setShown] = useState(rows);
  const [isTouched, setIsTouched] = useState(false);
  const [still] = useState(() => new StillRows(rows, keyOf, setShown));
  useEffect(() => still.stop, [still]);
  useLayoutEffect(() => still.take(rows, opened), [still, rows, opened]);
  const drawing = useInSightFirst(shown.length > 0, 6);
  const touch = () => {
    setIsTouched(true);
    still.touch();
  };
  return (
    <View
      style={styles.list}
      onTouchStart={touch}
      onTouchEnd={still.leave}
      onTouchCancel={still.leave}
    >
      <LongList
        {...props}
        {...drawing}
        ref={still.attach}
        data={shown}
        keyExtractor={keyOf}
        maintainVisibleContentPosition={{ disabled: !isTouched && !opened }}
        onScroll={({ nativeEvent }) => {
          if (nativeEvent.contentOffset.y > 0) setIsTouched(true);
          still.move();
        }}
        onCommitLayoutEffect={still.putBack}
      />
    </View>
  );
}

const styles = StyleSheet.create({ list: { flex: 1 } });
