/*
 * Runs the placing of orders from form to agency against a simulated agency, through a small
 * booking of flights that supplies what `BookingStore` leaves abstract. The tests fill in a form,
 * submit it, and then read the order back or count the requests that reached the agency. One
 * agency and one session serve them all, so counts are compared before and after and never taken
 * as absolute. Faults that are set on a service beforehand show what happens when a request or its
 * answer gets lost.
 */
import type { BookingUser } from '@/net/bookingUser';
import type { ApproveRule } from '@/net/services/ApproveInfo';
import { EmployeeInfo } from '@/net/services/EmployeeInfo';
import { OrderInfo } from '@/net/services/OrderInfo';
import { PassengerInfo } from '@/net/services/PassengerInfo';
import { PaymentInfo } from '@/net/services/PaymentInfo';
import { session } from '@/net/session';
import { settings } from '@/settings';
import { air } from '../../../../agency/flights/demoFlights';
import { agencyFor } from '../../../../agency/testing';
import { Product } from '../codes';
import { roundYuan } from '../money';
import type { InsuranceSelection } from './addOns';
import { fetchApproveRouting } from './approvalRoute';
import { ruledStatus } from './approvals';
import { BookingStore } from './BookingStore';
import { insuranceLines, insuranceOrder } from './insuranceOrder';
import type { OrderPassenger } from './orderPassengers';
import { EXPRESS_FEE, productOrder, type OrderTerms } from './salesOrder';
import type { BusinessInfo } from './BusinessTerms';
import { approvedApplication, numberOf, read } from './testing';

const agency = agencyFor(settings);
beforeAll(() => session.start('500001'));

const insurance = {
  ProductCode: '1206',
  ProductName: '意外险',
  AdultPrice: 19.9,
  ChildPrice: 10,
  VendorUnitPrice: 2.5,
} as InsuranceSelection;

const FARE = { ADT: 1330, CHD: 690, INF: 0 };

/** One flight, a product order for each traveller, and insurance for all. */
class Flight extends BookingStore {
  protected override readonly category = Product.domesticFlight;
  /**
   * `comboCategory` looks a code up under the second distinct category among the products. Tickets
   * come first and insurance second, so 4 is the key that it finds.
   */
  protected override readonly comboCodes = { 4: 'AIR+INS' };
  /**
   * The base answers false. Saying true here brings the address into the terms and, through
   * `paidOnce`, the fee onto the first product, so `getTotalPrice` must count that fee once as
   * well.
   */
  protected override get isByExpress() {
    return this.deliveryType === 1;
  }
  get getTotalPrice() {
    const ages = this.travellers.map(({ ageGroup }) => ageGroup);
    const amounts = [
      ...ages.map((age) => FARE[age]),
      ...insuranceLines(insurance, ages).map(({ TotalAmount }) => TotalAmount),
      this.isByExpress ? EXPRESS_FEE : 0,
      -(this.couponInfo?.CcpAmounts ?? 0),
    ];
    // Prices such as 19.9 have no exact binary form, so the sum is rounded before it is compared
    // with the order's total.
    return roundYuan(amounts.reduce((total, amount) => total + amount, 0));
  }
  protected override productOrders(terms: OrderTerms, passengers: readonly OrderPassenger[]) {
    const tickets = passengers.map(({ PassengerTypeCode: age }, PassengerIndex) => ({
      ...productOrder(terms, {
        ProductCategoryID: this.category,
        TotalAmount: FARE[age],
        cost: 90,
      }),
      ...air([[0, 20]], [PassengerIndex], age === 'CHD' ? 1 : 0),
    }));
    // Insurance goes last: `compose` puts the coupon and the express fee on whatever product comes
    // first, which is to be a ticket.
    return [...tickets, insuranceOrder(terms, insurance, passengers)];
  }
}

const booker = (...rights: string[]) =>
  ({
    Account: '500001',
    EmpName: '陈立群',
    Phone: '139',
    Email: '',
    CorpCode: 'C5001',
    Permission: { DataAccessPermissions: rights.map((SysKey) => ({ SysKey })) },
  }) as BookingUser;

/** A trip on business of these employees. */
async function onBusiness(rights: string[], codes: string[], more: object = {}) {
  // The page has room for nine, so no more employees than that can be asked for at once.
  const query = { PersonCode: codes.join(), PageSize: 9, PageCount: 1 };
  const { EmployeeInfos } = (await EmployeeInfo.getList(query))!.Result;
  const param = { isPrivate: false, ticketType: 0 as const, ...more };
  return new Flight({ user: booker(...rights), param, employees: EmployeeInfos });
}

/**
 * Reads the order back by its number, so that tests judge what has arrived and not what the form
 * composed.
 */
async function placed(store: BookingStore) {
  return read(numberOf(await store.submit()));
}

/**
 * Has no limit of its own: a condition that never comes true ends with the time limit of the test.
 */
