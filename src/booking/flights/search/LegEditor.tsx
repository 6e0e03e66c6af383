/*
 * Draws one leg of a flight search: the shared SearchLeg gets the store and the leg's number, and
 * inside it stand one or two days to press. The days are read from the store's request, and a
 * press only calls setDepartureDates, with true added for the way back. Nothing is kept here, so a
 * new day shows once the store has it and the observer draws again.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { SearchLeg } from '@/booking/common/show/SearchLeg';
import { DAY_TEXT } from '@/booking/common/show/SearchRows';
import { Icon } from '@/components/Icon';
import { Press } from '@/components/Press';
import { COLORS, hasLargeText, SPACE, TEXT } from '@/components/theme';
import { locale } from '@/i18n/locale';
import { weekday } from '@/i18n/times';
import { Text } from '@/platform/Text';
import type { FlightSearchStore } from './FlightSearchStore';
import { RETURN } from './searchRequest';

interface Props {
  store: FlightSearchStore;
  /** From 0. */
  leg: number;
}

/** From where to where, and when; with the way back, if there is one. */
export const FlightLegEditor = observer(({ store, leg }: Props) => {
  // A way back has no editor of its own: its day is the entry after the leg's, so leg 0 of a
  // return trip reads entries 0 and 1. departureDates must be long enough for that, as the `!`
  // checks nothing.
  const { tripType, departureDates } = store.request;
  return (
    <SearchLeg hasCaptions store={store} leg={leg}>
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
    </SearchLeg>
  );
});

interface DayProps {
  day: string;
  caption: string;
  isRight?: boolean;
  onPress: () => void;
}

/**
 * With flex: 1 two days share the row evenly, and a single one takes all of it. Where text is
 * large the weekday goes onto a line of its own.
 */
const Day = ({ day, caption, isRight, onPress }: DayProps) => (
  <Press style={[styles.half, isRight && styles.right]} onPress={onPress}>
    <Text style={DAY_TEXT}>
      {day}
      <Text style={styles.weekday}>
        {hasLargeText ? '\n' : ' '}
        {weekday(day)}
      </Text>
    </Text>
    <View style={styles.caption}>
      <Icon icon="0xe67f" size={14} color={COLORS.textSecondary} />
      <Text style={TEXT.note}>{caption}</Text>
    </View>
  </Press>
);

const styles = StyleSheet.create({
  days: { marginHorizontal: SPACE.m, flexDirection: 'row' },
  half: { flex: 1, paddingVertical: 12, gap: 2 },
  right: { alignItems: 'flex-end' },
  caption: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  weekday: { fontSize: 13, fontWeight: 'normal', color: COLORS.textSecondary },
});
