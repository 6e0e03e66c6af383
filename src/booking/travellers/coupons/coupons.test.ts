/*
 * Checks which purchases a coupon can pay for and how activation behaves when answers get lost or
 * refused. The first part is a table run through `readCoupons` and `canPay`, without a server. The
 * rest drives `Activation` against the test agency, whose faults are switched on and off between
 * calls.
 */
import { settings } from '@/settings';
import { agencyFor } from '../../../../agency/testing';
import { Activation } from './Activation';
import { canPay, readCoupons, type Purchase } from '@/booking/common/order/coupons';

const agency = agencyFor(settings);

const flights = { GoodTypeCode: 'A', SubGoodCode: '8' };
/**
 * The base of the cases: their fields are spread over it, so a case names just what differs.
 */
const unused = { CcpCode: '1', UseStatus: 0, GoodTypes: [flights] };
const flight: Purchase = { subGoodCode: 8, price: 300 };
const hotel: Purchase = { goodTypeCode: 'H', subGoodCode: 0, price: 300 };
/**
 * Keeps the flights entry in front, so a hotel has to be found among several kinds of goods.
 */
const forHotels = (goods: object) => ({ GoodTypes: [flights, { GoodTypeCode: 'H', ...goods }] });

test.each<[string, object, Purchase, boolean]>([
  ['flights at home', {}, flight, true],
  ['flights abroad', {}, { ...flight, subGoodCode: 9 }, false],
  ['its least price', { GoodTypes: [{ ...flights, BuyStartPrice: 300 }] }, flight, true],
  [
    'less than that',
    { GoodTypes: [{ ...flights, BuyStartPrice: 300 }] },
    { ...flight, price: 299.99 },
    false,
  ],
  ['a hotel, by the code 0', forHotels({ SubGoodCode: 0 }), hotel, true],
  ['a hotel, without a code', forHotels({}), hotel, false],
  ['anything once it is used', { UseStatus: 2 }, flight, false],
  ['anything once it is used in part', { UseStatus: 1 }, flight, false],
  ['anything while nobody knows', { UseStatus: undefined }, flight, false],
  ['anything after its last day', { IsExpiration: true }, flight, false],
])('whether a coupon pays for %s', (_, fields, purchase, expected) => {
  // Goes through the reader, as a server's reply would, so a missing `UseStatus` is tested with
  // its default in place.
  const [coupon] = readCoupons([{ ...unused, ...fields }]);
  expect(canPay(coupon!, purchase)).toBe(expected);
});

const owner = { Account: '500004', PersonName: '周雨桐' };

test('a coupon that was activated unheard shows as soon as anybody can tell', async () => {
  const activation = new Activation(owner);
  // The server takes the coupon but its answer is lost, once. The run must then find the coupon in
  // the owner's list.
  await agency.control.fault('Payment.RechargeCoupon', { kind: 'answerLost', times: 1 });
  expect(await activation.run('8800000001')).toContainEqual(
    expect.objectContaining({ CcpCode: '8800000001' }),
  );

  // The coupon was taken, only the list can't be had: the next try is refused, and shows it all the same.
  await agency.control.fault('Payment.CcpByBookIdGet', { kind: 'refuse', Msg: '系统维护中' });
  // Set without `times`, this fault lasts until `clearFaults`.
  await expect(activation.run('8800000002')).rejects.toThrow('系统维护中');
  await agency.control.clearFaults();
  // The same `activation` has to be used, since it remembers the first try.
  expect(await activation.run('8800000002')).toHaveLength(3);
});

test('a coupon that somebody else has stays his', async () => {
  // The owner's own list does not hold this number, so the refusal has to come through.
  const other = new Activation({ Account: '500001', PersonName: '陈立群' });
  await other.run('8800000003');
  await expect(new Activation(owner).run('8800000003')).rejects.toThrow('该现金券已被激活');
});
