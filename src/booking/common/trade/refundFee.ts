import { OrderState } from '../codes';
import { totalYuan } from '../money';
import { isFrom, type MergedOrder, type MergedPassenger } from './mergedTrade';
import { ticketPrice } from './paidTickets';

/** The ticket that somebody gives back, as it was bought. */
function boughtTicket(orders: readonly MergedOrder[], refunded: MergedPassenger) {
  const tickets = orders.flatMap(({ Passengers }) => Passengers);
  return tickets.find((one) => isFrom(refunded.ownOrder, one)) ?? refunded;
}

/** What is kept of the price of the tickets that were given back; the refund's amount is below 0. */
export function refundFee(
  orders: readonly MergedOrder[],
  { Passengers, TotalAmount }: MergedOrder,
) {
  const refunded = Passengers.filter(
    ({ ownOrder }) => ownOrder.StatusID !== OrderState.refundFailed,
  );
  return totalYuan([...refunded.map((one) => ticketPrice(boughtTicket(orders, one))), TotalAmount]);
}
