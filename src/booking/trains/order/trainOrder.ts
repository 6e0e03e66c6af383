/*
 * Turns a chosen train, its passengers and their seat wishes into the product order for train
 * tickets. The price and times worked out here also serve the form and the change of tickets, so
 * all of them agree. `trainOrder` reckons the amounts once and gives them both to the general
 * product order and to the expense line. The service fee is part of the customer's total but not
 * of the agency's cost.
 */
import { Product } from '@/booking/common/codes';
import { roundYuan } from '@/booking/common/money';
import type { OrderPassenger } from '@/booking/common/order/orderPassengers';
import { CurrencyID, productOrder, type OrderTerms } from '@/booking/common/order/salesOrder';
import type { LegSearchRequest } from '@/booking/common/search/request';
import { bookingSettings } from '@/booking/common/settings';
import { ProductCategory } from '@/net/services/ProductCategory';
import { arrivalOf, type SeatClassRow, type TrainRecord } from '../trains';

/** What the agency takes for each ticket. */
export const SERVICE_FEE = 10;

/**
 * The search, a train and one class of its seats belong together: `param` gives the day and the
 * cities, `detail` the stations and times, `data` the price and the seats left.
 */
export interface ChosenTrain {
  param: LegSearchRequest;
  detail: TrainRecord;
  /** The class of its seats. */
  data: SeatClassRow;
}

/** Of one ticket, without the fee. */
export const priceOf = ({ data }: Pick<ChosenTrain, 'data'>) => Number(data.price);

/**
 * Only the first date of the search counts, and there has to be one.
 */
const dayOfTravel = ({ param }: ChosenTrain) => param.departureDates[0]!;

/** Without seconds, as the back office has it for trains. */
export const departureTime = (chosen: ChosenTrain) =>
  `${dayOfTravel(chosen)}T${chosen.detail.from_time}`;

/**
 * The arrival is reckoned from the day of departure, as the search holds no day of arrival.
 */
export const arrivalTime = (chosen: ChosenTrain) => arrivalOf(dayOfTravel(chosen), chosen.detail);

/**
 * Fields that a ticket has no use for are sent as null rather than left out. Both dates are the
 * departure of the chosen train.
 */
const psoTrain = (chosen: ChosenTrain, Email: string) => ({
  TrainTypeCode: null,
  TrainTypeName: null,
  ValidDate: null,
  ProductCode: chosen.detail.train_code,
  ProductName: null,
  Email,
  DepartureDate: departureTime(chosen),
  TrainUseCountrys: null,
  FirstTravelDate: departureTime(chosen),
  NAdditionalRailDays: null,
  NAdditionalCarDays: null,
  RailProtectionPlan: null,
  NAdditionalCountries: null,
});

/**
 * Wished seats are joined without a separator: 1A and 1C become '1A1C', and no wish becomes an
 * empty string.
 */
function trainDetail(chosen: ChosenTrain, seats: readonly string[]) {
  const { param, detail, data } = chosen;
  // Names and codes of the cities come from the search, while station names come from the train's
  // record. The code fields of the stations carry the city codes.
  const [from, to] = [param.departures[0]!, param.arrivals[0]!];
  return {
    RouteName: `${from.cityName}-${to.cityName}`,
    SegmentNr: null,
    SegmentQty: null,
    OriginDate: dayOfTravel(chosen),
    TrainNr: detail.train_code,
    CabinClass: data.type,
    CabinCode: null,
    Seat: seats.join(''),
    DepartureCity: from.cityName,
    InternalDepartureCity: null,
    DepartureTrainStationCode: from.cityCode,
    DepartureTrainStationName: detail.from_station,
    DepartureDate: departureTime(chosen),
    ArrivalCity: to.cityName,
    InternalArrivalCity: null,
    ArrivalTrainStationCode: to.cityCode,
    ArrivalTrainStationName: detail.arrive_station,
    ArrivalDate: arrivalTime(chosen),
    ElapsedTime: detail.cost_time,
    Direction: 1,
    DirectionSeqNr: null,
    DisplayOrder: 0,
    FirstTravelDate: null,
    Email: null,
    FareID: null,
    PrintingOption: null,
    RailProtectionPlan: null,
  };
}

/**
 * Sums for all tickets together, unlike the `TicketPrice` beside them in `expense`, which is for
 * one.
 */
interface Amounts {
  Qty: number;
  TotalAmount: number;
  /** What the agency pays. */
  cost: number;
}

/** Everybody travels on an adult's ticket. */
const expense = (TicketPrice: number, { Qty, TotalAmount, cost }: Amounts) => ({
  PassengerTypeCode: 'ADT',
  CabinClass: null,
  TicketPrice,
  Tax: null,
  OtherFee: SERVICE_FEE,
  ExtraFee: null,
  Qty,
  TotalAmount,
  CurrencyID,
  VendorTicketPrice: TicketPrice,
  VendorExtraFee: null,
  VendorTax: null,
  VendorOtherFee: 0,
  VendorTotalAmount: cost,
  VendorCurrencyID: null,
  OTVendorTicketPrice: TicketPrice,
  OTVendorExtraFee: null,
  OTVendorTax: 0,
  OTVendorOtherFee: 0,
  OTVendorTotalAmount: cost,
  OTVendorCurrencyID: CurrencyID,
});

interface Booked {
  terms: OrderTerms;
  chosen: ChosenTrain;
  /** Where they would like to sit. */
  seats: readonly string[];
  /**
   * Their number is the number of tickets, and their order decides the indexes in `PSOPassengers`.
   */
  passengers: readonly OrderPassenger[];
  /** Of the customer. */
  CompanyCode: string;
  ContactEmail: string;
}

/** The tickets of everybody on the order. */
export function trainOrder({ terms, chosen, seats, passengers, ...customer }: Booked) {
  // For two passengers at 314.5 each, `TotalAmount` is (314.5 + 10) × 2 = 649 and `cost` is 314.5
  // × 2 = 629. The fee of 10 is charged for each ticket, not once for the order.
  const price = priceOf(chosen);
  const Qty = passengers.length;
  const amounts = {
    Qty,
    TotalAmount: roundYuan((price + SERVICE_FEE) * Qty),
    cost: roundYuan(price * Qty),
  };
  // Built once because it goes out twice, spread into the order itself and again under `Train`;
  // the two must not differ.
  const train = {
    PSOTrain: psoTrain(chosen, customer.ContactEmail),
    TrainDetails: [trainDetail(chosen, seats)],
    TrainExpenses: [expense(price, amounts)],
  };
  // The order of the spreads matters, as later keys win: what follows `productOrder` replaces
  // fields of the same name from it, while `GDSCode` stands before it and gives way. Passengers
  // are referred to by place alone, so three of them give the indexes 0, 1 and 2.
  return {
    GDSCode: 'CRH',
    ...productOrder(terms, { ProductCategoryID: Product.train, ...amounts }),
    SubProductCategoryID: ProductCategory.Train,
    CompanyCode: customer.CompanyCode,
    ...bookingSettings.trainOrderFlow,
    ...bookingSettings.trainTransferFormula,
    TravelNatureCode: chosen.param.isPrivate ? 'Private' : 'Public',
    PSOPassengers: passengers.map((_, PassengerIndex) => ({ PassengerIndex })),
    ...train,
    Train: train,
  };
}
