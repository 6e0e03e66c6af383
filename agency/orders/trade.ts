/*
 * Turns a stored order into the nested form that its booker reads. tradeOf joins the state and
 * sums from summaryOf with the people concerned, and has tradeOrder describe each product. That
 * adds parts for flights, trains or a hotel according to the details the product carries, not its
 * category, and finds its travellers by their index in the order's own passenger list. Optional
 * fields mostly get a default here, so that readers meet an empty text instead of a gap.
 */
import { cityOfAirport } from '../data/cities';
import { findPerson, type Person } from '../data/people';
import { dayOf, isoTime } from '../dates';
import { airlineShortName } from '../flights/airlines';
import { airportName } from '../flights/airports';
import { demoSettings } from '../settings';
import { askedSeats, CARRIAGE } from '../trains/seating';
import { railCity, railCode } from '../trains/stations';
import { PAYABLE } from './states';
import type { Product } from './submittedOrder';
import { waysOf, type ProductOrder, type BookedOrder } from './bookedOrder';
import { summaryOf } from './summary';

/**
 * An airport whose city is not known still gets a full record: its own code stands in for the
 * city's code and name, and the country stays empty.
 */
function airport(AirportCode: string, Terminal = '') {
  const city = cityOfAirport(AirportCode);
  return {
    AirportCode,
    AirportName: airportName(AirportCode),
    CityCode: city?.IATACode ?? AirportCode,
    CityName: city?.Name ?? AirportCode,
    CountryCode: city?.CountryCode ?? '',
    CountryName: city?.CountryName ?? '',
    Terminal,
  };
}

type Flight = NonNullable<Product['TicketDetails']>[number];

/**
 * The minutes may have been submitted in any form, so they are made a number here, 0 where they
 * are missing. A flight without a cabin class is shown as Y.
 */
const flight = (one: Flight) => ({
  FlightNumber: one.FlightNr,
  Equipment: one.AirEquipmentType ?? '',
  MarketingAirline: {
    Code: one.MarketingAirline,
    ShortName: airlineShortName(one.MarketingAirline),
  },
  DepartureTime: isoTime(one.TakeOffDate),
  ArrivalTime: isoTime(one.ArrivalDate),
  ElapsedTime: Number(one.ElapsedMimutes ?? 0),
  CabinLevel: one.CabinClass ?? 'Y',
  Cabin: one.CabinCode ?? '',
  DepartureAirport: airport(one.DepartureAirport, one.DepartureTerminal),
  ArrivalAirport: airport(one.ArrivalAirport, one.ArrivalTerminal),
});

/**
 * One segment for each way of the journey. Its cities are those where its first flight starts and
 * its last one ends, so a way from A over B to C reads A to C, and B shows up only among the
 * flights. A way without flights would break this.
 */
const ticket = (order: ProductOrder) => ({
  Rule: order.PSOTicket?.EI ?? '',
  Segments: waysOf(order).map((flights) => {
    const Flights = flights.map(flight);
    return {
      DepartureCity: { CityName: Flights[0]!.DepartureAirport.CityName },
      ArrivalCity: { CityName: Flights.at(-1)!.ArrivalAirport.CityName },
      Flights,
    };
  }),
  Expenses: order.TicketExpenses ?? [],
});

const station = (StationName: string, CityName: string) => ({
  StationName,
  CityName,
  CityCode: railCode(railCity(CityName)),
});

/**
 * Seats are gathered from the travellers who have one; the others add nothing. As soon as there is
 * a single seat, the carriage is named and the seats asked for are no longer shown. Each train of
 * the order gets the same list.
 */
function rail({ PSOShortNr, PSOPassengers, TrainDetails = [], TrainExpenses = [] }: ProductOrder) {
  const seats = PSOPassengers.flatMap((one) => one.Seat ?? []);
  return {
    MiddleVendorOrderID: `M${PSOShortNr}`,
    OriginalVendorOrderID: `E${PSOShortNr}`,
    Segments: TrainDetails.map((one) => ({
      Trains: [
        {
          TrainNumber: one.TrainNr,
          DepartureTime: isoTime(one.DepartureDate),
          ArrivalTime: isoTime(one.ArrivalDate),
          ElapsedTime: Number(one.ElapsedTime),
          DepartureStation: station(one.DepartureTrainStationName, one.DepartureCity),
          ArrivalStation: station(one.ArrivalTrainStationName, one.ArrivalCity),
          CabinLevel: one.CabinClass,
          CabinCode: seats.length ? `${CARRIAGE}车` : '',
          // In the order of the passengers; until they have their tickets, where they would like to sit.
          Seat: (seats.length ? seats : askedSeats(one)).join(','),
        },
      ],
    })),
    Expenses: TrainExpenses.map(({ TicketPrice, Qty }) => ({ TicketPrice, PassengerQty: Qty })),
  };
}

/**
 * Products without a hotel get undefined here, so tradeOrder can call this for every product.
 */
