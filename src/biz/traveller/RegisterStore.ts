import { makeObservable, observable } from 'mobx';
import { GuardedCall } from '../../components/load/GuardedCall';
import { Toast } from '../../components/Toast';
import type { Page } from '../../navigation';
import { PhoneCodeStore } from './PhoneCodeStore';
import * as requests from './requests';

/** Opens an account for a mobile number that has none. */
export class RegisterStore extends PhoneCodeStore {
  password = '';
  agreed = false;
  private readonly register: GuardedCall;

  constructor(page?: Page | null) {
    super(page);
    this.register = new GuardedCall(page);
    makeObservable(this, { password: observable, agreed: observable });
  }

  async isMember() {
    const reply = await requests.accountCheck({ Mobile: this.cellPhoneNum });
    if (reply?.Code !== 0) return reply;
    return reply.Result.IsExist
      ? { Code: 1, Msg: '该账号已经注册了！', Result: null }
      : this.getVerification(false);
  }

  getVerification(IsMember: boolean) {
    return requests.sendCode({ LoginModeID: 3, LoginName: this.cellPhoneNum, IsMember });
  }

  /** `done` gets the number of the new account and has to hide the toast. */
  async toRegister(done: (accountNo: string) => void) {
    const { cellPhoneNum, password, verificationCode } = this;
    const answer = await this.register.run(
      async () => {
        const reply = await requests.signUp(cellPhoneNum, password, verificationCode);
        return reply?.Code === 0 && !reply.Result?.AccountNo ? null : reply;
      },
      { loading: '注册中...', failure: '注册失败，请稍后再试' },
    );
    if (!answer) return;
    Toast.progress('注册成功，正在跳转登录...');
    done(answer.Result.AccountNo!);
  }
}
