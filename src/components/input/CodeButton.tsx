import { StyleSheet } from 'react-native';
import { Text } from '@/platform/Text';
import { Press } from '../Press';
import { COLORS } from '../theme';

interface Props {
  /** Tells when another code can be asked for; until then there is nothing to press. */
  waiting?: string;
  /** What else it says. */
  caption?: string;
  /** There is no number yet that a code could go to. */
  inactive?: boolean;
  onPress: () => void;
}

/** Asks for an SMS code. */
export const CodeButton = ({ waiting, caption = '获取验证码', inactive, onPress }: Props) => (
  <Press style={styles.button} disabled={inactive} onPress={waiting ? undefined : onPress}>
    <Text
      // The number beside it needs the room.
      maxFontSizeMultiplier={1}
      style={[styles.caption, !!waiting && styles.waiting, !waiting && inactive && styles.inactive]}
    >
      {waiting || caption}
    </Text>
  </Press>
);

const styles = StyleSheet.create({
  button: {
    height: 44,
    minWidth: 88,
    paddingLeft: 12,
    alignItems: 'flex-end',
    justifyContent: 'center',
  },
  // Fills the button, so that it stands level with the text of an input beside it.
  caption: { fontSize: 15, lineHeight: 44, color: COLORS.textBase },
  waiting: { color: COLORS.textSecondary },
  inactive: { color: COLORS.textLighter },
});
