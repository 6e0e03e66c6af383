import { StyleSheet, View } from 'react-native';
import { SPACE, TEXT } from '@/components/theme';
import { Text } from '@/platform/Text';
import { shownDate, shownText, type TicketOrder } from './orderTexts';

/** A chosen order on one line; its title gives way to the date. */
export const OrderLine = ({ order }: { order: TicketOrder }) => (
  <View style={styles.line}>
    <Text numberOfLines={1} style={styles.text}>
      {shownText(order)}
    </Text>
    <Text style={TEXT.note}>{shownDate(order)}</Text>
  </View>
);

const styles = StyleSheet.create({
  line: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: SPACE.xs },
  text: { ...TEXT.body, flexShrink: 1 },
});
