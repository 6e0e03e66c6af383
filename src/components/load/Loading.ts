import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import { useEffect, useState } from 'react';
import { answerOf, reasonOf, whyOf } from '@/net/answers';
import { Toast } from '../Toast';

/** Something that a view loads, perhaps several times. Only the newest answer counts. */
export class Loading<Result> {
  status: 'loading' | 'ready' | 'failed' = 'loading';
  result?: Result = undefined;
  /** Why there is no result. */
  failure?: string = undefined;
  private turn = 0;
  /** Ends the request that is under way: others would wait for its connection. */
  private ending = new AbortController();

  constructor(
    /** Asks the server; its no, and no answer in time, count as failures. */
    private readonly load: (signal: AbortSignal) => Promise<Result | null>,
    /** What is known already. */
    known?: Result,
    /** Said when the server gave no reason; else that there is no network. */
    private readonly problem?: string,
  ) {
    this.result = known;
    makeAutoObservable<this, 'load' | 'turn' | 'ending' | 'problem'>(
      this,
      { result: observableRef, load: false, turn: false, ending: false, problem: false },
      { autoBind: true },
    );
  }

  /** An earlier result stays until there is a newer one. */
  reload() {
    return this.ask();
  }

  /** For a page that another one covers: what fails there would read as something of the upper one. */
  reloadBelow() {
    return this.ask(true);
  }

  private async ask(isQuiet = false) {
    const turn = this.next();
    this.status = 'loading';
    this.failure = undefined;
    const end = (change: () => void) => turn === this.turn && runInAction(change);
    try {
      const result = await answerOf(this.load, undefined, this.ending);
      end(() => {
        this.status = 'ready';
        this.result = result;
      });
    } catch (error) {
      end(() => this.fail(reasonOf(error) || (this.problem ?? whyOf(error)), isQuiet));
    }
  }

  private next() {
    this.ending.abort();
    this.ending = new AbortController();
    return ++this.turn;
  }

  private fail(reason: string, isQuiet: boolean) {
    const hasEarlier = this.result !== undefined;
    this.status = hasEarlier ? 'ready' : 'failed';
    if (!hasEarlier) this.failure = reason;
    else if (!isQuiet) Toast.info(reason);
  }

  /** After the user changed something in it: an answer on its way may not know of that, and is dropped. */
  edit(change: (result: Result) => Result) {
    if (this.result === undefined) return;
    this.result = change(this.result);
    // What was known from the start may never have been asked for.
    if (this.status === 'loading' && this.turn > 0) void this.reload();
  }

  /** Drops what is under way and what came before. */
  clear() {
    this.next();
    this.status = 'loading';
    this.result = undefined;
    this.failure = undefined;
  }
}

/** Loads when the view first shows, until it goes. */
export function useLoading<Result>(
  load: (signal: AbortSignal) => Promise<Result | null>,
  known?: Result,
  problem?: string,
) {
  const [loading] = useState(() => new Loading(load, known, problem));
  useEffect(() => {
    void loading.reload();
    return loading.clear;
  }, [loading]);
  return loading;
}
