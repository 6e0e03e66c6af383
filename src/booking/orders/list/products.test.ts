/*
 * Checks the texts and the credit address that an order's products lead to in a list. A helper
 * fills in a whole product from its category, and tables run the same check over several
 * categories. The credit case goes through readOrders first, so it also shows that an order with
 * few fields survives the reading.
 */
import type { ProductSalesOrder } from '@/booking/common/trade/saleOrder';
import { en_US, setLocale, zh_CN } from '@/i18n/locale';
import { readOrders } from './listedOrders';
import { creditAddress, detailsOf, pricesOf } from './products';

jest.mock('@/settings', () => ({ settings: { bookingUrl: 'https://booking.example' } }));

/**
 * What is given in more comes last and so replaces the defaults, such as the total of 100.
 */
const line = (ProductCategoryID: number, more?: Partial<ProductSalesOrder>): ProductSalesOrder => ({
  ProductCategoryID,
  Intro: '',
  CustomerDocStatusCName: '',
  TotalAmount: 100,
  TravelNatureCode: '',
  PSOPassengers: [],
  ...more,
});

const FirstDepartureDate = '2027-03-04T08:05:00';

// The language outlives a test, so the switch to English below must be undone.
afterEach(() => setLocale(zh_CN));

// Categories 2, 3 and 77 have no entry of their own in the table of details and show the fallback:
// the T becomes a space and the seconds stay.
it.each([
  [
    8,
    ['航班号：', '出发日期:', { label: '乘机人：', names: '' }],
    ['航班号：', '出发日期:2027-03-04 08:05', { label: '乘机人：', names: '' }],
  ],
  [2, [''], ['2027-03-04 08:05:00']],
  [3, [''], ['2027-03-04 08:05:00']],
  [796, ['使用日期：--'], ['使用日期：2027-03-04']],
  [809, [''], [FirstDepartureDate]],
  [4, [''], [FirstDepartureDate]],
  [77, [''], ['2027-03-04 08:05:00']], // passes for a train
])('product %d without and with its day', (category, without, withDay) => {
  expect(detailsOf(line(category))).toEqual(without);
  expect(detailsOf(line(category, { FirstDepartureDate }))).toEqual(withDay);
});

it('names each product in the price, in the language where it has one', () => {
  const products = [line(8, { TotalAmount: 1200 }), line(2, { TotalAmount: 450 }), line(809)];
  expect(pricesOf(products)).toBe('机票¥1200+酒店¥450+用车¥100');
  setLocale(en_US);
  expect(pricesOf(products)).toBe('Flights¥1200+Hotel¥450+用车¥100');
  expect(pricesOf([])).toBe('');
});

// The first product decides: in the second row 796 comes after 8 and changes nothing.
it.each([
  [796, 'https://booking.example/travelproducts/pages/book/success?id=A1'],
  [8, 'https://booking.example/booking/workerPay/A1'],
])('an order of product %d is paid on credit at %s', (category, address) => {
  const [order] = readOrders([
    { SOShortNr: 'A1', ProductSalesOrders: [line(category), line(796)] },
  ]);
  expect(creditAddress(order!)).toBe(address);
});
