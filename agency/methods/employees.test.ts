/*
 * Tests the accounts of employees: ways to sign in, rights of roles, changes of a record, a
 * forgotten password, the entrance to the train pages and invitations. Each test gets an agency of
 * its own, since many of them change numbers, passwords or codes that others rely on. Besides the
 * gateways, the tests use the agency's control to read sent messages and fetch its web pages
 * directly.
 */
import { startTestAgency } from '../testing';

let agency: Awaited<ReturnType<typeof startTestAgency>>;
// Started anew each time: one test takes the number 13900000001 away from its owner, while others
// sign in or look him up with it.
beforeEach(async () => {
  agency = await startTestAgency();
});
afterEach(() => agency.close());

const OrganizaType = 'US4';
/**
 * AccountType says what Account holds: 1 a mail address, 2 a telephone number, 4 a login name.
 */
const signIn = (Account: string, AccountType = 2, Password = 'demo1234') =>
  agency.rest('CRM.AccountLogin', { Account, Password, AccountType, OrganizaType });

/** What the app learns of somebody who has signed in. */
async function person(Condition: string) {
  // Two steps, since the full record is asked for by PersonCode, and a telephone number only leads
  // to that code.
  const found = await agency.rest('CRM.UserLoginByCondition', {
    UserCode: '',
    OrganizaType,
    Condition,
  });
  const { PersonCode } = (found.Result as { User: { PersonCode: string } }).User;
  const { Result } = await agency.rest('Biz3.BizPersonGet', {
    Person: PersonCode,
    OrganizaType,
    OperateID: null,
  });
  return Result as Record<string, Record<string, unknown>>;
}

it('lets employees in by telephone, mail and name, and says who is none', async () => {
  // One employee by three ways. The mail address is in capitals, so case must not matter for it.
  for (const [login, type] of [
    ['13900000001', 2],
    ['CHEN@example.com', 1],
    ['chenshanglv', 4],
  ] as const) {
    expect(await signIn(login, type)).toMatchObject({
      Code: 0,
      Result: { AccountNo: '500001', Name: '陈立群', OrganizaType },
    });
  }
  expect(await signIn('13900000000')).toMatchObject({ Result: { Name: '超级管理员' } });
  // US4 was asked for, yet the reply names the type that the account really has.
  expect(await signIn('13800000001')).toMatchObject({ Result: { OrganizaType: 'INCU' } });
  // A wrong password gives a null Result, so nothing about the account comes along.
  expect(await signIn('13900000001', 2, 'wrong')).toMatchObject({ Code: 1, Result: null });
});

it('lets an employee in once with the code that was sent to him', async () => {
  const LoginName = '13900000002';
  const asked = await agency.rest('CRM.SecurityCodeGet', {
    LoginModeID: 2,
    LoginName,
    IP: '',
    NetID: 'device',
    CountryAreaCode: '86',
    DomainName: 'agency.example',
  });
  expect(asked).toMatchObject({ Code: 0 });
  // The code is not in the reply; the test takes it from the message in the outbox.
  const [message] = await agency.control.outbox(LoginName);
  const enter = (SecurityCode: string) =>
    agency.rest('CRM.UserLoginBySecurityCodeGet', {
      LoginModeID: 2,
      LoginName,
      SecurityCode,
      LoginIp: '',
      OrganizaType,
    });
  // A failed attempt must not use up the code, which still has to work in the next call.
  expect(await enter('')).toMatchObject({ Code: 1 });
  expect(await enter(message!.code!)).toMatchObject({
    Result: { AccountNo: '500002', PersonCode: '600002', Name: '林婉清', OrganizaType },
  });
  // The same code a second time is refused, although nothing else has changed.
  expect(await enter(message!.code!)).toMatchObject({ Code: 1 });
});

