import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { FlightLegProps } from '@/booking/common/screens';
import { PlainRow } from '@/components/PlainRow';
import { Switch } from '@/components/Switch';
import { COLORS, TEXT } from '@/components/theme';
import { useOpen, type Given } from '@/navigation';
import { analytics } from '@/net/Analytics';
import { Text } from '@/platform/Text';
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
  const [isLowPriority, setIsLowPriority] = useState(true);
  const open = useOpen(navigator);

  const searchFlight = () => {
    const found = store.searchFlight();
    if (!found) return;
    const { BTANr, store: routetrip, ...others } = handedOn;
    const param = { ...found.param, ...(BTANr && { BTANr }) };
    const leg: Given<FlightLegProps> = { ...found, ...others, routetrip, param, isLowPriority };
    analytics(searchEvent(param));
    open(param.ticketType ? 'IntlFlightListPage' : 'DomesticFlightListPage', leg);
  };
  return (
    <SearchForm store={store} onSearch={searchFlight}>
      <PlainRow style={styles.row}>
        <Text style={styles.priorities}>
          <Text style={!isLowPriority && styles.chosen}>直飞优先</Text>
          {' / '}
          <Text style={isLowPriority && styles.chosen}>低价优先</Text>
        </Text>
        <Switch label="低价优先" isOn={isLowPriority} onChange={setIsLowPriority} />
      </PlainRow>
    </SearchForm>
  );
});

const styles = StyleSheet.create({
  row: {
    minHeight: 52,
    paddingHorizontal: 0,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: COLORS.listBorder,
    borderBottomWidth: 0,
  },
  priorities: { ...TEXT.body, flex: 1, color: COLORS.textSecondary },
  chosen: { fontWeight: 'bold', color: COLORS.textBase },
});
