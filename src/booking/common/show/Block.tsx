import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Card } from '@/components/Card';
import { COLORS, SPACE, TEXT } from '@/components/theme';
import { Text } from '@/platform/Text';
import { showYuan } from '../money';

interface BlockProps {
  title?: string;
  /** At the title's right. */
  aside?: ReactNode;
  children: ReactNode;
}

/** One subject of an order's page. */
export const Block = ({ title, aside, children }: BlockProps) => (
  <Card style={styles.block}>
    {!!title && (
      <View style={styles.head}>
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        {aside}
      </View>
    )}
    {children}
  </Card>
);

export const Line = () => <View style={styles.line} />;

interface FactProps {
  label: string;
  /** Without one there is no row. */
  value?: string | number;
  /** Amounts stand out. */
  isAmount?: boolean;
}

/** A label and what it names; the values of all rows stand in one line. */
export const Fact = ({ label, value, isAmount }: FactProps) =>
  value === undefined || value === '' ? null : (
    <View style={styles.fact}>
      <Text style={styles.label}>{label}</Text>
      <Text style={[styles.value, isAmount && styles.amount]}>{value}</Text>
    </View>
  );

interface TotalProps {
  /** What the amount is for. */
  children?: ReactNode;
  amount?: number;
}

/** The foot of a block: its price. */
export const Total = ({ children, amount }: TotalProps) => (
  <View style={styles.total}>
    <View style={styles.grow}>{children}</View>
    <Text style={styles.price}>{showYuan(amount)}</Text>
  </View>
);

const styles = StyleSheet.create({
  block: { gap: SPACE.s },
  head: { flexDirection: 'row', alignItems: 'center', gap: SPACE.s },
  title: { ...TEXT.heading, flex: 1, fontWeight: 'bold' },
  line: { height: StyleSheet.hairlineWidth, backgroundColor: COLORS.line },
  fact: { flexDirection: 'row' },
  label: { ...TEXT.body, width: 100, fontSize: 14, color: COLORS.textSecondary },
  value: { ...TEXT.body, flex: 1, fontSize: 14 },
  amount: { color: COLORS.price, fontWeight: 'bold' },
  total: { flexDirection: 'row', alignItems: 'flex-end', gap: SPACE.s },
  grow: { flex: 1 },
  price: { fontSize: 18, lineHeight: 24, fontWeight: 'bold', color: COLORS.price },
});
