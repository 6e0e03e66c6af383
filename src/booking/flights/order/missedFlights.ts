/*
 * Finds the booked flights that travellers could no longer take after moving one way to another
 * flight. For each traveller of the trade it gathers the ways he flies by now, picks out the one
 * being replaced, and holds the others against the wanted flight. Which times are compared depends
 * on whether a way was first planned before or after the replaced one. The result is a list of
 * texts without repeats.
 */
import { isFlight, OrderOrigin, TicketState } from '@/booking/common/codes';
import type { AirSummary } from '@/booking/common/flights';
import type { ChangedOrder } from '@/booking/common/screenProps';
import { cityOf } from '@/booking/common/show/flightTexts';
import { legFlight } from '@/booking/common/trade/flightLegs';
import { followUps } from '@/booking/common/trade/followUps';
import { firstNumber, isFruitless, personKey } from '@/booking/common/trade/mergedTrade';
import { clock, minutesBetween, shortDay, type ServerTime } from '@/i18n/times';
import type { TradeFlight, TradeOrder, TradePassenger } from '@/net/services/Trade';
import { formerWay, wayBetween, waysOf } from '../formerWay';

/** Whether somebody travels on an order: also on a change that is still under way. */
function isOn(order: TradeOrder, traveller: TradePassenger, orders: readonly TradeOrder[]) {
  // Each order has passenger records of its own, so people are matched by personKey. A ticket with
  // follow-ups is left out, since a later order stands in its place.
  const ticket = order.Passengers.find((one) => personKey(one) === personKey(traveller));
  return (
    !!ticket &&
    isFlight(order.OrderType) &&
    order.BusinessTypeID !== OrderOrigin.refund &&
    ticket.StatusID !== TicketState.refunded &&
    !isFruitless(order) &&
    !followUps({ ...ticket, OrderID: order.OrderID }, orders).length
  );
}

/** All that somebody flies by now, way for way. */
const waysFlown = (traveller: TradePassenger, orders: readonly TradeOrder[]) =>
  orders
    .filter((order) => isOn(order, traveller, orders))
    .flatMap((order) => {
      // Leads from a change such as P1.1 back to P1, whose departure gives the planned order of
      // the ways. Where no such way is found, the present departure serves instead.
      const booked = orders.find(({ OrderID }) => OrderID === firstNumber(order.OrderID));
      return waysOf(order).map((flights) => {
        const ends = [flights[0]!.DepartureAirport, flights.at(-1)!.ArrivalAirport];
        const cities = ends.map(({ CityCode }) => CityCode);
        // With both ways changed, the first one may have moved behind the second.
        const planned = (wayBetween(booked, cities) ?? flights)[0]!.DepartureTime;
        return { flights, planned };
      });
    });

/**
 * Equal times, and times without a difference to be had, count as not before.
 */
const isBefore = (one: ServerTime, other: ServerTime) => (minutesBetween(one, other) ?? 0) > 0;

/** 01.17(周日) 17:30 北京 - 广州 */
function textOf(flights: readonly TradeFlight[]) {
  // A way with several flights is shown from its first departure to its last arrival.
  const [first, last] = [flights[0]!, flights.at(-1)!].map(legFlight);
  const route = `${cityOf(first!.DepartureInfo)} - ${cityOf(last!.ArrivalInfo)}`;
  return [shortDay(first!.DepartureDate), clock(first!.DepartureDate), route].join(' ');
}

/** The flights of their order that those who change to another one could no longer take. */
export function missedFlights({ Trade, booked = [] }: ChangedOrder, wanted: AirSummary) {
  const cities = [wanted.Departure.cityIataCode, wanted.Arrival.cityIataCode];
  const missed = Trade.Orders.flatMap(({ Passengers }) => Passengers).flatMap((traveller) => {
    const ways = waysFlown(traveller, booked);
    const replaced = formerWay(traveller.ownOrder, cities);
    // Compared by identity: formerWay has to hand out the very array that waysFlown collected.
    // Without a match nothing is reported for this traveller.
    const former = ways.find(({ flights }) => flights === replaced);
    return ways.filter(({ flights, planned }) => {
      if (!former || flights === replaced) return false;
      // An earlier way is missed when the wanted flight leaves before it lands: leaving on the 9th
      // clashes with landing on the 11th. A later way is missed when it leaves before the wanted
      // flight lands. Touching times are no clash.
      return isBefore(planned, former.planned)
        ? isBefore(wanted.DepartureDate, legFlight(flights.at(-1)!).ArrivalDate)
        : isBefore(flights[0]!.DepartureTime, wanted.ArrivalDate);
    });
  });
  return [...new Set(missed.map(({ flights }) => textOf(flights)))];
}
