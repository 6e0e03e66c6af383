import { isoTime } from '../dates';
import type { Fate } from './datedFlight';
import { momentAt } from './localTimes';
import { CHILD_SHARE } from './fares';
import { findFlight, legPrice, offices, seatsLeft, type Office } from './prices';

/** A flight that somebody wants to book, by the clocks of its airports. */
export interface AskedFlight {
  Departure: string;
  Arrival: string;
  DepartureDate: string;
  ArrivalDate: string;
  Airline: string;
  FlightNumber: string;
  /** The booking class. */
  Cabin: string;
}

/** The flights of one leg, each with what the timetable knows of it. */
type Leg = ReturnType<typeof known>[];

const known = (asked: AskedFlight) => ({
  asked,
  ...findFlight(asked.Airline, asked.FlightNumber, asked.Departure, asked.Arrival),
});

/** What flights that get dearer cost more: there and back, which have even and odd numbers. */
const RISES = [50, 30];

function rise(flights: Leg) {
  const dearer = flights.filter(({ fate }) => fate === 'dearer');
  return dearer.reduce((sum, { asked }) => sum + RISES[Number(asked.FlightNumber) % 2]!, 0);
}

export type Kind = 'ADT' | 'CHD';

/** What one traveller pays for all legs at an office. */
function ticket(kind: Kind, office: Office, legs: Leg[]) {
  const costs = legs.map((flights) => {
    const { price, tax } = legPrice(flights, flights[0]!.asked.Cabin, office);
    return { price: price + rise(flights), tax };
  });
  const adult = costs.reduce((sum, { price }) => sum + price, 0);
  const Tax = costs.reduce((sum, { tax }) => sum + tax, 0);
  const SalePrice = kind === 'CHD' && office !== offices.airline ? adult * CHILD_SHARE : adult;
  return { SalePrice, Tax, Total: SalePrice + Tax };
}

/** The usual office comes last: who takes the first one pays too much. */
const sellersOf = (flights: AskedFlight[]) => [
  offices.dearCounter,
  ...(flights.every(({ Airline }) => Airline === 'CZ') ? [offices.airline] : []),
  offices.counter,
];

const sellerOf = (flights: AskedFlight[], Agency?: string) =>
  sellersOf(flights).findLast(({ AgencyCode }) => AgencyCode === Agency) ?? offices.counter;

/** What a traveller pays by now for legs that are sold together: at home one, abroad all of a journey. */
export const currentFare = (kind: Kind, asked: AskedFlight[][], Agency?: string) =>
  ticket(
    kind,
    sellerOf(asked.flat(), Agency),
    asked.map((flights) => flights.map(known)),
  );

function officeEntry(kind: Kind, office: Office, legs: Leg[]) {
  const amounts = ticket(kind, office, legs);
  const Commission = Math.round(amounts.SalePrice * 0.03);
  const { AgencyCode: Agency, AgencyRay } = office;
  // Callers at home read the one spelling, those abroad the other.
  const details = { TicketFee: 0, Commission, Commision: Commission, EncourageFee: 0 };
  const TicketDetails = [{ ...amounts, ...details, BasePrice: amounts.SalePrice }];
  return { Agency, AgencyRay, ...amounts, TicketDetails };
}

/** Nobody gets a seat on it any more. */
export const isGone = (fate?: Fate) => fate === 'full' || fate === 'fullSoon';

const withSeats = ({ asked, fate }: Leg[number]) => {
  const { Airline: airline, FlightNumber: number, DepartureDate } = asked;
  const departure = isoTime(DepartureDate);
  const Seats = isGone(fate) ? 0 : seatsLeft({ airline, number, departure }, asked.Cabin);
  return { ...asked, Seats };
};

/** What the flights of a journey cost by now, and the seats that are left; nothing if nobody can tell. */
export function checkPrices(asked: AskedFlight[][], Agency?: string, hasChildren = false) {
  const legs = asked.map((flights) => flights.map(known));
  const flights = legs.flat();
  const hasLeft = asked
    .flat()
    .some(({ Departure, DepartureDate }) => momentAt(Departure, DepartureDate) < Date.now());
  if (hasLeft || flights.some(({ fate }) => fate === 'unpriced')) return undefined;
  const seller = sellerOf(asked.flat(), Agency);
  const kinds: Kind[] = hasChildren ? ['ADT', 'CHD'] : ['ADT'];
  return {
    IntlTickets: kinds.map((PassengerType) => {
      const { SalePrice, Tax } = ticket(PassengerType, seller, legs);
      return { PassengerType, SourceBasePrice: SalePrice, SourceTax: Tax };
    }),
    IntlSegments: legs.map((leg) => ({ IntlFlights: leg.map(withSeats) })),
    Pricings: kinds.map((PassengerType) => ({
      PassengerType,
      MultiOffices: sellersOf(asked.flat()).map((office) =>
        officeEntry(PassengerType, office, legs),
      ),
    })),
  };
}
