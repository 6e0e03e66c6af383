/*
 * Follows orders on their way through approval, almost wholly through the agency's REST calls, and
 * checks what approvers and bookers are told at each point. All tests share one agency, so orders
 * and decisions of one test stay there for those after it. A test either takes a waiting order
 * from the demo data or places its own, names its approvers, and then alternates between deciding
 * and reading back the route, the lists or the notices.
 */
import dayjs from 'dayjs';
import { day } from '../dates';
import { air } from '../flights/demoFlights';
import { testAgency } from '../testing';
import { monthly, orderDesk } from './orderDesk';
import { OrderState } from './states';

const agency = testAgency();
const { place } = orderDesk(agency);

const [BOOKER, MANAGER, DIRECTOR] = ['500001', '500002', '500003'];

interface Trade {
  TradeID: string;
  /**
   * Deciding takes this number of the whole order, while a search by TradeID takes the short one;
   * the ID inside Orders belongs to a single product and is what the route is asked by.
   */
  InnerID: { ID: number };
  BookerID: string;
  Orders: {
    OrderID: string;
    InnerID: { ID: number };
    OrderType: number;
    StatusID: number;
    Intro: string;
    Policy: { IsContrPolicy: boolean };
  }[];
}

/**
 * The answer is null when neither approver code is given, so the cast holds only for calls that
 * name one. Later keys win, which lets a test replace the company.
 */
async function trades(wanted: object) {
  const { Result } = await agency.rest('ABIS.BizSimTradeGetList', {
    BookerCompanyCode: 'C5001',
    ...wanted,
  });
  return Result as { TotalResults: number; Trades: Trade[] };
}
const waiting = (PSOCARPUserCode: string) => trades({ PSOCARPUserCode });
const decided = (PSOCAAUserCode: string) => trades({ PSOCAAUserCode });

/**
 * Gives back the whole answer instead of its Result, because a refused decision is told by Code
 * and Msg.
 */
const decide = ({ InnerID }: Trade, UserCode: string, IsPass: boolean) =>
  agency.rest('Biz3.PSOCustomerActuallyApprovalAdd', { SOID: InnerID.ID, IsPass, UserCode });

const numbers = ({ Trades }: { Trades: Trade[] }) => Trades.map(({ TradeID }) => TradeID);

/** By its first product. */
async function route({ Orders: [first] }: Trade) {
  const { Result } = await agency.rest('Biz3.PSOCusApproveRoutingBySOID', {
    PSOID: first!.InnerID.ID,
  });
  return (Result as { CusApproveRoutings: object[] }).CusApproveRoutings;
}

it.each([MANAGER, DIRECTOR])('has orders of every sort for approver %s', async (approver) => {
  const orders = (await waiting(approver!)).Trades.map((one) => one.Orders);
  // Compared as one object, so that a failure shows which sort is missing. An order with a single
  // product has no second one to compare and does not count as together.
  const sorts = {
    breach: orders.some(([first]) => first!.Policy.IsContrPolicy),
    together: orders.some(([first, second]) => second && second.Intro === first!.Intro),
    insurance: orders.some((products) => products.some(({ OrderType }) => OrderType === 4)),
  };
  expect(sorts).toEqual({ breach: true, together: true, insurance: true });
  // The paging test below needs well over twenty decided orders for the manager.
  expect((await decided(approver!)).TotalResults).toBeGreaterThan(30);
});

it('leads an order from one approver to the next, and then to its tickets', async () => {
  // Approvers are left out of the way of their own orders, so one from this booker has both steps.
  const order = (await waiting(MANAGER)).Trades.find(({ BookerID }) => BookerID === BOOKER)!;
  // With no decision yet only the first step is asked. The refused attempt records nothing, so the
  // manager can still decide next.
  expect(await decide(order, DIRECTOR, true)).toMatchObject({ Msg: '该订单现在不由您审批' });
  // One decision for two steps: the order goes on waiting.
  expect(await decide(order, MANAGER, true)).toMatchObject({
    Code: 0,
    Result: { Flag: 0, CustomerDocStatusID: OrderState.awaitingApproval },
  });
  expect(numbers(await waiting(MANAGER))).not.toContain(order.TradeID);
  expect(numbers(await decided(MANAGER))).toContain(order.TradeID);
  expect(numbers(await waiting(DIRECTOR))).toContain(order.TradeID);
  expect(await route(order)).toMatchObject([
    { SeqNr: 1, ApproveUserName: '林婉清', IsPass: true, OperationDate: expect.any(String) },
    { SeqNr: 2, ApproveUserCode: DIRECTOR, IsPass: null, StatusID: 12, OperationDate: null },
  ]);
  // The second decision completes the two steps and moves the products on.
  expect(await decide(order, DIRECTOR, true)).toMatchObject({
    Result: { CustomerDocStatusID: OrderState.issuing },
  });
  // Whether the order still waits is checked before whose turn it is, hence the message about its
  // state.
  expect(await decide(order, DIRECTOR, false)).toMatchObject({
    Code: 1,
    Msg: '该订单出票中，不能再审批',
  });
});

