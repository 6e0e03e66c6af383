/*
 * Checks the price of an international journey shortly before it is booked. The segments are
 * reduced to legs, checkPrices prices them, and rulesFor turns a cabin letter into terms for
 * refund, change and baggage, which go out whether there is a price or not.
 */
import { anything, code, date, list, optional, record, text, whole } from '../fields';
import { baggageIn } from '../flights/berths';
import { bookingClass } from '../flights/fares';
import { checkPrices } from '../flights/priceCheck';
import { ticketTerms } from '../flights/ticketRules';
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

/** In the words of the lists and of "IntlAir.FlightShoppingTerms". */
function rulesFor(letter: string) {
  // The terms follow from the discount rate of the booking class, the baggage from the letter
  // itself. Change and transfer share one text, and a class without checked baggage says so in
  // words.
  const { refund, change, transfer } = ticketTerms(bookingClass(letter).DiscountRate);
  const baggage = baggageIn(letter);
  return {
    refund,
    endorse: `${change}；${transfer}`,
    baggage: `${baggage ? `免费托运${baggage}` : '不含托运行李'}，手提8公斤`,
    other: '以航空公司最新规定为准',
  };
}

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
      // This must stand before the rules are looked up below, since those read the first flight of
      // the last leg without checking that there is one.
      if (!legs.length || legs.some((leg) => !leg.length)) refuse('请选择航班');
      // Only whether children travel counts here, not how many: a ChildQty of 1 or 3 gives the
      // same true.
      const checked = checkPrices(legs, Agency, ChildQty > 0);
      // The last leg alone decides the rules. With Y on the way out and M on the way back, the
      // rules of M are shown.
      const Rule = rulesFor(legs.at(-1)![0]!.Cabin);
      // Without a price the answer has the same fields with empty lists, so the client can read
      // both kinds alike and need only look at Status.
      return checked
        ? { Status: 0, ...checked, Rule }
        : { Status: 1, IntlSegments: [], IntlTickets: [], Pricings: [], Rule };
    },
  ),
};