const until = async (holds: () => boolean) => {
  while (!holds()) await new Promise((resolve) => setTimeout(resolve, 10));
};

const method = 'Ormida.Order.SalesOrderAddAutoFlow';
const countOrders = async () => (await agency.control.requests(method)).length;

test('a family pays what the form says, with coupon, insurance and papers by express', async () => {
  const store = new Flight({
    user: booker(),
    param: { isPrivate: true, ticketType: 0 },
    deliveryType: 1,
  });
  await store.lists.reload();
  const { Passengers } = (await PassengerInfo.getList({ AccountCode: '500001' }))!.Result;
  const { CouponInfos } = (await PaymentInfo.getCcpByBookId({ BookerId: '500001' }))!.Result;
  const family = (['ADT', 'CHD'] as const).map((age) => {
    const one = Passengers.find(({ PassengerAgeSection }) => PassengerAgeSection === age)!;
    return { ...one, defaultCertificate: one.Credentials[0] };
  });
  const couponInfo = CouponInfos.find(({ CcpCode }) => CcpCode === '5520000001');
  store.edit({ passengers: family, couponInfo });
  // Adult 1330, child 690, insurance 19.9 + 10 = 29.9, express 20, less a coupon of 30: 2039.9 in
  // all.
  expect(store.getTotalPrice).toBe(1330 + 690 + 29.9 + 20 - 30);

  const order = await placed(store);
  expect(order.TotalAmount).toBe(store.getTotalPrice);
  // Each traveller has a ticket of his own, then one insurance order covers both. Its first
  // passenger is the first of the family again, hence his name at both ends.
  expect(order.Orders.map((one) => one.Passengers[0]!.Name)).toEqual([
    ...family.map(({ FullName }) => FullName),
    family[0]!.FullName,
  ]);
});

test('a company pays by the month, and its approvers decide first: asked for once, and named once', async () => {
  const asked = () => agency.control.requests('Biz3.CustomerCompanyApproveByCompCode');
  const before = (await asked()).length;
  const store = await onBusiness(['Payment_Balance', 'Payment_Month'], ['600003', '600001']);
  // Creating the form asks for nothing yet, but its lists count as loading from the start.
  expect(store.lists.status).toBe('loading');
  await Promise.all([store.lists.reload(), store.business.load()]);
  const [first] = store.employeeList;
  // The purpose is the company's first one, as no preset names another. The right to pay from the
  // balance is listed first, yet paying by the month wins: `paymentMethodsOf` has an order of its
  // own, and the form takes the second entry after personal payment.
  expect(store.business.info).toMatchObject({
    TravelPurpose: '拜访客户',
    CostCenterInfo: first!.CostCenterName,
    PaymentMethodID: 5,
  });
  expect(first!.defaultCertificate).toMatchObject({ Name: 'ID', CertificateName: '身份证' });
  const order = await placed(store);
  expect(order.Orders[0]).toMatchObject({ StatusID: 2, TravelPurpose: '拜访客户' });
  // `toMatchObject` tolerates further properties, but arrays must agree in length. An approver
  // named twice for the two travellers would therefore fail here.
  expect(store.approval).toMatchObject({
    CustomerApproveStatusID: 25,
    Approves: [{ ApprovalUsers: [{ PersonCode: '600003' }] }],
  });
  expect((await asked()).length).toBe(before + 1);
  // The approvers may still be waiting for their notice when `submit` answers, so this polls for
  // it.
  await until(() => store.notice?.telling === 'told');
  expect(await fetchApproveRouting(order)).toMatchObject([{ RoleName: '审批名单' }]);
});

test('what was approved beforehand needs nobody, and its application is used up', async () => {
  const application = await approvedApplication(agency);
  const store = await onBusiness([], ['600003'], { BTANr: application });
  // The first attempt to mark the application as used gets lost, so the test passes only if the
  // update is sent again after the order was placed.
  await agency.control.fault('BIZ.BTAUpdateStatus', { kind: 'drop', times: 1 });
  expect((await placed(store)).Orders[0]!.StatusID).toBe(1);
  const { ID } = application;
  const isUsed = async () => {
    const { Detail } = await agency.service('BIZ.BusinessTripApplicationByID', { ID });
    return (Detail as { StatusID: number }).StatusID === 5;
  };
  // Every round awaits a request, so the loop needs no pause. `until` takes only conditions that
  // answer at once.
  while (!(await isUsed()));
});

test('under an application that was used, closed or never approved nothing is ordered', async () => {
  const application = await approvedApplication(agency);
  // A new form each time: one that has placed its order would simply answer with that order again,
  // and the application would not be put to the test.
  const order = async () => {
    const store = await onBusiness([], ['600003'], { BTANr: application });
    return store.submit();
  };
  const number = numberOf(await order());
  // Counted after the first order, which was rightly placed, so that the two refusals below must
  // add nothing.
  const before = await countOrders();
  const message = `该出差申请已经预订过，订单号：${number}`;
  expect(await order()).toMatchObject({ status: 'refused', message });
  const closed = await approvedApplication(agency);
  await agency.service('BIZ.BTAUpdateStatus', { ID: closed.ID, StatusID: 6 });
  const late = await onBusiness([], ['600003'], { BTANr: closed });
  expect(await late.submit()).toMatchObject({ message: '该出差申请关闭，不能预订' });
  expect(await countOrders()).toBe(before);
});

