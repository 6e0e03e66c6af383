import type { AirSummary, FlightSearchRequest } from '@/booking/common/flights';
import { verifyIntlPrice } from '@/booking/common/flights/verifyIntlPrice';
import { verifyPrice } from '@/booking/common/flights/verifyPrice';
import type { InsuranceSelection, VisaSelection } from '@/booking/common/order/addOns';
import type { Submission } from '@/booking/common/order/BookingStore';
import type { FlightOrderProps } from '@/booking/common/screens';
import { mergeTrade } from '@/booking/common/trade/mergedTrade';
import { toasts } from '@/components/toasts';
import { daysLater, timeInChina } from '@/i18n/times';
import type { BookingUser } from '@/net/bookingUser';
import { FlightShopping } from '@/net/services/FlightShopping';
import { OrderInfo } from '@/net/services/OrderInfo';
import { PassengerInfo } from '@/net/services/PassengerInfo';
import { ProductInfo } from '@/net/services/ProductInfo';
import { PaymentInfo, type CashCoupon } from '@/net/services/PaymentInfo';
import { settings } from '@/settings';
import { later } from '../../../../agency/orders/orderDesk';
import { agencyFor } from '../../../../agency/testing';
import { withFare } from '../fares/fares';
import { takeJourneys } from '../journeys/journeys';
import { groupFlights } from '../shopping/groupFlights';
import { readReply, readReplyAbroad } from '../shopping/readReply';
import { FlightOrderStore } from './FlightOrderStore';

const agency = agencyFor(settings);

type Days = [string, string];
const days = [20, 25].map((later) => daysLater(timeInChina(), later)) as Days;
const user = {
  Account: '500001',
  EmpName: '陈立群',
  Phone: '139',
  Email: '',
  OUSubTypeCode: 'US4',
} as BookingUser;

const place = (cityCode: string) => ({ cityCode, cityName: cityCode });
const search = (leg: number): FlightSearchRequest => ({
  tripType: 1,
  ticketType: 0,
  isPrivate: true,
  berthType: 'ALL',
  adultQty: 1,
  childQty: 1,
  departures: [place(leg ? 'BJS' : 'CAN')],
  arrivals: [place(leg ? 'CAN' : 'BJS')],
  departureDates: [days[leg]!],
  officeIds: [49],
  clientCode: null,
});

/** A flight of one way with its cheapest fare, at what it costs when it is ordered. */
async function flight(leg: number, isMeant: (code: string, flights: number) => boolean) {
  const request = search(leg);
  const jobID = await FlightShopping.searchFlight({ ...request, Language: null });
  let found: ReturnType<typeof groupFlights> | undefined;
  for (let isFinish = false; !isFinish;) {
    const poll = { jobID: jobID as string, language: 'zh' } as const;
    const reply = readReply(await FlightShopping.getDomesticAir(poll));
    found = groupFlights(reply.airSummary, found);
    isFinish = reply.isFinish;
  }
  const chosen = found!.rows.find(({ MarketingAirline, FlightNumber, Segment }) =>
    isMeant(MarketingAirline + FlightNumber, Segment.ClassAvail.length),
  )!;
  const listed = withFare(chosen, chosen.BerthList[0]!);
  const checked = await verifyPrice(request, listed, new AbortController().signal);
  return { listed, checked: checked.flight };
}

/** Dearer than its list said, and back with a change of airlines. */
const journey = async () => {
  const out = await flight(0, (code) => code === 'ZH4330');
  const back = await flight(1, (_, flights) => flights === 2);
  expect(out.checked.Price).toBe(out.listed.Price + 50);
  return [out.checked, back.checked];
};

const orderOf = (selectedFlights: AirSummary[], more: Partial<FlightOrderProps> = {}) =>
  new FlightOrderStore({ param: search(0), employee: [], selectedFlights, ...more }, user);

async function passengers(...names: string[]) {
  const { Passengers } = (await PassengerInfo.getList({ AccountCode: '500001' }))!.Result;
  return names.map((name) => {
    const one = Passengers.find(({ FullName }) => FullName === name)!;
    return { ...one, defaultCertificate: one.Credentials[0] };
  });
}

