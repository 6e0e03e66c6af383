/*
 * Follows orders at one shared agency from booking to payment, tickets, approval or cancellation,
 * and checks what they take from companies and coupons. What a test leaves taken stays so for the
 * next ones. Balances are therefore compared with those read earlier in the same test, and the two
 * coupon tests use different coupons. Waiting is done by moving the clock, which is restored after
 * each test.
 */
import { air } from '../flights/demoFlights';
import { testAgency } from '../testing';
import { BOOKER as BookerID, deposit, later, monthly, orderDesk, personal } from './orderDesk';
import { OrderState } from './states';
import { Ticket } from './ticket';

const agency = testAgency();
const { balance, place, read } = orderDesk(agency);
afterEach(() => jest.restoreAllMocks());

it('reads an order as it was placed, and leads it to its payment', async () => {
  const order = await place([
    {
      ...air(
        [
          [0, 5],
          [1, 7],
        ],
        [0],
      ),
      ...personal,
    },
  ]);
  expect(order).not.toHaveProperty('Code');
  // The clock has not been moved, so this reads the order within the five seconds that booking
  // takes.
  const trade = await read(order);
  expect(trade).toMatchObject({
    TotalAmount: 2730,
    IsPayable: false,
    Orders: [
      { StatusID: OrderState.submitted, Intro: '广州-北京-广州', Passengers: [{ Name: '陈立群' }] },
    ],
  });
  // Past those five seconds. The booker pays himself, so the order now waits for him, and no timed
  // step leads a first booking on from there.
  later(10);
  expect(await read(order)).toMatchObject({
    IsPayable: true,
    Orders: [{ StatusID: OrderState.awaitingPayment }],
  });
});

it('can be cancelled when there were no seats, and the company has its money back', async () => {
  const before = await balance('C5001');
  const order = await place([{ ...air([[4, 5]], [0]), ...monthly }]);
  later(60);
  expect(await read(order)).toMatchObject({
    IsPayable: false,
    Orders: [{ StatusID: OrderState.reservationFailed }],
  });
  const { SOShortNr } = order;
  // The failed reservation has already given the money back. Cancelling must not add it again,
  // which isGivenBack prevents.
  await agency.rest('ABIS.SalesOrderCancel', { SOShortNr, OperatorUserCode: BookerID });
  expect(await balance('C5001')).toEqual(before);
});

it('issues the tickets of a company that pays by the month', async () => {
  const [before, quota] = await balance('C5001');
  const order = await place([{ ...air([[0, 5]], [0]), ...monthly }]);
  expect(await balance('C5001')).toEqual([before, quota! - 1330]);
  later(10);
  expect((await read(order)).Orders[0]!.StatusID).toBe(OrderState.issuing);
  // Makes 70 seconds in all. Issuing began at 5 and takes 30, so the tickets are there from 35 on.
  later(60);
  const [ticket] = (await read(order)).Orders;
  expect(ticket).toMatchObject({
    StatusID: OrderState.issued,
    Passengers: [{ StatusID: Ticket.holds }],
  });
  expect(ticket!.Passengers[0]!.TicketNr).not.toBe('');
});

it('waits for the approvers of a company, and asks them only once they are named', async () => {
  const order = await place([{ ...air([[0, 5]], [0]), ...monthly }], {
    CustomerApproveStatusID: 25,
  });
  // Waiting for approval has no timed step, so even an hour changes nothing.
  later(3600);
  expect((await read(order)).Orders[0]!.StatusID).toBe(OrderState.awaitingApproval);
  const approve = () =>
    agency.rest('Biz3.PSOCustomerActuallyApprovalAdd', {
      SOID: order.ID,
      IsPass: true,
      UserCode: '500002',
    });
  expect(await approve()).toMatchObject({ Msg: '该订单现在不由您审批' });
  const plan = { RoleID: 22, RoleName: '部门经理', SeqNr: 1 };
  await agency.rest('Biz3.PSOCustomerApproveRoutingAdd', {
    CusApproveRoutingPlans: [
      { ...plan, SOID: order.ID, CusApproveRoleUsers: [{ UserCode: '500002' }] },
    ],
  });
  // The company pays by the month, so approval leads straight to issuing, without a payment.
  expect(await approve()).toMatchObject({ Result: { CustomerDocStatusID: OrderState.issuing } });
});

it('refuses what a deposit does not cover, and takes nothing from it', async () => {
  // The deposit is checked before anything is taken, so a refusal leaves nothing to undo.
  const before = await balance('C5002');
  const order = { ...air([[0, 5]], [0]), ...deposit };
  expect(await place([order], { BookerID: '500004' })).toMatchObject({
    Code: -1,
    Title: '现金账户余额不足',
  });
  expect(await balance('C5002')).toEqual(before);
});

it('takes a cash coupon once, and only from its owner', async () => {
  const SalesOrderAdvanceCashCoupon = { CashCouponNr: '5520000001', CashCouponAmount: 30 };
  const order = { ...air([[0, 5]], [0]), ...personal, SalesOrderAdvanceCashCoupon };
  // This has to come first: the refusal must leave the coupon unused, or its owner could not spend
  // it next. He then pays 1330 - 30 = 1300.
  expect(await place([order], { BookerID: '500002' })).toMatchObject({ Code: -1 });
  expect((await read(await place([order]))).TotalAmount).toBe(1300);
  expect(await place([order])).toMatchObject({ Code: -1, Msg: '所选现金券不可用，请重新选择' });
  const { Result } = await agency.rest('Payment.CcpByBookIdGet', { BookerId: BookerID });
  expect((Result as { CouponInfos: object[] }).CouponInfos).toContainEqual(
    expect.objectContaining({ CcpCode: '5520000001', UseStatus: 2 }),
  );
});

it('gives back what a cancelled order has taken', async () => {
  const before = await balance('C5001');
  const SalesOrderAdvanceCashCoupon = { CashCouponNr: '5520000002', CashCouponAmount: 100 };
  const order = { ...air([[6, 5]], [0]), ...monthly, SalesOrderAdvanceCashCoupon };
  const placed = await place([order], { CustomerApproveStatusID: 25 });
  // Without this, the comparison after cancelling would also hold if nothing had ever been taken.
  expect(await balance('C5001')).not.toEqual(before);
  const { SOShortNr } = placed;
  await agency.rest('ABIS.SalesOrderCancel', { SOShortNr, OperatorUserCode: BookerID });
  expect(await balance('C5001')).toEqual(before);
  // Succeeds only if cancelling has made the coupon usable again.
  expect(await place([order])).toHaveProperty('SOShortNr');
});

it('shows an order only to its booker', async () => {
  const { SOShortNr: TradeID } = await place([{ ...air([[0, 5]], [0]), ...personal }]);
  expect(await agency.rest('ABIS.SimTradeGet', { TradeID, BookerID: '500004' })).toMatchObject({
    Code: 1,
    Result: null,
  });
});
