/*
 * Lays its children out in a row with a line below it, as a `PressBox` where there is an `onPress`
 * and as a plain `View` otherwise. The plain form uses `style` and `children` and no other
 * property.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { PressBox, type PressBoxProps } from './PressBox';
import { COLORS, SPACE, theme } from './theme';

/**
 * `style` is narrowed to a plain one because the row builds the function of the pressed state
 * itself, with the pressed background last, so that it wins over the caller's.
 */
interface Props extends Omit<PressBoxProps, 'children' | 'style'> {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** A row of a page, above a line. With `onPress` it is pressed as a whole. */
export const PlainRow = ({ style, ...props }: Props) =>
  props.onPress ? (
    <PressBox {...props} style={({ pressed }) => [styles.row, style, pressed && styles.pressed]} />
  ) : (
    <View style={[styles.row, style]}>{props.children}</View>
  );

const styles = StyleSheet.create({
  row: {
    minHeight: theme.size.listRow,
    paddingHorizontal: SPACE.m,
    paddingVertical: SPACE.xs,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.s,
    backgroundColor: '#fff',
    borderBottomWidth: theme.border.hairline,
    borderBottomColor: COLORS.listBorder,
  },
  pressed: { backgroundColor: theme.color.fillTap },
});
