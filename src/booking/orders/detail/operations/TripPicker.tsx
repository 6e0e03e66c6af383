/*
 * Shows the flights with usable tickets in a sheet, those of the way there above those that go on
 * from there. The groups come from `tripPassengerInfo`, and a group without flights leaves no
 * trace. Pressing a row only reports its flight: whether the sheet then closes is up to the owner,
 * who holds `visible`.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { Tag } from '@/booking/common/show/Tag';
import type { MergedTrade } from '@/booking/common/trade/mergedTrade';
import { TicketAction } from '@/booking/common/trade/refundChange';
import { Icon } from '@/components/Icon';
import { PlainRow } from '@/components/PlainRow';
import { Sheet } from '@/components/sheet/Sheet';
import { SheetHeader } from '@/components/sheet/SheetHeader';
import { COLORS, SPACE, TEXT } from '@/components/theme';
import { locale } from '@/i18n/locale';
import { Text } from '@/platform/Text';
import { tripPassengerInfo, type FlightTrip } from './flightTrips';

interface Props {
  visible: boolean;
  trade: MergedTrade;
  action: TicketAction;
  /**
   * May be answered with a refusal, as `TicketsBar` does for a flight that leaves soon; `visible`
   * then stays true.
   */
  onPick: (trip: FlightTrip) => void;
  onClose: () => void;
}

/** Which of the flights is to be changed or given back. */
export const TripPicker = observer(({ visible, trade, action, onPick, onClose }: Props) => {
  const title = action === TicketAction.change ? locale.selectChangeTrip : locale.selectReturnTrip;
  // Worked out anew at each render, also while the sheet is hidden, so the rows follow the trade
  // as it is now.
  const { outbound, onward } = tripPassengerInfo(trade);
  return (
    <Sheet visible={visible} maskClosable={false} title={title} onClose={onClose}>
      <SheetHeader title={title} closeText={locale.cancel} onClose={onClose} />
      <View style={styles.sheet}>
        <Direction title={locale.flights_trip} trips={outbound} onPick={onPick} />
        <Direction title={locale.flights_returnTrip} trips={onward} onPick={onPick} />
      </View>
    </Sheet>
  );
});

interface DirectionProps extends Pick<Props, 'onPick'> {
  title: string;
  trips: readonly FlightTrip[];
}

/**
 * Names show in all rows of a group as soon as one of its flights is an old one. If 乙 has changed
 * his way there and 甲 has not, that group has an old row with 甲 and a new one with 乙; the way
 * back, still shared, goes without names.
 */
const Direction = ({ title, trips, onPick }: DirectionProps) => {
  // Where somebody has changed his ticket, two rows may read the same but for who travels.
  const isSplit = trips.some(({ isNew }) => !isNew);
  // A trip one way has nothing to go on to, and its caption would stand alone.
  if (!trips.length) return null;
  return (
    <View>
      <Text style={styles.caption}>{title}</Text>
      {trips.map((trip) => (
        <PlainRow key={trip.OrderID} style={styles.row} onPress={() => onPick(trip)}>
          <Tag filled tone={trip.isNew ? 'wrong' : 'good'}>
            {trip.isNew ? locale.order_newTicket : locale.order_oldTicket}
          </Tag>
          <View style={styles.texts}>
            <Text style={TEXT.heading}>{trip.Departure}</Text>
            <Text style={styles.time}>{trip.DepartureTime}</Text>
          </View>
          {isSplit && (
            <Text isName numberOfLines={2} style={styles.people}>
              {trip.Passengers.map(({ Name }) => Name).join('、')}
            </Text>
          )}
          <Icon icon="0xe677" color={COLORS.textLighter} />
        </PlainRow>
      ))}
    </View>
  );
};

/**
 * Names are held to a width of 120 and two lines, so a large party cannot squeeze out the route
 * and its time. Digits of equal width keep the times of the rows in line.
 */
const styles = StyleSheet.create({
  sheet: { paddingBottom: SPACE.s },
  caption: {
    ...TEXT.note,
    paddingHorizontal: SPACE.m,
    paddingTop: SPACE.s,
    paddingBottom: SPACE.xs,
  },
  row: { minHeight: 60 },
  texts: { flex: 1 },
  people: { ...TEXT.note, maxWidth: 120, textAlign: 'right' },
  time: { ...TEXT.note, fontVariant: ['tabular-nums'] },
});
