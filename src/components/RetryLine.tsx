import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { locale } from '@/i18n/locale';
import { Text } from '@/platform/Text';
import { Press } from './Press';
import { COLORS, SPACE, TEXT } from './theme';

interface Props {
  message: string;
  onRetry: () => void;
  /** The button's text; else the usual one. */
  action?: string;
}

/** Below or beside what is there: says that the rest did not come, and offers to try again. */
export const RetryLine = observer(({ message, onRetry, action }: Props) => (
  <View role="alert" style={styles.line}>
    <Text style={styles.text}>{message}</Text>
    <Press style={styles.button} onPress={onRetry}>
      <Text style={styles.action}>{action ?? locale.state_retry}</Text>
    </Press>
  </View>
));

const styles = StyleSheet.create({
  line: {
    padding: SPACE.s,
    gap: SPACE.s,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  text: { ...TEXT.body, flexShrink: 1, color: COLORS.textLight },
  button: {
    height: 40,
    paddingHorizontal: SPACE.m,
    justifyContent: 'center',
    borderRadius: 20,
    borderWidth: 1,
    borderColor: COLORS.primary,
  },
  action: { ...TEXT.body, color: COLORS.primary },
});
