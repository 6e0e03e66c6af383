import { events, globals, storage } from '../globals';
import { log } from '../platform/log';
import { ADVISER } from './adviserRecord';
import { restCall, serviceCall } from './facade';
import type {
  AccountInfos,
  DataAccessPermission,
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
  employee: 'EMPLOYEEACCOUNTINFO',
};
export type UserKind = keyof typeof accountKeys;

/** The session's records. Nothing else reads or writes them. */
export class AccountInfo {
  /** Whoever acts now: an adviser's enciphered account or staff record, or another's account. */
  static getUserInfo<User = unknown>() {
    return (globals.userInfo ?? undefined) as User | undefined;
  }

  /** The rights of whoever acts now; an adviser has none of these. */
  static dataAccessPermissions(): DataAccessPermission[] {
    type User = { Permission?: { DataAccessPermissions?: DataAccessPermission[] } };
    const list = AccountInfo.getUserInfo<User>()?.Permission?.DataAccessPermissions;
    return Array.isArray(list) ? list : [];
  }

  /** The stored account; fails when there is none or it cannot be read. */
  static async getAsyncUserInfo<Account = StaffAccount>(kind: UserKind = 'adviser') {
    const stored = await storage.load({ key: accountKeys[kind] });
    // A traveller signs in anew after each start of the app.
    if (kind === 'employee') session.keep(kind, stored);
    if (kind !== 'adviser') return stored as Account;
    const account = decipherAccount(stored);
    session.start(account.UserCode);
    return account as Account;
  }

  /** An adviser's account comes as the cipher text of its JSON text, another's as it is. */
  static setUserInfo(
    user: unknown,
    kind: UserKind = typeof user === 'string' ? 'adviser' : 'traveller',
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
    for (const key of ['STAFFINFO', ...Object.values(accountKeys)]) void storage.remove({ key });
    events.emit('Logout', '');
  }

  static checkAccountPhone = restCall<{ Flag: number }, { Phone: string }>(
    'Biz3.CheckAccountPhone',
  );
  static updateAccount = restCall('Biz3.AccountUpdate');
  static getShareTerraceByUID = restCall('CRM.ShareTerraceByUIDGet');
  static mergeAccount = serviceCall('CRM.AccountMerge');
  static externalLoginBind = serviceCall<{ UserCode?: string }>('CRM.ThrParty.ExternalLoginBind');
  static getUserFace = restCall('Base.UserFaceGet');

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
