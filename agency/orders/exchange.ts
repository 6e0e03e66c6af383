import { cityOfAirport } from '../data/cities';
import { refuse } from '../refusal';
import { waysOf } from './bookedOrder';
import type { Product } from './submittedOrder';

type Flight = NonNullable<Product['TicketDetails']>[number];

const citiesOf = (way: Flight[]) =>
  [way[0]!.DepartureAirport, way.at(-1)!.ArrivalAirport]
    .map((airport) => cityOfAirport(airport)?.IATACode ?? airport)
    .join('-');

const priceOfWays = (ways: Flight[][]) =>
  ways.flat().reduce((total, { TicktPrice = 1 }) => total + TicktPrice, 0);

/**
 * What becomes of the flights on a ticket when others are wanted, which have to lead between the same cities.
 * All others stay on it, such as the flights back.
 */
export function exchangeFlights(original: Product, wanted: Flight[]) {
  const ways = waysOf(original);
  const changes = waysOf({ TicketDetails: wanted }).map((way) => ({
    way,
    old:
      ways.find((one) => citiesOf(one) === citiesOf(way)) ?? refuse('改签不能更换出发或到达城市'),
  }));
  const replaced = ways.filter((way) => changes.some(({ old }) => old === way));
  const kept = ways.filter((way) => !replaced.includes(way));
  const flights = changes.flatMap(({ way, old }) =>
    way.map((flight) => ({ ...flight, Direction: old[0]!.Direction })),
  );
  return {
    flights: [...kept.flat(), ...flights].toSorted((a, b) => a.Direction - b.Direction),
    replaced: replaced.flat(),
    /** How much of the old fare and its taxes was for them. */
    fareShare: priceOfWays(replaced) / priceOfWays(ways),
    taxShare: replaced.flat().length / ways.flat().length,
  };
}
