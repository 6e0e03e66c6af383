/*
 * Offers the same two extras at fixed prices for all flights asked about: segments with one and
 * two legs make three flights and so six services, in the order of the flights.
 */
import { date, list, optional, record, text } from '../fields';
import { service, type Methods } from '../method';

/**
 * Only Airline and FlightNumber reach the answer; the other fields must merely have the right
 * form.
 */
const leg = record({
  Airline: text,
  FlightNumber: text,
  Departure: text,
  Arrival: text,
  DepartureDate: date,
  ArrivalDate: date,
  Cabin: optional(text),
});

export const Shopping: Methods = {
  /** What airlines sell on top of a ticket. */
  GetServiceList: service({ Segments: list(record({ Legs: list(leg) })) }, ({ Segments }) => ({
    Services: Segments.flatMap(({ Legs }) =>
      Legs.flatMap(({ Airline, FlightNumber }) => [
        { Airline, FlightNumber, Name: '额外托运行李 23 公斤', Price: 300 },
        { Airline, FlightNumber, Name: '前排座位', Price: 80 },
      ]),
    ),
  })),
};
