/*
 * Draws one leg of a trip: an optional head, then its flights in order with the stay between each
 * two. The raw flights are first turned into texts, and the parts below only lay these out. Every
 * flight is given the departure of the first one, so that day marks grow along the whole leg
 * instead of starting again after a transfer. A stay is worked out from two neighbours, which is
 * why `list` has to be in the order of travel.
 */
import { observer } from 'mobx-react-lite';
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/Icon';
import { Photo } from '@/components/Photo';
import { Press } from '@/components/Press';
import { COLORS, SPACE, TEXT } from '@/components/theme';
import { locale } from '@/i18n/locale';
import { clock, dayMark, shortDay, timeBetween } from '@/i18n/times';
import { Text } from '@/platform/Text';
import type { SegmentFlight } from '../flights';
import { airlineLogo, airportOf } from './flightTexts';
import { BETWEEN } from './surfaces';
import { Tag } from './Tag';
import { Way } from './Way';

/**
 * Only what the card reads of a flight, so a caller need not have a whole `SegmentFlight`. The two
 * fields added here may be missing.
 */
type LegFlight = Pick<
  SegmentFlight,
  | 'DepartureInfo'
  | 'ArrivalInfo'
  | 'DepartureDate'
  | 'ArrivalDate'
  | 'DepartureTerminal'
  | 'ArrivalTerminal'
  | 'MarketingAirline'
  | 'FlightNumber'
  | 'Equipment'
  | 'ElapsedTime'
> & {
  MarketingAirlineName?: string;
  /** The stay before it, in the words of an order. */
  IsTurn?: string;
};

export interface LegCardData {
  /**
   * Without it there is no head at all, and then neither `StatusName` nor the button for choosing
   * again is shown.
   */
  title?: { leg: string; date: string; city: string };
  StatusName?: string;
  list: LegFlight[];
}

interface Props {
  data: LegCardData;
  /** Back to the list that the flight was chosen from. */
  onBackPress?: () => void;
  /** It no longer counts: it was changed or given back. */
  isOver?: boolean;
}

/** One leg of a trip with all its flights. Lies in a card, above its `CabinPriceRow`. */
export const FlightLegCard = observer(({ data, onBackPress, isOver }: Props) => {
  // An empty `list` draws no flights: `list[0]` is read only inside the `map`, which then has
  // nothing to run for.
  const { title, StatusName, list } = data;
  return (
    <View style={styles.leg}>
      {title && (
        <Head
          {...title}
          date={shortDay(title.date)}
          StatusName={StatusName}
          isOver={isOver}
          onBackPress={onBackPress}
        />
      )}
      {list.map((flight, place) => (
        <Fragment key={place}>
          {place > 0 && <Text style={BETWEEN}>{transferText(list[place - 1]!, flight)}</Text>}
          <Flight {...flightTexts(flight, list[0]!.DepartureDate)} isOver={isOver} />
        </Fragment>
      ))}
    </View>
  );
});

/**
 * `date` arrives here already shortened by `shortDay`, though it has the same type as the raw one.
 */
type HeadProps = NonNullable<LegCardData['title']> &
  Pick<LegCardData, 'StatusName'> &
  Omit<Props, 'data'>;

const Head = ({ leg, date, city, StatusName, isOver, onBackPress }: HeadProps) => (
  <View style={styles.head}>
    <View style={styles.title}>
      <Tag filled tone={isOver ? 'over' : 'good'}>
        {leg}
      </Tag>
      <Text style={styles.date}>{date}</Text>
      <Text style={styles.city}>{city}</Text>
    </View>
    {!!StatusName && <Text style={styles.state}>{StatusName}</Text>}
    {onBackPress && (
      <Press aria-label={`重选${city}`} style={styles.again} onPress={onBackPress}>
        <Icon icon="0xe686" size={18} color={COLORS.primary} />
      </Press>
    )}
  </View>
);

