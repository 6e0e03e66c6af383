/*
 * Builds what is sent to order tickets. `ticketOrders` cuts a journey into its flights, sorts them
 * into tickets and has `ticketOrder` write each one, for a single traveller at home and for
 * everybody together abroad. There the travellers are counted by age and priced once, and the
 * totals, expenses and quoted prices come from that same list, so they agree. A `ticketType` of 1
 * means abroad throughout; 0 or none means at home.
 */
import type { AirSummary } from '@/booking/common/flights';
import { Product } from '@/booking/common/codes';
import { roundYuan, totalYuan } from '@/booking/common/money';
import {
  CurrencyID,
  orderTime,
  productOrder,
  type OrderTerms,
} from '@/booking/common/order/salesOrder';
import { minutesBetween, timeInChina } from '@/i18n/times';
import type { PassengerAgeSection } from '@/net/services/PassengerInfo';
import { lineOf, pricedLegs, ticketPrice, type TicketPrice } from './ticketPrices';
import { segmentsOf, type Segment } from './ticketDetails';

/** Whoever travels on a ticket order, by his place in the whole order. */
interface Ticketed {
  /**
   * Goes out as `PassengerIndex`. It stays his place in the whole order, also on a ticket for him
   * alone, so it can't be replaced by his position in the list given to `ticketOrder`.
   */
  index: number;
  age: PassengerAgeSection;
}

export interface Journey {
  legs: readonly AirSummary[];
  ticketType?: 0 | 1;
  tripType: 0 | 1 | 2;
  /** What the last price check abroad was asked and has answered. */
  RawData?: string;
  ReturnRawData?: string;
}

/** So long, in minutes, a fare is held for whoever has to pay. */
const MINUTES_TO_PAY = [30, 60];

/**
 * Infants aren't priced: `orderProblem` stops an order with one of them before it can be
 * confirmed.
 */
const AGES = ['ADT', 'CHD'] as const;

/**
 * One line for all travellers of an age. The amounts are for one person, but for `TotalAmount`,
 * which is multiplied by their number.
 */
function expense(age: PassengerAgeSection, price: TicketPrice, PassengerQty: number) {
  // The agency's side. With a fare of 900, a tax of 50 and a cost of 930, `OtherFee` is -20; for
  // two travellers `TotalAmount` is 1860.
  const cost = {
    TicketPrice: price.fare,
    Tax: price.tax,
    // The agency's commission, where it has one, is below 0.
    OtherFee: totalYuan([price.cost, -price.fare, -price.tax]),
    ExtraFee: 0,
    TotalAmount: roundYuan(price.cost * PassengerQty),
    CurrencyID,
  };
  // Repeats these amounts under longer names: `named('Vendor')` gives `VendorTicketPrice`,
  // `VendorTax` and so on, up to `VendorCurrencyID`.
  const named = (start: string) =>
    Object.fromEntries(Object.entries(cost).map(([name, amount]) => [start + name, amount]));
  return {
    Action: 1,
    PassengerTypeCode: age,
    TicketPrice: price.ticket,
    Tax: price.tax,
    OtherFee: price.fee,
    ExtraFee: 0,
    PassengerQty,
    TotalAmount: roundYuan(price.total * PassengerQty),
    CurrencyID,
    DisplayOrder: 0,
    OTVendorExpenseID: null,
    ...named('OTVendor'),
    VendorExpenseID: null,
    ...named('Vendor'),
    TicketExpenseDetails: null,
  };
}

