import {
  anything,
  date,
  flag,
  list,
  number,
  oneOf,
  optional,
  record,
  text,
  whole,
  type Args,
  type Check,
} from '../fields';

type Fields = Record<string, Check<unknown>>;

/** Checks these fields and keeps all others as they came, for those who read the order later. */
const withRest =
  <S extends Fields>(fields: S): Check<Args<S>> =>
  (value, name) => ({ ...(value as object), ...record(fields)(value, name) });

const passengerType = oneOf('ADT', 'CHD', 'INF');

const passenger = record({
  PassengerCode: optional(text),
  PassengerName: text,
  CertTypeCode: optional(text),
  CertNr: optional(text),
  Birthday: optional(text),
  Sex: optional(anything),
  ContactMobile: optional(text),
  PassengerTypeCode: passengerType,
});

const flight = withRest({
  /** Which way of the journey it belongs to, from 1. */
  Direction: whole,
  MarketingAirline: text,
  FlightNr: text,
  DepartureAirport: text,
  DepartureTerminal: optional(text),
  ArrivalAirport: text,
  ArrivalTerminal: optional(text),
  TakeOffDate: date,
  ArrivalDate: date,
  AirEquipmentType: optional(text),
  /** In minutes; the name is spelt so. */
  ElapsedMimutes: optional(anything),
  CabinClass: optional(text),
  /** The booking class. */
  CabinCode: text,
  /** Of the way that it belongs to; the name is spelt so. */
  TicktPrice: optional(number),
  /** The fare that was chosen for it. */
  selectedCabin: optional(
    withRest({ AgencyCode: optional(text), BigCustomerCode: optional(text) }),
  ),
});

const train = withRest({
  TrainNr: text,
  CabinClass: text,
  Seat: optional(text),
  DepartureTrainStationName: text,
  ArrivalTrainStationName: text,
  DepartureCity: text,
  ArrivalCity: text,
  DepartureDate: date,
  ArrivalDate: date,
  ElapsedTime: anything,
});

const hotel = withRest({
  HotelCName: text,
  HotelEName: optional(text),
  HotelAddress: optional(text),
  HotelTel: optional(text),
  CheckInDate: date,
  CheckOutDate: date,
  HotelRoomTypes: list(
    withRest({ RoomTypeName: text, RoomPrice: number, RoomQty: whole, DayQty: whole }),
  ),
});

const coupon = withRest({ CashCouponNr: text, CashCouponAmount: number });

const money = optional(number);

/** What so many of them cost. */
const expenses = optional(list(withRest({ UnitPrice: number, Qty: whole, TotalAmount: number })));

/** One product of an order, as the app sends it; which parts it has depends on the product. */
export const product = withRest({
  /** 2 hotel, 3 train, 4 insurance, 5 visa, 8 and 9 flights, 796 things to do, 809 cars. */
  ProductCategoryID: oneOf(2, 3, 4, 5, 8, 9, 796, 809),
  TotalAmount: number,
  /** Who sells it. */
  GDSCode: optional(text),
  PaymentMethodID: optional(whole),
  /** 8: from the company's deposit. */
  SettlementTypeID: optional(whole),
  TravelNatureCode: optional(text),
  TravelPurpose: optional(text),
  PSOPassengers: optional(list(withRest({ PassengerIndex: whole }))),
  PSOTicket: optional(
    withRest({
      TravelPolicyID: optional(anything),
      CostCenterID: optional(anything),
      CostCenterInfo: optional(text),
      ContrReason: optional(text),
      ContrContent: optional(text),
      IsContrPolicy: optional(flag),
      EI: optional(text),
    }),
  ),
  TicketDetails: optional(list(flight)),
  TicketExpenses: optional(
    list(
      withRest({
        PassengerTypeCode: passengerType,
        PassengerQty: whole,
        TicketPrice: number,
        Tax: number,
        OtherFee: money,
        ExtraFee: money,
        TotalAmount: money,
      }),
    ),
  ),
  PSOQuotePrices: optional(list(withRest({ Discount: money }))),
  TrainDetails: optional(list(train)),
  TrainExpenses: optional(
    list(withRest({ TicketPrice: money, OtherFee: money, Qty: money, TotalAmount: money })),
  ),
  PSOHotel: optional(hotel),
  /** One for each room, with its nights. */
  HotelDetails: optional(
    list(
      withRest({
        RoomTypeName: text,
        BreakfastName: optional(text),
        /** Who sleeps in it. */
        DisplayPassengerName: optional(text),
        ADTQty: optional(whole),
        CHDQty: optional(whole),
        HotelSubDetails: optional(
          list(withRest({ InDate: date, TotalAmount: number, VendorTotalAmount: number })),
        ),
      }),
    ),
  ),
  HotelExpenses: optional(
    list(withRest({ RoomPrice: number, RoomQty: whole, DayQty: whole, TotalAmount: number })),
  ),
  /** In the product's currency, as `TotalAmount`. */
  VendorTotalAmount: money,
  /** What the supplier of a room is told, as XML. */
  PriceSourceRawData: optional(text),
  PSOInsurance: optional(
    withRest({
      ProductCode: text,
      ProductName: text,
      EffectiveStart: optional(text),
      EffectiveEnd: optional(text),
    }),
  ),
  InsuranceExpenses: expenses,
  PSOVisa: optional(
    withRest({ VisaName: text, StopMaxDay: optional(anything), ValidDay: optional(anything) }),
  ),
  VisaExpenses: expenses,
  PSOTravelProducts: optional(
    list(
      withRest({
        ProductCode: optional(text),
        ProductName: text,
        /** The package that was chosen. */
        PPSalesUnitCode: optional(text),
        UseDate: optional(date),
        TravelProductExpenses: expenses,
      }),
    ),
  ),
  PSOCarRentals: optional(
    list(
      withRest({ PickUpLocation: text, ReturnLocation: text, PickUpDate: date, BrandName: text }),
    ),
  ),
  SalesOrderAdvanceCashCoupon: optional(coupon),
  /** Such as papers by express; not part of `TotalAmount`. */
  PSOExtraFeeItems: optional(list(withRest({ Amount: number }))),
});

export const saleOrder = withRest({
  BookerID: text,
  BookerName: optional(text),
  ContactPerson: optional(text),
  ContactMobile: optional(text),
  ContactEmail: optional(text),
  Remark: optional(text),
  /** 25: the company's approvers decide first. */
  CustomerApproveStatusID: whole,
  /** `CustomerSONr` is the number of the travel application that allows the journey. */
  SalesOrderRawData: optional(withRest({ CustomerSONr: optional(text) })),
  Passengers: list(passenger),
  ProductSalesOrders: list(product),
});

export type SaleOrder = ReturnType<typeof saleOrder>;
export type Product = SaleOrder['ProductSalesOrders'][number];
