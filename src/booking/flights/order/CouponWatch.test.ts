/*
 * Starts the watch on real order stores and checks when a coupon comes, stays or goes, and which
 * toast says so. Services of the test agency answer the requests and can be slowed down. Each test
 * ends its watch with `stop`, or the reactions would go on.
 */
import { numberOf, passengers, read } from '@/booking/common/order/testing';
import { toasts } from '@/components/toasts';
import type { CashCoupon } from '@/net/services/PaymentInfo';
import { settings } from '@/settings';
import { agencyFor } from '../../../../agency/testing';
import { journey, orderOf, until } from './testing';

const agency = agencyFor(settings);

/** With an identity card from Hubei. */
async function fromHubei() {
  // The person stays the same and just the certificate differs, so exchanging one for the other
  // leaves the list of `PersonCode` alone and doesn't trigger `askAgain`.
  const [one] = await passengers('韩伟');
  const card = { ...one!.defaultCertificate!, Number: '420102199001012345' };
  return { ...one!, defaultCertificate: card };
}

test('people from Hubei get their coupon, which goes when none of them travels any more', async () => {
  const store = orderOf(await journey());
  const stop = store.start();
  store.edit({ passengers: [await fromHubei()] });
  await until(() => !!store.couponInfo);
  expect(store.couponInfo).toMatchObject({ CcpAmounts: 50, PlanName: /湖北籍旅客/ });
  // The reaction to `problem` runs within this edit, so there is nothing to wait for.
  store.edit({ passengers: await passengers('韩伟') });
  expect(store.couponInfo).toBeUndefined();

  const coupon = { CcpCode: '1', CcpAmounts: 30, ChcpnCode: '' };
  // A coupon is dropped below its start price, not at it: equal to the price it stays, and one
  // flight less makes the order too cheap.
  const BuyStartPrice = store.couponPrice;
  const GoodTypes = [{ GoodTypeCode: 'A', SubGoodCode: '8', BuyStartPrice }];
  store.edit({ couponInfo: { ...coupon, GoodTypes } as CashCoupon });
  expect(store.couponInfo).toBeDefined();
  store.edit({ selectedFlights: store.selectedFlights.slice(1) });
  expect(store.couponInfo).toBeUndefined();
  expect(toasts()).toEqual([
    '没有湖北籍旅客同行，已取消使用现金券',
    '订单金额未达到使用条件，已取消使用现金券',
  ]);
  stop();
});

test('with other passengers a coupon is chosen again; a corrected certificate changes nothing', async () => {
  const store = orderOf(await journey());
  const stop = store.start();
  const [traveller, other] = await passengers('韩伟', '邓芳');
  store.edit({ passengers: [traveller!] });
  const GoodTypes = [{ GoodTypeCode: 'A', SubGoodCode: '8' }];
  store.edit({ couponInfo: { CcpCode: '1', CcpAmounts: 30, GoodTypes } as CashCoupon });
  store.updateTraveller(traveller!, { ...traveller!.defaultCertificate!, Number: 'E1' });
  expect(store.couponInfo).toBeDefined();
  store.edit({ passengers: [traveller!, other!] });
  expect(store.couponInfo).toBeUndefined();
  expect(toasts().at(-1)).toBe('旅客有变化，请重新选择现金券');
  stop();
});

test('a coupon that is found late changes nothing about an order that is on its way', async () => {
  const store = orderOf(await journey());
  // The coupon arrives after 50 while the order takes 300, so it is found during sending. The
  // watch then waits for `submitting` to end, sees `isPlaced` and leaves the order as it is.
  await agency.control.fault('CouponSys.CheckUserCashCoupon', { delay: 50 });
  await agency.control.fault('Ormida.Order.SalesOrderAddAutoFlow', { delay: 300 });
  store.edit({ passengers: [await fromHubei()] });
  // Starting after the passengers are set makes the watch ask for the coupon at once, ahead of
  // `submit`.
  const stop = store.start();
  const price = store.getTotalPrice;
  const order = await read(numberOf(await store.submit()));
  expect([order.TotalAmount, store.getTotalPrice, store.couponInfo]).toEqual([
    price,
    price,
    undefined,
  ]);
  stop();
});