/** An order that waits for its approvers, and how to name them: step by step, with their numbers. */
async function unnamed(booker = BOOKER, traveller = '陈立群') {
  const flight = { ...air([[0, 5]], [0]), ...monthly, TravelNatureCode: 'Public' };
  const Passengers = [{ PassengerName: traveller, PassengerTypeCode: 'ADT' }];
  const more = { BookerID: booker, CustomerApproveStatusID: 25, Passengers };
  const { ID, SOShortNr } = await place([flight], more);
  // Each argument is one step, and its place gives SeqNr: [MANAGER], [DIRECTOR] become steps 1 and
  // 2, while [MANAGER, DIRECTOR] is step 1 with two holders.
  const name = (...steps: string[][]) =>
    agency.rest('Biz3.PSOCustomerApproveRoutingAdd', {
      CusApproveRoutingPlans: steps.map((users, index) => ({
        SOID: ID,
        RoleID: 22,
        RoleName: '部门经理',
        SeqNr: index + 1,
        CusApproveRoleUsers: users.map((UserCode) => ({ UserCode })),
      })),
    });
  const read = async () => {
    const query = { TradeID: SOShortNr, BookerID: booker };
    const { Result } = await agency.rest('ABIS.SimTradeGet', query);
    return (Result as { Trade: Trade }).Trade;
  };
  return { name, read };
}

it('lets one approver of a step decide for the others, and ends with a refusal', async () => {
  const { name, read } = await unnamed();
  await name([MANAGER, DIRECTOR]);
  const order = await read();
  // An undecided step lists every holder, so both entries have number 1.
  expect(await route(order)).toMatchObject([{ SeqNr: 1 }, { SeqNr: 1 }]);
  await decide(order, DIRECTOR, false);
  // For arrays toMatchObject compares the length too, so this also shows that the manager has
  // dropped out of the decided step.
  expect(await route(order)).toMatchObject([{ ApproveUserCode: DIRECTOR, IsPass: false }]);
  expect(await decide(order, MANAGER, true)).toMatchObject({
    Msg: '该订单审批拒绝，不能再审批',
  });
  expect((await read()).Orders[0]).toMatchObject({ StatusID: OrderState.refused });
});

// Expected are pairs of step number and approver. In the second case step 1 disappears but the
// other keeps its number 2; whose turn it is goes by position in the list, so it is asked at once.
it.each([
  ['others of the same step', [[MANAGER, DIRECTOR]], [[1, DIRECTOR]]],
  ['the next step, where the booker alone holds one', [[MANAGER], [DIRECTOR]], [[2, DIRECTOR]]],
  ['nobody, if there is nobody else', [[MANAGER], [MANAGER]], []],
])('never asks the booker to approve, but %s', async (_, steps, expected) => {
  const { name, read } = await unnamed(MANAGER);
  const { Msg } = await name(...steps);
  const asked = (await route(await read())) as { SeqNr: number; ApproveUserCode: string }[];
  expect(asked.map((one) => [one.SeqNr, one.ApproveUserCode])).toEqual(expected);
  // With everybody filtered out the naming is refused and the order has no approvers, which leaves
  // nothing to decide.
  if (!expected.length) return expect(Msg).toMatch('下单人不能审批自己的订单');
  const order = await read();
  expect(await decide(order, MANAGER, true)).toMatchObject({ Msg: '该订单现在不由您审批' });
  expect(await decide(order, DIRECTOR, true)).toMatchObject({ Code: 0 });
});

