import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import { componentTexts } from '@/i18n/componentTexts';
import { answerOf, Refused, whyOf } from '@/net/answers';
import { log } from '@/platform/log';

/** From an answer that was worked in to the next question. */
const PAUSE_MS = 1000;
/** After that time nothing more is asked: people have long begun to choose. */
const LIMIT_MS = 30_000;
/** So many questions in a row get lost before a search is given up: a tunnel takes one or two. */
const MOST_FAILURES = 3;

/** What one kind of search asks, and what it makes of the answers. */
export interface Search<Job, Answer, Found> {
  /** Has the server begin. Its answer says what to ask for from then on. */
  begin: (signal: AbortSignal) => Promise<Job | null>;
  /** Asks once what there is by now. Refusals are told from answers here, as `answerOf` does it. */
  ask: (job: Job, signal: AbortSignal) => Promise<Answer | null>;
  isComplete: (answer: Answer) => boolean;
  /** All that is found so far, from an answer and what came before it. */
  take: (answer: Answer, before?: Found) => Found;
  /**
   * An answer need not repeat what an earlier one told. After one that got lost the server begins anew,
   * and what came before it stays: `take` has to know rows that come twice.
   */
  isToldOnce?: boolean;
}

/** What a screen shows, without any rows and with some. */
const statuses = {
  running: ['searching', 'growing'],
  complete: ['none', 'complete'],
  /** `failure` says why. */
  ended: ['failed', 'ended'],
} as const;

/**
 * - searching: nothing was found yet
 * - growing: rows show, others may follow
 * - complete, none: the server has looked everywhere
 * - ended, failed: it has not, but nothing more comes; `failure` says why, `retry` tries again
 */
type SearchStatus = (typeof statuses)[keyof typeof statuses][number];

/**
 * A search that takes the server some time: it is asked again and again what there is by now. Whatever
 * belongs to an earlier search is dropped.
 */
export class SearchRun<Job, Answer, Found extends { readonly rows: readonly unknown[] }> {
  found?: Found = undefined;
  failure = '';
  private phase: keyof typeof statuses = 'running';
  private job?: Job;
  private endsAt = 0;
  private turn = 0;
  private timer?: ReturnType<typeof setTimeout>;
  /** Ends the request that is under way. */
  private ending = new AbortController();

  constructor(private readonly search: Search<Job, Answer, Found>) {
    makeAutoObservable<this, 'search' | 'job' | 'endsAt' | 'turn' | 'timer' | 'ending'>(
      this,
      {
        found: observableRef,
        search: false,
        job: false,
        endsAt: false,
        turn: false,
        timer: false,
        ending: false,
      },
      { autoBind: true },
    );
  }

  get status(): SearchStatus {
    return statuses[this.phase][this.found?.rows.length ? 1 : 0];
  }

  /** Looks for something else. */
  start() {
    this.found = undefined;
    this.retry();
  }

  /** After a failure: what has come stays, and new answers add to it. */
  retry() {
    this.job = undefined;
    this.renew();
    this.begin(0);
  }

  /** The same search in another order, or through another filter: the server need not begin anew. */
  askAnew() {
    if (this.job === undefined) return this.start();
    this.found = undefined;
    this.renew();
    this.askNow(0);
  }

  /** For a screen that closes. */
  stop() {
    this.turn++;
    this.ending.abort();
    clearTimeout(this.timer);
  }

  private renew() {
    this.stop();
    this.failure = '';
    this.phase = 'running';
    this.endsAt = Date.now() + LIMIT_MS;
  }

  private begin(failures: number) {
    void this.request(
      this.search.begin,
      (job) => {
        this.job = job;
        this.askLater(failures);
      },
      // Whoever has nothing yet need not wait for several attempts.
      (error) => (failures ? this.goOnAfter(error, failures) : this.fail(error)),
    );
  }

  private askLater(failures: number) {
    const ask = this.job === undefined ? this.begin : this.askNow;
    this.timer = setTimeout(() => ask(failures), PAUSE_MS);
  }

  private goOnAfter(error: unknown, failures: number) {
    const isHopeless = error instanceof Refused || failures + 1 === MOST_FAILURES;
    if (isHopeless || Date.now() > this.endsAt) return this.fail(error);
    if (this.search.isToldOnce) this.job = undefined;
    this.askLater(failures + 1);
  }

  private askNow(failures: number) {
    const { ask, isComplete, take } = this.search;
    void this.request(
      (signal) => ask(this.job!, signal),
      (answer) => {
        this.found = take(answer, this.found);
        if (isComplete(answer)) this.phase = 'complete';
        else if (Date.now() > this.endsAt) this.end(componentTexts.noDataTip_val2);
        else this.askLater(0);
      },
      (error) => this.goOnAfter(error, failures),
    );
  }

  /** Only what still matters is worked in: neither an earlier search, nor one whose screen has closed. */
  private async request<Reply>(
    ask: (signal: AbortSignal) => Promise<Reply | null>,
    onAnswer: (reply: Reply) => void,
    onFailure = this.fail,
  ) {
    const { turn } = this;
    const settle = (change: () => void) => turn === this.turn && runInAction(change);
    this.ending = new AbortController();
    try {
      const reply = await answerOf(ask, undefined, this.ending);
      settle(() => onAnswer(reply));
    } catch (error) {
      settle(() => onFailure(error));
    }
  }

  private fail(error: unknown) {
    log.debug('A search has failed', error);
    // The server may know nothing of it any more.
    this.job = undefined;
    this.end(whyOf(error));
  }

  private end(failure: string) {
    this.failure = failure;
    this.phase = 'ended';
  }
}
