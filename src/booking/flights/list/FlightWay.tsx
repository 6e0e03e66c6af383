/*
 * Maps a flight's record to the props of Way in its list form: clock times, airports, terminals,
 * the total flight time and the text about stops.
 */
import { observer } from 'mobx-react-lite';
import type { AirSummary } from '@/booking/common/flights';
import { airportOf } from '@/booking/common/show/flightTexts';
import { Way } from '@/booking/common/show/Way';
import { clock, dayMark } from '@/i18n/times';
import { stopsOf } from './flightTexts';

interface Props {
  flight: AirSummary;
  /**
   * FlightItem passes it for flights at home and leaves it out abroad, where isOver is then
   * undefined.
   */
  isSoldOut?: boolean;
}

/** When and where a flight leaves and lands, and what lies between. */
export const FlightWay = observer(({ flight, isSoldOut }: Props) => {
  // The arrival needs both: dayMark gets the departure first, as the landing alone can't tell that
  // a day has passed.
  const { DepartureDate, ArrivalDate } = flight;
  return (
    <Way
      isInList
      isOver={isSoldOut}
      from={{
        time: clock(DepartureDate),
        place: airportOf(flight.Departure),
        terminal: flight.DepartureTerminal,
      }}
      to={{
        time: clock(ArrivalDate),
        days: dayMark(DepartureDate, ArrivalDate),
        place: airportOf(flight.Arrival),
        terminal: flight.ArrivalTerminal,
      }}
      duration={flight.TotalFlightTime}
      stops={stopsOf(flight)}
    />
  );
});
