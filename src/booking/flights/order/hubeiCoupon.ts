import { readCoupons } from '@/booking/common/order/coupons';
import { bookingSettings } from '@/booking/common/settings';
import type { Traveller } from '@/booking/common/travellers/travellers';
import { answerOf } from '@/net/answers';
import type { BookingUser } from '@/net/bookingUser';
import { PaymentInfo, type CashCoupon } from '@/net/services/PaymentInfo';

/** People from Hubei fly for less at home: their identity cards begin with the province's number. */
export const isFromHubei = ({ certificate }: Traveller) =>
  certificate?.type === 'ID' && /^42\d{4}/.test(certificate.number ?? '');

export const isForHubei = ({ ChcpnCode }: CashCoupon) =>
  ChcpnCode === bookingSettings.hubeiCouponPlan;

/** The booker's coupon for them: the one that he holds, or else a new one. */
export async function hubeiCoupon({ Account, OUSubTypeCode }: BookingUser) {
  const plan = { ChcpnCode: bookingSettings.hubeiCouponPlan, UserCode: Account };
  const { Flag } = await answerOf(() => PaymentInfo.checkUserCashCoupon(plan));
  const coupons = Flag === 1 ? await heldCoupons(Account) : await newCoupons(plan, OUSubTypeCode);
  const coupon = coupons.find(isForHubei);
  return coupon && { ...coupon, PlanName: '湖北籍旅客国内机票暖心回馈现金券' };
}

async function heldCoupons(BookerId: string) {
  const request = { BookerId, CcpStatus: 1 };
  const { Result } = await answerOf(() => PaymentInfo.getCcpByBookId(request));
  return readCoupons(Result?.CouponInfos);
}

async function newCoupons(plan: { ChcpnCode: string; UserCode: string }, UserTypeCode: string) {
  const reply = await answerOf(() => PaymentInfo.getCashCoupon({ ...plan, UserTypeCode }));
  return readCoupons(reply.CashCoupons);
}
