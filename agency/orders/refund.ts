import type { Data } from '../data';
import { refuse } from '../refusal';
import type { BookedOrder, ProductOrder } from './bookedOrder';
import { derive, findOriginal, heldTickets } from './derived';
import { feeOf, priceOf } from './fees';
import { firstNumber, upToDate } from './progress';
import { refusesRefunds } from './trouble';

type Ticket = ProductOrder['PSOPassengers'][number];

const REFUND = 4;

/** A ticket that somebody has in his hands, by its number. */
function findTicket(orders: BookedOrder[], TicketNr: string) {
  for (const order of upToDate(orders))
    for (const product of order.ProductSalesOrders) {
      const ticket = product.PSOPassengers.find((one) => one.TicketNr === TicketNr);
      if (ticket && product.PSOTypeID !== REFUND) return { order, product, ticket };
    }
  return refuse('没有找到这张客票');
}

const kindOf = ({ Passengers }: BookedOrder, { PassengerIndex }: Ticket) =>
  Passengers[PassengerIndex]!.PassengerTypeCode;

/** What a coupon has paid: of all the tickets that it was used for, it counts for the first one. */
function couponPart({ ProductSalesOrders }: BookedOrder, product: ProductOrder, ticket: Ticket) {
  const number = firstNumber(product);
  const booked = ProductSalesOrders.find(({ PSOShortNr }) => PSOShortNr === number);
  const isFirst = booked?.PSOPassengers[0]?.PassengerIndex === ticket.PassengerIndex;
  return (isFirst && booked.SalesOrderAdvanceCashCoupon?.CashCouponAmount) || 0;
}

/**
 * What goes back for a ticket by now: taxes always do, of the fare the rules keep their part. Nobody is given
 * money for a coupon.
 */
export function worthOf(order: BookedOrder, product: ProductOrder, ticket: Ticket) {
  const { fare, taxes } = priceOf(product, kindOf(order, ticket));
  const worth = fare - (feeOf(product, 'refund', fare) ?? fare) + taxes;
  return Math.max(0, worth - couponPart(order, product, ticket));
}

/** Tells what an airline gives back for a ticket. The refund has to name the same. */
export function nameRefund(orders: BookedOrder[], TicketNr: string, PassengerType: string) {
  const { order, product, ticket } = findTicket(orders, TicketNr);
  if (kindOf(order, ticket) !== PassengerType) refuse('旅客类型与客票不符');
  if (!heldTickets(product, (one) => one === ticket).length) refuse('该客票已改签或退票');
  if (ticket.hasCheckedIn) refuse('旅客已办理值机，无法计算退票费用');
  ticket.namedRefund = worthOf(order, product, ticket);
  return ticket.namedRefund;
}

/** Gives tickets of a product order back; for each of them what was named before. */
export function refundTickets(
  order: BookedOrder,
  PSOShortNr: string,
  amounts: ReadonlyMap<string, number>,
  data?: Data,
) {
  const original = findOriginal(order, PSOShortNr);
  const tickets = heldTickets(original, ({ TicketNr }) => amounts.has(TicketNr));
  if (!tickets.length || tickets.length !== amounts.size) refuse('所选旅客没有可以退的客票');
  if (tickets.some((one) => one.namedRefund !== amounts.get(one.TicketNr))) {
    refuse('退票金额与计算结果不符，请重新查询退票费用');
  }
  const refund = {
    ...original,
    PSOPassengers: tickets,
    TotalAmount: -tickets.reduce((total, { namedRefund = 0 }) => total + namedRefund, 0),
  };
  const willFail = refusesRefunds(original);
  return derive(order, original, refund, { PSOTypeID: REFUND, willFail }, data);
}
