import { amount, anyOf, code, flag, listOrNone, number, or, record, word } from '@/net/shapes';

/** Whatever a server may write in their place. */
export const readRewards = listOrNone(
  record({
    GetAccPhone: code,
    CcpGetDate: word,
    UseStatus: amount,
    CcpAmounts: amount,
    IsRewardShares: or(anyOf(flag, number), false),
  }),
);
export type Reward = ReturnType<typeof readRewards>[number];

const USED = 2;
const REWARD = 100;

/** In yuan: the same for everybody whom the employee brought and who has used his coupon. */
export const rewardFor = (coupons: readonly Pick<Reward, 'UseStatus' | 'IsRewardShares'>[]) =>
  REWARD *
  coupons.filter(({ UseStatus, IsRewardShares }) => UseStatus === USED && !IsRewardShares).length;

export const stateName = (status: number) => ['未使用', '使用部分'][status] ?? '已使用';
