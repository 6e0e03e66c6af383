/*
 * Runs the stores for traveller sign-in, registration and telephone binding against canned server
 * answers, and checks what the user reads, which account is kept and which requests went out. Both
 * network clients are replaced by one function that notes the call in `asked` and answers from
 * `replies`; the two are refilled before each test, with an adviser as the current user. A typical
 * test sets its replies, starts a store without awaiting it, lets `settle` run the pending
 * promises and then looks at the outcome. Time limits pass only when a test moves the fake clock.
 */
import { toasts } from '@/components/toasts';
import { events } from '@/globals';
import { Chat } from '@/messaging';
import { Navigator, Page } from '@/navigation';
import { AccountInfo } from '@/net/AccountInfo';
import { RestAPI } from '@/net/RestAPI';
import { ServingClient } from '@/net/ServingClient';
import { UtilFunc } from '@/net/UtilFunc';
import { Alert } from '@/platform/Alert';
import { device } from '@/platform/device';
import { MyNativeModule } from '@/platform/native';
import { BindPhoneStore } from './BindPhoneStore';
import { isMPNumber } from './checks';
import { RegisterStore } from './RegisterStore';
import { TravellerLoginStore } from './TravellerLoginStore';

// Keeps the requested length, so `initialPassword` still yields eight characters, though the same
// ones each time.
jest.mock('expo-crypto', () => ({ getRandomBytes: (count: number) => new Uint8Array(count) }));

type Reply = object | null;
/** What the servers answer, by method; a method that is missing here gets no answer. */
let replies: Record<string, Reply | Promise<Reply>>;
/**
 * In the order of the calls. A request is noted before its reply is awaited, so one that gets no
 * answer is listed too.
 */
let asked: [method: string, request: unknown][];

const profile = { openid: 'o', unionid: 'u', nickname: '小九', headimgurl: '' };
/**
 * A string and not an object, so `isTraveller` is false for it. Tests compare with `toBe(adviser)`
 * to prove that a failed sign-in has replaced nobody.
 */
const adviser = UtilFunc.Encrypt(JSON.stringify({ UserCode: '200001', Account: 'guwen1' }));
/**
 * The leading null checks that the first real entry is taken, and `UserPwd` is there to show that
 * it does not get into the kept record.
 */
const account = (UserCode: string, more = {}) => ({
  AccountInfos: [null, { UserCode, PersonName: `某${UserCode}`, UserPwd: 'secret', ...more }],
});

beforeEach(() => {
  // `settle` needs the real `setImmediate`; with a fake one it would hang.
  jest.useFakeTimers({ doNotFake: ['setImmediate'] });
  jest.clearAllMocks();
  replies = { 'CRM.AccountInfoByUserCode': account('7') };
  asked = [];
  const answer = async (method: string, request: unknown) => {
    asked.push([method, request]);
    // A promise that stays pending stands for a silent server: only a time limit in the calling
    // code can end the wait.
    if (!(method in replies)) await new Promise(() => {});
    // The reply may itself be a promise, which lets a test decide when the answer arrives.
    return (await replies[method]) as never;
  };
  jest.spyOn(ServingClient, 'execute').mockImplementation(answer);
  jest.spyOn(RestAPI, 'execute').mockImplementation(answer);
  jest.spyOn(Chat, 'init').mockClear().mockResolvedValue();
  jest.spyOn(device, 'uniqueId').mockResolvedValue('device');
  jest.spyOn(console, 'debug').mockImplementation(() => {});
  // Clears what the previous test left behind before the adviser becomes the current user.
  AccountInfo.removeUserInfo();
  AccountInfo.setUserInfo(adviser);
});

/**
 * Each turn lets the promise callbacks queued so far run, and several turns carry a chain of
 * requests to its end. The fake clock does not move meanwhile.
 */
const settle = async () => {
  for (let turn = 0; turn < 5; turn += 1) await new Promise((resolve) => setImmediate(resolve));
};
const methods = () => asked.map(([method]) => method);

function openPage() {
  const navigator = new Navigator({ component: () => null });
  return new Page(navigator, navigator.top);
}

// The pattern wants 13, 15 or 18, one more digit and then eight: 136 + 00000001 fits. 177 fails on
// its second digit, and 1360000000 leaves only seven digits after 136.
test.each([
  ['13600000001', true],
  ['18900000001', true],
  ['17700000001', false],
  ['1360000000', false],
  ['someone@example.com', false],
])('%s may stand for several accounts: %s', (text, expected) => {
  expect(isMPNumber(text)).toBe(expected);
});

