import { StyleSheet, View } from 'react-native';
import { Price } from '@/booking/common/show/Price';
import { COLORS, SPACE, TEXT } from '@/components/theme';
import { Text } from '@/platform/Text';

export interface ProductLook {
  name: string;
  /** By whom or what it is counted: 成人, 份. Languages that need fewer words leave some empty. */
  prices: (readonly [amount: number, ...units: string[]])[];
  note?: string;
}

/** Stands in a `ChoiceRow`: an insurance or a visa, with what it costs for each. */
export const ProductText = ({ name, prices, note }: ProductLook) => (
  <>
    <Text style={styles.name}>{name}</Text>
    <View style={styles.prices}>
      {prices.map(([amount, ...units], place) => (
        <Text key={place} style={styles.note}>
          <Price amount={amount} size={16} color={COLORS.textBase} />
          {` /${units.filter(Boolean).join('/')}`}
        </Text>
      ))}
    </View>
    {!!note && <Text style={styles.note}>{note}</Text>}
  </>
);

const styles = StyleSheet.create({
  name: { ...TEXT.heading, fontWeight: 'bold' },
  prices: { flexDirection: 'row', flexWrap: 'wrap', columnGap: SPACE.l },
  note: { ...TEXT.note, fontVariant: ['tabular-nums'] },
});
