import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AirSummary, Berth } from '@/booking/common/flights';
import { airlineLogo, discountOf } from '@/booking/common/show/flightTexts';
import { Icon } from '@/components/Icon';
import { COLORS, TEXT } from '@/components/theme';
import { locale, translate } from '@/i18n/locale';
import { Picture } from '@/platform/Picture';
import { Text } from '@/platform/Text';
import { isShared, shownServices } from './flightTexts';

/** A flight, or one of its fares: then it has that fare's cabin and discount too. */
export type ShownFlight = AirSummary & Partial<Pick<Berth, 'CabinName' | 'DiscountRate'>>;

interface Props {
  flight: ShownFlight;
  isAbroad?: boolean;
}

const Fact = ({ children }: { children: ReactNode }) => (
  <Text style={[TEXT.caption, styles.divided]}>{children}</Text>
);

const Airline = observer(({ flight }: Props) => (
  <View style={[styles.airline, styles.divided]}>
    <Picture uri={airlineLogo(flight.MarketingAirline)} style={styles.logo} />
    <Text style={TEXT.caption}>
      {locale.lang !== 'EN' && `${flight.MarketingAirlineName} `}
      {flight.MarketingAirline}
      {flight.FlightNumber}
    </Text>
  </View>
));

/** Who flies, with what, and how well. */
export const Facts = observer(({ flight, isAbroad }: Props) => (
  <View style={styles.place}>
    <View style={styles.facts}>
      <Airline flight={flight} />
      {!!flight.Equipment && (
        <Fact>
          {locale.aircraftType} {flight.Equipment}
        </Fact>
      )}
      {!!flight.CabinName && (
        <Fact>
          {translate(flight.CabinName).trim()} {discountOf(flight.DiscountRate)}
        </Fact>
      )}
      {isAbroad && isShared(flight) && (
        <Text style={[TEXT.caption, styles.divided, styles.shared]}>{locale.flights_share}</Text>
      )}
      {!isAbroad && !!flight.OnTimeRate && !shownServices(flight).length && (
        <Fact>
          {locale.flights_onTime} {flight.OnTimeRate}
        </Fact>
      )}
    </View>
  </View>
));

/** What is on board. Its line has room for the punctuality too. */
export const Services = observer(({ flight }: Props) => {
  const services = shownServices(flight);
  if (!services.length) return null;
  const onTime = { icon: '0xe721', name: `${locale.flights_onTime} ${flight.OnTimeRate}` };
  // One text, which breaks between them: hundreds of these rows run by below a finger.
  return (
    <Text style={styles.services}>
      {(flight.OnTimeRate ? [onTime, ...services] : services).flatMap(({ icon, name }) => [
        <Icon key={name} icon={icon} size={13} color={COLORS.textSecondary} />,
        `\u00a0${name.replaceAll(' ', '\u00a0')}   `,
      ])}
    </Text>
  );
});

const styles = StyleSheet.create({
  place: { flexGrow: 1, flexShrink: 1, overflow: 'hidden' },
  // The line before the first fact of each row lies out of sight.
  facts: {
    marginLeft: -7,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: 6,
    rowGap: 4,
  },
  airline: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  logo: { width: 14, height: 14, borderRadius: 3 },
  divided: { paddingLeft: 6, borderLeftWidth: 1, borderLeftColor: COLORS.line },
  shared: { color: COLORS.link },
  services: { ...TEXT.caption, lineHeight: 20 },
});
