import { events, globals, storage } from '@/globals';
import { log } from '@/platform/log';
import { secrets } from '@/platform/secrets';
import { ADVISER } from './adviserRecord';
import { loadEmployeeRecord, removeEmployeeRecord, saveEmployeeRecord } from './employeeRecord';
import { restCall, serviceCall } from './facade';
import { parseJson } from './json';
import type {
  AccountInfos,
  BizAccountRecord,
  BizLoginRecord,
  LoginUserResult,
  StaffAccount,
  StaffInfo,
  WeChatUserInfo,
} from './records';
import { RestAPI } from './RestAPI';
import { ServingClient } from './ServingClient';
import { session } from './session';
import { UtilFunc } from './UtilFunc';

/**
 * The adviser, a traveller who signs in to book, and an employee of a client company each have an
 * account record of their own: the adviser is still signed in after the others have come and gone.
 */
const accountKeys = {
  adviser: ADVISER,
  traveller: 'TRAVELLERACCOUNTINFO',
};
export type UserKind = keyof typeof accountKeys | 'employee';

/** The password of whoever wanted it remembered at the sign-in for client companies. */
const BIZ_PASSWORD = 'bizPassword';

/** The session's records. Nothing else reads or writes them. */
export class AccountInfo {
  /** The traveller who signed in last, else the adviser's enciphered account or staff record. */
  static getUserInfo<User = unknown>() {
    return (globals.userInfo ?? undefined) as User | undefined;
  }

  /** The adviser's stored account; fails when there is none or it cannot be read. */
  static async getAsyncUserInfo() {
    const account = decipherAccount(await storage.load({ key: accountKeys.adviser }));
    session.start(account.UserCode);
    return account;
  }

  /** An adviser's account comes as the cipher text of its JSON text, another's as it is. */
  static setUserInfo(
    user: unknown,
    kind: 'adviser' | 'traveller' = typeof user === 'string' ? 'adviser' : 'traveller',
  ) {
    if (kind === 'adviser') {
      const account = decipherAccount(user);
      session.start(account.UserCode);
      globals.userInfo = UtilFunc.Encrypt(JSON.stringify(account));
    } else {
      globals.userInfo = withoutPasswords(user);
      session.keep(kind, globals.userInfo);
    }
    void storage.save({ key: accountKeys[kind], data: globals.userInfo });
  }

  /** Ends the traveller's sign-in, if there is one. The adviser stays. */
  static removeTraveller() {
    if (!session.traveller) return;
    session.keep('traveller', undefined);
    globals.userInfo = session.userCode ? UtilFunc.getStaffInfo() : null;
    void storage.remove({ key: accountKeys.traveller });
    events.emit('Logout', '');
  }

  /** Who is signed in for a client company, also from an earlier start; fails when nobody is. */
  static async getEmployee() {
    if (session.employee) return session.employee;
    const askedIn = session.number;
    const employee = await loadEmployeeRecord();
    if (session.number !== askedIn) throw new Error('He was signed out meanwhile');
    session.keep('employee', employee);
    return employee;
  }

  /** Signs somebody in for his company. */
  static async setEmployee(record: BizAccountRecord) {
    const employee = withoutPasswords(record);
    session.keep('employee', employee);
    await saveEmployeeRecord(employee);
  }

  /**
   * Takes over what has changed in the employee's record. It is stored only while it is his: in another
   * tab of the browser somebody else may have signed in.
   */
  static async renewEmployee(record: BizAccountRecord) {
    const stored = await loadEmployeeRecord().catch(() => undefined);
    if (stored?.Account === record.Account) await AccountInfo.setEmployee(record);
    else session.keep('employee', withoutPasswords(record));
  }

  static removeEmployee() {
    session.keep('employee', undefined);
    void removeEmployeeRecord();
    // Messaging was his where there is no adviser.
    if (!session.userCode) events.emit('Logout', '');
  }

  /** Whom the sign-in for client companies offers again, with his password if he wanted that. */
  static async getBizLogin() {
    const login = await storage.load<BizLoginRecord>({ key: 'USERINFO' });
    const kept = parseJson((await secrets.load(BIZ_PASSWORD)) ?? '') as
      [string, string] | undefined;
    return { login, password: kept?.[0] === login.AccountNo ? kept[1] : '' };
  }

  /** Without a password one that was kept earlier stays; an empty one removes it. */
  static async setBizLogin(login: BizLoginRecord, password?: string) {
    await storage.save({ key: 'USERINFO', data: { ...login, Password: '' } });
    if (password) await secrets.save(BIZ_PASSWORD, JSON.stringify([login.AccountNo, password]));
    else if (password === '') await secrets.remove(BIZ_PASSWORD);
  }

  static async getAsyncLoginUserInfo(): Promise<LoginUserResult | undefined> {
    try {
      const result = readLoginUser(await storage.load<string>({ key: 'LOGINUSERINFO' }));
      return session.isForeign(result.AccountNo) ? undefined : result;
    } catch (error) {
      log.debug('err==  ', error);
      return undefined;
    }
  }

