/*
 * Places flights, insurance, boat trips and coupons with a test agency and checks whether an order
 * is taken or refused, and why. Helpers build products whose amounts agree with each other, and a
 * case then changes a part of one, so that a refusal can be put down to that change. What place
 * answers is either the numbers of the order or a refusal, and read takes that answer to fetch the
 * order as it stands. One agency serves all tests here, so orders pile up until a test resets it.
 */
import { findCity } from '../data/cities';
import { packagesOn, travelProducts } from '../data/travelProducts';
import { day } from '../dates';
import { air, bookedFlight } from '../flights/demoFlights';
import { legPrice, offices } from '../flights/prices';
import { flightsBetween } from '../flights/schedule';
import { testAgency } from '../testing';
import { deposit, later, monthly, orderDesk, personal, ticketsWithChange } from './orderDesk';
import { OrderState } from './states';

const agency = testAgency();
const { place, read } = orderDesk(agency);
// Undoes the spies that a test has set, so that none of them lasts into the next one.
afterEach(() => jest.restoreAllMocks());

const flight = { ...air([[0, 20]], [0]), ...personal };
const [fare] = flight.TicketExpenses;
const [seat] = flight.TicketDetails;

/** The flight at another price, which all of its amounts agree on. */
const priced = (change: object, seats: object = {}) => {
  // Fields in change replace those of the offered fare, and the total is summed from the result:
  // 1279 with a tax of 50 gives 1329. A refusal then comes from the price and not from a sum that
  // is out.
  const line = { ...fare!, ...change };
  return {
    ...flight,
    TotalAmount: line.TicketPrice + line.Tax,
    TicketExpenses: [line],
    TicketDetails: [{ ...seat!, ...seats }],
  };
};

const boat = travelProducts[0]!;
const [adult] = packagesOn(boat, day(20))[0]!.PPSalesUnits;
/**
 * The change reaches only the product inside, while the total and the line of costs stay at two
 * adults. A changed code or date is therefore tried with amounts that still agree.
 */
const activity = (change: object = {}) => ({
  ...personal,
  ProductCategoryID: 796,
  TotalAmount: 2 * adult!.SalesPrice,
  PSOTravelProducts: [
    {
      ProductCode: boat.Code,
      ProductName: boat.Name,
      PPSalesUnitCode: adult!.Code,
      UseDate: day(20),
      TravelProductExpenses: [
        { UnitPrice: adult!.SalesPrice, Qty: 2, TotalAmount: 2 * adult!.SalesPrice },
      ],
      ...change,
    },
  ],
});

/**
 * The line of costs stays at 3 × 19.9 = 59.7 and only the total varies. In floating point 19.9 * 3
 * is 59.699999999999996, so a check that multiplies has to allow for rounding.
 */
const insurance = (TotalAmount: number) => ({
  ...personal,
  ProductCategoryID: 4,
  TotalAmount,
  PSOInsurance: { ProductCode: '1206', ProductName: '意外险' },
  InsuranceExpenses: [{ UnitPrice: 19.9, Qty: 3, TotalAmount: 59.7 }],
});

/** By ¥50 dearer than its list says. */
const dearer = flightsBetween(findCity('CAN')!, findCity('BJS')!).find(
  ({ number }) => number === '4330',
)!;
/**
 * The list price without the ¥50 on top. The table offers both: this one is refused, and listed +
 * 50 is taken.
 */
const listed = legPrice([dearer], 'M', offices.counter).price;
const onDearer = (TicketPrice: number) => priced({ TicketPrice }, bookedFlight(dearer, 20, 1));

const agreement = { CabinCode: 'G' };
/**
 * Keeps cabin G and adds the customer number in selectedCabin. In the table the cabin alone and
 * the number KHC5002 are refused, while KHC5001 is taken.
 */
const withCode = (BigCustomerCode: string) => ({
  ...agreement,
  selectedCabin: { BigCustomerCode },
});

const refusal = (Msg: RegExp) => ({ Code: -1, Msg: expect.stringMatching(Msg) });

// A row without a message stands for an order that is taken. The offered flight costs 1280 + 50
// tax = 1330, so a total of 1329 fails on the sum, while a fare of 1279 with that same total
// agrees with itself and fails on the price.
it.each<[why: string, product: object, Msg: RegExp | undefined]>([
  ['what was offered', flight, undefined],
  ['another total', { ...flight, TotalAmount: 1329 }, /¥1329 与费用明细合计 ¥1330 不符/],
  [
    'a line for nobody',
    { ...flight, TicketExpenses: [fare, fare] },
    /有 2 位 ADT 旅客，订单有 1 位/,
  ],
  [
    'another fare',
    priced({ TicketPrice: 1279 }),
    /CZ3101 的成人票现为 ¥1280，税费 ¥50，与订单的 ¥1279/,
  ],
  ['the price of a child', priced({ TicketPrice: 640 }), /现为 ¥1280/],
  ['the fare of another class', priced({}, { CabinCode: 'V' }), /请重新查询/],
  ['the fare before the price check', onDearer(listed), /ZH4330 .*，请重新查询/],
  ['the fare that the check has told', onDearer(listed + 50), undefined],
  ['an agreement without its number', priced({ TicketPrice: 900 }, agreement), /签约企业/],
  ['that of another company', priced({ TicketPrice: 900 }, withCode('KHC5002')), /签约企业/],
  ['their own agreement', priced({ TicketPrice: 910 }, withCode('KHC5001')), undefined],
  ['insurance to the cent', insurance(59.7), undefined],
  ['insurance for others', insurance(19.9), /¥19.9 与费用明细合计 ¥59.7/],
  ['a boat trip', activity(), undefined],
  ['a boat trip on no day', activity({ UseDate: undefined }), /使用日期/],
  ['a boat trip that is not sold', activity({ PPSalesUnitCode: `${boat.Code}-4` }), /没有这个套餐/],
  ['a boat trip for a child', activity({ PPSalesUnitCode: `${boat.Code}-2` }), /当日价格为/],
])('%s', async (_why, product, Msg) => {
  const answer = Msg ? refusal(Msg) : { SOShortNr: expect.any(String) };
  expect(await place([product])).toMatchObject(answer);
});

