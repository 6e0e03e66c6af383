export interface AirportPlace {
  airportCode: string;
  airportNameCn: string;
  cityNameCn: string;
  cityIataCode: string;
}

/** A rule of the travel policy, and what it is set to. */
export interface PolicyBreach {
  Id: string;
  /** A field of `PolicySection`, such as "TimeLowTicket". */
  SysKey: string;
  Value: string;
  Text: string;
}

/** What a fare costs one passenger of a kind, as the search has it. */
export interface TicketPricingLine {
  PassengerType: 'ADT' | 'CHD';
  SourceBasePrice: number;
  BasePrice: number;
  Tax: number;
  TicketFee: number;
  Commission: number;
  AgencyFee?: number;
  EncourageFee?: number;
}

/** The same for a flight that was chosen: orders take their prices from here. */
export interface FarePricing {
  PassengerType: 'ADT' | 'CHD';
  TicketFee: number;
  Commission: number;
  /** What the customer pays. */
  Total: number;
  SalePrice: number;
  BasePrice: number;
  /** What the agency pays. */
  VendorTotalAmount: number;
  Tax: number;
  Price: number;
  AgencyFee?: number;
  EncourageFee?: number;
}

/** One fare of a flight. */
export interface Berth {
  /** "Y", "P", "C" or "F"; `FlightCOS` is the letter of the booking class. */
  Cabin: string;
  FlightCOS: string;
  CabinName: string;
  /** For an adult. */
  Price: number;
  Tax: number;
  /** In tenths of the full fare; 10 or nothing is the full fare. */
  DiscountRate?: number;
  /** "A" nine or more, "C" none, else their number. */
  Seats: string;
  /** Where the fare comes from. */
  AgencyCode: string;
  AgencyRay: string;
  ABFareId: string;
  FQKey: string;
  /** For refunds and changes. */
  Rule?: string;
  /** Of a company's own fare. */
  BigCustomerCode?: string;
  IsConformPolicy?: boolean;
  BreachPolicy?: PolicyBreach[] | null;
  Food?: string;
  CondBaggage?: string;
  TicketPricing?: TicketPricingLine[];
  Pricings?: FarePricing[];
}

interface FlightService {
  ServiceName: string;
  ServiceCName: string;
}

/** One flight, from take-off to landing. */
export interface SegmentFlight {
  /** Codes of airports. */
  Departure: string;
  Arrival: string;
  DepartureInfo: AirportPlace;
  ArrivalInfo: AirportPlace;
  DepartureDate: string;
  ArrivalDate: string;
  DepartureTerminal: string;
  ArrivalTerminal: string;
  MarketingAirline: string;
  MarketingAirlineName?: string;
  /** Another airline than the one that sells it. */
  OperatingAirline?: string;
  OperatingAirlineName?: string;
  OperatingAirlineCode?: string;
  FlightNumber: string;
  Equipment: string;
  FlightCOS: string;
  Cabin: string;
  Seats: string;
  /** 2h30m */
  ElapsedTime: string;
  StopQuantity: string | number;
  Miles?: string;
  OnTimeRate?: string;
  Services?: FlightService[];
}

/** How an airline calls a fare, and what comes with it. */
export interface Brand {
  BrandName: string;
  /** Both joined by ";". */
  BrandTexts: string;
  BrandIcons: string;
}

/** A journey abroad as it is sold: its flights by leg, which have one price together. */
export interface JourneyOffer {
  /** Their `HashCode`. */
  key: string;
  source: AirSummary[];
}

/** One way to fly a leg: its flights and fares. */
export interface AirSummary {
  Segment: { SegmentCode: string; ClassAvail: { Flight: SegmentFlight; count?: number }[] };
  Departure: AirportPlace;
  Arrival: AirportPlace;
  DepartureDate: string;
  ArrivalDate: string;
  DepartureTerminal: string;
  ArrivalTerminal: string;
  MarketingAirline: string;
  MarketingAirlineName: string;
  FlightNumber: string;
  Equipment: string;
  TotalFlightTime: string;
  OnTimeRate?: string;
  Services?: FlightService[];
  StopQuantity: number;
  Price: number;
  Tax: number;
  TotalPrice: number;
  /** The higher, the further up. */
  Score: number;
  AgencyCode: string;
  AgencyRay: string;
  ABFareId: string;
  FQKey: string;
  JourneyCode: string;
  /** Only abroad: the same for all flights of a journey, which have one price. */
  HashCode?: string;
  /** Abroad: what tells a way to fly a leg from the others, and its place in the journey, from 0. */
  Key?: string;
  No?: number;
  /** Abroad: how the airline calls the fare. */
  Brand?: Brand | null;
  BerthList: Berth[];
  /** Once it was chosen: the fare, and its prices by kind of passenger. */
  selectedCabin?: Berth;
  Pricings?: FarePricing[];
  /** Who flies, where it belongs to a travel application. */
  PassengerQty?: number;
}

/** A flight that the applicant of a journey has in mind: kept with its chosen fare alone. */
export type ReferenceFlight = Omit<AirSummary, 'BerthList'>;
