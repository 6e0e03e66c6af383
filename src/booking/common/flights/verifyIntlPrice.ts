import { locale } from '@/i18n/locale';
import { showTime } from '@/i18n/times';
import { totalYuan } from '../money';
import type { AirSummary, Berth, FarePricing, SegmentFlight } from '.';
import {
  checkedFlights,
  checkPrice,
  officeOf,
  priceRequest,
  type CheckedFlight,
  type Office,
  type PriceCheck,
  type PriceQuery,
} from './priceCheck';
import { withChildren } from './pricings';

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

const ruleText = ({ refund, endorse, baggage, other }: NonNullable<PriceCheck['Rule']>) =>
  [
    `${locale.flights_refundRules}: ${refund}`,
    `${locale.flights_endorseRules}: ${endorse}`,
    `${locale.flights_baggageRules}: ${baggage}`,
    `${locale.other}: ${other}`,
  ].join('\n');

/** The fare at the price of an office, with its rules where they are told. */
function pricedFare(
  fare: Berth,
  { SalePrice, TicketDetails }: Office,
  { Rule }: PriceCheck,
): Berth {
  const [details] = TicketDetails;
  const [line, ...others] = fare.TicketPricing ?? [];
  const TicketPricing = line && [{ ...line, EncourageFee: details?.EncourageFee }, ...others];
  const priced = { ...fare, Price: SalePrice, ...details, TicketPricing };
  return Rule ? { ...priced, Rule: ruleText(Rule) } : priced;
}

/** What an office takes for the whole journey of one passenger. */
function pricingOf(
  { SalePrice, Tax, Total, TicketDetails }: Office,
  PassengerType: FarePricing['PassengerType'],
  fare?: Berth,
): FarePricing {
  const [details = {}] = TicketDetails;
  const { BasePrice = SalePrice, TicketFee = 0, Commission = 0, EncourageFee } = details;
  const listed = fare?.TicketPricing?.find((line) => line.PassengerType === PassengerType);
  if (!Number.isFinite(SalePrice + Tax + Total)) throw new Error('A price is missing');
  return {
    PassengerType,
    TicketFee,
    Commission,
    Tax,
    Price: SalePrice,
    SalePrice,
    BasePrice,
    Total,
    VendorTotalAmount: totalYuan([BasePrice, Tax]),
    AgencyFee: listed?.AgencyFee,
    EncourageFee,
  };
}

function pricedFlights(options: readonly AirSummary[], reply: PriceCheck) {
  const seats = new Map(checkedFlights(reply).map((flight) => [keyOf(flight), flight.Seats]));
  const seatsOf = (flight: SegmentFlight) => {
    const Departure = flight.DepartureInfo.airportCode;
    const Arrival = flight.ArrivalInfo.airportCode;
    const Airline = flight.MarketingAirline;
    return seats.get(keyOf({ ...flight, Departure, Arrival, Airline }))?.toString();
  };
  const sellers = reply.Pricings.map(({ PassengerType = 'ADT', MultiOffices }) => {
    const office = officeOf(MultiOffices, options.at(-1)!);
    if (!office) throw new Error('Nobody sells it');
    return { PassengerType, office };
  });
  const { office } = sellers[0]!;
  return options.map(({ selectedCabin: fare, ...one }) => {
    const selectedCabin = fare && pricedFare(fare, office, reply);
    return {
      ...one,
      Price: office.SalePrice,
      Tax: office.Tax,
      TotalPrice: office.Total,
      Pricings: withChildren(
        sellers.map(({ PassengerType, office: seller }) => pricingOf(seller, PassengerType, fare)),
      ),
      selectedCabin,
      BerthList: selectedCabin ? [selectedCabin] : [],
      Segment: {
        ...one.Segment,
        ClassAvail: one.Segment.ClassAvail.map(({ Flight, ...rest }) => ({
          ...rest,
          Flight: { ...Flight, Seats: seatsOf(Flight) ?? Flight.Seats },
        })),
      },
    };
  });
}

interface Options {
  signal: AbortSignal;
  /** The flight whose codes name the fare: the first one, unless the caller knows better. */
  codes?: AirSummary;
  /** Told what is asked. */
  onAsk?: (request: ReturnType<typeof priceRequest>) => void;
}

/**
 * What a journey abroad costs now, given the chosen flights of all its legs with the chosen fare as
 * the first of each. Answers copies with today's prices and seats, and why they can't be ordered, if
 * they can't. Fails when nobody can tell.
 */
export async function verifyIntlPrice(
  query: PriceQuery,
  chosen: readonly AirSummary[],
  { signal, codes = chosen[0]!, onAsk }: Options,
) {
  const options = chosen.map((one) => ({ ...one, selectedCabin: one.BerthList[0] }));
  const request = priceRequest(query, options, codes);
  onAsk?.(request);
  const { reply, ...checked } = await checkPrice(request, signal);
  // What is sold out may have no price any more.
  return { selectedFlights: checked.problem ? options : pricedFlights(options, reply), ...checked };
}