it('gives each role its rights, and departments only to those who book for some', async () => {
  const rightsOf = async (phone: string) => {
    // The role is taken from the person's own account, so this also checks that each telephone
    // leads to the right role.
    const { RoleID } = (await person(phone)).Account!;
    const { Result } = await agency.rest('Base.AccessPermissionByRoleIDGet', { RoleID });
    const { DataAccessPermissions: rights, AccessOUs } = Result as {
      DataAccessPermissions: { SysKey: string; ResourcePropertyID: number }[];
      AccessOUs: { ResourcePropertyID: number; OUCode: string }[];
    };
    // Departments refer to a right by its ResourcePropertyID, not by its SysKey, so the right is
    // looked up first. If the role lacks it, the id is undefined and no department matches.
    const custom = rights.find(({ SysKey }) => SysKey === 'BookingFor_Custom');
    return {
      keys: rights.map(({ SysKey }) => SysKey),
      departments: AccessOUs.filter(
        (one) => one.ResourcePropertyID === custom?.ResourcePropertyID,
      ).map(({ OUCode }) => OUCode),
    };
  };
  const booker = await rightsOf('13900000001');
  expect(booker.keys).toEqual(expect.arrayContaining(['BookingFor_Custom', 'Employee_Add']));
  expect(booker.departments).toHaveLength(14);
  const manager = await rightsOf('13900000002');
  // This role books for the whole organisation, and so needs no list of departments.
  expect(manager.keys).toEqual(expect.arrayContaining(['BookingFor_Organization', 'Order_Self']));
  expect(manager.departments).toEqual([]);
  const director = await rightsOf('13900000003');
  // The director may not book for others in any way: no key with this beginning is left.
  expect(director.keys.filter((key) => key.startsWith('BookingFor'))).toEqual([]);
  const assistant = await rightsOf('13800130001');
  expect(assistant.keys).toContain('BookingFor_Custom');
  // The right alone brings no departments; the list may be empty for somebody who has it.
  expect(assistant.departments).toEqual([]);
});

it('shows a changed record wherever it is read, and lets its owner in by his new number', async () => {
  const before = await person('13900000001');
  expect(before.Company).toMatchObject({ IsHotel: true, IsTrain: true, CompanyApproveTypeID: 1 });
  // Everything except the contacts is the same in both calls, so they alone decide between refusal
  // and success.
  const change = (Annts: object[]) =>
    agency.rest('Base.UpdateClientManInfo', {
      Account: '500001',
      Person: '600001',
      RoleID: 20,
      ApproveID: 71,
      ClientMan: {
        OperateID: '500001',
        CompanyCode: 'C5001',
        DepartmentCode: 'D5103',
        Name: '陈新名',
        Sex: null,
        Annts,
      },
    });
  // The number belongs to employee 500002, so the whole change is refused.
  const taken = await change([{ Name: 'PHONE', Value: '13900000002' }]);
  expect(taken).toMatchObject({ Code: 1, Msg: '该手机号码或邮箱已被使用' });
  const Annts = [
    { Name: 'PHONE', Value: '13900000099' },
    { Name: 'Email', Value: 'new@example.com' },
  ];
  expect(await change(Annts)).toMatchObject({ Code: 0 });
  // Sex was sent as null and is still M, so null leaves the old value. The department is shown
  // with its path from the root, three levels for D5103.
  expect(await person('13900000099')).toMatchObject({
    Information: { FullName: '陈新名', Sex: 'M' },
    Company: { DepartmentRootName: '营销中心-销售部-华南销售组' },
    Account: { Mobile: '13900000099', Email: 'new@example.com' },
    Annts,
  });
  // The application existed before the change and shows the new name, so names are not frozen when
  // it is filed.
  const own = { ApplicantUserCode: '500001', PageSize: 1, PageCount: 1 };
  const filed = await agency.service('BIZ.BTAByApplicantByCondition', own);
  expect(filed).toMatchObject({ ApplicantUsers: [{ ApplicantUserName: '陈新名' }] });
  expect(await signIn('13900000099')).toMatchObject({ Result: { Name: '陈新名' } });
  // The old number stops working as soon as the new one is in place.
  expect(await signIn('13900000001')).toMatchObject({ Code: 1 });
});

