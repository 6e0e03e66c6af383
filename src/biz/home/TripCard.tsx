/*
 * Draws the next trip as a card, or an invitation to book when there is none. `TripCard` chooses
 * by product: a train is drawn from its journey alone, a flight goes through `FlightCard`, which
 * also asks for the order. Either way `shownTrip` turns the data into one neutral shape, and
 * `TripView` draws that without knowing the product.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { Product } from '@/booking/common/codes';
import { Card } from '@/components/Card';
import { Icon } from '@/components/Icon';
import { useLoading } from '@/components/load/Loading';
import { Press } from '@/components/Press';
import { COLORS, SPACE, TEXT } from '@/components/theme';
import { locale } from '@/i18n/locale';
import { getTimeLength } from '@/i18n/timeLength';
import { dottedTime } from '@/i18n/times';
import type { JourneyInfo } from '@/net/services/JourneyInfo';
import { Text } from '@/platform/Text';
import { CardHead } from './CardHead';
import { simOrderGet } from './requests';
import { shownTrip, type ShownTrip } from './trip';
import { useNow } from './useNow';

/** The next trip: when it begins, from where to where, and with what. */
const TripView = observer(({ trip, onPress }: { trip: ShownTrip; onPress: () => void }) => {
  // Renders the card again every half minute, so that the time left until departure goes on
  // counting.
  const now = useNow();
  // Each inner list of `facts` is a column. Empty lines are filtered out before they are numbered,
  // so the first line with text gets the stronger style: `['', '900km']` shows `900km` as the main
  // fact. A column without any text still takes its share of the width, which keeps the others in
  // place.
  const { departure, from, to, facts } = trip;
  return (
    <Card style={styles.card} onPress={onPress}>
      <CardHead
        icon="0xe670"
        title={dottedTime(departure)}
        time={`${locale.residue}:${getTimeLength(now, departure)}`}
      />
      <View style={styles.way}>
        <Stop {...from} />
        <View style={styles.track}>
          <View style={styles.ring} />
          <View style={styles.line} />
          <View style={styles.ring} />
        </View>
        <Stop {...to} />
      </View>
      <View style={styles.facts}>
        {facts.map((lines, column) => (
          <View key={column} style={styles.column}>
            {lines.filter(Boolean).map((line, place) => (
              <Text key={place} style={place ? styles.fact : styles.mainFact}>
                {line}
              </Text>
            ))}
          </View>
        ))}
      </View>
    </Card>
  );
});

/**
 * The large line depends on the trip: for a flight it is the time, with airport and terminal
 * below; for a train it is the station, with the time below.
 */
const Stop = ({ name, note }: ShownTrip['from']) => (
  <View style={styles.stop}>
    <Text style={styles.name}>{name}</Text>
    <Text style={styles.note}>{note}</Text>
  </View>
);

interface TripProps {
  journey: JourneyInfo;
  onPress: () => void;
}

const FlightCard = observer(({ journey, onPress }: TripProps) => {
  // `PSOShortNr` is turned into a string because the request takes its `OrderID` as one.
  const { result } = useLoading((signal) =>
    simOrderGet({ OrderID: String(journey.PSOShortNr) }, signal),
  );
  // The card doesn't wait for the order. Until it arrives, or if it fails, `shownTrip` gets
  // undefined and leaves out the airline's name and the number of passengers; the rest comes from
  // the journey.
  return <TripView trip={shownTrip(journey, result?.Result.Order)} onPress={onPress} />;
});

/**
 * The key ties a `FlightCard` to its order number: another number mounts a new one with its own
 * lookup, so one order's airline and passengers can't appear on another's flight. Trains need no
 * request, as `shownTrip` ignores the order for them.
 */
export const TripCard = observer((props: TripProps) =>
  props.journey.ProductCategoryID === Product.train ? (
    <TripView {...props} trip={shownTrip(props.journey)} />
  ) : (
    <FlightCard key={props.journey.PSOShortNr} {...props} />
  ),
);

/** In place of the next trip. */
export const NoTripCard = observer(({ onBook }: { onBook: () => void }) => (
  <Card style={styles.card}>
    <CardHead icon="0xe670" title={locale.home_journey_title} />
    <View style={styles.hint}>
      <Icon icon="0xe67d" size={22} color={COLORS.textSecondary} />
      <Text style={styles.hintText}>{locale.home_journey_hint}</Text>
    </View>
    <Press style={styles.book} onPress={onBook}>
      <Text style={styles.bookText}>{locale.home_journey_reserve}</Text>
    </Press>
  </Card>
));

const RING = 7;

/**
 * Both stops take equal shares beside a track of fixed width, so the track stays in the middle
 * however long the names are.
 */
const styles = StyleSheet.create({
  card: { gap: SPACE.m },
  way: { flexDirection: 'row', gap: SPACE.xs },
  stop: { flex: 1, alignItems: 'center' },
  name: { ...TEXT.title, fontSize: 20, textAlign: 'center' },
  note: { ...TEXT.note, textAlign: 'center' },
  track: { width: 56, height: 26, flexDirection: 'row', alignItems: 'center' },
  ring: {
    width: RING,
    height: RING,
    borderRadius: RING,
    borderWidth: 1,
    borderColor: COLORS.primary,
  },
  line: { flex: 1, height: 1, backgroundColor: COLORS.primary },
  facts: {
    flexDirection: 'row',
    gap: SPACE.xs,
    paddingTop: SPACE.s,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: COLORS.line,
  },
  column: { flex: 1, alignItems: 'center' },
  mainFact: { ...TEXT.note, color: COLORS.textBase, textAlign: 'center' },
  fact: { ...TEXT.note, textAlign: 'center' },
  hint: { flexDirection: 'row', alignItems: 'center', gap: SPACE.s },
  hintText: { ...TEXT.body, flex: 1, color: COLORS.textLight },
  book: {
    height: 40,
    paddingHorizontal: SPACE.l,
    alignSelf: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: COLORS.primary,
  },
  bookText: { ...TEXT.body, color: '#fff' },
});
