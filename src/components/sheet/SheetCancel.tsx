/*
 * Draws a row 50 high with a thin line above it, shaded while it is pressed. It only reports the
 * press: closing is up to the owner, through `onPress`.
 */
import { StyleSheet } from 'react-native';
import { Text } from '@/platform/Text';
import { PressBox } from '../PressBox';
import { COLORS, TEXT, theme } from '../theme';

interface Props {
  /**
   * The default applies only when the text is left out.
   */
  text?: string;
  onPress: () => void;
}

/** The way out of a sheet without a header, below what it offers. */
export const SheetCancel = ({ text = '取消', onPress }: Props) => (
  <PressBox style={({ pressed }) => [styles.row, pressed && styles.pressed]} onPress={onPress}>
    <Text style={styles.text}>{text}</Text>
  </PressBox>
);

const styles = StyleSheet.create({
  row: {
    height: 50,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopWidth: theme.border.hairline,
    borderTopColor: COLORS.listBorder,
  },
  text: { ...TEXT.heading, color: COLORS.btnBg },
  pressed: { backgroundColor: theme.color.fillTap },
});