describe('with a password', () => {
  const signIn = async (accountNum: string, reply: Reply) => {
    replies['CRM.ChkSignIn'] = reply;
    const store = new TravellerLoginStore(openPage());
    const done = jest.fn();
    store.edit({ accountNum, password: 'secret' });
    // Not awaited, because some tests leave a step pending and the promise would then not resolve.
    void store.ordinaryLogin(done);
    await settle();
    return { store, done };
  };
  const success = { ReturnValue: 0, Msg: '登录成功', SignInInfos: [{ UserCode: '7' }] };

  it('keeps the account without its password, tells the app and starts messaging', async () => {
    const told = jest.fn();
    const stop = events.on('Login', told);
    // A mail address fails `isMPNumber`, so no list of accounts is asked for and the sign-in goes
    // straight on with user code 7.
    const { done } = await signIn('he@example.com', success);
    stop();
    expect(done).toHaveBeenCalled();
    // `toEqual` passes over undefined properties, so `EmpCode`, which the entry has no value for,
    // need not be listed. A leftover `UserPwd` would fail here.
    expect(AccountInfo.getUserInfo()).toEqual({
      UserCode: '7',
      PersonName: '某7',
      Account: '7',
      EmpName: '某7',
      LoginType: 1,
    });
    expect(told).toHaveBeenCalledWith('');
    expect(Chat.init).toHaveBeenCalledWith('7');
    // The adviser's own record is still there beside that of the traveller.
    expect(await AccountInfo.getAsyncUserInfo()).toMatchObject({ UserCode: '200001' });
  });

  // A filled list stops `signInWith` before the account is fetched, even though the reply already
  // names user code 7. Only `chooseAccount` goes on from there.
  it('lets people choose among the accounts of a telephone number, even if it is one', async () => {
    const PerAccounts = [{ UserCode: '8', CompanyName: '示范公司' }];
    replies['CRM.PersonAccountByPhone'] = { PerAccounts };
    replies['CRM.AccountInfoByUserCode'] = account('8');
    const { store, done } = await signIn('13600000001', success);
    expect(store.perAccounts).toEqual(PerAccounts);
    expect(done).not.toHaveBeenCalled();
    void store.chooseAccount(PerAccounts[0]!, done);
    // Checked before `settle`, since the list has to be emptied at once and not when the account
    // arrives.
    expect(store.perAccounts).toEqual([]);
    await settle();
    expect(done).toHaveBeenCalledWith(expect.objectContaining({ UserCode: '8' }));
  });

  it('takes the account of the sign-in when the number stands for none', async () => {
    // `queryPersonAccountByPhone` turns this into an empty list, so the user code in the sign-in
    // reply decides.
    replies['CRM.PersonAccountByPhone'] = null;
    const { done } = await signIn('13600000001', success);
    expect(done).toHaveBeenCalledWith(expect.objectContaining({ UserCode: '7' }));
  });

  // A return value of 0 is not enough: without a user code or a list of accounts `prove` answers
  // null, which ends in the same text as no answer at all.
  it.each([
    ['the third wrong password', { ReturnValue: 5 }, '登录失败次数超过3次（1小时内）'],
    ['a refused request', { Code: -1, Msg: '参数不正确' }, '参数不正确'],
    ['a reason that nobody knows', { ReturnValue: 99 }, '登录失败，请稍后再试!'],
    ['a success without an account', { ReturnValue: 0 }, '登录失败，请稍后再试!'],
    ['no answer', null, '登录失败，请稍后再试!'],
  ])('after %s nobody is signed in', async (_, reply, text) => {
    const { done } = await signIn('he@example.com', reply);
    expect(toasts()).toEqual([text]);
    expect(done).not.toHaveBeenCalled();
    expect(AccountInfo.getUserInfo()).toBe(adviser);
  });

  it('goes on when messaging does not start', async () => {
    jest.mocked(Chat.init).mockReturnValue(new Promise(() => {}));
    const { done } = await signIn('he@example.com', success);
    expect(done).not.toHaveBeenCalled();
    // As long as `MESSAGING_WAIT_MS`. When it has passed, `startMessaging` answers as it does
    // after a success, so `done` is late but still called.
    jest.advanceTimersByTime(10_000);
    await settle();
    expect(done).toHaveBeenCalledTimes(1);
  });

  it('signs nobody in once the page is left', async () => {
    let answer: (reply: Reply) => void;
    // Held open so that the page can be closed while the request is under way. The executor runs
    // at once, so `answer` is set by the time it is called.
    replies['CRM.ChkSignIn'] = new Promise((resolve) => (answer = resolve));
    const page = openPage();
    const store = new TravellerLoginStore(page);
    void store.ordinaryLogin();
    await settle();
    page.close();
    answer!(success);
    await settle();
    expect(AccountInfo.getUserInfo()).toBe(adviser);
  });
});

