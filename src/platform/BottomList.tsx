import { useImperativeHandle, useMemo, useRef, type ReactElement, type Ref } from 'react';
import {
  FlatList,
  StyleSheet,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from 'react-native';

export interface BottomListHandle {
  scrollToBottom(): void;
}

export interface BottomListProps<Row> {
  ref?: Ref<BottomListHandle>;
  /** Top first. */
  rows: readonly Row[];
  keyOf: (row: Row) => string;
  /** A new function draws all rows afresh. */
  renderRow: (row: Row) => ReactElement;
  /** A tap or the start of a drag. */
  onTouch?: () => void;
  /** Whether the last row shows; told whenever that changes. */
  onAtEnd?: (isAtEnd: boolean) => void;
  /** The first row is near: others may be added above it. */
  onTop?: () => void;
}

/** As near to the end counts as there. */
const END = 40;

/**
 * A list that begins with its last rows: few stand at the top, many at the bottom. Who is at the end
 * stays there; who reads further up keeps his place, whatever comes above or below.
 */
export function BottomList<Row>(props: BottomListProps<Row>) {
  const { ref, rows, keyOf, renderRow, onTouch, onAtEnd, onTop } = props;
  const list = useRef<FlatList<Row>>(null);
  const isAtEnd = useRef(true);
  const bottomFirst = useMemo(() => rows.toReversed(), [rows]);
  const renderItem = useMemo(
    () =>
      ({ item }: { item: Row }) =>
        renderRow(item),
    [renderRow],
  );
  useImperativeHandle(ref, () => ({
    scrollToBottom: () => list.current?.scrollToOffset({ offset: 0 }),
  }));
  const noteEnd = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const isThere = nativeEvent.contentOffset.y < END;
    if (isThere === isAtEnd.current) return;
    isAtEnd.current = isThere;
    onAtEnd?.(isThere);
  };
  return (
    <FlatList
      ref={list}
      inverted
      data={bottomFirst}
      keyExtractor={keyOf}
      renderItem={renderItem}
      windowSize={7}
      maintainVisibleContentPosition={{ minIndexForVisible: 0, autoscrollToTopThreshold: END }}
      keyboardShouldPersistTaps="handled"
      onTouchEnd={onTouch}
      onScrollBeginDrag={onTouch}
      onScroll={noteEnd}
      onEndReached={onTop}
      style={styles.list}
      contentContainerStyle={styles.content}
    />
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  // The list is upside down: its end is the top.
  content: { flexGrow: 1, justifyContent: 'flex-end', paddingVertical: 8 },
});
