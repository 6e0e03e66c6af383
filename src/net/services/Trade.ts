/** What a server enters beside a number that people see. */
interface InnerID {
  ID: number;
}

/** Somebody who travels on a product order. */
export interface TradePassenger {
  /** The same in every order of a trade. */
  ID: number;
  Name: string;
  /** "ADT", "CHD" or another for minors. */
  Type: string;
  /** The code of the certificate's type. */
  CertType: string;
  CertNr: string | null;
  Birthday: string | null;
  Sex: number | null;
  ContactMobile: string | null;
  /** Empty until the ticket is issued. */
  TicketNr: string;
  StatusID: number;
}

interface TradeAirport {
  AirportCode: string;
  AirportName: string;
  CityCode: string;
  CityName: string;
  CountryCode: string;
  CountryName: string;
  Terminal: string;
}

export interface TradeFlight {
  FlightNumber: string;
  /** The type of aircraft. */
  Equipment: string;
  MarketingAirline: { Code: string };
  DepartureTime: string;
  /** "0001-01-01T00:00:00" when it is not known. */
  ArrivalTime: string;
  /** In minutes. */
  ElapsedTime: number;
  CabinLevel: string;
  /** The letter of the booking class. */
  Cabin: string;
  DepartureAirport: TradeAirport;
  ArrivalAirport: TradeAirport;
}

interface TradeStation {
  StationName: string;
  CityCode?: string;
  CityName: string;
}

export interface TradeTrain {
  TrainNumber: string;
  DepartureTime: string;
  ArrivalTime: string;
  /** In minutes. */
  ElapsedTime: number;
  DepartureStation: TradeStation;
  ArrivalStation: TradeStation;
  /** The name of the seats' class. */
  CabinLevel: string;
  CabinCode: string;
  /** Those of the passengers in their order, joined by commas. */
  Seat: string;
}

/** One product of a trade. */
export interface TradeOrder {
  /** That of a change or refund is the number of the order it comes from, a point, and 1, 2, … */
  OrderID: string;
  InnerID: InnerID;
  /** The product's category. */
  OrderType: number;
  /** 1 as first booked, 2 a change, 4 a refund. */
  BusinessTypeID: number;
  StatusID: number;
  StatusName: string;
  /** What it is, in one line. */
  Intro: string;
  DepartureDate: string | null;
  ArrivalDate?: string | null;
  TotalAmount: number;
  /** "Public" for a journey on business. */
  TravelNatureCode: string;
  TravelPurpose: string;
  /** Lists have these two here, a single trade below `Policy`. */
  ContrReason?: string;
  ContrContent?: string;
  Policy: {
    CostCenterInfo: string;
    IsContrPolicy: boolean;
    /** What goes against the travel policy, and why it was booked all the same. */
    ContrContent: string;
    ContrReason: string;
    /** The rules for changes and refunds, with "<br />" between lines. */
    EI: string;
  };
  Passengers: TradePassenger[];
  Ticket?: {
    /** As `EI`. */
    Rule: string;
    Segments: {
      DepartureCity: { CityName: string };
      ArrivalCity: { CityName: string };
      Flights: TradeFlight[];
    }[];
    Expenses: { TicketPrice: number; Tax: number; OtherFee: number }[];
  };
  /** The first has the fare's discount, in tenths of the full fare. */
  QuotePrices?: { Discount: number }[];
  EurailP2P?: {
    MiddleVendorOrderID: string;
    OriginalVendorOrderID: string;
    Segments: { Trains: TradeTrain[] }[];
    Expenses: { TicketPrice: number; PassengerQty: number }[];
  };
  /** A stay; the name is spelt so. */
  Hotal?: {
    HotelName: string;
    HotelEName: string;
    HotelAddress: string;
    CheckInDate: string;
    CheckOutDate: string;
    Rooms: { RoomTypeName: string; BreakfastName: string }[];
    Expenses: { RoomPrice: number; RoomQty: number; DayQty: number }[];
  };
  Insure?: { ProductCode: string; EffectiveStart: string; EffectiveEnd: string };
  Visa?: { StopMaxDay: number | string; ValidDay: number | string };
}

/** The adviser who looks after a trade. */
export interface TradeStaff {
  UserCode: string;
  Name: string;
  CustomerServiceCount?: number;
  UserAVGScore: number;
  Mobile: string;
  WXQRCode: string;
  IsOnline: unknown;
  IsMobileOnline: boolean;
  /** The address of his picture. */
  Face: string;
}

/** An order as its booker reads it. */
export interface Trade {
  /** The number that people see. */
  TradeID: string;
  InnerID: InnerID;
  BookerID: string;
  BookerName: string;
  CreateTime: string;
  TotalAmount: number;
  ReceivedAmount: number;
  /** 1 paid by the traveller, 3 in arrears, others by the month. */
  PaymentMethodID: number;
  IsPayable: boolean;
  ContactPerson: string;
  ContactMobile: string;
  ContactEmail: string;
  Remark: string;
  ServiceStaff?: TradeStaff;
  Orders: TradeOrder[];
}
