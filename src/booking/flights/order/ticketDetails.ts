import type { AirSummary } from '@/booking/common/flights';
import { CurrencyID } from '@/booking/common/order/salesOrder';
import { dayOf } from '@/i18n/times';

/** 2h30m as minutes; parts of it may be missing. */
const minutesIn = (length: string) =>
  Number(/(\d+)h/.exec(length)?.[1] ?? 0) * 60 + Number(/(\d+)m/.exec(length)?.[1] ?? 0);

/** 2:30:00 */
const clockText = (minutes: number) =>
  `${Math.floor(minutes / 60)}:${String(minutes % 60).padStart(2, '0')}:00`;

/** A flight with the leg that it is part of, and what orders say about it. */
export type Segment = ReturnType<typeof segmentsOf>[number];

/** All flights of a journey, one after the other. */
export function segmentsOf(legs: readonly AirSummary[], ticketType?: 0 | 1) {
  const flights = legs.flatMap((leg, place) =>
    leg.Segment.ClassAvail.map((entry, seat) => ({ leg, place, seat, ...entry })),
  );
  return flights.map(({ leg, place, seat, Flight, count }, number) => {
    const fare = leg.selectedCabin;
    // At home a fare is for all flights of a leg; abroad each has its own cabin.
    const seats = ticketType === 1 || !fare ? Flight : fare;
    const minutes = minutesIn(Flight.ElapsedTime);
    const detail = {
      Action: 1,
      // The name is spelt so.
      ElapsedMimutes: minutes,
      ElapsedTime: clockText(minutes),
      SegmentNr: number + 1,
      SegmentQty: flights.length,
      OriginDate: dayOf(Flight.DepartureDate),
      MarketingAirline: Flight.MarketingAirline,
      FlightNr: Flight.FlightNumber,
      CabinClass: seats.Cabin,
      CabinCode: seats.FlightCOS,
      DepartureAirport: Flight.Departure,
      DepartureTerminal: Flight.DepartureTerminal,
      TakeOffDate: Flight.DepartureDate,
      ArrivalAirport: Flight.Arrival,
      ArrivalTerminal: Flight.ArrivalTerminal,
      ArrivalDate: Flight.ArrivalDate,
      CarrierAirline:
        Flight.OperatingAirlineCode || Flight.OperatingAirline || Flight.MarketingAirline,
      CarrierFlightNr: Flight.FlightNumber,
      Stopover: Math.trunc(Number(Flight.StopQuantity)) || 0,
      Direction: place + 1,
      DirectionSeqNr: seat + 1,
      FlightTypeID: (count ?? 0) > 1 ? 2 : 1,
      AirEquipmentType: Flight.Equipment,
      // The name is spelt so.
      TicktPrice: ticketType === 1 || !fare ? leg.Price : fare.Price,
      CurrencyID,
      Availability: seats.Seats,
      Tax: leg.Tax,
      Pricings: leg.Pricings,
      selectedCabin: fare,
    };
    return { leg, isFirst: seat === 0, detail };
  });
}
