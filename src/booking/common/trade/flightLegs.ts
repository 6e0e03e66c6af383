/*
 * Turns flight orders into the data of leg cards and fare lines. `flightLegs` goes through the
 * segments of one order, converts each flight with `legFlight` and takes the title from `legName`,
 * which needs all orders because the numbers run on across them. `flightFares` works on the
 * `parts` of a merged order, since each part still has its own amount, class and travellers; a
 * refund instead gets a single line with the price from `refundFee`. Nothing is kept between
 * calls.
 */
import { groupBy } from '@/components/list/groupBy';
import { locale } from '@/i18n/locale';
import { hoursAndMinutes, timeBetween } from '@/i18n/times';
import type { TradeFlight, TradeOrder } from '@/net/services/Trade';
import { isFlight, OrderOrigin, Product } from '../codes';
import { totalYuan } from '../money';
import type { CabinPriceInfo } from '../show/CabinPriceRow';
import type { LegCardData } from '../show/FlightLegCard';
import { airportOf } from '../show/flightTexts';
import { firstNumber, isDerived, type MergedOrder } from './mergedTrade';
import { refundFee } from './refundFee';
import { paidFor } from './paidTickets';

const placeOf = ({
  AirportCode,
  AirportName,
  CityCode,
  CityName,
}: TradeFlight['ArrivalAirport']) => ({
  airportCode: AirportCode,
  airportNameCn: AirportName,
  cityNameCn: CityName,
  cityIataCode: CityCode,
});

/**
 * A time in the year 0001 stands for none, just like an empty one.
 */
const isUnknown = (time: string) => !time || time.startsWith('0001-');

/** A flight of an order, in the form that flights have while they are chosen. */
export const legFlight = (flight: TradeFlight) => ({
  DepartureInfo: placeOf(flight.DepartureAirport),
  ArrivalInfo: placeOf(flight.ArrivalAirport),
  DepartureDate: flight.DepartureTime,
  ArrivalDate: isUnknown(flight.ArrivalTime) ? flight.DepartureTime : flight.ArrivalTime,
  MarketingAirline: flight.MarketingAirline.Code,
  FlightNumber: flight.FlightNumber,
  DepartureTerminal: flight.DepartureAirport.Terminal,
  ArrivalTerminal: flight.ArrivalAirport.Terminal,
  Equipment: flight.Equipment,
  ElapsedTime: hoursAndMinutes(flight.ElapsedTime),
});

/** "经停  2h5m  中转地  上海虹桥国际机场" */
const transfer = (earlier: TradeFlight, { DepartureTime, DepartureAirport }: TradeFlight) =>
  [
    locale.stops,
    timeBetween(legFlight(earlier).ArrivalDate, DepartureTime),
    locale.transitArea,
    airportOf(placeOf(DepartureAirport)),
  ].join('  ');

/**
 * Orders without a ticket, such as insurance, yield no legs and so don't disturb the numbering.
 */
const segmentsOf = ({ Ticket }: MergedOrder) => Ticket?.Segments ?? [];

/** "广州—东京" */
const wayOf = ({ DepartureCity, ArrivalCity }: ReturnType<typeof segmentsOf>[number]) =>
  `${DepartureCity.CityName}—${ArrivalCity.CityName}`;

/**
 * A merged order shows only the number of its first part, so the search has to look into all
 * `parts`. P1.2.1 leads to the order that contains P1; a booked order leads to itself.
 */
const originOf = (orders: readonly MergedOrder[], { OrderID }: MergedOrder) =>
  orders.find(({ parts }) => parts.some((one) => one.OrderID === firstNumber(OrderID)));

/**
 * Functions, so that the text is read from `locale` at the time of the call and not once at
 * loading.
 */
const origins: Partial<Record<number, () => string>> = {
  [OrderOrigin.booked]: () => locale.order_booked,
  [OrderOrigin.change]: () => locale.order_changed,
  [OrderOrigin.refund]: () => locale.order_refunded,
};

/** A ticket can have several legs: they count on from those of the orders before it. */
function legNumber(orders: readonly MergedOrder[], order: MergedOrder, place: number) {
  // Only these use up numbers. A change whose first order is not among `orders` has no leg to
  // share a number with, so it counts as if it were booked.
  const booked = orders.filter(
    (one) => isFlight(one.OrderType) && (!isDerived(one) || !originOf(orders, one)),
  );
  const origin = originOf(orders, order) ?? order;
  const earlier = booked.slice(0, booked.indexOf(origin)).flatMap(segmentsOf);
  if (origin === order) return earlier.length + place + 1;
  // A change keeps its cities but not its flights, so the leg is recognised by its way. With one
  // leg before the origin and a match at index 2, the number is 1 + 2 + 1 = 4. Without a match, -1
  // is raised to 0 and the origin's first leg is taken.
  const way = wayOf(segmentsOf(order)[place]!);
  const its = segmentsOf(origin).findIndex((one) => wayOf(one) === way);
  return earlier.length + Math.max(its, 0) + 1;
}

