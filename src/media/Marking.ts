import { GuardedCall } from '@/components/load/GuardedCall';
import { sure } from '@/components/load/Change';
import { doublePress } from '@/platform/lastPress';

/** Changes a mark that the next press takes back, such as a like: one change at a time. */
export class Marking {
  private readonly call = new GuardedCall();
  /** The second half of a double press would take back what the first one did. */
  private readonly isSecondPress = doublePress();

  /** The user is told `failure` when the server gives no reason. */
  constructor(private readonly failure: string) {}

  /** Answers nothing when nothing was changed. For `find` see `sure`. */
  async run<Reply extends object>(
    change: () => Promise<Reply | null>,
    find: () => Promise<Reply | undefined>,
  ) {
    if (this.isSecondPress() || this.call.isRunning) return undefined;
    return this.call.run(() => sure(change, find), { failure: this.failure });
  }
}
