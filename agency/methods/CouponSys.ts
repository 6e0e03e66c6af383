/*
 * Checks, hands out and uses up the coupons in `data.coupons`. A coupon counts as usable while its
 * `UseStatus` is 0 and it has not expired.
 */
import { isExpired, issueCoupon } from '../data/coupons';
import { oneOf, text } from '../fields';
import { service, type Methods } from '../method';
import { refuse } from '../refusal';

export const CouponSys: Methods = {
  /** `Flag` 1: the user has a coupon of this campaign that he can still use. */
  CheckUserCashCoupon: service({ ChcpnCode: text, UserCode: text }, (args, { data }) => ({
    Flag: data.coupons.some(
      (one) =>
        one.ChcpnCode === args.ChcpnCode &&
        one.UserCode === args.UserCode &&
        one.UseStatus === 0 &&
        !isExpired(one),
    )
      ? 1
      : 0,
  })),

  CashCouponGet: service(
    { ChcpnCode: text, UserCode: text, UserTypeCode: text },
    ({ ChcpnCode, UserCode }, { data }) => {
      // No coupon to hand out is a refusal here, not an empty list.
      const coupon = issueCoupon(data.coupons, ChcpnCode, UserCode);
      return coupon
        ? { CashCoupons: [{ ...coupon, IsExpiration: false }] }
        : refuse('没有可以领取的现金券');
    },
  ),

  /** `Status` 4: it paid for an order. */
  CcpInfoStatusUpdate: service({ CcpCode: text, Status: oneOf(4) }, (args, { data }) => {
    const coupon =
      data.coupons.find(({ CcpCode }) => CcpCode === args.CcpCode) ?? refuse('现金券不存在');
    // The request says 4, but 2 is stored. As that is not 0, `CheckUserCashCoupon` stops counting
    // the coupon.
    coupon.UseStatus = 2;
  }),
};
