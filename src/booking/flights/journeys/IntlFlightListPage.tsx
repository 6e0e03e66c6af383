/*
 * Puts together the page for one leg: route title, tax switch, sorting bar and the list with its
 * notices. One store holds the state that these parts share, and the page starts and ends it.
 * Above the flights stand news of the destination, the travel policy, and the legs chosen so far.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { PolicyNote, usePolicy } from '@/booking/common/policy/PolicyNote';
import { BarSwitch, BESIDE_SWITCH, RouteTitle } from '@/booking/common/show/ListBars';
import { SortedList } from '@/booking/common/show/SortedList';
import { HostScreen } from '@/components/HostScreen';
import { useLoading } from '@/components/load/Loading';
import { locale } from '@/i18n/locale';
import { getSituationList } from '@/net/places';
import { getLegTip } from '../legs';
import { ChosenLegs } from '../list/ChosenLegs';
import { EmergencyNoticeBar } from '../list/EmergencyNoticeBar';
import { IntlFlightList } from './IntlFlightList';
import { IntlFlightListStore, type IntlFlightListProps } from './IntlFlightListStore';
import { OpeningFlight } from './OpeningFlight';
import { TravelCare } from './TravelCare';

/** The flights abroad for one leg of a journey, each at the price of the whole journey. */
export const IntlFlightListPage = observer((props: IntlFlightListProps) => {
  // sequence counts legs from 0 and must have an entry in both departures and arrivals, as these
  // are read without a check.
  const { param, sequence, employee, toChange, navigator } = props;
  // Made once per mounted page. Props that change later do not reach the store.
  const [store] = useState(() => new IntlFlightListStore(props));
  const policy = usePolicy(employee);
  const { cityCode } = param.arrivals[sequence]!;
  // The notice is extra: the list does not wait for it, and the bar appears once there is a
  // result.
  const { result: situation } = useLoading((signal) => getSituationList(cityCode, signal));
  // start returns its own clean-up, which React runs when the page goes. A search taken over from
  // the first leg goes on after that; only the page that began it ends it.
  useEffect(() => store.start(), [store]);
  // The policy note needs travellers and is left out while a ticket is being changed. Chosen legs
  // and the list share openFlights; the leg number in its keys keeps them apart.
  return (
    <HostScreen
      navigator={navigator}
      title={
        <RouteTitle
          from={param.departures[sequence]!.cityName}
          to={param.arrivals[sequence]!.cityName}
          leg={getLegTip(param, sequence)}
        />
      }
      titleStyle={BESIDE_SWITCH}
      rightView={
        <BarSwitch
          titles={[locale.flights_noTax, locale.flights_tax]}
          chosen={store.includingTax ? 1 : 0}
          onChoose={(index) => store.setIncludingTax(index === 1)}
        />
      }
    >
      <SortedList store={store} directFlight={store.directFlight}>
        <IntlFlightList
          store={store}
          header={
            <>
              {situation && <EmergencyNoticeBar situation={situation} navigator={navigator} />}
              {employee.length > 0 && !toChange && (
                <PolicyNote travellers={employee} policy={policy} kind={1} />
              )}
              <TravelCare isThere={store.isFinish} />
              <ChosenLegs
                leg={props}
                list="IntlFlightListPage"
                renderFlight={(flight) => (
                  <OpeningFlight flight={flight} openFlights={store.openFlights} />
                )}
              />
            </>
          }
        />
      </SortedList>
    </HostScreen>
  );
});
