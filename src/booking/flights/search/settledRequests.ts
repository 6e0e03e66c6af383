import dayjs from 'dayjs';
import type { ChangedOrder, FlightSearchProps } from '@/booking/common/screenProps';
import { legCount } from '@/booking/common/search/legCount';
import { withSpareDay } from '@/booking/common/search/legEdits';
import type { LegSearchRequest } from '@/booking/common/search/request';
import { NO_PAPERS } from '@/booking/common/search/SearchTravellers';
import { dayOf, dayText } from '@/i18n/times';
import type { BookingUser } from '@/net/bookingUser';
import type { EmployeeRecord } from '@/net/services/EmployeeInfo';
import { newRequest, ONE_WAY } from './searchRequest';

/** The trip of a travel application, with whatever else it has. */
export function tripRequest(trip: NonNullable<FlightSearchProps['store']>): LegSearchRequest {
  // A copy: the form goes on changing its own.
  const copy = JSON.parse(JSON.stringify(trip)) as typeof trip;
  const days = trip.departureDates.map((day) => dayText(dayjs(day)));
  return {
    ...newRequest(),
    ...copy,
    departureDates: withSpareDay(days, legCount(trip)),
  };
}

/** Another flight in place of an order's first one. The places stay, the day may be another one. */
export function initCondition(
  { Trade }: ChangedOrder,
  user: BookingUser | undefined,
): LegSearchRequest {
  const [order] = Trade.Orders;
  const flights = order?.Ticket?.Segments[0]?.Flights ?? [];
  const place = (airport?: (typeof flights)[number]['DepartureAirport']) =>
    airport ? [{ cityCode: airport.CityCode, cityName: airport.CityName, isDomestic: true }] : [];
  return {
    ...newRequest(),
    tripType: ONE_WAY,
    isPrivate: order?.TravelNatureCode !== 'Public',
    // Only whoever asks for a child as well is told what it pays.
    childQty: order?.Passengers.some(({ Type }) => Type === 'CHD') ? 1 : 0,
    departures: place(flights[0]?.DepartureAirport),
    // With a change of planes the ticket ends elsewhere than its first flight.
    arrivals: place(flights.at(-1)?.ArrivalAirport),
    departureDates: withSpareDay([dayOf(flights[0]?.DepartureTime)], 1),
    clientCode: user?.EmpCode,
  };
}

/** Whose ticket it is, as lists and orders name those who travel. */
export const changedTravellers = ({ Trade }: ChangedOrder) =>
  (Trade.Orders[0]?.Passengers ?? []).map(
    (one) => ({ ...NO_PAPERS, ...one, PersonName: one.Name }) as unknown as EmployeeRecord,
  );
