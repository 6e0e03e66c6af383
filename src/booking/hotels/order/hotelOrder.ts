/*
 * Turns a chosen rate, its guests and whoever books into the record that places a hotel order.
 * `hotelOrder` lets `productOrder` lay the common ground, adds the hotel's part and puts its own
 * fields over both. Amounts for the whole stay come straight from the rate, while `nightly` splits
 * them for the records of single nights. Rooms and guests must keep one order throughout, because
 * guests are referred to by their place in the flattened rooms. The builders keep no state, but
 * the payment limit depends on the clock.
 */
import { Product } from '@/booking/common/codes';
import type { OrderPassenger } from '@/booking/common/order/orderPassengers';
import {
  CurrencyID,
  orderTime,
  productOrder,
  type Contact,
  type OrderTerms,
} from '@/booking/common/order/salesOrder';
import { bookingSettings } from '@/booking/common/settings';
import { travellerOf } from '@/booking/common/travellers/travellers';
import { daysLater } from '@/i18n/times';
import type { BookedStay } from './bookedStay';
import { bookingRequest } from './bookingRequest';
import { ageGroupOf, ageOf, type HotelGuest, type Room } from './guests';

/** Of somebody whose birthday is not known. */
const USUAL_AGE = 18;
/** How long the hotel waits to be paid. */
const PAYMENT_MINUTES = 30;

/** LEI/LI */
const guestName = ({ FirstNameEn, LastNameEn }: HotelGuest) =>
  [FirstNameEn, LastNameEn].map((part) => part?.trim() ?? '').join('/');

/**
 * Flattens the rooms in the same order as `PSOPassengers` in `hotelOrder`, so a guest's place in
 * this list is the `PassengerIndex` there. An empty `PersonCode` becomes undefined, and a sex that
 * is not known becomes 0.
 */
export const hotelPassengers = (stay: Pick<BookedStay, 'rooms' | 'Nationality'>) =>
  stay.rooms.flat().map((guest): OrderPassenger => ({
    PassengerCode: guest.PersonCode || undefined,
    PassengerName: guestName(guest),
    CertTypeCode: 'ID',
    CertNr: null,
    Birthday: guest.BirthDay,
    Sex: guest.Sex ?? 0,
    ContactMobile: travellerOf(guest).phone,
    PassengerTypeCode: ageGroupOf(guest),
    Nation: stay.Nationality,
  }));

/** What one room costs for one night, its taxes included, and what the agency pays for it. */
function nightly({ param, data, nights }: BookedStay) {
  // A part is one room for one night: 2 rooms for 3 nights make 6 parts, so a total of 1200 gives
  // a price of 200. Neither number may be 0, or the division gives no finite amount.
  const parts = param.RoomCount * nights;
  // Nothing is rounded here: 1000 over 3 parts stays 333.33…, so whoever needs the total should
  // take it from the rate rather than add up the parts.
  return { price: data.TotalAmount / parts, cost: data.VendorTotalAmountExchange / parts };
}

/**
 * One entry stands for all rooms, since they share a rate: `RoomQty` has their number, and
 * `RoomPassengers` lists the guests of each. `RoomPrice` is the rate's own average, not the
 * quotient of `nightly`. `??` puts the usual age only where none is known, so a baby of 0 years
 * stays 0.
 */
const roomType = ({ param, data: rate, rooms, nights }: BookedStay) => ({
  Action: 1,
  ID: null,
  HotelInfoID: null,
  RoomTypeCode: rate.RoomName,
  RoomTypeName: rate.RoomName,
  IsIncludeBreakfast: rate.Breakfast.Breakfast,
  Intro: rate.RoomDescription,
  RoomPrice: rate.AveragePrice,
  VendorRoomPrice: rate.VendorAveragePriceExchange,
  ServiceTax: 0,
  HolidayTax: 0,
  TotalTax: rate.VendorTaxExchange,
  SaleTax: 0,
  RoomQty: param.RoomCount,
  DayQty: nights,
  TotalAmount: rate.TotalAmount,
  VendorTotalAmount: rate.VendorTotalAmountExchange,
  CurrencyID,
  RoomPassengers: rooms.map((room) => ({
    RoomNr: rate.RoomName,
    HotelPassengers: room.map((guest) => ({
      PassengerName: guestName(guest),
      PassengerTypeCode: ageGroupOf(guest),
      PassengerAge: ageOf(guest) ?? USUAL_AGE,
      PassengerSex: guest.Sex ?? 0,
    })),
  })),
});

