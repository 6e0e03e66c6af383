import { readTime } from '@/i18n/times';
import {
  flag,
  listOrNone,
  number,
  record,
  text,
  textOrNumber,
  type Shape,
  type Shaped,
} from '@/net/shapes';

/** A server's time, if it is one. */
const time: Shape<string> = (value) => {
  const given = text(value);
  return readTime(given) && given;
};

const traveller = {
  /** The same in the whole order and in its products. */
  PassengerIndex: number,
  PassengerCode: textOrNumber,
  PassengerName: text,
  CertTypeCode: textOrNumber,
  CertNr: textOrNumber,
  PassengerTypeCode: text,
  ContactMobile: textOrNumber,
};

const Traveller = record({}, traveller);
export type Traveller = Shaped<typeof Traveller>;

const Flight = record(
  {},
  {
    /** Flights of one way share it. */
    Direction: number,
    TakeOffDate: time,
    ArrivalDate: time,
    DepartureAirport: text,
    ArrivalAirport: text,
    DepartureTerminal: textOrNumber,
    ArrivalTerminal: textOrNumber,
    CarrierAirline: text,
    CarrierFlightNr: textOrNumber,
    AirEquipmentType: textOrNumber,
    /** Hours and minutes, as in 02:35. */
    ElapsedTime: text,
    CabinClass: text,
    CabinCode: text,
  },
);
export type Flight = Shaped<typeof Flight>;

const Train = record(
  {},
  {
    DepartureDate: time,
    ArrivalDate: time,
    /** Not every order names the stations beside the cities. */
    DepartureTrainStationName: text,
    ArrivalTrainStationName: text,
    DepartureCity: text,
    ArrivalCity: text,
    TrainNr: textOrNumber,
    /** In minutes. */
    ElapsedTime: textOrNumber,
    CabinClass: text,
  },
);

const Room = record(
  {},
  {
    ADTQty: number,
    CHDQty: number,
    RoomTypeName: text,
    BreakfastName: text,
    DisplayPassengerName: text,
  },
);

/** One product of an order: each kind has lists and a record of its own. */
const Line = record(
  {
    PSOPassengers: listOrNone(record({}, { ...traveller, TicketNrDisplay: text })),
    TicketDetails: listOrNone(Flight),
    TicketExpenses: listOrNone(record({}, { TicketPrice: number, Tax: number })),
    TrainDetails: listOrNone(Train),
    HotelDetails: listOrNone(Room),
    HotelExpenses: listOrNone(record({}, { RoomQty: number, DayQty: number })),
    InsuranceDetails: listOrNone(record({})),
    VisaDetails: listOrNone(record({})),
    PSOCarRentals: listOrNone(
      record({}, { PickUpLocation: text, ReturnLocation: text, PickUpDate: time, BrandName: text }),
    ),
  },
  {
    ProductCategoryID: number,
    /** The route, the hotel or the product's name. */
    Intro: text,
    /** How it came about, as in `OrderOrigin`. */
    PSOTypeID: number,
    CustomerDocStatusID: number,
    CustomerDocStatusCName: text,
    TotalAmount: number,
    TravelNatureCode: text,
    PaymentMethodID: number,
    SubProductCategoryCName: text,
    TravelPurpose: text,
    ContrReason: text,
    PSOHotel: record(
      { HotelRoomTypes: listOrNone(record({}, { RoomQty: number })) },
      { CheckInDate: time, CheckOutDate: time, HotelAddress: text },
    ),
    PSOTicket: record({}, { IsContrPolicy: flag }),
    PSOInsurance: record({}, { EffectiveStart: time, EffectiveEnd: time }),
    PSOVisa: record({}, { StopMaxDay: textOrNumber, ValidDay: textOrNumber }),
  },
);
export type Line = Shaped<typeof Line>;

/** An order as its detail shows it, with what the payment page reads. */
export const OrderDetail = record(
  {
    SOShortNr: textOrNumber,
    Passengers: listOrNone(Traveller),
    ProductSalesOrders: listOrNone(Line),
  },
  {
    CustomerDocStatusCName: text,
    BookerID: textOrNumber,
    BookerName: text,
    ContactMobile: textOrNumber,
    ContactEmail: text,
    Remark: text,
    OrderDate: time,
    /** It breaks the travel policy of the booker's company. */
    IsContrPolicy: flag,
    TotalAmount: number,
    BalanceAmount: number,
    ReceivedAmount: number,
    IsPayable: flag,
  },
);
export type OrderDetail = Shaped<typeof OrderDetail>;
