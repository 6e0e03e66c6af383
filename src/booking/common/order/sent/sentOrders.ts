import { session } from '@/net/session';
import { onReturn } from '@/platform/onReturn';
import { inTabTurn } from '@/platform/tabs';
import { noApproval } from '../approvals';
import { changeOrderRecords, orderRecords, type OrderRecord } from './orderRecords';
import { isSameSign, type OrderSign } from './orderSign';
import { SentOrder, type Prepared } from './SentOrder';

/** Those that this tab looks after, and those for which it waits until another one has closed. */
const known = new Map<string, SentOrder>();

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
  before: [],
  others: [],
  approval: noApproval,
});

const isOpenWish = (one: OrderRecord, BookerID: string, sign: OrderSign) =>
  !one.fate && one.BookerID === BookerID && isSameSign(one.sign, sign);

/** One tab at a time looks after an order, until nothing is left to do for it or the tab has closed. */
function lookAfter(sent: SentOrder) {
  const { ID } = sent.record;
  const inTurn = (work: () => Promise<unknown>) => inTabTurn(`order ${ID}`, work);
  known.set(ID, sent);
  void inTurn(() => sent.takeTurn())
    // Behind all tabs whose forms still want to know what became of it.
    .then(() => inTurn(() => changeOrderRecords((all) => all.filter((one) => one.ID !== ID))))
    .finally(() => known.delete(ID));
  return sent;
}

const sentAs = (record: OrderRecord) => known.get(record.ID) ?? lookAfter(new SentOrder(record));

/**
 * Places an order, once `prepare` has found out all that has to be known before. The same wish joins the one
 * that is under way, whichever form has sent it: nothing is ordered twice. One that is known to stand holds up
 * nobody.
 */
export async function placeOrder(
  order: NewOrder,
  prepare: () => Promise<Prepared>,
): Promise<SentOrder> {
  watchReturns();
  const record = recordOf(order);
  const isSame = (one: OrderRecord) => isOpenWish(one, order.BookerID, order.sign);
  let sent!: SentOrder;
  await changeOrderRecords((records) => {
    const first = records.find(isSame);
    // A new one is this tab's before any other can read of it.
    sent = first ? sentAs(first) : lookAfter(new SentOrder(record, prepare));
    return first ? records : [...records, record];
  });
  return sent;
}

/** Whether the same is under way already. */
export const isUnderWay = (BookerID: string, sign: OrderSign) =>
  [...known.values()].some(({ record }) => isOpenWish(record, BookerID, sign));

/** Goes on with the orders of all who are signed in: after a restart, a sign-in, and when the line is back. */
export async function resumeOrders() {
  watchReturns();
  for (const record of await orderRecords())
    if (session.isPresent(record.BookerID)) void sentAs(record).wake();
}

let isWatching = false;
function watchReturns() {
  if (isWatching) return;
  isWatching = true;
  onReturn(() => void resumeOrders());
}
