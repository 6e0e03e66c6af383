/*
 * Lays out a menu line on a CardRow: an icon, a title with a note below, and a value. The texts
 * take all free width, which pushes the value to the right edge. A string value is wrapped in
 * Text, as React Native demands; an element is drawn as it comes.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CardRow } from '@/components/form/FormCard';
import { Icon } from '@/components/Icon';
import { COLORS, SPACE, TEXT } from '@/components/theme';
import { Text } from '@/platform/Text';

interface Props {
  icon?: string;
  /**
   * Colours the icon only.
   */
  color?: string;
  title: string;
  /** Small, below the title. */
  note?: string;
  /** At the right: a text, or an element. */
  value?: ReactNode;
  onPress?: () => void;
}

/** One line of the adviser's own menu. */
export const Row = ({ icon, color = COLORS.primary, title, note, value, onPress }: Props) => (
  <CardRow style={styles.row} onPress={onPress}>
    {icon && <Icon icon={icon} size={20} color={color} />}
    <View style={styles.texts}>
      <Text style={TEXT.heading}>{title}</Text>
      {!!note && <Text style={TEXT.note}>{note}</Text>}
    </View>
    {typeof value === 'string' ? <Text style={styles.value}>{value}</Text> : value}
  </CardRow>
);

/**
 * A least height, not a fixed one, lets the row grow with its note.
 */
const styles = StyleSheet.create({
  row: { minHeight: 50, paddingVertical: SPACE.s },
  texts: { flex: 1 },
  value: { ...TEXT.body, color: COLORS.textLight },
});
