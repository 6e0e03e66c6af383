/*
 * Draws a booked class as loose siblings in a fragment, so the parent must lay them out in a row,
 * as the foot of `TrainCard` does. The rules link takes the free width and so pushes calculation
 * and price to the right.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { Price } from '@/booking/common/show/Price';
import { railwayRules } from '@/booking/common/show/railwayRules';
import { Press } from '@/components/Press';
import { COLORS, SPACE, TEXT } from '@/components/theme';
import { locale, translate } from '@/i18n/locale';
import { Alert } from '@/platform/Alert';
import { Text } from '@/platform/Text';

interface Props {
  /** The class of its seats: 二等座 */
  name: string;
  /**
   * The amount as shown: nothing here multiplies it out, so beside "¥576x2" the caller passes
   * 1152.
   */
  price: number;
  /** What it is made of: "¥576x2". */
  calculation?: string;
}

/**
 * Runs on the press, so rules and labels are looked up then, not when the line is drawn.
 */
const showRules = () =>
  Alert.alert(locale.flights_ticketChangesBack, railwayRules(), [{ text: locale.confirm }]);

/** In a `TrainCard`: the class that is booked on it, its rules, and its price. */
export const ClassLine = observer(({ name, price, calculation }: Props) => (
  <>
    <Text style={styles.name}>{translate(name)}</Text>
    <Press role="link" style={styles.rules} hitSlop={12} onPress={showRules}>
      <Text style={styles.link}>{locale.flights_ticketChangesBack}</Text>
    </Press>
    {!!calculation && <Text style={styles.calculation}>{calculation}</Text>}
    <Price amount={price} color={COLORS.textBase} />
  </>
));

const styles = StyleSheet.create({
  name: { ...TEXT.heading, fontWeight: 'bold' },
  rules: { flex: 1, marginLeft: SPACE.s },
  link: { ...TEXT.note, color: COLORS.link },
  calculation: { ...TEXT.caption, marginRight: 6, fontVariant: ['tabular-nums'] },
});