test.each([
  ['Biz3.CustomerCompanyApproveByCompCode', '客公司的审批人获取失败，请检查网络后重试'],
  ['Biz3.CusApproveUserByUserCode', '审批规则获取失败，请检查网络后重试'],
])('without an answer of %s no order goes out', async (rules, message) => {
  const store = await onBusiness([], ['600001']);
  await agency.control.fault(rules, { kind: 'drop' });
  const before = await countOrders();
  expect(await store.submit()).toEqual({ status: 'refused', title: '', message });
  expect(await countOrders()).toBe(before);
});

test('pressed twice an order goes out once, also when its answer is lost', async () => {
  const store = await onBusiness([], ['600001']);
  await agency.control.fault(method, { kind: 'answerLost' });
  const before = await countOrders();
  // Both presses get past the check for an earlier order, because `sent` is set only once
  // `placeOrder` has answered. That they still make one order is therefore up to `placeOrder`, not
  // to the form.
  const [first, second] = await Promise.all([store.submit(), store.submit()]);
  // The later press tells its user.
  expect([first.status, second.status]).toEqual(['asked again', 'placed']);
  expect(await store.submit()).toEqual(second);
  expect(await countOrders()).toBe(before + 1);
});

test('while nobody can tell what was ordered before, or whether it came of this, nothing is sent', async () => {
  const store = await onBusiness([], ['600001']);
  await agency.control.fault(method, { kind: 'answerLost', times: 1 });
  const before = await countOrders();
  // Kept before the spy replaces it, so that the real list can answer once in between.
  const { getBizSimTrades } = OrderInfo;
  const list = jest.spyOn(OrderInfo, 'getBizSimTrades').mockResolvedValue(null);
  const refusal = { status: 'refused', message: '提交订单失败，请检查网络后重试' };
  // Without the list of earlier orders nobody knows whether this one exists already, so it is
  // refused before it is sent, and the lost answer is still to come.
  expect(await store.submit()).toMatchObject(refusal);
  expect(await countOrders()).toBe(before);
  // Now it is sent, and its answer gets lost.
  list.mockImplementationOnce(getBizSimTrades);
  expect(await store.submit()).toEqual({ status: 'unknown' });
  // An order without a known fate counts as on its way: pressing again only asks what became of it
  // and sends nothing.
  expect(await store.submit()).toEqual({ status: 'unknown' });
  list.mockRestore();
  // The remark changes the print of the wish but not the order that was sent. `submit` thus
  // answers with the earlier order and a note that the change is not in it.
  store.editBooking({ Remark: '要靠窗' });
  const note = '您之前提交的订单已经下单成功，之后的修改没有包含在内';
  expect(await store.submit()).toMatchObject({ status: 'placed', note });
  expect(await countOrders()).toBe(before + 1);
});

test('a deposit pays for what it exceeds', async () => {
  const { business } = await onBusiness(['Payment_Balance'], ['600001']);
  // The comparison is strict: a deposit that merely equals the total does not cover it. Each call
  // asks for the balance anew.
  expect([await business.coversDeposit(49999), await business.coversDeposit(50000)]).toEqual([
    true,
    false,
  ]);
  // With any other way to pay the deposit does not matter, and `coversDeposit` agrees without
  // asking for it.
  business.edit({ PaymentMethodID: 1 });
  expect(await business.coversDeposit(50000)).toBe(true);
});

// The status is 25 where the condition of a rule is met and 13 where it is not. `NoNeed` outweighs
// the rest: the first row has passengers as its rule demands, and still yields 0.
test.each<[rule: object, hasPassengers: boolean, info: object, status: number]>([
  [{ NoNeed: true, HasPassenger: true }, true, {}, 0],
  [{ HasPassenger: true }, true, {}, 25],
  [{ HasPassenger: true }, false, {}, 13],
  [{ ViolationApproval: true }, false, { IsContrPolicy: true }, 25],
  [{ CompanyMonthPayment: true }, false, { PaymentMethodID: 5 }, 25],
  [{ CompanyMonthPayment: true }, false, { PaymentMethodID: 1 }, 13],
  [{ CompanyPayment: true }, false, { PaymentMethodID: 9 }, 25],
])('the rule %j, with passengers: %s, %j: %i', (ApproveContent, hasPassengers, info, status) => {
  const rule = { ApproveContent } as ApproveRule;
  expect(ruledStatus(rule, { hasPassengers, info: info as BusinessInfo })).toBe(status);
});
