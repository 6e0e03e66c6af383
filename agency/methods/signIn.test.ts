/*
 * Checks the ways to sign in: by account and password, by a code sent to the telephone, and by
 * binding an account of another platform. Codes are taken from the outbox of the agency, so a test
 * must ask for one before it reads it.
 */
import { testAgency } from '../testing';

const agency = testAgency();
// Gives the real clock back even when the test that froze it has failed.
afterEach(() => jest.restoreAllMocks());

const phone = '13800000001';

describe('with account and password', () => {
  const signIn = (Account: string, AccountType: number, Password = 'demo1234') =>
    agency.service('CRM.Login.AccountLogin', { Account, Password, AccountType });

  // The type says what kind of name is given: 2 a telephone number, 1 an e-mail address, 4 a login
  // name.
  it.each([
    [phone, 2, '200001', 'INCU'],
    ['Guwen2@example.com', 1, '200002', 'INCU'],
    ['guwen2', 4, '200002', 'INCU'],
    ['13900000001', 2, '500001', 'US4'],
  ])('%s (type %i) is user %s', async (account, type, UserCode, OrganizaType) => {
    expect(await signIn(account, type)).toMatchObject({ Account: { UserCode, OrganizaType } });
  });

  // The first row sends only the beginning of the right password. The second has the right
  // password, but a telephone number is not found among e-mail addresses.
  it.each([
    [phone, 2, 'demo', '密码不正确，请重新输入'],
    [phone, 1, 'demo1234', '账号不存在，请核对后重试'],
    ['', 4, 'demo1234', '请输入账号'],
    [phone, 2, '', '请输入密码'],
  ])('"%s" (type %i) with "%s" is refused: %s', async (account, type, password, Msg) => {
    expect(await signIn(account, type, password)).toEqual({ Code: -1, Msg });
  });
});

describe('with an SMS code', () => {
  const ask = (LoginName: string) =>
    agency.service('CRM.UserLoginGetSecurityCode', {
      LoginModeID: 2,
      LoginName,
      IP: '',
      NetID: 'device',
      IsGetVerifyCode: false,
      IsSendSms: true,
    });
  const signIn = (SecurityCode: string) =>
    agency.service('CRM.UserLoginBySecurityCode', {
      LoginModeID: 2,
      LoginName: phone,
      SecurityCode,
    });
  const newestCode = async () => (await agency.control.outbox(phone))[0]!.code!;

  it('sends a code that works once and stands in no answer', async () => {
    const answer = await ask(phone);
    const code = await newestCode();
    expect(code).toMatch(/^\d{6}$/);
    // The code may reach its owner by message only, so the answer to the request must not contain
    // it.
    expect(JSON.stringify(answer)).not.toContain(code);
    // Always six digits and never the real code, so the test cannot pass or fail by chance.
    const wrong = code === '000000' ? '000001' : '000000';
    // A wrong and an empty code must leave the sent one valid; the first success uses it up, and
    // the same code then counts as never asked for.
    expect(await signIn(wrong)).toMatchObject({ Msg: '验证码不正确，请重新输入' });
    expect(await signIn('')).toMatchObject({ Msg: '请输入验证码' });
    expect(await signIn(code)).toMatchObject({ ULoginInfo: { UserCode: '200001' } });
    expect(await signIn(code)).toMatchObject({ Msg: '请先获取验证码' });
  });

  it('accepts no code older than five minutes', async () => {
    await ask(phone);
    // Read after the code was sent, so the code is at least 300000 ms old at this time.
    const later = Date.now() + 5 * 60 * 1000;
    jest.spyOn(Date, 'now').mockReturnValue(later);
    expect(await signIn(await newestCode())).toMatchObject({ Msg: '验证码已过期，请重新获取' });
  });

  it('sends nothing to an unknown number', async () => {
    expect(await ask('13700000000')).toMatchObject({ Msg: '该手机号码没有登记，请核对后重试' });
    expect(await agency.control.outbox('13700000000')).toEqual([]);
  });
});

it('binds an account of another platform only with the code of the telephone', async () => {
  const bind = (SecurityCode: string) =>
    agency.service('CRM.ThrParty.ExternalLoginBind', {
      PhoneNumber: phone,
      AreaCode: '0086',
      Provider: 2,
      ProviderName: '微信',
      ProviderUserId: 'open-1',
      ProviderNickName: '小一',
      ProviderUnionId: 'union-1',
      SecurityCode,
    });
  // No code has been asked for in this test yet, so a guess must fail.
  expect(await bind('123456')).toMatchObject({ Code: -1 });
  await agency.service('CRM.UserLoginGetSecurityCode', {
    LoginModeID: 2,
    LoginName: phone,
    IP: '',
    NetID: '',
    IsGetVerifyCode: false,
    IsSendSms: true,
  });
  const [message] = await agency.control.outbox(phone);
  expect(await bind(message!.code!)).toEqual({ UserCode: '200001' });
  // The binding is stored: the platform's user ID alone now leads to the adviser.
  expect(await agency.rest('CRM.ShareTerraceByUIDGet', { UID: 'open-1' })).toMatchObject({
    Result: { ShareTerrace: { UserCode: '200001' } },
  });
});
