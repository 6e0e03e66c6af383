import { isoTime } from '../dates';
import { anything, code, date, list, optional, record, text, whole, type Args } from '../fields';
import { CHILD_SHARE } from '../flights/berths';
import { momentAt } from '../flights/localTimes';
import {
  findFlight,
  legPrice,
  offices,
  seatsLeft,
  type Office,
  type PricedFlight,
} from '../flights/prices';
import { service, type Methods } from '../method';
import { refuse } from '../refusal';

const flight = record({
  Departure: text,
  Arrival: text,
  DepartureDate: date,
  ArrivalDate: date,
  Airline: text,
  FlightNumber: text,
  Cabin: text,
});

const Rule = {
  refund: '起飞前 24 小时以前退票收取票价 10%，以后收取 30%',
  endorse: '同舱位改期免费，升舱补足差价；不得签转',
  baggage: '免费托运行李 23 公斤，手提行李 8 公斤',
  other: '以航空公司最新规定为准',
};

type Flight = Args<typeof flight>;

const scheduled = (one: Flight) =>
  findFlight(one.Airline, one.FlightNumber, one.Departure, one.Arrival);

/** What flights that get dearer cost more, there and back. */
const RISES = [30, 50];
const riseOf = ({ fate }: PricedFlight, { FlightNumber }: Flight) =>
  fate === 'dearer' ? RISES[Number(FlightNumber) % 2]! : 0;

/** What an adult pays for all legs at an office. */
function priceAt(office: Office, legs: Flight[][]) {
  const costs = legs.map((flights) => {
    const known = flights.map(scheduled);
    const { price, tax } = legPrice(known, flights[0]!.Cabin, office);
    const rise = known.reduce((sum, one, index) => sum + riseOf(one, flights[index]!), 0);
    return { price: price + rise, tax };
  });
  const sum = (key: 'price' | 'tax') => costs.reduce((total, one) => total + one[key], 0);
  return { price: sum('price'), tax: sum('tax') };
}

/** Where the tickets can be had, not the one first that was asked for. */
const officesFor = (legs: Flight[][]) => [
  offices.dearCounter,
  ...(legs.flat().every(({ Airline }) => Airline === 'CZ') ? [offices.airline] : []),
  offices.counter,
];

type Kind = 'ADT' | 'CHD';

/** What one traveller pays at the office that sells the tickets. */
function ticket(office: Office, kind: Kind, legs: Flight[][]) {
  const { price, tax: Tax } = priceAt(office, legs);
  const isHalf = kind === 'CHD' && office !== offices.airline;
  const SalePrice = isHalf ? price * CHILD_SHARE : price;
  return { SalePrice, Tax, Total: SalePrice + Tax };
}

function officeEntry(office: Office, kind: Kind, legs: Flight[][]) {
  const amounts = ticket(office, kind, legs);
  const Commission = Math.round(amounts.SalePrice * 0.03);
  return {
    Agency: office.AgencyCode,
    AgencyRay: office.AgencyRay,
    ...amounts,
    TicketDetails: [
      // Callers at home read the one spelling, those abroad the other.
      {
        ...amounts,
        BasePrice: amounts.SalePrice,
        TicketFee: 0,
        Commission,
        Commision: Commission,
        EncourageFee: 0,
      },
    ],
  };
}

function seatsOn(one: Flight) {
  const { fate } = scheduled(one);
  const { Airline: airline, FlightNumber: number } = one;
  const departure = isoTime(one.DepartureDate);
  return fate === 'full' || fate === 'fullSoon'
    ? 0
    : seatsLeft({ airline, number, departure }, one.Cabin);
}

export const OpenXSer: Methods = {
  /** Whether the seats are still there, and what they cost now. `Status` 0: they can be booked. */
  IntlAirVerifyPriceV3: service(
    {
      OfficeIds: optional(list(code)),
      Agency: optional(text),
      IntlSegments: list(record({ IntlFlights: list(flight) })),
      AdultQty: whole,
      ChildQty: whole,
      ABFareId: optional(anything),
    },
    ({ Agency, IntlSegments, ChildQty }) => {
      const legs = IntlSegments.map(({ IntlFlights }) => IntlFlights);
      const flights = legs.flat();
      if (!legs.length || legs.some((leg) => !leg.length)) refuse('请选择航班');
      const hasLeft = flights.some(
        (one) => momentAt(one.Departure, one.DepartureDate) < Date.now(),
      );
      if (hasLeft || flights.some((one) => scheduled(one).fate === 'unpriced')) {
        return { Status: 1, IntlSegments: [], IntlTickets: [], Pricings: [], Rule };
      }
      const sellers = officesFor(legs);
      const asked = sellers.findLast(({ AgencyCode }) => AgencyCode === Agency) ?? sellers[0]!;
      const kinds: Kind[] = ChildQty ? ['ADT', 'CHD'] : ['ADT'];
      return {
        Status: 0,
        IntlTickets: kinds.map((PassengerType) => {
          const { SalePrice, Tax } = ticket(asked, PassengerType, legs);
          return { PassengerType, SourceBasePrice: SalePrice, SourceTax: Tax };
        }),
        IntlSegments: legs.map((leg) => ({
          IntlFlights: leg.map((one) => ({ ...one, Seats: seatsOn(one) })),
        })),
        Pricings: kinds.map((PassengerType) => ({
          PassengerType,
          MultiOffices: sellers.map((office) => officeEntry(office, PassengerType, legs)),
        })),
        Rule,
      };
    },
  ),
};
