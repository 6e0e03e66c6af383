import { newId } from '../ids';
import { seatsOf } from '../trains/seating';
import type { ProductOrder, BookedOrder } from './bookedOrder';
import { moveInsurance } from './insured';
import { Ticket } from './ticket';

/** The states that orders take here, as the servers name them. */
const names = {
  1: '订单提交成功',
  2: '待审批',
  3: '待付款',
  7: '审批拒绝',
  8: '支付失败',
  11: '已出票',
  14: '已取消',
  15: '订座失败',
  17: '改签中',
  18: '改签完成',
  19: '退款中',
  20: '退款完成',
  26: '出票中',
  29: '已完成',
  48: '改签失败',
  49: '退票失败',
};
export type OrderState = keyof typeof names;
export const stateName = (state: OrderState) => names[state];

export function setState(product: ProductOrder, state: OrderState, at = Date.now()) {
  product.CustomerDocStatusID = state;
  product.CustomerDocStatusCName = names[state];
  product.changedAt = at;
  if (state !== 11 && state !== 18) return;
  const seats = seatsOf(product);
  for (const [place, passenger] of product.PSOPassengers.entries()) {
    passenger.TicketNr = product.ProductCategoryID === 3 ? `E${newId()}01` : `999-2${newId()}001`;
    passenger.Seat = seats[place];
    passenger.StatusID = Ticket.holds;
  }
}

/** What becomes of a ticket with the change or refund that takes its place. */
const replaced: Partial<Record<OrderState, number>> = {
  17: Ticket.changing,
  18: Ticket.changed,
  19: Ticket.refunding,
  20: Ticket.refunded,
  48: Ticket.holds,
  49: Ticket.holds,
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
  if (state === 15) order.onNoSeats?.();
  const status = replaced[state];
  const number = originalNumber(product);
  const origin = order.ProductSalesOrders.find((one) => one.PSOShortNr === number);
  if (!origin || status === undefined) return;
  const travellers = product.PSOPassengers.map(({ PassengerIndex }) => PassengerIndex);
  for (const ticket of origin.PSOPassengers)
    if (travellers.includes(ticket.PassengerIndex)) ticket.StatusID = status;
  if (state === 19 || state === 20)
    for (const ticket of product.PSOPassengers) ticket.StatusID = status;
  if (state === 18 || state === 20) moveInsurance(order);
  if (state === 20) product.payBack?.(-product.TotalAmount);
  if (state === 18) giveBack(order, product, product.returned ?? 0);
  // What has failed costs nothing, and brings nothing back.
  if (state === 48) giveBack(order, product, product.TotalAmount);
  if (state === 49) product.TotalAmount = 0;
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
  isPersonal(first!) ? 3 : 26;

/** What a product is when all is done: a ticket is issued, anything else is confirmed. */
export const issuedState = ({ ProductCategoryID }: ProductOrder) =>
  [3, 8, 9].includes(ProductCategoryID) ? 11 : 29;

const isUnpaid = (order: BookedOrder, product: ProductOrder) =>
  isPersonal(product) && order.PaidAmount < ownPart(order);

/** What has been paid, at last: the tickets follow. */
function receive(order: BookedOrder, at: number) {
  order.PaidAmount = ownPart(order);
  order.paidAt = undefined;
  for (const product of order.ProductSalesOrders)
    if ([3, 8].includes(product.CustomerDocStatusID))
      moveOn(order, product, product.PSOTypeID === 2 ? 17 : 26, at);
}

/** It can be tried again. */
export function failPayment({ ProductSalesOrders }: BookedOrder) {
  for (const product of ProductSalesOrders)
    if (product.CustomerDocStatusID === 3) setState(product, 8);
}

/** Takes what an order still owes: at once, or when it arrives so many seconds later. */
export function takePayment(order: BookedOrder, seconds: number) {
  if (!seconds) return receive(order, Date.now());
  order.paidAt = Date.now() + seconds * 1000;
}

/** Where a product goes by itself, and after how many seconds: booking and ticketing take a while. */
function next(order: BookedOrder, product: ProductOrder) {
  const { willFail, PSOTypeID, CustomerDocStatusID } = product;
  const hasNoSeats = order.ProductSalesOrders.some((one) => one.willFail);
  const steps: Record<number, [seconds: number, state: OrderState] | false> = {
    1: [5, hasNoSeats ? 15 : afterBooking(order)],
    26: [30, issuedState(product)],
    17: isUnpaid(order, product) ? [5, 3] : [30, willFail ? 48 : 18],
    19: [20, willFail ? 49 : 20],
    // Nobody holds the seats of a change for longer.
    3: PSOTypeID === 2 && [1800, 48],
    8: PSOTypeID === 2 && [1800, 48],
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
