/*
 * Draws a rounded button with a centred text, outlined by default and filled when `strong`. Styles
 * later in the array win, so the pressed look comes last and covers the one at rest.
 */
import { StyleSheet } from 'react-native';
import { NEXT } from '@/booking/common/show/surfaces';
import { PressBox } from '@/components/PressBox';
import { COLORS, TEXT, theme } from '@/components/theme';
import { Text } from '@/platform/Text';

interface Props {
  /**
   * Trimmed before it is shown, as blanks at an end would push it off centre.
   */
  text: string;
  onPress: () => void;
  strong?: boolean;
}

/** At the end of a card. */
export const CardButton = ({ text, onPress, strong }: Props) => (
  <PressBox
    onPress={onPress}
    style={({ pressed }) => [
      styles.button,
      strong && styles.strong,
      pressed && (strong ? styles.strongPressed : styles.pressed),
    ]}
  >
    <Text style={[styles.buttonText, strong && styles.strongText]}>{text.trim()}</Text>
  </PressBox>
);

/**
 * The radius is half the minimum height, 20 of 40, which makes the ends round. `flexShrink` lets
 * the button give way in a narrow row.
 */
const styles = StyleSheet.create({
  button: {
    minWidth: 84,
    minHeight: 40,
    flexShrink: 1,
    paddingHorizontal: 8,
    paddingVertical: 3,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    borderWidth: 1,
    borderColor: COLORS.line,
  },
  pressed: { backgroundColor: theme.color.fillTap },
  strong: { borderColor: NEXT.fill, backgroundColor: NEXT.fill },
  strongPressed: { borderColor: NEXT.pressed, backgroundColor: NEXT.pressed },
  buttonText: { ...TEXT.note, color: COLORS.textBase, textAlign: 'center' },
  strongText: { color: '#fff', fontWeight: 'bold' },
});
