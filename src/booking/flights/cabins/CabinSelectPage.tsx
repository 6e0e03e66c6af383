import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CabinSelectProps } from '@/booking/common/screenProps';
import { GrowingList } from '@/booking/common/search/GrowingList';
import { StillSearching } from '@/booking/common/show/StillSearching';
import { HostScreen } from '@/components/HostScreen';
import { StateView } from '@/components/StateView';
import { SPACE } from '@/components/theme';
import { locale } from '@/i18n/locale';
import { CabinRow } from '../fares/CabinRow';
import { getLegTip } from '../legs';
import { openingCard } from '../list/openingCard';
import { CabinLeg } from './CabinLeg';
import { IntlCabinChoiceStore } from './IntlCabinChoiceStore';
import { useCabinChoice } from './useCabinChoice';

/** What the journey costs that was chosen leg by leg, by cabin and brand. */
export const CabinSelectPage = observer((props: CabinSelectProps) => {
  const { param, selectedFlights, isSearching, navigator } = props;
  const [store] = useState(() => new IntlCabinChoiceStore(props));
  const { book, readTerms } = useCabinChoice(props, store);
  const offers = store.getDataSource;
  return (
    <HostScreen title={locale.flights_chooseCabin} navigator={navigator}>
      <GrowingList
        rows={offers}
        keyOf={({ key }) => key}
        ListHeaderComponent={
          <View style={styles.legs}>
            {selectedFlights.map((flight, leg) => (
              <CabinLeg key={leg} leg={getLegTip(param, leg)} flight={flight} />
            ))}
          </View>
        }
        ListEmptyComponent={<StateView state="notFound" />}
        ListFooterComponent={<View style={styles.end} />}
        renderItem={({ item, index }) => (
          <View
            style={[
              styles.offer,
              !index && styles.first,
              index === offers.length - 1 && styles.last,
            ]}
          >
            <View style={!!index && openingCard.line}>
              <CabinRow
                data={item.fare}
                rowData={item.last}
                brand={item.brand}
                onTermClick={() => readTerms(item)}
                onItemClick={() => book(item)}
              />
            </View>
          </View>
        )}
      />
      {isSearching?.() && <StillSearching text={locale.loading} />}
    </HostScreen>
  );
});

const RADIUS = 8;

const styles = StyleSheet.create({
  legs: { paddingBottom: SPACE.s },
  // Together they look like one card.
  offer: { marginHorizontal: SPACE.m, paddingHorizontal: SPACE.m, backgroundColor: '#fff' },
  first: { borderTopLeftRadius: RADIUS, borderTopRightRadius: RADIUS },
  last: { borderBottomLeftRadius: RADIUS, borderBottomRightRadius: RADIUS },
  end: { height: SPACE.m },
});
