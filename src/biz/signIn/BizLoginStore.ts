import { makeAutoObservable, runInAction } from 'mobx';
import { isEmail, isMobile } from '@/components/form/rules';
import { accountName } from '@/components/input/phone';
import { CodeRequest } from '@/components/load/CodeRequest';
import { GuardedCall } from '@/components/load/GuardedCall';
import { Toast } from '@/components/Toast';
import { domain } from '@/globals';
import { locale } from '@/i18n/locale';
import { screen, type Page } from '@/navigation';
import { AccountInfo } from '@/net/AccountInfo';
import { changeOrFail, Refused } from '@/net/answers';
import { lookupPublicIp } from '@/net/publicIp';
import type { BizLoginRecord } from '@/net/records';
import { log } from '@/platform/log';
import { fetchAccount } from '../account/record';
import { securityCodeGet, US4 } from '../requests';
import * as requests from './requests';

/** Runs a whole company, and has no place in an app for one person. */
const SUPER_USER = '超级管理员';
/** The servers' name for this way in. */
const NetID = '908847ijxu';

export const accountTypeOf = (account: string): requests.AccountType =>
  isMobile(account) ? 2 : isEmail(account) ? 1 : 4;

/** Fails for those whom the sign-in is not for. */
export function admit({ Name, OrganizaType }: { Name: string; OrganizaType: string }) {
  if (Name === SUPER_USER) throw new Refused('超级管理员账号暂无权限登录手机版！');
  if (OrganizaType !== US4) throw new Refused('此账号非差旅账号，请确认！');
}

type Form = Pick<
  BizLoginStore,
  'account' | 'password' | 'remember' | 'phone' | 'verCode' | 'areaCode'
>;

/** Signs in somebody who works for a client company: with a password, or with an SMS code. */
export class BizLoginStore {
  account = '';
  password = '';
  /** Whether the password is offered again next time. */
  remember = true;
  phone = '';
  verCode = '';
  areaCode = '86';
  readonly code: CodeRequest;
  private readonly signIn: GuardedCall;
  /** What the user has filled in himself. */
  private readonly typed = new Set<string>();
  private IP = '';
  /** An SMS code works only once: when a later step fails, the next try goes on from here. */
  private proof?: { code: string; login: BizLoginRecord };

  constructor(private readonly page: Page) {
    this.code = new CodeRequest(page);
    this.signIn = new GuardedCall(page);
    makeAutoObservable(this, {}, { deep: false });
  }

  edit(values: Partial<Form>) {
    for (const name of Object.keys(values)) this.typed.add(name);
    // A password that was filled in belongs to the account that it came with.
    if ('account' in values && !this.typed.has('password')) this.password = '';
    Object.assign(this, values);
  }

  /** Nobody waits for any of this. */
  async prepare() {
    void lookupPublicIp().then((address) => (this.IP = address));
    try {
      const { login, password } = await AccountInfo.getBizLogin();
      if (this.typed.has('account')) return;
      runInAction(() => {
        this.account = login.Account;
        if (!this.typed.has('password')) this.password = password;
      });
    } catch (error) {
      log.debug('Nobody has signed in here', error);
    }
  }

  /** Whether a code can reach the number. */
  get isPhoneComplete() {
    return isMobile(this.phone, this.areaCode);
  }

  private get phoneMode(): requests.LoginMode {
    return this.isPhoneComplete ? 2 : 3;
  }

  async askForCode() {
    const { phone: LoginName, phoneMode: LoginModeID, areaCode: CountryAreaCode, IP } = this;
    const request = { LoginModeID, LoginName, IP, NetID, CountryAreaCode, DomainName: domain };
    await this.code.send((signal) => securityCodeGet(request, signal));
  }

  async signInWithPassword() {
    const { password, remember } = this;
    const account = accountName(this.account);
    if (account && password)
      await this.enter(() => provePassword(account, password), remember ? password : '');
    else Toast.info(locale.userCodeOrPass);
  }

  async signInWithCode() {
    const { phone, verCode } = this;
    if (!verCode) Toast.info(locale.verCodeErr);
    else if (!(await this.enter(() => this.proveCode(phone, verCode)))) this.code.end();
  }

  /**
   * Answers whether the user is in. Who has left the page meanwhile is not signed in any more.
   * Without a password one that was kept earlier stays.
   */
  private async enter(prove: () => Promise<BizLoginRecord>, password?: string) {
    if (this.signIn.isRunning) return true;
    const proven = await this.signIn.run(
      async () => {
        const login = await prove();
        return { login, record: await fetchAccount(login.PersonCode) };
      },
      { loading: locale.logining, failure: locale.loginFail },
    );
    if (!proven || !this.page.onTop) return false;
    await AccountInfo.setEmployee(proven.record);
    await AccountInfo.setBizLogin(proven.login, password);
    this.page.replace({
      name: 'home',
      component: screen('BizTravelHome'),
      passProps: { IsLogin: true },
    });
    return true;
  }

  private async proveCode(Account: string, SecurityCode: string): Promise<BizLoginRecord> {
    const code = `${Account} ${SecurityCode}`;
    if (this.proof?.code === code) return this.proof.login;
    const request = {
      LoginModeID: this.phoneMode,
      LoginName: Account,
      SecurityCode,
      LoginIp: this.IP,
      OrganizaType: US4,
    } as const;
    const { Result } = await changeOrFail(() => requests.userLoginBySecurityCodeGet(request));
    admit(Result);
    const { AccountNo, Name, PersonCode } = Result;
    const login = { Account, Password: '', AccountNo, Name, PersonCode } as const;
    this.proof = { code, login };
    return login;
  }
}

async function provePassword(Account: string, Password: string): Promise<BizLoginRecord> {
  const AccountType = accountTypeOf(Account);
  const request = { Account, Password, AccountType, OrganizaType: US4 } as const;
  const { Result } = await changeOrFail(() => requests.accountLogin(request));
  admit(Result);
  const { AccountNo, Name } = Result;
  const question = { UserCode: '', OrganizaType: US4, Condition: Account } as const;
  const found = await changeOrFail(() => requests.userLoginByCondition(question));
  return { Account, Password: '', AccountNo, Name, PersonCode: found.Result.User.PersonCode };
}
