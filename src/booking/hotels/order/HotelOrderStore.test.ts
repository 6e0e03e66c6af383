/*
 * Tests orders of hotel rooms from the filled form to what the agency received and what it reads
 * back. A typical test checks a rate, makes a store of it, fills in the guests, submits and
 * compares the order with the form. The recorded requests of agency.control show what was really
 * sent, and its faults imitate a failing network. Prices and the policy are tested on a rate made
 * by hand, without submitting.
 */
import { fetchCoupons } from '@/booking/common/order/coupons';
import { numberOf, read } from '@/booking/common/order/testing';
import { EmployeeInfo } from '@/net/services/EmployeeInfo';
import type { CashCoupon } from '@/net/services/PaymentInfo';
import { settings } from '@/settings';
import { decodeXml } from '../../../../agency/gateways/readXml';
import { agencyFor } from '../../../../agency/testing';
import { readRate } from '../rates';
import { checkedRate, fillIn, orderOf, stayIn } from './testing';

const agency = agencyFor(settings);

/** 东京云庭大酒店 */
const TOKYO = '10020';
/**
 * The call that places an order; both the fault and the recorded requests are looked up by this
 * name.
 */
const PLACE = 'Ormida.Order.SalesOrderAddAutoFlow';

/**
 * Holds only what the tests look at, not the whole request.
 */
interface Sent {
  SaleOrder: {
    Remark: string;
    InvoiceHeadline?: string;
    InvoiceTaxpayerIDNr?: string;
    /**
     * A tuple of one, so that index 0 needs no check for undefined.
     */
    ProductSalesOrders: [
      {
        /**
         * XML within a string, in which the names are escaped.
         */
        PriceSourceRawData: string;
        PSOExtraFeeItems?: object[];
        DeliveryAddress: string | null;
        HotelDetails: { HotelPassengerDetails: { PassengerIndex: number }[] }[];
      },
    ];
  };
}
/**
 * If nothing was sent, latest is undefined and reading its args throws, which fails the test.
 */
const sent = async () => {
  const [latest] = await agency.control.requests(PLACE);
  const { SaleOrder } = latest!.args as Sent;
  return { ...SaleOrder, product: SaleOrder.ProductSalesOrders[0] };
};

test('two rooms are booked once, although the answer got lost, and cost the same everywhere', async () => {
  const param = stayIn({ RoomCount: 2 });
  const store = orderOf(await checkedRate(agency, param), param);
  fillIn(store, { FirstNameEn: 'LEI', LastNameEn: 'LI' }, { FirstNameEn: 'MEI', LastNameEn: 'WU' });
  // The order arrives, but its answer does not, and only once. If the first submit does not report
  // it as placed, the second one has to find that order instead of placing another; the single
  // request recorded below proves it.
  await agency.control.fault(PLACE, { kind: 'answerLost', times: 1 });
  const first = await store.submit();
  const order = await read(numberOf(first?.status === 'placed' ? first : await store.submit()));
  expect(await agency.control.requests(PLACE)).toHaveLength(1);
  const { HotelDetails } = (await sent()).product;
  // Passengers are counted through all rooms, not anew in each of them.
  expect(HotelDetails.map((room) => room.HotelPassengerDetails)).toMatchObject([
    [{ PassengerIndex: 0 }],
    [{ PassengerIndex: 1 }],
  ]);

  const { TotalAmount } = store.chosen.data;
  expect([store.getTotalPrice, order.TotalAmount]).toEqual([TotalAmount, TotalAmount]);
  // The price is for one room and one night: times 2 rooms and 2 nights it has to give the total
  // again.
  const { RoomPrice, RoomQty, DayQty } = order.Orders[0]!.Hotal!.Expenses[0]!;
  expect([RoomQty, DayQty, RoomPrice * RoomQty * DayQty]).toEqual([2, 2, TotalAmount]);
});

