import type { Trade, TradeOrder, TradePassenger } from '@/net/services/Trade';
import { isFlight, OrderState, Product, TicketState } from '../codes';

/** A traveller of several orders that became one: he keeps what his ticket is changed or refunded by. */
export interface MergedPassenger
  extends
    TradePassenger,
    Pick<TradeOrder, 'OrderID' | 'InnerID' | 'TransferOrderFormulaID' | 'TransferOrderFormulaNr'> {
  Index: number;
  /** The one that he was booked with, as the server has it. */
  ownOrder: TradeOrder;
}

export interface MergedOrder extends TradeOrder {
  Passengers: MergedPassenger[];
  /** What became one here, as the server has it. */
  parts: TradeOrder[];
}

/** A trade as people see it: the same flights or train are one order, with all who take it. */
export interface MergedTrade extends Trade {
  Orders: MergedOrder[];
}

/** The same for one person in all orders, whatever his name is spelt like. */
export const personKey = ({ CertNr, ID, Name }: TradePassenger) => CertNr || ID || Name;

/** Changes and refunds have the number of the order that they come from, a point, and 1, 2, … */
export const isDerived = ({ OrderID }: Pick<TradeOrder, 'OrderID'>) => OrderID.includes('.');

const FRUITLESS: readonly number[] = [
  OrderState.refused,
  OrderState.cancelled,
  OrderState.reservationFailed,
  OrderState.changeFailed,
  OrderState.refundFailed,
];

/** What was asked for in such an order has not happened. */
export const isFruitless = ({ StatusID }: Pick<TradeOrder, 'StatusID'>) =>
  FRUITLESS.includes(StatusID);

/** The number of the order that a ticket was first booked with. */
export const firstNumber = (OrderID: string) => OrderID.split('.')[0]!;

/** Whether an order was asked for in place of a ticket; several may have been tried for. */
export const isFrom = (
  { OrderID, Passengers }: Pick<TradeOrder, 'OrderID' | 'Passengers'>,
  ticket: MergedPassenger,
) =>
  isDerived({ OrderID }) &&
  OrderID.slice(0, OrderID.lastIndexOf('.')) === ticket.OrderID &&
  Passengers.some((one) => personKey(one) === personKey(ticket));

/** The flights or trains of an order with their times. Others have none. */
function vehiclesOf({ OrderType, Ticket, EurailP2P }: TradeOrder) {
  if (isFlight(OrderType))
    return (Ticket?.Segments ?? [])
      .flatMap(({ Flights }) => Flights)
      .map((one) => one.MarketingAirline.Code + one.FlightNumber + one.DepartureTime);
  if (OrderType !== Product.train) return [];
  return (EurailP2P?.Segments ?? [])
    .flatMap(({ Trains }) => Trains)
    .map((one) => one.TrainNumber + one.DepartureTime);
}

/** Orders that belong together: they have the same vehicles, and came about in the same way. */
function groupsOf(orders: readonly TradeOrder[]) {
  const groups = new Map<unknown, TradeOrder[]>();
  for (const order of orders) {
    const vehicles = vehiclesOf(order);
    const key = vehicles.length ? [order.BusinessTypeID, ...vehicles].join('|') : order;
    groups.set(key, [...(groups.get(key) ?? []), order]);
  }
  return [...groups.values()];
}

/** What somebody's ticket counts beside others of his for the same flights. */
function weightOf({ StatusID, ownOrder }: MergedPassenger) {
  if (isFruitless(ownOrder)) return 0;
  return StatusID === TicketState.valid ? 2 : 1;
}

/** Each person once, with the newest ticket that can still be used, or else that came to something. */
function travellersOf(parts: readonly TradeOrder[], everybody: readonly unknown[]) {
  const travellers = new Map<unknown, MergedPassenger>();
  for (const ownOrder of parts) {
    const { OrderID, InnerID, TransferOrderFormulaID, TransferOrderFormulaNr } = ownOrder;
    const own = { OrderID, InnerID, TransferOrderFormulaID, TransferOrderFormulaNr, ownOrder };
    for (const one of ownOrder.Passengers) {
      const key = personKey(one);
      const ticket = { ...one, Index: one.Index ?? everybody.indexOf(key), ...own };
      const other = travellers.get(key);
      if (!other || weightOf(ticket) >= weightOf(other)) travellers.set(key, ticket);
    }
  }
  return [...travellers.values()];
}

/** Changes and refunds come last; otherwise the orders keep the server's order. */
export function mergeTrade(trade: Trade): MergedTrade {
  const people = trade.Orders.flatMap(({ Passengers }) => Passengers).map(personKey);
  const everybody = [...new Set(people)];
  const orders = groupsOf(trade.Orders).map((parts) => ({
    ...parts[0]!,
    StatusName: [...new Set(parts.map(({ StatusName }) => StatusName))].join('、'),
    TotalAmount: parts.reduce((total, { TotalAmount }) => total + TotalAmount, 0),
    Passengers: travellersOf(parts, everybody),
    parts,
  }));
  const booked = orders.filter((one) => !isDerived(one));
  return { ...trade, Orders: [...booked, ...orders.filter(isDerived)] };
}