/** "第1段--换票单": changes and refunds have the number of the leg that they come from. */
function legName(orders: readonly MergedOrder[], order: MergedOrder, place: number) {
  const name = locale.order_leg.replace('#', String(legNumber(orders, order, place)));
  // One change or refund anywhere among the orders is enough to give the booked domestic legs a
  // suffix too; otherwise they have the number alone.
  const isChanged = orders.some(({ BusinessTypeID }) => BusinessTypeID !== OrderOrigin.booked);
  const origin = origins[order.BusinessTypeID];
  if (order.OrderType !== Product.domesticFlight || !isChanged || !origin) return name;
  return `${name}--${origin()}`;
}

/** The legs of an order of flights, each with all its flights. */
export function flightLegs(orders: readonly MergedOrder[], order: MergedOrder): LegCardData[] {
  return segmentsOf(order).flatMap((segment, leg) => {
    const { Flights } = segment;
    const [first] = Flights;
    // A segment without flights gets no card, but its place still counts, so the legs after it
    // keep their numbers.
    if (!first) return [];
    const list = Flights.map((flight, place) => ({
      ...legFlight(flight),
      IsTurn: place ? transfer(Flights[place - 1]!, flight) : '',
    }));
    const title = {
      leg: legName(orders, order, leg),
      date: first.DepartureTime,
      city: wayOf(segment),
    };
    return { title, StatusName: order.StatusName, list };
  });
}

const cabins: Partial<Record<string, () => string>> = {
  Y: () => locale.economyClass,
  C: () => locale.businessClass,
  F: () => locale.firstClass,
};

/**
 * Any level other than Y, C and F gets the name of the fourth class. `Cabin` is appended as it
 * comes.
 */
const cabinName = ({ CabinLevel, Cabin }: TradeFlight) =>
  (cabins[CabinLevel] ?? (() => locale.highEeconomyClass))() + Cabin;

/** "机建+燃油费:¥70", or ticket and tax apart for a journey abroad: those of all who travel. */
function extraPrice(parts: readonly TradeOrder[]) {
  const { tickets, taxes } = paidFor(parts);
  if (parts[0]!.OrderType === Product.domesticFlight) return `${locale.includes}:¥${taxes}`;
  return `${locale.ticketPrice}:¥${tickets}  ${locale.tax}:¥${taxes}`;
}

interface FlightFare extends CabinPriceInfo {
  /** For refunds and changes, as HTML. */
  Rule: string;
}

/** Of orders at the same fare. */
function fareOf(parts: readonly TradeOrder[]): FlightFare {
  // The cast holds because callers pass at least one order. Class, discount and rule are read from
  // the first, so the orders must agree in them; only the amounts and what was paid are summed
  // over all.
  const [order] = parts as [TradeOrder];
  const last = order.Ticket?.Segments.at(-1)?.Flights.at(-1);
  const isChange = order.BusinessTypeID === OrderOrigin.change;
  return {
    CabinName: last && cabinName(last),
    DiscountRate: order.QuotePrices?.[0]?.Discount || 10,
    Price: totalYuan(parts.map(({ TotalAmount }) => TotalAmount)),
    Rule: order.Ticket?.Rule ?? '',
    ExtraPrice: isChange ? locale.change_changeSpend : extraPrice(parts),
  };
}

/** What an order of flights costs: a line for each fare, as its travellers may fly in several classes. */
export function flightFares(orders: readonly MergedOrder[], order: MergedOrder): FlightFare[] {
  // The order's own amount is what goes back to the traveller, so the fee replaces it. All parts
  // share this one line.
  if (order.BusinessTypeID === OrderOrigin.refund) {
    const Price = refundFee(orders, order);
    return [{ ...fareOf([order]), ExtraPrice: locale.order_refundFee, Price }];
  }
  // The key consists of what `fareOf` takes from the first order of a group, so no part's class,
  // discount or rule gets lost. Orders of 800 in economy and 2400 in business stay two lines; two
  // alike of 3500 become one of 7000.
  const fares = groupBy(order.parts, (part) => {
    const { CabinName, DiscountRate, Rule } = fareOf([part]);
    return [CabinName, DiscountRate, Rule].join('|');
  });
  return [...fares.values()].map(fareOf);
}