test('more people than travel on one order of trains can sleep in two rooms', async () => {
  // Adults are counted for each room, so 3 in 2 rooms make the 6 passengers expected below.
  const param = stayIn({ Adult: 3, RoomCount: 2 });
  const wantsAll = ({ Vendor }: { Vendor: string }) => Vendor === 'MST';
  const store = orderOf(await checkedRate(agency, param, wantsAll), param);
  fillIn(store, ...store.occupants.flat().map(() => ({ FirstNameEn: 'LEI', LastNameEn: 'LI' })));
  const { Orders } = await read(numberOf(await store.submit()));
  expect(Orders[0]!.Passengers).toHaveLength(6);
});

test('abroad the agency pays in yuan what the supplier asks for in dollars', async () => {
  const param = stayIn({ DistrictCode: 'JPTYO', DistrictName: '东京' });
  // Takes a rate whose supplier charges in another currency than the yuan.
  const isForeign = ({ VendorCurrency }: { VendorCurrency: string }) => VendorCurrency !== 'CNY';
  const store = orderOf(await checkedRate(agency, param, isForeign, TOKYO), param);
  fillIn(store, { FirstNameEn: 'LEI', LastNameEn: 'LI' });
  // There is no expect here: the test fails if anything throws on the way to the order's number.
  numberOf(await store.submit());
});

test('whatever was typed, the supplier can read it', async () => {
  const param = stayIn();
  const isAnyLetters = ({ Vendor }: { Vendor: string }) => Vendor === 'QT';
  const store = orderOf(await checkedRate(agency, param, isAnyLetters), param);
  // The last name mixes a control character, both kinds of quotes, half of a surrogate pair and a
  // character that needs a whole pair. The control character and the lone half must each arrive as
  // a space; everything else has to survive.
  const name = { FirstNameEn: '雷&<b>', LastNameEn: `李\u0001"'\ud800𠮷` };
  fillIn(store, name);
  numberOf(await store.submit());
  const request = (await sent()).product.PriceSourceRawData;
  const [, first, last] = /<FirstName>(.*)<\/FirstName><LastName>(.*)<\/LastName>/.exec(request)!;
  expect([first, last].map((text) => decodeXml(text!))).toEqual(['雷&<b>', `李 "' 𠮷`]);
});

/**
 * Passes through readRate, as an answer of the server would. The amounts are spread last, so a
 * test can override the other fields as well.
 */
const rate = (amounts: object) =>
  readRate({
    Vendor: 'MST',
    VendorRateCode: 'K',
    RoomName: '大床房',
    AveragePrice: 280,
    ...amounts,
  })!;
/**
 * The cast covers all other fields of a coupon, which these tests do without.
 */
const coupon = (CcpAmounts: number) => ({ CcpCode: '1', CcpAmounts }) as CashCoupon;

// The stay has two nights and a tenth of the total is tax. In the first case 560 - 56 leaves 504,
// so 252 a night, and 560 - 30 + 20 makes 550. In the second one 20 - 2 leaves 18, so 9 a night,
// and 20 - 50 would be negative, so the total stops at 0.
test.each([
  [
    560,
    30,
    true,
    550,
    ['大床房 252×2', '税&服务费 56×1', '总房价 560×1', '现金券 -30×1', '快递费(顺丰) 20×1'],
  ],
  [20, 50, false, 0, ['大床房 9×2', '税&服务费 2×1', '总房价 20×1', '现金券 -50×1']],
])('¥%i less ¥%i, by express: %s, costs ¥%i', (TotalAmount, saved, isByExpress, total, lines) => {
  const store = orderOf(rate({ TotalAmount, VendorTaxExchange: TotalAmount / 10 }), stayIn());
  store.edit({ couponInfo: coupon(saved), needInvoice: true });
  // Invoices are electronic by default and cost no delivery; 1 puts this one on paper.
  if (isByExpress) store.edit({ invoiceDocNatureID: 1 });
  expect(store.getTotalPrice).toBe(total);
  expect(
    store.getDetailData.map(({ title, price, number }) => `${title} ${price}×${number}`),
  ).toEqual(lines);
});

