import { runInAction } from 'mobx';
import type { AirSummary, FlightSearchRequest } from './flights';
import { totalYuan } from './yuan';

/** A trip of a travel application, with the flights that the applicant has in mind. */
interface ReferenceTrip {
  referenceTrips: AirSummary[];
  ticketType: 0 | 1;
}

/**
 * Lists show from what price on something can be had. At home the chosen fare tells what it costs;
 * abroad the last flight does, as the others can also be part of cheaper journeys.
 */
function priceOf(flight: AirSummary, flights: readonly AirSummary[], ticketType: 0 | 1) {
  const { Price, Tax } = ticketType ? flights.at(-1)! : (flight.selectedCabin ?? flight);
  return { Price, Tax, TotalPrice: totalYuan([Price, Tax]) };
}

/**
 * Takes the flights that a search has led to over into the trip that it was for. Flights at home join
 * those that are there. A journey abroad has one price for all its flights and stands alone.
 */
export function addReferenceFlights(
  trip: ReferenceTrip,
  flights: readonly AirSummary[],
  {
    ticketType,
    adultQty,
    childQty,
  }: Pick<FlightSearchRequest, 'ticketType' | 'adultQty' | 'childQty'>,
) {
  const earlier = ticketType === 1 || trip.ticketType === 1 ? [] : trip.referenceTrips;
  const chosen = flights.map((flight) => ({
    ...flight,
    ...priceOf(flight, flights, ticketType),
    PassengerQty: adultQty + childQty,
  }));
  runInAction(() => {
    trip.referenceTrips = [...earlier, ...chosen];
    trip.ticketType = ticketType;
  });
}
