/*
 * Follows a train order from the form to what is sent: sums, seats, the problems reported
 * beforehand, and the codes for payment. Each test builds a store with orderOf from a chosen
 * class, changes it as the form would, and then looks at the store or at the order. The first
 * reads its order back after submitting; the last catches the call that would send it.
 */
import type { InsuranceSelection } from '@/booking/common/order/addOns';
import { numberOf, passengers, read } from '@/booking/common/order/testing';
import { daysLater } from '@/i18n/times';
import { OrderInfo } from '@/net/services/OrderInfo';
import { settings } from '@/settings';
import { agencyFor } from '../../../../agency/testing';
import { orderProblem } from './orderProblem';
import { getSeats, toggleSeat } from './seats';
import { orderOf, search, seats } from './testing';

agencyFor(settings);

/**
 * Cast because only some of the fields are filled in. The vendor's price differs from the 20 that
 * travellers pay, so a sum that used the wrong one would be noticed.
 */
const insurance = {
  ProductCode: '1206',
  ProductName: '意外险',
  AdultPrice: 20,
  ChildPrice: 20,
  VendorUnitPrice: 2.5,
} as InsuranceSelection;

test('form, order and pay page come to one sum, and everybody sits where he asked', async () => {
  const chosen = await seats();
  const store = orderOf(chosen);
  store.edit({ passengers: await passengers('韩伟', '韩小宝'), productInsure: insurance });
  // toggleSeat takes rows from 0 and returns the changed rows, so the calls nest; rows 0 and 1
  // become '1A,2F' in the order.
  store.takeSeats(toggleSeat(toggleSeat(getSeats('rz2', 2), 0, 'A'), 1, 'F'));
  const fare = Number(chosen.data.price);
  expect(
    store.getDetailData.map(({ title, price, number }) => `${title} ${price}×${number}`),
  ).toEqual([`票价 ${fare}×2`, '服务费 10×2', '保险 20×2']);
  const number = numberOf(await store.submit());
  const order = await read(number);
  // The trade holds two orders: the train with its service fee for two, and the insurance at 2 ×
  // 20 = 40.
  expect(order.Orders.map(({ TotalAmount }) => TotalAmount)).toEqual([(fare + 10) * 2, 40]);
  // The 60 are 20 for service and 40 for insurance. The order, the form and the pay page must each
  // arrive at this sum by themselves.
  const total = fare * 2 + 60;
  expect([order.TotalAmount, store.getTotalPrice, store.billed]).toEqual([total, total, total]);
  expect(order.Orders[0]!.EurailP2P!.Segments[0]!.Trains[0]).toMatchObject({
    TrainNumber: chosen.detail.train_code,
    DepartureTime: `${chosen.param.departureDates[0]}T${chosen.detail.from_time}:00`,
    CabinLevel: '二等座',
    Seat: '1A,2F',
  });
});

test('others choose their seats anew; a certificate that was corrected changes none', async () => {
  const store = orderOf(await seats());
  const party = await passengers('韩伟', '韩小宝');
  store.edit({ passengers: party });
  store.takeSeats(toggleSeat(getSeats('rz2', 2), 0, 'A'));
  // The party stays the same here, so the seats are kept; the edit below changes who travels, and
  // that clears them.
  store.updateTraveller(party[0]!, party[0]!.defaultCertificate!);
  expect(store.getSelectSeats).toEqual(['1A']);
  store.edit({ passengers: party.slice(1) });
  expect(store.getSelectSeats).toEqual([]);
});

test('whoever is more than the tickets that are left reads so before anything is sent', async () => {
  const { data, ...chosen } = await seats();
  // Only the count is replaced, as a text like the other numbers of a train. Two travellers exceed
  // it, while one is exactly as many as are left and passes.
  const store = orderOf({ ...chosen, data: { ...data, num: '1' } });
  await store.lists.reload();
  const party = await passengers('韩伟', '韩小宝');
  store.edit({ passengers: party });
  expect(orderProblem(store)).toBe('仅剩1张票，请减少旅客或返回选择其他坐席');
  store.edit({ passengers: party.slice(1) });
  expect(orderProblem(store)).toBeUndefined();
});

test('nobody travels by train on a certificate that has run out by then', async () => {
  const chosen = await seats();
  const store = orderOf(chosen);
  await store.lists.reload();
  const [traveller] = await passengers('韩伟');
  // Copies the certificate with another last day, so the traveller from the helper is not altered.
  const until = (EndDate: string) => ({ ...traveller!.defaultCertificate!, EndDate });
  const [day] = chosen.param.departureDates;
  // Ends the day before the journey and is refused; below, one that ends on the day of travel
  // itself is accepted.
  store.edit({ passengers: [{ ...traveller!, defaultCertificate: until(daysLater(day, -1)) }] });
  expect(orderProblem(store)).toBe('请完善乘机人信息');
  store.updateTraveller(traveller!, until(day!));
  expect(orderProblem(store)).toBeUndefined();
});

/**
 * Names just the two fields that are compared, for the cast of what was sent.
 */
interface SentOrder {
  ProductSalesOrders: { PaymentMethodID: number; SettlementTypeID: number }[];
}
const rights = (...keys: string[]) =>
  ({ DataAccessPermissions: keys.map((SysKey) => ({ SysKey })) }) as never;

/** The second company settles by authorisation. */
test.each<[isPrivate: boolean, CorpCode: string, right: string, payment: number, settled: number]>([
  [true, 'C5002', 'Payment_Month', 1, 11],
  [false, 'C5002', '', 1, 11],
  [false, 'C5002', 'Payment_Month', 5, 9],
  [false, 'C5001', 'Payment_Month', 5, 11],
  [false, 'C5001', 'Payment_Balance', 1, 8],
])(
  'private: %s, of %s with %j: paid by way %i, settled as %i',
  async (isPrivate, CorpCode, right, payment, settled) => {
    // Answers a single call in place of the service, so submit can finish and its argument can be
    // examined. In the table above, the monthly right changes nothing for a private journey (1 and
    // 11) but gives 5 and 9 on business with C5002, and 5 and 11 with C5001.
    const add = jest.spyOn(OrderInfo, 'salesOrderAddServer').mockResolvedValueOnce({ Code: 1 });
    const param = search({ isPrivate });
    // The request is replaced after the seats are chosen, so that isPrivate reaches the order.
    const chosen = { ...(await seats()), param };
    const store = orderOf(chosen, { CorpCode, Permission: rights(right) });
    store.edit({ passengers: await passengers('韩伟'), productInsure: insurance });
    await store.submit();
    const { ProductSalesOrders } = add.mock.lastCall![0].SaleOrder as SentOrder;
    // One entry is for the train and one for the insurance, and both must carry the same codes.
    // Without this check the loop would also pass on an empty list.
    expect(ProductSalesOrders).toHaveLength(2);
    for (const one of ProductSalesOrders)
      expect(one).toMatchObject({ PaymentMethodID: payment, SettlementTypeID: settled });
  },
);
