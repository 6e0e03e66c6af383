/*
 * Turns a booked order into what an adviser sees: a short form for lists and a full one for the
 * detail. The full form starts from the short one and replaces its products with longer versions,
 * so a field added to the list appears in the detail too. Products name their travellers by an
 * index into the passengers of the order, which is resolved here. Amounts and state come from
 * summaryOf, and names that the order lacks come from the list of people.
 */
import { findPerson, type Person } from '../data/people';
import { isoTime } from '../dates';
import type { BookedOrder, ProductOrder } from './bookedOrder';
import { summaryOf } from './summary';
import { ticketText } from './ticketText';

/**
 * A category that is not in this table shows as an empty name in the detail, not as an error.
 */
const categories: Record<number, string> = {
  2: '酒店',
  3: '火车票',
  4: '保险',
  5: '签证',
  8: '国内机票',
  9: '国际机票',
  796: '旅游产品',
  809: '用车',
};

/**
 * An index to which no passenger belongs gives empty texts instead of an error. Its type falls
 * back to ADT, so rooms counts such a traveller as an adult.
 */
const travellerOf = ({ Passengers }: BookedOrder, PassengerIndex: number) => {
  const person = Passengers[PassengerIndex];
  return {
    PassengerIndex,
    PassengerCode: person?.PassengerCode ?? '',
    PassengerName: person?.PassengerName ?? '',
    CertTypeCode: person?.CertTypeCode ?? '',
    CertNr: person?.CertNr ?? '',
    PassengerTypeCode: person?.PassengerTypeCode ?? 'ADT',
    ContactMobile: person?.ContactMobile ?? '',
  };
};

/**
 * Carrier joins airline and number of all flights, as in CZ3101/ZH4330. Without TicketDetails it
 * is undefined, which JSON leaves out. The detail spreads this result and then puts its own fuller
 * PSOPassengers in place of the names.
 */
const listedProduct = (product: ProductOrder, order: BookedOrder) => ({
  PSOShortNr: product.PSOShortNr,
  ProductCategoryID: product.ProductCategoryID,
  Intro: product.Intro,
  Carrier: product.TicketDetails?.map((one) => one.MarketingAirline + one.FlightNr).join('/'),
  FirstDepartureDate: product.FirstDepartureDate,
  CustomerDocStatusID: product.CustomerDocStatusID,
  CustomerDocStatusCName: product.CustomerDocStatusCName,
  TotalAmount: product.TotalAmount,
  TravelNatureCode: product.TravelNatureCode,
  PSOPassengers: product.PSOPassengers.map(({ PassengerIndex }) => ({
    PassengerName: order.Passengers[PassengerIndex]?.PassengerName ?? '',
  })),
});

/** An order in the lists of the adviser who looks after it. */
export function listedOrder(order: BookedOrder, people: Person[]) {
  // State and its name are taken out so that they do not slip into the list with the amounts; any
  // other field of the summary does. The detail asks for the name again and gives it as
  // CustomerDocStatusCName.
  const { StatusID: _id, StatusName: _name, ...money } = summaryOf(order);
  // The booker is looked up only if the order has no name for him, the adviser every time. The
  // amounts are spread after the first fields, so a summary field of the same name would win over
  // them.
  return {
    SOShortNr: order.SOShortNr,
    TradeID: order.SOShortNr,
    BookerID: order.BookerID,
    BookerName: order.BookerName ?? findPerson(people, order.BookerID).PersonName,
    ContactMobile: order.ContactMobile ?? '',
    ContactEmail: order.ContactEmail ?? '',
    OrderDate: order.OrderDate,
    ...money,
    ServiceStaff: { Name: findPerson(people, order.ServiceUserCode).PersonName },
    ProductSalesOrders: order.ProductSalesOrders.map((one) => listedProduct(one, order)),
  };
}

/** 02:35 for 155 minutes. */
const clockText = (minutes: number) =>
  [Math.floor(minutes / 60), minutes % 60].map((part) => String(part).padStart(2, '0')).join(':');

