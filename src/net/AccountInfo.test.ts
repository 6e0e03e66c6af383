/*
 * Checks `AccountInfo` together with the real session, ciphers and storage wrapper; only the
 * device store, the settings and single `fetch` replies are replaced. The tests sign people in,
 * let late or foreign answers arrive, and then look both at what memory returns and at what the
 * store holds. Session and store are shared by the whole file, so each test relies on the sign-out
 * that runs before it. Most setters return before their write has finished, and the reads that
 * follow go through the same storage.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { events, storage } from '@/globals';
import { AccountInfo } from './AccountInfo';
import type { BizAccountRecord } from './records';
import { session } from './session';
import { UtilFunc } from './UtilFunc';

// Jest lifts these mocks above the imports, so the modules imported above already get the
// replacements when they load.
jest.mock('@react-native-async-storage/async-storage', () =>
  jest.requireActual('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock('@/settings', () => ({
  settings: { bodyKey: '0123456789abcdef', serviceUrl: 'http://127.0.0.1/servings/' },
}));
jest.spyOn(console, 'debug').mockImplementation(() => {});

/**
 * `Account` differs from `UserCode`, which lets the lookup test below see that the code replaces
 * the typed name.
 */
const account = (UserCode: string) => ({ UserCode, OrganizaType: 'INCU', Account: 'typed' });
const staff = (UserCode: string) => ({ UserCode, StaffName: `staff ${UserCode}` });
const loginUser = (AccountNo: string) => ({ AccountNo, Name: `name ${AccountNo}` });

const employee = { Account: 'E', EmpName: '陈立群' } as BizAccountRecord;

/**
 * A string makes `setUserInfo` choose the adviser, whose account has to arrive enciphered; a plain
 * object would sign in a traveller.
 */
const signIn = (UserCode: string) =>
  AccountInfo.setUserInfo(UtilFunc.Encrypt(JSON.stringify(account(UserCode))));

/** What a screen does with the records of the adviser who was signed in when it asked. */
function answer(UserCode: string, askedIn?: number) {
  // Each record goes to two places: the `session` and `UtilFunc` setters fill memory, while those
  // of `AccountInfo` write the store. Without `askedIn` the current session number applies.
  session.setLoginUserResult(loginUser(UserCode));
  AccountInfo.setLoginUserInfo(JSON.stringify(loginUser(UserCode)), askedIn);
  UtilFunc.setStaffInfo(staff(UserCode));
  AccountInfo.setStaffInfo(staff(UserCode), askedIn);
}

beforeEach(async () => {
  AccountInfo.removeUserInfo();
  // Signing out leaves this record in the store, so it has to be removed separately or it would
  // leak into the next test.
  await storage.remove({ key: 'LOGINUSERINFO' });
});

test('an adviser is signed in until he signs out', async () => {
  signIn('A');
  expect(UtilFunc.Decrypt(AccountInfo.getUserInfo<string>()!)).toBe(JSON.stringify(account('A')));
  answer('A');
  // The staff record has taken the place of the cipher text in memory; the stored account is still
  // there, as the next check shows.
  expect(AccountInfo.getUserInfo()).toEqual(staff('A'));
  expect(await AccountInfo.getAsyncUserInfo()).toEqual(account('A'));
  expect(await AccountInfo.getAsyncStaffInfo()).toEqual(staff('A'));

  const heard = jest.fn();
  const stop = events.on('Logout', heard);
  AccountInfo.removeUserInfo();
  stop();
  expect(heard).toHaveBeenCalledWith('');
  expect(AccountInfo.getUserInfo()).toBeUndefined();
  await expect(AccountInfo.getAsyncUserInfo()).rejects.toThrow();
  await expect(AccountInfo.getAsyncStaffInfo()).rejects.toThrow();
  // The login record outlives the sign-out, unlike the account and staff records.
  expect(await AccountInfo.getAsyncLoginUserInfo()).toEqual(loginUser('A'));
});

test('the next adviser finds nothing of the last one', async () => {
  signIn('A');
  answer('A');
  signIn('B');
  expect(session.loginUserResult).toEqual({});
  expect(UtilFunc.getStaffInfo()).toEqual({});
  // Here a foreign record gives `undefined`, because the getter catches its errors; the staff
  // getter below rejects instead.
  expect(await AccountInfo.getAsyncLoginUserInfo()).toBeUndefined();
  await expect(AccountInfo.getAsyncStaffInfo()).rejects.toThrow();
});

