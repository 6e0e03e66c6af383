import { makeAutoObservable, observableRef } from 'mobx';
import type { BizAccountRecord, LoginUserResult, TravellerAccount } from './records';
import { setStaffInfo } from './staffRecord';

/** Who is signed in as adviser, and what is kept of him in memory. */
class Session {
  userCode?: string = undefined;
  /** Counts sign-ins and sign-outs: an answer belongs to the session in which it was asked for. */
  number = 0;
  loginUserResult: LoginUserResult = {};
  /** Who signed in beside the adviser, to book. */
  traveller?: TravellerAccount = undefined;
  employee?: BizAccountRecord = undefined;

  constructor() {
    const records = {
      loginUserResult: observableRef,
      traveller: observableRef,
      employee: observableRef,
    };
    makeAutoObservable(this, records, { autoBind: true });
  }

  start(userCode: string) {
    if (userCode === this.userCode) return;
    this.end();
    this.userCode = userCode;
  }

  end() {
    this.userCode = undefined;
    this.number += 1;
    this.loginUserResult = {};
    this.traveller = undefined;
    this.employee = undefined;
    setStaffInfo({});
  }

  /** Whether a record of this user, asked for in that session, is still wanted. */
  accepts(userCode: string | undefined, number: number) {
    return !!userCode && userCode === this.userCode && number === this.number;
  }

  /** The adviser, and who signed in beside him, in places of their own. */
  get people() {
    return [this.userCode, this.employee?.Account, this.traveller?.UserCode];
  }

  isPresent(userCode: string) {
    return this.people.includes(userCode);
  }

  /**
   * Answers how to ask later whether all who are signed in now still are: nobody else hears what
   * became of their doings.
   */
  presence() {
    const before = this.people;
    return () => this.people.every((one, place) => !before[place] || one === before[place]);
  }

  /** While nobody is signed in, the last user's records may still be read. */
  isForeign(userCode: string | undefined) {
    return this.userCode !== undefined && userCode !== this.userCode;
  }

  /** Keeps whom `AccountInfo` has signed in to book; nothing once he is gone. */
  keep(kind: 'traveller' | 'employee', account: unknown) {
    Object.assign(this, { [kind]: account });
  }

  setLoginUserResult(result: LoginUserResult) {
    if (!this.isForeign(result.AccountNo ?? this.userCode)) this.loginUserResult = result;
  }
}

export const session = new Session();
