/*
 * Ties the search form to its store and opens the list of trains. The store is made from the
 * page's props, loads earlier searches once the page is mounted, and is closed with it. A search
 * runs through the store first, and its result becomes the props of `TrainListPage`.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import type { ImageSourcePropType } from 'react-native';
import type { TrainHomeProps } from '@/booking/common/screenProps';
import { useTravellerChoice } from '@/booking/common/search/useTravellerChoice';
import { SearchHeader } from '@/booking/common/show/SearchHeader';
import { SearchHistory } from '@/booking/common/show/SearchRows';
import { HostScreen } from '@/components/HostScreen';
import { locale } from '@/i18n/locale';
import { useOpen } from '@/navigation';
import { SearchForm } from './SearchForm';
import { TrainSearchStore } from './TrainSearchStore';

/** As policies know trains. */
const TRAINS = 3;

/** From two cities and a day to trains: for a new ticket, or for one that takes the place of another. */
export const TrainHomePage = observer((props: TrainHomeProps) => {
  const { navigator, title = locale.trains } = props;
  // Made once, from the first props; later props don't reach the store, so edits survive a new
  // render.
  const [store] = useState(() => new TrainSearchStore(props));
  const chooseTravellers = useTravellerChoice(store.travellers);
  const open = useOpen(navigator);
  useEffect(() => {
    void store.getHistory();
    // React calls this without an object; it works because the store binds its methods.
    return store.close;
  }, [store]);

  const search = () => {
    // Nothing comes back when the form is incomplete. The store has shown its alert by then, so
    // the page just stays.
    const list = store.search();
    if (list) open('TrainListPage', list);
  };
  return (
    <HostScreen title={title} navigator={navigator}>
      <SearchHeader
        picture={require('@/booking/common/show/headers/trains.jpg') as ImageSourcePropType}
      >
        <SearchForm
          store={store}
          onTravellers={() => chooseTravellers({ productType: TRAINS })}
          onSearch={search}
        />
        <SearchHistory
          texts={store.historyTexts}
          onChoose={store.setCurrentHistory}
          onClear={store.clearHistory}
        />
      </SearchHeader>
    </HostScreen>
  );
});
