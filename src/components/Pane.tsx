import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';

interface Props {
  isShown: boolean;
  children: ReactNode;
}

/** One of several views in the same place, of which one shows. */
export const Pane = ({ isShown, children }: Props) => (
  <View
    aria-hidden={!isShown}
    pointerEvents={isShown ? 'auto' : 'none'}
    style={[StyleSheet.absoluteFill, !isShown && styles.hidden]}
  >
    {children}
  </View>
);

const styles = StyleSheet.create({
  // Hidden lists keep their place. The phone knows no visibility, the browser no cheaper way to
  // keep a view out of sight and focus.
  hidden: { opacity: 0, visibility: 'hidden' } as ViewStyle,
});
