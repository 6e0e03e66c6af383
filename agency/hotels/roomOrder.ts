/*
 * Builds an order of rooms for tests by going the way of a customer. An offer is found by the name
 * of its room, asked for again with currentOffer as when somebody wants it, and turned into a rate
 * record whose amounts fill the order. The request to the supplier is written as XML and travels
 * as a string inside the order.
 */
import { day } from '../dates';
import { findHotel } from './catalogue';
import { rateRecord } from './rateRecord';
import { offersOf } from './rates';
import { currentOffer } from './roomCheck';
import { stayOf } from './stays';

/** Who sleeps in a room, as given and family names. */
type Guests = [firstName: string, lastName: string][];

/**
 * The content goes in as it stands, so the result of one call can be the content of another.
 */
const element = (name: string, content: string | number) => `<${name}>${content}</${name}>`;

const contact = ([firstName, lastName]: Guests[number]) =>
  ` <HotelRoomContact>${element('FirstName', firstName)}${element('LastName', lastName)}${element('Gender', 'Male')}${element('Nationality', 'CN')}</HotelRoomContact>`;

/** The order of rooms of one kind for two nights, as the app sends it. */
export function roomOrder(HotelID: string, roomName: string, rooms: Guests[]) {
  // Two nights; DayQty below repeats this number and must change with it.
  const [CheckInDate, CheckOutDate] = [day(20), day(22)];
  const guests = { RoomCount: rooms.length, Adult: 1, Children: 0, ChildrenAge: [] };
  const stay = stayOf({ CheckInDate, CheckOutDate, ...guests });
  const hotel = findHotel(HotelID);
  // The first match has the first terms in the table, without breakfast and not to be cancelled. A
  // full hotel or an unknown room name finds nothing, and the destructuring throws.
  const { supplier, room, terms } = offersOf(hotel, stay).find(
    (one) => one.room.name === roomName,
  )!;
  const chosen = { HotelID, Vendor: supplier, VendorRateCode: `${room.code}-${terms.code}` };
  // A room that is gone gives undefined here and makes rateRecord throw, while a dearer one is
  // ordered at its raised price.
  const rate = rateRecord(currentOffer(chosen, stay)!, stay);
  const price = { RoomPrice: rate.AveragePrice, RoomQty: rooms.length, DayQty: 2 };
  // The order of these keys becomes the order of the XML elements.
  const request = {
    CustomerUserAgent: 'App',
    CustomerIpAddress: '127.0.0.1',
    OfficeID: '49',
    Vendor: rate.Vendor,
    VendorCityID: rate.VendorCityID,
    VendorHotelID: rate.VendorHotelID,
    VendorRateCode: rate.VendorRateCode,
    PartnerBookingID: '',
    CheckInDate,
    CheckOutDate,
    Adult: rooms.flat().length,
    Children: 0,
    ChildrenAge: '',
    RoomCount: rooms.length,
    GuestRemarks: '',
    ConfirmType: 'OnRequest',
    VendorCurrency: rate.VendorCurrency,
    VendorTotalAmount: rate.VendorTotalAmount,
    RoomList: rooms
      .map((one) => element('HotelRoom', element('RoomContactList', one.map(contact).join(''))))
      .join(''),
    ContactName: 'LEI/LI',
    ContactPhone: '13900000001',
    ContactEmail: 'lei@example.com',
  };
  // Amounts in the order are in yuan, so VendorTotalAmount is the exchanged one here, while the
  // request above has it in the supplier's currency.
  return {
    ProductCategoryID: 2,
    TotalAmount: rate.TotalAmount,
    VendorTotalAmount: rate.VendorTotalAmountExchange,
    PSOHotel: {
      HotelCName: hotel.HotelName,
      CheckInDate,
      CheckOutDate,
      HotelRoomTypes: [{ RoomTypeName: roomName, ...price }],
    },
    HotelDetails: rooms.map((one) => ({
      RoomTypeName: roomName,
      DisplayPassengerName: one.map((names) => names.join('/')).join(),
      HotelSubDetails: stay.nights.map((InDate) => ({
        InDate,
        TotalAmount: rate.AveragePrice,
        VendorTotalAmount: rate.VendorAveragePriceExchange,
      })),
    })),
    HotelExpenses: [{ ...price, TotalAmount: rate.TotalAmount }],
    PriceSourceRawData: element(
      'OrderBookingRequest',
      Object.entries(request)
        .map(([name, value]) => element(name, value))
        .join(''),
    ),
  };
}
