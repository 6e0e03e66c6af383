import type { ShareCashCoupon } from '@/net/services/PaymentInfo';

const USED = 2;
const REWARD = 100;

/** In yuan: the same for everybody whom the employee brought and who has used his coupon. */
export const rewardFor = (coupons: ShareCashCoupon[]) =>
  REWARD *
  coupons.filter(({ UseStatus, IsRewardShares }) => UseStatus === USED && !IsRewardShares).length;

export const stateName = (status: number) => ['未使用', '使用部分'][status] ?? '已使用';
