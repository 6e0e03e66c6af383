/*
 * Turns the XML that an order carries into a typed booking. The tree from `readXml` is checked
 * level by level, from the root through rooms and contact lists down to guests, and an unexpected
 * child name is refused. Values are looked up only once the names around them have been compared.
 */
import { readXml, type Element } from '../gateways/readXml';
import { refuse } from '../refusal';

/** What the hotel's supplier reads of an order, in this order. */
const parts =
  `CustomerUserAgent CustomerIpAddress OfficeID Vendor VendorCityID VendorHotelID VendorRateCode
PartnerBookingID CheckInDate CheckOutDate Adult Children ChildrenAge RoomCount GuestRemarks ConfirmType
VendorCurrency VendorTotalAmount RoomList ContactName ContactPhone ContactEmail`.split(/\s/);

const guestParts = ['FirstName', 'LastName', 'Gender', 'Nationality'];

/**
 * Comparing the joined names rules out missing, surplus, repeated and misplaced children at once,
 * so the returned lookup finds a text for each listed name.
 */
function valuesOf({ name, children }: Element, names: string[]) {
  if (children.map((one) => one.name).join() !== names.join())
    refuse(`${name} 应依次包含 ${names.join('、')}`);
  const texts = new Map(children.map((one) => [one.name, one.text]));
  return (part: string) => texts.get(part)!;
}

/** The elements of one name in an element that holds nothing else. */
function listIn({ name, children }: Element, item: string) {
  // An element without children passes and gives an empty list.
  if (children.some((one) => one.name !== item)) refuse(`${name} 应只包含 ${item}`);
  return children;
}

function readGuest(contact: Element) {
  const value = valuesOf(contact, guestParts);
  if (!['Male', 'Female'].includes(value('Gender'))) refuse('入住人的 Gender 应为 Male 或 Female');
  return { firstName: value('FirstName').trim(), lastName: value('LastName').trim() };
}

/** Reads the request that an order carries for the supplier of its rooms. */
export function readBookingRequest(source: string) {
  const request = readXml(source);
  if (request.name !== 'OrderBookingRequest') refuse('酒店预订报文应为 OrderBookingRequest');
  const value = valuesOf(request, parts);
  // The position in `parts` is also the child's position, as `valuesOf` has just compared the
  // order.
  const rooms = listIn(request.children[parts.indexOf('RoomList')]!, 'HotelRoom');
  return {
    Vendor: value('Vendor'),
    HotelID: value('VendorHotelID').slice(value('Vendor').length),
    VendorRateCode: value('VendorRateCode'),
    VendorCurrency: value('VendorCurrency'),
    VendorTotalAmount: Number(value('VendorTotalAmount')),
    CheckInDate: value('CheckInDate'),
    CheckOutDate: value('CheckOutDate'),
    RoomCount: Number(value('RoomCount')),
    /** In all rooms together. */
    people: Number(value('Adult')) + Number(value('Children')),
    rooms: rooms.map((room) =>
      listIn(room, 'RoomContactList').flatMap((guests) =>
        listIn(guests, 'HotelRoomContact').map(readGuest),
      ),
    ),
  };
}
/**
 * `rooms` holds one list of guests for each room. `HotelID` lacks the vendor's prefix: Vendor `AB`
 * with VendorHotelID `AB10001` gives `10001`.
 */
export type BookingRequest = ReturnType<typeof readBookingRequest>;
