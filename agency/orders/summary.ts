import type { BookedOrder } from './bookedOrder';
import { ownPart, stateName, type OrderState } from './states';

/** Where a change or refund has failed, the tickets are as good as before. */
const DONE = [11, 18, 20, 29, 48, 49];
const FINISHED = 29;
/** States in which nothing has been issued, so that an order can still be closed. */
const OPEN = [1, 2, 3, 8, 15];
/** A payment that has failed can be tried again. */
const PAYABLE = [3, 8];
const REFUSED_OR_CANCELLED = [7, 14];
const NO_SEATS = 15;

/** Where an order as a whole stands: where the first of its products is that is not done. */
const stateOf = ({ ProductSalesOrders }: BookedOrder) =>
  (ProductSalesOrders.find(({ CustomerDocStatusID }) => !DONE.includes(CustomerDocStatusID))
    ?.CustomerDocStatusID ?? FINISHED) as OrderState;

/** Nothing will come of it: it was refused or cancelled. */
export const isDropped = (order: BookedOrder) => REFUSED_OR_CANCELLED.includes(stateOf(order));

/** Whether anything may still come of it: not once all of it was lost, refused or cancelled. */
export const stands = ({ ProductSalesOrders }: BookedOrder) =>
  ProductSalesOrders.some(
    ({ CustomerDocStatusID: state }) => state !== NO_SEATS && !REFUSED_OR_CANCELLED.includes(state),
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
    BalanceAmount: dropped || StatusID === NO_SEATS ? 0 : toCents(order.TotalAmount - received),
    IsPayable: PAYABLE.includes(StatusID),
    IsAllowClose:
      PaidAmount === 0 &&
      !order.paidAt &&
      ProductSalesOrders.every(({ CustomerDocStatusID }) => OPEN.includes(CustomerDocStatusID)),
  };
}
