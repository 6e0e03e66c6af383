import type { TravelPlace } from '../flights';

/** The approved travel application that a booking belongs to. */
export interface BusinessTripReference {
  ID: number;
  BTANr: string;
}

/** What every search says about the journey that will be booked. */
export interface BookingRequest {
  isPrivate: boolean;
  /** 0 at home, 1 abroad; searches for hotels have none. */
  ticketType?: 0 | 1;
  BTANr?: BusinessTripReference;
}

/** What a travel application has settled already. */
export interface BusinessPreset {
  costCenterID?: number | null;
  reason?: string | null;
}

/** A search for trains; the same record goes from page to page up to the order. */
export interface TrainSearchRequest extends BookingRequest {
  /** 2 several legs, else one. */
  tripType: 0 | 1 | 2;
  ticketType: 0 | 1;
  adultQty: number;
  childQty: number;
  berthType: string;
  /** By leg. */
  departures: TravelPlace[];
  arrivals: TravelPlace[];
  departureDates: string[];
  officeIds: (number | string)[];
  clientCode: string | null;
}
