import { useRef, useState, type ReactNode } from 'react';
import { Animated, Pressable, StyleSheet, View, type GestureResponderEvent } from 'react-native';
import { BackKey } from '@/platform/BackKey';
import { Inert } from '@/platform/Inert';
import { Shield } from '@/platform/Shield';
import { FLEXBOX, theme } from '../theme';
import { useFocusInside } from './useFocusInside';
import { SLIDE_MS, useOpenness } from './useOpenness';

/** A swipe that opens begins so near the edge, and has to go so far. */
const EDGE = 20;
const SWIPE = 50;

interface Props {
  isOpen: boolean;
  /** Asked for by swipes, by a press beside the drawer and by the back key. */
  onChange: (isOpen: boolean) => void;
  /** What screen readers call it. */
  title: string;
  drawer: ReactNode;
  children: ReactNode;
}

/** A view over which a drawer slides in from the right. */
export function SideDrawer({ isOpen, onChange, title, drawer, children }: Props) {
  const [isDrawn, setIsDrawn] = useState(isOpen);
  if (isOpen && !isDrawn) setIsDrawn(true);
  const swipes = useSwipes((way, fromEdge) => {
    if (isOpen && way > SWIPE) onChange(false);
    if (!isOpen && way < -SWIPE && fromEdge < EDGE) onChange(true);
  });
  return (
    <View style={styles.view} {...swipes}>
      <Inert isInert={isOpen} style={styles.view}>
        {children}
      </Inert>
      {isDrawn && (
        <Drawer
          isOpen={isOpen}
          title={title}
          onClose={() => onChange(false)}
          onGone={() => setIsDrawn(false)}
        >
          {drawer}
        </Drawer>
      )}
      <Shield key={String(isOpen)} slideMs={isDrawn ? SLIDE_MS : 0} />
    </View>
  );
}

interface DrawerProps {
  isOpen: boolean;
  title: string;
  onClose: () => void;
  onGone: () => void;
  children: ReactNode;
}

function Drawer({ isOpen, title, onClose, onGone, children }: DrawerProps) {
  const panel = useRef<View>(null);
  const openness = useOpenness(isOpen, true, onGone);
  useFocusInside(panel, isOpen);
  const width = FLEXBOX.width * 0.8;
  const translateX = openness.interpolate({ inputRange: [0, 1], outputRange: [width, 0] });
  return (
    <View style={styles.window} pointerEvents={isOpen ? 'auto' : 'none'}>
      <BackKey
        onPress={() => {
          if (isOpen) onClose();
          return isOpen;
        }}
      />
      <Animated.View style={[styles.shade, { opacity: openness }]}>
        <Pressable
          accessible={false}
          tabIndex={-1}
          style={StyleSheet.absoluteFill}
          onPress={onClose}
        />
      </Animated.View>
      <Animated.View
        ref={panel}
        role="dialog"
        aria-label={title}
        tabIndex={-1}
        style={[styles.panel, { width, transform: [{ translateX }] }]}
      >
        {children}
      </Animated.View>
    </View>
  );
}

/** Tells of sideways swipes: how far they went to the right, and how far from the right edge they began. */
function useSwipes(onSwipe: (way: number, fromEdge: number) => void) {
  const view = useRef<View>(null);
  const start = useRef({ x: 0, y: 0, fromEdge: Infinity });
  return {
    ref: view,
    onTouchStart({ nativeEvent }: GestureResponderEvent) {
      const { pageX: x, pageY: y } = nativeEvent.touches[0]!;
      start.current = { x, y, fromEdge: Infinity };
      // In a wide window the view doesn't begin at its left edge.
      view.current?.measureInWindow((left, _top, width) => {
        start.current.fromEdge = left + width - x;
      });
    },
    onTouchEnd({ nativeEvent }: GestureResponderEvent) {
      const { pageX, pageY } = nativeEvent.changedTouches[0]!;
      const { x, y, fromEdge } = start.current;
      const way = pageX - x;
      if (Math.abs(way) > 2 * Math.abs(pageY - y)) onSwipe(way, fromEdge);
    },
  };
}

const styles = StyleSheet.create({
  view: { flex: 1 },
  // What slides out must not make the page wider.
  window: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  shade: { ...StyleSheet.absoluteFill, backgroundColor: theme.color.shade },
  panel: { position: 'absolute', top: 0, right: 0, bottom: 0, backgroundColor: '#fff' },
});
