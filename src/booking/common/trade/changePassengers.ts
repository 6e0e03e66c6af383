import { locale } from '@/i18n/locale';
import { isFlight, OrderOrigin, OrderState, Product, TicketState } from '../codes';
import {
  firstNumber,
  isDerived,
  isFruitless,
  personKey,
  type MergedOrder,
  type MergedPassenger,
} from './mergedTrade';

/** One traveller with all his tickets, and what is becoming of them. */
export interface ChangePassenger extends MergedPassenger {
  /** The number of his order at the vendor of its trains. */
  MiddleVendorOrderID: string;
  /** A line for each ticket. */
  OrderNumArr: { Info: string }[];
  IsChange: boolean;
  ChangeSuccess: boolean;
  IsReturn: boolean;
  ReturnSuccess: boolean;
  ChangeFail: boolean;
  ReturnFail: boolean;
}

/** "原票号:784-2134567801  (广州-上海)" */
function ticketLine({ ownOrder, TicketNr }: MergedPassenger) {
  const { OrderType, BusinessTypeID, StatusID, Intro } = ownOrder;
  const hasTicket = isFlight(OrderType) || OrderType === Product.train;
  if (!hasTicket || !TicketNr || StatusID === OrderState.cancelled) return [];
  if (BusinessTypeID === OrderOrigin.refund) return [];
  const isChange = BusinessTypeID === OrderOrigin.change;
  const caption = isChange ? locale.order_changedTicket : locale.order_bookedTicket;
  return [{ Info: `${caption}:${TicketNr}  (${Intro})` }];
}

const marks: Partial<Record<number, keyof ChangePassenger>> = {
  [OrderState.changing]: 'IsChange',
  [OrderState.changed]: 'ChangeSuccess',
  [OrderState.refunding]: 'IsReturn',
  [OrderState.refunded]: 'ReturnSuccess',
  [OrderState.changeFailed]: 'ChangeFail',
  [OrderState.refundFailed]: 'ReturnFail',
};

/** An order as first booked tells only of those tickets in it that were given back. */
function markOf({ ownOrder, StatusID }: MergedPassenger) {
  const mark = marks[ownOrder.StatusID];
  const isHis = isDerived(ownOrder) || StatusID === TicketState.refunded;
  return mark && isHis ? { [mark]: true } : {};
}

const rowOf = (passenger: MergedPassenger): ChangePassenger => ({
  ...passenger,
  MiddleVendorOrderID: passenger.ownOrder.EurailP2P?.MiddleVendorOrderID ?? '',
  OrderNumArr: ticketLine(passenger),
  IsChange: false,
  ChangeSuccess: false,
  IsReturn: false,
  ReturnSuccess: false,
  ChangeFail: false,
  ReturnFail: false,
  ...markOf(passenger),
});

/** Adds a further ticket of the same traveller. A change takes the place of what it came from. */
function withTicket(row: ChangePassenger, passenger: MergedPassenger): ChangePassenger {
  const lines = new Set([...row.OrderNumArr, ...ticketLine(passenger)].map(({ Info }) => Info));
  const OrderNumArr = [...lines].map((Info) => ({ Info }));
  if (firstNumber(passenger.OrderID) !== firstNumber(row.OrderID)) return { ...row, OrderNumArr };
  const { BusinessTypeID, EurailP2P } = passenger.ownOrder;
  const isChange = BusinessTypeID !== OrderOrigin.refund && !isFruitless(passenger.ownOrder);
  return {
    ...row,
    ...(isChange && {
      ...passenger,
      MiddleVendorOrderID: EurailP2P?.MiddleVendorOrderID ?? '',
    }),
    ...markOf(passenger),
    OrderNumArr,
  };
}

/**
 * The travellers of orders, each once, with the tickets of all these orders. Everything else in a row
 * is about the first of his tickets, or about the one that it was changed into.
 */
export function changePassengers(orders: readonly MergedOrder[]) {
  const rows = new Map<unknown, ChangePassenger>();
  for (const passenger of orders.flatMap(({ Passengers }) => Passengers)) {
    const key = personKey(passenger);
    const row = rows.get(key);
    rows.set(key, row ? withTicket(row, passenger) : rowOf(passenger));
  }
  return [...rows.values()];
}
