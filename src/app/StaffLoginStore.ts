/*
 * Keeps the values of the sign-in form and leads from them to the tabs. A stored account, looked
 * for by hasAccountInfo, and a fresh one, asked for by loginEvent, both end in enter, which keeps
 * the account, starts the chat and the profile request, and resets the navigator to Index. Unless
 * the store is built with signedOut, the form stays hidden until hasAccountInfo has found nobody,
 * so that method has to run first. The modules for signed-in use are fetched through loadSignedIn
 * in the methods that need them.
 */
import { makeAutoObservable, runInAction } from 'mobx';
import { accountName } from '@/components/input/phone';
import { CodeRequest } from '@/components/load/CodeRequest';
import { GuardedCall } from '@/components/load/GuardedCall';
import { Toast } from '@/components/Toast';
import type { Page } from '@/navigation';
import { isAdviserStored } from '@/net/adviserRecord';
import type { Refusal } from '@/net/facade';
import type { StaffAccount } from '@/net/records';
import { device } from '@/platform/device';
import { log } from '@/platform/log';
import { consent } from './consent';
import { loadSignedIn } from './loadSignedIn';

/** The agency's own staff; nobody else may use the app. */
const STAFF = 'INCU';

/**
 * The fields that edit may overwrite. isLogin and userInfo are left out, so the type checker
 * refuses them there.
 */
type Form = Pick<
  StaffLoginStore,
  'loginType' | 'accountNr' | 'password' | 'phoneNr' | 'verCode' | 'agreeClause' | 'IP'
>;

/** An adviser's way in: what the sign-in screen shows, asks for and leads to. */
export class StaffLoginStore {
  /** Hides the form: somebody may be signed in already. */
  isLogin: boolean;
  /** With account and password; otherwise with telephone number and SMS code. */
  loginType = true;
  accountNr = '';
  password = '';
  phoneNr = '';
  verCode = '';
  agreeClause = false;
  userInfo: Partial<StaffAccount> = {};
  IP = '';
  readonly code: CodeRequest;
  private readonly signIn: GuardedCall;

  /** `_this` is the place of the sign-in screen, which gives way to the tabs. */
  constructor(
    readonly _this: Page,
    signedOut = false,
  ) {
    // With signedOut the form shows at once; without it, hasAccountInfo decides.
    this.isLogin = !signedOut;
    this.code = new CodeRequest(_this);
    this.signIn = new GuardedCall(_this);
    // The page and the two request helpers stay plain objects. signIn is private, so its name has
    // to be passed as a type argument before it can be listed here.
    makeAutoObservable<this, 'signIn'>(this, { _this: false, code: false, signIn: false });
  }

  /**
   * MobX runs this as an action, so observers see several changed fields at once, also when it is
   * called after an await.
   */
  edit(values: Partial<Form>) {
    Object.assign(this, values);
  }

  /** Whoever is signed in already goes on without the form. */
  async hasAccountInfo() {
    try {
      // Joins the path of a failed load or read: the catch below logs it and the form appears.
      if (!(await isAdviserStored())) throw new Error('Nobody is signed in');
      const { AccountInfo } = await loadSignedIn();
      const account = await AccountInfo.getAsyncUserInfo();
      // enter calls servers unasked, so it waits for the agreement. Until then isLogin stays true.
      await consent;
      if (this._this.closed) return;
      if (account.UserCode && account.Account) {
        this.edit({ accountNr: account.Account });
        await this.enter(account);
        return;
      }
    } catch (error) {
      log.debug('No stored account', error);
    }
    // Code after an await no longer runs inside the action that MobX made of this method, so the
    // change needs one of its own.
    runInAction(() => {
      this.isLogin = false;
    });
  }

  async getVerCode() {
    const { phoneNr: LoginName, IP } = this;
    const reply = await this.code.send(async (signal) => {
      const { requests } = await loadSignedIn();
      return requests.sendCode({ LoginName, IP, NetID: await device.uniqueId() }, signal);
    });
    if (reply?.Msg) Toast.info(reply.Msg, 3);
  }

  async loginEvent() {
    if (!this.agreeClause) {
      Toast.info('请先查看同意服务协议和隐私条款才可进行登录', 2);
      return;
    }
    const answer = await this.signIn.run((signal) => this.requestAccount(signal), {
      loading: '登录中...',
      failure: '登录失败，请稍后再试!',
    });
    // A refusal with a Msg is an answer too and leaves the code request alone; only null ends it,
    // and only when signing in by code.
    if (!answer && !this.loginType) this.code.end();
    if (!answer?.account) return;
    // Checked before setUserInfo, so an account of another organisation is neither stored nor
    // entered.
    if (answer.account.OrganizaType !== STAFF) {
      Toast.info('非内部员工账号无法登录Ormida系统!', 3);
      return;
    }
    const { AccountInfo, UtilFunc } = await loadSignedIn();
    AccountInfo.setUserInfo(UtilFunc.Encrypt(JSON.stringify(answer.account)));
    await this.enter(answer.account);
  }

  /** Fetches what messages, posters and pages tell about the adviser. */
  async getUserInfo(UserCodes: string) {
    const { AccountInfo, Chat, loginUserResultOf, session } = await loadSignedIn();
    // Noted before the request and compared after it: if the number has changed meanwhile, the
    // reply belongs to an earlier session and is dropped.
    const askedIn = session.number;
    const reply = await AccountInfo.getAccountInfoByUserCode({ UserCodes });
    const entry = reply?.AccountInfos?.[0];
    if (!entry || session.number !== askedIn) return;
    const result = loginUserResultOf(UserCodes, entry);
    Chat.loginUserResult = result;
    AccountInfo.setLoginUserInfo(JSON.stringify(result), askedIn);
  }

  async init() {
    const { Chat } = await loadSignedIn();
    await Chat.init(this.userInfo.UserCode!);
  }

  /** Answers the account, or the servers' word why there is none. */
  private async requestAccount(
    signal: AbortSignal,
  ): Promise<(Refusal & { account?: StaffAccount }) | null> {
    // Copied before the first await, so typing while the modules load does not change what is
    // sent.
    const { loginType, password, phoneNr, verCode } = this;
    const accountNr = accountName(this.accountNr);
    const { accountTypeOf, requests } = await loadSignedIn();
    const reply = loginType
      ? await requests.signInWithPassword(
          { Account: accountNr, Password: password, AccountType: accountTypeOf(accountNr) },
          signal,
        )
      : await requests.signInWithCode({ LoginName: phoneNr, SecurityCode: verCode }, signal);
    // The account name as accountName returned it replaces the one in the reply; hasAccountInfo
    // later needs Account to be filled.
    if (reply?.Account?.UserCode) return { account: { ...reply.Account, Account: accountNr } };
    if (reply?.ULoginInfo?.UserCode) return { account: reply.ULoginInfo };
    return reply?.Msg ? { Msg: reply.Msg } : null;
  }

  private async enter(account: StaffAccount) {
    const { Index } = await loadSignedIn();
    // Set before init, which takes its UserCode from here. Neither of the two calls below is
    // awaited, so the tabs open without them.
    this.userInfo = account;
    void this.init();
    void this.getUserInfo(account.UserCode);
    this._this.navigator.resetTo({ name: 'Index', component: Index });
  }
}
