import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { Text } from '@/platform/Text';

export interface BadgeProps {
  /** Shows once it is above 0. */
  text?: number | string;
  /** A number above it shows as this one and "+". */
  overflowCount?: number;
  /** A dot in place of the count. */
  dot?: boolean;
  /** The count on a ribbon across the corner. */
  corner?: boolean;
  size?: 'small' | 'large';
  style?: StyleProp<ViewStyle>;
  /** Of the bubble or the ribbon. */
  textViewStyle?: StyleProp<TextStyle>;
  children?: ReactNode;
}

function shownText(text: number | string, overflowCount?: number) {
  const limit = overflowCount || 99;
  return typeof text === 'number' && text > limit ? `${limit}+` : text;
}

/** A count, dot or ribbon on the corner of what it holds. */
export function Badge({ text = 0, size = 'small', children, style, ...props }: BadgeProps) {
  const { dot, corner, overflowCount, textViewStyle } = props;
  const isLarge = size === 'large';
  return (
    <View style={[styles.wrap, corner && styles.clipped, style]}>
      {children}
      {Number(text) > 0 &&
        (dot ? (
          <View style={[styles.dot, isLarge && styles.largeDot]} />
        ) : (
          <Text
            style={[
              styles.text,
              corner ? styles.ribbon : styles.bubble,
              corner && isLarge && styles.largeRibbon,
              textViewStyle,
            ]}
          >
            {shownText(text, overflowCount)}
          </Text>
        ))}
    </View>
  );
}

const RED = '#ff5f5f';

const styles = StyleSheet.create({
  wrap: { flexDirection: 'row' },
  clipped: { overflow: 'hidden' },
  dot: {
    position: 'absolute',
    top: -4,
    right: -4,
    width: 8,
    height: 8,
    borderRadius: 4,
    backgroundColor: RED,
  },
  largeDot: { top: -8, right: -8, width: 16, height: 16, borderRadius: 8 },
  bubble: {
    position: 'absolute',
    top: -10,
    right: -15,
    minWidth: 15,
    minHeight: 15,
    paddingHorizontal: 4,
    borderRadius: 20,
    backgroundColor: RED,
    overflow: 'hidden',
  },
  ribbon: {
    position: 'absolute',
    top: 8,
    right: -24,
    width: 72,
    backgroundColor: RED,
    transform: [{ rotate: '45deg' }],
  },
  largeRibbon: { top: 12, right: -32, width: 104 },
  text: { fontSize: 10, lineHeight: 15, color: '#fff', textAlign: 'center' },
});
