/*
 * Checks the reward's sum and the names of the coupon states.
 */
import { rewardFor, stateName } from './reward';

const coupon = (UseStatus: number, IsRewardShares: boolean | number) => ({
  UseStatus,
  IsRewardShares,
  GetAccPhone: '137****2201',
  CcpGetDate: '2027-01-01T10:30:00',
  // The reward is the same whatever the coupon was worth.
  CcpAmounts: 50,
});

it('earns a reward for each used coupon that has not been rewarded', () => {
  // Only the first and the last count, being used and not yet rewarded: 2 × 100 = 200.
  const coupons = [coupon(2, 0), coupon(2, 1), coupon(1, 0), coupon(0, false), coupon(2, false)];
  expect(rewardFor(coupons)).toBe(200);
  expect([0, 1, 2, 3].map(stateName)).toEqual(['未使用', '使用部分', '已使用', '已使用']);
});
