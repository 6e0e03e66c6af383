/*
 * Fills order stores, sends them to the test agency and reads the orders back, so that the sum on
 * the form is held against what was really booked. A store comes from `orderOf`, gets its content
 * through `edit` and goes out with `submit`. Where a test needs what `start` loads, it waits with
 * `until` and then stops the store. Two tests do without a booked order: one works out price lines
 * from made-up fares, the other catches the order on its way out.
 */
import type { AirSummary } from '@/booking/common/flights';
import type { InsuranceSelection, VisaSelection } from '@/booking/common/order/addOns';
import { numberOf, passengers, read } from '@/booking/common/order/testing';
import { daysLater, timeInChina } from '@/i18n/times';
import { OrderInfo } from '@/net/services/OrderInfo';
import { PaymentInfo } from '@/net/services/PaymentInfo';
import { ProductInfo } from '@/net/services/ProductInfo';
import { settings } from '@/settings';
import { agencyFor } from '../../../../agency/testing';
import type { FlightOrderStore } from './FlightOrderStore';
import { abroad, days, flight, journey, orderOf, place, search, until, type Days } from './testing';

const agency = agencyFor(settings);

/**
 * An adult and a child come to 40 + 20 = 60, the amount of the insurance order in the tests below.
 */
const insurance = { ProductName: '意外险', AdultPrice: 40, ChildPrice: 20 } as InsuranceSelection;
const ORDER = 'Ormida.Order.SalesOrderAddAutoFlow';

test('form, order and pay page come to one sum: a family with all that goes with a flight', async () => {
  const store = orderOf(await journey());
  const { CouponInfos } = (await PaymentInfo.getCcpByBookId({ BookerId: '500001' }))!.Result;
  // A coupon that isn't found would be `undefined` here, and the sum would miss its 30. The
  // itinerary together with delivery 1 makes the order go by express, which costs 20.
  store.edit({
    passengers: await passengers('韩伟', '韩小宝'),
    productInsure: { ...insurance, ProductCode: '1206', VendorUnitPrice: 2.5 },
    couponInfo: CouponInfos.find(({ CcpCode }) => CcpCode === '5520000001'),
    needItinerary: true,
    deliveryType: 1,
  });
  const order = await read(numberOf(await store.submit()));
  const amounts = order.Orders.map(({ TotalAmount }) => TotalAmount);
  // Back they change airlines: the first of two tickets carries the price of both.
  const fares = store.selectedFlights.flatMap(({ Pricings }) => Pricings!.map((one) => one.Total));
  // The two zeros are the second tickets of adult and child on the way back; 60 is the insurance.
  expect(amounts).toEqual([...fares, 0, 0, 60]);
  const sum = amounts.reduce((total, amount) => total + amount, 0);
  // The fee of 20 and the coupon of 30 belong to no single order, so they show only in the total.
  expect([store.getTotalPrice, order.TotalAmount]).toEqual([sum + 20 - 30, sum + 20 - 30]);
});

/** Two tickets for what is recommended beside the first flight, for a day in between. */
async function chooseProduct(store: FlightOrderStore) {
  // Recommended products are loaded by `start`, and only for `ticketType` 1; on other orders this
  // would wait in vain.
  const stop = store.start();
  await until(() => store.selectedFlights[0]!.Products.length > 0);
  stop();
  const { ID: ProductID, Code: ProductCode } = store.selectedFlights[0]!.Products[0]!;
  const [TravelDate, TravelEndDate] = [1, 2].map((more) => daysLater(days[0], more)) as Days;
  const request = { ProductID, ProductCode, TravelStartDate: TravelDate, TravelEndDate };
  const { Result } = (await ProductInfo.getProductPricingByID(request))!;
  const [unit] = Result.PPProductSales[0]!.PPSalesUnits;
  // A quantity above zero is what puts an offer among the store's `packages` and so into the
  // order.
  store.choosePackage(0, ProductID, { ...unit!, Qty: 2, TravelDate });
  return { price: 2 * unit!.SalesPrice, TravelDate };
}

