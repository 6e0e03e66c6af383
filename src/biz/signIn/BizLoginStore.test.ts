/*
 * Tests the sign-in store against a real Navigator and Page, with the servers, the address lookup
 * and the stored account replaced by mocks. beforeEach sets up replies with which both ways in
 * succeed; a test then changes the one answer it is about. The order of requests is read from
 * asked, and whether somebody got in from the calls to setEmployee and setBizLogin.
 */
import { toasts } from '@/components/toasts';
import { Navigator, Page } from '@/navigation';
import { AccountInfo } from '@/net/AccountInfo';
import * as publicIp from '@/net/publicIp';
import type { BizAccountRecord } from '@/net/records';
import { RestAPI } from '@/net/RestAPI';
import * as record from '../account/record';
import { accountTypeOf, BizLoginStore } from './BizLoginStore';

// Jest lifts these calls above the imports, so the store already gets the mocked modules when it
// loads.
jest.mock('@/net/publicIp');
jest.mock('../account/record');

const chen = { AccountNo: '500001', PersonCode: '600001', Name: '陈立群', OrganizaType: 'US4' };
const last = { ...chen, Account: 'chen', Password: '' } as const;
/** What the servers answer, by method. */
let replies: Record<string, object>;
/**
 * Methods in the order they were called. Only what goes through RestAPI.execute is seen, so the
 * mocked fetchAccount leaves no entry.
 */
let asked: string[];
const fetchAccount = jest.mocked(record.fetchAccount);
const setEmployee = jest.spyOn(AccountInfo, 'setEmployee');
const setBizLogin = jest.spyOn(AccountInfo, 'setBizLogin');

beforeEach(() => {
  // Clears the recorded calls but not the implementations, which is why the default answers are
  // set again below.
  jest.clearAllMocks();
  asked = [];
  replies = {
    'CRM.AccountLogin': { Code: 0, Result: chen },
    'CRM.UserLoginByCondition': { Code: 0, Result: { User: chen } },
    'CRM.UserLoginBySecurityCodeGet': { Code: 0, Result: chen },
  };
  // The reply is looked up at the time of the call, so a test may still replace the whole of
  // replies after this.
  jest.spyOn(RestAPI, 'execute').mockImplementation(async (method) => {
    asked.push(method);
    return replies[method] as never;
  });
  jest.mocked(publicIp.lookupPublicIp).mockResolvedValue('');
  fetchAccount.mockResolvedValue({ Account: '500001' } as BizAccountRecord);
  setEmployee.mockResolvedValue();
  setBizLogin.mockResolvedValue();
});

/**
 * The page under test lies on top of another route, so a test can pop it and one route remains.
 */
function openPage() {
  const navigator = new Navigator({ component: () => null });
  navigator.push({ component: () => null });
  const page = new Page(navigator, navigator.top);
  return { navigator, store: new BizLoginStore(page) };
}

// Eleven digits alone do not make a mobile number: 12812345678 falls through to 4, as does the
// longer 13138001380013.
test.each([
  ['13900000001', 2],
  ['17012345678', 2],
  ['12812345678', 4],
  ['13138001380013', 4],
  ['chen.liqun@example.info', 1],
  ['chenshanglv', 4],
])('%s is an account of type %i', (account, type) => {
  expect(accountTypeOf(account)).toBe(type);
});

// The same reply serves both ways in. For the password, admit throws before
// CRM.UserLoginByCondition is asked, so that needs no reply here.
test.each([
  [{ Name: '超级管理员' }, '超级管理员账号暂无权限登录手机版！'],
  [{ OrganizaType: 'INCU' }, '此账号非差旅账号，请确认！'],
])('%j is let in neither way', async (difference, reason) => {
  const reply = { Code: 0, Result: { ...chen, ...difference } };
  replies = { 'CRM.AccountLogin': reply, 'CRM.UserLoginBySecurityCodeGet': reply };
  const { store } = openPage();
  store.edit({ account: 'chen', password: 'demo1234', phone: '13900000001', verCode: '1234' });
  await store.signInWithPassword();
  await store.signInWithCode();
  expect(toasts()).toEqual([reason, reason]);
  expect(setEmployee).not.toHaveBeenCalled();
});

test('a code that has proved right is not asked about again when a later step fails', async () => {
  const { store, navigator } = openPage();
  store.edit({ phone: '13900000001', verCode: '1234' });
  // Fails the first try only. By then the store holds the proof for this number and code, so the
  // second try goes straight to fetchAccount.
  fetchAccount.mockRejectedValueOnce(new Error('No answer'));
  await store.signInWithCode();
  expect(setEmployee).not.toHaveBeenCalled();
  await store.signInWithCode();
  expect(asked).toEqual(['CRM.UserLoginBySecurityCodeGet']);
  expect(setEmployee).toHaveBeenCalledTimes(1);
  expect(navigator.top.name).toBe('home');
});

test('whoever has gone back is not signed in', async () => {
  const { store, navigator } = openPage();
  store.edit({ account: 'chen', password: 'demo1234' });
  const signIn = store.signInWithPassword();
  // The pop comes while the sign-in still waits for its answers. Afterwards page.onTop is false,
  // and enter stops before it stores anything.
  navigator.pop();
  await signIn;
  expect(setEmployee).not.toHaveBeenCalled();
  expect(setBizLogin).not.toHaveBeenCalled();
  expect(navigator.getCurrentRoutes()).toHaveLength(1);
});

// A field counts as typed once it was edited, even to '': the last row keeps its empty password.
// For 'zhou' the kept password stays out, since it belongs to 'chen'.
test.each([
  [{}, 'chen', 'kept'],
  [{ account: 'zhou' }, 'zhou', ''],
  [{ password: 'new' }, 'chen', 'new'],
  [{ password: '' }, 'chen', ''],
])('what was typed, %j, stays when the last account is offered', async (typed, ...expected) => {
  jest.spyOn(AccountInfo, 'getBizLogin').mockResolvedValue({ login: last, password: 'kept' });
  const { store } = openPage();
  const prepared = store.prepare();
  // Runs before prepare gets its answer, as prepare is still waiting at its first await.
  store.edit(typed);
  await prepared;
  expect([store.account, store.password]).toEqual(expected);
});

test('the password of one account is not offered for another', async () => {
  jest.spyOn(AccountInfo, 'getBizLogin').mockResolvedValue({ login: last, password: 'kept' });
  const { store } = openPage();
  await store.prepare();
  store.edit({ account: 'zhou' });
  expect(store.password).toBe('');
});

// The area code decides the rule: eight digits are enough for +852, while +86 wants eleven with a
// valid beginning.
test.each([
  ['13900000001', '86', true],
  ['19812345678', '86', true],
  ['1390000000', '86', false],
  ['12345678901', '86', false],
  ['91234567', '852', true],
  ['1234', '852', false],
])('a code can be sent to %s with +%s: %s', (phone, areaCode, can) => {
  const { store } = openPage();
  store.edit({ phone, areaCode });
  expect(store.isPhoneComplete).toBe(can);
});