it('sells a way with a change for one price, which the first of its tickets carries', async () => {
  const [first, second] = ticketsWithChange(20);
  expect((await read(await place([first, second]))).TotalAmount).toBe(first.TotalAmount);
  const { TotalAmount, TicketExpenses } = first;
  // The second ticket repeats the whole price here, so its own amounts agree; it is still refused,
  // because the first one carries the fare for both.
  const again = { ...second, TotalAmount, TicketExpenses };
  expect(await place([first, again])).toMatchObject(refusal(/与订单的/));
});

it.each([
  ['a travel policy', { TravelPolicyID: 41 }, 'Public'],
  ['only a cost centre', { CostCenterID: 105, CostCenterInfo: '应用研发' }, 'Public'],
  ['neither', { CostCenterInfo: null }, 'Private'],
])('with %s an order and all that goes with it is told apart', async (_with, PSOTicket, nature) => {
  // The insurance has no PSOTicket of its own, yet it has to come out with the nature of the
  // flight beside it.
  const order = await place([{ ...flight, PSOTicket }, insurance(59.7)]);
  const natures = (await read(order)).Orders.map(({ TravelNatureCode }) => TravelNatureCode);
  expect(natures).toEqual([nature, nature]);
});

const bookedAlready = async () => {
  const Segments = [
    { DepartureDate: day(20), ArrivalDate: day(20), DepartureCity: 'CAN', ArrivalCity: 'BJS' },
  ];
  const Passengers = [{ Name: '陈立群', CertNr: 'E1', Segments }];
  return (await agency.service('Ormida.CheckPassengerJournal', { Passengers })).PassengerOrders;
};

it('counts no journey as booked that was refused', async () => {
  // Orders of the tests above could be found as well, and the match below allows exactly one.
  await agency.post('/control/reset', '');
  const { SOShortNr, ID } = await place([{ ...flight, ...monthly }], {
    CustomerApproveStatusID: 25,
  });
  expect(await bookedAlready()).toMatchObject([{ SOShortNr }]);
  const plan = { SOID: ID, RoleID: 22, RoleName: '部门经理', SeqNr: 1 };
  // The plan names 500002 as approver, and the refusal below comes from that same user. Until then
  // the journey counts as booked.
  await agency.rest('Biz3.PSOCustomerApproveRoutingAdd', {
    CusApproveRoutingPlans: [{ ...plan, CusApproveRoleUsers: [{ UserCode: '500002' }] }],
  });
  const no = { SOID: ID, IsPass: false, UserCode: '500002' };
  await agency.rest('Biz3.PSOCustomerActuallyApprovalAdd', no);
  expect(await bookedAlready()).toEqual([]);
});

it('owes nothing for a flight that is sold out when the order comes, and asks nobody', async () => {
  const order = await place([{ ...air([[4, 5]], [0]), ...personal }], {
    CustomerApproveStatusID: 25,
  });
  // The order is taken at first; that its reservation failed is read only after this step.
  later(10);
  const soldOut = { BalanceAmount: 0, ReceivedAmount: 0, IsPayable: false };
  expect(await read(order)).toMatchObject({
    ...soldOut,
    Orders: [{ StatusID: OrderState.reservationFailed }],
  });
});

const withCoupon = (CashCouponNr: unknown, CashCouponAmount: number) => ({
  ...flight,
  SalesOrderAdvanceCashCoupon: { CashCouponNr, CashCouponAmount },
});

it.each([
  ['flights abroad', '5520000002', 100],
  ['hotels', '5520000003', 60],
])('takes no coupon for %s', async (_goods, number, amount) => {
  expect(await place([withCoupon(number, amount)])).toMatchObject(
    refusal(/不符合现金券的使用条件/),
  );
});

it('takes the coupon for people from Hubei when one of them travels', async () => {
  const campaign = { ChcpnCode: '10147461', UserCode: '500001', UserTypeCode: 'US4' };
  const { CashCoupons } = await agency.service('CouponSys.CashCouponGet', campaign);
  const [{ CcpCode, CcpAmounts }] = CashCoupons as [{ CcpCode: string; CcpAmounts: number }];
  // The same order goes in twice and only the passengers differ, so the refusal hangs on them
  // alone. The second time the identity number begins with 42, the code for Hubei, and the coupon
  // comes off the full 1330.
  const order = [withCoupon(CcpCode, CcpAmounts)];
  expect(await place(order)).toMatchObject(refusal(/限湖北籍旅客/));
  const one = { PassengerName: '徐雪梅', PassengerTypeCode: 'ADT', CertTypeCode: 'ID' };
  const Passengers = [{ ...one, CertNr: '420000199310161221' }];
  expect(await place(order, { Passengers })).toMatchObject({ TotalAmount: 1330 - CcpAmounts });
});

it('refuses what a small deposit does not cover', async () => {
  const Title = '现金账户余额不足';
  const more = { BookerID: '500004' };
  // Spread last, deposit wins over the way of paying that flight got from personal. This refusal
  // is recognised by its Title and not by its Msg.
  expect(await place([{ ...flight, ...deposit }], more)).toMatchObject({ Code: -1, Title });
});
