import { StyleSheet, View } from 'react-native';
import { showYuan } from '@/booking/common/money';
import { Icon } from '@/components/Icon';
import { COLORS, SPACE, TEXT } from '@/components/theme';
import { Text } from '@/platform/Text';

interface Props {
  /** What the list said, and what the check found. */
  shown: number;
  now: number;
  /** What the prices are for, where they rose and where they fell. */
  dearer: string;
  cheaper: string;
}

/** Over an order form, when what was chosen costs something else than a moment ago. */
export const PriceChange = ({ shown, now, dearer, cheaper }: Props) =>
  showYuan(shown) === showYuan(now) ? null : (
    <View role="alert" style={styles.strip}>
      <Icon icon="0xe711" size={16} color={COLORS.textWaiting} />
      <Text style={styles.text}>
        {`${now > shown ? dearer : cheaper} `}
        <Text style={styles.shown}>{showYuan(shown)}</Text>
        {' → '}
        <Text style={styles.now}>{showYuan(now)}</Text>
      </Text>
    </View>
  );

const styles = StyleSheet.create({
  strip: {
    paddingHorizontal: SPACE.m,
    paddingVertical: SPACE.s,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.xs,
    backgroundColor: '#fff8f0',
  },
  text: { ...TEXT.note, flex: 1, fontVariant: ['tabular-nums'], color: COLORS.textWaiting },
  shown: { textDecorationLine: 'line-through' },
  now: { fontWeight: 'bold' },
});