test.each([
  ['nobody', undefined],
  ['somebody else', 'B'],
  ['the same adviser', 'A'],
])('an answer of an ended session is dropped when %s is signed in', async (_, next) => {
  signIn('A');
  // Taken before the sign-out. When A signs in again his code matches but the number does not, so
  // the code alone could not tell the old answer from a new one.
  const asked = session.number;
  AccountInfo.removeUserInfo();
  if (next) signIn(next);
  const before = AccountInfo.getUserInfo();
  AccountInfo.setLoginUserInfo(JSON.stringify(loginUser('A')), asked);
  AccountInfo.setStaffInfo(staff('A'), asked);
  // `toBe` compares identity, so even an equal record written anew would fail for a staff object.
  expect(AccountInfo.getUserInfo()).toBe(before);
  await expect(storage.load({ key: 'LOGINUSERINFO' })).rejects.toThrow();
  await expect(storage.load({ key: 'STAFFINFO' })).rejects.toThrow();
});

test('a caller that forgets when it asked still never gives one adviser to another', async () => {
  signIn('A');
  AccountInfo.removeUserInfo();
  signIn('B');
  session.setLoginUserResult(loginUser('A'));
  // With no second argument the current number is used and matches; only the comparison of A with
  // the signed-in B can turn the record down.
  AccountInfo.setLoginUserInfo(JSON.stringify(loginUser('A')));
  AccountInfo.setStaffInfo(staff('A'));
  expect(session.loginUserResult).toEqual({});
  await expect(storage.load({ key: 'LOGINUSERINFO' })).rejects.toThrow();
  await expect(storage.load({ key: 'STAFFINFO' })).rejects.toThrow();
});

test('an adviser stays signed in while others sign in, book and leave', async () => {
  signIn('A');
  answer('A');
  const heard = jest.fn();
  const stop = events.on('Logout', heard);
  // A plain object signs in a traveller, who takes over `getUserInfo` while the adviser's session
  // goes on.
  AccountInfo.setUserInfo({ UserCode: 'T' });
  await AccountInfo.setEmployee(employee);
  expect(AccountInfo.getUserInfo()).toEqual({ UserCode: 'T' });
  expect(await AccountInfo.getEmployee()).toEqual(employee);
  AccountInfo.removeEmployee();
  await expect(AccountInfo.getEmployee()).rejects.toThrow();
  // An employee's exit emits `Logout` only where no adviser is signed in, and A still is.
  expect(heard).not.toHaveBeenCalled();
  AccountInfo.removeTraveller();
  // The second call finds no traveller and returns early, hence exactly one event.
  AccountInfo.removeTraveller();
  stop();
  expect(heard).toHaveBeenCalledTimes(1);
  expect(AccountInfo.getUserInfo()).toEqual(staff('A'));
  expect(await AccountInfo.getAsyncUserInfo()).toEqual(account('A'));
});

const whole = {
  ...employee,
  EmpCode: 'P',
  CorpCode: 'C',
  Permission: { DataAccessPermissions: [] },
  MyInfo: { Result: { Account: {}, Information: {}, Company: {} } },
} as unknown as BizAccountRecord;

test('an employee has to sign in again when his stored record is of another shape', async () => {
  const place = { key: 'EMPLOYEEACCOUNTINFO' };
  const { MyInfo: _, ...other } = whole;
  // In turn: a plain record without `MyInfo`, the same enciphered, a text that is neither, and
  // nothing. A failed load keeps no employee in memory, so each round reads the store again.
  for (const data of [other, UtilFunc.Encrypt(JSON.stringify(other)), 'broken', null]) {
    await storage.save({ ...place, data });
    await expect(AccountInfo.getEmployee()).rejects.toThrow();
  }
  // As an earlier version has left it.
  await storage.save({ ...place, data: whole });
  expect(await AccountInfo.getEmployee()).toEqual(whole);
});

test('what changes in an employee is stored only while nobody else has signed in', async () => {
  await AccountInfo.setEmployee(whole);
  await AccountInfo.renewEmployee({ ...whole, EmpName: '陈新名' });
  // Ending the session empties memory, which forces `getEmployee` to read what was really stored.
  session.end();
  expect(await AccountInfo.getEmployee()).toMatchObject({ EmpName: '陈新名' });
  // In another tab.
  await storage.save({ key: 'EMPLOYEEACCOUNTINFO', data: { ...whole, Account: 'F' } });
  // The stored `Account` is now F and the renewed one E, so the change stays in memory and F's
  // record survives.
  await AccountInfo.renewEmployee(whole);
  session.end();
  expect(await AccountInfo.getEmployee()).toMatchObject({ Account: 'F' });
});

