import { runInAction } from 'mobx';
import type { AirSummary, FlightSearchRequest } from './flights';

/** A trip of a travel application, with the flights that the applicant has in mind. */
interface ReferenceTrip {
  referenceTrips: AirSummary[];
  ticketType: 0 | 1;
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
  const chosen = flights.map((flight) => ({ ...flight, PassengerQty: adultQty + childQty }));
  runInAction(() => {
    trip.referenceTrips = [...earlier, ...chosen];
    trip.ticketType = ticketType;
  });
}
