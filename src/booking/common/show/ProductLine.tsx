import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/Icon';
import { COLORS, SPACE, TEXT } from '@/components/theme';
import { Text } from '@/platform/Text';
import { BreachLink } from './BreachLink';

interface Props {
  icon?: string;
  title: string;
  /** Below the title; empty ones are left out. */
  lines: readonly ReactNode[];
  price?: string;
  /** What goes against the travel policy; given, also when empty, there is a way to read it. */
  breach?: string;
}

/** One product on a card: what it is, for whom, what it costs and whether it breaks the policy. */
export const ProductLine = ({ icon, title, lines, price, breach }: Props) => (
  <View style={styles.product}>
    <Icon icon={icon} size={20} color={COLORS.primary} style={styles.icon} />
    <View style={styles.texts}>
      <View style={styles.line}>
        <Text style={styles.name}>{title}</Text>
        {!!price && <Text style={styles.price}>{price}</Text>}
      </View>
      <View style={styles.line}>
        <View style={styles.texts}>
          {lines.filter(Boolean).map((line, place) => (
            <Text key={place} style={TEXT.note}>
              {line}
            </Text>
          ))}
        </View>
        {breach !== undefined && <BreachLink text={breach} />}
      </View>
    </View>
  </View>
);

const styles = StyleSheet.create({
  product: { flexDirection: 'row' },
  icon: { width: 30, lineHeight: 22 },
  texts: { flex: 1 },
  line: { flexDirection: 'row', alignItems: 'flex-start', gap: SPACE.s },
  name: { ...TEXT.body, flex: 1 },
  price: { ...TEXT.body, fontWeight: 'bold' },
});