test('a client and his password are remembered until the adviser signs out', async () => {
  const login = {
    Account: 'chen',
    Password: '' as const,
    AccountNo: 'E',
    Name: '',
    PersonCode: '',
  };
  signIn('A');
  await AccountInfo.setBizLogin(login, 'secret');
  AccountInfo.removeEmployee();
  // At his exit nobody types a password.
  await AccountInfo.setBizLogin({ ...login, Account: 'chenshanglv' });
  expect(await AccountInfo.getBizLogin()).toEqual({
    login: { ...login, Account: 'chenshanglv' },
    password: 'secret',
  });
  // The password is kept as a pair with its `AccountNo`. E's is still there, but it does not match
  // F and is not handed out.
  await AccountInfo.setBizLogin({ ...login, AccountNo: 'F' });
  expect((await AccountInfo.getBizLogin()).password).toBe('');
  const stored = (await AsyncStorage.multiGet(await AsyncStorage.getAllKeys())).join();
  expect(stored).not.toContain('secret');

  AccountInfo.removeUserInfo();
  await expect(AccountInfo.getBizLogin()).rejects.toThrow();
  signIn('B');
  // The login names E again, so an empty password proves that the sign-out removed the kept one,
  // not just that the numbers differ.
  await AccountInfo.setBizLogin(login);
  expect((await AccountInfo.getBizLogin()).password).toBe('');
});

test('no password reaches the store or a screen', async () => {
  const secrets = { Password: 'secret', PassWord: 'secret', UserPwd: 'secret' };
  const entry = { ...account('A'), PersonCode: 'P', PersonName: 'N', ...secrets };
  AccountInfo.setUserInfo(UtilFunc.Encrypt(JSON.stringify({ ...account('A'), ...secrets })));
  // In this record the field is emptied, not dropped, as the last check of the test expects.
  const result = { ...loginUser('A'), DetailInfo: { PassWord: 'secret' } };
  AccountInfo.setLoginUserInfo(JSON.stringify(result));
  await AccountInfo.setEmployee({ MyInfo: { Result: { Account: secrets } } } as never);
  jest
    .spyOn(globalThis, 'fetch')
    .mockResolvedValueOnce(new Response(JSON.stringify({ AccountInfos: [entry] })));

  expect(await AccountInfo.getAccountInfo(['A'])).toEqual({
    ...account('A'),
    PersonCode: 'P',
    PersonName: 'N',
    Account: 'A',
    EmpCode: 'P',
    EmpName: 'N',
  });
  const stored = (await AsyncStorage.multiGet(await AsyncStorage.getAllKeys())).join();
  expect(stored).not.toContain('secret');
  // The search above cannot see into enciphered records, so they are deciphered and compared in
  // full.
  const employeeText = await storage.load<string>({ key: 'EMPLOYEEACCOUNTINFO' });
  expect(UtilFunc.Decrypt(employeeText)).toBe('{"MyInfo":{"Result":{"Account":{}}}}');
  const cipherText = await storage.load<string>({ key: 'BIZACCOUNTINFO' });
  expect(UtilFunc.Decrypt(cipherText)).toBe(JSON.stringify(account('A')));
  expect((await AccountInfo.getAsyncLoginUserInfo())?.DetailInfo).toEqual({ PassWord: '' });
});

test('an account that an earlier version stored with its password signs in without it', async () => {
  const data = UtilFunc.Encrypt(JSON.stringify({ ...account('A'), Password: 'secret' }));
  await storage.save({ key: 'BIZACCOUNTINFO', data });
  // Reading the account strips the password and also starts the session, as after a restart.
  expect(await AccountInfo.getAsyncUserInfo()).toEqual(account('A'));
  expect(session.userCode).toBe('A');
});

test.each([
  ['a plain record', { UserCode: 'T' }],
  ['a text of another key', '00ff00ff'],
  ['a text that is no cipher text', '{"UserCode":"T"}'],
])('%s under the key of the adviser counts as no account', async (_, data) => {
  await storage.save({ key: 'BIZACCOUNTINFO', data });
  await expect(AccountInfo.getAsyncUserInfo()).rejects.toThrow();
  // Deciphering fails before `session.start` is reached, so a bad record leaves nobody signed in.
  expect(session.userCode).toBeUndefined();
});

test('an account that the server does not know gives nothing', async () => {
  jest.spyOn(globalThis, 'fetch').mockResolvedValueOnce(new Response('{"AccountInfos":[]}'));
  expect(await AccountInfo.getAccountInfo(['X'])).toBeUndefined();
});
