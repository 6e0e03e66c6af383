import { anything, date, list, optional, record, text, whole } from '../fields';
import { fare } from '../flights/fares';
import { momentAt } from '../flights/localTimes';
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

/** Children fly for half the price; taxes are the same. */
const shares = { ADT: 1, CHD: 0.5 };

/** What one traveller pays at the office that sells the tickets. */
function office(Agency: string, price: number, Tax: number) {
  const Commission = Math.round(price * 0.03);
  const SalePrice = price;
  const Total = SalePrice + Tax;
  const amounts = { SalePrice, Tax, Total };
  return {
    Agency,
    AgencyRay: '',
    ...amounts,
    TicketDetails: [
      // Callers at home read the one spelling, those abroad the other.
      {
        ...amounts,
        BasePrice: price,
        TicketFee: 0,
        Commission,
        Commision: Commission,
        EncourageFee: 0,
      },
    ],
  };
}

export const OpenXSer: Methods = {
  /** Whether the seats are still there, and what they cost now. `Status` 0: they can be booked. */
  IntlAirVerifyPriceV3: service(
    {
      OfficeIds: optional(list(text)),
      Agency: optional(text),
      IntlSegments: list(record({ IntlFlights: list(flight) })),
      AdultQty: whole,
      ChildQty: whole,
      ABFareId: optional(anything),
    },
    ({ Agency = '', IntlSegments, ChildQty }) => {
      const flights = IntlSegments.flatMap(({ IntlFlights }) => IntlFlights);
      if (!flights.length) refuse('请选择航班');
      if (flights.some((one) => momentAt(one.Departure, one.DepartureDate) < Date.now())) {
        return { Status: 1, IntlSegments: [], IntlTickets: [], Pricings: [], Rule };
      }
      const fares = flights.map((one) => fare(one.Departure, one.Arrival, one.Cabin));
      const price = fares.reduce((total, one) => total + one.price, 0);
      const tax = fares.reduce((total, one) => total + one.tax, 0);
      const types = ChildQty ? (['ADT', 'CHD'] as const) : (['ADT'] as const);
      return {
        Status: 0,
        IntlTickets: [{ SourceBasePrice: price, SourceTax: tax }],
        IntlSegments: IntlSegments.map(({ IntlFlights }) => ({
          IntlFlights: IntlFlights.map((one) => ({ ...one, Seats: 9 })),
        })),
        Pricings: types.map((PassengerType) => ({
          PassengerType,
          MultiOffices: [office(Agency, price * shares[PassengerType], tax)],
        })),
        Rule,
      };
    },
  ),
};
