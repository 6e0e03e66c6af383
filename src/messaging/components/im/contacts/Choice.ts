import { makeAutoObservable, observableRef } from 'mobx';
import type { IMUser } from '@/messaging/core/records';
import { without } from './selectOptions';

/** The people whom the user picks, in that order. */
export class Choice {
  picked: IMUser[] = [];

  /** `before` are those who count as chosen from the start. */
  constructor(private readonly before: readonly IMUser[]) {
    makeAutoObservable<this, 'before'>(
      this,
      { picked: observableRef, before: false },
      { autoBind: true },
    );
  }

  get count() {
    return this.before.length + this.picked.length;
  }

  getChecked() {
    return [...this.before, ...this.picked].map(({ IMNr }) => IMNr);
  }

  pick(user: IMUser) {
    this.picked = [...without(this.picked, [user]), user];
  }

  giveUp(user: IMUser) {
    this.picked = without(this.picked, [user]);
  }
}
