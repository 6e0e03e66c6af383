/*
 * Reads a user's cash coupons from the server and judges what they are good for. `fetchCoupons`
 * passes the reply through `readCoupons`, so the tests below work on a fixed shape and need not
 * guard against missing fields.
 */
import { answerOf } from '@/net/answers';
import { PaymentInfo, type CashCoupon } from '@/net/services/PaymentInfo';
import {
  amount,
  code,
  listOrNone,
  number,
  or,
  record,
  textOrNumber,
  word,
  yes,
} from '@/net/shapes';

const NOT_USED = 0;
const USED = 2;
/**
 * Equal to neither of the other two: a coupon of unknown status cannot pay, yet does not count as
 * used.
 */
const UNKNOWN = -1;

/** What the server has written, brought into its shape. */
export const readCoupons = listOrNone(
  record({
    CcpCode: textOrNumber,
    CcpAmounts: amount,
    PlanName: word,
    PlanDescription: word,
    CcpGetDate: word,
    ExpirationDate: word,
    UseStatus: or(number, UNKNOWN),
    IsExpiration: yes,
    GoodTypes: listOrNone(
      record({ GoodTypeCode: textOrNumber }, { SubGoodCode: textOrNumber, BuyStartPrice: number }),
    ),
    ChcpnCode: code,
    UseShareCode: code,
  }),
);

export async function fetchCoupons(BookerId: string, signal?: AbortSignal): Promise<CashCoupon[]> {
  const reply = await answerOf(() => PaymentInfo.getCcpByBookId({ BookerId }, signal));
  return readCoupons(reply.Result?.CouponInfos);
}

/** What a coupon is to pay for. */
export interface Purchase {
  /** The kind of goods; flights unless it is given. */
  goodTypeCode?: string;
  /** 8 flights at home, 9 abroad, 0 hotels. */
  subGoodCode?: number | string;
  /** Before any coupon. */
  price: number;
}

export const isUsed = ({ UseStatus }: CashCoupon) => UseStatus === USED;
export const isExpired = ({ IsExpiration }: CashCoupon) => IsExpiration;

/**
 * One and the same goods entry must fit in kind, code and price. A hotel's code 0 is compared as
 * "0", while a purchase without a code fits just entries that have none. The least price is
 * included: with 300 set, 300 passes and 299.99 does not.
 */
export const canPay = (coupon: CashCoupon, { goodTypeCode, subGoodCode, price }: Purchase) =>
  coupon.UseStatus === NOT_USED &&
  !isExpired(coupon) &&
  coupon.GoodTypes.some(
    (goods) =>
      goods.GoodTypeCode === (goodTypeCode || 'A') &&
      goods.SubGoodCode === (subGoodCode === undefined ? undefined : String(subGoodCode)) &&
      price >= (goods.BuyStartPrice ?? 0),
  );