/** Tickets for these flights, which carry the price of every leg that begins with one of them. */
export function ticketOrder(
  terms: OrderTerms,
  journey: Journey,
  segments: readonly Segment[],
  travellers: readonly Ticketed[],
) {
  const { legs, ticketType = 0 } = journey;
  // A leg's price covers all its flights, so it is taken once, with the first of them. When a leg
  // of two airlines becomes two tickets, the first carries the whole price and the second finds no
  // leg to price. Counting the leg with both would charge it twice.
  const begun = segments.filter(({ isFirst }) => isFirst).map(({ leg }) => leg);
  const priced = ticketType === 1 ? pricedLegs(legs, ticketType) : begun;
  // An age that nobody has gives no entry, so there are no lines with a quantity of 0.
  const kinds = AGES.flatMap((age) => {
    const quantity = travellers.filter((one) => one.age === age).length;
    return quantity ? [{ age, quantity, price: ticketPrice(priced, age) }] : [];
  });
  const total = (of: 'total' | 'cost') =>
    totalYuan(kinds.map(({ price, quantity }) => price[of] * quantity));

  const first = segments[0]!;
  const fares = (ticketType === 1 ? segments.slice(-1) : segments).map(
    ({ leg }) => leg.selectedCabin,
  );
  // A fare without a rate, or with 0, counts as 10. Rates of 8 and none give (8 + 10) / 2 = 9 as
  // the discount.
  const rates = fares.map((fare) => fare?.DiscountRate || 10);
  const Discount = totalYuan(rates) / rates.length;
  // Whole days until take-off are made from this: 1500 minutes are 1 day. Where the time can't be
  // told it counts as 0.
  const minutes = minutesBetween(timeInChina(), first.detail.TakeOffDate) ?? 0;
  const AgencyCode = legs.at(-1)?.AgencyCode;
  const ordered = productOrder(terms, {
    ProductCategoryID: ticketType === 1 ? Product.internationalFlight : Product.domesticFlight,
    TotalAmount: total('total'),
    cost: total('cost'),
  });
  const lists = {
    TicketExpenses: kinds.map(({ age, price, quantity }) => expense(age, price, quantity)),
    TicketDetails: segments.map(({ detail }) => detail),
  };
  // The order of the spreads matters: what follows `ordered` replaces its fields, and its
  // `PSOTicket` is spread again inside the new one, as it would be lost otherwise.
  return {
    Action: 1,
    GDSCode: AgencyCode,
    OriginalVendorCode: AgencyCode,
    ...ordered,
    BigCustomerCode: first.leg.selectedCabin?.BigCustomerCode ?? null,
    PreBookingDay: Math.floor(minutes / 60 / 24),
    PSOTicket: {
      Action: 1,
      ...ordered.PSOTicket,
      JourneyType: journey.tripType + 1,
      EI: first.leg.selectedCabin?.Rule ?? null,
      PaymentTimeLimit: orderTime(Date.now() + MINUTES_TO_PAY[ticketType]! * 60_000),
    },
    ...lists,
    PSOPassengers: travellers.map(({ index }) => ({ Action: 1, PassengerIndex: index })),
    PSOQuotePrices: kinds.map(({ age, price, quantity }) => ({
      Action: 1,
      DisplayType: age,
      Discount: roundYuan(Discount),
      ...(ticketType === 1 && rebates(priced, age)),
      TicketPrice: price.ticket,
      FullTickPrice: roundYuan(price.total * quantity),
      EconomizeAmount: null,
      CurrencyID,
      OutTicketFee: price.fee,
    })),
    PSOPurchaseOrder: {
      ...(ticketType === 1 && { ReturnRawData: journey.ReturnRawData, RawData: journey.RawData }),
      FomartType: 1,
      VPriceVersion: 0,
    },
  };
}

/**
 * Looks at the first leg it is given, which is enough abroad, where `pricedLegs` leaves a single
 * one.
 */
const rebates = ([journey]: readonly AirSummary[], age: PassengerAgeSection) => {
  const line = journey && lineOf(journey, age);
  return { RebatePercentage: line?.AgencyFee, AfterRebatePercentage: line?.EncourageFee };
};

/** At home two flights of one airline are a ticket; all others have one each. */
function ticketsAtHome(segments: readonly Segment[]) {
  // A single flight has no `other`, so the airlines differ and it gets a list of its own. Three
  // flights or more are split even when one airline flies them all.
  const [one, other, ...more] = segments;
  const isOne = !more.length && one?.detail.MarketingAirline === other?.detail.MarketingAirline;
  return isOne ? [segments] : segments.map((segment) => [segment]);
}

/** The tickets of a new order: at home one for each traveller, abroad one for all of them together. */
export function ticketOrders(terms: OrderTerms, journey: Journey, travellers: readonly Ticketed[]) {
  // Numbered before they are sorted into tickets, so `SegmentNr` and `SegmentQty` count the whole
  // journey on each ticket. At home two flights of different airlines for three travellers make 2
  // × 3 = 6 orders.
  const segments = segmentsOf(journey.legs, journey.ticketType);
  const orders =
    journey.ticketType === 1
      ? [ticketOrder(terms, journey, segments, travellers)]
      : ticketsAtHome(segments).flatMap((flights) =>
          travellers.map((one) => ticketOrder(terms, journey, flights, [one])),
        );
  return orders.map((order) => ({
    ...order,
    AirTicket: { TicketExpenses: order.TicketExpenses, TicketDetails: order.TicketDetails },
  }));
}
