import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import type { AirSummary } from '@/booking/common/flights';
import { flightsOf } from '@/booking/common/flights/flightsOf';
import { FlightItem } from '../list/FlightItem';
import { openingCard } from '../list/openingCard';
import { FlightSegmentDetail } from '../segments/FlightSegmentDetail';
import type { OpenFlights } from './OpenFlights';

interface Props {
  flight: AirSummary;
  openFlights: OpenFlights;
  includingTax?: () => boolean;
  /** By a press on its flights; else the leg is settled, and its price belongs to the whole journey. */
  onChoose?: () => void;
}

/** One way to fly a leg abroad. A press shows its flights, and what goes well with them. */
export const OpeningFlight = observer(({ flight, openFlights, onChoose, ...card }: Props) => {
  const isOpen = openFlights.isOpen(flight);
  return (
    <>
      <FlightItem
        {...card}
        data={flight}
        flightType="intl"
        hidePrice={!onChoose}
        isOpen={isOpen}
        onItemClick={() => openFlights.toggle(flight)}
      />
      {isOpen && (
        <View style={openingCard.below}>
          <FlightSegmentDetail
            data={flightsOf(flight)}
            products={openFlights.offersFor(flight)}
            disabled={!onChoose}
            onItemClick={onChoose}
          />
        </View>
      )}
    </>
  );
});