/**
 * The place and the days come from the search, the hotel from its summary, and the instructions
 * for arrival from the rate. The hotel's own `HotelID` goes into `InternalHotelCode`, apart from
 * its `HotelCode`.
 */
const psoHotel = (stay: BookedStay) => ({
  CityCode: stay.param.DistrictCode,
  CityName: stay.param.DistrictName,
  HotelCode: stay.detail.HotelCode,
  HotelCName: stay.detail.HotelName,
  HotelEName: stay.detail.HotelEName,
  CheckInDate: stay.param.CheckInDate,
  CheckOutDate: stay.param.CheckOutDate,
  CheckStartTime: null,
  CheckEndTime: null,
  IsCheckIn: true,
  InternalCityCode: null,
  InternalHotelCode: stay.detail.HotelID,
  InternalHotelCName: stay.detail.HotelName,
  BusinessModeID: 2,
  HotelStar: stay.detail.Star,
  HotelAddress: stay.detail.Address,
  HotelTel: stay.detail.Tel,
  HotelFax: stay.detail.Fax,
  CustDisplayVendor: bookingSettings.hotelDisplayVendor,
  Intro: stay.data.SpecialCheckInInstructions,
  HotelRoomTypes: [roomType(stay)],
});

/**
 * `index` counts from 0: with check-in on 2027-01-15, night 0 is the 15th and night 1 the 16th.
 * `hotelDetail` asks for as many as there are nights, so the day of departure gets no record.
 */
const night = (stay: BookedStay, index: number) => {
  // Every night gets the same amounts, because they are split evenly from the totals. As extra
  // beds and breakfasts are 0, a night's total equals its room price.
  const { price, cost } = nightly(stay);
  return {
    InDate: daysLater(stay.param.CheckInDate, index),
    RoomPrice: price,
    ExtraBedPrice: 0,
    ExtraBreakfastPrice: 0,
    TotalAmount: price,
    CurrencyID,
    VendorRebatePercentage: null,
    VendorRebateAmount: null,
    VendorRoomPrice: cost,
    VendorExtraBedPrice: 0,
    VendorExtraBreakfastPrice: 0,
    VendorTotalAmount: cost,
    VendorCurrencyID: CurrencyID,
    Effectiveness: true,
    OTVendorExpenseID: null,
    OTVendorRoomPrice: cost,
    OTVendorExtraBedPrice: 0,
    OTVendorExtraBreakfastPrice: 0,
    OTVendorTotalAmount: cost,
    OTVendorCurrencyID: CurrencyID,
  };
};

/** One room with all its nights. Guests are counted through all rooms: the first has this index. */
const hotelDetail = (stay: BookedStay, room: Room, firstIndex: number) => ({
  RoomTypeCode: stay.data.VendorRateCode,
  RoomTypeName: stay.data.RoomName,
  InternalRoomTypeCode: null,
  InternalRoomTypeName: null,
  BreakfastCode: stay.data.Breakfast.BreakfastDesc,
  BreakfastName: stay.data.Breakfast.BreakfastDesc,
  BreakfastQty: stay.data.Breakfast.Breakfast ? 1 : 0,
  DisplayPassengerName: room.map(guestName).join(),
  RoomNr: null,
  ADTQty: stay.qty.Adult,
  CHDQty: stay.qty.Children,
  DisplayOrder: 1,
  HotelSubDetails: Array.from({ length: stay.nights }, (_, index) => night(stay, index)),
  HotelPassengerDetails: room.flatMap(({ Master }, place) =>
    Master
      ? [
          {
            Action: 0,
            PassengerIndex: firstIndex + place,
            BookingTicketNr: null,
            StatusID: null,
            DisplayOrder: 0,
          },
        ]
      : [],
  ),
});

