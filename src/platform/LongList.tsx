import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import { useImperativeHandle, useLayoutEffect, useRef, type Ref } from 'react';
import {
  InteractionManager,
  Keyboard,
  Platform,
  StyleSheet,
  View,
  type ViewProps,
} from 'react-native';

export type LongListHandle<Row> = FlashListRef<Row>;

export interface LongListProps<Row> extends FlashListProps<Row> {
  ref?: Ref<LongListHandle<Row>>;
  /** What the rows are looked through for: what is found shows from its beginning. */
  search?: string;
}

// The toolkit's lists would have the browser draw further rows, and ask for more, only when it has nothing
// else to do: while somebody goes on scrolling, that may never be.
if (Platform.OS === 'web') InteractionManager.setDeadline(10);

/** Rows below an open keyboard take the press, and a finger that moves them puts it away. */
export const forTyping = {
  keyboardShouldPersistTaps: 'handled',
  // The browser's list takes every change of its place for a drag: one that gets shorter while the
  // user types would put his keyboard away.
  keyboardDismissMode: Platform.OS === 'web' ? 'none' : 'on-drag',
  // The browser cancels a touch when it begins to scroll.
  onPointerCancel: () => Keyboard.dismiss(),
} as const;

/** The browser tells a size a moment late: by then the row may be gone, and the list doesn't know it. */
function Cell({ onLayout, ...props }: ViewProps) {
  const latest = useRef<ViewProps['onLayout']>(undefined);
  useLayoutEffect(() => {
    latest.current = onLayout;
    return () => {
      latest.current = undefined;
    };
  }, [onLayout]);
  return <View {...props} onLayout={(event) => latest.current?.(event)} />;
}

/** Rows that scroll, as many as there may be. A finger that moves them puts the keyboard away. */
export function LongList<Row>({ ref, search, ...props }: LongListProps<Row>) {
  const list = useRef<LongListHandle<Row>>(null);
  useImperativeHandle(ref, () => list.current!, []);
  useLayoutEffect(() => list.current?.scrollToTop({ animated: false }), [search]);
  return (
    <View style={styles.list}>
      <FlashList ref={list} {...forTyping} CellRendererComponent={Cell} {...props} />
    </View>
  );
}

const styles = StyleSheet.create({ list: { flex: 1 } });
