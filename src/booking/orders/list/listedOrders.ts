import { OrderState } from '@/booking/common/codes';
import type { ProductSalesOrder, SaleOrder } from '@/booking/common/trade/saleOrder';
import type { Trade, TradeOrder } from '@/net/services/Trade';
import { amount, code, listOrNone, or, record, text, word, yes, type Shape } from '@/net/shapes';

/** An order in a list. */
export interface ListedOrder extends SaleOrder {
  /** Its booker can still close it. Advisers are told neither this nor what follows. */
  IsAllowClose?: boolean;
  StatusID?: number;
  PaymentMethodID?: number;
}

const head = {
  TradeID: code,
  BookerID: code,
  BookerName: word,
  TotalAmount: amount,
  ReceivedAmount: amount,
  BalanceAmount: amount,
  IsPayable: yes,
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

const productOf = (order: TradeOrder): ProductSalesOrder => ({
  ProductCategoryID: order.OrderType,
  Intro: order.Intro,
  Carrier: order.Ticket?.Segments.flatMap(({ Flights }) => Flights)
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

/** A booker's order in the form that advisers know. */
export const listedOrderOf = ({ Orders, ServiceStaff, ...trade }: Trade): ListedOrder => ({
  ...trade,
  SOShortNr: trade.TradeID,
  ServiceStaff: { Name: ServiceStaff?.Name ?? '', UserCode: ServiceStaff?.UserCode ?? '' },
  ProductSalesOrders: Orders.map(productOf),
});

/** The order after its booker has closed it, until the server tells more. */
export const closed = (order: ListedOrder, CustomerDocStatusCName: string): ListedOrder => ({
  ...order,
  StatusID: OrderState.cancelled,
  IsAllowClose: false,
  IsPayable: false,
  ProductSalesOrders: order.ProductSalesOrders.map((one) => ({ ...one, CustomerDocStatusCName })),
});
