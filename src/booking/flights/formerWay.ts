import type { TradeFlight, TradeOrder } from '@/net/services/Trade';

type Ticketed = Pick<TradeOrder, 'Ticket'> | undefined;
type Flights = readonly TradeFlight[];

/** The flights of each way that a ticket is for: there and back may be one ticket. */
export const waysOf = (order: Ticketed): Flights[] =>
  (order?.Ticket?.Segments ?? [])
    .map(({ Flights }) => Flights)
    .filter((flights) => flights.length > 0);

/** Two codes: from where to where. */
type Cities = readonly (string | undefined)[];

const leadsBetween = (cities: Cities) => (flights: Flights) =>
  flights[0]?.DepartureAirport.CityCode === cities[0] &&
  flights.at(-1)?.ArrivalAirport.CityCode === cities[1];

/** The flights of a ticket between two cities. */
export const wayBetween = (order: Ticketed, cities: Cities) =>
  waysOf(order).find(leadsBetween(cities));

/** The flights that others take the place of: a ticket keeps its cities, whatever changes on it. */
export const formerWay = (order: Ticketed, cities: Cities) =>
  wayBetween(order, cities) ?? waysOf(order)[0] ?? [];