describe('with an SMS code', () => {
  const signIn = async () => {
    const store = new TravellerLoginStore(openPage());
    store.edit({ cellPhoneNum: '15900000009', verificationCode: '1234' });
    void store.fastLogin();
    await settle();
  };
  beforeEach(() => {
    // Refuses the code, so a test ends at `CRM.ChkSignIn` and needs no account after it.
    replies['CRM.ChkSignIn'] = { ReturnValue: 1 };
  });

  it('opens an account first, whose password goes to the telephone', async () => {
    // Only a `Flag` of exactly 0 makes `automaticRegister` open an account.
    replies['Biz3.CheckAccountPhone'] = { Code: 0, Result: { Flag: 0 } };
    replies['CRM.AccountSignup'] = { Code: 0, Result: { AccountNo: '9' } };
    await signIn();
    // `Messaging.SmsSend` has no reply here, yet the sign-in follows: sending the password is
    // started but not awaited.
    expect(methods()).toEqual([
      'Biz3.CheckAccountPhone',
      'CRM.AccountSignup',
      'Messaging.SmsSend',
      'CRM.ChkSignIn',
    ]);
    const { Account } = asked[1]![1] as { Account: { Password: string } };
    expect(Account.Password).toHaveLength(8);
    // The SMS must carry the very password that the account was opened with, or the traveller
    // could not use it later.
    expect(asked[2]![1]).toMatchObject({ Body: expect.stringContaining(Account.Password) });
    expect(toasts()).toEqual(['验证码不正确']);
  });

  it.each([
    ['the reason', { Code: 1, Msg: '系统维护中' }, '系统维护中'],
    ['that it did not work', null, '账号开通失败，请稍后再试'],
  ])('tells %s when none could be opened', async (_, reply, text) => {
    replies['Biz3.CheckAccountPhone'] = { Code: 0, Result: { Flag: 0 } };
    replies['CRM.AccountSignup'] = reply;
    // Takes the `UNKNOWN_NAME` branch of `prove`, the one place where the reason for the failed
    // registration is shown instead of a sign-in message.
    replies['CRM.ChkSignIn'] = { ReturnValue: 9 };
    await signIn();
    expect(toasts()).toEqual([text]);
  });

  // Opening an account takes a definite no from the server. Any other outcome, silence included,
  // goes on to the sign-in without one.
  it.each([
    ['the number has one', { Code: 0, Result: { Flag: 1 } }],
    ['that cannot be known', null],
    ['nobody says so in time', new Promise<null>(() => {})],
  ])('opens none when %s', async (_, reply) => {
    replies['Biz3.CheckAccountPhone'] = reply;
    await signIn();
    // Lets the check that gets no answer run out of time; the other two cases are finished by
    // then.
    await jest.advanceTimersByTimeAsync(30_000);
    expect(methods()).toEqual(['Biz3.CheckAccountPhone', 'CRM.ChkSignIn']);
  });
});

describe('with WeChat', () => {
  const signIn = async (answer: object) => {
    jest.spyOn(MyNativeModule, 'thirdLogin').mockResolvedValue(answer as typeof profile);
    const done = jest.fn();
    void new TravellerLoginStore(openPage()).weChatLogin(done);
    await settle();
    return done;
  };

  it('leaves the announcement to the screen', async () => {
    replies['CRM.ThrParty.ShareTerraceLogin'] = { ShareTerrace: { UserCode: '7' } };
    const told = jest.fn();
    const stop = events.on('Login', told);
    const done = await signIn(profile);
    stop();
    expect(done).toHaveBeenCalledWith(expect.objectContaining({ UserCode: '7', LoginType: 3 }));
    // `weChatLogin` passes false for `emitLogin`, because the screen announces the sign-in once it
    // knows the telephone number.
    expect(told).not.toHaveBeenCalled();
    expect(await AccountInfo.getWXUserInfo()).toEqual(profile);
  });

  it('says when WeChat or the server refuses, and whoever acted before still does', async () => {
    // This refusal is shown as an alert, which is why the toasts below hold only the text of the
    // second try.
    await signIn({ Code: -1 });
    expect(Alert.alert).toHaveBeenCalledWith('微信登录失败');
    replies['CRM.ThrParty.ShareTerraceLogin'] = {};
    await signIn(profile);
    expect(toasts()).toEqual(['第三方登录失败']);
    // A saved profile would count as the signed-in user, so it must not be stored before the
    // account is known.
    expect(AccountInfo.getUserInfo()).toBe(adviser);
  });

  it('a face that cannot be fetched ends the sign-in', async () => {
    replies['CRM.ThrParty.ShareTerraceLogin'] = { ShareTerrace: { UserCode: '7' } };
    // No picture makes `uploadFace` answer null, and `getAccountInfo` then stops before it keeps
    // the record.
    jest.spyOn(globalThis, 'fetch').mockResolvedValue({ status: 404 } as Response);
    const done = await signIn({ ...profile, headimgurl: 'https://faces.example/1' });
    expect(toasts()).toEqual(['头像获取失败']);
    expect(done).not.toHaveBeenCalled();
  });
});

