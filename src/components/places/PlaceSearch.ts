import { makeAutoObservable } from 'mobx';
import { Loading } from '../load/Loading';

/** Finds places while somebody types. Those of an earlier text are never offered. */
export class PlaceSearch<Place> {
  typed = '';
  readonly found: Loading<readonly Place[]>;
  private timer?: ReturnType<typeof setTimeout>;

  constructor(
    find: (typed: string, signal: AbortSignal) => Promise<readonly Place[]>,
    /** From the last change to the search. */
    private readonly pauseMs = 0,
  ) {
    this.found = new Loading((signal) => find(this.typed, signal));
    makeAutoObservable<this, 'timer' | 'pauseMs'>(
      this,
      { found: false, timer: false, pauseMs: false },
      { autoBind: true },
    );
  }

  /** An empty text ends the search. */
  type(typed: string) {
    this.typed = typed;
    this.found.clear();
    clearTimeout(this.timer);
    if (typed) this.timer = setTimeout(() => void this.found.reload(), this.pauseMs);
  }
}
