/*
 * Shows the flights for one leg, with a bar to change the day and the legs chosen earlier above
 * the list. One store per page holds the search, filter, order and day; the title, day bar and
 * list all read from it. Changing the day goes through the store, which searches again, and the
 * observers follow.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { PolicyNote, usePolicy } from '@/booking/common/policy/PolicyNote';
import type { FlightLegProps } from '@/booking/common/screenProps';
import { DateBar, RouteTitle } from '@/booking/common/show/ListBars';
import { SortedList } from '@/booking/common/show/SortedList';
import { HostScreen } from '@/components/HostScreen';
import { calendarApi } from '@/pickers';
import { getLegTip } from '../legs';
import { ChosenLegs } from './ChosenLegs';
import { DomesticFlightListStore } from './DomesticFlightListStore';
import { FlightList } from './FlightList';

/** The flights at home for one leg of a trip. */
export const DomesticFlightListPage = observer((props: FlightLegProps) => {
  const { param, sequence, employee, toChange, navigator } = props;
  // Built once, on the first render; props that change later do not reach the store.
  const [store] = useState(() => new DomesticFlightListStore(props));
  const policy = usePolicy(employee);
  // What start returns is the cleanup, so the search stops when the page unmounts.
  useEffect(() => store.start(), [store]);
  const { departures, arrivals } = store.domesticFlight;
  return (
    <HostScreen
      navigator={navigator}
      title={
        <RouteTitle
          from={departures[0]!.cityName}
          to={arrivals[0]!.cityName}
          leg={getLegTip(param, sequence)}
        />
      }
    >
      <Days store={store} />
      <SortedList store={store}>
        <FlightList
          store={store}
          header={
            <>
              {employee.length > 0 && !toChange && (
                <PolicyNote travellers={employee} policy={policy} kind={0} />
              )}
              <ChosenLegs leg={props} list="DomesticFlightListPage" />
            </>
          }
        />
      </SortedList>
    </HostScreen>
  );
});

interface Props {
  store: DomesticFlightListStore;
}

/**
 * Days are texts such as 2027-01-21, whose alphabetical order is that of the calendar. The setter
 * can be handed over bare because the store binds it.
 */
const Days = observer(({ store }: Props) => (
  <DateBar
    day={store.day}
    hasBefore={store.day > store.firstDay}
    onBefore={() => store.addDays(-1)}
    onAfter={() => store.addDays(1)}
    onChoose={() => calendarApi.showCalendar(store.firstDay, null, true, store.setDepartureDate)}
  />
));
