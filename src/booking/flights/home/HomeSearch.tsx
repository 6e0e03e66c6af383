/*
 * Puts the search form on the home page, with a choice between direct flights and low fares first.
 * On a search the store gives the leg to look for, or nothing, and then the page stays as it is.
 * Otherwise the leg is joined with what the page was opened with, reported to the analytics and
 * given to the list of flights.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import type { FlightLegProps } from '@/booking/common/screenProps';
import { EitherRow } from '@/booking/common/show/SearchRows';
import { useOpen, type Given } from '@/navigation';
import { analytics } from '@/net/Analytics';
import type { FlightSearchStore } from '../search/FlightSearchStore';
import { SearchForm } from '../search/SearchForm';
import { searchEvent } from './searchEvent';

/** What the page was opened with for the lists. */
export interface HandedOn extends Pick<FlightLegProps, 'info' | 'orderDetail' | 'toChange'> {
  BTANr?: FlightLegProps['param']['BTANr'];
  store?: FlightLegProps['routetrip'];
}

interface Props extends Pick<FlightLegProps, 'navigator'> {
  store: FlightSearchStore;
  handedOn: HandedOn;
}

/** Private flights, and what their list begins with. */
export const HomeSearch = observer(({ navigator, store, handedOn }: Props) => {
  // Low fares first is the second of the two names in the row below, and the choice at the start.
  const [isLowPriority, setIsLowPriority] = useState(true);
  const open = useOpen(navigator);

  const searchFlight = () => {
    const found = store.searchFlight();
    if (!found) return;
    // `BTANr` belongs inside `param` and `store` goes by the name `routetrip` in the lists; the
    // others are passed on under their own names.
    const { BTANr, store: routetrip, ...others } = handedOn;
    // An empty or missing `BTANr` adds no key at all, so one that the store has put there is kept.
    const param = { ...found.param, ...(BTANr && { BTANr }) };
    // What comes later wins: `param` has to stand after `...found`, or its addition would be lost.
    const leg: Given<FlightLegProps> = { ...found, ...others, routetrip, param, isLowPriority };
    analytics(searchEvent(param));
    // A `ticketType` of 0 or none opens the domestic list, and 1 the international one.
    open(param.ticketType ? 'IntlFlightListPage' : 'DomesticFlightListPage', leg);
  };
  return (
    <SearchForm store={store} onSearch={searchFlight}>
      <EitherRow
        names={['直飞优先', '低价优先']}
        isSecond={isLowPriority}
        onChange={setIsLowPriority}
      />
    </SearchForm>
  );
});
