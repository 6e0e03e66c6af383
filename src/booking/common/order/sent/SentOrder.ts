import { computed, makeObservable, observableRef, runInAction } from 'mobx';
import { LIMIT_SECONDS, Refused, within } from '@/net/answers';
import { OrderInfo, type PlacedOrder } from '@/net/services/OrderInfo';
import { session } from '@/net/session';
import { log } from '@/platform/log';
import { ApprovalStatus } from '../../codes';
import { earlierUnder } from '../applicationState';
import { ApproverNotice } from '../ApproverNotice';
import type { Approval } from '../approvals';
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
const LIMIT_MS = LIMIT_SECONDS.change * 1000;
/** An order of which its list knows nothing so long after it went out is none. */
const LOST_MS = 5 * MINUTE_MS;
/** So long it is looked for all the same: should it turn up after all, its booker hears of it. */
const KEPT_MS = 24 * 60 * MINUTE_MS;
/** Between two looks, in seconds: until it is known what became of it the last one, then much longer ones. */
const PAUSES = [3, 5, 10, 20, 30, 60, 60, 60, 60];
const LONG_PAUSE = 600;
/** How soon a form hears what another tab has found out. */
const HEARD_MS = 500;

/** An order once all is known that has to be known before it goes out. */
export interface Prepared {
  SaleOrder: object;
  approval: Approval;
}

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
  /** Its booker has read that something doesn't work. */
  private hasComplained = false;
  private finish: () => void = () => undefined;
  private readonly finished = new Promise<void>((resolve) => (this.finish = resolve));
  /** This tab looks after it. Until its turn comes it only reads what another one writes down. */
  private isOurs: boolean;

  /** With `prepare`, which finds out all that has to be known before, a new one is sent. */
  constructor(
    public record: OrderRecord,
    prepare?: () => Promise<Prepared>,
  ) {
    makeObservable(this, {
      record: observableRef,
      notice: observableRef,
      fate: computed,
      order: computed,
    });
    this.isOurs = !!prepare;
    if (!prepare) return;
    // Its form is about to ask for the answer.
    this.asker = {};
    this.request = this.send(prepare).finally(() => {
      this.request = undefined;
      this.wakeLater();
    });
  }

  /** Absent until it is certain. */
  get fate() {
    return this.record.fate;
  }

  /** The order, once it is known to stand. */
  get order() {
    return this.fate?.status === 'placed' ? this.fate.order : undefined;
  }

  /** The turn of this tab, which ends when nothing is left to do. */
  async takeTurn() {
    if (!this.isOurs) {
      if (!(await this.hear())) return;
      this.isOurs = true;
      this.prepareNotice();
      void this.wake();
    }
    await this.finished;
  }

  /**
   * For a form: what becomes of it. Undefined: nobody can tell for now. Null: another form has asked since, and
   * tells its user.
   */
  async answer(): Promise<Fate | undefined | null> {
    const asker = (this.asker = {});
    const isStillHere = session.presence();
    await within(LIMIT_MS, this.waitFor(asker)).catch(() => undefined);
    if (!this.fate) await this.look().catch(unknown);
    if (this.asker !== asker) return null;
    this.asker = undefined;
    // Who has signed out meanwhile is told when he comes back.
    if (!isStillHere()) return null;
    this.setTold();
    return this.fate;
  }

  /** Until its request has ended, or another tab has written down what became of it. */
  private async waitFor(asker: object) {
    while (!this.isOurs && !this.fate && this.asker === asker) {
      await new Promise((resolve) => setTimeout(resolve, HEARD_MS));
      await this.hear();
    }
    await this.request;
  }

  /** Reads what another tab has written down; false when the device has forgotten all about it. */
  private async hear() {
    const record = (await orderRecords()).find(({ ID }) => ID === this.record.ID);
    if (record && !this.isOurs) runInAction(() => (this.record = record));
    return !!record;
  }

  /** Goes on with all that isn't done: when its user or the line is back, and from time to time. */
  async wake(): Promise<void> {
    if (!this.isOurs) return undefined;
    return (this.running ??= this.goOn()
      .catch(unknown)
      .finally(() => {
        this.running = undefined;
        this.wakeLater();
      }));
  }

  private wakeLater() {
    clearTimeout(this.timer);
    if (this.isDone) return this.finish();
    const seconds = PAUSES[this.pauses] ?? (this.fate ? LONG_PAUSE : PAUSES.at(-1)!);
    this.timer = setTimeout(() => {
      this.pauses += 1;
      void this.wake();
    }, seconds * 1000);
  }

  private async send(prepare: () => Promise<Prepared>) {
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
      const known = Promise.all([
        prepare(),
        latestOrders(BookerID),
        application ? earlierUnder(application, BookerID) : [],
      ]);
      const [{ SaleOrder, approval }, latest, earlier] = await within(LIMIT_MS, known);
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
    const { fate, isOurs } = this;
    const { ID, sign, sentAt } = this.record;
    if (!isOurs || !sentAt || (fate && fate.status !== 'lost')) return;
    const askedAt = Date.now();
    // Somebody has put the clock back: the time counts anew.
    if (askedAt < sentAt) await this.change({ sentAt: askedAt });
    const records = await orderRecords();
    // Whoever has ordered the same again since is looking for it, too.
    const isAgain = (one: OrderRecord) => one.ID !== ID && !one.fate && isSameSign(one.sign, sign);
    if (fate && records.some(isAgain)) return;
    const others = records.find((one) => one.ID === ID)?.others ?? [];
    const order = await findOrder({ ...this.record, others });
    if (order) await this.settle({ status: 'placed', order });
    else if (askedAt - sentAt > LOST_MS) await this.settle({ status: 'lost' });
  }

  private async settle(fate: Fate) {
    // What was lost may still turn up; nothing else changes any more.
    if (this.fate && !(this.fate.status === 'lost' && fate.status === 'placed')) return;
    await this.change({ fate });
    if (!this.order) return;
    this.prepareNotice();
    this.pauses = 0;
    void this.wake();
  }

  private prepareNotice() {
    const { order, record } = this;
    if (!order || !record.steps.includes('approvers')) return;
    const { BookerID: Account, DeptCode, approval } = record;
    const notice = new ApproverNotice({ Account, DeptCode }, order, approval);
    runInAction(() => (this.notice = notice));
  }

  private async goOn() {
    // The app has ended before it went out.
    if (!this.record.sentAt && !this.request) await this.settle({ status: 'lost' });
    await this.look().catch(unknown);
    this.tell();
    if (this.order) await this.followUp(this.order);
  }

  /** For a booker whose form doesn't wait for it any more, wherever he is. */
  private tell() {
    const { fate, record, asker } = this;
    if (!fate || record.told === fate.status || asker || !session.isPresent(record.BookerID))
      return;
    this.setTold();
    tellFate(submissionOf(fate), record, record.told === 'lost');
  }

  /** All that is to be done for an order that stands. Its booker reads once that something doesn't work. */
  private async followUp(order: PlacedOrder) {
    const { BookerID, steps } = this.record;
    const mayComplain = !this.hasComplained && session.isPresent(BookerID);
    const take = async (step: Step) => {
      if (await this.follow(step, order, mayComplain))
        await this.change({ steps: this.record.steps.filter((one) => one !== step) });
      else if (mayComplain) this.hasComplained = true;
    };
    await Promise.all(steps.map(take));
  }

  private async follow(step: Step, order: PlacedOrder, mayComplain: boolean) {
    const { notice, record } = this;
    if (step !== 'approvers') return followUps[step](record, order, mayComplain);
    await (mayComplain ? notice!.tell() : notice!.retry());
    return notice!.telling === 'told';
  }

  /** Nobody waits for the store: whoever closes the app right then reads it twice, not never. */
  private setTold() {
    if (this.fate)
      void this.change({ told: this.fate.status }).then(
        () => this.isDone && this.wakeLater(),
        unknown,
      );
  }

  private get isDone() {
    const { fate, told, steps, sentAt = 0 } = this.record;
    if (!fate || told !== fate.status) return false;
    if (fate.status === 'refused' || Date.now() - sentAt > KEPT_MS) return true;
    return fate.status === 'placed' && !steps.length;
  }

  private async change(values: Partial<OrderRecord>) {
    runInAction(() => (this.record = { ...this.record, ...values }));
    const { record, order, isOurs } = this;
    if (!isOurs) return;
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
