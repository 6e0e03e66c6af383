import { locale } from '@/i18n/locale';
import { answerOf } from '@/net/answers';
import { FlightInfo } from '@/net/services/FlightInfo';
import type { LegSearchRequest } from '../search/request';
import type { AirSummary, Berth, FarePricing, SegmentFlight } from '.';
import { flightsOf } from './flightsOf';
import { seatsLeft } from './seatsLeft';

type Seats = string | number | null | undefined;

/** What one passenger pays for the flights where an office sells them. */
export interface Office {
  Agency: string;
  AgencyRay: string;
  SalePrice: number;
  Tax: number;
  Total: number;
  /** Flights at home have the commission under its wrong spelling. */
  TicketDetails: Partial<Berth & FarePricing & { Commision: number }>[];
}

export interface CheckedFlight {
  Departure: string;
  Arrival: string;
  DepartureDate: string;
  ArrivalDate: string;
  Airline: string;
  FlightNumber: string;
  Seats?: Seats;
}

export interface PriceCheck {
  /** 0: the fares could be priced. */
  Status: number;
  IntlTickets?: { SourceBasePrice: number; SourceTax: number }[] | null;
  IntlSegments?: { IntlFlights: CheckedFlight[] }[] | null;
  /** By kind of passenger, adults first. */
  Pricings: { PassengerType?: FarePricing['PassengerType']; MultiOffices: Office[] }[];
  Rule?: Record<'refund' | 'endorse' | 'baggage' | 'other', string> | null;
}

/** Where prices are asked, and for how many: a search knows it. */
export type PriceQuery = Pick<LegSearchRequest, 'officeIds' | 'adultQty' | 'childQty'>;

/** By what the agency finds the fare that is meant. */
type FareCodes = Pick<AirSummary, 'AgencyCode' | 'ABFareId' | 'FQKey'> & {
  JourneyCode: string | null;
};

const asked = ({ MarketingAirline: Airline, ...flight }: SegmentFlight, cabin?: string) => ({
  Departure: flight.Departure,
  Arrival: flight.Arrival,
  DepartureDate: flight.DepartureDate,
  ArrivalDate: flight.ArrivalDate,
  Airline,
  FlightNumber: flight.FlightNumber,
  Cabin: cabin || flight.FlightCOS,
});

/** Asks for flights with their chosen fares. */
export const priceRequest = (
  { officeIds, adultQty, childQty }: PriceQuery,
  flights: readonly AirSummary[],
  { AgencyCode, ABFareId, JourneyCode, FQKey }: FareCodes,
) => ({
  OfficeIds: officeIds,
  Agency: AgencyCode,
  IntlSegments: flights.map((one) => ({
    IntlFlights: flightsOf(one).map((flight) => asked(flight, one.selectedCabin?.FlightCOS)),
  })),
  ABFareId,
  AdultQty: adultQty,
  ChildQty: childQty,
  IsVerifyCabin: true,
  IsVerifyPricing: true,
  IsVerifyRule: false,
  IsBestBuy: false,
  PlatingCarrier: flights[0]!.MarketingAirline,
  JourneyCode,
  FQKey,
});

/**
 * What the flights cost now, and what is left of them. Fails when nobody can tell. Orders take along in
 * words what was asked and answered.
 */
export async function checkPrice(request: ReturnType<typeof priceRequest>, signal: AbortSignal) {
  const check = async () => (await FlightInfo.verifyPrice(request, signal)).Result;
  // Whoever asks has set a limit.
  const reply = (await answerOf(check, Infinity)) as PriceCheck;
  return {
    reply,
    /** Why they can't be ordered, if they can't. */
    problem: seatProblem(checkedFlights(reply).map(({ Seats }) => Seats)),
    RawData: JSON.stringify(request),
    ReturnRawData: JSON.stringify(reply),
  };
}

export const checkedFlights = ({ IntlSegments }: PriceCheck) =>
  (IntlSegments ?? []).flatMap(({ IntlFlights }) => IntlFlights);

/** The office that the fare comes from, or else the first one that sells it. */
export const officeOf = (
  offices: readonly Office[],
  { AgencyCode, AgencyRay }: Pick<AirSummary, 'AgencyCode' | 'AgencyRay'>,
) => offices.find((one) => one.Agency === AgencyCode && one.AgencyRay === AgencyRay) ?? offices[0];

const isTold = (seats: Seats) => seats !== undefined && seats !== null && seats !== '';

/** Why flights with so many seats can't be ordered; nothing when they can, or when nobody says. */
function seatProblem(seats: readonly Seats[]) {
  const full = seats.filter((one) => isTold(one) && !seatsLeft(one));
  if (!full.length) return '';
  const problem =
    full.length < seats.length ? locale.flights_flightNotPartSeat : locale.flights_flightNotSeat;
  return `${problem},${locale.flights_reFlight}`;
}
