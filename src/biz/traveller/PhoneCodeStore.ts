import { action, makeObservable, observable } from 'mobx';
import { CodeRequest } from '@/components/load/CodeRequest';
import type { Page } from '@/navigation';
import type { RestReply } from '@/net/facade';

/** A mobile number and the SMS code that proves it. */
export abstract class PhoneCodeStore {
  countryAreaCode = '0086';
  cellPhoneNum = '';
  verificationCode = '';
  readonly code: CodeRequest;

  constructor(readonly page?: Page | null) {
    this.code = new CodeRequest(page);
    makeObservable(this, {
      countryAreaCode: observable,
      cellPhoneNum: observable,
      verificationCode: observable,
      edit: action,
    });
  }

  edit(values: Partial<this>) {
    Object.assign(this, values);
  }

  getVerCode() {
    return this.code.send((signal) => this.isMember(signal));
  }

  /** Looks whether the number has an account, and has a code sent if it should have one. */
  abstract isMember(signal?: AbortSignal): Promise<RestReply | null>;
}
