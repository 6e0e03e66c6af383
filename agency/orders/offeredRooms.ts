import { date } from '../fields';
import { readBookingRequest, type BookingRequest } from '../hotels/bookingRequest';
import { rateRecord } from '../hotels/rateRecord';
import { currentOffer } from '../hotels/roomCheck';
import { stayOf } from '../hotels/stays';
import { refuse } from '../refusal';
import type { Product } from './submittedOrder';

const HOTEL = 2;

/** They take names in any letters. */
const ANY_LETTERS = 'QT';

const currentRate = ({ CheckInDate, CheckOutDate, RoomCount, ...chosen }: BookingRequest) => {
  const [from, until] = [date(CheckInDate, 'CheckInDate'), date(CheckOutDate, 'CheckOutDate')];
  // Any room will do: who sleeps in it was settled when it was searched.
  const guests = { Adult: 1, Children: 0, ChildrenAge: [] };
  const stay = stayOf({ CheckInDate: from, CheckOutDate: until, RoomCount, ...guests });
  const offer = currentOffer(chosen, stay) ?? refuse('该房型刚刚订满，请选择其他房型');
  return { offer, stay, ...rateRecord(offer, stay) };
};

function checkGuests({ rooms, RoomCount, people, Vendor }: BookingRequest) {
  const guests = rooms.flat();
  if (rooms.length !== RoomCount || rooms.some((room) => !room.length))
    refuse(`订单有 ${RoomCount} 间客房，请填写每间客房的入住人`);
  if (guests.length !== people) refuse(`订单有 ${people} 位入住人，名单中有 ${guests.length} 位`);
  for (const { firstName, lastName } of guests) {
    if (!firstName || !lastName) refuse('请填写每位入住人的姓名');
    if (Vendor !== ANY_LETTERS && !/^[a-z ]+$/i.test(firstName + lastName))
      refuse('入住人姓名必须为英文字母');
  }
}

const isSame = (amount: unknown, other: number) => Math.abs(Number(amount) - other) < 0.01;

/** Each room has its nights, and all of them together cost what the order does. */
function checkNights({ HotelDetails = [] }: Product, rate: ReturnType<typeof currentRate>) {
  const { nights, rooms } = rate.stay;
  if (HotelDetails.length !== rooms)
    refuse(`订单有 ${rooms} 间客房，明细有 ${HotelDetails.length} 间`);
  for (const { HotelSubDetails = [] } of HotelDetails)
    if (HotelSubDetails.map(({ InDate }) => InDate.slice(0, 10)).join() !== nights.join())
      refuse(`每间客房应有 ${nights.join('、')} 的明细`);
  const lines = HotelDetails.flatMap(({ HotelSubDetails = [] }) => HotelSubDetails);
  const sum = lines.reduce((total, line) => total + line.TotalAmount, 0);
  const cost = lines.reduce((total, line) => total + line.VendorTotalAmount, 0);
  // Each line may be rounded, before or after it is turned into yuan.
  const isNear = (amount: number, other: number) => Math.abs(amount - other) < lines.length / 20;
  if (!isNear(sum, rate.TotalAmount) || !isNear(cost, rate.VendorTotalAmountExchange))
    refuse(
      `每晚明细合计 ¥${sum}、成本 ¥${cost}，应为 ¥${rate.TotalAmount}、¥${rate.VendorTotalAmountExchange}`,
    );
}

/** Refuses rooms that the supplier does not offer like this, or could not give to anybody. */
export function checkRooms(product: Product) {
  if (product.ProductCategoryID !== HOTEL) return;
  const request = readBookingRequest(product.PriceSourceRawData ?? refuse('订单缺少酒店预订报文'));
  checkGuests(request);
  const rate = currentRate(request);
  if (!isSame(product.TotalAmount, rate.TotalAmount))
    refuse(`该房型现为 ¥${rate.TotalAmount}，与订单的 ¥${product.TotalAmount} 不符，请重新预订`);
  if (
    request.VendorCurrency !== rate.VendorCurrency ||
    !isSame(request.VendorTotalAmount, rate.VendorTotalAmount)
  )
    refuse('预订报文的供应商金额与验价结果不符');
  if (!isSame(product.VendorTotalAmount, rate.VendorTotalAmountExchange))
    refuse(`订单成本应为人民币 ¥${rate.VendorTotalAmountExchange}`);
  checkNights(product, rate);
}

/** There turns out to be no such room, when the hotel is asked for it. */
export const isLostRoom = ({ ProductCategoryID, PriceSourceRawData }: Product) =>
  ProductCategoryID === HOTEL &&
  !!PriceSourceRawData &&
  currentRate(readBookingRequest(PriceSourceRawData)).offer.room.fate === 'lost';
