import { StyleSheet, View } from 'react-native';
import { Icon } from './Icon';
import { Press } from './Press';
import { COLORS } from './theme';

interface Props {
  icon?: string | number;
  /** What screen readers call it. */
  label?: string;
  /** A dot says that what it opens has an effect now, such as a filter. */
  hasDot?: boolean;
  onPress?: () => void;
}

/** An icon in a page's bar, to press. */
export const BarIcon = ({ icon, label, hasDot, onPress }: Props) => (
  <Press style={styles.control} aria-label={label} onPress={onPress}>
    <Icon icon={icon} size={20} color="#fff" />
    {hasDot && <View style={styles.dot} />}
  </Press>
);

const styles = StyleSheet.create({
  control: { width: 40, height: 44, alignItems: 'center', justifyContent: 'center' },
  dot: {
    position: 'absolute',
    top: 10,
    right: 6,
    width: 8,
    height: 8,
    borderRadius: 4,
    backgroundColor: COLORS.secondary,
  },
});
