import { makeAutoObservable, runInAction } from 'mobx';
import type { Page } from '@/navigation';
import { LIMIT_SECONDS } from '@/net/answers';
import { countDown } from '../countDown';
import { GuardedCall } from './GuardedCall';

/** The countdown's resting value: another code can be asked for. */
const NO_COUNTDOWN = 60;

/** Has SMS codes sent, one at a time. Only once a code is on its way does the next one have to wait. */
export class CodeRequest {
  /** Seconds until another code can be asked for. */
  private time = NO_COUNTDOWN;
  private isSending = false;
  private readonly call: GuardedCall;
  private stopCounting = () => {};

  constructor(page?: Page | null) {
    this.call = new GuardedCall(page);
    page?.onClose(() => this.stopCounting());
    makeAutoObservable<this, 'call' | 'stopCounting'>(this, { call: false, stopCounting: false });
  }

  /** What the button says that asks for a code; empty when it can be pressed. */
  waiting(counting: (seconds: number) => string, sending = '发送中...') {
    if (this.isSending) return sending;
    return this.time === NO_COUNTDOWN ? '' : counting(this.time);
  }

  /** Answers what the server said, or nothing when no code was sent; the user then knows why. */
  async send<Reply extends object>(request: (signal: AbortSignal) => Promise<Reply | null>) {
    if (this.isSending || this.time !== NO_COUNTDOWN) return undefined;
    this.isSending = true;
    const sent = await this.call.run(request, {
      failure: '验证码发送失败，请检查网络后重试',
      limitSeconds: LIMIT_SECONDS.read,
    });
    runInAction(() => (this.isSending = false));
    if (sent) this.count(NO_COUNTDOWN - 1);
    return sent;
  }

  /** The code that came led nowhere, and may be used up: the next one need not wait. */
  end() {
    this.stopCounting();
    this.time = NO_COUNTDOWN;
  }

  private count(seconds: number) {
    this.time = seconds;
    this.stopCounting = countDown(seconds, (left) =>
      runInAction(() => (this.time = left || NO_COUNTDOWN)),
    );
  }
}
