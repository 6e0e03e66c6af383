/*
 * Draws a card for one leg of a journey: a bar with its tag, cities, date and total time, and
 * below it the single flights. The bar reads the summary as a whole, from first departure to last
 * arrival, while flightsOf splits the same summary for the details. The details are passed as
 * disabled. As an observer the card draws itself again when observable data it read changes.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import type { AirSummary } from '@/booking/common/flights';
import { flightsOf } from '@/booking/common/flights/flightsOf';
import { cityOf } from '@/booking/common/show/flightTexts';
import { SHADES } from '@/booking/common/show/surfaces';
import { Tag } from '@/booking/common/show/Tag';
import { Card } from '@/components/Card';
import { COLORS, SPACE, TEXT } from '@/components/theme';
import { locale } from '@/i18n/locale';
import { showTime } from '@/i18n/times';
import { Text } from '@/platform/Text';
import { openingCard } from '../list/openingCard';
import { FlightSegmentDetail } from '../segments/FlightSegmentDetail';

/**
 * The caller words the tag; the card doesn't work out which leg it is.
 */
interface Props {
  /** 去程 */
  leg: string;
  /**
   * The whole option, connections included: one from CAN by IST to LHR is headed by the cities of
   * CAN and LHR.
   */
  flight: AirSummary;
}

/** A leg of the journey whose prices follow. */
export const CabinLeg = observer(({ leg, flight }: Props) => (
  <Card style={openingCard.card}>
    <View style={styles.bar}>
      <Tag filled>{leg}</Tag>
      <Text style={styles.route}>{`${cityOf(flight.Departure)} - ${cityOf(flight.Arrival)}`}</Text>
      <Text style={styles.fact}>{showTime(flight.DepartureDate, 'YYYY-MM-DD(ddd)')}</Text>
      <Text style={styles.fact}>{`${locale.flights_totalTime}:${flight.TotalFlightTime}`}</Text>
    </View>
    <View style={styles.flights}>
      <FlightSegmentDetail disabled data={flightsOf(flight)} />
    </View>
  </Card>
));

/**
 * The bar has a least height instead of a fixed one because its facts wrap on narrow screens and
 * it has to grow with them. Digits of equal width keep dates and times aligned from card to card.
 */
const styles = StyleSheet.create({
  bar: {
    minHeight: 40,
    paddingHorizontal: SPACE.m,
    paddingVertical: SPACE.xs,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    columnGap: 8,
    backgroundColor: SHADES.settled,
  },
  route: { ...TEXT.note, fontWeight: 'bold', color: COLORS.textBase },
  fact: { ...TEXT.caption, color: COLORS.textLight, fontVariant: ['tabular-nums'] },
  flights: { paddingHorizontal: SPACE.m },
});
