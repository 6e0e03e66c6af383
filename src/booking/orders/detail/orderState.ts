import { isFlight, OrderOrigin, OrderState, Product } from '@/booking/common/codes';
import { isFruitless, type MergedTrade } from '@/booking/common/trade/mergedTrade';
import { fateOf } from '@/booking/common/trade/ticketStates';

/** All flight and train tickets were given back, and no hotel waits for anybody. */
function isGivenBack({ Orders }: MergedTrade) {
  const tickets = Orders.filter(
    ({ OrderType, BusinessTypeID }) =>
      (isFlight(OrderType) || OrderType === Product.train) && BusinessTypeID !== OrderOrigin.refund,
  ).flatMap(({ Passengers }) => Passengers);
  const isLeft = (one: MergedTrade['Orders'][number]) =>
    one.OrderType === Product.hotel && one.StatusID !== OrderState.refunded && !isFruitless(one);
  const hasNobody = tickets.every((one) => fateOf(Orders, one)?.hasLeft);
  return tickets.length > 0 && hasNobody && !Orders.some(isLeft);
}

/** How an order stands: as its first product, which says no more once its tickets are issued. */
export function stateOf(trade: MergedTrade) {
  const state = trade.Orders[0]?.StatusID;
  if (state !== OrderState.issued) return state;
  if (trade.IsPayable) return OrderState.awaitingPayment;
  return isGivenBack(trade) ? OrderState.refunded : state;
}
