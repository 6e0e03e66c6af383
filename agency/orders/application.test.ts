/*
 * Follows applications for business trips from filing through approval to the orders placed under
 * them, and then looks for them in lists. `file` creates one and returns functions bound to it, so
 * a test can decide, mark, read or order without handling its numbers. The application's status
 * and its order depend on each other: an order needs an approved application, and a cancelled or
 * failed order makes it usable again. Services answer a refusal with `Code` -1 and a message
 * instead of throwing, so the tests compare answers.
 */
import { air } from '../flights/demoFlights';
import { testAgency } from '../testing';
import { BOOKER, later, monthly, orderDesk } from './orderDesk';

const agency = testAgency();
const { place } = orderDesk(agency);
// Whatever a test has mocked ends with it and cannot reach the next one.
afterEach(() => jest.restoreAllMocks());

const segment = {
  DepartureCityCode: 'CAN',
  DepartureCityName: '广州',
  DepartureDate: '2030-05-06',
  ArrivalCityCode: 'BJS',
  ArrivalCityName: '北京',
  ArrivalDate: '2030-05-08',
  TripType: 'RT',
};

/** Files an application that needs one of two managers, and then the head of finance. */
async function file(plans: string[][] = [['500002', '500003'], ['500005']]) {
  // The services of approval know the application by `ID`, while orders refer to it by `BTANr`.
  const { ID, BTANr } = await agency.service('BIZ.BusinessTripApplicationCU', {
    Action: 1,
    Reason: '拜访客户',
    ApplicantUserCode: '500001',
    BTAJourneys: [{ SegmentNr: 1, Route: { Segment: segment, ProductCategoryID: 8 } }],
    BTAApproveRoutingPlans: plans.map((users, index) => ({
      RoleID: 22 + index,
      SeqNr: index + 1,
      BTAARPApproveRoleUsers: users.map((UserCode) => ({ UserCode })),
    })),
    BTACompantions: [{ PersonCode: '600002' }],
  });
  const decide = (UserCode: string, IsPass: boolean) =>
    agency.service('BIZ.ActuallyApprovalAdd', { BTAID: ID, UserCode, IsPass, Remark: '' });
  const status = (StatusID: number) => agency.service('BIZ.BTAUpdateStatus', { ID, StatusID });
  const read = async () => {
    const { Detail } = await agency.service('BIZ.BusinessTripApplicationByID', { ID });
    return Detail as { StatusID: number; AApproveUser: { UserCode: string; StatusID: number }[] };
  };
  /** A flight under it; from 成都 to 深圳 there are no seats when the order comes. */
  const order = (line = 0) =>
    place([{ ...air([[line, 5]], [0]), ...monthly }], {
      SalesOrderRawData: { CustomerSONr: BTANr },
    });
  // Gives an empty string as long as no order has been made under the application.
  const latestOrder = async () => {
    const query = { Nr: BTANr, InputIDType: 4, OutputIDType: 1 };
    const { Result } = await agency.rest('ABIS.OrderNrByNrGet', query);
    return (Result as { OrderShortNr: string }).OrderShortNr;
  };
  return { decide, status, read, order, latestOrder };
}

it('is never decided by whoever wants to travel, nor after he has closed it', async () => {
  const { status, read } = await file([['500001', '500002'], ['500001']]);
  // The applicant is struck from the first role, and the second, which held nobody else, is gone
  // altogether.
  expect((await read()).AApproveUser).toMatchObject([{ UserCode: '500002', StatusID: 2 }]);
  await status(6);
  // Closing also takes the open question away from the manager.
  expect(await read()).toMatchObject({ StatusID: 6, AApproveUser: [] });
});

it('goes from role to role, where one approver decides for all of his', async () => {
  const { decide, status, read } = await file();
  // Both managers are asked at once (2), while finance has to wait for them (1).
  expect(await read()).toMatchObject({
    StatusID: 1,
    ApplicantUserName: '陈立群',
    Persons: [{ PersonName: '林婉清' }],
    AApproveUser: [{ StatusID: 2 }, { StatusID: 2 }, { StatusID: 1 }],
  });
  // Finance comes too early here; the same call succeeds below, once a manager has agreed.
  expect(await decide('500005', true)).toMatchObject({ Code: -1, Msg: '该申请现在不由您审批' });
  expect(await decide('500003', true)).toEqual({});
  // The other manager's answer was settled along with the first, so a late refusal cannot overturn
  // it.
  expect(await decide('500002', false)).toMatchObject({ Code: -1 });
  expect(await read()).toMatchObject({
    StatusID: 2,
    AApproveUser: [{ StatusID: 4 }, { StatusID: 4, IsPass: true }, { StatusID: 2 }],
  });
  // Agreement by the first role alone is status 2, not yet the 4 that allows the mark of use.
  expect(await status(5)).toMatchObject({ Msg: '该申请尚未通过审批' });
  await decide('500005', true);
  expect((await read()).StatusID).toBe(4);
  expect(await status(5)).toEqual({});
  expect((await read()).StatusID).toBe(5);
});

it('ends with a refusal, and asks nobody further', async () => {
  const { decide, read } = await file();
  await decide('500002', false);
  const { StatusID, AApproveUser } = await read();
  expect(StatusID).toBe(3);
  // Finance is no longer on the list, and its answer below is refused.
  expect(AApproveUser.map(({ UserCode }) => UserCode)).toEqual(['500002', '500003']);
  expect(await decide('500005', true)).toMatchObject({ Code: -1 });
});

