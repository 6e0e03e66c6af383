import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';

export interface PagerProps {
  /** Of one page. */
  width: number;
  children: ReactNode;
}

/** Pages side by side, one at a time. */
export const Pager = ({ children }: PagerProps) => (
  <ScrollView
    horizontal
    pagingEnabled
    showsHorizontalScrollIndicator={false}
    keyboardShouldPersistTaps="always"
  >
    {children}
  </ScrollView>
);
