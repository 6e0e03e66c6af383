import { StyleSheet } from 'react-native';
import { Text } from '@/platform/Text';
import { Icon } from '../Icon';
import { Press } from '../Press';
import { COLORS } from '../theme';

interface Props {
  children: string;
  onPress: () => void;
}

/** Stands before a telephone number, and asks for its country. */
export const AreaCode = ({ children, onPress }: Props) => (
  <Press style={styles.button} aria-label="国家或地区代码" onPress={onPress}>
    {/* The number beside it needs the room. */}
    <Text maxFontSizeMultiplier={1} style={styles.code}>
      {children}
    </Text>
    <Icon icon="0xe631" size={12} color={COLORS.textLighter} />
  </Press>
);

const styles = StyleSheet.create({
  button: { height: 44, flexDirection: 'row', alignItems: 'center', gap: 4 },
  code: { fontSize: 16, lineHeight: 44, color: COLORS.textBase },
});
