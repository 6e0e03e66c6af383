import type { BookedOrder } from './bookedOrder';
import { ownPart } from './progress';
import { OrderState, PAYABLE, stateName } from './states';

/** Where a change or refund has failed, the tickets are as good as before. */
const DONE: OrderState[] = [
  OrderState.issued,
  OrderState.changed,
  OrderState.refunded,
  OrderState.finished,
  OrderState.changeFailed,
  OrderState.refundFailed,
];
/** States in which nothing has been issued, so that an order can still be closed. */
const OPEN: OrderState[] = [
  OrderState.submitted,
  OrderState.awaitingApproval,
  ...PAYABLE,
  OrderState.reservationFailed,
];
const DROPPED: OrderState[] = [OrderState.refused, OrderState.cancelled];

/** Where an order as a whole stands: where the first of its products is that is not done. */
const stateOf = ({ ProductSalesOrders }: BookedOrder) =>
  ProductSalesOrders.find(({ CustomerDocStatusID }) => !DONE.includes(CustomerDocStatusID))
    ?.CustomerDocStatusID ?? OrderState.finished;

/** Nothing will come of it: it was refused or cancelled. */
export const isDropped = (order: BookedOrder) => DROPPED.includes(stateOf(order));

/** Whether anything may still come of it: not once all of it was lost, refused or cancelled. */
export const stands = ({ ProductSalesOrders }: BookedOrder) =>
  ProductSalesOrders.some(
    ({ CustomerDocStatusID: state }) =>
      state !== OrderState.reservationFailed && !DROPPED.includes(state),
  );

/** Sums of halves and twentieths come out with more digits than anybody can pay. */
const toCents = (amount: number) => Math.round(amount * 100) / 100;

/** What every form of an order tells of its state and its money. */
export function summaryOf(order: BookedOrder) {
  const { PaidAmount, ProductSalesOrders } = order;
  const StatusID = stateOf(order);
  const dropped = isDropped(order);
  // Companies pay once an order is approved and booked, also while a change of it waits for its money.
  const isOpen = dropped || OPEN.includes(ProductSalesOrders[0]!.CustomerDocStatusID);
  const byCompany = isOpen ? 0 : order.TotalAmount - ownPart(order);
  const received = PaidAmount + byCompany;
  const refunds = ProductSalesOrders.filter(({ PSOTypeID }) => PSOTypeID === 4);
  const returned = refunds.reduce((total, refund) => total + refund.TotalAmount, 0);
  return {
    StatusID,
    StatusName: stateName(StatusID),
    // Both are told less what goes back, which is below 0.
    TotalAmount: toCents(order.TotalAmount + returned),
    ReceivedAmount: toCents(received + returned),
    BalanceAmount:
      dropped || StatusID === OrderState.reservationFailed
        ? 0
        : toCents(order.TotalAmount - received),
    IsPayable: PAYABLE.includes(StatusID),
    IsAllowClose:
      PaidAmount === 0 &&
      !order.paidAt &&
      ProductSalesOrders.every(({ CustomerDocStatusID }) => OPEN.includes(CustomerDocStatusID)),
  };
}