test('abroad one order for all has the price of the journey; insurance, visas and products go along', async () => {
  const [departures, arrivals] = [['CAN', 'TYO'].map(place), ['TYO', 'CAN'].map(place)];
  const param = {
    ...search(0),
    ticketType: 1 as const,
    departures,
    arrivals,
    departureDates: days,
  };
  const checked = await abroad(param);
  const store = orderOf(checked.selectedFlights, { param, ...checked });
  store.edit({
    passengers: await passengers('韩伟', '韩小宝'),
    productInsure: { ...insurance, ProductCode: '2101', VendorUnitPrice: 2.5 },
    productVisa: { VisaName: '日本单次旅游签证', UninPrice: 350, CostPrice: 300 } as VisaSelection,
  });
  const product = await chooseProduct(store);
  const order = await read(numberOf(await store.submit()));
  // The fares of the whole journey stand on the last leg, so those of the first are not added.
  const [ADT, CHD] = checked.selectedFlights[1]!.Pricings!.map(({ Total }) => Total);
  // Tickets for both ages are one order here. Insurance is 40 + 20 and the visas are 2 × 350,
  // since both count everybody who travels.
  expect(order.Orders.map(({ OrderType, TotalAmount }) => [OrderType, TotalAmount])).toEqual([
    [9, ADT! + CHD!],
    [4, 60],
    [5, 700],
    [796, product.price],
  ]);
  expect(order.Orders[3]!.DepartureDate).toContain(product.TravelDate);
  // 760 is 60 for insurance and 700 for visas.
  const total = ADT! + CHD! + 760 + product.price;
  expect([order.TotalAmount, store.getTotalPrice]).toEqual([total, total]);
});

test('a fee is a line of its own, and abroad the last leg has the price of the journey', () => {
  // The fare shown is the total less tax and fee, 1065 - 50 - 15 = 1000, and not the `BasePrice`
  // of 990. For the child it is 565 - 65 = 500.
  const line = { Tax: 50, TicketFee: 15, Total: 1065, BasePrice: 990, VendorTotalAmount: 1040 };
  const priced = (PassengerType: string, more?: object) => ({ ...line, PassengerType, ...more });
  const leg = { Pricings: [priced('ADT'), priced('CHD', { Total: 565 })] } as AirSummary;
  const detailsOf = (ticketType: 0 | 1) => {
    const store = orderOf([leg, leg], { param: { ...search(0), ticketType } });
    // Born 3000 days ago, a good eight years, the first traveller is a child; the other has no
    // birthday and counts as an adult.
    const [BirthDay, PersonCode] = [daysLater(timeInChina(), -3000), ''];
    const children = [{ Credentials: [], BirthDay, PersonCode }] as never[];
    store.edit({ passengers: [...children, { Credentials: [], PersonCode }] as never });
    return store.getDetailData.map(({ title, price, number }) => `${title} ${price}×${number}`);
  };
  // Two legs double each amount: 2 × 1000, 2 × 500, 2 × 50 and 2 × 15. The fee is the same for
  // both ages and makes one line for two people.
  expect(detailsOf(0)).toEqual([
    '成人票价 2000×1',
    '儿童票价 1000×1',
    '成人税费 100×1',
    '儿童税费 100×1',
    '服务费 30×2',
  ]);
  expect(detailsOf(1)[0]).toBe('成人票价 1000×1');
});

interface SentOrder {
  Remark: string;
  ProductSalesOrders: { DeliveryMethodID: number; PSOExtraFeeItems?: { Amount: number }[] }[];
}

// Without an itinerary the chosen delivery is replaced by 3, as in the first case. A fee arises
// only where an itinerary goes by delivery 1.
test.each<[form: object, remark: string, delivery: number, fee: number]>([
  [{ deliveryType: 1 }, '', 3, 0],
  [
    { needItinerary: true, deliveryType: 2, seatPreference: 2 },
    ' 选座偏好:靠走道 需要行程单',
    2,
    0,
  ],
  [{ needItinerary: true, deliveryType: 1 }, ' 需要行程单', 1, 20],
])('%j goes out as "%s", delivery %i, fee %i', async (form, remark, delivery, fee) => {
  const placed = { Code: 0, Result: { SOShortNr: 'T1', ID: 1 } };
  // The answer is made up, so no order is booked; what would have been sent is read from the
  // arguments of the call.
  const add = jest.spyOn(OrderInfo, 'salesOrderAddServer').mockResolvedValueOnce(placed);
  const store = orderOf(await journey());
  store.edit({ passengers: await passengers('韩伟'), ...form });
  expect((await store.submit())?.status).toBe('placed');
  const { Remark, ProductSalesOrders } = add.mock.lastCall![0].SaleOrder as SentOrder;
  const { DeliveryMethodID, PSOExtraFeeItems: fees } = ProductSalesOrders[0]!;
  expect([Remark, DeliveryMethodID, fees?.[0]?.Amount ?? 0]).toEqual([remark, delivery, fee]);
});

