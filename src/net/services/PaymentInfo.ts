import { restCall, serviceCall } from '../facade';

/** A cash coupon that somebody holds. */
export interface CashCoupon {
  /** Its number, which is also the code that activates it. */
  CcpCode: string;
  /** Its value in yuan. */
  CcpAmounts: number;
  PlanName: string;
  PlanDescription: string;
  /** The first and the last day on which it may be used. */
  CcpGetDate: string;
  ExpirationDate: string;
  /** 0 not used, 1 partly used, 2 used. */
  UseStatus: number;
  IsExpiration: boolean;
  /** What it may pay for, and from which price on. */
  GoodTypes: { GoodTypeCode: string; SubGoodCode?: string | number; BuyStartPrice?: number }[];
  /** The plan that it was issued under. */
  ChcpnCode: string;
  UseShareCode: string;
}

/** A coupon that somebody received who was invited. */
export interface ShareCashCoupon {
  GetAccPhone: string;
  CcpGetDate: string;
  UseStatus: number;
  CcpAmounts: number;
  /** Only coupons without this flag earn whoever sent the invitation a reward. */
  IsRewardShares: boolean | number;
}

/** A company's money with the agency: 1 its deposit, 2 the quota that it may still use. */
export interface LedgerAccountCash {
  AccountTypeID: number;
  DepositAmount: number;
  AvailableBalance: number;
}

interface RechargeRequest {
  OwnerTypeID: 2;
  OwnerCode: string;
  CashCouponNr: string;
  CashCouponPassword: string;
  CustomerCode: string;
  CustomerName: string;
}

/** What companies have on account, and cash coupons. */
export class PaymentInfo {
  static getLedgerAccountCash = restCall<
    { LedgerAccountCashs: LedgerAccountCash[] },
    { OwnerTypeID: 1; OwnerCode: string }
  >('Payment.LedgerAccountCashGet');
  static getCouponByCondition = restCall<
    { RebateCashCoupons: CashCoupon[]; ShareCashCoupons: ShareCashCoupon[] },
    { UserCode: string; ShareCode: string }
  >('Payment.CouponByCondition');
  static getCcpByBookId = restCall<
    { CouponInfos: CashCoupon[] },
    { BookerId: string; CcpStatus?: number }
  >('Payment.CcpByBookIdGet');
  /** `ReturnCode` 1: the coupon is now its owner's. */
  static rechargeCoupon = restCall<{ ReturnCode: number; ReturnMsg: string }, RechargeRequest>(
    'Payment.RechargeCoupon',
  );
  /** Issues a coupon of a plan. */
  static getCashCoupon = serviceCall<
    { CashCoupons?: CashCoupon[] },
    { ChcpnCode: string; UserCode: string; UserTypeCode: string }
  >('CouponSys.CashCouponGet');
  /** `Flag` 1: the user holds a coupon of the plan. */
  static checkUserCashCoupon = serviceCall<
    { Flag?: number },
    { ChcpnCode: string; UserCode: string }
  >('CouponSys.CheckUserCashCoupon');
  /** `Status` 4 marks a coupon as used. */
  static updateCcpInfoStatus = serviceCall<unknown, { CcpCode: string; Status: number }>(
    'CouponSys.CcpInfoStatusUpdate',
  );
}
