import { locale } from '@/i18n/locale';
import { showTime } from '@/i18n/times';
import { LIMIT_SECONDS, within } from '@/net/answers';
import { FlightInfo } from '@/net/services/FlightInfo';
import { log } from '@/platform/log';
import { totalYuan } from '../money';
import type { AirSummary, Berth, FarePricing, SegmentFlight } from '.';
import { withChildren } from './pricings';

interface Office {
  Agency: string;
  AgencyRay: string;
  SalePrice: number;
  Tax: number;
  Total: number;
  TicketDetails: Partial<Berth & FarePricing>[];
}

interface CheckedFlight {
  Departure: string;
  Arrival: string;
  DepartureDate: string;
  ArrivalDate: string;
  Airline: string;
  FlightNumber: string;
  Seats: string | number;
}

interface PriceCheck {
  IntlSegments: { IntlFlights: CheckedFlight[] }[];
  Pricings: { MultiOffices: Office[] }[];
  Rule: Record<'refund' | 'endorse' | 'baggage' | 'other', string>;
}

const flightsOf = ({ Segment }: AirSummary) => Segment.ClassAvail.map(({ Flight }) => Flight);

const asked = ({ MarketingAirline: Airline, ...flight }: SegmentFlight, cabin?: string) => ({
  Departure: flight.Departure,
  Arrival: flight.Arrival,
  DepartureDate: flight.DepartureDate,
  ArrivalDate: flight.ArrivalDate,
  Airline,
  FlightNumber: flight.FlightNumber,
  Cabin: cabin || flight.FlightCOS,
});

function requestFor(OfficeIds: string[], options: readonly AirSummary[]) {
  const [first] = options;
  return {
    OfficeIds,
    Agency: first!.AgencyCode,
    IntlSegments: options.map((one) => ({
      IntlFlights: flightsOf(one).map((flight) => asked(flight, one.selectedCabin?.FlightCOS)),
    })),
    ABFareId: first!.ABFareId,
    AdultQty: 1,
    ChildQty: 0,
    IsVerifyCabin: true,
    IsVerifyPricing: true,
    IsVerifyRule: false,
    IsBestBuy: false,
    PlatingCarrier: first!.MarketingAirline,
    JourneyCode: first!.JourneyCode,
    FQKey: first!.FQKey,
  };
}

const time = (date: string) => showTime(date, 'YYYY-MM-DD HH:mm:ss');

const keyOf = (flight: Omit<CheckedFlight, 'Seats'>) =>
  [
    flight.Airline,
    flight.Arrival,
    time(flight.ArrivalDate),
    flight.Departure,
    time(flight.DepartureDate),
    flight.FlightNumber,
  ].join();

const ruleText = ({ refund, endorse, baggage, other }: PriceCheck['Rule']) =>
  [
    `${locale.flights_refundRules}: ${refund}`,
    `${locale.flights_endorseRules}: ${endorse}`,
    `${locale.flights_baggageRules}: ${baggage}`,
    `${locale.other}: ${other}`,
  ].join('\n');

/** The fare at the price of an office; without one it stays as it was. */
function pricedFare(fare: Berth, Rule: string, office?: Office): Berth {
  if (!office) return { ...fare, Rule };
  const details = office.TicketDetails[0];
  const [line, ...others] = fare.TicketPricing ?? [];
  const TicketPricing = line && [{ ...line, EncourageFee: details?.EncourageFee }, ...others];
  return { ...fare, Price: office.SalePrice, ...details, TicketPricing, Rule };
}

/** What an office takes for an adult's whole journey. */
function pricingOf(office: Office, fare?: Berth): FarePricing {
  const { SalePrice, Tax, Total, TicketDetails } = office;
  const [details = {}] = TicketDetails;
  const { BasePrice = SalePrice, TicketFee = 0, Commission = 0, EncourageFee } = details;
  return {
    PassengerType: 'ADT',
    TicketFee,
    Commission,
    Tax,
    Price: SalePrice,
    SalePrice,
    BasePrice,
    Total,
    VendorTotalAmount: totalYuan([BasePrice, Tax]),
    AgencyFee: fare?.TicketPricing?.[0]?.AgencyFee,
    EncourageFee,
  };
}

function priced(options: readonly AirSummary[], { IntlSegments, Pricings, Rule }: PriceCheck) {
  const checked = IntlSegments.flatMap(({ IntlFlights }) => IntlFlights);
  const seats = new Map(checked.map((flight) => [keyOf(flight), String(flight.Seats)]));
  const { AgencyCode, AgencyRay } = options.at(-1)!;
  const offices = Pricings[0]!.MultiOffices;
  const office =
    offices.find((one) => one.Agency === AgencyCode && one.AgencyRay === AgencyRay) ?? offices[0];
  const prices = office && { Price: office.SalePrice, Tax: office.Tax, TotalPrice: office.Total };
  return options.map((one) => ({
    ...one,
    ...prices,
    Pricings: office ? withChildren([pricingOf(office, one.selectedCabin)]) : one.Pricings,
    selectedCabin: one.selectedCabin && pricedFare(one.selectedCabin, ruleText(Rule), office),
    Segment: {
      ...one.Segment,
      ClassAvail: one.Segment.ClassAvail.map(({ Flight, ...rest }) => {
        const Departure = Flight.DepartureInfo.airportCode;
        const Arrival = Flight.ArrivalInfo.airportCode;
        const key = keyOf({ ...Flight, Departure, Arrival, Airline: Flight.MarketingAirline });
        return { ...rest, Flight: { ...Flight, Seats: seats.get(key) ?? Flight.Seats } };
      }),
    },
  }));
}

/**
 * What a journey abroad costs now, given the chosen flights of all its legs with the chosen fare as
 * the first of each. Answers copies with today's prices and seats, or nothing when nobody can tell.
 */
export async function verifyIntlPrice(OfficeIds: string[], chosen: readonly AirSummary[]) {
  const options = chosen.map((one) => ({ ...one, selectedCabin: one.BerthList[0] }));
  try {
    const check = FlightInfo.verifyPrice(requestFor(OfficeIds, options));
    const { Result } = await within(LIMIT_SECONDS.read * 1000, check);
    return priced(options, Result as PriceCheck);
  } catch (error) {
    log.debug('The prices are not checked', error);
    return undefined;
  }
}
