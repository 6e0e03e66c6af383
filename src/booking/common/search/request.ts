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
