import { computed, makeObservable, observableRef, runInAction } from 'mobx';
import { LIMIT_SECONDS, Refused, within } from '@/net/answers';
import { OrderInfo, type PlacedOrder } from '@/net/services/OrderInfo';
import { session } from '@/net/session';
import { log } from '@/platform/log';
import { ApprovalStatus } from '../../codes';
import type { Approval } from '../approvals';
import { earlierUnder } from '../applicationState';
import { ApproverNotice } from '../ApproverNotice';
import { notSubmitted, OrderRefused, submissionOf } from '../submission';
import { findOrder, latestOrders } from './findOrder';
import { followUps } from './followUps';
import {
  changeOrderRecords,
  orderRecords,
  type Fate,
  type OrderRecord,
  type Step,
} from './orderRecords';
import { isSameSign } from './orderSign';
import { tellFate } from './tellFate';

const MINUTE_MS = 60_000;
/** An order of which its list knows nothing so long after it went out is none. */
const LOST_MS = 5 * MINUTE_MS;
/** So long it is looked for all the same: should it turn up after all, its booker hears of it. */
const KEPT_MS = 24 * 60 * MINUTE_MS;
/** Between two looks, in seconds; the last one for as long as there is something to do. */
const PAUSES = [3, 5, 10, 20, 30, 60, 60, 60, 60, 600];

/** An order once all is known that has to be known before it goes out. */
export interface Prepared {
  SaleOrder: object;
  approval: Approval;
}

const isHere = (BookerID: string) =>
  [session.userCode, session.employee?.Account, session.traveller?.UserCode].includes(BookerID);

/**
 * One order from the press of its button until nothing is left to do for it, whatever becomes of its form, of
 * the line or of the app. All that this takes stands in its record.
 */
export class SentOrder {
  notice?: ApproverNotice = undefined;
  /** While its own request is prepared or under way. */
  private request?: Promise<void> = undefined;
  /** The form that waits for it, and tells its user what becomes of it. */
  private asker?: object = undefined;
  private running?: Promise<void> = undefined;
  private timer?: ReturnType<typeof setTimeout> = undefined;
  private pauses = 0;
  /** Its booker knows that something doesn't work. */
  private hasComplained = false;
  private finish: () => void = () => undefined;
  readonly finished = new Promise<void>((resolve) => (this.finish = resolve));

  constructor(
    public record: OrderRecord,
    /**
     * Resumed: it was sent in an earlier run of the app, or by a tab that has closed. Elsewhere: another tab
     * looks after it, and here a form only wants to know what becomes of it.
     */
    private readonly whose: 'own' | 'resumed' | 'elsewhere' = 'own',
  ) {
    makeObservable(this, {
      record: observableRef,
      notice: observableRef,
      fate: computed,
      order: computed,
    });
    this.prepareNotice();
  }

  /** Absent until it is certain. */
  get fate() {
    return this.record.fate;
  }

  /** The order, once it is known to stand. */
  get order() {
    return this.fate?.status === 'placed' ? this.fate.order : undefined;
  }

  /** Sends it, once `prepare` has found out all that has to be known before. */
  send(prepare: () => Promise<Prepared>) {
    this.request = this.go(prepare).finally(() => {
      this.request = undefined;
      this.wakeLater();
    });
  }

  /**
   * For a form: what becomes of it. Undefined: nobody can tell for now. Null: another form has asked since, and
   * tells its user.
   */
  async answer(): Promise<Fate | undefined | null> {
    const asker = (this.asker = {});
    const isStillHere = session.presence();
    if (this.request)
      await within(LIMIT_SECONDS.change * 1000, this.request).catch(() => undefined);
    if (!this.fate) await this.look().catch(unknown);
    if (this.asker !== asker) return null;
    this.asker = undefined;
    // Who has signed out meanwhile is told when he comes back.
    if (!isStillHere()) return null;
    const { fate } = this;
    if (fate) await this.setTold();
    return fate;
  }

  /** Goes on with all that isn't done: when its user or the line is back, and from time to time. */
  async wake(): Promise<void> {
    if (this.whose === 'elsewhere') return undefined;
    return (this.running ??= this.goOn()
      .catch(unknown)
      .finally(() => {
        this.running = undefined;
        this.wakeLater();
      }));
  }

  private wakeLater() {
    clearTimeout(this.timer);
    if (this.isDone()) return;
    const seconds = PAUSES[Math.min(this.pauses++, PAUSES.length - 1)]!;
    this.timer = setTimeout(() => void this.wake(), seconds * 1000);
  }

  private async go(prepare: () => Promise<Prepared>) {
    try {
      const SaleOrder = await this.prepared(prepare);
      const reply = await OrderInfo.salesOrderAddServer({ SaleOrder });
      if (reply?.Code) throw new OrderRefused(reply.Msg ?? '', reply.Title);
      if (reply?.Result?.SOShortNr) await this.settle({ status: 'placed', order: reply.Result });
    } catch (error) {
      if (!(error instanceof Refused)) return unknown(error);
      const title = error instanceof OrderRefused ? error.title : '';
      await this.settle({ status: 'refused', title, message: error.reason || notSubmitted() });
    }
  }

