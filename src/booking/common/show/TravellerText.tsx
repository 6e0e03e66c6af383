import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/Icon';
import { COLORS, TEXT } from '@/components/theme';
import { Text } from '@/platform/Text';
import type { ShownTraveller } from '../travellers/travellers';

/** A traveller, and on what he travels; in red what keeps him from it. */
export const TravellerText = ({ name, latinName, certificate, isWrong }: ShownTraveller) => (
  <>
    <Text style={styles.name}>
      {name}
      <Text style={styles.latin}>{`   ${latinName}`}</Text>
    </Text>
    <View style={styles.certificate}>
      {isWrong && <Icon icon="0xe67a" size={14} color={COLORS.price} />}
      <Text style={[styles.number, isWrong && styles.wrong]}>{certificate}</Text>
    </View>
  </>
);

const styles = StyleSheet.create({
  name: { ...TEXT.heading, fontWeight: 'bold' },
  latin: { ...TEXT.note, fontWeight: 'normal' },
  certificate: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  number: { ...TEXT.note, flex: 1, fontVariant: ['tabular-nums'] },
  wrong: { color: COLORS.price },
});