  /** Brings the stored record back into memory after a restart. */
  static async restoreLoginUserInfo() {
    if (session.loginUserResult.AccountNo) return;
    const result = await AccountInfo.getAsyncLoginUserInfo();
    if (result) session.setLoginUserResult(result);
  }

  /**
   * Takes the JSON text of a `LoginUserResult`. Whoever had to ask a server for it hands over the
   * `session.number` of that moment: an answer that outlived its session is dropped.
   */
  static setLoginUserInfo(text: string, askedIn = session.number) {
    const result = readLoginUser(text);
    if (!session.accepts(result.AccountNo, askedIn)) return;
    globals.loginUserInfo = JSON.stringify(result);
    void storage.save({ key: 'LOGINUSERINFO', data: globals.loginUserInfo });
  }

  /** The stored employee record; fails when the signed-in adviser has none. */
  static async getAsyncStaffInfo() {
    const staff = await storage.load<StaffInfo>({ key: 'STAFFINFO' });
    if (session.isForeign(staff.UserCode)) throw new Error('The record is of another adviser');
    return staff;
  }

  /** For `askedIn` see `setLoginUserInfo`. */
  static setStaffInfo(staff: StaffInfo, askedIn = session.number) {
    if (!session.accepts(staff.UserCode, askedIn)) return;
    globals.userInfo = staff;
    void storage.save({ key: 'STAFFINFO', data: staff });
  }

  /** The adviser's new face, on the server already: whatever shows it follows. */
  static setFace(UserLogo: string, askedIn: number) {
    if (session.number !== askedIn) return;
    const staff = { ...UtilFunc.getStaffInfo(), UserLogo };
    UtilFunc.setStaffInfo(staff);
    AccountInfo.setStaffInfo(staff, askedIn);
    const { DetailInfo } = session.loginUserResult;
    if (DetailInfo)
      AccountInfo.changeLoginUserInfo({ DetailInfo: { ...DetailInfo, UserLogo } }, askedIn);
  }

  /** Changes the record of the signed-in adviser, in memory and for good. */
  static changeLoginUserInfo(change: Partial<LoginUserResult>, askedIn: number) {
    if (session.number !== askedIn) return;
    const result = { ...session.loginUserResult, ...change };
    session.setLoginUserResult(result);
    AccountInfo.setLoginUserInfo(JSON.stringify(result), askedIn);
  }

  static saveWXUserInfo(user: WeChatUserInfo) {
    globals.userInfo = user;
    void storage.save({ key: 'ThirPartyUserInfo', data: user });
  }

  static getWXUserInfo() {
    return storage.load<WeChatUserInfo>({ key: 'ThirPartyUserInfo' });
  }

  /** Signs out. Messaging hears the event and stops. */
  static removeUserInfo() {
    globals.userInfo = null;
    session.end();
    for (const key of ['STAFFINFO', 'USERINFO', ...Object.values(accountKeys)])
      void storage.remove({ key });
    void removeEmployeeRecord();
    void secrets.remove(BIZ_PASSWORD);
    events.emit('Logout', '');
  }

  static checkAccountPhone = restCall<{ Flag: number }, { Phone: string }>(
    'Biz3.CheckAccountPhone',
  );
  static updateAccount = restCall('Biz3.AccountUpdate');
  static getShareTerraceByUID = restCall('CRM.ShareTerraceByUIDGet');
  static mergeAccount = serviceCall('CRM.AccountMerge');
  static externalLoginBind = serviceCall<{ UserCode?: string }>('CRM.ThrParty.ExternalLoginBind');
  static getUserFace = restCall<{ Path?: string }, { Account: string }>('Base.UserFaceGet');

  static getAccount = async (request: object) =>
    withoutPasswords(await RestAPI.execute('CRM.AccountGet', request));

  static getAccountInfoByUserCode = async (request: object) =>
    withoutPasswords(
      await ServingClient.execute<AccountInfos>('CRM.AccountInfoByUserCode', request),
    );

  static async getAccountInfo(UserCodes: string[]) {
    const reply = await AccountInfo.getAccountInfoByUserCode({ UserCodes });
    const entry = reply?.AccountInfos?.[0];
    if (!entry) return undefined;
    const { UserCode, PersonCode, PersonName } = entry;
    return { ...entry, Account: UserCode, EmpCode: PersonCode, EmpName: PersonName };
  }
}

const passwords = ['Password', 'PassWord', 'UserPwd'];

/** Servers put passwords into account records, which live on in the store and on screens. */
const parseAccount = (text: string): unknown =>
  JSON.parse(text, (name, value: unknown) => (passwords.includes(name) ? undefined : value));

const withoutPasswords = <Account>(account: Account) =>
  parseAccount(JSON.stringify(account)) as Account;

function decipherAccount(hex: unknown) {
  const account = parseAccount(UtilFunc.Decrypt(hex as string)) as StaffAccount;
  if (!account.UserCode) throw new Error('The account names nobody');
  return account;
}

/** The field for the password belongs to the record, but stays empty. */
const readLoginUser = (text: string) =>
  JSON.parse(text, (name, value: unknown) => (name === 'PassWord' ? '' : value)) as LoginUserResult;
