/*
 * Connects the form, the history and the header switch to one FlightSearchStore, which holds the
 * entries and decides what a search leads to. A successful search yields the props for a list of
 * flights, and the page only picks the list that fits.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import type { ImageSourcePropType } from 'react-native';
import type { FlightSearchProps } from '@/booking/common/screenProps';
import { useTravellerChoice } from '@/booking/common/search/useTravellerChoice';
import { BarSwitch } from '@/booking/common/show/ListBars';
import { SearchHeader } from '@/booking/common/show/SearchHeader';
import { SearchHistory } from '@/booking/common/show/SearchRows';
import { HostScreen } from '@/components/HostScreen';
import { locale } from '@/i18n/locale';
import { useOpen } from '@/navigation';
import { FlightSearchStore } from './FlightSearchStore';
import { SearchForm } from './SearchForm';

/** From two places and a day to flights: a new search, one for a travel application, or another ticket. */
export const FlightSearchPage = observer((props: FlightSearchProps) => {
  const { navigator, title = locale.flights } = props;
  // Made once per mounted page: props that change later do not reach the store.
  const [store] = useState(() => new FlightSearchStore(props));
  const chooseTravellers = useTravellerChoice(store.travellers);
  const open = useOpen(navigator);
  // Loads the history after the first render. The cleanup stops a lookup of the booker's data that
  // is still running; `close` can be handed over bare because the store binds its methods.
  useEffect(() => {
    void store.getHistory();
    return store.close;
  }, [store]);

  const searchFlight = () => {
    // Nothing comes back when a check has failed; the store has then shown its alert and the page
    // stays. Otherwise a `ticketType` of 0 leads to the domestic list, 1 to the international one.
    const leg = store.searchFlight();
    if (leg) open(leg.param.ticketType ? 'IntlFlightListPage' : 'DomesticFlightListPage', leg);
  };
  return (
    <HostScreen
      title={title}
      navigator={navigator}
      rightView={
        store.mayChooseNature && (
          <BarSwitch
            titles={[locale.onBusiness, locale.onPrivate]}
            chosen={store.request.isPrivate ? 1 : 0}
            onChoose={(index) => store.edit({ isPrivate: index === 1 })}
          />
        )
      }
    >
      <SearchHeader
        picture={require('@/booking/common/show/headers/flights.jpg') as ImageSourcePropType}
      >
        <SearchForm
          store={store}
          onTravellers={() => chooseTravellers({ productType: store.request.ticketType })}
          onSearch={searchFlight}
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
