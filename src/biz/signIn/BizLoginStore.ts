import { makeAutoObservable } from 'mobx';
import { isEmail, isMobile } from '../../components/form/rules';
import { accountName } from '../../components/input/phone';
import { GuardedCall } from '../../components/load/GuardedCall';
import { Toast } from '../../components/Toast';
import { locale } from '../../i18n/locale';
import { screen, type Page } from '../../navigation';
import { AccountInfo } from '../../net/AccountInfo';
import { done, Refused } from '../../net/answers';
import type { BizLoginRecord } from '../../net/records';
import { fetchAccount } from '../account/record';
import { US4 } from '../requests';
import { accountLogin, userLoginByCondition, type AccountType } from './requests';

/** Runs a whole company, and has no place in an app for one person. */
const SUPER_USER = '超级管理员';

export const accountTypeOf = (account: string): AccountType =>
  isMobile(account) ? 2 : isEmail(account) ? 1 : 4;

/** Lets in whom the sign-in is for. */
export function admit({ Name, OrganizaType }: { Name: string; OrganizaType: string }) {
  if (Name === SUPER_USER) throw new Refused('超级管理员账号暂无权限登录手机版！');
  if (OrganizaType !== US4) throw new Refused('此账号非差旅账号，请确认！');
}

/** Signs in somebody who works for a client company. */
export class BizLoginStore {
  account = '';
  password = '';
  private readonly signIn: GuardedCall;

  constructor(private readonly page: Page) {
    this.signIn = new GuardedCall(page);
    makeAutoObservable<this, 'page' | 'signIn'>(this, { page: false, signIn: false });
  }

  edit(values: Partial<this>) {
    Object.assign(this, values);
  }

  async signInWithPassword() {
    const Account = accountName(this.account);
    const Password = this.password;
    if (!Account || !Password) {
      Toast.info(locale.userCodeOrPass);
      return;
    }
    await this.enter(() => provePassword(Account, Password));
  }

  /** Whoever has left the page meanwhile is not signed in behind his back. */
  private async enter(prove: () => Promise<BizLoginRecord>) {
    if (this.signIn.isRunning) return;
    const proven = await this.signIn.run(
      async () => {
        const login = await prove();
        return { login, record: await fetchAccount(login.PersonCode) };
      },
      { loading: locale.logining, failure: locale.loginFail },
    );
    if (!proven || !this.page.onTop) return;
    await AccountInfo.setEmployee(proven.record);
    await AccountInfo.setBizLogin(proven.login);
    this.page.replace({ name: 'home', component: screen('BizTravelHome') });
  }
}

async function provePassword(Account: string, Password: string): Promise<BizLoginRecord> {
  const AccountType = accountTypeOf(Account);
  const request = { Account, Password, AccountType, OrganizaType: US4 } as const;
  const { Result } = await done(() => accountLogin(request));
  admit(Result);
  const { AccountNo, Name } = Result;
  const question = { UserCode: '', OrganizaType: US4, Condition: Account } as const;
  const { PersonCode } = (await done(() => userLoginByCondition(question))).Result.User;
  return { Account, Password: '', AccountNo, Name, PersonCode };
}
