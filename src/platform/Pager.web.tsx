import { Children, useEffect, useImperativeHandle, useRef } from 'react';
import { ScrollView, StyleSheet, View, type ViewStyle } from 'react-native';
import type { PagerProps } from './Pager';
import { turnByMouse } from './turnByMouse';

/** The browser swipes by itself, but only with a finger or a touch pad. */
export function Pager({ ref, width, onScroll, children }: PagerProps) {
  const scroller = useRef<ScrollView>(null);
  useImperativeHandle(ref, () => scroller.current!, []);
  useEffect(
    () => turnByMouse(scroller.current!.getScrollableNode() as HTMLElement, width),
    [width],
  );
  return (
    <ScrollView
      ref={scroller}
      horizontal
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={onScroll}
      style={styles.scroller}
    >
      {Children.map(children, (page) => (
        <View style={styles.page}>{page}</View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  scroller: { scrollSnapType: 'x mandatory' } as ViewStyle,
  // However strong the swipe, it turns one page.
  page: { scrollSnapAlign: 'start', scrollSnapStop: 'always' } as ViewStyle,
});
