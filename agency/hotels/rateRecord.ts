/*
 * Turns an offer and a stay into the record of a rate, with the price to the customer, the
 * supplier's part of it, breakfast and the terms of cancelling. The total for all nights and rooms
 * comes first; costs takes the profit off it and converts the rest into the currency that
 * currencyOf picks. What breaks the policy is spread in last.
 */
import type { City } from '../data/cities';
import { isoTime } from '../dates';
import { demoSettings } from '../settings';
import { breachesOf, type hotelPolicy } from './breaches';
import { roomPictures } from './gallery';
import { suppliers, type Offer } from './rates';
import type { Stay } from './stays';

/** The agency's part of a price, in percent, and that of the taxes in what is left. */
const PROFIT = 6;
/**
 * A fraction, while PROFIT is in whole percent and is divided by 100 before use.
 */
const TAXES = 0.08;

const cents = (amount: number) => Math.round(amount * 100) / 100;

/** Breakfasts are for the adults of a room. */
const breakfast = (isIncluded: boolean, { adults }: Stay) => ({
  Breakfast: isIncluded,
  BreakfastDesc: isIncluded ? `含${adults}份早餐` : '不含早餐',
});

/**
 * Only the first night counts: cancelling is free until 18:00 on that day, whatever the length of
 * the stay.
 */
function cancelPolicy(isCancelable: boolean, { nights: [first] }: Stay) {
  if (!isCancelable)
    return {
      Cancelable: false,
      PolicyIntro: '不可取消或更改',
      PolicyDetails: ['预订后不可取消或更改', '未入住不退款'],
      FreeCancelDate: null,
    };
  const until = isoTime(`${first}T18:00:00`);
  return {
    Cancelable: true,
    PolicyIntro: '免费取消至入住当天 18:00',
    PolicyDetails: [`${until.slice(0, 16).replace('T', ' ')} 前可免费取消`, '之后取消收取首晚房费'],
    FreeCancelDate: until,
  };
}

const yuan = ['CNY', 1] as const;

/** What the supplier gets, in his currency and in yuan. */
function costs(total: number, [VendorCurrency, worth]: readonly [string, number], parts: number) {
  // The rounded amount is converted back, so the yuan may differ by some cents: of 3920 yuan
  // 3684.8 remain, at 7.1 that is 518.99, and back in yuan 3684.83.
  const VendorTotalAmount = cents((total * (1 - PROFIT / 100)) / worth);
  const VendorTax = cents(VendorTotalAmount * TAXES);
  // For one room and one night, rounded by itself: 518.99 over four parts is 129.75, and four
  // times that is 519.
  const VendorAveragePrice = cents(VendorTotalAmount / parts);
  return {
    VendorCurrency,
    VendorTotalAmount,
    VendorTotalAmountExchange: cents(VendorTotalAmount * worth),
    VendorAveragePrice,
    VendorAveragePriceExchange: cents(VendorAveragePrice * worth),
    VendorTax,
    VendorTaxExchange: cents(VendorTax * worth),
  };
}

/**
 * In China everybody is paid in yuan; elsewhere the supplier's own currency counts.
 */
const currencyOf = ({ CountryCode }: City, { supplier }: Offer) =>
  CountryCode === 'CN' ? yuan : suppliers[supplier];

export const totalOf = ({ price }: Offer, { nights, rooms }: Stay) => price * nights.length * rooms;

/** An offer as the servers tell it. */
export function rateRecord(offer: Offer, stay: Stay, policy: ReturnType<typeof hotelPolicy> = {}) {
  // The room code and the terms code, joined by a hyphen, make the VendorRateCode by which
  // currentOffer finds the offer again, so both places must build it alike.
  const { hotel, room, terms, supplier, price } = offer;
  const { city, index, looks } = hotel.house;
  const total = totalOf(offer, stay);
  return {
    Vendor: supplier,
    VendorCityID: `${supplier}-${city.Code}`,
    VendorHotelID: `${supplier}${hotel.HotelID}`,
    VendorRateCode: `${room.code}-${terms.code}`,
    RoomName: room.name,
    RoomDescription: `<p>${room.size} 平方米，${room.beds}，最多入住 ${room.sleeps} 位成人。</p><ul><li>免费无线网络</li><li>独立卫生间，24 小时热水</li></ul>`,
    ImageList: roomPictures(looks, index, room.picture).map(
      (name) => `${demoSettings().hotelPictureUrl}/${name}`,
    ),
    AveragePrice: price,
    TotalAmount: total,
    ...costs(total, currencyOf(city, offer), stay.nights.length * stay.rooms),
    VendorTaxDetail: [
      '税费和服务费已含在房价中',
      ...(city.IsInternal ? [] : ['城市税如需另付，由酒店在前台收取']),
    ],
    GrossProfit: PROFIT,
    Breakfast: breakfast(terms.hasBreakfast, stay),
    CancelPolicy: cancelPolicy(terms.isCancelable, stay),
    CheckInInstructions:
      '<p>入住时间 14:00 以后，退房时间 12:00 以前。</p><p>请所有入住人携带有效证件。</p>',
    SpecialCheckInInstructions:
      supplier === 'EAN' ? '<p>前台 24 小时有人值守；晚于 22:00 抵达请提前告知。</p>' : '',
    ...breachesOf(policy, hotel, price),
  };
}
