/*
 * Shows a failure with a button to try again, either centred on a page with a picture or as a
 * single row without one. It keeps no state: the owner has to take it away once a retry is under
 * way or has succeeded.
 */
import { Image, StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { Text } from '../platform/Text';
import { Press } from './Press';
import { COLORS } from './theme';

interface Props {
  message: string;
  onRetry: () => void;
  /** One line, below rows that are there. */
  small?: boolean;
}

/** Says where it happened what went wrong, and offers to try again. */
export const LoadError = ({ message, onRetry, small }: Props) => (
  <View role="alert" style={small ? styles.line : styles.page}>
    {!small && (
      <Image
        source={require('../images/empty/network.png') as ImageSourcePropType}
        style={styles.picture}
      />
    )}
    <Text style={styles.text}>{message}</Text>
    <Press style={[styles.button, small && styles.smallButton]} onPress={onRetry}>
      <Text style={styles.caption}>重试</Text>
    </Press>
  </View>
);

/**
 * `page` grows into free room but isn't squeezed below its content. `flexShrink` lets a long
 * message wrap in the row instead of pushing the button out. `smallButton` is laid over `button`,
 * so it only names what differs, such as a height of 32 for 40.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, padding: 30, alignItems: 'center', justifyContent: 'center' },
  line: { padding: 10, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  picture: { width: 120, height: 120 },
  text: {
    flexShrink: 1,
    fontSize: 15,
    lineHeight: 22,
    color: COLORS.textLight,
    textAlign: 'center',
  },
  button: {
    marginTop: 16,
    minWidth: 120,
    height: 40,
    borderRadius: 20,
    borderWidth: 1,
    borderColor: COLORS.primary,
    alignItems: 'center',
    justifyContent: 'center',
  },
  smallButton: { marginTop: 0, marginLeft: 12, minWidth: 64, height: 32 },
  caption: { fontSize: 15, color: COLORS.primary },
});
