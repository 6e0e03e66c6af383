import { anything, code, date, list, optional, record, text, whole } from '../fields';
import { checkPrices } from '../flights/priceCheck';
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

export const OpenXSer: Methods = {
  /** Whether the seats are still there, and what they cost now. `Status` 0: they have a price. */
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
      if (!legs.length || legs.some((leg) => !leg.length)) refuse('请选择航班');
      const checked = checkPrices(legs, Agency, ChildQty > 0);
      return checked
        ? { Status: 0, ...checked, Rule }
        : { Status: 1, IntlSegments: [], IntlTickets: [], Pricings: [], Rule };
    },
  ),
};
