/*
 * Wraps its children in a white, rounded box with a shadow, and applies the caller's `style` last.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import type { ReactNode } from 'react';

interface Props {
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** The white sheet that a form lies on. */
export const Panel = ({ style, children }: Props) => (
  <View style={[styles.panel, style]}>{children}</View>
);

/**
 * React Native prefers paddings given per side to a general `padding`, so a caller has to override
 * these same keys.
 */
const styles = StyleSheet.create({
  panel: {
    paddingHorizontal: 20,
    paddingTop: 8,
    paddingBottom: 24,
    borderRadius: 12,
    backgroundColor: '#fff',
    boxShadow: '0 8px 24px rgba(8, 60, 48, 0.18)',
  },
});
