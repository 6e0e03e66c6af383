import { runInAction } from 'mobx';
import { totalYuan } from '../money';
import type { LegSearchRequest } from '../search/request';
import type { AirSummary } from '.';
import { pricingsOf } from './pricings';

/** A trip of a travel application, with the flights that the applicant has in mind. */
interface ReferenceTrip {
  referenceTrips: AirSummary[];
  ticketType: 0 | 1;
}

/** Lists show from what price on a flight can be had; the chosen fare tells what it costs. */
const priceOf = ({ selectedCabin: fare }: AirSummary) =>
  fare && {
    Price: fare.Price,
    Tax: fare.Tax,
    TotalPrice: totalYuan([fare.Price, fare.Tax]),
    Pricings: pricingsOf(fare),
  };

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
  }: Pick<LegSearchRequest, 'ticketType' | 'adultQty' | 'childQty'>,
) {
  const earlier = ticketType === 1 || trip.ticketType === 1 ? [] : trip.referenceTrips;
  // Abroad only the last one has the price of the journey: the others can be part of cheaper ones, too.
  const journey = ticketType === 1 ? flights.at(-1) : undefined;
  const chosen = flights.map((flight) => ({
    ...flight,
    ...priceOf(journey ?? flight),
    PassengerQty: adultQty + childQty,
  }));
  runInAction(() => {
    trip.referenceTrips = [...earlier, ...chosen];
    trip.ticketType = ticketType;
  });
}
