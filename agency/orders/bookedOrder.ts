import { cityOfAirport } from '../data/cities';
import { findPerson, type Person } from '../data/people';
import { dayOf, isoTime } from '../dates';
import { newId } from '../ids';
import { refuse } from '../refusal';
import type { ApprovalStep, Decision } from './approval';
import { OrderState, stateName } from './states';
import type { Product, SaleOrder } from './submittedOrder';
import { losesSeats } from './trouble';

interface OrderPassenger {
  /** The traveller's place among the passengers of the whole order. */
  PassengerIndex: number;
  TicketNr: string;
  /** On a train, once the ticket is issued. */
  Seat?: string;
  /** See `Ticket`. */
  StatusID: number;
  /** What goes back for the ticket, as the last answer to that question said. */
  namedRefund?: number;
  /** Nobody can tell any more what goes back for the ticket. */
  hasCheckedIn?: boolean;
}

export interface ProductOrder extends Omit<Product, 'PSOPassengers'> {
  /** A change or refund has the number of the order that it comes from, a point, and 1, 2, … */
  PSOShortNr: string;
  ID: number;
  /** 1 as first booked, 2 a change, 4 a refund. */
  PSOTypeID: 1 | 2 | 4;
  CustomerDocStatusID: OrderState;
  CustomerDocStatusCName: string;
  /** When it came into this state, in milliseconds. */
  changedAt: number;
  /** There will be no seats, no change or no refund. */
  willFail?: boolean;
  /** What goes back for the old tickets once those of a change are issued. */
  returned?: number;
  /** Where a company has paid for a ticket: gives its account back what the change or refund is worth. */
  payBack?: (amount: number) => void;
  /** What it is, in one line. */
  Intro: string;
  FirstDepartureDate: string | null;
  TravelNatureCode: string;
  PSOPassengers: OrderPassenger[];
}

/** An order as it was sent, with what the agency adds to it: every list and detail comes from these. */
export interface BookedOrder extends Omit<SaleOrder, 'ProductSalesOrders'> {
  SOShortNr: string;
  ID: number;
  OrderDate: string;
  /** Without what has gone back for tickets. */
  TotalAmount: number;
  /** What the booker himself has paid so far. */
  PaidAmount: number;
  /** What to do when there turn out to be no seats. */
  onNoSeats?: () => void;
  /** What was taken when it was placed has gone back. */
  isGivenBack?: boolean;
  /** When a payment arrives that is on its way, in milliseconds. */
  paidAt?: number;
  /** How the next payment ends, if not well. */
  payment?: 'late' | 'fails';
  /** The adviser who looks after it. */
  ServiceUserCode: string;
  /** Step by step; empty until somebody has named them. */
  approvers: ApprovalStep[];
  /** One for each step that is done. */
  decisions: Decision[];
  ProductSalesOrders: ProductOrder[];
}

/** The flights of each way of a journey. */
export const waysOf = ({ TicketDetails = [] }: Pick<Product, 'TicketDetails'>) =>
  [...new Set(TicketDetails.map(({ Direction }) => Direction))].map((way) =>
    TicketDetails.filter(({ Direction }) => Direction === way),
  );

const cityName = (airport: string) => cityOfAirport(airport)?.Name ?? airport;

/** 广州-北京-广州: each leg starts where the last one ended, or names its start. */
const route = (legs: (readonly [from: string, to: string])[]) =>
  legs
    .flatMap(([from, to], index) => (legs[index - 1]?.[1] === from ? [to] : [from, to]))
    .join('-');

function intro(product: Product) {
  const ways = waysOf(product).map(
    (flights) =>
      [cityName(flights[0]!.DepartureAirport), cityName(flights.at(-1)!.ArrivalAirport)] as const,
  );
  const trains = (product.TrainDetails ?? []).map(
    (one) => [one.DepartureTrainStationName, one.ArrivalTrainStationName] as const,
  );
  return (
    route([...ways, ...trains]) ||
    (product.PSOHotel?.HotelCName ??
      product.PSOInsurance?.ProductName ??
      product.PSOVisa?.VisaName ??
      product.PSOTravelProducts?.[0]?.ProductName ??
      product.PSOCarRentals?.[0]?.BrandName ??
      refuse('订单缺少产品内容'))
  );
}

