/*
 * Builds the hotel part of a demo order from a catalogue hotel, so that its name, address and
 * price agree with the catalogue.
 */
import { findCity } from '../data/cities';
import { day } from '../dates';
import { hotelsOf } from './catalogue';

/** A room for each traveller. */
export function stay(
  city: string,
  house: number,
  [from, nights]: [days: number, nights: number],
  travellers: number[],
) {
  // `house` counts from 0 in the city's list; the city must be known and the position within that
  // list.
  const hotel = hotelsOf(findCity(city)!)[house]!;
  const room = { RoomTypeName: '高级大床房', BreakfastName: '含双早' };
  const price = { RoomPrice: hotel.Price, RoomQty: travellers.length, DayQty: nights };
  // Three travellers for two nights at 980 come to 5880.
  const TotalAmount = hotel.Price * nights * travellers.length;
  return {
    ProductCategoryID: 2,
    TotalAmount,
    PSOPassengers: travellers.map((PassengerIndex) => ({ PassengerIndex })),
    PSOHotel: {
      HotelCName: hotel.HotelName,
      HotelEName: hotel.HotelEName,
      HotelAddress: hotel.Address,
      HotelTel: hotel.Tel,
      CheckInDate: day(from),
      CheckOutDate: day(from + nights),
      HotelRoomTypes: [{ ...room, ...price }],
    },
    HotelDetails: travellers.map(() => room),
    HotelExpenses: [{ ...price, TotalAmount }],
  };
}
