import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Card } from '@/components/Card';
import { CardHead } from '@/components/form/FormCard';
import { COLORS, SPACE } from '@/components/theme';
import { Text } from '@/platform/Text';
import { showYuan } from '../money';

interface BlockProps {
  title?: string;
  /** At the title's right. */
  aside?: ReactNode;
  children: ReactNode;
}

/** One subject of an order that is only read. What has rows to press is a `FormCard`. */
export const Block = ({ children, ...head }: BlockProps) => (
  <Card style={styles.block}>
    <CardHead {...head} />
    {children}
  </Card>
);

export const Line = () => <View style={styles.line} />;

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
  line: { height: StyleSheet.hairlineWidth, backgroundColor: COLORS.line },
  total: { flexDirection: 'row', alignItems: 'flex-end', gap: SPACE.s },
  grow: { flex: 1 },
  price: { fontSize: 18, lineHeight: 24, fontWeight: 'bold', color: COLORS.price },
});
