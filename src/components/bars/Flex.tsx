/*
 * Lays out its children in a flex box whose `justify` and `align` also take short words, written
 * out before they reach the style.
 */
import type { ReactNode } from 'react';
import { View, type FlexStyle, type StyleProp, type ViewStyle } from 'react-native';

const words = {
  start: 'flex-start',
  end: 'flex-end',
  between: 'space-between',
  around: 'space-around',
} as const;
type Word = keyof typeof words;

/**
 * `between` becomes `space-between`; a value that isn't in the table, such as `center` or
 * `baseline`, passes as it is.
 */
const inFull = <Value,>(value: Value | Word) => (words[value as Word] ?? value) as Value;

export interface FlexProps {
  direction?: FlexStyle['flexDirection'];
  wrap?: FlexStyle['flexWrap'];
  justify?: Word | FlexStyle['justifyContent'];
  align?: Word | FlexStyle['alignItems'];
  /**
   * Comes after the style made from the props above, and so wins over them.
   */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A row, or a column, of boxes. */
export const Flex = ({
  direction = 'row',
  wrap = 'nowrap',
  justify = 'start',
  align = 'center',
  style,
  children,
}: FlexProps) => (
  <View
    style={[
      {
        flexDirection: direction,
        flexWrap: wrap,
        justifyContent: inFull<FlexStyle['justifyContent']>(justify),
        alignItems: inFull<FlexStyle['alignItems']>(align),
      },
      style,
    ]}
  >
    {children}
  </View>
);

export interface FlexItemProps {
  /**
   * 0 counts as not given and becomes 1.
   */
  flex?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Takes its share of the room that a `Flex` has left. */
export const FlexItem = ({ flex, style, children }: FlexItemProps) => (
  <View style={[{ flex: flex || 1 }, style]}>{children}</View>
);

// The same component under a second name, for use as `Flex.Item`.
Flex.Item = FlexItem;