it('is approved at once where nobody has to, and closed once', async () => {
  const { status, read } = await file([]);
  expect((await read()).StatusID).toBe(4);
  expect(await status(6)).toEqual({});
  expect(await status(6)).toMatchObject({ Msg: '该申请已关闭' });
});

const NO_SEATS = 4;
/**
 * Compares only a part of the message, since the whole may say more, such as the number of an
 * order.
 */
const refusal = (reason: string) => ({ Code: -1, Msg: expect.stringContaining(reason) });
type Filed = Awaited<ReturnType<typeof file>>;

// Each step brings a waiting application into its state. It may return a promise or nothing, as
// the test awaits either. The mark of use has to come after the approval, or it would itself be
// refused.
it.each<[state: string, step: (one: Filed) => unknown, reason: string]>([
  ['waits', () => {}, '该申请尚未通过审批'],
  ['was refused', ({ decide }) => decide('500002', false), '该申请未通过审批'],
  [
    'was marked as used',
    ({ decide, status }) => decide('500002', true).then(() => status(5)),
    '该申请已使用',
  ],
  ['is closed', ({ status }) => status(6), '该申请已关闭'],
])('allows no order while it %s', async (_state, step, reason) => {
  // A single manager, so that one decision is enough to approve or refuse.
  const application = await file([['500002']]);
  await step(application);
  expect(await application.order()).toMatchObject(refusal(reason));
  // The refused order has left no number behind.
  expect(await application.latestOrder()).toBe('');
});

it('allows one order at a time, also of two that come at once', async () => {
  const { order, status, read, latestOrder } = await file([]);
  const both = await Promise.all([order(), order()]);
  // Either of the two may win, so the number is taken from whichever answer has one; the loser's
  // message must name it.
  const SOShortNr = String(both.find((one) => one.SOShortNr)?.SOShortNr);
  expect(both).toContainEqual(refusal(`该申请已有订单 ${SOShortNr}`));
  await status(5);
  // Marked as used, the application still points to the order that holds it.
  expect(await order()).toMatchObject(refusal(SOShortNr));

  await agency.rest('ABIS.SalesOrderCancel', { SOShortNr, OperatorUserCode: BOOKER });
  // Cancelling brings the status back from 5 to 4, but the cancelled order remains the latest
  // until another is made.
  expect([(await read()).StatusID, await latestOrder()]).toEqual([4, SOShortNr]);
  const next = await order();
  await status(5);
  expect([(await read()).StatusID, await latestOrder()]).toEqual([5, next.SOShortNr]);
});

it('can be used again once there were no seats, although its mark comes later', async () => {
  const { order, status, read, latestOrder } = await file([]);
  await order(NO_SEATS);
  later(10);
  // This mark belongs to an order that has already failed, so it must not use up the application:
  // the status stays 4, and the next order goes through.
  await status(5);
  expect((await read()).StatusID).toBe(4);
  const next = await order();
  expect(next).toHaveProperty('SOShortNr');
  expect(await latestOrder()).toBe(next.SOShortNr);
});

it('cannot be made up', async () => {
  const SalesOrderRawData = { CustomerSONr: 'BTA1' };
  const order = place([{ ...air([[0, 5]], [0]), ...monthly }], { SalesOrderRawData });
  expect(await order).toMatchObject(refusal('没有找到这个申请'));
});

interface Listed {
  StatusID: number;
  Contents: { Content: { ReferenceJourney?: { Air?: string } } }[];
  Persons: object[];
}

async function list(wanted: object) {
  // `PageCount` is the number of the page wanted, counted from 1, not how many there are.
  const answer = await agency.service('BIZ.BTAByApplicantByCondition', {
    PageSize: 10,
    PageCount: 1,
    ...wanted,
  });
  return answer as unknown as { RowCount: number; ApplicantUsers: Listed[] };
}

it('lists applications to those who filed, should decide or have decided', async () => {
  const own = { ApplicantUserCode: '500004', ApprovingUserCode: null, StatusID: null };
  const first = await list(own);
  // The first ten applications of this user already show all six statuses.
  expect(new Set(first.ApplicantUsers.map(({ StatusID }) => StatusID)).size).toBe(6);
  const rest = await Promise.all([2, 3].map((PageCount) => list({ ...own, PageCount })));
  const dates = [first, ...rest].flatMap(({ ApplicantUsers }) =>
    ApplicantUsers.map((one) => (one as unknown as { CreateDate: string }).CreateDate),
  );
  // Three pages together hold as many rows as `RowCount` tells, so none is lost between them.
  expect(dates).toHaveLength(first.RowCount);
  // `toSorted` works on a copy; sorting in place would compare the list with itself.
  expect(dates).toEqual(dates.toSorted().reverse());

  const { decide } = await file([['500005', '500006']]);
  const counts = async (code: string) =>
    Promise.all([
      list({ ApprovingUserCode: code }).then(({ RowCount }) => RowCount),
      list({ ApprovedUserCode: code }).then(({ RowCount }) => RowCount),
    ]);
  // Counted after filing, so the new application is already among those waiting for both.
  const [waiting, decided] = await counts('500005');
  const [other, othersDecided] = await counts('500006');
  // Both have others waiting besides the new one, so a drop by one shows that only this one has
  // gone.
  expect(Math.min(waiting!, other!)).toBeGreaterThan(1);
  await decide('500005', true);
  expect(await counts('500005')).toEqual([waiting! - 1, decided! + 1]);
  // Who was slower has decided nothing.
  expect(await counts('500006')).toEqual([other! - 1, othersDecided]);
  // Without any user to look for, the list is refused rather than given in full.
  expect(await list({})).toMatchObject({ Code: -1 });
});
