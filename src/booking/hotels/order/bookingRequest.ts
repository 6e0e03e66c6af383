/*
 * Builds the XML of a booking as one string, from the inside out: guests, rooms, then the whole
 * request. Values are escaped once, in `textOf`, which `elements` calls for each of them;
 * `wrapped` takes its content as finished XML. Nothing is sent or stored here.
 */
import type { Contact } from '@/booking/common/order/salesOrder';
import { bookingSettings } from '@/booking/common/settings';
import type { BookedStay } from './bookedStay';
import type { HotelGuest } from './guests';

const ENTITIES: Record<string, string> = {
  '&': '&amp;',
  '<': '&lt;',
  '>': '&gt;',
  '"': '&quot;',
  "'": '&apos;',
};

/** Not even as entities may these stand in XML: control characters, and halves of others. */
function isForbidden(sign: string) {
  // `Array.from` splits by code point, so a proper pair arrives as one sign above 0xffff and
  // passes; only a lone half falls into the surrogate range. Tabs and line breaks are below 0x20
  // and count too.
  const code = sign.codePointAt(0)!;
  return code < 0x20 || (code >= 0xd800 && code < 0xe000) || code === 0xfffe || code === 0xffff;
}

type Value = string | number | null | undefined;

/**
 * Goes sign by sign in a single pass, so the `&` of a new entity is not escaped again: `a<b`
 * becomes `a&lt;b`. Null gives an empty text, but 0 stays "0".
 */
const textOf = (value: Value) =>
  Array.from(String(value ?? ''), (sign) => (isForbidden(sign) ? ' ' : (ENTITIES[sign] ?? sign)))
    .join('')
    .trim();

const wrapped = (name: string, content: string) =>
  content ? `<${name}>${content}</${name}>` : `<${name}/>`;

/**
 * Elements come out in the order in which the keys are written, so moving a key changes the
 * request.
 */
const elements = (values: Record<string, Value>) =>
  Object.entries(values)
    .map(([name, value]) => wrapped(name, textOf(value)))
    .join('');

const contactOf = ({ FirstNameEn, LastNameEn, Sex }: HotelGuest, Nationality: string) =>
  ` ${wrapped(
    'HotelRoomContact',
    elements({
      FirstName: FirstNameEn,
      LastName: LastNameEn,
      Gender: Sex ? 'Male' : 'Female',
      Nationality,
    }),
  )}`;

/** What the hotel's supplier is told: who comes when, for which rate. Its parts keep their order. */
export function bookingRequest(stay: BookedStay, contact: Contact, OfficeID: string) {
  const { param, data: rate, rooms, qty, Nationality } = stay;
  const roomList = rooms.map((room) => {
    const guests = room.map((guest) => contactOf(guest, Nationality)).join('');
    return wrapped('HotelRoom', wrapped('RoomContactList', guests));
  });
  // `qty` is for each room, the request wants totals: 2 adults and 1 child in 2 rooms give 4 and
  // 2.
  const parts = [
    elements({
      CustomerUserAgent: bookingSettings.hotelOrderUserAgent,
      CustomerIpAddress: bookingSettings.hotelCustomerAddress,
      OfficeID,
      Vendor: rate.Vendor,
      VendorCityID: rate.VendorCityID,
      VendorHotelID: rate.VendorHotelID,
      VendorRateCode: rate.VendorRateCode,
      PartnerBookingID: '',
      CheckInDate: param.CheckInDate,
      CheckOutDate: param.CheckOutDate,
      Adult: qty.Adult * rooms.length,
      Children: qty.Children * rooms.length,
      ChildrenAge: '',
      RoomCount: param.RoomCount,
      GuestRemarks: '',
      ConfirmType: 'OnRequest',
      VendorCurrency: rate.VendorCurrency,
      VendorTotalAmount: rate.VendorTotalAmount,
    }),
    wrapped('RoomList', roomList.join('')),
    elements({
      ContactName: contact.ContactPerson,
      ContactPhone: contact.ContactMobile,
      ContactEmail: contact.ContactEmail,
    }),
  ];
  return wrapped('OrderBookingRequest', parts.join(''));
}
