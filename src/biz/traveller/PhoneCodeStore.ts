import { action, makeObservable, observable } from 'mobx';
import { countDown } from '../../components/countDown';
import { GuardedCall } from '../../components/load/GuardedCall';
import type { Page } from '../../navigation';
import type { RestReply } from '../../net/facade';

/** The countdown's resting value. */
export const NO_COUNTDOWN = 60;

/** A mobile number and the SMS code that proves it. */
export abstract class PhoneCodeStore {
  countryAreaCode = '0086';
  cellPhoneNum = '';
  verificationCode = '';
  /** Seconds until another code can be asked for. */
  time = NO_COUNTDOWN;
  private readonly codeCall: GuardedCall;
  private stopCounting = () => {};

  constructor(readonly page?: Page | null) {
    this.codeCall = new GuardedCall(page);
    page?.onClose(() => this.stopCounting());
    makeObservable<this, 'setTimeOut'>(this, {
      countryAreaCode: observable,
      cellPhoneNum: observable,
      verificationCode: observable,
      time: observable,
      edit: action,
      setTimeOut: action,
    });
  }

  edit(values: Partial<this>) {
    Object.assign(this, values);
  }

  /** Asks for a code. When none was sent, the next one need not wait. */
  async getVerCode() {
    if (this.time !== NO_COUNTDOWN) return;
    this.setTimeOut(NO_COUNTDOWN - 1);
    this.stopCounting = countDown(this.time, (left) => this.setTimeOut(left));
    const sent = await this.codeCall.run(() => this.isMember(), {
      failure: '验证码发送失败，请检查网络后重试',
      limitSeconds: 30,
    });
    if (sent) return;
    this.stopCounting();
    this.setTimeOut(0);
  }

  /** Looks whether the number has an account, and has a code sent if it should have one. */
  abstract isMember(): Promise<RestReply | null>;

  private setTimeOut(left: number) {
    this.time = left || NO_COUNTDOWN;
  }
}
