import dayjs from 'dayjs';
import { day } from '../dates';
import { testAgency } from '../testing';

const agency = testAgency();

const [BOOKER, MANAGER, DIRECTOR] = ['500001', '500002', '500003'];

interface Trade {
  TradeID: string;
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

async function trades(wanted: object) {
  const { Result } = await agency.rest('ABIS.BizSimTradeGetList', {
    BookerCompanyCode: 'C5001',
    ...wanted,
  });
  return Result as { TotalResults: number; Trades: Trade[] };
}
const waiting = (PSOCARPUserCode: string) => trades({ PSOCARPUserCode });
const decided = (PSOCAAUserCode: string) => trades({ PSOCAAUserCode });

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
  const sorts = {
    breach: orders.some(([first]) => first!.Policy.IsContrPolicy),
    together: orders.some(([first, second]) => second && second.Intro === first!.Intro),
    insurance: orders.some((products) => products.some(({ OrderType }) => OrderType === 4)),
  };
  expect(sorts).toEqual({ breach: true, together: true, insurance: true });
  expect((await decided(approver!)).TotalResults).toBeGreaterThan(30);
});

it('leads an order from one approver to the next, and then to its tickets', async () => {
  const order = (await waiting(MANAGER)).Trades.find(({ BookerID }) => BookerID === BOOKER)!;
  expect(await decide(order, DIRECTOR, true)).toMatchObject({ Msg: '该订单现在不由您审批' });
  expect(await decide(order, MANAGER, true)).toMatchObject({
    Code: 0,
    Result: { Flag: 0, CustomerDocStatusID: 2 },
  });
  expect(numbers(await waiting(MANAGER))).not.toContain(order.TradeID);
  expect(numbers(await decided(MANAGER))).toContain(order.TradeID);
  expect(numbers(await waiting(DIRECTOR))).toContain(order.TradeID);
  expect(await route(order)).toMatchObject([
    { SeqNr: 1, ApproveUserName: '林婉清', IsPass: true, OperationDate: expect.any(String) },
    { SeqNr: 2, ApproveUserCode: DIRECTOR, IsPass: null, StatusID: 12, OperationDate: null },
  ]);
  expect(await decide(order, DIRECTOR, true)).toMatchObject({
    Result: { CustomerDocStatusID: 26 },
  });
  expect(await decide(order, DIRECTOR, false)).toMatchObject({
    Code: 1,
    Msg: '该订单出票中，不能再审批',
  });
});

it('lets one approver of a step decide for the others, and ends with a refusal', async () => {
  const order = (await waiting(MANAGER)).Trades.find(({ BookerID }) => BookerID === BOOKER)!;
  await agency.rest('Biz3.PSOCustomerApproveRoutingAdd', {
    CusApproveRoutingPlans: [
      {
        SOID: order.InnerID.ID,
        RoleID: 22,
        RoleName: '部门经理',
        SeqNr: 1,
        CusApproveRoleUsers: [{ UserCode: MANAGER }, { UserCode: DIRECTOR }],
      },
    ],
  });
  expect(await route(order)).toMatchObject([{ SeqNr: 1 }, { SeqNr: 1 }]);
  await decide(order, DIRECTOR, false);
  expect(await route(order)).toMatchObject([{ ApproveUserCode: DIRECTOR, IsPass: false }]);
  expect(await decide(order, MANAGER, true)).toMatchObject({
    Msg: '该订单审批拒绝，不能再审批',
  });
  const { Result } = await agency.rest('ABIS.SimTradeGet', {
    TradeID: order.TradeID,
    BookerID: BOOKER,
  });
  expect((Result as { Trade: Trade }).Trade.Orders[0]).toMatchObject({ StatusID: 7 });
});

it('pages and searches within what an approver may see', async () => {
  const all = numbers(await decided(MANAGER));
  const pages = await Promise.all(
    [0, 1].map(async (PageNo) =>
      numbers(await trades({ PSOCAAUserCode: MANAGER, PageNo, PageSize: 10 })),
    ),
  );
  expect(pages.flat()).toEqual(all.slice(0, 20));
  expect(numbers(await trades({ PSOCAAUserCode: MANAGER, TradeID: all[3] }))).toEqual([all[3]]);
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
  expect(JourneyInfos[0]?.ProductCategoryID).toBe(category);
  if (!category) return;
  const { Result: detail } = await agency.rest('ABIS.SimOrderGet', {
    OrderID: JourneyInfos[0]!.PSOShortNr,
  });
  expect(detail).toMatchObject({ Order: { OrderType: category, Passengers: [{}] } });
});
