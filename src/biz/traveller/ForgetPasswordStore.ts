/*
 * Holds the input of a password reset and makes its requests. Asking for a code leads from the
 * base class to `isMember`, which goes on to the SMS only if the account exists. `resetPassword`
 * then sends the new password with the code, and takes number and code as arguments because the
 * screen that calls it has a store of its own.
 */
import { makeObservable, observable } from 'mobx';
import { Change } from '@/components/load/Change';
import { GuardedCall } from '@/components/load/GuardedCall';
import type { Page } from '@/navigation';
import { Refused } from '@/net/answers';
import { PhoneCodeStore } from './PhoneCodeStore';
import * as requests from './requests';

/** Accounts that are known by their mobile number. */
const AccountType = 2;

/** Gives an account a new password, after a code that its telephone has received. */
export class ForgetPasswordStore extends PhoneCodeStore {
  password = '';
  /** The same once more; this one is sent. */
  newPassword = '';
  private readonly reset: GuardedCall;
  private readonly change = new Change();

  constructor(page?: Page | null) {
    super(page);
    this.reset = new GuardedCall(page);
    makeObservable(this, { password: observable, newPassword: observable });
  }

  async isMember(signal?: AbortSignal) {
    const reply = await requests.accountCheck({ Mobile: this.cellPhoneNum }, signal);
    // A missing reply or one with another `Code` goes back as it is, and no SMS is sent.
    if (reply?.Code !== 0) return reply;
    if (!reply.Result.IsExist) throw new Refused('该账号不存在！');
    return this.getVerification(signal);
  }

  async getVerification(signal?: AbortSignal) {
    // Read once, so that the SMS goes to the number the code was made for, even if the field is
    // edited meanwhile.
    const phone = this.cellPhoneNum;
    const code = await requests.makeVerifyCode(phone, AccountType, signal);
    return this.sendVercodeToUser(phone, code);
  }

  sendVercodeToUser(phone: string, code: string) {
    const Body = `Velunor修改密码功能验证码：${code}，请勿泄露给其他人！`;
    return requests.smsSend({ To: phone, Body });
  }

  /** Answers whether it has worked. */
  async resetPassword(Account: string, VerifyCode: string, done: () => void) {
    const reply = await this.reset.run(() => this.changePassword(Account, VerifyCode), {
      change: '修改密码',
      loading: '正在修改密码...',
      failure: '密码修改失败，请稍后再试',
    });
    // A page closed meanwhile skips `done`, but the result is still true, since the password has
    // changed.
    if (reply && !this.page?.closed) done();
    return !!reply;
  }

  private changePassword(Account: string, VerifyCode: string) {
    // Kept in a constant, so that the lookup below uses the very password that was sent, whatever
    // is typed in between.
    const Password = this.newPassword;
    const request = { Account, VerifyCode, Password, AccountType };
    return this.change.run<object>(
      () => requests.passwordUpdateByVerifyCode(request),
      async () => {
        const UserCode = await requests.ownerOf(Account, Password, this.countryAreaCode);
        return UserCode ? { UserCode } : undefined;
      },
    );
  }
}
