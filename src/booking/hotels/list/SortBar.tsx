/*
 * Offers the filter and three orders for the list, and hands each choice to the store, which asks
 * the server.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { FilterPopup } from '@/booking/common/show/FilterPopup';
import { ActionTabBar } from '@/components/bars';
import { locale } from '@/i18n/locale';
import type { HotelListStore } from './HotelListStore';

/** Filters and sorts the list above it. */
export const SortBar = observer(({ store }: { store: HotelListStore }) => {
  const [isFiltering, setIsFiltering] = useState(false);
  // Looks at the rows when pressed, not when drawn: with an empty list the press does nothing and
  // no question goes out.
  const sort = (order: () => void) => () => {
    if (store.hotels.rows.length) order();
  };
  // Their places matter: the store's activeTab is 1 for price, 2 for stars and 3 for the default
  // order, so a new action in front would shift the mark to the wrong one.
  const actions = [
    {
      icon: '0xe675',
      title: locale.filter,
      onPress: () => setIsFiltering(true),
      aloneActiveTab: store.filterData.length > 0,
    },
    {
      icon: '0xe681',
      title: store.isLowToHight
        ? locale.flights_filter_lowToHight
        : locale.flights_filter_hightToLow,
      onPress: sort(store.orderByPrice),
    },
    { icon: '0xe68c', title: locale.hotels_starGrade, onPress: sort(store.orderByStar) },
    { icon: '0xe648', title: locale.hotels_ranking, onPress: sort(store.orderByDefault) },
  ];
  // The filter groups are put together only while the popup is open.
  return (
    <>
      <ActionTabBar activeTab={store.activeTab} actions={actions} />
      <FilterPopup
        visible={isFiltering}
        groups={isFiltering ? store.getFilterData() : []}
        onConfirm={store.execSifteData}
        onClose={() => setIsFiltering(false)}
      />
    </>
  );
});
