import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Card } from '@/components/Card';
import { Icon } from '@/components/Icon';
import { Press } from '@/components/Press';
import { COLORS, SPACE, TEXT } from '@/components/theme';
import { Text } from '@/platform/Text';

interface Props {
  icon?: string;
  color?: string;
  title: string;
  /** Small, below the title. */
  note?: string;
  /** At the right: a text, or an element. */
  value?: ReactNode;
  /** What leads somewhere ends with an arrow; a row with a value does without. */
  onPress?: () => void;
}

/** One line of the adviser's own pages. */
export function Row({ icon, color = COLORS.primary, title, note, value, onPress }: Props) {
  const content = (
    <>
      {icon && <Icon icon={icon} size={20} color={color} />}
      <View style={typeof value !== 'string' && styles.texts}>
        <Text style={TEXT.heading}>{title}</Text>
        {!!note && <Text style={TEXT.note}>{note}</Text>}
      </View>
      {typeof value === 'string' ? <Text style={styles.value}>{value}</Text> : value}
      {onPress && value === undefined && (
        <Icon icon="0xe62d" size={16} color={COLORS.textLighter} />
      )}
    </>
  );
  if (!onPress) return <View style={styles.row}>{content}</View>;
  return (
    <Press hitSlop={0} style={styles.row} onPress={onPress}>
      {content}
    </Press>
  );
}

/** A card of them. */
export const Rows = ({ children }: { children: ReactNode }) => (
  <Card style={styles.card}>
    <View style={styles.rows}>{children}</View>
  </Card>
);

const styles = StyleSheet.create({
  card: { padding: 0, overflow: 'hidden' },
  // Hides the last one's line.
  rows: { marginBottom: -StyleSheet.hairlineWidth },
  row: {
    minHeight: 50,
    paddingHorizontal: SPACE.m,
    paddingVertical: SPACE.s,
    gap: SPACE.s,
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: COLORS.listBorder,
  },
  texts: { flex: 1 },
  // A long address breaks where it has to.
  value: { ...TEXT.body, flex: 1, minWidth: 0, color: COLORS.textLight, textAlign: 'right' },
});
