import type { AirSummary, Berth, PolicyBreach } from '@/booking/common/flights';
import { pricingsOf } from '@/booking/common/flights/pricings';
import { totalYuan } from '@/booking/common/money';
import { minutesBetween, timeInChina } from '@/i18n/times';

/**
 * A flight as it goes on from the list with one of its fares, at that fare's price and from where that
 * fare is sold: a record of its own, so that the list stays as it is.
 */
export const withFare = (flight: AirSummary, fare: Berth): AirSummary => ({
  ...flight,
  AgencyCode: fare.AgencyCode,
  AgencyRay: fare.AgencyRay,
  ABFareId: fare.ABFareId,
  FQKey: fare.FQKey,
  Price: fare.Price,
  Tax: fare.Tax,
  TotalPrice: totalYuan([fare.Price, fare.Tax]),
  Pricings: pricingsOf(fare),
  selectedCabin: fare,
  BerthList: [fare],
});

/** The fare with rules that the traveller agreed to break, besides those that it breaks by itself. */
export function withBreaches(fare: Berth, agreed: readonly PolicyBreach[] | null = []): Berth {
  if (!agreed?.length) return fare;
  const all = [...(fare.BreachPolicy ?? []), ...agreed];
  return {
    ...fare,
    BreachPolicy: [...new Map(all.map((one) => [one.Id || one.SysKey, one])).values()],
  };
}

/** All that could be chosen in place of a flight. */
export const everyFare = (flights: readonly AirSummary[]) =>
  flights.flatMap((flight) => flight.BerthList.map((fare) => withFare(flight, fare)));

/**
 * Those with the lowest price below that of the chosen flight, among all that leave at most so many
 * minutes before or after it.
 */
export function getTimeLowTicket(
  offers: readonly AirSummary[],
  { DepartureDate, Price }: AirSummary,
  minutes: number,
) {
  const isNear = (offer: AirSummary) => {
    const [one, other] = [offer.DepartureDate, DepartureDate];
    return (minutesBetween(one, other) ?? minutesBetween(other, one) ?? Infinity) <= minutes;
  };
  const cheaper = offers.filter((offer) => offer.Price < Price && isNear(offer));
  const lowest = Math.min(...cheaper.map((offer) => offer.Price));
  return cheaper.filter((offer) => offer.Price === lowest);
}

/** For those who may come too late for it. Flights at home go by the agency's clock. */
export const leavesSoon = ({ DepartureDate }: AirSummary, now = timeInChina()) =>
  (minutesBetween(now, DepartureDate) ?? 0) < 60;

/** Nobody who takes the earlier flight can catch this one. */
export const leavesBeforeLanding = ({ DepartureDate }: AirSummary, earlier?: AirSummary) =>
  (minutesBetween(DepartureDate, earlier?.ArrivalDate) ?? 0) > 0;
