/*
 * Turns dated flights and their fares into the record that describes one way to fly. What a single
 * flight and the whole journey both tell comes from one helper, called with the same flight twice
 * for a segment and with the first and last flight for the journey. The prices at the top and the
 * cabin in each segment come from the first fare, so the order of the fares matters.
 */
import { cityOfAirport, distance } from '../data/cities';
import { airlineName } from './airlines';
import { airportName, terminalAt } from './airports';
import { seatsText, type Fare } from './berths';
import { chance } from './chance';
import { isWide, type DatedFlight } from './datedFlight';
import { spanText } from './localTimes';

const KILOMETRES_IN_A_MILE = 1.609;

function place(airportCode: string) {
  // The airport must belong to a known city; for others the next lines would fail on undefined.
  const city = cityOfAirport(airportCode)!;
  return {
    airportCode,
    airportNameCn: airportName(airportCode),
    cityNameCn: city.Name,
    cityIataCode: city.IATACode,
  };
}

function miles({ from, to }: DatedFlight) {
  // Measured between the cities, not the airports: 1609 kilometres give "1000".
  const kilometres = distance(cityOfAirport(from)!, cityOfAirport(to)!);
  return String(Math.round(kilometres / KILOMETRES_IN_A_MILE));
}

/**
 * The order counts: a flight gets a run from the start of this list, three longer for a wide
 * aircraft.
 */
const services = [
  { ServiceName: 'AC Power', ServiceCName: '电源' },
  { ServiceName: 'Internet', ServiceCName: '上网' },
  { ServiceName: 'Video', ServiceCName: '视频' },
  { ServiceName: 'Audio', ServiceCName: '音乐' },
  { ServiceName: 'Food', ServiceCName: '餐食' },
  { ServiceName: 'Infants', ServiceCName: '婴儿摇篮' },
];

/** What a flight and a whole way to fly both tell. */
const bothTell = (first: DatedFlight, last: DatedFlight) => ({
  DepartureDate: first.departure,
  ArrivalDate: last.arrival,
  DepartureTerminal: terminalAt(first.from) ?? '',
  ArrivalTerminal: terminalAt(last.to) ?? '',
  MarketingAirline: first.airline,
  MarketingAirlineName: airlineName(first.airline),
  FlightNumber: first.number,
  Equipment: first.equipment,
  OnTimeRate: `${75 + chance(first.airline + first.number, 24)}%`,
  Services: services.slice(0, chance(first.number, 3) + (isWide(first) ? 3 : 0)),
});

/**
 * Spreading a missing operator adds nothing, so the three operating fields are absent, not empty,
 * when no other airline is named.
 */
const segmentFlight = (one: DatedFlight, { FlightCOS, Cabin }: Fare) => ({
  ...bothTell(one, one),
  Departure: one.from,
  Arrival: one.to,
  DepartureInfo: place(one.from),
  ArrivalInfo: place(one.to),
  ...(one.operator && {
    OperatingAirline: one.operator,
    OperatingAirlineName: airlineName(one.operator),
    OperatingAirlineCode: one.operator,
  }),
  FlightCOS,
  Cabin,
  Seats: seatsText([one], FlightCOS),
  ElapsedTime: spanText(one.minutes),
  StopQuantity: one.stops,
  Miles: miles(one),
});

/** A way to fly, with fares of one source; the first one is the cheapest. */
export function airSummary(flights: DatedFlight[], BerthList: Fare[]) {
  // Both lists need at least one entry. The journey's time runs from the first departure to the
  // last landing and so includes waits between flights, while its stops are only those within
  // flights: two nonstop flights give 0.
  const [first, last] = [flights[0]!, flights.at(-1)!];
  const fare = BerthList[0]!;
  // Airline XX, number 123, leaving on 2021-03-05 gives `XX123-2021-03-05`; further flights follow
  // after a slash. The fare is no part of it, so the same flights from two sources share one key.
  const key = flights.map((one) => `${one.airline}${one.number}-${one.departure.slice(0, 10)}`);
  return {
    Segment: {
      SegmentCode: key.join('/'),
      ClassAvail: flights.map((one) => ({
        Flight: segmentFlight(one, fare),
        count: flights.length,
      })),
    },
    ...bothTell(first, last),
    Departure: place(first.from),
    Arrival: place(last.to),
    TotalFlightTime: spanText((last.landsAt - first.leavesAt) / 60_000),
    StopQuantity: flights.reduce((sum, { stops }) => sum + stops, 0),
    Price: fare.Price,
    Tax: fare.Tax,
    TotalPrice: fare.Price + fare.Tax,
    // Who wants to change twice looks for it below.
    Score: flights.length > 2 ? 60 : 90,
    AgencyCode: fare.AgencyCode,
    AgencyRay: fare.AgencyRay,
    ABFareId: fare.ABFareId,
    FQKey: fare.FQKey,
    JourneyCode: `J${key.join('/')}`,
    BerthList,
  };
}
export type AirSummary = ReturnType<typeof airSummary>;
