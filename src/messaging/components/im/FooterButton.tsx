/*
 * Draws a strip with one button across it, and hands a press to the caller's handler. The strip
 * has no position of its own: it lies at the lower edge of a view only where the content above it
 * takes up the rest of the height.
 */
import { StyleSheet, View } from 'react-native';
import { PressBox } from '@/components/PressBox';
import { theme } from '@/components/theme';
import { Text } from '@/platform/Text';
import { ACCENT } from '../colors';

interface Props {
  text: string;
  onClick: () => void;
}

/** What a view is there for, at its lower edge. */
export const FooterButton = ({ text, onClick }: Props) => (
  <View style={styles.footer}>
    <PressBox
      onPress={onClick}
      style={({ pressed }) => [styles.button, pressed && styles.pressedButton]}
    >
      <Text style={styles.text}>{text}</Text>
    </PressBox>
  </View>
);

/**
 * The strip is 64 high plus the hairline: 44 for the button and 10 of padding above and below it.
 */
const styles = StyleSheet.create({
  footer: {
    padding: 10,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: '#ddd',
    backgroundColor: '#fff',
  },
  button: {
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: theme.radius.button,
    backgroundColor: ACCENT,
  },
  pressedButton: { backgroundColor: '#d63b3b' },
  text: { fontSize: 18, lineHeight: 26, color: '#fff' },
});