it('names approvers once: an app that has lost the answer may ask again', async () => {
  const { name, read } = await unnamed();
  await name([MANAGER], [DIRECTOR]);
  const order = await read();
  await decide(order, MANAGER, true);
  // The second naming, in reverse order, succeeds but changes nothing. Decisions belong to steps
  // by position, so swapped steps would put the manager's approval on the director's step.
  expect(await name([DIRECTOR], [MANAGER])).toMatchObject({ Code: 0 });
  expect(await route(order)).toMatchObject([
    { ApproveUserCode: MANAGER, IsPass: true },
    { ApproveUserCode: DIRECTOR, IsPass: null },
  ]);
});

it('pages and searches within what an approver may see', async () => {
  const all = numbers(await decided(MANAGER));
  const pages = await Promise.all(
    [0, 1].map(async (PageNo) =>
      numbers(await trades({ PSOCAAUserCode: MANAGER, PageNo, PageSize: 10 })),
    ),
  );
  // Pages count from 0; two of ten joined must equal the first twenty, without gap or repetition.
  expect(pages.flat()).toEqual(all.slice(0, 20));
  expect(numbers(await trades({ PSOCAAUserCode: MANAGER, TradeID: all[3] }))).toEqual([all[3]]);
  // A number search stays within the list asked for: an order the manager has decided no longer
  // waits for him.
  expect(await trades({ PSOCARPUserCode: MANAGER, TradeID: all[3] })).toMatchObject({
    TotalResults: 0,
  });
  expect(await trades({})).toBeNull();
  expect(await trades({ BookerCompanyCode: 'C5002', PSOCARPUserCode: MANAGER })).toMatchObject({
    TotalResults: 0,
  });
});

it.each([
  ['陈立群', 'C5001', '600001', 8],
  ['周雨桐', 'C5002', '600004', 3],
  ['罗启明', 'C5002', '600006', undefined],
])('knows the next trip of %s', async (_name, BookerCompanyCode, PassengerCode, category) => {
  const { Result } = await agency.rest('ABIS.CustomerJourneyByConditionGet', {
    BookerCompanyCode,
    PassengerCode,
    ProductCategoryID: '3,8,9',
    PageSize: 1,
    PageCount: 1,
    IsPassengerOutTicket: true,
    StartDate: dayjs().format(),
    EndDate: day(366),
  });
  const { JourneyInfos } = Result as {
    JourneyInfos: { PSOShortNr: string; ProductCategoryID: number }[];
  };
  // The traveller without a category has no coming trip, so the list is empty and both sides are
  // undefined.
  expect(JourneyInfos[0]?.ProductCategoryID).toBe(category);
  if (!category) return;
  const { Result: detail } = await agency.rest('ABIS.SimOrderGet', {
    OrderID: JourneyInfos[0]!.PSOShortNr,
  });
  expect(detail).toMatchObject({ Order: { OrderType: category, Passengers: [{}] } });
});

it('sends a notice to each approver who is asked, and names in it who decided', async () => {
  const notices = async (RecipientUserCode: string) => {
    const query = { RecipientUserCode, BusinessTypeID: 109, MsgTypeID: 13 };
    const { Result } = await agency.rest('Knowledge.MsgListGet', {
      ...query,
      PageIndex: 1,
      PageSize: 99,
    });
    const { MessageList } = Result as { MessageList: { Id: number; Content: string }[] };
    // Only this test books for a traveller of that name, which keeps out notices about other
    // orders in the shared agency.
    return MessageList.filter(({ Content }) => Content.includes('旅客：通知'));
  };
  const { name, read } = await unnamed(BOOKER, '通知');
  expect(await notices(BOOKER)).toEqual([]);
  await name([MANAGER], [DIRECTOR]);
  const [first] = await notices(MANAGER);
  expect(first!.Content).toContain('审批人：林婉清');
  // The director hears nothing until the manager has approved.
  expect(await notices(DIRECTOR)).toEqual([]);
  const order = await read();
  await decide(order, MANAGER, true);
  const [second] = await notices(DIRECTOR);
  await decide(order, DIRECTOR, false);
  const all = await Promise.all([MANAGER, DIRECTOR, BOOKER].map(notices));
  // After the refusal all three notices name the director, even the manager's, which named the
  // manager before.
  expect(all.map(([one]) => one!.Content.match(/审批人：\S+/)?.[0])).toEqual(
    Array(3).fill('审批人：郑伟民'),
  );
  // The approvers' notices keep their Ids, so they were rewritten and not sent again; the booker's
  // has an Id of its own.
  expect(all.slice(0, 2).map(([one]) => one!.Id)).toEqual([first!.Id, second!.Id]);
  expect(new Set(all.map(([one]) => one!.Id)).size).toBe(3);
});
