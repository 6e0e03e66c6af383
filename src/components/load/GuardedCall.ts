import { componentTexts } from '@/i18n/componentTexts';
import type { Page } from '@/navigation';
import { answerOf, LIMIT_SECONDS, reasonOf, TooLate, Unwanted, whyOf } from '@/net/answers';
import { session } from '@/net/session';
import { Toast } from '../Toast';
import type { ToastProps } from '../ToastContainer';

export interface CallOptions {
  /** Shown until the call ends, and followed while it changes; without it only failures are told. */
  loading?: ToastProps['content'];
  /** Shown when there is no answer, or a refusal without a reason; else whether network or server failed. */
  failure?: string;
  /** Shown when the time is over; else `failure`. */
  expired?: string;
  limitSeconds?: number;
  /**
   * Names what is done, such as "取消订单", where the call changes something. That goes on when the page
   * has closed, and whoever has left it reads what it was that failed. A call that only asks has no name,
   * and ends with its page.
   */
  change?: string;
  /** Going back ends the waiting, not the page: where work stands that somebody would lose with it. */
  endsAtBack?: boolean;
  /** Shows on the page itself what went wrong; else a toast does. */
  tell?: (problem: string) => void;
}

const idle = () => undefined;

/**
 * A screen's way to ask a server: one object for each thing that is asked. Tells the user that it
 * waits and how it ended, and answers only what still matters: nothing when the call was refused or
 * failed, when a newer call followed, when the time is over, when he has signed out or, unless it
 * changes something, when the page is closed.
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
    options: CallOptions,
  ): Promise<Reply | undefined> {
    this.cancel();
    if (this.page?.closed) return Promise.resolve(undefined);
    const { loading, failure, expired = failure, limitSeconds = LIMIT_SECONDS.change } = options;
    const hideLoading = loading ? Toast.loading(loading, 0) : idle;
    const ending = new AbortController();
    const isStillHere = session.presence();
    return new Promise((answer) => {
      const finish = (reply?: Reply, problem?: string) => {
        if (this.end !== drop) return;
        this.end = idle;
        ending.abort();
        watches.forEach((forget) => forget?.());
        hideLoading();
        // Whoever signed in after him has nothing to do with it.
        const isWanted = isStillHere();
        if (problem && isWanted) this.tell(problem, options);
        answer(isWanted ? reply : undefined);
      };
      const drop = () => finish();
      const stay = () => {
        drop();
        return true;
      };
      const watches = [
        this.page?.onClose(options.change ? hideLoading : drop),
        options.endsAtBack ? this.page?.onBack(stay) : undefined,
      ];
      this.end = drop;

      const wanted = async (signal: AbortSignal) => (await request(signal)) ?? null;
      answerOf(wanted, limitSeconds, ending).then(finish, (error) => {
        if (error instanceof Unwanted) return drop();
        const problem = error instanceof TooLate ? expired : reasonOf(error) || failure;
        finish(undefined, problem ?? whyOf(error));
      });
    });
  }

  private tell(problem: string, { change, tell }: CallOptions) {
    const isElsewhere = change && !this.page?.onTop;
    if (isElsewhere) Toast.aside(`${change}${componentTexts.state_colon}${problem}`);
    else if (tell) tell(problem);
    else Toast.info(problem);
  }

  /** The user went on to something else: an answer under way is dropped. */
  cancel() {
    this.end();
  }
}
