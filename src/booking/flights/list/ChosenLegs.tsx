import { observer } from 'mobx-react-lite';
import { ListCaption } from '@/booking/common/show/ListBars';
import type { FlightLegProps } from '@/booking/common/screens';
import { locale } from '@/i18n/locale';
import type { ScreenName } from '@/navigation';
import { getLegTip } from '../legs';
import { backToLeg } from './backToLeg';
import { FlightRow } from './FlightRow';

interface Props {
  leg: FlightLegProps;
  /** The screen that lists the flights of each leg. */
  list: ScreenName;
}

/** What is chosen already, above the flights of a later leg. */
export const ChosenLegs = observer(({ leg, list }: Props) => {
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
        />
      ))}
      <ListCaption>
        {locale.flights_selectHint} {getLegTip(param, sequence)}
      </ListCaption>
    </>
  );
});
