import { SENT_ORDERS, storage } from '@/globals';
import { parseJson } from '@/net/json';
import type { PlacedOrder } from '@/net/services/OrderInfo';
import { listOrNone, record, text, whole } from '@/net/shapes';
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
  pressedAt: number;
  /** When its own request went out: before that there is nothing to be found. */
  sentAt?: number;
  approval: Approval;
  coupon?: { CcpCode: string };
  application?: { ID: number; BTANr: string };
  /** As which kind of goods the statistics count it. */
  countedAs?: 'A' | 'H';
  fate?: Fate;
  /** Its booker has read what became of it. */
  isTold?: boolean;
  /** Still to be done once it stands. */
  steps: Step[];
}

const readable = listOrNone(whole<OrderRecord>(record({ ID: text, BookerID: text })));

/** Of all who book on this device, as every tab has left them. Nobody else shall read who travels where. */
export async function orderRecords(): Promise<OrderRecord[]> {
  const stored = await storage.load<string>({ ...SENT_ORDERS, anew: true }).catch(() => undefined);
  return typeof stored === 'string' ? readable(parseJson(UtilFunc.Decrypt(stored))) : [];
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
