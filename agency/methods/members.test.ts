/*
 * Drives a running agency through its service and REST calls to check password lockout, sign-up by
 * telephone, and accounts that start from WeChat. Each test gets its own agency and closes it
 * afterwards, so failed tries, sent codes and new accounts stay within one test. Codes are read
 * from the agency's outbox, which stands in for the telephone.
 */
import { startTestAgency } from '../testing';

let agency: Awaited<ReturnType<typeof startTestAgency>>;
beforeEach(async () => {
  agency = await startTestAgency();
});
afterEach(() => agency.close());

/**
 * The mode decides what Password carries: the password itself with the default 344, a texted code
 * with 7. IsPasswordEncrypted follows from the mode.
 */
const signIn = (LoginName: string, Password: string, LoginModeChk = 344) =>
  agency.service('CRM.ChkSignIn', {
    LoginModeID: 0,
    LoginModeChk,
    LoginName,
    Password,
    CountryAreaCode: '0086',
    IsPasswordEncrypted: LoginModeChk === 344,
    IP: '',
  });
const newPhone = '15900000009';
const askForCode = (LoginName: string) =>
  agency.rest('CRM.SecurityCodeGet', {
    LoginModeID: 2,
    LoginName,
    WebsiteName: 'Velunor',
    Minute: 30,
    SourceTypeID: 24,
    IP: '',
    NetID: '',
  });
const signUp = (SecurityCode?: string) =>
  agency.rest('CRM.AccountSignup', {
    Account: { Mobile: newPhone, Password: 'abc12345', FromSite: '' },
    Information: { Sex: 'M' },
    SecurityCode,
  });
/**
 * Takes the first message as the newest; a code must have been asked for before, or there is no
 * entry to read.
 */
const newestCode = async (phone: string) => (await agency.control.outbox(phone))[0]!.code!;

it('locks a name out for an hour after three wrong passwords', async () => {
  // The third wrong try still answers 4, and only the fourth shows the lock with 5.
  for (const ReturnValue of [4, 4, 4, 5]) {
    expect(await signIn('13600000001', 'wrong')).toMatchObject({ ReturnValue });
  }
  // Even the right password is refused while the lock lasts, but another name still gets in.
  expect(await signIn('13600000001', 'demo1234')).toMatchObject({ ReturnValue: 5 });
  expect(await signIn('cai@example.com', 'demo1234')).toMatchObject({
    ReturnValue: 0,
    SignInInfos: [{ UserCode: '700001' }],
  });
  // One millisecond past the hour, worked out before the clock is frozen at that value.
  const anHourLater = Date.now() + 60 * 60 * 1000 + 1;
  jest.spyOn(Date, 'now').mockReturnValue(anHourLater);
  expect(await signIn('13600000001', 'demo1234')).toMatchObject({ ReturnValue: 0 });
  jest.restoreAllMocks();
});

it('opens an account only for a number that can be proved', async () => {
  expect(await signUp()).toMatchObject({ Code: 1 });
  await askForCode(newPhone);
  expect(await signUp('12')).toMatchObject({ Code: 1, Msg: '验证码不正确，请重新输入' });
  expect(await signUp()).toMatchObject({ Code: 0 });
  // A wrong code answers 1 and does not use up the sent one, which still signs in below.
  expect(await signIn(newPhone, '12', 7)).toMatchObject({ ReturnValue: 1 });
  const code = await newestCode(newPhone);
  expect(code).toMatch(/^\d{4}$/);
  expect(await signIn(newPhone, code, 7)).toMatchObject({ ReturnValue: 0 });
  expect(await signIn(newPhone, 'abc12345')).toMatchObject({ ReturnValue: 0 });
  expect(await signUp()).toMatchObject({ Code: 1, Msg: '该账号已经注册了！' });
});

it('gives the number to the account that WeChat opened, and a picture to its face', async () => {
  const weChat = { UID: 'open-9', UnionId: 'union-9', TerraceType: 2, TerraceName: '微信' };
  const enter = () =>
    agency.service('CRM.ThrParty.ShareTerraceLogin', {
      ...weChat,
      Name: '小九',
      NickName: '小九',
      Password: 'abc12345',
    });
  const { UserCode } = (await enter()).ShareTerrace as { UserCode: string };
  await askForCode(newPhone);
  const bound = await agency.service('CRM.ThrParty.ExternalLoginBind', {
    PhoneNumber: newPhone,
    AreaCode: '0086',
    Provider: 2,
    ProviderName: '微信',
    ProviderUserId: weChat.UID,
    ProviderNickName: '小九',
    ProviderUnionId: weChat.UnionId,
    SecurityCode: await newestCode(newPhone),
  });
  // The exact match shows that the number went to the account WeChat had opened, not to a new one.
  expect(bound).toEqual({ UserCode });
  expect(await enter()).toMatchObject({ ShareTerrace: { UserCode } });

  const picture = Buffer.from('89504e470d0a1a0a', 'hex');
  const FaceImageBytes = picture.toString('base64');
  await agency.rest('Base.UserFaceUpload', { Account: UserCode, FaceImageBytes, UserIP: '' });
  const answer = await agency.service('CRM.AccountInfoByUserCode', { UserCodes: UserCode });
  const [person] = answer.AccountInfos as { UserLogo: string; Phone: string }[];
  expect(person!.Phone).toBe(newPhone);
  const face = await fetch(`${agency.url}/faces${person!.UserLogo}!60`, {
    headers: agency.control.headers,
  });
  expect(Buffer.from(await face.arrayBuffer())).toEqual(picture);
});
