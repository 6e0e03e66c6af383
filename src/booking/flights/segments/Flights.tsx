/*
 * Draws the flights of one leg as a timeline: departure, details on board and arrival, with a
 * strip between two flights for the wait and its place. The departure of the first flight is
 * handed down to both ends of each flight, so days are marked against the start of the leg and not
 * of the single flight. The flights are taken in the order given, and an empty list leaves an
 * empty box.
 */
import { observer } from 'mobx-react-lite';
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AirportPlace, SegmentFlight } from '@/booking/common/flights';
import { SHADES } from '@/booking/common/show/surfaces';
import { COLORS, SPACE, TEXT } from '@/components/theme';
import { locale } from '@/i18n/locale';
import { clock, dayMark, timeBetween } from '@/i18n/times';
import { Text } from '@/platform/Text';
import { OnBoard } from './OnBoard';

/** The flights of one leg, one below the other, with the changes between them. */
export const Flights = ({ flights }: { flights: readonly SegmentFlight[] }) => (
  <View style={styles.flights}>
    {flights.map((flight, place) => (
      <Fragment key={place}>
        {place > 0 && <Change from={flights[place - 1]!} to={flight} />}
        <Flight flight={flight} start={flights[0]!.DepartureDate} />
      </Fragment>
    ))}
  </View>
);

/**
 * In English two airports with the same cityIataCode read alike; the other languages show
 * airportNameCn.
 */
const placeOf = ({ airportNameCn, cityIataCode }: AirportPlace) =>
  locale.lang === 'EN' ? cityIataCode : airportNameCn;

interface FlightProps {
  flight: SegmentFlight;
  /** When the leg begins: days are counted from there. */
  start: string;
}

/**
 * The track comes first and is positioned absolutely, so it takes no room and the rings, drawn
 * later and filled with white, cover it where they meet.
 */
const Flight = observer(({ flight, start }: FlightProps) => (
  <View>
    <View style={styles.track} />
    <End
      time={flight.DepartureDate}
      start={start}
      place={`${placeOf(flight.DepartureInfo)} ${flight.DepartureTerminal}`}
    />
    <View style={styles.between}>
      <OnBoard flight={flight} />
    </View>
    <End
      time={flight.ArrivalDate}
      start={start}
      place={`${placeOf(flight.ArrivalInfo)} ${flight.ArrivalTerminal}`}
    />
  </View>
));

interface EndProps {
  time: string;
  start: string;
  place: string;
}

const End = ({ time, start, place }: EndProps) => {
  // For the first departure both times are the same. The `!!` below keeps a falsy result from
  // being drawn as it is: React Native fails on a bare string or number outside a Text.
  const days = dayMark(start, time);
  return (
    <View style={styles.end}>
      <View style={styles.times}>
        <Text style={styles.time}>{clock(time)}</Text>
        {!!days && <Text style={styles.days}>{days}</Text>}
      </View>
      <View style={styles.ring} />
      <Text style={styles.place}>{place}</Text>
    </View>
  );
};

/** For how long one waits between two flights, and where. */
const Change = observer(({ from, to }: { from: SegmentFlight; to: SegmentFlight }) => (
  <View style={styles.change}>
    <Text style={styles.changeText}>
      {`${locale.flights_stops} ${timeBetween(from.ArrivalDate, to.DepartureDate)}  `}
      {`${locale.flights_transitPlace} ${placeOf(to.DepartureInfo)}`}
    </Text>
  </View>
));

/**
 * An odd width leaves a whole number on either side of the track, which is 1 wide: (9 - 1) / 2 =
 * 4.
 */
const RING = 9;
/**
 * A fixed width keeps the rings in one line, however long a time or its day mark is. The track's
 * left edge and the margin of `between` are worked out from it and from RING, so a change here
 * moves them along.
 */
const TIMES = 64;

const styles = StyleSheet.create({
  flights: { flex: 1, gap: SPACE.s, paddingVertical: 12 },
  end: { flexDirection: 'row', alignItems: 'center', gap: SPACE.s },
  times: { width: TIMES, flexDirection: 'row', gap: 2 },
  time: { ...TEXT.heading, fontWeight: 'bold', fontVariant: ['tabular-nums'] },
  days: { ...TEXT.caption, color: COLORS.textWaiting },
  ring: {
    width: RING,
    height: RING,
    borderRadius: RING,
    borderWidth: 2,
    borderColor: COLORS.primary,
    backgroundColor: '#fff',
  },
  // From one ring to the other.
  track: {
    position: 'absolute',
    top: 12,
    bottom: 12,
    left: TIMES + SPACE.s + (RING - 1) / 2,
    width: 1,
    backgroundColor: SHADES.way,
  },
  place: { ...TEXT.body, flex: 1 },
  between: { marginLeft: TIMES + RING + 2 * SPACE.s, paddingVertical: 6 },
  change: {
    paddingHorizontal: SPACE.s,
    paddingVertical: 6,
    borderRadius: 4,
    backgroundColor: '#fef7ef',
  },
  changeText: { ...TEXT.caption, color: COLORS.textWaiting },
});
