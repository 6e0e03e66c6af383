/*
 * Answers questions about booked orders: who travelled, who already flies on a given day, and what
 * a team has sold. For the second, journeys picks the products of an order that are still alive
 * for one passenger and reduces their ways to a day and two cities, which CheckPassengerJournal
 * compares with the segments asked about. The methods that change orders come from Ormida.orders
 * and are spread into the same table.
 */
import { cityOfAirport } from '../data/cities';
import { dayOf, isoTime } from '../dates';
import { date, list, oneOf, optional, record, text, whole } from '../fields';
import { service, type Methods } from '../method';
import { waysOf, type BookedOrder } from '../orders/bookedOrder';
import { OrderState } from '../orders/states';
import { Ticket } from '../orders/ticket';
import { teamReport } from '../orders/turnover';
import { page } from '../paging';
import { orderMethods } from './Ormida.orders';

/**
 * A journey that somebody is about to book. It is held against whole ways, from the first take-off
 * to the last landing: a way booked from PEK over FRA to MUC clashes with a segment from PEK to
 * MUC, but not with one from PEK to FRA. ArrivalDate must be a date, but only the day of departure
 * is compared.
 */
const segment = record({
  DepartureDate: date,
  ArrivalDate: date,
  DepartureCity: text,
  ArrivalCity: text,
});

/** Nobody flies then. */
const NOTHING_CAME: OrderState[] = [
  OrderState.refused,
  OrderState.cancelled,
  OrderState.reservationFailed,
  OrderState.refunding,
  OrderState.refunded,
  OrderState.changeFailed,
  OrderState.refundFailed,
];
/**
 * These are states of single tickets, while the list above holds states of whole products. A
 * passenger who gave his ticket back is free again on that day, though others on the same product
 * still fly.
 */
const GIVEN_UP = [Ticket.changed, Ticket.refunding, Ticket.refunded];

/** The flights that somebody has in an order, each way with its day and cities. */
const journeys = ({ Passengers, ProductSalesOrders }: BookedOrder, CertNr: string) =>
  ProductSalesOrders.filter(
    ({ PSOPassengers, CustomerDocStatusID }) =>
      !NOTHING_CAME.includes(CustomerDocStatusID) &&
      PSOPassengers.some(
        ({ PassengerIndex, StatusID }) =>
          Passengers[PassengerIndex]?.CertNr === CertNr && !GIVEN_UP.includes(StatusID),
      ),
  )
    .flatMap(waysOf)
    .map((flights) => ({
      day: dayOf(flights[0]!.TakeOffDate),
      from: cityOfAirport(flights[0]!.DepartureAirport),
      to: cityOfAirport(flights.at(-1)!.ArrivalAirport),
    }));

/**
 * The clash check goes passenger by passenger. An order comes up once for a passenger, even if
 * several of its ways clash, but an order that clashes for two passengers is listed twice, under
 * the name and certificate of each. Cities are compared as the objects that cityOfAirport returns,
 * so it must give the same object for the same city.
 */
export const Ormida: Methods = {
  ...orderMethods,

  /** Who travelled on a user's orders, the latest first. */
  PSOPassengerByBookerID: service(
    { BookerID: text, StartDate: date, EndDate: date, PageSize: whole, PageCount: whole },
    ({ BookerID, StartDate, EndDate, PageSize, PageCount }, { data }) => {
      // Order times are compared as text, which works as long as OrderDate and isoTime write them
      // in the same form, from year down to second. Both ends of the span are included. Passengers
      // without a PassengerCode are left out.
      const travellers = data.bookedOrders
        .filter(
          (order) =>
            order.BookerID === BookerID &&
            order.OrderDate >= isoTime(StartDate) &&
            order.OrderDate <= isoTime(EndDate),
        )
        .toSorted((a, b) => b.OrderDate.localeCompare(a.OrderDate))
        .flatMap(({ Passengers }) => Passengers)
        .flatMap(({ PassengerCode: PersonCode }) => (PersonCode ? [PersonCode] : []));
      // A Set keeps the first place of a repeated value, so everybody stands where his latest
      // order put him: orders with A and B, then C and A, give A, B, C. This happens before
      // paging, so that RowCount counts people and nobody turns up on two pages.
      const once = [...new Set(travellers)];
      return {
        RowCount: once.length,
        PSOPassengerList: page(once, PageSize, PageCount).map((PersonCode) => ({ PersonCode })),
      };
    },
  ),

  /** The orders with which somebody already flies between the same cities on the same day. */
  CheckPassengerJournal: service(
    { Passengers: list(record({ Name: text, CertNr: text, Segments: list(segment) })) },
    ({ Passengers }, { data }) => ({
      PassengerOrders: Passengers.flatMap(({ Name, CertNr, Segments }) =>
        data.bookedOrders
          .filter((order) =>
            journeys(order, CertNr).some(({ day, from, to }) =>
              Segments.some(
                (one) =>
                  dayOf(one.DepartureDate) === day &&
                  cityOfAirport(one.DepartureCity) === from &&
                  cityOfAirport(one.ArrivalCity) === to,
              ),
            ),
          )
          .map(({ SOShortNr }) => ({ Name, CertNr, SOShortNr })),
      ),
    }),
  ),

  /** What a user's team has sold. Only the dates on which orders were placed are understood. */
  GetPSOPriceAnalysisReport: service(
    {
      SNStartDate: optional(date),
      SNEndDate: optional(date),
      RNStartDate: date,
      RNEndDate: date,
      UserCode: text,
      QueryType: oneOf(4),
    },
    ({ UserCode, RNStartDate, RNEndDate }, { data }) => ({
      PriceAnalysis: teamReport(data, UserCode, { from: RNStartDate, until: RNEndDate }),
    }),
  ),

  ComboProductCategoryGetAll: service({}, () => ({
    ComboProductCategoryList: [
      { ID: 11, Code: 'AIR+INS' },
      { ID: 12, Code: 'AIR+VSA' },
      { ID: 21, Code: 'Hotel+Insure' },
      { ID: 22, Code: 'Hotel+Visa' },
    ],
  })),
};
