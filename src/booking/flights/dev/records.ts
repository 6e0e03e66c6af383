/*
 * Makes flight records for samples and tests from a few values each. segment joins two ends into
 * one flight, fare makes one price with its conditions, and option puts both together into a
 * journey. Fields in more are spread last and win over the defaults, but nothing is derived again
 * from them: a Price given there leaves TotalPrice as it was.
 */
import type { AirportPlace, AirSummary, Berth, SegmentFlight } from '@/booking/common/flights';

/**
 * The city takes the airport's code unless it has one of its own, as BJS for PEK and PKX.
 */
const airport = (
  airportCode: string,
  airportNameCn: string,
  cityNameCn: string,
  cityIataCode = airportCode,
): AirportPlace => ({ airportCode, airportNameCn, cityNameCn, cityIataCode });

export const CAN = airport('CAN', '广州白云国际机场', '广州');
export const PEK = airport('PEK', '北京首都国际机场', '北京', 'BJS');
export const PKX = airport('PKX', '北京大兴国际机场', '北京', 'BJS');
export const WUH = airport('WUH', '武汉天河国际机场', '武汉');
export const LHR = airport('LHR', '伦敦希思罗机场', '伦敦', 'LON');
export const NRT = airport('NRT', '东京成田国际机场', '东京', 'TYO');
export const HNL = airport('HNL', '檀香山国际机场', '檀香山');
export const IST = airport('IST', '伊斯坦布尔机场', '伊斯坦布尔');

/**
 * Keyed by the first two characters of a flight number. option looks names up without a fallback,
 * so a new airline needs an entry.
 */
const airlines: Record<string, string> = {
  CA: '中国国际航空',
  CZ: '中国南方航空',
  HU: '海南航空',
  MU: '中国东方航空',
  ZH: '深圳航空',
  TK: '土耳其航空',
  BA: '英国航空',
};

type End = readonly [place: AirportPlace, terminal: string, time: string];

/** One flight, from take-off to landing. */
export function segment(
  number: string,
  [from, DepartureTerminal, DepartureDate]: End,
  [to, ArrivalTerminal, ArrivalDate]: End,
  more: Partial<SegmentFlight> = {},
): SegmentFlight {
  // CZ3101 is split into CZ and 3101, so the airline code must be exactly two characters.
  return {
    Departure: from.airportCode,
    Arrival: to.airportCode,
    DepartureInfo: from,
    ArrivalInfo: to,
    DepartureDate,
    ArrivalDate,
    DepartureTerminal,
    ArrivalTerminal,
    MarketingAirline: number.slice(0, 2),
    FlightNumber: number.slice(2),
    Equipment: '738',
    FlightCOS: 'Y',
    Cabin: 'Y',
    Seats: 'A',
    ElapsedTime: '',
    StopQuantity: 0,
    ...more,
  };
}

const source = { AgencyCode: '1E', AgencyRay: '', ABFareId: '1', FQKey: '1' };

export const fare = (Price: number, more: Partial<Berth> = {}): Berth => ({
  Cabin: 'Y',
  FlightCOS: 'Y',
  CabinName: '经济舱',
  Price,
  Tax: 90,
  Seats: 'A',
  ...source,
  IsConformPolicy: true,
  CondBaggage: '20KG',
  ...more,
});

export function option(
  flights: SegmentFlight[],
  TotalFlightTime: string,
  BerthList: Berth[],
  more: Partial<AirSummary> = {},
): AirSummary {
  // The journey leaves with the first segment and lands with the last, so at least one is
  // required.
  const [first, last] = [flights[0]!, flights.at(-1)!];
  const { MarketingAirline, FlightNumber, Equipment, DepartureDate, DepartureTerminal } = first;
  // The first fare sets the price of the journey: 860 with the usual tax of 90 makes a TotalPrice
  // of 950. An empty list gives 0 for all three.
  const { Price = 0, Tax = 0 } = BerthList[0] ?? {};
  return {
    ...source,
    MarketingAirline,
    FlightNumber,
    Equipment,
    DepartureDate,
    DepartureTerminal,
    Segment: {
      SegmentCode: MarketingAirline + FlightNumber,
      ClassAvail: flights.map((Flight) => ({ Flight })),
    },
    Departure: first.DepartureInfo,
    Arrival: last.ArrivalInfo,
    ArrivalDate: last.ArrivalDate,
    ArrivalTerminal: last.ArrivalTerminal,
    MarketingAirlineName: airlines[MarketingAirline]!,
    TotalFlightTime,
    StopQuantity: 0,
    Price,
    Tax,
    TotalPrice: Price + Tax,
    Score: 1,
    JourneyCode: '1',
    BerthList,
    ...more,
  };
}
