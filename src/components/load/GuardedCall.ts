import type { Page } from '@/navigation';
import { answerOf, LIMIT_SECONDS, reasonOf, TooLate } from '@/net/answers';
import { session } from '@/net/session';
import { Toast } from '../Toast';

export interface CallOptions {
  /** Shown until the call ends; without it the user is told only of failures. */
  loading?: string;
  /** Shown when there is no answer, or a refusal without a reason. */
  failure: string;
  /** Shown when the time is over; else `failure`. */
  expired?: string;
  limitSeconds?: number;
}

const idle = () => undefined;

/**
 * A screen's way to ask a server: one object for each thing that is asked. Tells the user that it
 * waits and how it ended, and answers only what still matters: nothing when the call was refused or
 * failed, when a newer call followed, when the time is over or the page is closed.
 */
export class GuardedCall {
  private end: () => void = idle;

  constructor(private readonly page?: Page | null) {}

  /** For what may not be done twice: a second press is of no use before the first has its answer. */
  get isRunning() {
    return this.end !== idle;
  }

  run<Reply extends object>(
    request: (signal: AbortSignal) => Promise<Reply | null | undefined>,
    { loading, failure, expired = failure, limitSeconds = LIMIT_SECONDS.change }: CallOptions,
  ): Promise<Reply | undefined> {
    this.cancel();
    if (this.page?.closed) return Promise.resolve(undefined);
    const hideLoading = loading ? Toast.loading(loading, 0) : undefined;
    const ending = new AbortController();
    const asker = session.userCode;
    return new Promise((answer) => {
      const finish = (reply?: Reply, problem?: string) => {
        if (this.end !== drop) return;
        this.end = idle;
        ending.abort();
        forget?.();
        hideLoading?.();
        // Whoever signed in after him has nothing to do with it.
        const isStillHere = !asker || asker === session.userCode;
        if (problem && isStillHere) Toast.info(problem);
        answer(reply);
      };
      const drop = () => finish();
      const forget = this.page?.onClose(drop);
      this.end = drop;

      const wanted = async (signal: AbortSignal) => (await request(signal)) ?? null;
      answerOf(wanted, limitSeconds, ending).then(finish, (error) =>
        finish(undefined, error instanceof TooLate ? expired : reasonOf(error) || failure),
      );
    });
  }

  /** The user went on to something else: an answer under way is dropped. */
  cancel() {
    this.end();
  }
}
