import { OrderOrigin, Product, TicketState } from '@/booking/common/codes';
import { followUps } from '@/booking/common/trade/followUps';
import {
  firstNumber,
  type MergedOrder,
  type MergedPassenger,
  type MergedTrade,
} from '@/booking/common/trade/mergedTrade';
import { showTime } from '@/i18n/times';

/** A flight order with tickets that can be changed or given back. */
export interface FlightTrip {
  OrderID: string;
  /** "广州-上海" */
  Departure: string;
  /** "2027.01.18 08:30:00" */
  DepartureTime: string;
  /** The same as the server has it; empty while it is not known. */
  Time: string;
  /** Nobody has changed from it to another flight. */
  isNew: boolean;
  /** Those who still hold their ticket for it. */
  Passengers: MergedPassenger[];
}

/** A change belongs to the trip that one of its travellers had first booked. */
function isSameTrip(one: MergedOrder, other: MergedOrder) {
  const numbers = other.Passengers.map(({ OrderID }) => firstNumber(OrderID));
  return one.Passengers.some(({ OrderID }) => numbers.includes(firstNumber(OrderID)));
}

/** The flights at home of which tickets can be changed or given back: there, and on from there. */
export function tripPassengerInfo(trade: MergedTrade) {
  const flights = trade.Orders.filter(({ OrderType }) => OrderType === Product.domesticFlight);
  const sent = trade.Orders.flatMap(({ parts }) => parts);
  const holdersOf = ({ Passengers }: MergedOrder) =>
    Passengers.filter((one) => one.StatusID === TicketState.valid && !followUps(one, sent).length);
  const usable = flights.filter(
    (order) => order.BusinessTypeID !== OrderOrigin.refund && holdersOf(order).length,
  );
  const trips = usable.map((order, place) => {
    const { OrderID, Intro, Ticket } = order;
    const Time = Ticket?.Segments[0]?.Flights[0]?.DepartureTime ?? '';
    const trip: FlightTrip = {
      OrderID,
      Departure: Intro,
      DepartureTime: showTime(Time, 'YYYY.MM.DD HH:mm:ss'),
      Time,
      isNew: !usable.slice(place + 1).some((later) => isSameTrip(order, later)),
      Passengers: holdersOf(order),
    };
    return { trip, isOutbound: isSameTrip(order, flights[0]!) };
  });
  const half = (wanted: boolean) =>
    trips.filter(({ isOutbound }) => isOutbound === wanted).map(({ trip }) => trip);
  return { outbound: half(true), onward: half(false) };
}