it('shows somebody of whom hardly anything is known', async () => {
  // What is missing comes as null for single records and as an empty list for collections, and the
  // request still succeeds.
  expect(await person('13800130009')).toMatchObject({
    Information: { Sex: null },
    PolicyDetail: null,
    CostDetail: null,
    ApproveRule: null,
    Proofs: [],
    Milescards: [],
  });
});

it('replaces a forgotten password with a code that comes by mail', async () => {
  const Account = 'chen@example.com';
  const { Result } = await agency.rest('CRM.VerifyGet', { Account, AccountType: 1 });
  const { VerifyCode } = Result as { VerifyCode: string };
  await agency.rest('Messaging.FocusMailSend', {
    Recipients: Account,
    Subject: '修改密码',
    Body: `验证码:${VerifyCode}`,
  });
  // The outbox gives the code apart from the text of the mail, where it follows a colon.
  expect(await agency.control.outbox(Account)).toMatchObject([{ code: VerifyCode }]);
  const Password = 'secret12';
  const args = { Account, VerifyCode, Password, AccountType: 1 };
  expect(await agency.rest('CRM.PasswordUpdateByVerifyCode', args)).toMatchObject({ Code: 0 });
  // Signs in with the new password in place of the default of the helper.
  expect(await signIn(Account, 1, Password)).toMatchObject({ Code: 0 });
});

it('opens the train pages once with the token that an employee has asked for', async () => {
  const User = {
    UserCode: '500001',
    StaffCode: '600001',
    RoleType: 'US4',
    CompanyCode: 'C5001',
    CompanyName: '示范科技有限公司',
    IsVirtual: false,
  };
  // StaffCode 600002 belongs to another user than 500001, and such a mixed pair gets no token. The
  // service gateway tells a failure by -1, the signed one by 1.
  const stranger = { User: { ...User, StaffCode: '600002' } };
  expect(await agency.service('CRM.CreateAccessToken', stranger)).toMatchObject({ Code: -1 });
  const { AccessToken } = await agency.service('CRM.CreateAccessToken', { User });
  // Redirects are not followed, so that the test can read the location and the cookie from the
  // first reply.
  const open = (path: string, cookie = '') =>
    fetch(agency.siteUrl + path, {
      headers: { ...agency.control.headers, cookie },
      redirect: 'manual',
    });
  const entrance = `/biz/Passport/RNLogin?product=Train&token=${String(AccessToken)}`;
  const entered = await open(entrance);
  expect(entered.headers.get('location')).toBe('/biz/Train');
  // Keeps the name and value before the first semicolon; the attributes after it do not belong in
  // a request.
  const cookie = entered.headers.get('set-cookie')!.split(';')[0]!;
  expect(await (await open('/biz/Train', cookie)).text()).toContain('陈立群');
  // The token is spent by the first entrance, and without the cookie the pages behind it answer
  // 404.
  for (const path of [entrance, '/biz/Train', '/biz/Home']) {
    expect((await open(path)).status).toBe(404);
  }
  // The spent token does not open the entrance to the tours either.
  const tour = `/tour/redirect?token=${String(AccessToken)}&redirect_uri=/`;
  expect((await open(tour)).status).toBe(404);
});

it('shows an inviter whom his link has brought', async () => {
  const accept = () =>
    fetch(`${agency.siteUrl}/biz/Register/Invite?userCode=500004`, {
      method: 'POST',
      headers: agency.control.headers,
      body: new URLSearchParams({ phone: '13511112222' }),
    });
  expect((await accept()).status).toBe(200);
  // The same telephone accepts again, which must not bring the inviter a second coupon.
  await accept();
  const { Result } = await agency.rest('Payment.CouponByCondition', {
    UserCode: '500004',
    ShareCode: 'CS0004',
  });
  // Exactly one entry in spite of two acceptances. The number is shown with its first three and
  // last four digits, so 13511112222 becomes 135****2222.
  expect(Result).toMatchObject({
    ShareCashCoupons: [{ GetAccPhone: '135****2222', UseStatus: 0, IsRewardShares: false }],
  });
});
