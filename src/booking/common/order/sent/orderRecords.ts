import { SENT_ORDERS, storage } from '@/globals';
import { parseJson } from '@/net/json';
import type { PlacedOrder } from '@/net/services/OrderInfo';
import { listOf, listOrNone, number, oneOf, record, text, whole } from '@/net/shapes';
import { UtilFunc } from '@/net/UtilFunc';
import { inTabTurn } from '@/platform/tabs';
import type { Approval } from '../approvals';
import type { Wanted } from './findOrder';

/** What became of an order. Until that is certain it has none. */
export type Fate =
  | { status: 'placed'; order: PlacedOrder }
  | { status: 'refused'; title: string; message: string }
  /** Nobody knows it at the agency, long after it went out. */
  | { status: 'lost' };

/** What is done for an order that stands, each once. */
export type Step = 'count' | 'coupon' | 'application' | 'approvers';

/** An order from the press of its button until all that follows it is done. */
export interface OrderRecord extends Wanted {
  ID: string;
  /** The booker's department, in which people may have to approve it. */
  DeptCode: string;
  /** Of all that its form said: tells whether another one says the same. */
  print: string;
  total: number;
  /** When its own request went out: before that there is nothing to be found. */
  sentAt?: number;
  approval: Approval;
  coupon?: { CcpCode: string };
  application?: { ID: number; BTANr: string };
  /** As which kind of goods the statistics count it. */
  countedAs?: 'A' | 'H';
  fate?: Fate;
  /** What its booker has read last of what became of it. */
  told?: Fate['status'];
  /** Still to be done once it stands. */
  steps: Step[];
}

/** What nobody could go on without: another version of the app may have stored something else. */
const readable = listOrNone(
  whole<OrderRecord>(
    record({
      ID: text,
      BookerID: text,
      sign: record({
        category: number,
        booked: listOf(record({ name: text, days: listOf(text), place: text })),
        travellers: listOf(text),
      }),
      before: listOf(text),
      others: listOf(text),
      steps: listOf(oneOf('count', 'coupon', 'application', 'approvers')),
      approval: whole<Approval>(record({})),
    }),
  ),
);

/**
 * Of all who book on this device, as every tab has left them. Nobody else shall read who travels where. What
 * cannot be read holds up no order.
 */
export async function orderRecords(): Promise<OrderRecord[]> {
  try {
    const stored = await storage.load<string>({ ...SENT_ORDERS, anew: true });
    return readable(parseJson(UtilFunc.Decrypt(stored)));
  } catch {
    return [];
  }
}

/** One change at a time, in whichever tab. Answers all records as they are then. */
export const changeOrderRecords = (change: (records: OrderRecord[]) => OrderRecord[]) =>
  inTabTurn(SENT_ORDERS.key, async () => {
    const records = change(await orderRecords());
    if (records.length) {
      const data = UtilFunc.Encrypt(JSON.stringify(records));
      await storage.save({ ...SENT_ORDERS, data, expires: null });
    } else await storage.remove(SENT_ORDERS);
    return records;
  });
