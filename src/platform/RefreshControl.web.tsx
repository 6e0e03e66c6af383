/*
 * A touch that begins with the content at its top and then moves down opens a gap with a spinner
 * above the list; lifting the finger far enough down asks for a refresh. The starting height is
 * kept in a ref because nothing drawn depends on it, the distance in state because it sets the
 * gap's height.
 */
import { useRef, useState, type ReactNode } from 'react';
import { View, type GestureResponderEvent, type ViewStyle } from 'react-native';
import { Spinner } from './Spinner';

interface Props {
  refreshing: boolean;
  onRefresh?: () => void;
  children?: ReactNode;
  style?: ViewStyle;
}

/**
 * Heights of the gap, which follows the finger at half its speed: a pull of 100 opens 50 and
 * refreshes, one of 200 stops at 80.
 */
const REFRESH_AT = 50;
const FURTHEST = 80;

/** Whether everything that scrolls between the touched element and the list stands at its top. */
function standsAtTop({ target, currentTarget }: GestureResponderEvent) {
  const outer = currentTarget as unknown as HTMLElement;
  for (let node = target as unknown as HTMLElement | null; node && node !== outer;) {
    const scrolls = /auto|scroll/.test(getComputedStyle(node).overflowY);
    // Both heights are rounded, so a difference of 1 is no overflow yet. A bounce can make
    // `scrollTop` negative.
    if (scrolls && node.scrollHeight > node.clientHeight + 1) return node.scrollTop <= 0;
    node = node.parentElement;
  }
  return true;
}

/** Pull to refresh by touch; the toolkit's list lays it around its scrolling part. */
export function RefreshControl({ refreshing, onRefresh, children, style }: Props) {
  const start = useRef<number | null>(null);
  const [pulled, setPulled] = useState(0);
  return (
    <View
      style={style}
      onTouchStart={(event) => {
        // Null makes the moves of this whole touch count for nothing, even if the list reaches its
        // top meanwhile.
        start.current = standsAtTop(event) ? event.nativeEvent.touches[0]!.pageY : null;
      }}
      onTouchMove={({ nativeEvent }) => {
        if (start.current === null) return;
        const way = (nativeEvent.touches[0]!.pageY - start.current) / 2;
        setPulled(Math.max(0, Math.min(FURTHEST, way)));
      }}
      onTouchEnd={() => {
        if (pulled >= REFRESH_AT && !refreshing) onRefresh?.();
        setPulled(0);
      }}
    >
      <View
        style={{
          height: refreshing ? REFRESH_AT : pulled,
          overflow: 'hidden',
          justifyContent: 'center',
        }}
      >
        {(refreshing || pulled > 0) && <Spinner color="#159e7d" />}
      </View>
      {children}
    </View>
  );
}
