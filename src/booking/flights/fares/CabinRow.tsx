/*
 * Draws one fare as a row: price, tags and terms on the left, the booking button and the seats
 * left on the right. The button hands page, list, flight and fare to chooseFare unless the caller
 * passes a handler of its own; in the same way the terms open showRules unless onTermClick
 * replaces it. The smaller components draw the parts of the row.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import type { AirSummary, Berth, Brand } from '@/booking/common/flights';
import { seatsLeft } from '@/booking/common/flights/seatsLeft';
import { discountOf } from '@/booking/common/show/flightTexts';
import { Price } from '@/booking/common/show/Price';
import { NEXT } from '@/booking/common/show/surfaces';
import { Tag } from '@/booking/common/show/Tag';
import { SafeHtml } from '@/components/html';
import { Icon } from '@/components/Icon';
import { ModalBox } from '@/components/ModalBox';
import { Press } from '@/components/Press';
import { COLORS, SPACE, TEXT } from '@/components/theme';
import { locale, translate } from '@/i18n/locale';
import { usePage } from '@/navigation';
import { Text } from '@/platform/Text';
import { tellBreaches } from '../breachText';
import { BrandStrip } from './BrandStrip';
import { chooseFare } from './chooseFare';
import type { LegOffers } from './LegOffers';

/** Fewer than this are told in orange. */
const FEW_SEATS = 5;

/**
 * A row without store can still be shown, but booking then depends on onItemClick.
 */
interface Props {
  /** The fare, and the flight that it belongs to. */
  data: Berth;
  rowData: AirSummary;
  /** The list that it stands in. */
  store?: LegOffers;
  brand?: Brand;
  /** In place of what "退改签" and "订" do in a list. */
  onTermClick?: () => void;
  onItemClick?: () => void;
}

/** One fare of a flight: what it costs, what it allows, and the way to book it. */
export const CabinRow = observer(({ data: fare, rowData, store, brand, ...on }: Props) => {
  // Has to stand before the early return, since hooks must run in the same order on each render.
  const page = usePage();
  const seats = seatsLeft(fare.Seats);
  // A fare without seats takes up no row, so a caller that maps over fares need not filter them
  // first.
  if (!seats) return null;
  const book = () => {
    // With the page or the list missing, a press does nothing. The promise is not awaited, as
    // nothing follows it here; chooseFare itself ignores a second press while the first is under
    // way.
    if (page && store) void chooseFare(page, store, rowData, fare);
  };
  // Only an explicit false brings the policy tag; a fare with IsConformPolicy left out shows none.
  // The limit for orange is exclusive: 4 seats are told in it, 5 are not.
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <View style={styles.line}>
          <Price size={22} amount={fare.Price} />
          {fare.AgencyCode === 'CZA' && <Tag>{locale.flights_fromAirline}</Tag>}
          {!!fare.BigCustomerCode && <Tag>{locale.flights_xie}</Tag>}
          {fare.IsConformPolicy === false && <Breach fare={fare} />}
          {!!brand && <Text style={styles.brand}>{brand.BrandName}</Text>}
        </View>
        <Terms fare={fare} onPress={on.onTermClick ?? (() => showRules(fare))} />
        <Included fare={fare} />
        {!!brand && <BrandStrip brand={brand} />}
      </View>
      <Press style={styles.book} onPress={on.onItemClick ?? book}>
        <View style={styles.button}>
          <Text style={styles.buttonText}>{locale.flights_book}</Text>
        </View>
        <Text style={[styles.seats, seats < FEW_SEATS && styles.few]}>
          {`${locale.flights_surplus}${seats}${locale.flights_ticketNumber}`}
        </Text>
      </Press>
    </View>
  );
});

/** For refunds and changes. */
export function showRules({ Rule }: Pick<Berth, 'Rule'>) {
  // An empty Rule falls back to the airline's text just as a missing one does, hence || and not
  // ??. Newlines become break tags because HTML would otherwise run the lines together.
  const html = (Rule || locale.flights_rulesOfAirline).replaceAll('\n', '<br>');
  new ModalBox().alert(
    <SafeHtml html={html} style={TEXT.heading} />,
    locale.flights_ticketChangesBack,
  );
}

/** Tells which rules of the travel policy it breaks. */
const Breach = observer(({ fare }: { fare: Berth }) => (
  <Press style={styles.reach} onPress={() => tellBreaches(fare, 0)}>
    <Tag tone="wrong">{locale.flights_violatePolicy}</Tag>
  </Press>
));

/** 经济舱E 3.8折 | 退改签 */
const Terms = observer(({ fare, onPress }: { fare: Berth; onPress: () => void }) => (
  <View style={styles.line}>
    <Text style={styles.cabin}>
      {`${translate(fare.CabinName)}${fare.FlightCOS} ${discountOf(fare.DiscountRate)}`.trim()}
    </Text>
    {/* English texts often need a second line, which would leave it alone at the end of the first. */}
    {locale.lang !== 'EN' && <View style={styles.divider} />}
    <Press style={[styles.reach, styles.rules]} onPress={onPress}>
      <Text style={TEXT.note}>{locale.flights_ticketChangesBack}</Text>
      <Icon icon="0xe677" size={11} color={COLORS.textSecondary} />
    </Press>
  </View>
));

const Included = observer(({ fare }: { fare: Berth }) => {
  // What counts is whether Food and CondBaggage are filled, not what they say: '早餐' and '20KG'
  // give the two labels. The filter drops the empty values that && leaves behind.
  const included = [
    fare.Food && locale.flights_withMeal,
    fare.CondBaggage && locale.flights_withBaggage,
  ].filter(Boolean);
  // An empty line would still add the column's gap of 2.
  if (!included.length) return null;
  return (
    <View style={styles.line}>
      {included.map((text) => (
        <View key={text} style={styles.included}>
          <Icon icon="0xe678" size={11} color={COLORS.primary} />
          <Text style={TEXT.caption}>{text}</Text>
        </View>
      ))}
    </View>
  );
});

/**
 * The booking column is fixed at 60 while texts takes the rest, so the buttons line up from row to
 * row. Their radius of 16 is half the height, which rounds the ends fully; change both together.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACE.s, paddingVertical: 12 },
  texts: { flex: 1, gap: 2 },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 6 },
  // Room for a finger that takes none from the texts around.
  reach: { paddingVertical: 11, marginVertical: -11 },
  brand: { ...TEXT.body, fontWeight: 'bold' },
  cabin: { ...TEXT.note, color: COLORS.textBase },
  divider: { width: StyleSheet.hairlineWidth, height: 11, backgroundColor: COLORS.textLighter },
  rules: { flexDirection: 'row', alignItems: 'center' },
  included: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  book: { width: 60, paddingVertical: 2, alignItems: 'center', gap: 2 },
  button: {
    width: 60,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: NEXT.fill,
  },
  buttonText: { ...TEXT.heading, fontWeight: 'bold', color: '#fff' },
  seats: { ...TEXT.caption, fontVariant: ['tabular-nums'] },
  few: { color: COLORS.textWaiting },
});
