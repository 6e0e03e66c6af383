import { OrderOrigin, TicketState } from '@/booking/common/codes';
import { bookingSettings } from '@/booking/common/settings';
import { followUps } from '@/booking/common/trade/followUps';
import { personKey, type MergedPassenger } from '@/booking/common/trade/mergedTrade';
import type { FlightRefundChangeStore } from '@/booking/common/trade/refundChange';
import { joined, sure } from '@/components/load/Change';
import { locale } from '@/i18n/locale';
import { answerOf, done, whyOf } from '@/net/answers';
import { OrderInfo } from '@/net/services/OrderInfo';
import type { Trade, TradeOrder } from '@/net/services/Trade';
import { createRefundNote } from './requests';

/** How it ended for the tickets of one order. */
export interface RefundEnd {
  tickets: readonly MergedPassenger[];
  /** Why they are not given back. */
  error?: unknown;
}

export const hasFailed = ({ error }: RefundEnd) => error !== undefined;

/** The order tells, whoever has given them back. */
function isGivenBack(ticket: MergedPassenger, orders: readonly TradeOrder[]) {
  const own = orders.find(({ OrderID }) => OrderID === ticket.OrderID);
  const now = own?.Passengers.find((one) => personKey(one) === personKey(ticket));
  return (
    now?.StatusID === TicketState.refunded ||
    followUps(ticket, orders).some(({ BusinessTypeID }) => BusinessTypeID === OrderOrigin.refund)
  );
}

const refundNote = (
  { TradeID }: Trade,
  { airlineRefunds }: FlightRefundChangeStore,
  tickets: readonly MergedPassenger[],
) => ({
  RefundAmounts: tickets.map((one) => ({
    PassengerTypeCode: one.Type,
    TicketTotalAmount: Number(airlineRefunds.get(one)),
    OrderID: one.OrderID,
  })),
  TicketNrs: tickets.map(({ TicketNr }) => TicketNr).join(),
  TradeID,
  OrderID: tickets[0]!.OrderID,
  TransferOrderFormulaID: tickets[0]!.TransferOrderFormulaID,
  TransferOrderFormulaNr: tickets[0]!.TransferOrderFormulaNr,
  ...bookingSettings.flightRefundFlow,
  CheckCustomerDocStatus: '13',
});

/**
 * Gives back the tickets that are picked, with a refund note for each of the orders that they were booked
 * with. What an earlier attempt has given back, although its answer got lost, is not given back again.
 */
export async function giveBack(store: FlightRefundChangeStore): Promise<RefundEnd[]> {
  const { Trade } = store.orderDetail;
  const { TradeID, BookerID } = Trade;
  const ordersNow = async () =>
    (await answerOf(() => OrderInfo.getSimTrade({ TradeID, BookerID }))).Result.Trade.Orders;

  const giveBackOne = (tickets: readonly MergedPassenger[]) => {
    const request = refundNote(Trade, store, tickets);
    const find = async () => {
      const orders = await ordersNow();
      return tickets.every((one) => isGivenBack(one, orders)) ? {} : undefined;
    };
    const send = async () =>
      (await find()) ?? (await sure<object>(() => createRefundNote(request), find));
    return joined(`refund ${request.TicketNrs}`, send);
  };

  const { picked } = store;
  const orders = [...new Set(picked.map(({ OrderID }) => OrderID))];
  return Promise.all(
    orders.map(async (order) => {
      const tickets = picked.filter(({ OrderID }) => OrderID === order);
      try {
        await done(() => giveBackOne(tickets));
        return { tickets };
      } catch (error) {
        return { tickets, error };
      }
    }),
  );
}

/** All of it in one message: only where the orders ended apart does it name their travellers. */
export function messageOf(ends: readonly RefundEnd[]) {
  const texts = ends.map((end) => (hasFailed(end) ? whyOf(end.error) : locale.change_returnRemind));
  if (new Set(texts).size === 1) return texts[0]!;
  return ends
    .map(({ tickets }, place) => `${tickets.map(({ Name }) => Name).join('、')}：${texts[place]}`)
    .join('\n');
}