/** Who sleeps in each room; unless the order says so they take turns, as they stand in it. */
function rooms({ HotelDetails = [], PSOPassengers }: ProductOrder, order: BookedOrder) {
  // Guests keep the order of PSOPassengers, which decides below who gets which room.
  const guests = PSOPassengers.map((one) => travellerOf(order, one.PassengerIndex));
  return HotelDetails.map((room, index) => {
    // Of three guests in two rooms, places 0 and 2 go to the first room and place 1 to the second.
    // The remainder never divides by zero, because this runs only if there is a room.
    const inside = guests.filter((_, place) => place % HotelDetails.length === index);
    const adults = inside.filter(({ PassengerTypeCode }) => PassengerTypeCode === 'ADT').length;
    // What a room says of itself wins field by field, even a 0 or an empty text, because ?? steps
    // in only for null and undefined. CHDQty subtracts the adults counted here, not the room's own
    // ADTQty, and takes everybody who is not ADT for a child.
    return {
      ADTQty: room.ADTQty ?? adults,
      CHDQty: room.CHDQty ?? inside.length - adults,
      RoomTypeName: room.RoomTypeName,
      BreakfastName: room.BreakfastName ?? '',
      DisplayPassengerName:
        room.DisplayPassengerName ?? inside.map(({ PassengerName }) => PassengerName).join('，'),
    };
  });
}

/** Insurances and visas have a line for each traveller. */
const forEverybody = ({ PSOPassengers }: ProductOrder, part: object | undefined) =>
  part && PSOPassengers.map(({ PassengerIndex }) => ({ PassengerIndex }));

/**
 * Here place is the position in this product and PassengerIndex the one in the order. The ticket
 * text needs the first and the traveller the second; mixed up, they would show a ticket beside the
 * wrong person. Expenses, hotel, insurance, visa and cars are handed on as the same objects, so
 * changing them in the result changes the order. Of PSOTicket only the reason and IsContrPolicy go
 * out.
 */
const detailedProduct = (product: ProductOrder, order: BookedOrder) => ({
  ...listedProduct(product, order),
  PSOTypeID: product.PSOTypeID,
  PaymentMethodID: product.PaymentMethodID ?? 1,
  SubProductCategoryCName: categories[product.ProductCategoryID] ?? '',
  TravelPurpose: product.TravelPurpose ?? '',
  ContrReason: product.PSOTicket?.ContrReason ?? '',
  PSOPassengers: product.PSOPassengers.map(({ PassengerIndex }, place) => ({
    ...travellerOf(order, PassengerIndex),
    TicketNrDisplay: ticketText(product, place),
  })),
  TicketDetails: product.TicketDetails?.map((one) => ({
    Direction: one.Direction,
    TakeOffDate: isoTime(one.TakeOffDate),
    ArrivalDate: isoTime(one.ArrivalDate),
    DepartureAirport: one.DepartureAirport,
    ArrivalAirport: one.ArrivalAirport,
    DepartureTerminal: one.DepartureTerminal ?? '',
    ArrivalTerminal: one.ArrivalTerminal ?? '',
    CarrierAirline: one.MarketingAirline,
    CarrierFlightNr: one.FlightNr,
    AirEquipmentType: one.AirEquipmentType ?? '',
    ElapsedTime: one.ElapsedMimutes ? clockText(Number(one.ElapsedMimutes)) : '',
    CabinClass: one.CabinClass ?? 'Y',
    CabinCode: one.CabinCode ?? '',
  })),
  TicketExpenses: product.TicketExpenses,
  TrainDetails: product.TrainDetails?.map((one) => ({
    ...one,
    DepartureDate: isoTime(one.DepartureDate),
    ArrivalDate: isoTime(one.ArrivalDate),
  })),
  HotelDetails: rooms(product, order),
  PSOHotel: product.PSOHotel,
  HotelExpenses: product.HotelExpenses,
  PSOTicket: { IsContrPolicy: product.PSOTicket?.IsContrPolicy ?? false },
  InsuranceDetails: forEverybody(product, product.PSOInsurance),
  PSOInsurance: product.PSOInsurance,
  VisaDetails: forEverybody(product, product.PSOVisa),
  PSOVisa: product.PSOVisa,
  PSOCarRentals: product.PSOCarRentals,
});

/** An order as the adviser who looks after it reads all of it. */
export const detailedOrder = (order: BookedOrder, people: Person[]) => ({
  ...listedOrder(order, people),
  CustomerDocStatusCName: summaryOf(order).StatusName,
  Remark: order.Remark ?? '',
  IsContrPolicy: order.ProductSalesOrders.some((one) => one.PSOTicket?.IsContrPolicy),
  Passengers: order.Passengers.map((_, index) => travellerOf(order, index)),
  ProductSalesOrders: order.ProductSalesOrders.map((one) => detailedProduct(one, order)),
});
