import type { Trade, TradeOrder, TradePassenger } from '@/net/services/Trade';

/** A traveller of several orders that became one: he keeps what his ticket is changed or refunded by. */
export interface MergedPassenger
  extends
    TradePassenger,
    Pick<TradeOrder, 'OrderID' | 'InnerID' | 'TransferOrderFormulaID' | 'TransferOrderFormulaNr'> {}

export interface MergedOrder extends TradeOrder {
  Passengers: MergedPassenger[];
}

/** A trade as people see it: the same flights or train are one order, with all who take it. */
export interface MergedTrade extends Trade {
  Orders: MergedOrder[];
}

const withOwnOrder = (order: TradeOrder): MergedOrder => {
  const { OrderID, InnerID, TransferOrderFormulaID, TransferOrderFormulaNr } = order;
  const own = { OrderID, InnerID, TransferOrderFormulaID, TransferOrderFormulaNr };
  return { ...order, Passengers: order.Passengers.map((one) => ({ ...one, ...own })) };
};

export const mergeTrade = (trade: Trade): MergedTrade => ({
  ...trade,
  Orders: trade.Orders.map(withOwnOrder),
});
