import type { Page } from '../navigation';
import { Toast } from './Toast';

/** What every answer of the servers may carry, whichever gateway it came through. */
interface ServerReply {
  Code?: unknown;
  Msg?: unknown;
}

interface CallOptions {
  /** Shown until the call ends; without it the user is told only of failures. */
  loading?: string;
  /** Shown when there is no answer, or a refusal without a reason. */
  failure: string;
  /** Shown when the time is over; else `failure`. */
  expired?: string;
  limitSeconds?: number;
}

/** The reason of a refusal, empty when the server gave none; undefined when it did what was asked. */
export function refusalOf({ Code, Msg }: ServerReply): string | undefined {
  const reason = typeof Msg === 'string' ? Msg : '';
  const refused = Code === undefined || Code === null ? reason !== '' : Number(Code) !== 0;
  return refused ? reason : undefined;
}

/**
 * A screen's way to ask a server: one object for each thing that is asked. Tells the user that it
 * waits and how it ended, and answers only what still matters: nothing when the call was refused or
 * failed, when a newer call followed, when the time is over or the page is closed.
 */
export class GuardedCall {
  private end: () => void = () => undefined;

  constructor(private readonly page?: Page | null) {}

  run<Reply extends object>(
    request: () => Promise<Reply | null | undefined>,
    { loading, failure, expired = failure, limitSeconds = 60 }: CallOptions,
  ): Promise<Reply | undefined> {
    this.cancel();
    if (this.page?.closed) return Promise.resolve(undefined);
    const hideLoading = loading ? Toast.loading(loading, 0) : undefined;
    return new Promise((answer) => {
      const finish = (reply?: Reply, problem?: string) => {
        if (this.end !== drop) return;
        this.end = () => undefined;
        clearTimeout(expiry);
        forget?.();
        hideLoading?.();
        if (problem) Toast.info(problem);
        answer(reply);
      };
      const drop = () => finish();
      const expiry = setTimeout(() => finish(undefined, expired), limitSeconds * 1000);
      const forget = this.page?.onClose(drop);
      this.end = drop;

      request().then(
        (reply) => {
          const refusal = reply ? refusalOf(reply) : '';
          if (refusal === undefined) finish(reply!);
          else finish(undefined, refusal || failure);
        },
        () => finish(undefined, failure),
      );
    });
  }

  /** The user went on to something else: an answer under way is dropped. */
  cancel() {
    this.end();
  }
}
