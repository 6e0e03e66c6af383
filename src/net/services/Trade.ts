import {
  amount,
  code,
  flag,
  listOrNone,
  number,
  or,
  record,
  text,
  textOrNumber,
  word,
  yes,
  type Shaped,
} from '../shapes';

/** What a server enters beside a number that people see. */
const innerID = or(record({ ID: number }), { ID: 0 });

/** Somebody who travels on a product order. */
const passenger = record(
  {
    /** The same in every order of a trade. */
    ID: amount,
    Name: word,
    /** "ADT", "CHD" or another for minors. */
    Type: word,
    /** The code of the certificate's type. */
    CertType: code,
    /** Empty until the ticket is issued. */
    TicketNr: code,
    StatusID: amount,
  },
  {
    CertNr: textOrNumber,
    Birthday: text,
    /** 0 female, 1 male. */
    Sex: number,
    ContactMobile: textOrNumber,
    /** His place among those of the whole trade, from 0. */
    Index: number,
  },
);
export type TradePassenger = Shaped<typeof passenger>;

const airport = or(
  record({
    AirportCode: word,
    AirportName: word,
    CityCode: word,
    CityName: word,
    CountryCode: word,
    CountryName: word,
    Terminal: code,
  }),
  {
    AirportCode: '',
    AirportName: '',
    CityCode: '',
    CityName: '',
    CountryCode: '',
    CountryName: '',
    Terminal: '',
  },
);

const flight = record({
  FlightNumber: code,
  /** The type of aircraft. */
  Equipment: code,
  MarketingAirline: or(record({ Code: word }), { Code: '' }),
  DepartureTime: word,
  /** "0001-01-01T00:00:00" when it is not known. */
  ArrivalTime: word,
  /** In minutes. */
  ElapsedTime: amount,
  CabinLevel: word,
  /** The letter of the booking class. */
  Cabin: word,
  DepartureAirport: airport,
  ArrivalAirport: airport,
});
export type TradeFlight = Shaped<typeof flight>;

const station = or(record({ StationName: word, CityName: word }, { CityCode: textOrNumber }), {
  StationName: '',
  CityName: '',
});

const train = record({
  TrainNumber: code,
  DepartureTime: word,
  ArrivalTime: word,
  /** In minutes. */
  ElapsedTime: amount,
  DepartureStation: station,
  ArrivalStation: station,
  /** The name of the seats' class. */
  CabinLevel: word,
  CabinCode: code,
  /** Those of the passengers in their order, joined by commas. */
  Seat: word,
});
export type TradeTrain = Shaped<typeof train>;

const city = or(record({ CityName: word }), { CityName: '' });

const ticket = record({
  /** As `EI`. */
  Rule: word,
  Segments: listOrNone(
    record({ DepartureCity: city, ArrivalCity: city, Flights: listOrNone(flight) }),
  ),
  /** One for each kind of passenger. */
  Expenses: listOrNone(
    record({ TicketPrice: amount, Tax: amount, OtherFee: amount }, { PassengerTypeCode: text }),
  ),
});

const railTicket = record({
  MiddleVendorOrderID: code,
  OriginalVendorOrderID: code,
  Segments: listOrNone(record({ Trains: listOrNone(train) })),
  Expenses: listOrNone(record({ TicketPrice: amount, PassengerQty: amount })),
});

const stay = record({
  HotelName: word,
  HotelEName: word,
  HotelAddress: word,
  CheckInDate: word,
  CheckOutDate: word,
  Rooms: listOrNone(record({ RoomTypeName: word, BreakfastName: word })),
  Expenses: listOrNone(record({ RoomPrice: amount, RoomQty: amount, DayQty: amount })),
});

/** What goes against the travel policy, and why it was booked all the same. */
const breach = { ContrContent: text, ContrReason: text };

/** One product of a trade. */
const order = record(
  {
    /** That of a change or refund is the number of the order it comes from, a point, and 1, 2, … */
    OrderID: code,
    InnerID: innerID,
    /** The product's category. */
    OrderType: amount,
    /** 1 as first booked, 2 a change, 4 a refund. */
    BusinessTypeID: amount,
    StatusID: amount,
    StatusName: word,
    /** What it is, in one line. */
    Intro: word,
    TotalAmount: amount,
    /** "Public" for a trip on business. */
    TravelNatureCode: word,
    TravelPurpose: word,
    Policy: or(
      record(
        {},
        {
          ...breach,
          CostCenterInfo: text,
          IsContrPolicy: flag,
          /** The rules for changes and refunds, with "<br />" between lines. */
          EI: text,
        },
      ),
      {},
    ),
    Passengers: listOrNone(passenger),
  },
  {
    DepartureDate: text,
    ArrivalDate: text,
    /** What the back office does with its tickets when they are given back. */
    TransferOrderFormulaID: textOrNumber,
    TransferOrderFormulaNr: textOrNumber,
    // Lists have these two here, a single trade below `Policy`.
    ...breach,
    Ticket: ticket,
    /** The first has the fare's discount, in tenths of the full fare. */
    QuotePrices: listOrNone(record({}, { Discount: number })),
    EurailP2P: railTicket,
    /** The name is spelt so. */
    Hotal: stay,
    Insure: record({ ProductCode: code, EffectiveStart: word, EffectiveEnd: word }),
    Visa: record({ StopMaxDay: code, ValidDay: code }),
  },
);
export type TradeOrder = Shaped<typeof order>;

/** The adviser who looks after a trade. */
const staff = record(
  { UserCode: code, Name: word },
  {
    CustomerServiceCount: number,
    UserAVGScore: number,
    Mobile: textOrNumber,
    WXQRCode: text,
    /** A record in the place of a flag: at his desk, or on his phone. */
    IsOnline: record({}, { IsOnline: flag, IsMobileOnline: flag }),
    IsMobileOnline: flag,
    /** The address of his picture. */
    Face: text,
  },
);
export type TradeStaff = Shaped<typeof staff>;

/** An order as its booker reads it. */
export const readTrade = record(
  {
    /** The number that people see. */
    TradeID: code,
    InnerID: innerID,
    BookerID: code,
    BookerName: word,
    CreateTime: word,
    TotalAmount: amount,
    ReceivedAmount: amount,
    /** Still to be paid. */
    BalanceAmount: amount,
    /** 1 paid by the traveller, 3 in arrears, others by the month. */
    PaymentMethodID: amount,
    IsPayable: yes,
    Orders: listOrNone(order),
  },
  {
    ContactPerson: text,
    ContactMobile: textOrNumber,
    ContactEmail: text,
    Remark: text,
    ServiceStaff: staff,
    // In lists.
    StatusID: number,
    /** Its booker can still close it. */
    IsAllowClose: flag,
    DisplayPassengerName: text,
  },
);
export type Trade = Shaped<typeof readTrade>;

/** Whatever a server may write in their place. */
export const readTrades = listOrNone(readTrade);
