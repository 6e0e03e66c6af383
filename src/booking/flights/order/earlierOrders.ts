import type { AirSummary } from '@/booking/common/flights';
import type { OrderPassenger } from '@/booking/common/order/orderPassengers';
import { answerOf } from '@/net/answers';
import { PassengerInfo } from '@/net/services/PassengerInfo';

/** With which these travellers fly the same way on the same day already. Fails when nobody can tell. */
export async function earlierOrders(
  legs: readonly AirSummary[],
  passengers: readonly OrderPassenger[],
  signal?: AbortSignal,
) {
  const Segments = legs.map((leg) => ({
    DepartureDate: leg.DepartureDate,
    ArrivalDate: leg.ArrivalDate,
    DepartureCity: leg.Departure.cityIataCode,
    ArrivalCity: leg.Arrival.cityIataCode,
  }));
  const Passengers = passengers.map(({ PassengerName: Name, CertNr }) => ({
    Name,
    CertNr: CertNr ?? '',
    Segments,
  }));
  const reply = await answerOf(() => PassengerInfo.checkPassengerJournal({ Passengers }, signal));
  return reply.PassengerOrders ?? [];
}