/**
 * Sums up the whole stay in one line. The totals are those of the rate, so they stay exact even
 * where the price of a part has endless decimals; 2 rooms, 3 nights and 200 each belong to a total
 * of 1200.
 */
const hotelExpense = (stay: BookedStay) => {
  const { price, cost } = nightly(stay);
  return {
    RoomTypeName: stay.data.RoomName,
    RoomQty: stay.param.RoomCount,
    DayQty: stay.nights,
    RoomPrice: price,
    ExtraBedPrice: 0,
    ExtraBreakfastPrice: 0,
    TotalAmount: stay.data.TotalAmount,
    CurrencyID,
    VendorRoomPrice: cost,
    VendorExtraBedPrice: 0,
    VendorExtraBreakfastPrice: 0,
    VendorTotalAmount: stay.data.VendorTotalAmountExchange,
    VendorCurrencyID: CurrencyID,
    DisplayOrder: 0,
  };
};

/**
 * Both go into the request to the supplier that `hotelOrder` embeds; the other fields there don't
 * read them.
 */
interface Customer {
  contact: Contact;
  /** Of the company of whoever books. */
  CorpCode: string;
}

/** All rooms of a stay. What the agency pays is in yuan, too, but in the request to the supplier. */
export function hotelOrder(terms: OrderTerms, stay: BookedStay, { contact, CorpCode }: Customer) {
  // `qty` holds the guests of one room, not of the whole stay.
  const { data: rate, rooms, qty } = stay;
  const order = productOrder(terms, {
    ProductCategoryID: Product.hotel,
    TotalAmount: rate.TotalAmount,
    cost: rate.VendorTotalAmountExchange,
  });
  // Built once because the order carries it twice: its fields spread at the top, and whole under
  // `Hotel`. The first index of a room assumes that the rooms before it are full: with 2 adults
  // and 1 child in each, they begin at 0, 3 and 6. A room with fewer guests would shift the
  // indexes after it, which `roomProblem` rules out by comparing each room with `qty`.
  const hotel = {
    PSOHotel: psoHotel(stay),
    HotelDetails: rooms.map((room, index) =>
      hotelDetail(stay, room, index * (qty.Adult + qty.Children)),
    ),
    HotelExpenses: [hotelExpense(stay)],
  };
  // Later keys win, so what follows `...order` replaces its fields of the same name. `PSOTicket`
  // therefore spreads the common ticket again before adding to it, or that would be lost. The
  // payment limit counts from this call: an order built at 10:00 has to be paid by 10:30. Without
  // a known policy the details join to an empty text, and there is no date for free cancelling.
  return {
    GDSCode: rate.Vendor,
    ...order,
    CompanyCode: bookingSettings.officeCode,
    VendorCurrencyID: CurrencyID,
    MiddleVendorCurrencyID: CurrencyID,
    TravelNatureCode: stay.isPrivate ? 'Private' : 'Public',
    ServerCacheID: bookingSettings.hotelServerCacheId,
    PriceSourceRawData: bookingRequest(stay, contact, CorpCode),
    PSOTicket: {
      ...order.PSOTicket,
      EI: rate.CancelPolicy.PolicyDetails.join('#'),
      TicketTimeLimit: rate.CancelPolicy.FreeCancelDate,
      PaymentTimeLimit: orderTime(Date.now() + PAYMENT_MINUTES * 60_000),
    },
    PSOPassengers: rooms.flat().map((_, PassengerIndex) => ({ PassengerIndex })),
    ...hotel,
    Hotel: hotel,
    PSORawData: {
      OTAgentRebates: [
        {
          DisplayType: rate.RoomName,
          Percentage: rate.GrossProfit,
          CurrencyID: String(CurrencyID),
        },
      ],
    },
  };
}