function firstDeparture({ PSOHotel, ...product }: Product) {
  const start =
    product.TicketDetails?.[0]?.TakeOffDate ??
    product.TrainDetails?.[0]?.DepartureDate ??
    product.PSOTravelProducts?.[0]?.UseDate ??
    product.PSOCarRentals?.[0]?.PickUpDate ??
    (PSOHotel ? `${dayOf(PSOHotel.CheckInDate)}T14:00` : product.PSOInsurance?.EffectiveStart);
  return start ? isoTime(start) : null;
}

/** Policies and cost centres are for trips on business; the tickets tell of them for the whole order. */
const isOnBusiness = ({ ProductSalesOrders }: SaleOrder) =>
  ProductSalesOrders.some(
    ({ PSOTicket }) =>
      PSOTicket?.TravelPolicyID || PSOTicket?.CostCenterID || PSOTicket?.CostCenterInfo,
  );

export function productOrder(
  product: Product,
  travellers: number,
  TravelNatureCode = 'Private',
): ProductOrder {
  // Insurance, visas and things to do are for everybody.
  const passengers =
    product.PSOPassengers ??
    Array.from({ length: travellers }, (_, index) => ({ PassengerIndex: index }));
  return {
    ...product,
    PSOShortNr: `P${newId()}`,
    ID: newId(),
    PSOTypeID: 1,
    CustomerDocStatusID: OrderState.submitted,
    CustomerDocStatusCName: stateName(OrderState.submitted),
    changedAt: Date.now(),
    willFail: losesSeats(product),
    Intro: intro(product),
    FirstDepartureDate: firstDeparture(product),
    TravelNatureCode: product.TravelNatureCode ?? TravelNatureCode,
    PSOPassengers: passengers.map((one) => ({ TicketNr: '', ...one, StatusID: 0 })),
  };
}

/** Advisers look after what they book themselves; each client company has one of them. */
const adviserOf = ({ OUSubTypeCode, UserCode, CompanyCode }: Person) =>
  OUSubTypeCode === 'INCU' ? UserCode : CompanyCode === 'C5002' ? '200002' : '200001';

type Priced = Pick<Product, 'TotalAmount' | 'PSOExtraFeeItems' | 'SalesOrderAdvanceCashCoupon'>;

/** What products cost with all that is paid beside them, before any coupon. */
export const priceOf = (products: Priced[]) =>
  products
    .flatMap(({ TotalAmount, PSOExtraFeeItems = [] }) => [
      TotalAmount,
      ...PSOExtraFeeItems.map(({ Amount }) => Amount),
    ])
    .reduce((total, amount) => total + amount, 0);

export const couponAmount = (products: Priced[]) =>
  products.reduce(
    (total, one) => total + (one.SalesOrderAdvanceCashCoupon?.CashCouponAmount ?? 0),
    0,
  );

/** Takes an order in; nothing is paid yet. */
export function bookOrder(sent: SaleOrder, people: Person[]): BookedOrder {
  const { Passengers, ProductSalesOrders } = sent;
  if (!Passengers.length || !ProductSalesOrders.length) refuse('订单缺少旅客或产品');
  const paid = priceOf(ProductSalesOrders) - couponAmount(ProductSalesOrders);
  const nature = isOnBusiness(sent) ? 'Public' : 'Private';
  return {
    ...sent,
    SOShortNr: `T${newId()}`,
    ID: newId(),
    OrderDate: isoTime(),
    TotalAmount: Math.max(0, Math.round(paid * 100) / 100),
    PaidAmount: 0,
    ServiceUserCode: adviserOf(findPerson(people, sent.BookerID)),
    approvers: [],
    decisions: [],
    ProductSalesOrders: ProductSalesOrders.map((one) =>
      productOrder(one, Passengers.length, nature),
    ),
  };
}
