/*
 * Drives StaffLoginStore through its form values and requests, with the server replaced by a
 * queue. ServingClient.execute parks each request in waiting until a test answers it, so a test
 * decides when and in which order answers arrive. Results are read from the toasts, the
 * navigator's top route, the session and AccountInfo. The last two are shared by all tests, so
 * beforeEach removes the stored user and empties the queue.
 */
import { Toast } from '@/components/Toast';
import { toasts } from '@/components/toasts';
import { Navigator, Page } from '@/navigation';
import { AccountInfo } from '@/net/AccountInfo';
import { ServingClient } from '@/net/ServingClient';
import { session } from '@/net/session';
import { device } from '@/platform/device';
import { accountTypeOf } from './login/accounts';
import { StaffLoginStore } from './StaffLoginStore';

// Jest cannot load code on demand.
jest.mock('./loadSignedIn', () => ({
  loadSignedIn: () => Promise.resolve(jest.requireActual('./signedIn')),
}));

type Answer = (reply: object | null) => Promise<void>;

/** The requests that wait for their answer, by method, oldest first. */
let waiting: Record<string, Answer[]> = {};
/**
 * An immediate runs after the promise callbacks that are already queued, so awaiting this lets the
 * store finish what it can do without a further answer.
 */
const settle = () => new Promise((resolve) => setImmediate(resolve));

beforeEach(() => {
  // settle needs the real setImmediate; were it faked as well, each wait for it would hang until
  // the clock was moved.
  jest.useFakeTimers({ doNotFake: ['setImmediate'] });
  jest.clearAllMocks();
  waiting = {};
  AccountInfo.removeUserInfo();
  jest.spyOn(console, 'debug').mockImplementation(() => {});
  jest.spyOn(ServingClient, 'execute').mockImplementation(
    (method) =>
      new Promise<never>((resolve) => {
        // Requests for one method queue up in the order they were sent. Answering resolves the
        // request and then settles, so the store has dealt with the reply when the await ends.
        (waiting[method] ??= []).push((reply) => {
          resolve(reply as never);
          return settle() as Promise<void>;
        });
      }),
  );
});

async function answer(method: string, reply: object | null) {
  await settle(); // What sends the request comes first.
  // Takes the oldest request off the queue, and throws if none was sent for this method.
  return waiting[method]!.shift()!(reply);
}

/**
 * Agrees to the terms from the start, since loginEvent sends nothing otherwise. Being signed in is
 * judged by the route on top, which begins as 'Login'.
 */
function openForm(accountNr: string) {
  const navigator = new Navigator({ name: 'Login', component: () => null });
  const page = new Page(navigator, navigator.top);
  const store = new StaffLoginStore(page);
  store.edit({ accountNr, agreeClause: true });
  return { store, page, signedIn: () => navigator.top.name === 'Index' };
}

const account = (UserCode: string) => ({ Account: { UserCode, OrganizaType: 'INCU' } });
const person = (UserCode: string) => ({
  AccountInfos: [{ UserCode, PersonName: `某${UserCode}` }],
});

// An address ending in .info and a number with +86 in front both fall to type 4, like a plain
// name.
it.each([
  ['a_b-c@mail.example.cn', 1],
  ['someone@example.info', 4],
  ['13800000001', 2],
  ['+8613800000001', 4],
  ['guwen1', 4],
])('takes %s for an account of type %i', (typed, type) => {
  expect(accountTypeOf(typed)).toBe(type);
});

it.each([
  ['the reason of a refusal', { Code: -1, Msg: '密码不正确' }, '密码不正确'],
  [
    'that others may not use the app',
    { Account: { UserCode: '5', OrganizaType: 'US4' } },
    '非内部员工账号无法登录Ormida系统!',
  ],
  ['that there was no answer', null, '登录失败，请稍后再试!'],
  ['that the answer says nothing', {}, '登录失败，请稍后再试!'],
])('tells %s', async (_, reply, text) => {
  const { store, signedIn } = openForm('guwen1');
  void store.loginEvent();
  await answer('CRM.Login.AccountLogin', reply);
  expect(toasts()).toEqual([text]);
  expect(signedIn()).toBe(false);
  await expect(AccountInfo.getAsyncUserInfo()).rejects.toThrow();
});

