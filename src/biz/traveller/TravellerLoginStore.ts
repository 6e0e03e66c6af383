import { action, makeObservable, observable, observableRef, runInAction } from 'mobx';
import { accountName } from '@/components/input/phone';
import { GuardedCall } from '@/components/load/GuardedCall';
import { Toast } from '@/components/Toast';
import { events } from '@/globals';
import { BaseComponent } from '@/i18n/BaseComponent';
import { Chat } from '@/messaging';
import type { Page } from '@/navigation';
import { AccountInfo } from '@/net/AccountInfo';
import { answerOf } from '@/net/answers';
import type { Refusal } from '@/net/facade';
import type { WeChatUserInfo } from '@/net/records';
import { Alert } from '@/platform/Alert';
import { log } from '@/platform/log';
import { MyNativeModule } from '@/platform/native';
import { isMPNumber } from './checks';
import { uploadFace } from './face';
import { initialPassword } from './initialPassword';
import { PhoneCodeStore } from './PhoneCodeStore';
import { LOGIN_TYPE, travellerRecord, type LoginType, type TravellerAccountRecord } from './record';
import * as requests from './requests';
import { BY_CODE, BY_PASSWORD, type Credentials, type PersonAccount } from './requests';
import { SIGN_IN_FAILED, signInMessage, UNKNOWN_NAME } from './signInMessages';
import { withSpinner } from './withSpinner';

const locale = BaseComponent.getLocale();

/** A sign-in does not depend on messaging, which may take its time. */
const MESSAGING_WAIT_MS = 10_000;
/** People have to find their way through another app. */
const WECHAT_LIMIT_S = 180;

type Done = (user: TravellerAccountRecord) => void;

/** Opens an account for a number that has none. */
type Register = () => Promise<Refusal | undefined>;

/** Whose credentials proved right. */
interface Proof {
  credentials: string;
  accounts: readonly PersonAccount[];
  UserCode: string;
}

/** Signs travellers in: with a password, with an SMS code, or with WeChat. */
export class TravellerLoginStore extends PhoneCodeStore {
  accountNum = '';
  password = '';
  loginType: LoginType = LOGIN_TYPE.password;
  /** What to choose from when a number stands for accounts with several companies. */
  perAccounts: readonly PersonAccount[] = [];
  agreed = false;
  /** Of the last sign-in with WeChat. */
  thirPartyUserInfo?: WeChatUserInfo;
  private readonly signIn: GuardedCall;
  /** An SMS code works only once: when a later step fails, the next try goes on from here. */
  private proof?: Proof;

  /** Callers that only hand over a sign-in have no page. */
  constructor(page?: Page | null) {
    super(page);
    this.signIn = new GuardedCall(page);
    makeObservable(this, {
      accountNum: observable,
      password: observable,
      loginType: observable,
      perAccounts: observableRef,
      agreed: observable,
      ordinaryLogin: action,
      fastLogin: action,
      weChatLogin: action,
      chooseAccount: action,
    });
  }

  ordinaryLogin(done?: Done) {
    const { password: Password, countryAreaCode: CountryAreaCode } = this;
    const LoginName = accountName(this.accountNum);
    this.loginType = LOGIN_TYPE.password;
    return this.signInWith({ ...BY_PASSWORD, LoginName, Password, CountryAreaCode }, done);
  }

  /** A number without an account gets one first. */
  fastLogin(done?: Done) {
    const { cellPhoneNum: LoginName, countryAreaCode: CountryAreaCode } = this;
    const Password = this.verificationCode;
    this.loginType = LOGIN_TYPE.code;
    return this.signInWith({ ...BY_CODE, LoginName, Password, CountryAreaCode }, done, () =>
      this.automaticRegister(),
    );
  }

  /** Tells nobody of the sign-in: the screen does, once it knows the telephone number. */
  weChatLogin(done?: Done) {
    this.loginType = LOGIN_TYPE.weChat;
    return withSpinner('登录中...', async () => {
      const profile = await this.askWeChat();
      if (!profile) return;
      const answer = await this.signIn.run(() => findWeChatAccount(profile), {
        failure: '第三方登录失败',
      });
      if (!answer) return;
      this.thirPartyUserInfo = profile;
      await this.getAccountInfo(answer.UserCode, profile.headimgurl, done, false);
    });
  }

  /** Signs in with one of the accounts to choose from. */
  chooseAccount({ UserCode }: PersonAccount, done?: Done) {
    this.perAccounts = [];
    return withSpinner('登录中...', () => this.getAccountInfo(UserCode, undefined, done));
  }

  /**
   * Every sign-in ends here, those of web pages too: fetches the account, keeps it as that of the
   * signed-in user and starts messaging. Answers the user, or nothing when a step failed, which the
   * user then knows; `done` is called only after a success.
   */
  async getAccountInfo(userCode: string, avatarUrl?: string, done?: Done, emitLogin = true) {
    const answer = await this.signIn.run(() => fetchAccount(userCode), {
      failure: '用户信息获取失败',
    });
    if (!answer?.entry) return undefined;
    const record = travellerRecord(answer.entry, this.loginType);
    if (avatarUrl && !record.UserLogo) {
      const uploaded = await this.signIn.run(() => uploadFace(record.UserCode, avatarUrl), {
        failure: '头像获取失败',
      });
      if (!uploaded) return undefined;
    }
    this.proof = undefined;
    this.keep(record);
    if (emitLogin) events.emit('Login', '');
    const started = await this.signIn.run(() => startMessaging(record.UserCode), { failure: '' });
    if (!started) return undefined;
    Toast.hide();
    done?.(record);
    return record;
  }

