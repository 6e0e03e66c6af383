/*
 * Makes journeys out of a booked order, for one passenger or for all. It first drops refunds,
 * products that are not certain and those on which nobody is left to travel, then makes a ride of
 * each flight and train and hangs each hotel on a ride or on an entry of its own. The last step
 * writes out every entry with its tickets, trains, flights, hotels and insurances. Hotels find
 * their entry again by object identity, so rides must not be copied between these steps.
 */
import { cityOfAirport, distance } from '../data/cities';
import { isoTime } from '../dates';
import { airportName } from '../flights/airports';
import { spanText } from '../flights/localTimes';
import { classNames } from '../trains/kinds';
import { CARRIAGE } from '../trains/seating';
import type { BookedOrder, ProductOrder } from './bookedOrder';
import { OrderState } from './states';
import type { Product } from './submittedOrder';
import { HOLDING } from './ticket';
import { ticketText } from './ticketText';

const REFUND = 4;
/**
 * Changed is among them because a product with one changed ticket can still carry other
 * travellers; ticketsOf leaves out those who no longer hold one.
 */
const CERTAIN: OrderState[] = [OrderState.issued, OrderState.changed, OrderState.finished];

/**
 * A missing time shows as an empty text, and so does 0.
 */
const timeOnTheWay = (minutes: unknown) => (minutes ? spanText(Number(minutes)) : '');

type Flight = NonNullable<Product['TicketDetails']>[number];
type Train = NonNullable<Product['TrainDetails']>[number];

/**
 * Measures between the cities of the two airports and not between the airports themselves. If
 * either has no known city the result is 0.
 */
function kilometres({ DepartureAirport, ArrivalAirport }: Flight) {
  const [from, to] = [DepartureAirport, ArrivalAirport].map(cityOfAirport);
  return from && to ? Math.round(distance(from, to)) : 0;
}

/**
 * Meant to be passed to map, whose index gives a SeqNr from 1; the numbers begin again in each
 * product.
 */
const flight = (one: Flight, index: number) => ({
  SeqNr: index + 1,
  CarrierAirline: one.MarketingAirline,
  FlightNr: one.MarketingAirline + one.FlightNr,
  AirEquipmentType: one.AirEquipmentType ?? '',
  CabinClass: one.CabinClass ?? 'Y',
  CabinCode: one.CabinCode ?? '',
  TakeOffDate: isoTime(one.TakeOffDate),
  ArrivalDate: isoTime(one.ArrivalDate),
  DepartureAirportName: airportName(one.DepartureAirport),
  ArrivalAirportName: airportName(one.ArrivalAirport),
  DepartureTerminal: one.DepartureTerminal,
  ArrivalTerminal: one.ArrivalTerminal,
  ElapsedTime: timeOnTheWay(one.ElapsedMimutes),
  Distance: kilometres(one),
});

/**
 * The class goes out as its position in classNames, written as text, and a class that is not there
 * as -1. With an empty seats CabinCode is empty too, so no carriage is shown without a seat.
 */
const train = (one: Train, seats: string) => ({
  TrainNr: one.TrainNr,
  CabinClass: String(classNames.indexOf(one.CabinClass)),
  CabinCode: seats && `${CARRIAGE}车`,
  Seat: seats,
  ElapsedTime: timeOnTheWay(one.ElapsedTime),
  DepartureDate: isoTime(one.DepartureDate),
  ArrivalDate: isoTime(one.ArrivalDate),
  DepartureTrainStationName: one.DepartureTrainStationName,
  ArrivalTrainStationName: one.ArrivalTrainStationName,
  DepartureCity: one.DepartureCity,
  ArrivalCity: one.ArrivalCity,
});

/**
 * Needs a product with a PSOHotel, which journeysOf filters for. Only the first room type is told.
 */
const stay = ({ PSOHotel }: ProductOrder) => {
  const [room] = PSOHotel!.HotelRoomTypes;
  return {
    HotelCName: PSOHotel!.HotelCName,
    CheckInDate: isoTime(PSOHotel!.CheckInDate),
    CheckOutDate: isoTime(PSOHotel!.CheckOutDate),
    HotelStreet: PSOHotel!.HotelAddress,
    HotelReceptionTel: PSOHotel!.HotelTel,
    RoomTypeName: room?.RoomTypeName,
    RoomQty: room?.RoomQty,
    DayQty: room?.DayQty,
  };
};

