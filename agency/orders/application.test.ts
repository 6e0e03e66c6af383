import { testAgency } from '../testing';

const agency = testAgency();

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
  const { ID } = await agency.service('BIZ.BusinessTripApplicationCU', {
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
  return { decide, status, read };
}

it('is never decided by whoever wants to travel, nor after he has closed it', async () => {
  const { status, read } = await file([['500001', '500002'], ['500001']]);
  expect((await read()).AApproveUser).toMatchObject([{ UserCode: '500002', StatusID: 2 }]);
  await status(6);
  expect(await read()).toMatchObject({ StatusID: 6, AApproveUser: [] });
});

it('goes from role to role, where one approver decides for all of his', async () => {
  const { decide, status, read } = await file();
  expect(await read()).toMatchObject({
    StatusID: 1,
    ApplicantUserName: '陈立群',
    Persons: [{ PersonName: '林婉清' }],
    AApproveUser: [{ StatusID: 2 }, { StatusID: 2 }, { StatusID: 1 }],
  });
  expect(await decide('500005', true)).toMatchObject({ Code: -1, Msg: '该申请现在不由您审批' });
  expect(await decide('500003', true)).toEqual({});
  expect(await decide('500002', false)).toMatchObject({ Code: -1 });
  expect(await read()).toMatchObject({
    StatusID: 2,
    AApproveUser: [{ StatusID: 4 }, { StatusID: 4, IsPass: true }, { StatusID: 2 }],
  });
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
  expect(AApproveUser.map(({ UserCode }) => UserCode)).toEqual(['500002', '500003']);
  expect(await decide('500005', true)).toMatchObject({ Code: -1 });
});

it('is approved at once where nobody has to, and closed once', async () => {
  const { status, read } = await file([]);
  expect((await read()).StatusID).toBe(4);
  expect(await status(6)).toEqual({});
  expect(await status(6)).toMatchObject({ Msg: '该申请已关闭' });
});

interface Listed {
  StatusID: number;
  Contents: { Content: { ReferenceJourney?: { Air?: string } } }[];
  Persons: object[];
}

async function list(wanted: object) {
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
  expect(new Set(first.ApplicantUsers.map(({ StatusID }) => StatusID)).size).toBe(6);
  const rest = await Promise.all([2, 3].map((PageCount) => list({ ...own, PageCount })));
  const dates = [first, ...rest].flatMap(({ ApplicantUsers }) =>
    ApplicantUsers.map((one) => (one as unknown as { CreateDate: string }).CreateDate),
  );
  expect(dates).toHaveLength(first.RowCount);
  expect(dates).toEqual(dates.toSorted().reverse());

  const { decide } = await file([['500005', '500006']]);
  const counts = async (code: string) =>
    Promise.all([
      list({ ApprovingUserCode: code }).then(({ RowCount }) => RowCount),
      list({ ApprovedUserCode: code }).then(({ RowCount }) => RowCount),
    ]);
  const [waiting, decided] = await counts('500005');
  const [other, othersDecided] = await counts('500006');
  expect(Math.min(waiting!, other!)).toBeGreaterThan(1);
  await decide('500005', true);
  expect(await counts('500005')).toEqual([waiting! - 1, decided! + 1]);
  // Who was slower has decided nothing.
  expect(await counts('500006')).toEqual([other! - 1, othersDecided]);
  expect(await list({})).toMatchObject({ Code: -1 });
});
