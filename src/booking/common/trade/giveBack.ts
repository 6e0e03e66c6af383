import { joined, sure } from '@/components/load/Change';
import { locale } from '@/i18n/locale';
import { answerOf, changeOrFail, whyOf } from '@/net/answers';
import { OrderInfo } from '@/net/services/OrderInfo';
import type { Trade, TradeOrder } from '@/net/services/Trade';
import { OrderOrigin, TicketState } from '../codes';
import { followUps } from './followUps';
import { personKey, type MergedPassenger } from './mergedTrade';
import { messageOf } from './ticketEnds';

/** How it ended for the tickets of one order. */
export interface RefundEnd<Ticket = MergedPassenger> {
  tickets: readonly Ticket[];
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

/**
 * Gives tickets back, with a request for each of the orders that they were booked with. What an earlier
 * attempt has given back, although its answer got lost, is not given back again.
 */
export function giveBackTickets<Ticket extends MergedPassenger>(
  { TradeID, BookerID }: Trade,
  picked: readonly Ticket[],
  send: (tickets: readonly Ticket[]) => Promise<object | null>,
): Promise<RefundEnd<Ticket>[]> {
  const ordersNow = async () =>
    (await answerOf(() => OrderInfo.getSimTrade({ TradeID, BookerID }))).Result.Trade.Orders;

  const giveBackOne = (tickets: readonly Ticket[]) => {
    const find = async () => {
      const orders = await ordersNow();
      return tickets.every((one) => isGivenBack(one, orders)) ? {} : undefined;
    };
    const request = async () => (await find()) ?? (await sure<object>(() => send(tickets), find));
    // Not all tickets have a number of their own.
    const whose = tickets.map(personKey).join();
    return joined(`refund ${tickets[0]!.OrderID} ${whose}`, request);
  };

  const orders = [...new Set(picked.map(({ OrderID }) => OrderID))];
  return Promise.all(
    orders.map(async (order) => {
      const tickets = picked.filter(({ OrderID }) => OrderID === order);
      try {
        await changeOrFail(() => giveBackOne(tickets));
        return { tickets };
      } catch (error) {
        return { tickets, error };
      }
    }),
  );
}

/** Whose tickets go back, and why others don't. */
export const refundMessage = (ends: readonly RefundEnd[]) =>
  messageOf(
    ends.map((end) => ({
      tickets: end.tickets,
      text: hasFailed(end) ? whyOf(end.error) : locale.change_returnRemind,
    })),
  );
