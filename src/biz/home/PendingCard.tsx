/*
 * Shows one waiting order or application as a card: how long it has waited, and a sentence saying
 * what it is. `pendingText` builds the sentence from the item alone and is exported, so it can be
 * checked without drawing anything. The waiting time is worked out on each render from the clock
 * of `useNow`.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { Product } from '@/booking/common/codes';
import { productName } from '@/booking/common/show/products';
import { Card } from '@/components/Card';
import { Icon } from '@/components/Icon';
import { COLORS, SPACE, TEXT } from '@/components/theme';
import { locale } from '@/i18n/locale';
import { getTimeLength } from '@/i18n/timeLength';
import { dottedTime } from '@/i18n/times';
import { display } from '@/platform/display';
import { Text } from '@/platform/Text';
import { CardHead } from './CardHead';
import type { PendingItem } from './lookups';
import { useNow } from './useNow';

/** What waits, in a sentence: which product, from when, and for whom. */
export function pendingText(item: PendingItem) {
  // Only an undefined product falls back to a domestic flight; the default does not apply to null.
  const { DepartureDate, product = Product.domesticFlight, travellers, isApplication } = item;
  // A hotel stay begins with checking in, everything else with a departure.
  const begins =
    product === Product.hotel ? locale.home_trial_checkIn : locale.home_trial_departure;
  // The order of the parts is the word order of the sentence. Without a date both the date and its
  // verb drop out together, so no verb is left hanging. The closing text is added after the join
  // and so gets no blank before it, even in English.
  const parts = [
    locale.home_trial_ticket,
    ...(DepartureDate ? [dottedTime(DepartureDate), begins] : []),
    productName(product),
    isApplication ? locale.home_trial_apply : locale.home_trial_order,
    locale.home_trial_applyTxt,
    display.name(travellers),
  ];
  // English words need a blank between them.
  return parts.join(locale.lang === 'EN' ? ' ' : '') + locale.home_trial_applyTxt2;
}

interface Props {
  item: PendingItem;
  onPress: () => void;
}

/** The first of what waits for the approver. */
export const PendingCard = observer(({ item, onPress }: Props) => {
  // A new time arrives every half minute and renders the card again, which keeps the waiting time
  // current.
  const now = useNow();
  const waited = locale.home_trial_waiting + getTimeLength(item.CreateTime, now);
  return (
    <Card style={styles.card} onPress={onPress}>
      <CardHead
        icon="0xe664"
        color={COLORS.errorColor}
        title={locale.waitMyApproval}
        time={waited}
      />
      <View style={styles.body}>
        <Text style={styles.text}>{pendingText(item)}</Text>
        <Icon icon="0xe677" size={16} color={COLORS.textSecondary} />
      </View>
    </Card>
  );
});

const styles = StyleSheet.create({
  card: { gap: SPACE.s },
  body: { flexDirection: 'row', alignItems: 'center', gap: SPACE.s },
  text: { ...TEXT.body, flex: 1 },
});
