import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import type { AirSummary } from '@/booking/common/flights';
import { ListCaption } from '@/booking/common/show/ListBars';
import type { FlightLegProps } from '@/booking/common/screenProps';
import { locale } from '@/i18n/locale';
import type { ScreenName } from '@/navigation';
import { getLegTip } from '../legs';
import { backToLeg } from './backToLeg';
import { FlightRow } from './FlightRow';

interface Props {
  leg: FlightLegProps;
  /** The screen that lists the flights of each leg. */
  list: ScreenName;
  /** In place of the card with the flight's price. */
  renderFlight?: (flight: AirSummary) => ReactNode;
}

/** What is chosen already, above the flights of a later leg. */
export const ChosenLegs = observer(({ leg, list, renderFlight }: Props) => {
  const { param, sequence, selectedFlights = [], navigator } = leg;
  if (!sequence) return null;
  return (
    <>
      {selectedFlights.slice(0, sequence).map((flight, place) => (
        <FlightRow
          key={place}
          data={{ ...flight, ...flight.selectedCabin }}
          leg={getLegTip(param, place)}
          onBackPress={() => backToLeg(navigator, list, place)}
        >
          {renderFlight?.(flight)}
        </FlightRow>
      ))}
      <ListCaption>
        {locale.flights_selectHint} {getLegTip(param, sequence)}
      </ListCaption>
    </>
  );
});