// The field changes between the press and the answer, yet the stored Account is 'guwen1': the
// store must keep the value it sent, not read the field again.
it('signs in with the account that was typed when the button was pressed', async () => {
  const { store, signedIn } = openForm('guwen1');
  void store.loginEvent();
  store.edit({ accountNr: 'somebody else' });
  await answer('CRM.Login.AccountLogin', { ...account('1'), Msg: '欢迎' });
  expect(signedIn()).toBe(true);
  expect(await AccountInfo.getAsyncUserInfo()).toEqual({
    ...account('1').Account,
    Account: 'guwen1',
  });
});

it('tells that no code was sent, and what the server says when one was', async () => {
  jest.spyOn(device, 'uniqueId').mockResolvedValue('device');
  const { store } = openForm('');
  // No answer gives the store's own message, while a reply with Code 0 shows the server's Msg.
  for (const reply of [null, { Code: 0, Msg: '验证码已发送' }]) {
    void store.getVerCode();
    await settle();
    await answer('CRM.UserLoginGetSecurityCode', reply);
  }
  expect(toasts()).toEqual(['验证码发送失败，请检查网络后重试', '验证码已发送']);
});

it('sends nothing without consent', async () => {
  const { store } = openForm('guwen1');
  store.edit({ agreeClause: false });
  await store.loginEvent();
  expect(waiting).toEqual({});
});

it('takes the answer to the last press only', async () => {
  const { store } = openForm('A');
  void store.loginEvent();
  store.edit({ accountNr: 'B' });
  void store.loginEvent();
  await settle();
  // Both requests are picked out by hand because answer would serve the older one first. Here B,
  // pressed last, is answered first, and the late answer for A must change nothing.
  const [first, second] = waiting['CRM.Login.AccountLogin']!;
  await second!(account('B'));
  await first!(account('A'));
  expect(session.userCode).toBe('B');
  expect(await AccountInfo.getAsyncUserInfo()).toMatchObject({ UserCode: 'B', Account: 'B' });
});

it('does not sign in once it has said that it failed, or when the form is gone', async () => {
  const late = openForm('A');
  void late.store.loginEvent();
  // Moves the fake clock a minute ahead, by which time the store has given up and said so. The
  // answer that follows comes too late to sign anyone in.
  await jest.advanceTimersByTimeAsync(60_000);
  expect(Toast.info).toHaveBeenCalledWith('登录失败，请稍后再试!');
  await answer('CRM.Login.AccountLogin', account('A'));

  const closed = openForm('A');
  void closed.store.loginEvent();
  // Closing the page while the request is under way has to stop the sign-in too, though this time
  // no time limit has passed.
  closed.page.close();
  await answer('CRM.Login.AccountLogin', account('A'));

  expect([late.signedIn(), closed.signedIn(), session.userCode]).toEqual([false, false, undefined]);
});

it('never gives one adviser the data of another', async () => {
  void openForm('A').store.loginEvent();
  await answer('CRM.Login.AccountLogin', account('A'));
  AccountInfo.removeUserInfo();
  void openForm('B').store.loginEvent();
  await answer('CRM.Login.AccountLogin', account('B'));

  // Each sign-in has left a request for the person's details. A's is answered last, after B has
  // taken over, so a store that wrote whatever came in would show B the name 某A.
  const [ofA, ofB] = waiting['CRM.AccountInfoByUserCode']!;
  await ofB!(person('B'));
  await ofA!(person('A'));
  expect(session.loginUserResult).toMatchObject({ AccountNo: 'B', Name: '某B' });
  expect(await AccountInfo.getAsyncLoginUserInfo()).toMatchObject({ AccountNo: 'B', Name: '某B' });
});
