import { joined, sure } from '@/components/load/Change';
import { GuardedCall } from '@/components/load/GuardedCall';
import type { Page } from '@/navigation';
import { doublePress } from '@/platform/lastPress';

/** Changes a mark that the next press takes back, such as a like: one change at a time. */
export class Marking {
  private readonly call: GuardedCall;
  /** The second half of a double press would take back what the first one did. */
  private readonly isSecondPress = doublePress();

  constructor(
    /** What setting it, or taking it back, is called. */
    private readonly change: string,
    /** Said when the server gives no reason. */
    private readonly failure: string,
    page?: Page | null,
  ) {
    this.call = new GuardedCall(page);
  }

  /**
   * Answers nothing when nothing was changed. For `find` see `sure`. The wish tells who marks what, and how:
   * whoever leaves and comes back may press before the page knows of the first time.
   */
  async run<Reply extends object>(
    wish: object,
    change: () => Promise<Reply | null>,
    find: () => Promise<Reply | undefined>,
  ) {
    if (this.isSecondPress() || this.call.isRunning) return undefined;
    const { change: name, failure } = this;
    const mark = () => joined(`${name} ${JSON.stringify(wish)}`, () => sure(change, find));
    return this.call.run(mark, { change: name, failure });
  }
}
