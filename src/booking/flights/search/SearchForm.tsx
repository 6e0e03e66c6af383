/*
 * Draws the search form from the store: kind of trip, legs, who travels, cabin and the search
 * button. Changes to the request go through the store, and the observer then draws the form from
 * the new values; searching is left to onSearch. Two flags take parts away: isChange the tabs, the
 * cabin and the private passenger counts, isFixed the button for another leg and the row of
 * travellers.
 */
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { legCount, SEVERAL_LEGS } from '@/booking/common/search/legCount';
import { AddLeg } from '@/booking/common/show/SearchLeg';
import { PickedRow, SearchButton, TravellersRow } from '@/booking/common/show/SearchRows';
import { UnderlinedTabs } from '@/components/bars/UnderlinedTabs';
import { Card } from '@/components/Card';
import { Picker } from '@/components/picker';
import { SPACE } from '@/components/theme';
import { locale } from '@/i18n/locale';
import type { FlightSearchStore } from './FlightSearchStore';
import { FlightLegEditor } from './LegEditor';
import { PassengerRow } from './PassengerRow';
import { tripTypeNames } from './searchRequest';

interface Props {
  store: FlightSearchStore;
  /** Left out where nobody travels on business. */
  onTravellers?: () => void;
  /**
   * Called with the request as it stands; the form checks nothing beforehand.
   */
  onSearch: () => void;
  /** Further rows, above the button. */
  children?: ReactNode;
}

/** The card that says what flights to look for. */
export const SearchForm = observer(({ store, onTravellers, onSearch, children }: Props) => {
  const { request, travellers, isFixed, isChange } = store;
  // isPrivate decides how travellers are given: by number in PassengerRow, or by name in
  // TravellersRow. The two never stand together.
  const { tripType, isPrivate, adultQty, childQty } = request;
  // The number of editors, which is also part of their keys: going from 3 legs to 2 turns 0/3 into
  // 0/2, so even the legs that remain are mounted anew and lose any state of their own.
  const legs = legCount(request);
  return (
    <Card style={styles.card}>
      {!isChange && (
        <View style={styles.tabs}>
          <UnderlinedTabs
            titles={tripTypeNames()}
            chosen={tripType}
            onChoose={(type) => store.setTripType(type as typeof tripType)}
          />
        </View>
      )}
      {Array.from({ length: legs }, (_, leg) => (
        // With their number all are others: a double press takes out one leg, not the next one, too.
        <FlightLegEditor key={`${leg}/${legs}`} store={store} leg={leg} />
      ))}
      {tripType === SEVERAL_LEGS && !isFixed && <AddLeg onPress={store.addLeg} />}
      <View style={styles.rows}>
        {!isPrivate && !isFixed && onTravellers && (
          <TravellersRow
            names={travellers.names}
            isForMyself={travellers.isForMyself}
            onForMyself={travellers.toggleMyself}
            onChoose={onTravellers}
          />
        )}
        {!isChange && <CabinRow store={store} />}
        {isPrivate && !isChange && (
          <PassengerRow
            counts={{ adults: adultQty, children: childQty }}
            onChange={({ adults, children }) =>
              store.edit({ adultQty: adults, childQty: children })
            }
          />
        )}
        {children}
        <SearchButton onPress={onSearch} />
      </View>
    </Card>
  );
});

/**
 * The picker works with columns, so the one cabin goes in as an array with one item and comes back
 * as such. String() is there because the request keeps berthType as text.
 */
const CabinRow = observer(({ store }: Pick<Props, 'store'>) => (
  <Picker
    cols={1}
    title={locale.flights_cabin}
    data={store.cabins}
    value={[store.request.berthType]}
    triggerType="onPress"
    onChange={([berthType]) => store.edit({ berthType: String(berthType) })}
  >
    <PickedRow title={locale.flights_cabin} />
  </Picker>
));

const styles = StyleSheet.create({
  card: { padding: 0, paddingBottom: SPACE.m },
  tabs: { marginBottom: -6, paddingHorizontal: SPACE.xs },
  rows: { marginHorizontal: SPACE.m },
});