  async isMember(signal?: AbortSignal) {
    const reply = await requests.accountCheck({ Mobile: this.cellPhoneNum }, signal);
    return reply?.Code === 0 ? this.getVerification(reply.Result.IsExist, signal) : reply;
  }

  getVerification(IsMember: boolean, signal?: AbortSignal) {
    const { cellPhoneNum: LoginName, countryAreaCode: CountryAreaCode } = this;
    return requests.sendCode({ LoginModeID: 2, LoginName, CountryAreaCode, IsMember }, signal);
  }

  /** An empty list also stands for a failure: there is nothing to choose from then. */
  async queryPersonAccountByPhone(Phone: string) {
    const ask = (signal: AbortSignal) => requests.personAccountByPhone({ Phone }, signal);
    const reply = await answerOf(ask).catch(() => undefined);
    return reply?.PerAccounts ?? [];
  }

  /** Opens an account for a number that has none; a failure does not stop the sign-in. */
  async automaticRegister() {
    const Phone = this.cellPhoneNum;
    try {
      const known = await answerOf((signal) => AccountInfo.checkAccountPhone({ Phone }, signal));
      if (known.Result?.Flag !== 0) return undefined;
      const password = initialPassword();
      const reply = await requests.signUp(Phone, password);
      if (reply?.Result?.AccountNo) void this.sendSmsToUser(Phone, password);
      return reply ?? undefined;
    } catch (error) {
      log.debug('No account opened', error);
      return undefined;
    }
  }

  async sendSmsToUser(phone: string, password: string) {
    const Body = `恭喜您已经成为Velunor会员，您的登录帐号为：${phone}，初始密码为：${password}，请登录之后尽快修改密码`;
    const reply = await requests.smsSend({ To: phone, Body });
    if (reply?.Code !== 0) Toast.info(reply?.Msg || '初始密码短信发送失败', 5);
  }

  private signInWith(credentials: Credentials, done?: Done, register?: Register) {
    return withSpinner('登录中...', async () => {
      const answer = await this.signIn.run((signal) => this.prove(credentials, signal, register), {
        failure: SIGN_IN_FAILED,
      });
      if (!answer && this.loginType === LOGIN_TYPE.code) this.code.end();
      if (!answer || !('accounts' in answer)) return;
      const { accounts, UserCode } = answer;
      if (accounts.length) runInAction(() => (this.perAccounts = accounts));
      else await this.getAccountInfo(UserCode, undefined, done);
    });
  }

  private async prove(given: Credentials, signal: AbortSignal, register?: Register) {
    const credentials = JSON.stringify(given);
    if (this.proof?.credentials === credentials) return this.proof;
    const registered = await register?.();
    const reply = await requests.checkSignIn(given, signal);
    if (!reply) return null;
    if (register && reply.ReturnValue === UNKNOWN_NAME)
      return { Msg: registered?.Msg || '账号开通失败，请稍后再试' };
    if (reply.ReturnValue !== 0) return { Msg: signInMessage(reply) };
    const { LoginName } = given;
    const accounts = isMPNumber(LoginName) ? await this.queryPersonAccountByPhone(LoginName) : [];
    const UserCode = reply.SignInInfos?.find(Boolean)?.UserCode;
    if (!accounts.length && !UserCode) return null;
    this.proof = { credentials, accounts, UserCode: UserCode! };
    return this.proof;
  }

  private async askWeChat() {
    const answer = await this.signIn.run(
      async () => ({ profile: await MyNativeModule.thirdLogin().catch(() => undefined) }),
      { failure: '微信登录失败', limitSeconds: WECHAT_LIMIT_S },
    );
    if (!answer) return undefined;
    const { profile } = answer;
    if (profile && 'openid' in profile && profile.Code !== -1) return profile;
    Alert.alert('微信登录失败');
    return undefined;
  }

  private keep(record: TravellerAccountRecord) {
    // The profile counts as the signed-in user until the account does, so not a moment earlier.
    if (record.LoginType === LOGIN_TYPE.weChat && this.thirPartyUserInfo) {
      AccountInfo.saveWXUserInfo(this.thirPartyUserInfo);
    }
    AccountInfo.setUserInfo(record, 'traveller');
  }
}

export async function findWeChatAccount({ openid, unionid, nickname }: WeChatUserInfo) {
  const reply = await requests.shareTerraceLogin({
    UID: openid,
    UnionId: unionid,
    TerraceType: 2,
    TerraceName: locale.wechat,
    Name: nickname,
    NickName: nickname,
    Password: initialPassword(),
  });
  const UserCode = reply?.ShareTerrace?.UserCode;
  return UserCode ? { UserCode } : null;
}

async function fetchAccount(UserCodes: string) {
  const request = { UserCodes, PersonCode: '', IsMainAccount: null };
  const reply = await AccountInfo.getAccountInfoByUserCode(request);
  const entry = reply?.AccountInfos?.find(Boolean);
  if (entry) return { entry };
  return reply?.Msg ? { Msg: reply.Msg } : null;
}

async function startMessaging(userCode: string) {
  const wait = new Promise((resolve) => setTimeout(resolve, MESSAGING_WAIT_MS));
  await Promise.race([Chat.init(userCode), wait]);
  return {};
}
