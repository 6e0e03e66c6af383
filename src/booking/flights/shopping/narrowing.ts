import type { AirSummary } from '@/booking/common/flights';
import type { FlightLegProps } from '@/booking/common/screenProps';
import { formerWay } from '../formerWay';
import { withFares } from './groupFlights';

/** Gives a flight as it shows, or nothing. */
type Narrow = (flight: AirSummary) => AirSummary | undefined;

/**
 * Leaves the fares of some cabins, and no flight that has others only; sold out, it has none. The same
 * flight gives the same record each time: its row need not be drawn anew.
 */
export function toCabins(cabins?: readonly string[]): Narrow {
  if (!cabins) return (flight) => flight;
  const known = new WeakMap<AirSummary, AirSummary | undefined>();
  return (flight) => {
    if (!flight.BerthList.length) return flight;
    if (!known.has(flight)) {
      const fares = flight.BerthList.filter(({ Cabin }) => cabins.includes(Cabin));
      known.set(flight, fares.length ? withFares(flight, fares) : undefined);
    }
    return known.get(flight);
  };
}

type Search = Pick<FlightLegProps, 'param' | 'toChange' | 'orderDetail'>;

/** A ticket changes to flights of its own airline, never to a cheaper fare. */
function exchange({ param, toChange, orderDetail }: Search): Narrow {
  const order = toChange ? orderDetail?.Trade.Orders[0] : undefined;
  const ticket = order?.Ticket;
  if (!ticket) return (flight) => flight;
  const [from, to] = [param.departures[0], param.arrivals[0]];
  const [former] = formerWay(order, [from?.cityCode, to?.cityCode]);
  const airline = former?.MarketingAirline.Code;
  // There and back have one price together, which says nothing about either.
  const least = ticket.Segments.length > 1 ? 0 : (ticket.Expenses[0]?.TicketPrice ?? 0);
  return (flight) => {
    const BerthList = flight.BerthList.filter(({ Price }) => Price >= least);
    return flight.MarketingAirline === airline ? { ...flight, BerthList } : undefined;
  };
}

const free = { BreachPolicy: null, IsConformPolicy: true };

/** Nobody is held against a policy on private trips. */
export const freed = <Flight extends AirSummary>(flight: Flight): Flight => ({
  ...flight,
  BerthList: flight.BerthList.map((fare) => ({ ...fare, ...free })),
});

/** What an answer offers to whoever searches. */
export function offersFor(search: Search) {
  const narrow = exchange(search);
  return (options: readonly AirSummary[]) =>
    options.flatMap((option) => {
      const flight = narrow(option);
      if (!flight?.BerthList.length) return [];
      return search.param.isPrivate ? [freed(flight)] : [flight];
    });
}
