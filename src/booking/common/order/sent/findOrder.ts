import { answerOf } from '@/net/answers';
import { OrderInfo, type PlacedOrder } from '@/net/services/OrderInfo';
import type { Trade } from '@/net/services/Trade';
import { orderUnder } from '../applicationState';
import { isOrderOf, mayBe, type OrderSign } from './orderSign';

const PAGE_SIZE = 10;

/** What has to be known of an order that went out, to find out whether it was placed. */
export interface Wanted {
  BookerID: string;
  sign: OrderSign;
  /** The latest orders of its booker before it went out. */
  before: readonly string[];
  /** Those that other forms have placed since. */
  others: readonly string[];
  application?: { BTANr: string };
}

const listPage = async (UserCode: string, PageNo: number) =>
  (await answerOf(() => OrderInfo.getBizSimTrades({ UserCode, PageNo, PageSize: PAGE_SIZE })))
    .Result.Trades;

const readOrder = async (BookerID: string, TradeID: string) =>
  (await answerOf(() => OrderInfo.getSimTrade({ TradeID, BookerID }))).Result.Trade;

const placedOrder = ({ TradeID, InnerID }: Trade): PlacedOrder => ({
  SOShortNr: TradeID,
  ID: InnerID.ID,
});

/** To be asked before an order goes out. While nobody can tell, none may. */
export const latestOrders = async (BookerID: string) =>
  (await listPage(BookerID, 0)).map(({ TradeID }) => TradeID);

/**
 * The order that came of a request whose answer was lost, known by what it is. Fails when nobody can tell.
 */
export async function findOrder(wanted: Wanted): Promise<PlacedOrder | undefined> {
  const { BookerID, sign, before, others, application } = wanted;
  if (application) {
    const number = await orderUnder(application.BTANr);
    if (!number || before.includes(number)) return undefined;
    return placedOrder(await readOrder(BookerID, number));
  }
  for (let pageNo = 0; ; pageNo++) {
    const trades = await listPage(BookerID, pageNo);
    const end = trades.findIndex(({ TradeID }) => before.includes(TradeID));
    const fresh = end < 0 ? trades : trades.slice(0, end);
    for (const one of fresh) {
      if (others.includes(one.TradeID) || !mayBe(sign, one)) continue;
      const order = await readOrder(BookerID, one.TradeID);
      if (isOrderOf(sign, order)) return placedOrder(order);
    }
    if (end >= 0 || trades.length < PAGE_SIZE) return undefined;
  }
}
