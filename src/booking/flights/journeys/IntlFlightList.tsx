/*
 * Draws the store's rows through LegFlights, with captions for the recommended flights and the
 * others, and hands a chosen flight to chooseFlight. A row is either a flight or the marker
 * OTHERS, so both the key and the drawing ask for the marker first. As an observer it follows the
 * store when answers, filters or order change.
 */
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { ListCaption } from '@/booking/common/show/ListBars';
import { Card } from '@/components/Card';
import { locale } from '@/i18n/locale';
import { usePage } from '@/navigation';
import { LegFlights } from '../list/LegFlights';
import { openingCard } from '../list/openingCard';
import { chooseFlight } from './chooseFlight';
import { OTHERS, type IntlFlightListStore, type ListRow } from './IntlFlightListStore';
import { OpeningFlight } from './OpeningFlight';
import { wayKey } from './OpenFlights';

/**
 * The marker occurs at most once in the rows, so it can be its own key.
 */
const keyOf = (row: ListRow) => (row === OTHERS ? row : wayKey(row));

interface Props {
  store: IntlFlightListStore;
  header: ReactNode;
}

/** The flights of a leg abroad. */
export const IntlFlightList = observer(({ store, header }: Props) => {
  const page = usePage();
  const { filterData, accordLastIndex, passProps } = store;
  // The length must be checked as well: in the order of prices accordLastIndex is 2 even for an
  // empty list. With three flights or fewer this caption shows, but no OTHERS row follows.
  const isRecommending = !passProps.sequence && accordLastIndex >= 0 && filterData.length > 0;
  return (
    <LegFlights
      store={store}
      header={
        <>
          {header}
          {isRecommending && <ListCaption>{locale.flights_recommended}</ListCaption>}
        </>
      }
      rows={store.rows}
      keyOf={keyOf}
      opened={store.openFlights.last}
      renderRow={(row) =>
        row === OTHERS ? (
          <ListCaption>{locale.flights_others}</ListCaption>
        ) : (
          <Card style={openingCard.card}>
            <OpeningFlight
              flight={row}
              openFlights={store.openFlights}
              includingTax={() => store.includingTax}
              onChoose={() => page && void chooseFlight(page, store, row)}
            />
          </Card>
        )
      }
    />
  );
});