/** Days are counted from the start of the leg. */
function flightTexts(flight: LegFlight, start: string) {
  // With a start on March 1, a flight that leaves on March 2 at 03:35 and lands at 23:50 gets +1
  // at both ends, although it takes off and lands on the same day.
  const { DepartureDate, ArrivalDate, MarketingAirline: code, Equipment } = flight;
  // The name goes in front of the code, as in name + "MU" + "1". In English it is left out, and a
  // missing name becomes empty so that "undefined" is never printed.
  const airline = locale.lang === 'EN' ? '' : (flight.MarketingAirlineName ?? '');
  // These keys are the props of `Flight`. An empty `Equipment` stays empty, without the word for
  // aircraft in front, and so its part of the line is left out.
  return {
    from: {
      time: clock(DepartureDate),
      days: dayMark(start, DepartureDate),
      place: airportOf(flight.DepartureInfo),
      terminal: flight.DepartureTerminal,
    },
    to: {
      time: clock(ArrivalDate),
      days: dayMark(start, ArrivalDate),
      place: airportOf(flight.ArrivalInfo),
      terminal: flight.ArrivalTerminal,
    },
    duration: flight.ElapsedTime,
    logo: airlineLogo(code),
    number: airline + code + flight.FlightNumber,
    aircraft: Equipment && `${locale.aircraftType} ${Equipment}`,
  };
}

/**
 * Derived from `flightTexts`, so a key that is added or renamed there changes the props here too.
 */
type FlightProps = ReturnType<typeof flightTexts> & Pick<Props, 'isOver'>;

/**
 * What isn't named here, both ends, the duration and `isOver`, goes on to `Way` untouched. `!!`
 * matters for `aircraft`: an empty string would otherwise be a child of a `View`, and React Native
 * wants strings inside a `Text`.
 */
const Flight = ({ logo, number, aircraft, ...way }: FlightProps) => (
  <View style={styles.flight}>
    <Way {...way} />
    <View style={styles.plane}>
      <Photo uri={logo} fit="contain" style={styles.logo} />
      <Text style={TEXT.caption}>{number}</Text>
      {!!aircraft && (
        <>
          <View style={styles.dot} />
          <Text style={TEXT.caption}>{aircraft}</Text>
        </>
      )}
    </View>
  </View>
);

/**
 * The stay before the second of two flights. An arrival at 01:30 and a departure at 03:35 from 乙
 * give "停留 2h5m  中转地 乙". The place is where the later flight leaves, not where the earlier one
 * lands.
 */
function transferText(earlier: LegFlight, { IsTurn, DepartureInfo, DepartureDate }: LegFlight) {
  // Words that came with the flight win, and nothing is computed then.
  if (IsTurn) return IsTurn;
  // English prefers the code of the city; if that is empty, the airport is named as in other
  // languages.
  const place = (locale.lang === 'EN' && DepartureInfo.cityIataCode) || airportOf(DepartureInfo);
  const stay = timeBetween(earlier.ArrivalDate, DepartureDate);
  return `${locale.flights_stops} ${stay}  ${locale.flights_transitPlace} ${place}`;
}

/**
 * The button in the head is 40 high, but its margins of -8 above and below leave 24 in the layout,
 * the `minHeight` of the title beside it. Change these numbers together.
 */
const styles = StyleSheet.create({
  leg: { gap: SPACE.s },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  // Long names of cities go below the day.
  title: {
    flex: 1,
    minHeight: 24,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: 8,
  },
  date: { ...TEXT.body, fontVariant: ['tabular-nums'] },
  city: { ...TEXT.body, fontWeight: 'bold' },
  state: { ...TEXT.note, color: COLORS.price },
  // As tall as a finger needs, without making the line taller.
  again: {
    width: 40,
    height: 40,
    marginVertical: -8,
    marginRight: -11,
    alignItems: 'center',
    justifyContent: 'center',
  },
  flight: { gap: 8 },
  plane: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  logo: { width: 16, height: 16, borderRadius: 3, backgroundColor: 'transparent' },
  dot: { width: 1, height: 10, backgroundColor: COLORS.line },
});
