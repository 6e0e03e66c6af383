import type { BookedOrder } from './bookedOrder';
import { changeTickets } from './change';
import type { DemoProduct } from './demoTravellers';
import { refundTickets, worthOf } from './refund';
import { moveOn, ownPart } from './progress';
import { OrderState } from './states';
import { product } from './submittedOrder';
import { changeTrain } from './trainChange';

/** With tickets of one of its products exchanged for others, which is paid. */
export function withChange(
  order: BookedOrder,
  place: number,
  wanted: DemoProduct,
  state: OrderState = OrderState.changed,
) {
  const { PSOShortNr, TrainDetails } = order.ProductSalesOrders[place]!;
  const tickets = product(wanted, '');
  const change = TrainDetails
    ? changeTrain({ order, PSOShortNr, wanted: tickets, willFail: false })
    : changeTickets(order, PSOShortNr, [tickets]);
  if (order.PaidAmount) order.PaidAmount = ownPart(order);
  moveOn(order, change, state);
  return order;
}

/** With the ticket that one of the travellers has for a product given back. */
export function withRefund(order: BookedOrder, place: number, traveller: number) {
  const original = order.ProductSalesOrders[place]!;
  const ticket = original.PSOPassengers[traveller]!;
  ticket.namedRefund = worthOf(order, original, ticket);
  const amounts = new Map([[ticket.TicketNr, ticket.namedRefund]]);
  moveOn(order, refundTickets(order, original.PSOShortNr, amounts), OrderState.refunded);
  return order;
}
