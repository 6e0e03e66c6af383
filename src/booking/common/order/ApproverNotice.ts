import { makeAutoObservable, observable, runInAction } from 'mobx';
import { Creation } from '@/components/load/Creation';
import { locale } from '@/i18n/locale';
import type { Page } from '@/navigation';
import { answerOf, Refused, whyOf, within } from '@/net/answers';
import type { BookingUser } from '@/net/bookingUser';
import { OrderInfo, type PlacedOrder } from '@/net/services/OrderInfo';
import { session } from '@/net/session';
import { Alert } from '@/platform/Alert';
import { addApproveRouting, fetchApproveRouting } from './approvalRoute';
import type { Approval } from './approvals';

/** Two tries, each with a look whether the one before has worked after all. */
const TELLING_SECONDS = 180;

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
  telling: Telling = 'telling';
  /** Why the approvers don't know of it. */
  problem?: string = undefined;
  /** The one that shows all this, while it is open. */
  page: Page | null = null;
  private readonly routing = new Creation(
    () => addApproveRouting(this.approval, this.order.ID, this.user.DeptCode),
    () => this.findRouting(),
  );

  constructor(
    private readonly user: Pick<BookingUser, 'Account' | 'DeptCode'>,
    private readonly order: PlacedOrder,
    private readonly approval: Pick<Approval, 'Approves' | 'Roles'>,
  ) {
    makeAutoObservable<this, 'user' | 'order' | 'approval' | 'routing'>(
      this,
      { page: false, user: false, order: false, approval: false, routing: false },
      { autoBind: true },
    );
  }

  async tell() {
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
      if (isStillHere() && !this.page?.onTop) this.offerAgain();
    }
  }

  private offerAgain() {
    Alert.alert(locale.booking_approversNotTold, this.problem, [
      { text: locale.booking_tellLater, style: 'cancel' },
      { text: locale.booking_tellAgain, onPress: () => void this.tell() },
    ]);
  }

  private enterRouting() {
    const enter = () => this.routing.run({});
    return enter().catch((error: unknown) => {
      if (error instanceof Refused) throw error;
      return enter();
    });
  }

  private async findRouting() {
    const request = { TradeID: this.order.SOShortNr, BookerID: this.user.Account };
    const { Trade } = (await answerOf(() => OrderInfo.getSimTrade(request))).Result;
    return (await fetchApproveRouting(Trade)).length ? {} : undefined;
  }
}
