/*
 * Lays a message and a retry button in white over the whole parent. With `box-none` the layer
 * itself takes no touches, so those beside the text and the button reach what lies beneath.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/platform/Text';
import { Press } from '../Press';

interface Props {
  reason?: string;
  onRetry: () => void;
}

/** Over a film that does not load. */
export const PlayerFailure = ({ reason = '视频加载失败', onRetry }: Props) => (
  <View role="alert" pointerEvents="box-none" style={styles.failure}>
    <Text style={styles.text}>{reason}</Text>
    <Press style={styles.retry} onPress={onRetry}>
      <Text style={styles.text}>重试</Text>
    </Press>
  </View>
);

/**
 * `as const` keeps the literal types; widened to `string`, these values would not fit the style
 * types.
 */
const middle = { alignItems: 'center', justifyContent: 'center' } as const;
const styles = StyleSheet.create({
  failure: { ...StyleSheet.absoluteFill, ...middle },
  text: { fontSize: 15, color: '#fff' },
  retry: {
    ...middle,
    marginTop: 16,
    width: 120,
    height: 40,
    borderRadius: 20,
    borderWidth: 1,
    borderColor: '#fff',
  },
});
