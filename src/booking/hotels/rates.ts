import {
  amount,
  code,
  listOrNone,
  number,
  or,
  record,
  text,
  textOrNumber,
  word,
  yes,
  type Shaped,
} from '@/net/shapes';
import { readBreach } from './hotels';

const breakfast = record({
  /** It is included. */
  Breakfast: yes,
  BreakfastDesc: word,
});

const cancelPolicy = record(
  {
    Cancelable: yes,
    /** 免费取消至入住当天 18:00 */
    PolicyIntro: word,
    PolicyDetails: listOrNone(text),
  },
  /** By the hotel's clock. */
  { FreeCancelDate: text },
);

/**
 * What a room costs at one supplier, and on which terms. Amounts are in yuan, but for the supplier's own:
 * `VendorTotalAmount`, `VendorAveragePrice` and `VendorTax`, which `…Exchange` has in yuan, too.
 */
export const readRate = record({
  Vendor: text,
  VendorCityID: code,
  VendorHotelID: code,
  VendorRateCode: textOrNumber,
  VendorCurrency: word,
  RoomName: text,
  /** HTML, as are the instructions below. */
  RoomDescription: word,
  /** Whole addresses. */
  ImageList: listOrNone(text),
  /** Of one room for a night, with its taxes. */
  AveragePrice: number,
  /** Of the whole stay: all rooms and nights. */
  TotalAmount: number,
  VendorTotalAmount: amount,
  VendorTotalAmountExchange: amount,
  VendorAveragePrice: amount,
  VendorAveragePriceExchange: amount,
  VendorTax: amount,
  VendorTaxExchange: amount,
  VendorTaxDetail: listOrNone(text),
  /** What the agency keeps, in percent. */
  GrossProfit: amount,
  Breakfast: or(breakfast, { Breakfast: false, BreakfastDesc: '' }),
  CancelPolicy: or(cancelPolicy, {
    Cancelable: false,
    PolicyIntro: '',
    PolicyDetails: [],
  }),
  CheckInInstructions: word,
  SpecialCheckInInstructions: word,
  IsPolicyViolated: yes,
  PolicyViolations: listOrNone(readBreach),
});
export type HotelRate = Shaped<typeof readRate>;
