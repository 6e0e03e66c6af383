import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/Icon';
import { Photo } from '@/components/Photo';
import { Press } from '@/components/Press';
import { COLORS, SPACE, TEXT } from '@/components/theme';
import { clock, dayMark, shortDay, timeBetween } from '@/i18n/times';
import { joinAddress } from '@/net/address';
import { Text } from '@/platform/Text';
import { settings } from '@/settings';
import type { SegmentFlight } from '../flights';
import { Tag } from './Tag';
import { Way } from './Way';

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
> & { MarketingAirlineName?: string };

export interface LegCardData {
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

/** One leg of a journey with all its flights. Lies in a card, above its `CabinPriceRow`. */
export const FlightLegCard = ({ data, onBackPress, isOver }: Props) => (
  <View style={styles.leg}>
    {data.title && <Head {...data.title} data={data} isOver={isOver} onBackPress={onBackPress} />}
    {data.list.map((flight, place) => (
      <Fragment key={place}>
        {place > 0 && <Transfer earlier={data.list[place - 1]!} flight={flight} />}
        <Flight flight={flight} start={data.list[0]!.DepartureDate} isOver={isOver} />
      </Fragment>
    ))}
  </View>
);

type HeadProps = NonNullable<LegCardData['title']> & Props;

const Head = ({ leg, date, city, data, isOver, onBackPress }: HeadProps) => (
  <View style={styles.head}>
    <Tag filled tone={isOver ? 'over' : 'good'}>
      {leg}
    </Tag>
    <Text style={styles.date}>{shortDay(date)}</Text>
    <Text numberOfLines={1} style={styles.city}>
      {city}
    </Text>
    <Text style={styles.state}>{data.StatusName}</Text>
    {onBackPress && (
      <Press aria-label={`重选${city}`} style={styles.again} onPress={onBackPress}>
        <Icon icon="0xe686" size={18} color={COLORS.primary} />
      </Press>
    )}
  </View>
);

const Flight = ({
  flight,
  start,
  isOver,
}: {
  flight: LegFlight;
  start: string;
  isOver?: boolean;
}) => (
  <View style={styles.flight}>
    <Way
      from={{
        time: clock(flight.DepartureDate),
        days: dayMark(start, flight.DepartureDate),
        place: flight.DepartureInfo.airportNameCn,
        terminal: flight.DepartureTerminal,
      }}
      to={{
        time: clock(flight.ArrivalDate),
        days: dayMark(start, flight.ArrivalDate),
        place: flight.ArrivalInfo.airportNameCn,
        terminal: flight.ArrivalTerminal,
      }}
      duration={flight.ElapsedTime}
      isOver={isOver}
    />
    <View style={styles.plane}>
      <Photo
        uri={joinAddress(settings.airlineLogoUrl, `${flight.MarketingAirline}.png`)}
        fit="contain"
        style={styles.logo}
      />
      <Text style={TEXT.caption}>
        {(flight.MarketingAirlineName ?? '') + flight.MarketingAirline + flight.FlightNumber}
      </Text>
      <View style={styles.dot} />
      <Text style={TEXT.caption}>{`机型${flight.Equipment}`}</Text>
    </View>
  </View>
);

const Transfer = ({ earlier, flight }: { earlier: LegFlight; flight: LegFlight }) => (
  <Text style={styles.transfer}>
    {`停留 ${timeBetween(earlier.ArrivalDate, flight.DepartureDate)}  `}
    {`中转地 ${flight.DepartureInfo.airportNameCn}`}
  </Text>
);

const styles = StyleSheet.create({
  leg: { gap: SPACE.s },
  head: { minHeight: 24, flexDirection: 'row', alignItems: 'center', gap: 8 },
  date: { ...TEXT.body, fontVariant: ['tabular-nums'] },
  city: { ...TEXT.body, flex: 1, fontWeight: 'bold' },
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
  transfer: {
    ...TEXT.caption,
    alignSelf: 'center',
    paddingHorizontal: SPACE.s,
    paddingVertical: 4,
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: COLORS.containerBg,
  },
});
