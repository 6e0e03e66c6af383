import type { HostProps } from '@/components/HostScreen';
import type { EmployeeRecord } from '@/net/services/EmployeeInfo';
import type { Trade, TradeOrder } from '@/net/services/Trade';
import type { AirSummary, JourneyOffer } from './flights';
import type { OrderAdviser } from './order/adviser';
import type { Approval } from './order/approvals';
import type { ApproverNotice } from './order/ApproverNotice';
import type { BusinessPreset, BusinessTripReference, LegSearchRequest } from './search/request';
import type { MergedPassenger } from './trade/mergedTrade';
import type {
  FlightRefundChangeStore,
  TrainRefundChangeStore,
  TrainTicket,
} from './trade/refundChange';

/** What the screens of bookings are given by those that open them. */

/** The dates of a search that another screen prepares. */
type Prepared<Request extends { departureDates: unknown }> = Omit<Request, 'departureDates'> & {
  departureDates: (Date | string)[];
};

export interface FlightSearchProps extends HostProps {
  /** The user came to book privately: the form offers nothing else. */
  isPrivate?: boolean;
  /**
   * A search that is settled already. With `referenceTrips` it only looks for flights to propose, and
   * ends with `addReferenceFlights`.
   */
  store?: SettledTrip;
  title?: string;
  /** For a travel application: `store` is its trip, and `staffData` are those who travel. */
  processV2?: boolean;
  BTANr?: BusinessTripReference;
  staffData?: EmployeeRecord[];
  info?: BusinessPreset;
  /** A ticket is exchanged: its order alone, with those of its travellers who change. */
  toChange?: boolean;
  orderDetail?: ChangedOrder;
}

type SettledTrip = Prepared<Omit<LegSearchRequest, 'officeIds'>> & {
  officeIds?: LegSearchRequest['officeIds'];
  transportation?: 1 | 2;
  referenceTrips?: AirSummary[];
};

/** As the order's detail has it. Each traveller keeps the order that his own ticket is from. */
export interface ChangedOrder {
  Trade: Omit<Trade, 'Orders'> & {
    Orders: (Omit<TradeOrder, 'Passengers'> & { Passengers: MergedPassenger[] })[];
  };
  /** All that was ever booked with it, as servers have it. */
  booked?: readonly TradeOrder[];
}

/** What each page of flights hands to the next one, up to the order. */
export interface FlightLegProps extends HostProps {
  /** The leg that the page is about, from 0; the order comes after the last one. */
  sequence: number;
  param: LegSearchRequest;
  /** Nobody on private trips. */
  employee: EmployeeRecord[];
  /** Those of the legs before it, each with its chosen fare and, once checked, its prices. */
  selectedFlights?: AirSummary[];
  /** What the lists said that they cost: the price check may know better. As `shownPriceOf` has it. */
  shownPrice?: number;
  /** The trip of an application, as the search was given it. */
  routetrip?: SettledTrip;
  info?: BusinessPreset;
  toChange?: boolean;
  orderDetail?: ChangedOrder;
  /** The list begins with the lowest prices; else with direct flights. */
  isLowPriority?: boolean;
}

/** Abroad, after the last leg: `sequence` is the number of legs. */
export interface CabinSelectProps extends FlightLegProps {
  /**
   * One for each leg. The `BreachPolicy` of its `selectedCabin` holds only what the traveller agreed to
   * break: it belongs to the fare that is booked in the end, which may be another one (`withBreaches`).
   */
  selectedFlights: AirSummary[];
  /** The journeys that hold exactly the chosen flights, the cheapest first. */
  data: () => JourneyOffer[];
  /** Whether answers may still bring others. */
  isSearching?: () => boolean;
}

export interface FlightOrderProps
  extends HostProps, Partial<Omit<FlightLegProps, 'param' | 'navigator'>> {
  param: Pick<
    LegSearchRequest,
    'ticketType' | 'tripType' | 'adultQty' | 'childQty' | 'departureDates' | 'isPrivate' | 'BTANr'
  >;
  employee: EmployeeRecord[];
  /** Each with its chosen fare, which stands first among its fares. */
  selectedFlights: AirSummary[];
  /** What the last price check was asked and has answered; the order takes both along. */
  RawData?: string;
  ReturnRawData?: string;
}

export interface TrainHomeProps extends HostProps {
  /** The user came to book privately. */
  isPrivate?: boolean;
  title?: string;
  /** A search that is settled already, such as one on business or of several legs. */
  store?: Prepared<LegSearchRequest>;
  /** For a travel application: its cities and `staffData`, those who travel, stay as they are. */
  processV2?: boolean;
  staffData?: EmployeeRecord[];
  BTANr?: BusinessTripReference;
  /** Tickets of `orderDetail` go to another train. */
  toChange?: boolean;
  orderDetail?: ChangedTrainOrder;
}

/** As the order's detail has it. The first order holds only those travellers whose tickets change. */
export interface ChangedTrainOrder {
  Trade: Omit<Trade, 'Orders'> & {
    Orders: (Omit<TradeOrder, 'Passengers'> & { Passengers: TrainTicket[] })[];
  };
}

export interface OrderDetailProps extends HostProps {
  /** The number that people see. */
  OrderId: string;
  BookerID: string;
  LoginAccount?: string;
  AccountNo?: string;
  /** An approver looks at it, and decides. */
  IsApproval?: boolean;
  ServiceStaffInfo?: OrderAdviser;
  /** Told after each change, with what was decided. */
  RefreshEvent?: (decision?: string) => void;
  /** Begins with the choice of a flight: 1 to change its tickets, 2 to give them back. */
  ticketType?: 1 | 2;
}

export interface WebPayProps extends HostProps {
  /** The number that people see. */
  OrderID: string;
  /** In yuan. */
  PayMoney: number;
  /** The payer's telephone or mail, and user code. Left out: the user who books pays. */
  LoginAccount?: string;
  AccountNo?: string;
  /** Told once the page has closed. */
  onClosed?: (end: PaymentEnd) => void;
}

/** `unknown`: the user left the payment site after having gone on to pay there. */
export type PaymentEnd = 'paid' | 'unknown' | 'unpaid';

/** Which tickets the user picks there, to change them or to give them back. */
export interface FlightChangeProps extends HostProps {
  store: FlightRefundChangeStore;
}
export interface TrainChangeReturnProps extends HostProps {
  store: TrainRefundChangeStore;
}

/** What was just handed to the back office. */
export interface BookStateInfo extends Partial<Pick<Approval, 'CustomerApproveStatusID'>> {
  PaymentMethodID: number;
  /** 1 for a new order, 999 for a change that was asked for. */
  BookStateID: number;
  BookState: string;
  /** The number that people see. */
  OrderNum: string;
  TotalAmount: number;
  ToChange?: boolean;
}

export interface BookingResultProps extends HostProps {
  bookStateInfo: BookStateInfo;
  /** Of an order that has to be approved: the one of its `BookingStore`. */
  notice?: ApproverNotice;
  /** The back office has had its time since the order was placed. */
  isShownAgain?: boolean;
  onPayPress?: () => void;
}
