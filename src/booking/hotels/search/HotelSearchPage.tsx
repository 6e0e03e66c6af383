/*
 * Shows the search form and opens what the search leads to. A `HotelQueryStore` holds what is
 * entered; the page keeps just whether the history is open. The form and the history sheet change
 * the store, and its `search` decides between the list and a single hotel.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import type { ImageSourcePropType } from 'react-native';
import { useTravellerChoice } from '@/booking/common/search/useTravellerChoice';
import { HistorySheet } from '@/booking/common/show/HistorySheet';
import { SearchHeader } from '@/booking/common/show/SearchHeader';
import { HostScreen, type HostProps } from '@/components/HostScreen';
import { locale } from '@/i18n/locale';
import { useOpen } from '@/navigation';
import { analytics } from '@/net/Analytics';
import { HotelQueryStore } from './HotelQueryStore';
import { findOwnAddress } from './ownAddress';
import { SearchForm } from './SearchForm';

/** As policies know them. */
const HOTELS = 2;

interface Props extends HostProps {
  /** Else employees stay there on business. No screen offers that yet. */
  isPrivate?: boolean;
}

/** From a city, a place or a hotel, and the days of a stay, to rooms. */
export const HotelSearchPage = observer(({ navigator, isPrivate }: Props) => {
  // Made once, on the first render: a later change of `isPrivate` has no effect. Left out, it
  // falls back to the store's default, a private stay.
  const [store] = useState(() => new HotelQueryStore(isPrivate));
  const [isHistoryOpen, setIsHistoryOpen] = useState(false);
  const chooseTravellers = useTravellerChoice(store.travellers);
  const open = useOpen(navigator);
  // Neither call is awaited, so the form can be used while they run. `close` can be handed over as
  // the cleanup without its object because the store binds its methods.
  useEffect(() => {
    analytics({ AccessURL: '酒店首页', PageTypeCode: 'I', PageFunctionCode: 'OT' });
    void store.getHistory();
    void findOwnAddress();
    return store.close;
  }, [store]);

  const search = () => {
    const stay = store.search();
    // The store has already told what is missing.
    if (!stay) return;
    // The store adds `data` only when one hotel was chosen, which skips the list.
    if ('data' in stay) open('HotelDetailPage', stay);
    else open('HotelListPage', stay);
  };
  const closeHistory = () => setIsHistoryOpen(false);
  return (
    <HostScreen title={locale.hotels} navigator={navigator}>
      <SearchHeader
        picture={require('@/booking/common/show/headers/hotels.jpg') as ImageSourcePropType}
      >
        <SearchForm
          store={store}
          onHistory={() => setIsHistoryOpen(true)}
          onTravellers={() => chooseTravellers({ productType: HOTELS, limitNum: store.places })}
          onSearch={search}
        />
      </SearchHeader>
      <HistorySheet
        visible={isHistoryOpen}
        texts={store.historyTexts}
        onChoose={(place) => {
          closeHistory();
          // The place in the sheet is the place in the store's records, since the texts are mapped
          // from them in order.
          store.setCurrentHistory(place);
        }}
        onClear={store.clearHistory}
        onClose={closeHistory}
      />
    </HostScreen>
  );
});