it('sends no registration code to a number that has an account', async () => {
  replies['CRM.AccountCheck'] = { Code: 0, Result: { IsExist: true } };
  void new RegisterStore(openPage()).getVerCode();
  await settle();
  expect(toasts()).toEqual(['该账号已经注册了！']);
  expect(methods()).toEqual(['CRM.AccountCheck']);
});

describe('what was done before a step failed is not done again', () => {
  const phone = { cellPhoneNum: '15900000009', verificationCode: '1234' };

  test('after an SMS code, which works only once', async () => {
    replies['Biz3.CheckAccountPhone'] = { Code: 0, Result: { Flag: 1 } };
    replies['CRM.ChkSignIn'] = { ReturnValue: 0, SignInInfos: [{ UserCode: '7' }] };
    replies['CRM.PersonAccountByPhone'] = null;
    const store = new TravellerLoginStore(openPage());
    const done = jest.fn();
    store.edit(phone);
    // The first round proves the code but gets no account. In the second the server would refuse
    // the code, so success shows that the stored proof was used for the same credentials.
    for (const reply of [null, account('7')]) {
      replies['CRM.AccountInfoByUserCode'] = reply;
      void store.fastLogin(done);
      await settle();
      replies['CRM.ChkSignIn'] = { ReturnValue: 1 };
    }
    expect(toasts()).toEqual(['用户信息获取失败']);
    expect(done).toHaveBeenCalledTimes(1);
  });

  test('after a telephone number was bound', async () => {
    // The profile goes first: it counts as the signed-in user only until the account is set.
    AccountInfo.saveWXUserInfo(profile);
    AccountInfo.setUserInfo({ UserCode: '7', LoginType: 3 }, 'traveller');
    const store = new BindPhoneStore(openPage());
    store.edit(phone);
    const bind = async () => {
      // The promise is held and not awaited here, so that the clock can be moved while the binding
      // is under way.
      const bound = store.bindPhoneNumber();
      await settle();
      jest.advanceTimersByTime(2000);
      return bound;
    };
    replies['CRM.ThrParty.ExternalLoginBind'] = { UserCode: '8' };
    replies['CRM.AccountInfoByUserCode'] = null;
    expect(await bind()).toBe(false);
    expect(toasts()).toEqual(['用户信息获取失败']);
    expect(AccountInfo.getUserInfo()).toEqual({ UserCode: '7', LoginType: 3 });

    // Asking again would be refused now, so the second try has to go on with user code 8 from the
    // first.
    replies['CRM.ThrParty.ExternalLoginBind'] = { Msg: '请先获取验证码' };
    replies['CRM.AccountInfoByUserCode'] = account('8');
    expect(await bind()).toBe(true);
    expect(AccountInfo.getUserInfo()).toMatchObject({ UserCode: '8', Phone: '15900000009' });
  });

  test.each([
    ['whose answer was lost', null],
    ['that led to no sign-in', { Code: 0, Result: { AccountNo: '9' } }],
  ])('after a registration %s', async (_, reply) => {
    const store = new RegisterStore(openPage());
    const done = jest.fn();
    store.edit({ ...phone, password: 'abc123' });
    replies['CRM.AccountSignup'] = reply;
    replies['CRM.ChkSignIn'] = null;
    void store.toRegister(done);
    await settle();
    // Only what the second try reports counts below.
    done.mockClear();

    // The number is taken now, by the first try. Signing in with the same password shows that the
    // account is the traveller's own, so `done` gets 9 despite the refusal.
    replies['CRM.AccountSignup'] = { Code: 1, Msg: '该账号已经注册了！' };
    replies['CRM.ChkSignIn'] = { ReturnValue: 0, SignInInfos: [{ UserCode: '9' }] };
    void store.toRegister(done);
    await settle();
    expect(done).toHaveBeenCalledWith('9');
  });
});
