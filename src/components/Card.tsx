/*
 * Draws its children in a rounded block, which is a plain view unless there is something to press.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Press } from './Press';
import { SPACE } from './theme';

interface Props {
  /** The whole card can be pressed. */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A white block on a page's grey ground. */
export function Card({ onPress, style, children }: Props) {
  const look = [styles.card, style];
  // Gaining or losing `onPress` later swaps the outer element, so React mounts the children anew
  // and their state is lost.
  if (!onPress) return <View style={look}>{children}</View>;
  return (
    <Press style={look} onPress={onPress}>
      {children}
    </Press>
  );
}

const styles = StyleSheet.create({
  card: {
    marginHorizontal: SPACE.m,
    marginTop: SPACE.s,
    padding: SPACE.m,
    borderRadius: 8,
    backgroundColor: '#fff',
  },
});
