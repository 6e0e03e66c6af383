import { StyleSheet } from 'react-native';
import { Icon } from '@/components/Icon';

/** Lies over a film that a tap would play. */
export const PlayMark = ({ size }: { size: number }) => (
  <Icon
    icon="0xe6cc"
    size={size}
    color="rgba(255,255,255,0.9)"
    style={[styles.mark, { lineHeight: size }]}
  />
);

const styles = StyleSheet.create({
  // Covers may be white, too.
  mark: { textShadowColor: 'rgba(0,0,0,0.35)', textShadowRadius: 8 },
});