const until = async (holds: () => boolean) => {
  while (!holds()) await new Promise((resolve) => setTimeout(resolve, 10));
};
const numberOf = (submission?: Submission) => {
  if (submission?.status !== 'placed') throw new Error(submission?.message);
  return submission.order.SOShortNr;
};
const read = async (TradeID: string) =>
  (await OrderInfo.getSimTrade({ TradeID, BookerID: '500001' }))!.Result.Trade;

const insurance = { ProductName: '意外险', AdultPrice: 40, ChildPrice: 20 } as InsuranceSelection;
const ORDER = 'Ormida.Order.SalesOrderAddAutoFlow';

test('form, order and pay page come to one sum: a family with all that goes with a flight', async () => {
  const store = orderOf(await journey());
  const { CouponInfos } = (await PaymentInfo.getCcpByBookId({ BookerId: '500001' }))!.Result;
  store.edit({
    passengers: await passengers('韩伟', '韩小宝'),
    productInsure: { ...insurance, ProductCode: '1206', VendorUnitPrice: 2.5 },
    couponInfo: CouponInfos.find(({ CcpCode }) => CcpCode === '5520000001'),
    needItinerary: true,
    deliveryType: 1,
  });
  const order = await read(numberOf(await store.submit()));
  const amounts = order.Orders.map(({ TotalAmount }) => TotalAmount);
  // Back he changes airlines: the first of these two tickets carries the price of both.
  expect(amounts).toEqual([840, 445, 500, 300, 0, 0, 60]);
  const sum = amounts.reduce((total, amount) => total + amount, 0);
  expect([store.getTotalPrice, order.TotalAmount]).toEqual([sum + 20 - 30, sum + 20 - 30]);
});

/** There and back, at what it costs by now; offers go with airlines of China. */
async function abroad(param: FlightSearchRequest) {
  const jobID = (await FlightShopping.searchFlight(param)) as string;
  const found = readReplyAbroad(await FlightShopping.getInterAir({ jobID, language: 'zh' }));
  const { rows } = takeJourneys(found.airSummary, 2);
  const isMeant = ({ MarketingAirline }: AirSummary) => /^(MU|3U|HU)$/.test(MarketingAirline);
  const { source } = rows.find((one) => one.source.every(isMeant))!;
  return verifyIntlPrice(param, source, { signal: new AbortController().signal });
}

/** Two tickets for what is recommended beside the first flight, for a day in between. */
async function chooseProduct(store: FlightOrderStore) {
  const stop = store.start();
  await until(() => store.selectedFlights[0]!.Products.length > 0);
  stop();
  const { ID: ProductID, Code: ProductCode } = store.selectedFlights[0]!.Products[0]!;
  const [TravelDate, TravelEndDate] = [1, 2].map((more) => daysLater(days[0], more)) as Days;
  const request = { ProductID, ProductCode, TravelStartDate: TravelDate, TravelEndDate };
  const { Result } = (await ProductInfo.getProductPricingByID(request))!;
  const [unit] = Result.PPProductSales[0]!.PPSalesUnits;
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
  const [ADT, CHD] = checked.selectedFlights[1]!.Pricings!.map(({ Total }) => Total);
  expect(order.Orders.map(({ OrderType, TotalAmount }) => [OrderType, TotalAmount])).toEqual([
    [9, ADT! + CHD!],
    [4, 60],
    [5, 700],
    [796, product.price],
  ]);
  expect(order.Orders[3]!.DepartureDate).toContain(product.TravelDate);
  const total = ADT! + CHD! + 760 + product.price;
  expect([order.TotalAmount, store.getTotalPrice]).toEqual([total, total]);
});

