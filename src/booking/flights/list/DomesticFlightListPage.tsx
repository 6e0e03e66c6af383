import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PolicyNote, usePolicy } from '@/booking/common/policy/PolicyNote';
import type { FlightLegProps } from '@/booking/common/screens';
import { FilterPopup } from '@/booking/common/show/FilterPopup';
import { DateBar, RouteTitle } from '@/booking/common/show/ListBars';
import { StillSearching } from '@/booking/common/show/StillSearching';
import { ActivityIndicator } from '@/components/ActivityIndicator';
import { ActionTabBar } from '@/components/bars';
import { hasTicked } from '@/components/filter/filterTree';
import { HostScreen } from '@/components/HostScreen';
import { locale } from '@/i18n/locale';
import { calendarApi } from '@/pickers';
import { getLegTip } from '../legs';
import { ChosenLegs } from './ChosenLegs';
import { DomesticFlightListStore } from './DomesticFlightListStore';
import { FlightList } from './FlightList';

/** The flights at home for one leg of a journey. */
export const DomesticFlightListPage = observer((props: FlightLegProps) => {
  const { param, sequence, employee, toChange, navigator } = props;
  const [store] = useState(() => new DomesticFlightListStore(props));
  const [isFiltering, setIsFiltering] = useState(false);
  const policy = usePolicy(employee);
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
      <View style={styles.list}>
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
        <Progress store={store} />
      </View>
      <SortBar store={store} onFilter={() => setIsFiltering(true)} />
      <FilterPopup
        visible={isFiltering}
        groups={isFiltering ? store.getFlightCondition() : []}
        onConfirm={store.execSifteData}
        onClose={() => setIsFiltering(false)}
      />
    </HostScreen>
  );
});

interface Props {
  store: DomesticFlightListStore;
}

const Days = observer(({ store }: Props) => (
  <DateBar
    day={store.day}
    hasBefore={store.day > store.firstDay}
    onBefore={() => store.addDays(-1)}
    onAfter={() => store.addDays(1)}
    onChoose={() => calendarApi.showCalendar(store.firstDay, null, true, store.setDepartureDate)}
  />
));

/** As soon as there is something to choose from, nothing lies over it. */
const Progress = observer(({ store: { isFinish, filterData } }: Props) => {
  if (isFinish) return null;
  return filterData.length ? (
    <StillSearching text={locale.loading} />
  ) : (
    <ActivityIndicator toast text={locale.loading} />
  );
});

const SortBar = observer(({ store, onFilter }: Props & { onFilter: () => void }) => {
  const sort = (order: () => void) => () => {
    if (store.filterData.length) order();
  };
  return (
    <ActionTabBar
      activeTab={store.order === 'earliest' || store.order === 'latest' ? 1 : 2}
      actions={[
        {
          icon: '0xe675',
          title: locale.filter,
          onPress: onFilter,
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
      ]}
    />
  );
});

const styles = StyleSheet.create({ list: { flex: 1 } });
