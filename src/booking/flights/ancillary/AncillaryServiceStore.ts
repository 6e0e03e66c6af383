/*
 * Turns the chosen flights of a trip into a request for the extras that airlines sell with them.
 * The constructor keeps the first option, getServiceList makes one segment of it, and legsOf
 * splits that into a leg for each flight. The answer goes straight back to the caller; nothing of
 * it is stored here.
 */
import { makeAutoObservable } from 'mobx';
import type { AirSummary } from '@/booking/common/flights';
import { flightsOf } from '@/booking/common/flights/flightsOf';
import type { LegSearchRequest } from '@/booking/common/search/request';
import { bookingSettings } from '@/booking/common/settings';
import { ProductInfo } from '@/net/services/ProductInfo';

interface Journey {
  flights: readonly AirSummary[];
  param: LegSearchRequest;
}

/** The reservation system that is asked. */
const AGENCY = '1E';

/** What airlines sell on top of the tickets of a trip. */
export class AncillaryServiceStore {
  passengerList: readonly object[] = [];
  /** Only the first one, so far. */
  readonly flights: readonly AirSummary[];
  readonly param: LegSearchRequest;

  constructor({ flights, param }: Journey) {
    // A copy of at most one option; with no flights the request goes out with empty Segments.
    this.flights = flights.slice(0, 1);
    this.param = param;
    // Flights and param are set once and stay unobserved.
    makeAutoObservable(this, { flights: false, param: false }, { autoBind: true });
  }

  getServiceList() {
    return ProductInfo.getServiceList({
      Agency: AGENCY,
      PCC: bookingSettings.reservationOfficeId,
      Segments: this.flights.map((one) => ({ Legs: this.legsOf(one) })),
      Legs: null,
    });
  }

  private legsOf(option: AirSummary) {
    // At home one chosen cabin holds for all flights of the option. Abroad, or with none chosen,
    // this is undefined and each leg falls back to the cabin of its own flight.
    const chosen = this.param.ticketType === 0 ? option.selectedCabin?.FlightCOS : undefined;
    return flightsOf(option).map((flight) => ({
      Airline: flight.MarketingAirline,
      Arrival: flight.Arrival,
      ArrivalDate: flight.ArrivalDate,
      DepartureDate: flight.DepartureDate,
      Cabin: chosen ?? flight.FlightCOS,
      Departure: flight.Departure,
      FlightNumber: flight.FlightNumber,
      MarriageGrp: null,
    }));
  }
}
