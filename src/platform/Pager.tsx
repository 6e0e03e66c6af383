import type { ReactNode, Ref } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';

export interface PagerProps extends Pick<ScrollViewProps, 'onScroll'> {
  ref?: Ref<ScrollView>;
  /** Of one page. */
  width: number;
  children: ReactNode;
}

/** Pages side by side, one at a time. */
export const Pager = ({ ref, onScroll, children }: PagerProps) => (
  <ScrollView
    ref={ref}
    horizontal
    pagingEnabled
    showsHorizontalScrollIndicator={false}
    keyboardShouldPersistTaps="always"
    onScroll={onScroll}
  >
    {children}
  </ScrollView>
);
