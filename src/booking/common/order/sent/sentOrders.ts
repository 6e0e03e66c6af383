import { joined } from '@/components/load/Change';
import { LIMIT_SECONDS } from '@/net/answers';
import { session } from '@/net/session';
import { onReturn } from '@/platform/onReturn';
import { unlessElsewhere } from '@/platform/tabs';
import { noApproval } from '../approvals';
import { findOrder } from './findOrder';
import { changeOrderRecords, orderRecords, type Fate, type OrderRecord } from './orderRecords';
import { isSameSign, type OrderSign } from './orderSign';
import { SentOrder, type Prepared } from './SentOrder';

/** Those that this tab looks after. */
const running = new Map<string, SentOrder>();

/** What a form orders. */
export type NewOrder = Pick<
  OrderRecord,
  | 'BookerID'
  | 'DeptCode'
  | 'sign'
  | 'print'
  | 'total'
  | 'coupon'
  | 'application'
  | 'countedAs'
  | 'steps'
>;

const recordOf = (order: NewOrder): OrderRecord => ({
  ...order,
  ID: `${Date.now()}-${Math.random().toString(36).slice(2)}`,
  pressedAt: Date.now(),
  before: [],
  others: [],
  approval: noApproval,
});

const isOpenWish = (one: OrderRecord, BookerID: string, sign: OrderSign) =>
  !one.fate && one.BookerID === BookerID && isSameSign(one.sign, sign);

const lockOf = (ID: string) => `order ${ID}`;

/** No other tab looks after it until nothing is left to do for it, or this one has closed. */
async function lookAfter(sent: SentOrder) {
  const { ID } = sent.record;
  running.set(ID, sent);
  await sent.finished;
  running.delete(ID);
}

/** Goes on with one of an earlier run, or of a tab that has closed. Nothing, where another tab has it. */
const takeOver = ({ ID }: OrderRecord) =>
  joined(
    lockOf(ID),
    () =>
      new Promise<SentOrder | undefined>((resolve) => {
        const goOn = async () => {
          const record = (await orderRecords()).find((one) => one.ID === ID);
          const sent = record && new SentOrder(record, 'resumed');
          const end = sent && lookAfter(sent);
          resolve(sent);
          void sent?.wake();
          await end;
        };
        void unlessElsewhere(lockOf(ID), goOn).finally(() => resolve(undefined));
      }),
  );

const LOOK_MS = 500;

/** Of an order that another tab looks after: waits for what becomes of it there. */
async function heardFrom(record: OrderRecord): Promise<SentOrder> {
  const end = Date.now() + LIMIT_SECONDS.change * 1000;
  let stored: OrderRecord | undefined = record;
  while (stored && !stored.fate && Date.now() < end) {
    await new Promise((resolve) => setTimeout(resolve, LOOK_MS));
    stored = (await orderRecords()).find(({ ID }) => ID === record.ID);
  }
  if (stored) return new SentOrder(stored, 'elsewhere');
  // All is done there: it was placed, or refused.
  const order = await findOrder(record);
  const fate: Fate = order ? { status: 'placed', order } : { status: 'lost' };
  return new SentOrder({ ...record, fate }, 'elsewhere');
}

/**
 * Places an order, once `prepare` has found out all that has to be known before. The same wish joins the one that is under way, whichever form has sent it: nothing is
 * ordered twice. One that is known to stand holds up nobody.
 */
export async function placeOrder(
  order: NewOrder,
  prepare: () => Promise<Prepared>,
): Promise<SentOrder> {
  watchReturns();
  const record = recordOf(order);
  const isSame = (one: OrderRecord) => isOpenWish(one, order.BookerID, order.sign);
  const records = await changeOrderRecords((all) => (all.some(isSame) ? all : [...all, record]));
  const first = records.find(isSame)!;
  if (first.ID !== record.ID)
    return running.get(first.ID) ?? (await takeOver(first)) ?? heardFrom(first);
  const sent = new SentOrder(record);
  const end = lookAfter(sent);
  void unlessElsewhere(lockOf(record.ID), () => end);
  sent.send(prepare);
  return sent;
}

/** Whether the same is under way already. */
export const isUnderWay = (BookerID: string, sign: OrderSign) =>
  [...running.values()].some(({ record }) => isOpenWish(record, BookerID, sign));

/** Goes on with the orders of all who are signed in: after a restart, a sign-in, and when the line is back. */
export async function resumeOrders() {
  watchReturns();
  const here = [session.userCode, session.employee?.Account, session.traveller?.UserCode];
  for (const record of await orderRecords()) {
    if (!here.includes(record.BookerID)) continue;
    const sent = running.get(record.ID);
    void (sent ? sent.wake() : takeOver(record));
  }
}

let isWatching = false;
function watchReturns() {
  if (isWatching) return;
  isWatching = true;
  onReturn(() => void resumeOrders());
}
