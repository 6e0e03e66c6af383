import { makeObservable, observable } from 'mobx';
import { GuardedCall } from '../../components/load/GuardedCall';
import type { Page } from '../../navigation';
import { PhoneCodeStore } from './PhoneCodeStore';
import * as requests from './requests';

/** Accounts that are known by their mobile number. */
const AccountType = 2;

const refusal = (Msg: string) => ({ Code: 1, Msg, Result: null });

/** Gives an account a new password, after a code that its telephone has received. */
export class ForgetPasswordStore extends PhoneCodeStore {
  password = '';
  /** The same once more; this one is sent. */
  newPassword = '';
  private readonly reset: GuardedCall;

  constructor(page?: Page | null) {
    super(page);
    this.reset = new GuardedCall(page);
    makeObservable(this, { password: observable, newPassword: observable });
  }

  async isMember(signal?: AbortSignal) {
    const reply = await requests.accountCheck({ Mobile: this.cellPhoneNum }, signal);
    if (reply?.Code !== 0) return reply;
    return reply.Result.IsExist ? this.getVerification(signal) : refusal('该账号不存在！');
  }

  /** The server makes the code and leaves it to its callers to send it. */
  async getVerification(signal?: AbortSignal) {
    const Account = this.cellPhoneNum;
    const reply = await requests.verifyGet({ Account, AccountType }, signal);
    if (reply?.Code !== 0) return reply;
    const code = reply.Result?.VerifyCode;
    return code
      ? this.sendVercodeToUser(Account, code)
      : refusal('信号问题或者账号未注册导致验证码无法发送，请确认!');
  }

  sendVercodeToUser(phone: string, code: string) {
    const Body = `Velunor修改密码功能验证码：${code}，请勿泄露给其他人！`;
    return requests.smsSend({ To: phone, Body });
  }

  async resetPassword(Account: string, VerifyCode: string, done: () => void) {
    const request = { Account, VerifyCode, Password: this.newPassword, AccountType };
    const reply = await this.reset.run(() => requests.passwordUpdateByVerifyCode(request), {
      loading: '正在修改密码...',
      failure: '密码修改失败，请稍后再试',
    });
    if (reply) done();
  }
}
