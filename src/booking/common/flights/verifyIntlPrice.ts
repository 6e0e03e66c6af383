import { locale } from '@/i18n/locale';
import { showTime } from '@/i18n/times';
import { answerOf } from '@/net/answers';
import { log } from '@/platform/log';
import { totalYuan } from '../money';
import type { AirSummary, Berth, FarePricing } from '.';
import {
  checkPrice,
  officeOf,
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

/** What an office takes for the whole journey of one passenger. */
function pricingOf(
  { SalePrice, Tax, Total, TicketDetails }: Office,
  PassengerType: FarePricing['PassengerType'],
  fare?: Berth,
): FarePricing {
  const [details = {}] = TicketDetails;
  const { BasePrice = SalePrice, TicketFee = 0, Commission = 0, EncourageFee } = details;
  const listed = fare?.TicketPricing?.find((line) => line.PassengerType === PassengerType);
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

function priced(options: readonly AirSummary[], { IntlSegments, Pricings, Rule }: PriceCheck) {
  const checked = (IntlSegments ?? []).flatMap(({ IntlFlights }) => IntlFlights);
  const seats = new Map(checked.map((flight) => [keyOf(flight), flight.Seats]));
  const source = options.at(-1)!;
  const office = officeOf(Pricings[0]!.MultiOffices, source);
  const prices = office && { Price: office.SalePrice, Tax: office.Tax, TotalPrice: office.Total };
  const linesFor = (fare?: Berth) =>
    Pricings.flatMap(({ PassengerType = 'ADT', MultiOffices }) => {
      const seller = officeOf(MultiOffices, source);
      return seller ? [pricingOf(seller, PassengerType, fare)] : [];
    });
  return options.map((one) => ({
    ...one,
    ...prices,
    Pricings: office ? withChildren(linesFor(one.selectedCabin)) : one.Pricings,
    selectedCabin: one.selectedCabin && pricedFare(one.selectedCabin, ruleText(Rule), office),
    Segment: {
      ...one.Segment,
      ClassAvail: one.Segment.ClassAvail.map(({ Flight, ...rest }) => {
        const Departure = Flight.DepartureInfo.airportCode;
        const Arrival = Flight.ArrivalInfo.airportCode;
        const key = keyOf({ ...Flight, Departure, Arrival, Airline: Flight.MarketingAirline });
        return { ...rest, Flight: { ...Flight, Seats: String(seats.get(key) ?? Flight.Seats) } };
      }),
    },
  }));
}

/**
 * What a journey abroad costs now, given the chosen flights of all its legs with the chosen fare as
 * the first of each. Answers copies with today's prices and seats, or nothing when nobody can tell.
 * `codes` is the flight whose codes name the fare: the first one, unless the caller knows better.
 */
export async function verifyIntlPrice(
  query: PriceQuery,
  chosen: readonly AirSummary[],
  codes = chosen[0]!,
) {
  const options = chosen.map((one) => ({ ...one, selectedCabin: one.BerthList[0] }));
  try {
    const { reply, ...texts } = await answerOf((signal) =>
      checkPrice(query, options, codes, signal),
    );
    return { selectedFlights: priced(options, reply), ...texts };
  } catch (error) {
    log.debug('The prices are not checked', error);
    return undefined;
  }
}
