/*
 * Hands the store's filtered flights to the shared list of a leg, keyed by flight code, and draws
 * each as a row that can open its fares; the flight opened last is passed on as the opened row.
 */
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { codeOf } from '../shopping/groupFlights';
import type { DomesticFlightListStore } from './DomesticFlightListStore';
import { FlightListRow } from './FlightListRow';
import { LegFlights } from './LegFlights';

interface Props {
  store: DomesticFlightListStore;
  header: ReactNode;
}

/** The flights of a leg at home. */
export const FlightList = observer(({ store, header }: Props) => (
  <LegFlights
    store={store}
    header={header}
    rows={store.filterData}
    keyOf={codeOf}
    opened={store.openFares.last}
    renderRow={(flight) => <FlightListRow rowData={flight} store={store} />}
  />
));
