import { newId } from '../ids';
import type { ProductOrder, BookedOrder } from './bookedOrder';

/** The states that orders take here, as the servers name them. */
const names = {
  1: '订单提交成功',
  2: '待审批',
  3: '待付款',
  7: '审批拒绝',
  11: '已出票',
  14: '已取消',
  17: '改签中',
  18: '改签完成',
  19: '退款中',
  20: '退款完成',
  26: '出票中',
  29: '已完成',
};
export type OrderState = keyof typeof names;
export const stateName = (state: OrderState) => names[state];

export function setState(product: ProductOrder, state: OrderState, at = Date.now()) {
  product.CustomerDocStatusID = state;
  product.CustomerDocStatusCName = names[state];
  product.changedAt = at;
  if (state !== 11 && state !== 18) return;
  for (const passenger of product.PSOPassengers) {
    passenger.TicketNr = product.ProductCategoryID === 3 ? `E${newId()}01` : `999-2${newId()}001`;
    passenger.StatusID = 22;
  }
}

/** Whether the traveller pays himself; 8 and 9 settle through his company. */
const isPersonal = ({ ProductSalesOrders: [first] }: BookedOrder) =>
  first?.PaymentMethodID === 1 && first.SettlementTypeID !== 8 && first.SettlementTypeID !== 9;

/** Where an order goes once it is booked and approved: to its payment, or to its tickets. */
export const afterBooking = (order: BookedOrder): OrderState => (isPersonal(order) ? 3 : 26);

/** What a product is when all is done: a ticket is issued, anything else is confirmed. */
export const issuedState = ({ ProductCategoryID }: ProductOrder) =>
  [3, 8, 9].includes(ProductCategoryID) ? 11 : 29;

/** Where a product goes by itself, and after how many seconds: booking and ticketing take a while. */
function next(order: BookedOrder, product: ProductOrder) {
  const steps: Record<number, [seconds: number, state: OrderState]> = {
    1: [5, afterBooking(order)],
    26: [30, issuedState(product)],
    17: [30, 18],
  };
  return steps[product.CustomerDocStatusID];
}

/** Brings orders to where they are by now. */
export function upToDate(orders: BookedOrder[]) {
  for (const order of orders) {
    for (const product of order.ProductSalesOrders) {
      for (let step = next(order, product); step; step = next(order, product)) {
        const at = product.changedAt + step[0] * 1000;
        if (at > Date.now()) break;
        setState(product, step[1], at);
      }
    }
  }
  return orders;
}
