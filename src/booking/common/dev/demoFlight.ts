/*
 * Makes up a complete flight offer from two places, a day and an optional price, without a search.
 * The prices come from one total, and the flight's basic data is written once and spread into both
 * the summary and its single segment, so the two levels agree.
 */
import type { AirSummary, Berth } from '../flights';

interface Place {
  cityCode: string;
  cityName: string;
}

const airportOf = ({ cityCode, cityName }: Place) => ({
  airportCode: cityCode,
  airportNameCn: `${cityName}机场`,
  cityNameCn: cityName,
  cityIataCode: cityCode,
});

/** A flight with its chosen fare, as a search would answer it; abroad it has the price of a journey. */
export function demoFlight(from: Place, to: Place, day: string, journeyPrice?: number): AirSummary {
  // This is the total with tax. The base is what remains after 50 of tax: without a journey price,
  // 1230 gives 1180 + 50.
  const price = journeyPrice ?? 1230;
  const [Departure, Arrival] = [airportOf(from), airportOf(to)];
  const amounts = { BasePrice: price - 50, Tax: 50, TicketFee: 0, Commission: 0 };
  // The same object goes into the fare list and in as the chosen cabin, so a change made through
  // one shows in the other.
  const fare: Berth = {
    Cabin: 'Y',
    FlightCOS: 'Y',
    CabinName: '经济舱',
    Price: price - 50,
    Tax: 50,
    Seats: 'A',
    AgencyCode: '',
    AgencyRay: '',
    ABFareId: '1',
    FQKey: '1',
    TicketPricing: [{ PassengerType: 'ADT', SourceBasePrice: price - 50, ...amounts }],
  };
  const flight = {
    DepartureDate: `${day} 08:30:00`,
    ArrivalDate: `${day} 11:05:00`,
    DepartureTerminal: 'T2',
    ArrivalTerminal: 'T1',
    MarketingAirline: 'CZ',
    FlightNumber: '3101',
    Equipment: '738',
  };
  // A segment names its airports by code and keeps the full places in the two Info fields, while
  // the summary has the places themselves under Departure and Arrival.
  const leg = {
    ...flight,
    Departure: Departure.airportCode,
    Arrival: Arrival.airportCode,
    DepartureInfo: Departure,
    ArrivalInfo: Arrival,
    FlightCOS: 'Y',
    Cabin: 'Y',
    Seats: 'A',
    ElapsedTime: '2h35m',
    StopQuantity: 0,
    Miles: '820',
  };
  return {
    ...flight,
    Departure,
    Arrival,
    Segment: { SegmentCode: '1', ClassAvail: [{ Flight: leg }] },
    MarketingAirlineName: '南方航空',
    TotalFlightTime: '2h35m',
    StopQuantity: 0,
    Price: fare.Price,
    Tax: fare.Tax,
    TotalPrice: price,
    Score: 1,
    AgencyCode: '',
    AgencyRay: '',
    ABFareId: '1',
    FQKey: '1',
    JourneyCode: '1',
    HashCode: journeyPrice ? '1' : undefined,
    BerthList: [fare],
    selectedCabin: fare,
    PassengerQty: 1,
  };
}
