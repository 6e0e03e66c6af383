import { StyleSheet, type ColorValue } from 'react-native';
import { Text } from '@/platform/Text';
import { Icon } from './Icon';
import { PlainRow } from './PlainRow';
import { COLORS, TEXT } from './theme';

interface Props {
  leftText: string;
  rightText?: string | null;
  leftColor?: ColorValue;
  rightColor?: ColorValue;
  /** It can be pressed and says so by an arrow. */
  isVisible?: boolean;
  clickEvent?: () => void;
  /** The width of a line above it. */
  BorderTop?: number;
}

/** A row with a label and its value. */
export const InfoBar = ({ leftText, rightText, isVisible, clickEvent, ...look }: Props) => (
  <PlainRow
    style={[styles.row, { borderTopWidth: look.BorderTop }]}
    onPress={isVisible ? clickEvent : undefined}
  >
    <Text style={[TEXT.body, styles.label, look.leftColor && { color: look.leftColor }]}>
      {leftText}
    </Text>
    <Text style={[TEXT.body, styles.value, look.rightColor && { color: look.rightColor }]}>
      {rightText}
    </Text>
    {isVisible && <Icon icon="0xe677" style={styles.arrow} />}
  </PlainRow>
);

const styles = StyleSheet.create({
  row: { gap: 0, borderTopColor: COLORS.listBorder },
  label: { minWidth: '30%' },
  value: { flex: 1, minWidth: 0 },
  arrow: { fontSize: 16, color: COLORS.textSecondary },
});
