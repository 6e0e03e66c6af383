import type { BookedOrder } from './bookedOrder';
import { stateName, type OrderState } from './states';

const DONE = [11, 18, 20, 29];
const FINISHED = 29;
/** States in which nothing has been issued, so that an order can still be closed. */
const OPEN = [1, 2, 3];
const REFUSED_OR_CANCELLED = [7, 14];

/** Where an order as a whole stands: where the first of its products is that is not done. */
const stateOf = ({ ProductSalesOrders }: BookedOrder) =>
  (ProductSalesOrders.find(({ CustomerDocStatusID }) => !DONE.includes(CustomerDocStatusID))
    ?.CustomerDocStatusID ?? FINISHED) as OrderState;

/** What every form of an order tells of its state and its money. */
export function summaryOf(order: BookedOrder) {
  const { TotalAmount, PaidAmount, ProductSalesOrders } = order;
  const StatusID = stateOf(order);
  const isDropped = REFUSED_OR_CANCELLED.includes(StatusID);
  const ReceivedAmount = isDropped || OPEN.includes(StatusID) ? PaidAmount : TotalAmount;
  return {
    StatusID,
    StatusName: stateName(StatusID),
    TotalAmount,
    ReceivedAmount,
    BalanceAmount: isDropped ? 0 : TotalAmount - ReceivedAmount,
    IsPayable: StatusID === 3,
    IsAllowClose:
      PaidAmount === 0 &&
      ProductSalesOrders.every(({ CustomerDocStatusID }) => OPEN.includes(CustomerDocStatusID)),
  };
}