  /** Nothing has gone out yet: after a failure there is no order to look for. */
  private async prepared(prepare: () => Promise<Prepared>) {
    try {
      const { BookerID, application, steps } = this.record;
      const [{ SaleOrder, approval }, latest, earlier] = await Promise.all([
        prepare(),
        latestOrders(BookerID),
        application ? earlierUnder(application, BookerID) : [],
      ]);
      const isAsked = approval.CustomerApproveStatusID === ApprovalStatus.needed;
      await this.change({
        approval,
        steps: isAsked ? [...steps, 'approvers'] : steps,
        before: [...latest, ...earlier],
        sentAt: Date.now(),
      });
      return SaleOrder;
    } catch (error) {
      throw error instanceof Refused ? error : new OrderRefused(notSubmitted());
    }
  }

  /** Whether it stands. Fails when nobody can tell. */
  private async look() {
    const { ID, sentAt, sign } = this.record;
    if (!sentAt || this.order) return;
    const askedAt = Date.now();
    const records = await orderRecords();
    // Whoever has ordered the same again since is looking for it, too.
    const isAgain = (one: OrderRecord) => one.ID !== ID && !one.fate && isSameSign(one.sign, sign);
    if (this.fate && records.some(isAgain)) return;
    const others = records.find((one) => one.ID === ID)?.others ?? [];
    const order = await findOrder({ ...this.record, others });
    if (order) await this.settle({ status: 'placed', order });
    else if (askedAt - sentAt > LOST_MS) await this.settle({ status: 'lost' });
  }

  private async settle(fate: Fate) {
    // It may still turn up after all; nothing takes that back.
    if (this.order || (this.fate && fate.status !== 'placed')) return;
    await this.change({ fate, isTold: false });
    this.prepareNotice();
    this.pauses = 0;
    void this.wake();
  }

  private prepareNotice() {
    const { order, record } = this;
    if (!order || !record.steps.includes('approvers') || this.whose === 'elsewhere') return;
    const { BookerID: Account, DeptCode, approval } = record;
    this.notice = new ApproverNotice({ Account, DeptCode }, order, approval);
  }

  private async goOn() {
    const { fate: before, sentAt } = this.record;
    // The app has ended before it went out.
    if (!before && !sentAt && !this.request) await this.settle({ status: 'lost' });
    await this.look().catch(unknown);
    if (this.order) await this.followUp(this.order);
    const { fate, record } = this;
    if (fate && !record.isTold && !this.asker && isHere(record.BookerID)) {
      await this.setTold();
      tellFate(submissionOf(fate), record, before?.status === 'lost');
    }
    await this.closeIfDone();
  }

  /** All that is to be done for an order that stands. Its booker reads once that something doesn't work. */
  private async followUp(order: PlacedOrder) {
    const { record, notice, hasComplained } = this;
    const round = {
      order,
      isLate: this.whose === 'resumed' || hasComplained,
      mayComplain: !hasComplained && isHere(record.BookerID),
    };
    const run = async (step: Step) => {
      if (step !== 'approvers') return followUps[step](record, round);
      await (hasComplained ? notice!.retry() : notice!.tell());
      return notice!.telling === 'told';
    };
    const outcomes = await Promise.all(record.steps.map(run));
    if (!outcomes.length) return;
    this.hasComplained = !outcomes.every(Boolean);
    await this.change({ steps: record.steps.filter((_, place) => !outcomes[place]) });
  }

  private async setTold() {
    await this.change({ isTold: true });
    await this.closeIfDone();
  }

  private isDone() {
    const { fate, isTold, steps, sentAt = 0 } = this.record;
    if (!fate || !isTold) return false;
    if (fate.status === 'refused' || Date.now() - sentAt > KEPT_MS) return true;
    return fate.status === 'placed' && !steps.length;
  }

  private async closeIfDone() {
    if (!this.isDone() || this.whose === 'elsewhere') return;
    clearTimeout(this.timer);
    await changeOrderRecords((records) => records.filter(({ ID }) => ID !== this.record.ID));
    this.finish();
  }

  private async change(values: Partial<OrderRecord>) {
    runInAction(() => (this.record = { ...this.record, ...values }));
    const { record, order } = this;
    if (this.whose === 'elsewhere') return;
    await changeOrderRecords((records) =>
      records.map((one) =>
        one.ID === record.ID
          ? { ...record, others: one.others }
          : withOther(one, record.BookerID, order?.SOShortNr),
      ),
    );
  }
}

/** Once it is known whose order somebody has found, nobody else takes it for his own. */
const withOther = (one: OrderRecord, BookerID: string, number?: string) =>
  !number || one.BookerID !== BookerID || one.others.includes(number)
    ? one
    : { ...one, others: [...one.others, number] };

const unknown = (error: unknown) => log.debug('Nobody can tell what became of an order', error);
