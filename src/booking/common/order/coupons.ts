import { answerOf, changeOrFail } from '@/net/answers';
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

const isFor = (
  { GoodTypeCode, SubGoodCode }: CashCoupon['GoodTypes'][number],
  { goodTypeCode, subGoodCode }: Omit<Purchase, 'price'>,
) =>
  GoodTypeCode === (goodTypeCode || 'A') &&
  SubGoodCode === (subGoodCode === undefined ? undefined : String(subGoodCode));

export const canPay = (coupon: CashCoupon, { price, ...purchase }: Purchase) =>
  coupon.UseStatus === NOT_USED &&
  !isExpired(coupon) &&
  coupon.GoodTypes.some((goods) => isFor(goods, purchase) && price >= (goods.BuyStartPrice ?? 0));

/** What an order has to cost at least for a coupon that it was given. */
export const startPrice = ({ GoodTypes }: CashCoupon, purchase: Omit<Purchase, 'price'>) =>
  Math.min(
    ...GoodTypes.filter((goods) => isFor(goods, purchase)).map((one) => one.BuyStartPrice ?? 0),
  );

/** For one that has paid for an order. */
export const markUsed = ({ CcpCode }: Pick<CashCoupon, 'CcpCode'>) =>
  changeOrFail(() => PaymentInfo.updateCcpInfoStatus({ CcpCode, Status: 4 }));
