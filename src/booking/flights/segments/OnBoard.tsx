/*
 * Draws two wrapping rows about one flight segment: first the logo, flight number and operating
 * carrier, then aircraft, duration, punctuality and services. Everything is worked out from the
 * flight record handed in and the current language, and nothing is kept between draws. Facts
 * without a value are left out, so the second row may be empty.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import type { SegmentFlight } from '@/booking/common/flights';
import { airlineLogo } from '@/booking/common/show/flightTexts';
import { Icon } from '@/components/Icon';
import { COLORS, TEXT } from '@/components/theme';
import { locale } from '@/i18n/locale';
import { Picture } from '@/platform/Picture';
import { Text } from '@/platform/Text';
import { serviceIcons, shownServices } from '../list/flightTexts';

/** Meals, too: a list would show them with nearly every flight. */
const icons = { ...serviceIcons, Food: '0xe621' };

/** Who flies, with what, how well, and what there is on board. */
export const OnBoard = observer(({ flight }: { flight: SegmentFlight }) => {
  // The default keeps the word "undefined" out of the text when the airline has no name.
  const { MarketingAirline, MarketingAirlineName = '', OnTimeRate } = flight;
  // Outside English the name goes before the code: name "A", airline "XY" and number 12 give "A
  // XY12", in English "XY12". As this is a string, the sum that uses it joins texts even where
  // FlightNumber is a number.
  const name = locale.lang === 'EN' ? '' : `${MarketingAirlineName} `;
  return (
    <View style={styles.texts}>
      <View style={styles.facts}>
        <Picture uri={airlineLogo(MarketingAirline)} style={styles.logo} />
        <Text style={styles.airline}>{name + MarketingAirline + flight.FlightNumber}</Text>
        <Carrier flight={flight} />
      </View>
      <View style={styles.facts}>
        {!!flight.Equipment && (
          <Text style={TEXT.caption}>{`${locale.aircraftType} ${flight.Equipment}`}</Text>
        )}
        {!!flight.ElapsedTime && <Fact icon="0xe670" text={flight.ElapsedTime} />}
        {!!OnTimeRate && <Fact icon="0xe721" text={`${locale.flights_onTime} ${OnTimeRate}`} />}
        {shownServices(flight, icons).map((service) => (
          <Fact key={service.name} icon={service.icon} text={service.name} />
        ))}
      </View>
    </View>
  );
});

/** Who really flies, where another airline sells it. */
const Carrier = observer(({ flight }: { flight: SegmentFlight }) => {
  const { MarketingAirline, OperatingAirline, OperatingAirlineName = '' } = flight;
  // Codes are compared, not names, so a flight flown by its own seller gets no carrier text, nor
  // does one whose operator is unknown.
  if (!OperatingAirline || OperatingAirline === MarketingAirline) return null;
  const text =
    locale.lang === 'EN'
      ? `${locale.flights_carrier} ${OperatingAirline}`
      : `由(${OperatingAirlineName} ${OperatingAirline})${locale.flights_carrier}`;
  return <Text style={styles.carrier}>{text}</Text>;
});

/**
 * Draws any text it gets, even an empty one, so callers test the value first. They test with !!
 * because a bare 0 left inside a View would make React Native fail.
 */
const Fact = ({ icon, text }: { icon: string; text: string }) => (
  <View style={styles.fact}>
    <Icon icon={icon} size={13} color={COLORS.textSecondary} />
    <Text style={TEXT.caption}>{text}</Text>
  </View>
);

const styles = StyleSheet.create({
  texts: { gap: 2 },
  facts: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 6, rowGap: 2 },
  fact: { flexDirection: 'row', alignItems: 'center', gap: 3 },
  logo: { width: 15, height: 15, borderRadius: 3 },
  airline: { ...TEXT.note, color: COLORS.textBase },
  carrier: { ...TEXT.caption, color: COLORS.textWaiting },
});
