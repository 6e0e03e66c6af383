/*
 * Puts a list above a bar with which it is filtered and sorted, and shows the progress of the
 * search over the list. All rows, flags and orders live in the store; the one piece of state here
 * is whether the filter popup is open. The outer component is no observer and only hands the store
 * on.
 */
import { observer } from 'mobx-react-lite';
import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ActionTabBar } from '@/components/bars';
import { hasTicked } from '@/components/filter/filterTree';
import { locale } from '@/i18n/locale';
import type { SortedRows } from '../search/SortedRows';
import { FilterPopup } from './FilterPopup';
import { SearchProgress } from './SearchProgress';

interface Props {
  store: SortedRows;
  /** Flights abroad: people can have the direct ones first. */
  directFlight?: () => void;
}

/** A list over the bar that filters and sorts it. */
export const SortedList = ({ children, ...bar }: Props & { children: ReactNode }) => (
  <>
    <View style={styles.list}>
      {children}
      <Progress store={bar.store} />
    </View>
    <SortBar {...bar} />
  </>
);

/**
 * Reads the store in an observer of its own, so that arriving rows redraw this and not the list's
 * wrapper. It counts the rows that are left after filtering.
 */
const Progress = observer(({ store: { isFinish, filterData } }: Props) => (
  <SearchProgress isFinish={isFinish} hasRows={filterData.length > 0} />
));

const SortBar = observer(({ store, directFlight }: Props) => {
  const [isFiltering, setIsFiltering] = useState(false);
  // Looks at the rows when pressed, not when drawn: on an empty list the press does nothing. The
  // order is called without its store, so the store's methods must not rely on being called as
  // members.
  const sort = (order: () => void) => () => {
    if (store.filterData.length) order();
  };
  const actions = [
    {
      icon: '0xe675',
      title: locale.filter,
      onPress: () => setIsFiltering(true),
      aloneActiveTab: store.flightCondition.some(hasTicked),
    },
    {
      icon: '0xe670',
      title: store.isEarlyToLate
        ? locale.flights_filter_morningToNight
        : locale.flights_filter_nightToMorning,
      onPress: sort(store.orderByDepartureDate),
    },
    {
      icon: '0xe681',
      title: store.isLowToHight
        ? locale.flights_filter_lowToHight
        : locale.flights_filter_hightToLow,
      onPress: sort(store.orderByPrice),
    },
  ];
  // Goes last, so the other three actions keep their places with or without it.
  if (directFlight)
    actions.push({
      icon: '0xe682',
      title: locale.flights_filter_nonStopFirst,
      onPress: sort(directFlight),
    });
  // The popup's groups are asked for only while it is open; closed, it gets an empty list.
  return (
    <>
      <ActionTabBar activeTab={store.activeTab} actions={actions} />
      <FilterPopup
        visible={isFiltering}
        groups={isFiltering ? store.getFlightCondition() : []}
        onConfirm={store.execSifteData}
        onClose={() => setIsFiltering(false)}
      />
    </>
  );
});

const styles = StyleSheet.create({ list: { flex: 1 } });
