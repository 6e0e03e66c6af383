import { newId } from '../ids';
import { seatsOf } from '../trains/seating';
import type { ProductOrder, BookedOrder } from './bookedOrder';
import { moveInsurance } from './insured';
import { OrderState, PAYABLE, stateName } from './states';
import { Ticket } from './ticket';

export function setState(product: ProductOrder, state: OrderState, at = Date.now()) {
  product.CustomerDocStatusID = state;
  product.CustomerDocStatusCName = stateName(state);
  product.changedAt = at;
  if (state !== OrderState.issued && state !== OrderState.changed) return;
  const seats = seatsOf(product);
  for (const [place, passenger] of product.PSOPassengers.entries()) {
    passenger.TicketNr = product.ProductCategoryID === 3 ? `E${newId()}01` : `999-2${newId()}001`;
    passenger.Seat = seats[place];
    passenger.StatusID = Ticket.holds;
  }
}

/** What becomes of a ticket with the change or refund that takes its place. */
const replaced: Partial<Record<OrderState, number>> = {
  [OrderState.changing]: Ticket.changing,
  [OrderState.changed]: Ticket.changed,
  [OrderState.refunding]: Ticket.refunding,
  [OrderState.refunded]: Ticket.refunded,
  [OrderState.changeFailed]: Ticket.holds,
  [OrderState.refundFailed]: Ticket.holds,
};

/** Of the product order that a change or refund comes from. */
export const originalNumber = ({ PSOShortNr }: ProductOrder) => /^(.+)\.\d+$/.exec(PSOShortNr)?.[1];

/** Of the one that was booked first, however often it was changed since. */
export const firstNumber = ({ PSOShortNr }: ProductOrder) => PSOShortNr.split('.')[0];

/** Gives something back that a change has cost, or would have. */
function giveBack(order: BookedOrder, change: ProductOrder, amount: number) {
  change.payBack?.(amount);
  change.TotalAmount -= amount;
  order.TotalAmount -= amount;
  order.PaidAmount = Math.min(order.PaidAmount, ownPart(order));
}

/** Leads a change or refund on, and with it the tickets that it takes the place of. */
export function moveOn(
  order: BookedOrder,
  product: ProductOrder,
  state: OrderState,
  at = Date.now(),
) {
  setState(product, state, at);
  if (state === OrderState.reservationFailed) order.onNoSeats?.();
  const status = replaced[state];
  const number = originalNumber(product);
  const origin = order.ProductSalesOrders.find((one) => one.PSOShortNr === number);
  if (!origin || status === undefined) return;
  const travellers = product.PSOPassengers.map(({ PassengerIndex }) => PassengerIndex);
  for (const ticket of origin.PSOPassengers)
    if (travellers.includes(ticket.PassengerIndex)) ticket.StatusID = status;
  if (state === OrderState.refunding || state === OrderState.refunded)
    for (const ticket of product.PSOPassengers) ticket.StatusID = status;
  if (state === OrderState.changed || state === OrderState.refunded) moveInsurance(order);
  if (state === OrderState.refunded) product.payBack?.(-product.TotalAmount);
  if (state === OrderState.changed) giveBack(order, product, product.returned ?? 0);
  // What has failed costs nothing, and brings nothing back.
  if (state === OrderState.changeFailed) giveBack(order, product, product.TotalAmount);
  if (state === OrderState.refundFailed) product.TotalAmount = 0;
}

/** Whether the traveller pays himself; 8 and 9 settle through his company. */
const isPersonal = ({ PaymentMethodID, SettlementTypeID }: ProductOrder) =>
  PaymentMethodID === 1 && SettlementTypeID !== 8 && SettlementTypeID !== 9;

/** What the booker pays himself: all of an order or nothing, but for changes with another way to pay. */
export function ownPart({ TotalAmount, ProductSalesOrders: products }: BookedOrder) {
  const isOwn = isPersonal(products[0]!);
  const others = products.filter((one) => one.PSOTypeID === 2 && isPersonal(one) !== isOwn);
  const amount = others.reduce((total, one) => total + one.TotalAmount, 0);
  return isOwn ? TotalAmount - amount : amount;
}

/** Where an order goes once it is booked and approved: to its payment, or to its tickets. */
export const afterBooking = ({ ProductSalesOrders: [first] }: BookedOrder): OrderState =>
  isPersonal(first!) ? OrderState.awaitingPayment : OrderState.issuing;

/** What a product is when all is done: a ticket is issued, anything else is confirmed. */
export const issuedState = ({ ProductCategoryID }: ProductOrder) =>
  [3, 8, 9].includes(ProductCategoryID) ? OrderState.issued : OrderState.finished;

const isUnpaid = (order: BookedOrder, product: ProductOrder) =>
  isPersonal(product) && order.PaidAmount < ownPart(order);

/** What has been paid, at last: the tickets follow. */
function receive(order: BookedOrder, at: number) {
  order.PaidAmount = ownPart(order);
  order.paidAt = undefined;
  for (const product of order.ProductSalesOrders)
    if (PAYABLE.includes(product.CustomerDocStatusID)) {
      const state = product.PSOTypeID === 2 ? OrderState.changing : OrderState.issuing;
      moveOn(order, product, state, at);
    }
}

/** It can be tried again. */
export function failPayment({ ProductSalesOrders }: BookedOrder) {
  for (const product of ProductSalesOrders)
    if (product.CustomerDocStatusID === OrderState.awaitingPayment)
      setState(product, OrderState.paymentFailed);
}

/** Takes what an order still owes: at once, or when it arrives so many seconds later. */
export function takePayment(order: BookedOrder, seconds: number) {
  if (!seconds) return receive(order, Date.now());
  order.paidAt = Date.now() + seconds * 1000;
}

type Step = readonly [seconds: number, state: OrderState];

/** Where a product goes by itself, and after how many seconds: booking and ticketing take a while. */
function next(order: BookedOrder, product: ProductOrder) {
  const { willFail, PSOTypeID, CustomerDocStatusID } = product;
  const hasNoSeats = order.ProductSalesOrders.some((one) => one.willFail);
  // Nobody holds the seats of a change for longer.
  const unpaid: Step | false = PSOTypeID === 2 && [1800, OrderState.changeFailed];
  const steps: Partial<Record<OrderState, Step | false>> = {
    [OrderState.submitted]: [5, hasNoSeats ? OrderState.reservationFailed : afterBooking(order)],
    [OrderState.issuing]: [30, issuedState(product)],
    [OrderState.changing]: isUnpaid(order, product)
      ? [5, OrderState.awaitingPayment]
      : [30, willFail ? OrderState.changeFailed : OrderState.changed],
    [OrderState.refunding]: [20, willFail ? OrderState.refundFailed : OrderState.refunded],
    [OrderState.awaitingPayment]: unpaid,
    [OrderState.paymentFailed]: unpaid,
  };
  return steps[CustomerDocStatusID];
}

/** Brings orders to where they are by now. */
export function upToDate(orders: BookedOrder[]) {
  for (const order of orders) {
    if (order.paidAt && order.paidAt <= Date.now()) receive(order, order.paidAt);
    for (const product of order.ProductSalesOrders) {
      for (let step = next(order, product); step; step = next(order, product)) {
        const at = product.changedAt + step[0] * 1000;
        if (at > Date.now()) break;
        moveOn(order, product, step[1], at);
      }
    }
  }
  return orders;
}