test('an order with a coupon, and an invoice by express, is paid for as its form said', async () => {
  const param = stayIn();
  const store = orderOf(await checkedRate(agency, param), param);
  fillIn(store, { FirstNameEn: 'LEI', LastNameEn: 'LI' });
  // An invoice on paper needs somewhere to go, and the address that is loaded here is looked for
  // in the request below.
  await store.address.reload();
  const isForRooms = ({ GoodTypes: [goods] }: CashCoupon) => goods?.GoodTypeCode === 'H';
  const couponInfo = (await fetchCoupons('500001')).find(isForRooms)!;
  store.edit({ couponInfo, needInvoice: true, invoiceDocNatureID: 1 });
  const order = await read(numberOf(await store.submit()));
  // The 20 is the fee for the express, which the coupon does not reduce here.
  const price = store.chosen.data.TotalAmount - couponInfo.CcpAmounts + 20;
  expect([store.getTotalPrice, order.TotalAmount]).toEqual([price, price]);
  expect((await sent()).product.DeliveryAddress).toMatch(/深圳.*科技园/);
});

test('on business employees sleep in the rooms', async () => {
  const param = stayIn();
  const found = await EmployeeInfo.getList({ PersonCode: '600001', PageSize: 1, PageCount: 1 });
  // No guest is filled in by this test, so name and sex have to come from the employee's own data.
  const employee = found!.Result.EmployeeInfos;
  const store = orderOf(await checkedRate(agency, param), param, { isPrivate: false, employee });
  await store.business.load();
  const [order] = (await read(numberOf(await store.submit()))).Orders;
  expect(order).toMatchObject({
    TravelNatureCode: 'Public',
    TravelPurpose: '拜访客户',
    Passengers: [{ Name: 'LIQUN/CHEN', Sex: 1 }],
  });
});

test('a room against the travel policy needs a reason, although nobody says which rule it breaks', () => {
  // The detail reports a breach, but no policyViolations come with it, so the store has to put in
  // its own words.
  const detail = { HotelID: '1', IsPolicyViolated: true };
  const store = orderOf(rate({ TotalAmount: 560 }), stayIn(), { isPrivate: false, detail });
  expect(store.business.info).toMatchObject({ IsContrPolicy: true, ContrContent: '违背差旅政策' });
});

test('the order tells the wishes, and whom the invoice is for: only a company has a tax number', async () => {
  const param = stayIn();
  const store = orderOf(await checkedRate(agency, param), param);
  fillIn(store, { FirstNameEn: 'LEI', LastNameEn: 'LI' });
  // Only blanks: they must not leave an empty item behind the last comma of the remark.
  store.edit({ needInvoice: true, otherRequirements: '  ' });
  store.editBooking({ Remark: '晚到' });
  // Ticked in this order on purpose unlike the remark, which follows the list of wishes and not
  // the ticks.
  store.toggleWish(3);
  store.toggleWish(0);
  const title = { UserCode: '500001', InvoiceTitle: '示范科技', TaxpayerIDNr: '9144' };
  // The type arrives once as the number 2 and once as the text '1', and both have to be
  // understood. The second title still carries a tax number, which must be gone from the order.
  store.takeTitle({ ...title, InvoiceTypeID: 2 });
  expect(store.InvoiceTaxpayerIDNr).toBe('9144');
  store.takeTitle({ ...title, InvoiceTypeID: '1', InvoiceTitle: '陈立群' });
  numberOf(await store.submit());
  expect(await sent()).toMatchObject({
    Remark: '晚到,禁烟/No-Smoking,高层楼/Higher-Floor',
    InvoiceHeadline: '个人 陈立群',
    InvoiceTaxpayerIDNr: '',
    CustomerApproveStatusID: 0,
    product: { DeliveryAddress: null, CustomerApproveStatusID: 13 },
  });
});
