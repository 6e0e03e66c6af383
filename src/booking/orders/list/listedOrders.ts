import { OrderState } from '@/booking/common/codes';
import type { ProductSalesOrder, SaleOrder } from '@/booking/common/trade/saleOrder';
import {
  flag,
  listOf,
  listOrNone,
  number,
  or,
  record,
  text,
  textOrNumber,
  type Shape,
  type Shaped,
} from '@/net/shapes';

/** An order in a list. */
export interface ListedOrder extends SaleOrder {
  /** Its booker can still close it; advisers are not told. */
  IsAllowClose?: boolean;
  StatusID?: number;
}

const word = or(text, '');
const amount = or(number, 0);
const code = or(textOrNumber, '');

const head = {
  TradeID: code,
  BookerID: code,
  BookerName: word,
  TotalAmount: amount,
  ReceivedAmount: amount,
  BalanceAmount: amount,
  IsPayable: or(flag, false),
  ServiceStaff: or(record({ Name: text }), { Name: '' }),
};
const contact = { ContactMobile: text, ContactEmail: text };

const product: Shape<ProductSalesOrder> = record(
  {
    ProductCategoryID: amount,
    Intro: word,
    CustomerDocStatusCName: word,
    TotalAmount: amount,
    TravelNatureCode: word,
    PSOPassengers: listOrNone(record({ PassengerName: text })),
  },
  { Carrier: text, FirstDepartureDate: text },
);

const saleOrder = record(
  { ...head, SOShortNr: code, ProductSalesOrders: listOrNone(product) },
  contact,
);

const flight = record({ FlightNumber: text, MarketingAirline: record({ Code: text }) });

const tradeOrder = record(
  {
    OrderType: amount,
    Intro: word,
    StatusName: word,
    TotalAmount: amount,
    TravelNatureCode: word,
    Passengers: listOrNone(record({ Name: text })),
    Ticket: or(record({ Segments: listOf(record({ Flights: listOf(flight) })) }), { Segments: [] }),
  },
  { DepartureDate: text },
);

const trade = record(
  { ...head, Orders: listOrNone(tradeOrder) },
  { ...contact, IsAllowClose: flag, StatusID: number },
);

const productOf = (order: Shaped<typeof tradeOrder>): ProductSalesOrder => ({
  ProductCategoryID: order.OrderType,
  Intro: order.Intro,
  Carrier: order.Ticket.Segments.flatMap(({ Flights }) => Flights)
    .map(({ MarketingAirline, FlightNumber }) => MarketingAirline.Code + FlightNumber)
    .join('/'),
  FirstDepartureDate: order.DepartureDate,
  CustomerDocStatusCName: order.StatusName,
  TotalAmount: order.TotalAmount,
  TravelNatureCode: order.TravelNatureCode,
  PSOPassengers: order.Passengers.map(({ Name }) => ({ PassengerName: Name })),
});

/** The orders of an answer, whatever they lack. */
export const readOrders = (orders: unknown): ListedOrder[] => listOrNone(saleOrder)(orders);

/** The same of a booker's answer, in the form that advisers know. */
export const readTrades = (trades: unknown): ListedOrder[] =>
  listOrNone(trade)(trades).map(({ Orders, ...order }) => ({
    ...order,
    SOShortNr: order.TradeID,
    ProductSalesOrders: Orders.map(productOf),
  }));

/** The order after its booker has closed it, until the server tells more. */
export const closed = (order: ListedOrder, CustomerDocStatusCName: string): ListedOrder => ({
  ...order,
  StatusID: OrderState.cancelled,
  IsAllowClose: false,
  IsPayable: false,
  ProductSalesOrders: order.ProductSalesOrders.map((one) => ({ ...one, CustomerDocStatusCName })),
});
