import { makeAutoObservable, observable, runInAction } from 'mobx';
import { sure } from '@/components/load/Change';
import { locale } from '@/i18n/locale';
import type { Page } from '@/navigation';
import { answerOf, Refused, whyOf, within } from '@/net/answers';
import type { BookingUser } from '@/net/bookingUser';
import { OrderInfo, type PlacedOrder } from '@/net/services/OrderInfo';
import { session } from '@/net/session';
import { Alert } from '@/platform/Alert';
import { stillStands } from '../trade/stillStands';
import { addApproveRouting, fetchApproveRouting } from './approvalRoute';
import type { Approval } from './approvals';

/** Two tries, each with a look whether the one before has worked after all. */
const TELLING_SECONDS = 180;

type Approvers = Pick<Approval, 'Approves' | 'Roles'>;

/** Whether the approvers of an order know of it. */
export type Telling = 'telling' | 'told' | 'failed';

/** Those that have not worked yet, for as long as the app runs: the order's own page offers to try again. */
const open = observable.map<string, ApproverNotice>({}, { deep: false });

/** For the booker of an order whose approvers don't know of it. */
export const openNotice = (SOShortNr: string) => open.get(SOShortNr);

/**
 * Names the approvers of an order that was just placed. Until then nobody is asked, and an order of which
 * nobody knows would wait for ever: this outlasts every page, and whoever has booked hears of a failure.
 */
export class ApproverNotice {
  /** Why the approvers don't know of it. */
  problem?: string = undefined;
  /** The one that shows all this, while it is open. */
  page: Page | null = null;
  private running?: Promise<void> = undefined;

  constructor(
    private readonly user: Pick<BookingUser, 'Account' | 'DeptCode'>,
    private readonly order: PlacedOrder,
    /** Or how to find them out, for an order that another device has placed. */
    private readonly approval: Approvers | (() => Promise<Approvers>),
    public telling: Telling = 'telling',
  ) {
    makeAutoObservable<this, 'user' | 'order' | 'approval' | 'running'>(
      this,
      { page: false, user: false, order: false, approval: false, running: false },
      { autoBind: true },
    );
  }

  /** Whoever has booked reads when it doesn't work. */
  tell() {
    return this.once(() => this.offerAgain());
  }

  /** The same for somebody who has read that already. */
  retry() {
    return this.once();
  }

  private once(complain?: () => void): Promise<void> {
    return (this.running ??= this.run(complain).finally(() => (this.running = undefined)));
  }

  private async run(complain?: () => void) {
    this.telling = 'telling';
    open.set(this.order.SOShortNr, this);
    const isStillHere = session.presence();
    try {
      await within(TELLING_SECONDS * 1000, this.enterRouting());
      runInAction(() => {
        this.telling = 'told';
        open.delete(this.order.SOShortNr);
      });
    } catch (error) {
      runInAction(() => {
        this.telling = 'failed';
        this.problem = whyOf(error);
      });
      if (isStillHere() && !this.page?.onTop) complain?.();
    }
  }

  private offerAgain() {
    // He may read it long after, on any page.
    const lines = [`${locale.orderNum}: ${this.order.SOShortNr}`, this.problem];
    Alert.alert(locale.booking_approversNotTold, lines.filter(Boolean).join('\n'), [
      { text: locale.booking_tellLater, style: 'cancel' },
      { text: locale.booking_tellAgain, onPress: () => void this.tell() },
    ]);
  }

  /** Another device may have named them: each looks right before it does. */
  private async enterRouting() {
    const { approval, order, user } = this;
    const add = async () => {
      const approvers = typeof approval === 'function' ? await approval() : approval;
      return addApproveRouting(approvers, order.ID, user.DeptCode);
    };
    const enter = async () => (await this.findRouting()) ?? sure(add, () => this.findRouting());
    // Null: it did not arrive.
    const entered = (await enter().catch(unlessRefused)) ?? (await enter());
    if (!entered) throw new Error('No answer');
  }

  /** Nobody is asked any more about an order that was cancelled meanwhile. */
  private async findRouting() {
    const request = { TradeID: this.order.SOShortNr, BookerID: this.user.Account };
    const { Trade } = (await answerOf(() => OrderInfo.getSimTrade(request))).Result;
    const isDone = !stillStands(Trade) || (await fetchApproveRouting(Trade)).length > 0;
    return isDone ? {} : undefined;
  }
}

function unlessRefused(error: unknown) {
  if (error instanceof Refused) throw error;
  return null;
}
