import { Children, useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, View, type ViewStyle } from 'react-native';
import type { PagerProps } from './Pager';
import { turnByMouse } from './turnByMouse';

/** The browser swipes by itself, but only with a finger or a touch pad. */
export function Pager({ width, children }: PagerProps) {
  const scroller = useRef<ScrollView>(null);
  useEffect(
    () => turnByMouse(scroller.current!.getScrollableNode() as HTMLElement, width),
    [width],
  );
  return (
    <ScrollView
      ref={scroller}
      horizontal
      showsHorizontalScrollIndicator={false}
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
