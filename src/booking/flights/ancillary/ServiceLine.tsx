/*
 * Draws one service as a row: name and note at the left, price with its unit, and a checkbox at
 * the right. Note and price come from the samples, so rows differ just in what the caller passes.
 */
import { StyleSheet, View } from 'react-native';
import { FormatPirce } from '@/components/bars';
import { Checkbox } from '@/components/choice';
import { Icon } from '@/components/Icon';
import { COLORS, SPACE, TEXT } from '@/components/theme';
import { Text } from '@/platform/Text';
import { samples } from './samples';

/**
 * An empty text for more counts as none: it is turned into false first, since React Native can't
 * draw a bare string outside a Text. The name is also what screen readers say for the box.
 */
interface Props {
  name: string;
  /** 起/人 */
  unit: string;
  /** Said below the price. */
  more?: string;
  /** The box stays ticked all the same. */
  onChange?: () => void;
}

/** A service with its price. */
export const ServiceLine = ({ name, unit, more, onChange }: Props) => (
  <View style={styles.line}>
    <View style={styles.texts}>
      <View style={styles.name}>
        <Text style={TEXT.body}>{name}</Text>
        <Icon icon="0xe61a" size={16} color={COLORS.textSecondary} />
      </View>
      <Text style={TEXT.caption}>{samples.serviceNote}</Text>
    </View>
    <View style={styles.price}>
      {FormatPirce(samples.servicePrice, null, 20, null, unit)}
      {!!more && <Text style={TEXT.caption}>{more}</Text>}
    </View>
    <Checkbox checked aria-label={name} onChange={onChange} />
  </View>
);

/**
 * The texts take the free width, so prices and boxes line up at the right however long a name is.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: SPACE.s },
  texts: { flex: 1 },
  name: { flexDirection: 'row', alignItems: 'center', gap: SPACE.xs },
  price: { alignItems: 'flex-end' },
});
