import { observer } from 'mobx-react-lite';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { Price } from '@/booking/common/show/Price';
import { hasLargeText, SPACE, TEXT } from '@/components/theme';
import { locale } from '@/i18n/locale';
import { Text } from '@/platform/Text';
import type { ShownFlight } from './FlightFacts';

/** Whoever lays a fare over its flight has found it there. */
export const isSoldOut = ({ CabinName, BerthList }: ShownFlight) => !CabinName && !BerthList.length;

/** What a flight costs at least, or what its fare costs. */
export const FlightPrice = observer(({ flight }: { flight: ShownFlight }) => (
  <View style={styles.price}>
    {isSoldOut(flight) ? (
      <Text style={styles.soldOut}>{locale.flights_flightNotSeat}</Text>
    ) : (
      <>
        <Price
          size={22}
          amount={flight.Price}
          suffix={flight.CabinName ? undefined : locale.flights_priceUp}
        />
        <Text style={styles.tax}>
          {locale.flights_enginePlusFuel} ¥{flight.Tax}
        </Text>
      </>
    )}
  </View>
));

/** What the whole journey costs that a flight abroad belongs to. */
export const JourneyPrice = observer(
  ({ flight, withTax }: { flight: ShownFlight; withTax?: boolean }) => (
    <View style={[styles.price, styles.slim]}>
      <Price size={22} amount={withTax ? flight.TotalPrice : flight.Price} />
      <Text style={styles.tax}>
        {withTax
          ? locale.flights_fullPriceincludingTax
          : `${locale.flights_taxation} ¥${flight.Tax}`}
      </Text>
    </View>
  ),
);

/** A line of its own, with the price at its end. */
const below: ViewStyle = { flexDirection: 'row-reverse', alignItems: 'baseline', gap: SPACE.s };

const styles = StyleSheet.create({
  // The same in all rows, so that the times stand below each other.
  price: hasLargeText ? below : { width: 92, alignItems: 'flex-end' },
  slim: hasLargeText ? {} : { width: 84 },
  // Reaches beyond the price where it is longer: in English the names beside it are short.
  tax: {
    ...TEXT.caption,
    width: hasLargeText ? 'auto' : 130,
    fontSize: 11,
    lineHeight: 18,
    textAlign: 'right',
    fontVariant: ['tabular-nums'],
  },
  soldOut: { ...TEXT.note, paddingTop: 4, textAlign: 'right' },
});