test('on flights a boy of fifteen is an adult; with a baby nothing is ordered', async () => {
  const store = orderOf(await journey());
  const [boy, baby] = await passengers('吴子轩', '韩小贝');
  store.edit({ passengers: [boy!] });
  const { Orders } = await read(numberOf(await store.submit()));
  expect(Orders[0]!.Passengers[0]!.Type).toBe('ADT');

  const other = orderOf([...store.selectedFlights]);
  other.edit({ passengers: [boy!, baby!] });
  // The boy's order has used this service already, so the count is taken just before: an unchanged
  // number shows that the baby was refused ahead of any request.
  const before = (await agency.control.requests(ORDER)).length;
  const refusal = { status: 'refused', message: expect.stringContaining('两岁以下婴儿请致电') };
  expect(await other.submit()).toMatchObject(refusal);
  expect((await agency.control.requests(ORDER)).length).toBe(before);
});

test('who flies the same way already is told, but not of the order that he is sending', async () => {
  const store = orderOf(await journey());
  store.edit({ passengers: await passengers('刘䶮') });
  expect(await store.checkPassengerJournal()).toEqual([]);
  const number = numberOf(await store.submit());
  // Once its own order may be placed, the store answers with an empty list without asking.
  expect(await store.checkPassengerJournal()).toEqual([]);
  // A second store with the same flights and people has sent nothing itself, so it does ask and
  // finds the first one's order.
  const other = orderOf([...store.selectedFlights]);
  other.edit({ passengers: store.passengers });
  expect(await other.checkPassengerJournal()).toMatchObject([{ SOShortNr: number }]);
  // A lost connection has to reject; an empty list would read as if there were no earlier order.
  await agency.control.fault('Ormida.CheckPassengerJournal', { kind: 'drop' });
  await expect(other.checkPassengerJournal()).rejects.toThrow();
});

test('a child that joins on business pays what a search with it finds, at home and abroad', async () => {
  const isSouthern = (code: string) => code.startsWith('CZ');
  const away = {
    ticketType: 1 as const,
    departures: ['CAN', 'TYO'].map(place),
    arrivals: ['TYO', 'CAN'].map(place),
    departureDates: days,
  };
  const atHome = async (childQty: number) => {
    // Only an order that isn't private starts out without the fares of children.
    const param = { ...search(0), childQty, isPrivate: false, tripType: 0 as const };
    return orderOf([await flight(0, isSouthern, { childQty })], { param });
  };
  const abroadWith = async (childQty: number) => {
    const param = { ...search(0), ...away, childQty, isPrivate: false };
    const checked = await abroad(param);
    return orderOf(checked.selectedFlights, { param, ...checked });
  };
  for (const open of [atHome, abroadWith]) {
    const store = await open(0);
    const stop = store.start();
    const { ADT, CHD } = store.pricePerAge;
    // Nobody has asked for a child's fare yet, so it equals that of an adult.
    expect(CHD.total).toBe(ADT.total);
    store.edit({ passengers: await passengers('韩伟', '韩小宝') });
    // The child sets off the reaction in `start`. New fares and the end of `lacksChildFares` come
    // in one action, so the prices can be compared right after.
    await until(() => !store.lacksChildFares);
    stop();
    // The measure is a fresh search that had the child in it from the beginning.
    expect(store.pricePerAge).toEqual((await open(1)).pricePerAge);
    expect(store.getTotalPrice).toBeLessThan(2 * ADT.total);
  }
});
