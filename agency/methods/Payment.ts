/*
 * Tells what a company's accounts and a user's coupons are worth, and lets a user claim a coupon.
 * Coupons stay in data.coupons, and their UserCode says whose they are; as long as it is empty,
 * nobody has claimed them. RechargeCoupon fills it in, after which CcpByBookIdGet finds the coupon
 * under that user.
 */
import { isExpired, type Coupon } from '../data/coupons';
import { oneOf, optional, text, whole } from '../fields';
import { rest, type Methods } from '../method';

/**
 * Expiry is worked out anew for each answer and added to a copy, so the stored coupon carries no
 * flag that could go stale.
 */
const couponInfo = (coupon: Coupon) => ({ ...coupon, IsExpiration: isExpired(coupon) });

/**
 * In CouponByCondition, a coupon without a UseShareCode never counts as earned, even if the
 * ShareCode asked for is empty as well. Phone numbers of invited people go out with their fourth
 * to seventh digits hidden: 12345678901 becomes 123****8901. The code of the inviter is dropped.
 */
export const Payment: Methods = {
  /** A company has two accounts: 1 its deposit, 2 the quota of what it pays by the month. */
  LedgerAccountCashGet: rest(
    { OwnerTypeID: oneOf(1), OwnerCode: text },
    ({ OwnerCode }, { data }) => {
      // A company without a ledger gets an empty list of accounts, not a refusal.
      const ledger = data.ledgers.find(({ CompanyCode }) => CompanyCode === OwnerCode);
      return {
        LedgerAccountCashs: ledger
          ? [
              { AccountTypeID: 1, DepositAmount: ledger.deposit, AvailableBalance: ledger.deposit },
              { AccountTypeID: 2, DepositAmount: 0, AvailableBalance: ledger.quota },
            ]
          : [],
      };
    },
  ),

  /** What somebody earned by invitations, and what those received whom he invited. */
  CouponByCondition: rest({ UserCode: text, ShareCode: text }, (args, { data }) => ({
    RebateCashCoupons: data.coupons
      .filter(
        ({ UserCode, UseShareCode }) =>
          UserCode === args.UserCode && UseShareCode && UseShareCode === args.ShareCode,
      )
      .map(couponInfo),
    ShareCashCoupons: data.invitationCoupons
      .filter(({ ShareCode }) => ShareCode === args.ShareCode)
      .map(({ phone, ShareCode: _inviter, ...one }) => ({
        ...one,
        GetAccPhone: phone.replace(/^(...)..../, '$1****'),
      })),
  })),

  /** `CcpStatus` 1 asks only for coupons that can still be used. */
  CcpByBookIdGet: rest(
    { BookerId: text, CcpStatus: optional(whole) },
    ({ BookerId, CcpStatus }, { data }) => ({
      CouponInfos: data.coupons
        .filter(({ UserCode }) => UserCode === BookerId)
        .map(couponInfo)
        .filter((one) => CcpStatus !== 1 || (one.UseStatus === 0 && !one.IsExpiration)),
    }),
  ),

  /** Gives somebody the coupon whose number he types. */
  RechargeCoupon: rest(
    {
      OwnerTypeID: oneOf(2),
      OwnerCode: text,
      CashCouponNr: text,
      CashCouponPassword: text,
      CustomerCode: text,
      CustomerName: optional(text),
    },
    ({ OwnerCode, CashCouponNr, CashCouponPassword }, { data }) => {
      const coupon = data.coupons.find(({ CcpCode }) => CcpCode === CashCouponNr);
      // Here a failure is an ordinary answer with ReturnCode 0 and a message, so callers must look
      // at ReturnCode; 1 means that the coupon is claimed.
      const no = (ReturnMsg: string) => ({ ReturnCode: 0, ReturnMsg });
      if (!coupon || CashCouponPassword !== CashCouponNr) return no('券号不正确，请核对后重试');
      // Whoever claims a coupon first keeps it; even its owner cannot claim it again. As this is
      // tested before expiry, a coupon that is both claimed and expired is reported as claimed.
      if (coupon.UserCode) return no('该现金券已被激活');
      if (isExpired(coupon)) return no('该现金券已过期');
      // Changes the coupon in data.coupons itself, so the next query already sees its owner.
      coupon.UserCode = OwnerCode;
      return { ReturnCode: 1, ReturnMsg: '激活成功' };
    },
  ),
};
