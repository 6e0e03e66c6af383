import { observer } from 'mobx-react-lite';
import { Animated, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import type { TravelPlace } from '@/booking/common/flights';
import { DAY_TEXT, PLACE_TEXT, SwapButton } from '@/booking/common/show/SearchRows';
import { Icon } from '@/components/Icon';
import { Press } from '@/components/Press';
import { COLORS, SPACE, TEXT, theme } from '@/components/theme';
import { locale } from '@/i18n/locale';
import { weekday } from '@/i18n/times';
import { Text } from '@/platform/Text';
import type { FlightSearchStore } from './FlightSearchStore';
import { nameOf, RETURN, SEVERAL_LEGS } from './searchRequest';
import { useSwap } from './useSwap';

interface Props {
  store: FlightSearchStore;
  /** From 0. */
  leg: number;
}

/** From where to where, and when. */
export const FlightLegEditor = observer(({ store, leg }: Props) => {
  const { tripType, departureDates } = store.request;
  return (
    <View style={leg > 0 && styles.next}>
      {tripType === SEVERAL_LEGS && <LegHead store={store} leg={leg} />}
      <Places store={store} leg={leg} />
      <View style={styles.days}>
        <Day
          day={departureDates[leg]!}
          caption={locale.departureDate}
          onPress={() => store.setDepartureDates(leg)}
        />
        {tripType === RETURN && (
          <Day
            isRight
            day={departureDates[leg + 1]!}
            caption={locale.returnDate}
            onPress={() => store.setDepartureDates(leg, true)}
          />
        )}
      </View>
    </View>
  );
});

const LegHead = observer(({ store, leg }: Props) => {
  const name = [locale.leg, leg + 1].join(locale.lang === 'EN' ? ' ' : '');
  return (
    <View style={styles.head}>
      <Text style={styles.number}>{name}</Text>
      {store.request.departures.length > 1 && (
        <Press
          style={styles.remove}
          aria-label={`${locale.passengers_remove}${name}`}
          onPress={() => store.removeLeg(leg)}
        >
          <Icon icon="0xe67c" size={18} color={COLORS.textSecondary} />
        </Press>
      )}
    </View>
  );
});

const Places = observer(({ store, leg }: Props) => {
  const { departures, arrivals } = store.request;
  const [from, to] = [departures[leg], arrivals[leg]];
  const { shown, swap, left, right } = useSwap({ from, to }, () => store.swapPlaces(leg));
  return (
    <View style={styles.places}>
      <Place
        place={shown.from}
        hint={locale.origin}
        caption={locale.departureCity}
        disabled={store.isFixed}
        labelStyle={left}
        onPress={() => store.setDepartures(leg, 'departures')}
      />
      <SwapButton onPress={() => from && to && swap()} />
      <Place
        isRight
        place={shown.to}
        hint={locale.destination}
        caption={locale.arrivalCity}
        disabled={store.isFixed}
        labelStyle={right}
        onPress={() => store.setDepartures(leg, 'arrivals')}
      />
    </View>
  );
});

interface PlaceProps {
  place?: TravelPlace;
  /** In place of one that is not chosen yet. */
  hint: string;
  caption: string;
  isRight?: boolean;
  disabled: boolean;
  labelStyle: Animated.WithAnimatedValue<StyleProp<ViewStyle>>;
  onPress: () => void;
}

/** Longer names get smaller letters, which still fit beside each other on a narrow phone. */
const LONG_NAME = 5;

const Place = observer(({ place, hint, caption, isRight, ...props }: PlaceProps) => {
  const name = place && nameOf(place);
  const isLong = !!name && name.length > LONG_NAME;
  return (
    <Press
      style={[styles.half, isRight && styles.right]}
      disabled={props.disabled}
      onPress={props.onPress}
    >
      <Animated.View style={props.labelStyle}>
        <Text
          style={[
            PLACE_TEXT,
            !name && styles.hint,
            isLong && styles.longName,
            isRight && styles.rightName,
          ]}
        >
          {name ?? hint}
        </Text>
      </Animated.View>
      <View style={styles.caption}>
        <Icon icon={isRight ? '0xe67b' : '0xe67d'} size={14} color={COLORS.textSecondary} />
        <Text style={TEXT.note}>{caption}</Text>
      </View>
    </Press>
  );
});

interface DayProps {
  day: string;
  caption: string;
  isRight?: boolean;
  onPress: () => void;
}

const Day = ({ day, caption, isRight, onPress }: DayProps) => (
  <Press style={[styles.half, isRight && styles.right]} onPress={onPress}>
    <Text style={DAY_TEXT}>
      {day}
      <Text style={styles.weekday}> {weekday(day)}</Text>
    </Text>
    <View style={styles.caption}>
      <Icon icon="0xe67f" size={14} color={COLORS.textSecondary} />
      <Text style={TEXT.note}>{caption}</Text>
    </View>
  </Press>
);

const line = {
  borderBottomWidth: StyleSheet.hairlineWidth,
  borderBottomColor: COLORS.listBorder,
} as const;

const styles = StyleSheet.create({
  next: { borderTopWidth: 8, borderTopColor: COLORS.background },
  head: {
    height: 40,
    marginBottom: -SPACE.s,
    paddingLeft: SPACE.m,
    flexDirection: 'row',
    alignItems: 'center',
  },
  number: { ...TEXT.note, fontWeight: 'bold', color: theme.color.brandTap },
  remove: {
    width: 48,
    height: 40,
    marginLeft: 'auto',
    alignItems: 'center',
    justifyContent: 'center',
  },
  // A label on its way to the other side ends at the edge of the card.
  places: {
    ...line,
    marginHorizontal: SPACE.m,
    flexDirection: 'row',
    alignItems: 'center',
    overflow: 'hidden',
  },
  days: { marginHorizontal: SPACE.m, flexDirection: 'row' },
  half: { flex: 1, paddingVertical: 12, gap: 2 },
  right: { alignItems: 'flex-end' },
  longName: { fontSize: 17, lineHeight: 24 },
  rightName: { textAlign: 'right' },
  hint: { fontWeight: 'normal', color: COLORS.textSecondary },
  caption: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  weekday: { fontSize: 13, fontWeight: 'normal', color: COLORS.textSecondary },
});
