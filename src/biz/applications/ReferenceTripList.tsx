/*
 * Draws flights as cards and, if allowed, deletes them from the array it was given. Flights abroad
 * share one card, flights at home get one each; once they are grouped, both kinds take the same
 * path through the markup. The head of a card sums up route, days and price, and below it each
 * flight shows its plane, its two ends and a foot line. Small helpers turn a flight into these
 * texts, some of which depend on the language.
 */
import { runInAction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { Product } from '@/booking/common/codes';
import type { ReferenceFlight } from '@/booking/common/flights';
import { airlineLogo, cityOf } from '@/booking/common/show/flightTexts';
import { productIcon } from '@/booking/common/show/products';
import { Icon } from '@/components/Icon';
import { Photo } from '@/components/Photo';
import { Press } from '@/components/Press';
import { COLORS, SPACE, TEXT } from '@/components/theme';
import { locale, translate } from '@/i18n/locale';
import { clock, dottedDay } from '@/i18n/times';
import { Text } from '@/platform/Text';

interface Props {
  /**
   * In order of travel when they form a journey: route, days and price are taken by position, and
   * nothing is sorted here.
   */
  data: ReferenceFlight[];
  /** 1 for flights abroad: they are one itinerary with one price. */
  ticketType?: 0 | 1;
  /** Takes flights out of `data`, which then has to be observable. */
  allowDelete?: boolean;
}

/** The flights that an applicant has in mind for a trip. */
export const ReferenceTripList = observer(({ data, ticketType = 0, allowDelete }: Props) => {
  // An empty list must not count as a journey, or it would give one card without flights, and
  // reading the price of its first flight would fail.
  const isJourney = ticketType === 1 && data.length > 0;
  // Three flights become one group of three abroad, and three groups of one at home.
  const cards = isJourney ? [data.slice()] : data.map((flight) => [flight]);
  // `place` counts cards, yet deleting uses it as an index into `data`. That fits both cases: at
  // home a card is one flight, and abroad the single card starts at 0 and its length takes out
  // everything. In the route only neighbouring repeats of a city are dropped, so a journey from
  // Guangzhou by Shanghai and Tokyo back to Guangzhou still ends with Guangzhou.
  return cards.map((flights, place) => (
    // Counted from the end: the card that moves up after a deletion is another one, so that the second
    // half of a double press does not delete it, too.
    <View key={cards.length - place} style={styles.card}>
      <View style={styles.head}>
        <Icon icon={productIcon(Product.domesticFlight)} size={18} color={COLORS.primary} />
        <View style={styles.route}>
          <Text style={styles.cities}>{citiesOf(flights).join(isJourney ? '-' : ' - ')}</Text>
          <Text style={TEXT.note}>{isJourney ? journeyDays(flights) : firstDay(flights)}</Text>
        </View>
        <Text style={styles.price}>{`￥${flights[0]!.TotalPrice}`}</Text>
        {allowDelete && (
          <Press
            aria-label="删除"
            style={styles.delete}
            onPress={() => runInAction(() => data.splice(place, flights.length))}
          >
            <Icon icon="0xe67c" size={18} color={COLORS.textSecondary} />
          </Press>
        )}
      </View>
      {flights.map((flight, index) => (
        <Flight key={index} flight={flight} />
      ))}
    </View>
  ));
});

const firstDay = ([first]: readonly ReferenceFlight[]) => dottedDay(first!.DepartureDate);
/**
 * Ends with the day of the last arrival, which may be later than that of the last departure. Needs
 * at least one flight, as each card has.
 */
const journeyDays = (flights: readonly ReferenceFlight[]) =>
  `${firstDay(flights)}-${dottedDay(flights.at(-1)!.ArrivalDate)}`;

type Airport = ReferenceFlight['Departure'];

/** Every city once where one flight ends and the next begins. */
const citiesOf = (flights: readonly ReferenceFlight[]) =>
  flights
    .flatMap(({ Departure, Arrival }) => [cityOf(Departure), cityOf(Arrival)])
    .filter((city, place, cities) => city !== cities[place - 1]);

const Flight = observer(({ flight }: { flight: ReferenceFlight }) => (
  <View style={styles.flight}>
    <View style={styles.line}>
      <Photo uri={airlineLogo(flight.MarketingAirline)} fit="contain" style={styles.logo} />
      <Text style={styles.plane}>{planeOf(flight)}</Text>
    </View>
    <View style={styles.line}>
      <End
        time={flight.DepartureDate}
        airport={flight.Departure}
        terminal={flight.DepartureTerminal}
      />
      <Icon icon="0xe69a" size={18} color={COLORS.textLighter} />
      <End
        isLast
        time={flight.ArrivalDate}
        airport={flight.Arrival}
        terminal={flight.ArrivalTerminal}
      />
    </View>
    <Text style={styles.foot}>{footOf(flight).join('  ')}</Text>
  </View>
));

/** 南方航空CZ3101 丨 机型 738  丨 经济舱Y */
function planeOf(flight: ReferenceFlight) {
  const { MarketingAirline, FlightNumber, Equipment, selectedCabin } = flight;
  // The airline's name is put before its code in Chinese only; otherwise the line starts like
  // CZ3101.
  const airline = locale.lang === 'ZH' ? (flight.MarketingAirlineName ?? '') : '';
  // `||` rather than `??`, so that an empty class, too, falls back to that of the first segment.
  const bookingClass = selectedCabin?.FlightCOS || segmentsOf(flight)[0]?.Flight.FlightCOS || '';
  return [
    airline + MarketingAirline + FlightNumber,
    `${locale.aircraftType} ${Equipment}`,
    translate(selectedCabin?.CabinName ?? '') + bookingClass,
  ].join(' 丨 ');
}

/**
 * A flight without segment details counts as having none, which leaves the distance at 0.
 */
const segmentsOf = ({ Segment }: ReferenceFlight) => Segment?.ClassAvail ?? [];

const METRES_OF_MILE = 1609;

function distanceOf(flight: ReferenceFlight) {
  // `Miles` is text. Where it is missing or does not start with a number, `parseInt` gives NaN,
  // which counts as 0 instead of spoiling the sum.
  const miles = segmentsOf(flight).map(({ Flight: { Miles } }) => parseInt(Miles ?? '', 10) || 0);
  // Rounded down once, after adding up: two segments of 100 miles give 321 km, while rounding each
  // would give 320.
  return Math.floor((miles.reduce((sum, one) => sum + one, 0) * METRES_OF_MILE) / 1000);
}

function footOf(flight: ReferenceFlight) {
  const distance = distanceOf(flight);
  // The filter drops an unknown distance, which is 0, and an empty flight time. The passengers
  // always show, as one if no number is given.
  return [
    flight.TotalFlightTime,
    distance && `${distance}km`,
    `${locale.passenger} ${flight.PassengerQty ?? 1} ${locale.people}`,
  ].filter(Boolean);
}

interface EndProps {
  time: string;
  airport: Airport;
  terminal?: string;
  isLast?: boolean;
}

/**
 * `terminal` defaults to an empty string because it is appended to the name, where undefined would
 * appear as a word.
 */
const End = observer(({ time, airport, terminal = '', isLast }: EndProps) => {
  // The blank parts the city code from the terminal; a Chinese airport name is followed by it
  // directly.
  const name = locale.lang === 'ZH' ? airport.airportNameCn : `${airport.cityIataCode} `;
  // Aligns the arrival to the right edge, opposite the departure.
  const look = isLast && styles.last;
  return (
    <View style={styles.end}>
      <Text style={[styles.time, look]}>{clock(time)}</Text>
      <Text style={[TEXT.note, look]}>{name + terminal}</Text>
    </View>
  );
});

/**
 * The button for deleting is 40 points square to be easy to hit, and its negative margin keeps it
 * from taking that much room in the head. Both ends of a flight have `flex: 1`, which holds the
 * arrow in the middle whatever the length of the names.
 */
const styles = StyleSheet.create({
  card: {
    marginTop: SPACE.s,
    paddingHorizontal: 8,
    paddingVertical: SPACE.s,
    borderRadius: 8,
    backgroundColor: '#fff',
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: COLORS.line,
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: SPACE.s },
  route: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    columnGap: SPACE.s,
  },
  cities: { ...TEXT.body, fontWeight: 'bold' },
  price: { ...TEXT.body, color: COLORS.price },
  delete: {
    width: 40,
    height: 40,
    margin: -SPACE.s,
    alignItems: 'center',
    justifyContent: 'center',
  },
  flight: {
    marginTop: SPACE.s,
    paddingTop: SPACE.s,
    gap: SPACE.xs,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: COLORS.line,
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: SPACE.xs },
  logo: { width: 18, height: 18, backgroundColor: 'transparent' },
  // On one line at 360 points, also with the longest airline.
  plane: { ...TEXT.caption, flexShrink: 1 },
  end: { flex: 1 },
  time: TEXT.title,
  last: { textAlign: 'right' },
  foot: { ...TEXT.caption, textAlign: 'center' },
});