function stay({ PSOHotel, HotelDetails = [], HotelExpenses = [] }: ProductOrder) {
  if (!PSOHotel) return undefined;
  return {
    HotelName: PSOHotel.HotelCName,
    HotelEName: PSOHotel.HotelEName ?? '',
    HotelAddress: PSOHotel.HotelAddress ?? '',
    CheckInDate: dayOf(PSOHotel.CheckInDate),
    CheckOutDate: dayOf(PSOHotel.CheckOutDate),
    Rooms: HotelDetails,
    Expenses: HotelExpenses,
  };
}

/** What the back office does with flight tickets that are given back. */
export const flightFormula = {
  TransferOrderFormulaID: '00000000-0000-4000-8000-000000001302',
  TransferOrderFormulaNr: '1302',
};

/** One product of an order as its booker reads it. */
export const tradeOrder = (order: ProductOrder, { ID, Passengers }: BookedOrder) => ({
  OrderID: order.PSOShortNr,
  InnerID: { ID: order.ID },
  OrderType: order.ProductCategoryID,
  BusinessTypeID: order.PSOTypeID,
  StatusID: order.CustomerDocStatusID,
  StatusName: order.CustomerDocStatusCName,
  Intro: order.Intro,
  DepartureDate: order.FirstDepartureDate,
  TotalAmount: order.TotalAmount,
  TravelNatureCode: order.TravelNatureCode,
  TravelPurpose: order.TravelPurpose ?? '',
  Policy: {
    CostCenterInfo: order.PSOTicket?.CostCenterInfo ?? '',
    ContrReason: order.PSOTicket?.ContrReason ?? '',
    ContrContent: order.PSOTicket?.ContrContent ?? '',
    IsContrPolicy: order.PSOTicket?.IsContrPolicy ?? false,
    EI: order.PSOTicket?.EI ?? '',
  },
  Passengers: order.PSOPassengers.map(({ PassengerIndex, TicketNr, StatusID }) => {
    // The index counts in the order's whole list, not among this product's travellers. Order 51
    // and index 2 give the ID 5102; IDs of different orders stay apart as long as the index is
    // below 100.
    const person = Passengers[PassengerIndex];
    return {
      // The same for the same person in every order of the trade.
      ID: ID * 100 + PassengerIndex,
      Index: PassengerIndex,
      Name: person?.PassengerName ?? '',
      Type: person?.PassengerTypeCode ?? 'ADT',
      CertType: person?.CertTypeCode ?? '',
      CertNr: person?.CertNr ?? '',
      Birthday: person?.Birthday ?? '',
      Sex: person?.Sex ?? null,
      ContactMobile: person?.ContactMobile ?? '',
      TicketNr,
      StatusID,
    };
  }),
  ...(order.TicketDetails?.length && { ...flightFormula, Ticket: ticket(order) }),
  QuotePrices: order.PSOQuotePrices,
  EurailP2P: order.TrainDetails?.length ? rail(order) : undefined,
  Hotal: stay(order),
  Insure: order.PSOInsurance,
  Visa: order.PSOVisa,
});

/**
 * The picture's address is put together with nothing in between, so a slash has to come from the
 * setting or the logo. Everybody is shown as online.
 */
const staff = (person: Person) => ({
  UserCode: person.UserCode,
  Name: person.PersonName,
  CustomerServiceCount: person.UserServiceCount.CustomerServiceCount,
  UserAVGScore: person.UserCommentScore.AVGScore,
  Mobile: person.StaffWorkPhone,
  WXQRCode: '',
  IsOnline: { IsOnline: true, IsMobileOnline: true },
  IsMobileOnline: true,
  Face: demoSettings().faceUrl + person.UserLogo,
});

/** The order as its booker reads it. */
export function tradeOf(order: BookedOrder, people: Person[]) {
  // An order needs at least one product, because summaryOf reads the first one without asking
  // whether it is there.
  const [first] = order.ProductSalesOrders;
  // With what is to be paid first, such as a change on other terms than its ticket.
  const owed = order.ProductSalesOrders.find((one) => PAYABLE.includes(one.CustomerDocStatusID));
  // A product that waits for its money decides the payment method even if it names none: the
  // result is then 1, not the first product's method. The booker is looked up only where the order
  // has no name for him, the service staff each time.
  return {
    TradeID: order.SOShortNr,
    InnerID: { ID: order.ID },
    BookerID: order.BookerID,
    BookerName: order.BookerName ?? findPerson(people, order.BookerID).PersonName,
    CreateTime: order.OrderDate,
    ...summaryOf(order),
    PaymentMethodID: (owed ?? first)?.PaymentMethodID ?? 1,
    ContactPerson: order.ContactPerson ?? '',
    ContactMobile: order.ContactMobile ?? '',
    ContactEmail: order.ContactEmail ?? '',
    Remark: order.Remark ?? '',
    ServiceStaff: staff(findPerson(people, order.ServiceUserCode)),
    DisplayPassengerName: order.Passengers.map(({ PassengerName }) => PassengerName).join('，'),
    Orders: order.ProductSalesOrders.map((one) => tradeOrder(one, order)),
  };
}
