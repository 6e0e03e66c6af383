/** One product of an order that is read. */
export interface ProductSalesOrder {
  /** What it is, as in `Product`. */
  ProductCategoryID: number;
  /** The route, the hotel or the product's name. */
  Intro: string;
  /** Of a flight, with its number. */
  Carrier?: string;
  FirstDepartureDate?: string | null;
  CustomerDocStatusCName: string;
  TotalAmount: number;
  /** "Public" for a trip on business; the first product tells it for the whole order. */
  TravelNatureCode: string;
  PSOPassengers: { PassengerName: string }[];
}

/** An order as the advisers who look after it read it; its booker reads a `Trade`. */
export interface SaleOrder {
  /** The number that people see. */
  SOShortNr: string;
  TradeID: string;
  BookerID: string;
  BookerName: string;
  ContactMobile?: string;
  ContactEmail?: string;
  TotalAmount: number;
  /** Still to be paid. */
  BalanceAmount: number;
  ReceivedAmount: number;
  IsPayable: boolean;
  /** In his own list an adviser looks after all of them: there it has no code. */
  ServiceStaff: { Name: string; UserCode?: string };
  ProductSalesOrders: ProductSalesOrder[];
}
