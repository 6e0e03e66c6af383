import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { AddLeg, LegHead, SearchPlaces } from '@/booking/common/show/SearchPlaces';
import { DAY_TEXT, SearchButton, TravellersRow } from '@/booking/common/show/SearchRows';
import { Card } from '@/components/Card';
import { Icon } from '@/components/Icon';
import { Press } from '@/components/Press';
import { Switch } from '@/components/Switch';
import { COLORS, SPACE, TEXT } from '@/components/theme';
import { locale } from '@/i18n/locale';
import { showTime, weekday } from '@/i18n/times';
import { Text } from '@/platform/Text';
import { legCount, SEVERAL_LEGS } from './searchRequest';
import type { TrainSearchStore } from './TrainSearchStore';

interface Props {
  store: TrainSearchStore;
  onTravellers: () => void;
  onSearch: () => void;
}

/** The card that says what trains to look for. */
export const SearchForm = observer(({ store, onTravellers, onSearch }: Props) => {
  const { request, travellers } = store;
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
        <KindRow store={store} />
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

/** From where to where, and when. */
const TrainLegRow = observer(({ store, leg }: LegProps) => {
  const { tripType, departures, arrivals, departureDates } = store.request;
  const day = departureDates[leg];
  return (
    <View style={leg > 0 && styles.next}>
      {tripType === SEVERAL_LEGS && (
        <LegHead
          leg={leg}
          onRemove={departures.length > 1 ? () => store.removeLeg(leg) : undefined}
        />
      )}
      <SearchPlaces
        from={departures[leg]}
        to={arrivals[leg]}
        disabled={store.isFixed}
        onChoose={(end) => store.setDepartures(leg, end)}
        onSwap={() => store.swapPlaces(leg)}
      />
      <Press style={styles.day} onPress={() => store.setDepartureDates(leg)}>
        <Text style={DAY_TEXT}>{showTime(day, locale.trains_day)}</Text>
        <Text style={styles.weekday}>{weekday(day)}</Text>
        <Icon icon="0xe677" size={14} color={COLORS.textSecondary} />
      </Press>
    </View>
  );
});

const KindRow = observer(({ store: { high_speed, setHighSpeed } }: Pick<Props, 'store'>) => (
  <View style={styles.kind}>
    <Text style={styles.kinds}>
      <Text style={!high_speed && styles.chosen}>{locale.trains_ordinary}</Text>
      {' / '}
      <Text style={high_speed && styles.chosen}>{locale.trains_fast}</Text>
    </Text>
    <Switch label={locale.trains_fast} isOn={high_speed} onChange={setHighSpeed} />
  </View>
));

const row = { minHeight: 52, flexDirection: 'row', alignItems: 'center' } as const;

const styles = StyleSheet.create({
  card: { padding: 0, paddingBottom: SPACE.m },
  next: { borderTopWidth: 8, borderTopColor: COLORS.background },
  day: { ...row, marginHorizontal: SPACE.m },
  weekday: { ...TEXT.note, flex: 1, marginLeft: SPACE.s },
  rows: { marginHorizontal: SPACE.m },
  kind: {
    ...row,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: COLORS.listBorder,
  },
  kinds: { ...TEXT.body, flex: 1, color: COLORS.textSecondary },
  chosen: { fontWeight: 'bold', color: COLORS.textBase },
});
