import { OrderState, PaymentMethod, Product } from '@/booking/common/codes';
import { changePassengers } from '@/booking/common/trade/changePassengers';
import type { MergedTrade } from '@/booking/common/trade/mergedTrade';
import { mayChange, mayGiveBack } from '@/booking/common/trade/refundChange';
import type { Trade } from '@/net/services/Trade';
import { tripPassengerInfo } from './flightTrips';

/** States in which nothing is paid or issued yet: so far an order can be cancelled. */
const OPEN: readonly (number | undefined)[] = [
  OrderState.submitted,
  OrderState.awaitingApproval,
  OrderState.approved,
  OrderState.reservationFailed,
  OrderState.awaitingReservation,
  OrderState.waitingList,
  OrderState.reserved,
];

/** Whoever opens it pays himself, and can do so now. */
export const isPay = ({
  IsPayable,
  PaymentMethodID,
}: Partial<Pick<Trade, 'IsPayable' | 'PaymentMethodID'>>) =>
  !!IsPayable && PaymentMethodID === PaymentMethod.personal;

/** The train tickets of an order, one for each traveller. */
export const trainTickets = ({ Orders }: MergedTrade) =>
  changePassengers(Orders.filter(({ OrderType }) => OrderType === Product.train));

/** Which tickets there are to change and to give back. */
function ticketsOf(trade: MergedTrade) {
  const product = trade.Orders[0]?.OrderType;
  if (product === Product.train) {
    const tickets = trainTickets(trade);
    return { change: tickets.some(mayChange), refund: tickets.some(mayGiveBack) };
  }
  const { outbound, onward } = tripPassengerInfo(trade);
  const hasTrips = product === Product.domesticFlight && outbound.length + onward.length > 0;
  return { change: hasTrips, refund: hasTrips };
}

interface Viewer {
  isBooker: boolean;
  /** He was asked to approve it. */
  isApprover: boolean;
  hasDecided: boolean;
}

/** What somebody can do with an order. */
export function offeredTo({ isBooker, isApprover, hasDecided }: Viewer, trade: MergedTrade) {
  const state = trade.Orders[0]?.StatusID;
  const isOpen = OPEN.includes(state) || isPay(trade);
  return {
    pay: !isApprover && isPay(trade),
    // Where the server says no it knows better.
    cancel: !isApprover && isBooker && isOpen && trade.IsAllowClose !== false,
    decide: isApprover && !hasDecided && state !== OrderState.cancelled,
    ...(isBooker ? ticketsOf(trade) : { change: false, refund: false }),
  };
}