/** Those who really travel: tickets that were changed or given back lead nowhere. */
function ticketsOf(product: ProductOrder, { Passengers }: BookedOrder, PassengerCode?: string) {
  // A product without flights or trains, such as a hotel, has no tickets to hold, so its
  // travellers stay whatever their StatusID.
  const hasTickets = !!(product.TicketDetails ?? product.TrainDetails);
  // Those who drop out still count in place, so ticketText gets the right position: if the first
  // of two has changed his ticket, the second keeps place 1.
  return product.PSOPassengers.flatMap(({ PassengerIndex, StatusID, Seat = '' }, place) =>
    (hasTickets && !HOLDING.includes(StatusID)) ||
    (PassengerCode && Passengers[PassengerIndex]?.PassengerCode !== PassengerCode)
      ? []
      : {
          PassengerName: Passengers[PassengerIndex]?.PassengerName ?? '',
          TicketNrDisplay: ticketText(product, place),
          Seat,
        },
  );
}

function trainsOf({ TrainDetails = [] }: ProductOrder, tickets: ReturnType<typeof ticketsOf>) {
  const seats = tickets.map(({ Seat }) => Seat).join('、');
  return TrainDetails.map((one) => train(one, seats));
}

/** Empty lists come as a text. */
const listed = <T>(rows: T[]) => (rows.length ? rows : '[]');

/**
 * The journeys of an order for which everything is issued: each flight and each train, with the hotels
 * that they lead to. A hotel to which nothing leads is a journey of its own. They are those of one
 * passenger, or of all.
 */
export function journeysOf(order: BookedOrder, PassengerCode?: string) {
  // Only the length of the tickets matters here: 0 counts as false and removes a product on which
  // the wanted passenger does not travel.
  const certain = order.ProductSalesOrders.filter(
    (one) =>
      one.PSOTypeID !== REFUND &&
      CERTAIN.includes(one.CustomerDocStatusID) &&
      ticketsOf(one, order, PassengerCode).length,
  );
  // No tickets are passed to trainsOf because only times are needed yet; seats are filled in at
  // the end.
  const rides = certain.flatMap((product) => [
    ...(product.TicketDetails ?? []).map(flight).map(({ SeqNr, TakeOffDate, ElapsedTime }) => ({
      product,
      SeqNr,
      DepartureDate: TakeOffDate,
      ElapsedTime,
    })),
    ...trainsOf(product, []).map(({ DepartureDate, ElapsedTime }, index) => ({
      product,
      SeqNr: index + 1,
      DepartureDate,
      ElapsedTime,
    })),
  ]);
  const stays = certain
    .filter(({ PSOHotel }) => PSOHotel)
    .map((product) => {
      const arrival = product.FirstDepartureDate!;
      // Compares days, the first ten characters of an ISO time. With rides on the 20th and the
      // 23rd, a hotel from the 21st goes to the ride of the 20th. The last fitting ride in the
      // list is taken, so the products are relied on to stand in order of time.
      const ride = rides.findLast((one) => one.DepartureDate.slice(0, 10) <= arrival.slice(0, 10));
      const own = { product, SeqNr: 1, DepartureDate: arrival, ElapsedTime: '' };
      return { hotel: stay(product), journey: ride ?? own };
    });
  // Insurances are gathered from the whole order, so each journey repeats all of them.
  const Insurances = certain.flatMap(({ PSOInsurance }) => PSOInsurance ?? []);
  // Several hotels can share a ride, and the Set keeps it once because it is the same object.
  // Hotels with an entry of their own come after all rides.
  return [...new Set([...rides, ...stays.map(({ journey }) => journey)])].map((journey) => {
    const { product, ...times } = journey;
    const Tickets = ticketsOf(product, order, PassengerCode);
    // Flights lists those of the whole product and SeqNr tells which is meant, while Trains is cut
    // down to the one train: SeqNr 2 gives slice(1, 2).
    return {
      SOShortNr: order.SOShortNr,
      PSOShortNr: product.PSOShortNr,
      BookerID: order.BookerID,
      ProductCategoryID: product.ProductCategoryID,
      ...times,
      Flights: (product.TicketDetails ?? []).map(flight),
      Hotels: listed(stays.filter((one) => one.journey === journey).map(({ hotel }) => hotel)),
      Trains: listed(trainsOf(product, Tickets).slice(times.SeqNr - 1, times.SeqNr)),
      Insurances: listed(Insurances),
      Tickets,
    };
  });
}