test('a fee is a line of its own, and abroad the last leg has the price of the journey', () => {
  const line = { Tax: 50, TicketFee: 15, Total: 1065, BasePrice: 990, VendorTotalAmount: 1040 };
  const priced = (PassengerType: string, more?: object) => ({ ...line, PassengerType, ...more });
  const leg = { Pricings: [priced('ADT'), priced('CHD', { Total: 565 })] } as AirSummary;
  const detailsOf = (ticketType: 0 | 1) => {
    const store = orderOf([leg, leg], { param: { ...search(0), ticketType } });
    const [BirthDay, PersonCode] = [daysLater(timeInChina(), -3000), ''];
    const children = [{ Credentials: [], BirthDay, PersonCode }] as never[];
    store.edit({ passengers: [...children, { Credentials: [], PersonCode }] as never });
    return store.getDetailData.map(({ title, price, number }) => `${title} ${price}×${number}`);
  };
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
  const before = (await agency.control.requests(ORDER)).length;
  const refusal = { status: 'refused', message: expect.stringContaining('两岁以下婴儿请致电') };
  expect(await other.submit()).toMatchObject(refusal);
  expect((await agency.control.requests(ORDER)).length).toBe(before);
});

/** With an identity card from Hubei. */
async function fromHubei() {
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
  store.edit({ passengers: await passengers('韩伟') });
  expect(store.couponInfo).toBeUndefined();

  // A fare of 1190 with its taxes pays for it, one of 500 does not.
  const coupon = { CcpCode: '1', CcpAmounts: 30, ChcpnCode: '' };
  const GoodTypes = [{ GoodTypeCode: 'A', SubGoodCode: '8', BuyStartPrice: 600 }];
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

test('a coupon that is found late changes nothing about an order that is on its way', async () => {
  const store = orderOf(await journey());
  await agency.control.fault('CouponSys.CheckUserCashCoupon', { delay: 50 });
  await agency.control.fault(ORDER, { delay: 300 });
  store.edit({ passengers: [await fromHubei()] });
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

/** With the tickets of both, and one page for all of them. */
async function issued(...names: string[]) {
  const store = orderOf(await journey());
  store.edit({ passengers: await passengers(...names) });
  const number = numberOf(await store.submit());
  later(10);
  const query = new URLSearchParams({ OrderId: number, PayLoginAccount: user.Account });
  const { headers } = agency.control;
  await fetch(`${agency.siteUrl}/GetPay.aspx?${query}`, { method: 'POST', headers });
  later(60);
  return mergeTrade(await read(number));
}

test('two travellers change their tickets, each once: one answer gets lost, one is a no', async () => {
  const Trade = await issued('韩伟', '韩小宝');
  const other = await flight(0, (code) => /^ZH(?!4330)/.test(code));
  const [flown] = Trade.Orders;
  const orderDetail = { Trade: { ...Trade, Orders: [flown!] } };
  const change = orderOf([other.checked], { toChange: true, orderDetail });
  expect(change.travellers.map(({ name, ageGroup }) => name + ageGroup)).toEqual([
    '韩伟ADT',
    '韩小宝CHD',
  ]);

  const update = jest.spyOn(OrderInfo, 'updateSalesOrder');
  const send = update.getMockImplementation()!;
  update.mockImplementationOnce(async (...request) => {
    await send(...request);
    return null;
  });
  update.mockResolvedValueOnce({ Code: 1, Msg: '已值机' } as never);
  const message = '韩伟：改签申请提交成功\n韩小宝：已值机';
  expect(await change.updateSalesOrder()).toEqual({ status: 'refused', title: '', message });
  expect(numberOf(await change.updateSalesOrder())).toBe(Trade.TradeID);
  expect(update).toHaveBeenCalledTimes(3);

  const { Orders } = await read(Trade.TradeID);
  const changes = Orders.filter(({ BusinessTypeID }) => BusinessTypeID === 2);
  expect(changes.map(({ Passengers }) => Passengers.map(({ Name }) => Name))).toEqual([
    ['韩伟'],
    ['韩小宝'],
  ]);
});

test('who flies the same way already is told, but not of the order that he is sending', async () => {
  const store = orderOf(await journey());
  store.edit({ passengers: await passengers('刘䶮') });
  expect(await store.checkPassengerJournal()).toEqual([]);
  const number = numberOf(await store.submit());
  expect(await store.checkPassengerJournal()).toEqual([]);
  const other = orderOf([...store.selectedFlights]);
  other.edit({ passengers: store.passengers });
  expect(await other.checkPassengerJournal()).toMatchObject([{ SOShortNr: number }]);
  await agency.control.fault('Ormida.CheckPassengerJournal', { kind: 'drop' });
  await expect(other.checkPassengerJournal()).rejects.toThrow();
});
