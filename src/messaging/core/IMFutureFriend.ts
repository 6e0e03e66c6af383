import dayjs from 'dayjs';
import { makeAutoObservable, observableRef } from 'mobx';
import type { IMUser } from './records';

/** Somebody who asks to become a friend. */
export class IMFutureFriend {
  constructor(
    readonly user: IMUser,
    readonly wording: string,
    readonly createTime = new Date().toISOString(),
    /** Whether the request has been accepted. */
    public isAdded = false,
  ) {
    makeAutoObservable(this, { user: observableRef, isExpire: false });
  }

  /** Requests hold for three days. */
  get isExpire() {
    return dayjs(this.createTime).isBefore(dayjs().subtract(3, 'day'));
  }
}
