import { makeObservable, observable } from 'mobx';
import { GuardedCall } from '@/components/load/GuardedCall';
import { Toast } from '@/components/Toast';
import type { Page } from '@/navigation';
import { PhoneCodeStore } from './PhoneCodeStore';
import * as requests from './requests';

interface SignUp {
  phone: string;
  password: string;
  /** Absent while there is no answer. */
  accountNo?: string;
}

/** Opens an account for a mobile number that has none. */
export class RegisterStore extends PhoneCodeStore {
  password = '';
  agreed = false;
  private readonly register: GuardedCall;
  /** The last one, unless it was refused. */
  private signUp?: SignUp;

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

  /** `done` gets the number of the new account and has to hide the toast. */
  async toRegister(done: (accountNo: string) => void) {
    const answer = await this.register.run(() => this.openAccount(), {
      loading: '注册中...',
      failure: '注册失败，请稍后再试',
    });
    if (!answer) this.code.end();
    if (!answer || !('accountNo' in answer)) return;
    Toast.progress('注册成功，正在跳转登录...');
    done(answer.accountNo);
  }

  /** Opens an account, or goes on with the one that an earlier try has opened. */
  private async openAccount() {
    const { cellPhoneNum: phone, password, verificationCode } = this;
    const earlier = this.signUp?.phone === phone ? this.signUp : undefined;
    let accountNo = earlier && (earlier.accountNo ?? (await this.findAccount(earlier)));
    if (!accountNo) {
      this.signUp = { phone, password };
      const reply = await requests.signUp(phone, password, verificationCode);
      if (reply && reply.Code !== 0) {
        this.signUp = undefined;
        return reply;
      }
      accountNo = reply?.Result?.AccountNo;
    }
    if (!accountNo) return null;
    this.signUp = { phone, password, accountNo };
    return { accountNo };
  }

  /** The account that was opened, if only the answer was lost. */
  private findAccount({ phone, password }: SignUp) {
    return requests.ownerOf(phone, password, this.countryAreaCode);
  }
}
