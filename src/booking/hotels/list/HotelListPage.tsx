/*
 * Lays out the result page around one HotelListStore, which the bars, the rows and the progress
 * line share. Mounting starts the search; changes made in the bars go to the store, and the
 * observers redraw from it.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PolicyNote, usePolicy } from '@/booking/common/policy/PolicyNote';
import { NoteLine } from '@/booking/common/show/ListBars';
import { SearchProgress } from '@/booking/common/show/SearchProgress';
import { HostScreen } from '@/components/HostScreen';
import { locale } from '@/i18n/locale';
import { useOpen } from '@/navigation';
import { analytics } from '@/net/Analytics';
import type { HotelSummary } from '../hotels';
import type { HotelListProps } from '../pages';
import { cityOf } from '../search/searchRequest';
import { HotelListStore } from './HotelListStore';
import { HotelRows } from './HotelRows';
import { SortBar } from './SortBar';
import { StayBar } from './StayBar';

/** The hotels of a search, which can be changed on the spot. */
export const HotelListPage = observer((props: HotelListProps) => {
  const { navigator, param, isPrivate, employee } = props;
  // Made once, from the first props; later props do not reach it.
  const [store] = useState(() => new HotelListStore(props));
  const open = useOpen(navigator);
  useEffect(() => {
    analytics({
      AccessURL: '酒店列表',
      PageTypeCode: 'I',
      PageFunctionCode: 'OT',
      AccessModeID: 2,
    });
    // start returns its own cleanup, so unmounting clears the typing timer and stops the search.
    return store.start();
  }, [store]);

  // Hands on store.request, not param: days and guests may have been changed in the list since.
  const openHotel = (data: HotelSummary) =>
    open('HotelDetailPage', { data, param: store.request, isPrivate, employee });
  // HotelRows has the view count as its key: a new filter, order or stay mounts it afresh, so the
  // list begins at the top.
  return (
    <HostScreen
      title={cityOf(param)}
      navigator={navigator}
      rightIcon="0xe666"
      rightLabel={locale.home_nav_home}
      onRightClick={() => navigator.popToTop()}
    >
      {!isPrivate && <TravelPolicy employee={employee} />}
      <StayBar store={store} />
      {!isPrivate && <NoteLine icon="0xe711" text={locale.hotels_listExplain} />}
      <View style={styles.list}>
        <HotelRows
          key={store.view}
          hotels={store.hotels}
          isPrivate={isPrivate}
          onOpen={openHotel}
        />
        <Progress store={store} />
      </View>
      <SortBar store={store} />
    </HostScreen>
  );
});

const HOTELS = 2;

/**
 * A component of its own because usePolicy is a hook and may not be called under a condition in
 * the page.
 */
const TravelPolicy = ({ employee }: Pick<HotelListProps, 'employee'>) => (
  <PolicyNote travellers={employee} policy={usePolicy(employee)} kind={HOTELS} />
);

/**
 * Reads the search state in an observer of its own, so that a change there does not redraw the
 * whole page.
 */
const Progress = observer(({ store: { hotels } }: { store: HotelListStore }) => (
  <SearchProgress isFinish={!hotels.isSearching} hasRows={hotels.rows.length > 0} />
));

const styles = StyleSheet.create({ list: { flex: 1 } });
