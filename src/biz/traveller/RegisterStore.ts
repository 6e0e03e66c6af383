import { makeObservable, observable } from 'mobx';
import { Creation } from '@/components/load/Creation';
import { GuardedCall } from '@/components/load/GuardedCall';
import { Toast } from '@/components/Toast';
import type { Page } from '@/navigation';
import { changeOrFail, Refused } from '@/net/answers';
import { PhoneCodeStore } from './PhoneCodeStore';
import * as requests from './requests';

interface SignUp {
  phone: string;
  password: string;
  verificationCode: string;
}

/** Opens an account for a mobile number that has none. */
export class RegisterStore extends PhoneCodeStore {
  password = '';
  agreed = false;
  private readonly register: GuardedCall;
  /** For the number that was typed last. */
  private account?: { phone: string; opening: Creation<SignUp, string> };

  constructor(page?: Page | null) {
    super(page);
    this.register = new GuardedCall(page);
    makeObservable(this, { password: observable, agreed: observable });
  }

  async isMember(signal?: AbortSignal) {
    const reply = await requests.accountCheck({ Mobile: this.cellPhoneNum }, signal);
    if (reply?.Code !== 0) return reply;
    return reply.Result.IsExist
      ? { Code: 1, Msg: '该账号已经注册了！', Result: null }
      : this.getVerification(false, signal);
  }

  getVerification(IsMember: boolean, signal?: AbortSignal) {
    return requests.sendCode({ LoginModeID: 3, LoginName: this.cellPhoneNum, IsMember }, signal);
  }

  /** `next` gets the number of the new account and has to hide the toast. */
  async toRegister(next: (accountNo: string) => void) {
    const answer = await this.register.run(() => this.openAccount(), {
      change: '注册',
      loading: '注册中...',
      failure: '注册失败，请稍后再试',
    });
    if (!answer) this.code.end();
    if (!answer || this.page?.closed) return;
    Toast.progress('注册成功，正在跳转登录...');
    next(answer.accountNo);
  }

  /** Opens an account, or goes on with the one that an earlier try has opened. */
  private async openAccount() {
    const { cellPhoneNum: phone, password, verificationCode } = this;
    if (this.account?.phone !== phone) this.account = { phone, opening: this.opening() };
    const { opening } = this.account;
    try {
      const { made: accountNo } = await opening.run({ phone, password, verificationCode });
      return { accountNo };
    } catch (error) {
      // The next try finds the account, if there is one, and goes on with it.
      throw opening.isUncertain
        ? new Refused('没有收到答复，账号可能已经开通，请再按一次“注册”')
        : error;
    }
  }

  private opening() {
    return new Creation<SignUp, string>(
      async ({ phone, password, verificationCode }) => {
        const reply = await changeOrFail(() => requests.signUp(phone, password, verificationCode));
        if (!reply.Result?.AccountNo) throw new Error('The account has no number');
        return reply.Result.AccountNo;
      },
      ({ phone, password }) => requests.ownerOf(phone, password, this.countryAreaCode),
    );
  }
}
