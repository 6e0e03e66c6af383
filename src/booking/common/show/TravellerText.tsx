/*
 * Shows a traveller's name with the Latin one behind it, and the certificate below. When isWrong
 * is set, the certificate text itself is shown as the problem, with an icon. There is no box
 * around the lines, so the parent lays them out.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/Icon';
import { COLORS, TEXT } from '@/components/theme';
import { Text } from '@/platform/Text';
import type { ShownTraveller } from '../travellers/travellers';

/** A traveller, and on what he travels; in red what keeps him from it. */
export const TravellerText = ({ name, latinName, certificate, isWrong }: ShownTraveller) => (
  <>
    <Text isName style={styles.name}>
      {name}
      <Text style={styles.latin}>{`   ${latinName}`}</Text>
    </Text>
    {isWrong ? (
      <View style={styles.problem}>
        <Icon icon="0xe67a" size={14} color={COLORS.price} />
        <Text style={styles.wrong}>{certificate}</Text>
      </View>
    ) : (
      <Text style={styles.number}>{certificate}</Text>
    )}
  </>
);

/**
 * The problem text takes the rest of the row, so a long one wraps beside its icon.
 */
const styles = StyleSheet.create({
  name: { ...TEXT.heading, fontWeight: 'bold' },
  latin: { ...TEXT.note, fontWeight: 'normal' },
  number: { ...TEXT.note, fontVariant: ['tabular-nums'] },
  problem: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  wrong: { ...TEXT.note, flex: 1, color: COLORS.price },
});
