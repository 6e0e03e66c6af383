/*
 * Draws the form of the train search from its store and sends each edit back there. One row per
 * leg comes from `legCount`, followed by the travellers, the choice between ordinary and fast
 * trains, and the search button. The form keeps no state of its own; choosing travellers and
 * starting the search are left to the page through callbacks.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { legCount, SEVERAL_LEGS } from '@/booking/common/search/legCount';
import { AddLeg, SearchLeg } from '@/booking/common/show/SearchLeg';
import { DAY_TEXT, EitherRow, SearchButton, TravellersRow } from '@/booking/common/show/SearchRows';
import { Card } from '@/components/Card';
import { Icon } from '@/components/Icon';
import { Press } from '@/components/Press';
import { COLORS, SPACE, TEXT } from '@/components/theme';
import { locale } from '@/i18n/locale';
import { showTime, weekday } from '@/i18n/times';
import { Text } from '@/platform/Text';
import type { TrainSearchStore } from './TrainSearchStore';

interface Props {
  store: TrainSearchStore;
  onTravellers: () => void;
  /**
   * Gets no values: the page asks the same store, which checks the form and builds what the list
   * needs.
   */
  onSearch: () => void;
}

/** The card that says what trains to look for. */
export const SearchForm = observer(({ store, onTravellers, onSearch }: Props) => {
  const { request, travellers } = store;
  // Counted anew on each render, so adding or removing a leg in the store is enough to change the
  // rows.
  const legs = legCount(request);
  return (
    <Card style={styles.card}>
      {Array.from({ length: legs }, (_, leg) => (
        // With their number all are others: a double press takes out one leg, not the next one, too.
        <TrainLegRow key={`${leg}/${legs}`} store={store} leg={leg} />
      ))}
      {request.tripType === SEVERAL_LEGS && <AddLeg onPress={store.addLeg} />}
      <View style={styles.rows}>
        {store.mayChooseTravellers && (
          <TravellersRow
            names={travellers.names}
            isForMyself={travellers.isForMyself}
            onForMyself={travellers.toggleMyself}
            onChoose={onTravellers}
          />
        )}
        <EitherRow
          names={[locale.trains_ordinary, locale.trains_fast]}
          isSecond={store.high_speed}
          onChange={store.setHighSpeed}
        />
        <SearchButton onPress={onSearch} />
      </View>
    </Card>
  );
});

interface LegProps {
  store: TrainSearchStore;
  /** From 0. */
  leg: number;
}

/**
 * `leg` is the index into the store's parallel lists of cities and days. The press only opens the
 * calendar for that index; the new day comes back through `store.request`, which this observer
 * reads.
 */
const TrainLegRow = observer(({ store, leg }: LegProps) => {
  const day = store.request.departureDates[leg];
  return (
    <SearchLeg store={store} leg={leg}>
      <Press style={styles.day} onPress={() => store.setDepartureDates(leg)}>
        <Text style={DAY_TEXT}>{showTime(day, locale.trains_day)}</Text>
        <Text style={styles.weekday}>{weekday(day)}</Text>
        <Icon icon="0xe677" size={14} color={COLORS.textSecondary} />
      </Press>
    </SearchLeg>
  );
});

/**
 * The card has no padding at its sides, so `day` and `rows` bring their own margin of `SPACE.m`;
 * anything added straight to the card has to do the same.
 */
const styles = StyleSheet.create({
  card: { padding: 0, paddingBottom: SPACE.m },
  day: { minHeight: 52, marginHorizontal: SPACE.m, flexDirection: 'row', alignItems: 'center' },
  weekday: { ...TEXT.note, flex: 1, marginLeft: SPACE.s },
  rows: { marginHorizontal: SPACE.m },
});
