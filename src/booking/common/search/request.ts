/** The approved travel application that a booking belongs to. */
export interface BusinessTripReference {
  ID: number;
  BTANr: string;
}

/** What every search says about the trip that will be booked. */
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

/** A city or airport as the pickers answer it; all it has goes along to the search. */
export interface TravelPlace {
  cityCode: string;
  cityName: string;
  isAirport?: boolean;
  isDomestic?: boolean;
}

/** A search for flights or trains; the same record goes from page to page up to the order. */
export interface LegSearchRequest extends BookingRequest {
  /** 2 several legs; else one, with flights 1 there and back. */
  tripType: 0 | 1 | 2;
  /** 0 at home, 1 abroad. */
  ticketType: 0 | 1;
  adultQty: number;
  childQty: number;
  /** "Y", "P", "C", "F", or "ALL" for any cabin; trains have "Y". */
  berthType: string;
  /** By leg; only a return flight has two dates for its one leg. */
  departures: TravelPlace[];
  arrivals: TravelPlace[];
  departureDates: string[];
  /** Whose fares are looked for: offices of the agency, or a client company by its code. */
  officeIds: (number | string)[];
  /** The person code of the traveller it is for. */
  clientCode?: string | null;
}
