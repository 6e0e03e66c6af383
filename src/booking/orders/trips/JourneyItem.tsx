/*
 * Shows one trip as a line with its departure above the cards that `cardsOf` makes of it. The
 * departure is shown as it was sent, with its `T` turned into a blank, and not converted to
 * another zone. Cards have no identity of their own, so their place is their key.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/Icon';
import { COLORS, SPACE, TEXT } from '@/components/theme';
import type { JourneyInfo } from '@/net/services/JourneyInfo';
import { Text } from '@/platform/Text';
import { JourneyCard } from './JourneyCard';
import { cardsOf } from './JourneyCardInfo';

/** A trip of a customer: when it begins, and a card for each of its products. */
export const JourneyItem = observer(({ OrderInfo }: { OrderInfo: JourneyInfo }) => (
  <View style={styles.item}>
    <View style={styles.head}>
      <Icon icon="0xe670" size={15} color={COLORS.textLighter} />
      <Text style={TEXT.note}>{OrderInfo.DepartureDate.replace('T', ' ')}</Text>
    </View>
    {cardsOf(OrderInfo).map((Info, place) => (
      <JourneyCard key={place} Info={Info} />
    ))}
  </View>
));

/**
 * The item pads its sides and top but not its bottom, so the gap between two trips comes from the
 * lower one.
 */
const styles = StyleSheet.create({
  item: { paddingHorizontal: SPACE.m, paddingTop: SPACE.m },
  head: { flexDirection: 'row', alignItems: 'center', gap: 6 },
});
