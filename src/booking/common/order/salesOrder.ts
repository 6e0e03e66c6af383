import dayjs from 'dayjs';
import type { BookingUser } from '@/net/bookingUser';
import type { DeliveryAddress } from '@/net/services/DeliveryInfo';
import type { CashCoupon } from '@/net/services/PaymentInfo';
import { ProductCategory } from '@/net/services/ProductCategory';
import { ApprovalStatus, PaymentMethod, Product, Settlement } from '../codes';
import { roundYuan } from '../money';
import type { BookingRequest } from '../search/request';
import { bookingSettings } from '../settings';
import { addressText } from './addressText';
import type { BusinessInfo } from './BusinessTerms';
import type { OrderPassenger } from './orderPassengers';

/** Yuan. */
export const CurrencyID = 4;

/** For papers that are sent by express. */
export const EXPRESS_FEE = 20;

/** A moment as orders have it: local, with its distance from Greenwich. */
export const orderTime = (time?: dayjs.ConfigType) => dayjs(time).format();

/** Whom the agency asks about an order. */
export interface Contact {
  ContactPerson: string;
  ContactMobile: string;
  ContactEmail: string;
}

/** That, and what the customer has to say. */
export interface BookingNote extends Contact {
  Remark: string;
}

/** What holds for every product order of a booking. */
export interface OrderTerms {
  info: BusinessInfo;
  /** Of the first employee; null on private trips. */
  travelPolicyID: number | null;
  /** 1 by express, 2 fetched by the customer, 3 not at all; null where there are no papers. */
  deliveryType: number | null;
  /** Only for what goes by express. */
  address?: DeliveryAddress;
}

/** A product order on its way to the back office: each kind has fields of its own. */
export interface NewProductOrder {
  ProductCategoryID: number;
  TotalAmount: number;
  [field: string]: unknown;
}

const paymentOf = (method: PaymentMethod) =>
  method === PaymentMethod.cashAccount
    ? { PaymentMethodID: PaymentMethod.personal, SettlementTypeID: Settlement.cashAccount }
    : { PaymentMethodID: method, SettlementTypeID: Settlement.usual };

interface Amounts {
  ProductCategoryID: Product;
  TotalAmount: number;
  /** What the agency pays. */
  cost: number;
}

/** The fields of every product order, whatever it is about. */
export const basicOrder = (
  { info, deliveryType, address }: OrderTerms,
  { ProductCategoryID, TotalAmount, cost }: Amounts,
) => ({
  CustomerDocStatusID: 1,
  ProductCategoryID,
  CompanyCode: bookingSettings.companyCode,
  StaffCode: bookingSettings.staffCode,
  DeliveryMethodID: deliveryType,
  DeliveryAddress: address ? addressText(address) : null,
  ...paymentOf(info.PaymentMethodID),
  TotalAmount: roundYuan(TotalAmount),
  ReceivedAmount: 0,
  BalanceAmount: 0,
  CashCouponAmount: 0,
  CurrencyID,
  VendorTotalAmount: roundYuan(cost),
  MiddleVendorTotalAmount: roundYuan(cost),
  MiddleVendorInfo: {
    MiddleVendorCurrencyID: CurrencyID,
    MiddleVendorTotalAmount: roundYuan(cost),
  },
  InternalVendorInfo: { VendorTotalAmount: roundYuan(cost), VendorCurrencyID: CurrencyID },
  IP: null,
  LatestDocStatusID: 14,
  LatestOperationStatusID: 4,
  CreateDate: orderTime(),
  IsProxyNote: false,
  IsSettlementNote: false,
});

/** The order of what a booking is about: flights, a train or a hotel. Each kind adds its fields. */
export const productOrder = (terms: OrderTerms, amounts: Amounts) => ({
  ...basicOrder(terms, amounts),
  CheckCustomerDocStatus: '1',
  // Until it is known who has to approve the order.
  CustomerApproveStatusID: ApprovalStatus.none,
  UserCode: bookingSettings.userCode,
  BigCustomerCode: null,
  IsApprove: false,
  IsAllowCustomerApprove: null,
  TravelPurpose: terms.info.TravelPurpose,
  PreBookingDay: null,
  // The back office keeps these for changes; the trip's own stand in `PSOTicket`.
  IsContrPolicy: null,
  ContrReason: null,
  ContrContent: null,
  Discount: null,
  CustomerRefundAmount: null,
  ReschedulingTicketAmount: null,
  ReschedulingIntro: null,
  CostCenterID: null,
  CostCenterInfo: null,
  TicketPrice: null,
  Tax: null,
  IsAllowClose: false,
  PSOTicket: {
    TravelPolicyID: terms.travelPolicyID,
    CostCenterID: terms.info.CostCenterID,
    CostCenterInfo: terms.info.CostCenterInfo,
    JourneyType: null,
    IsContrPolicy: terms.info.IsContrPolicy,
    ContrReason: terms.info.ContrReason,
    ContrContent: terms.info.ContrContent,
    EI: null,
    TicketTimeLimit: null,
    CoreFareid: null,
    CustomerCode: null,
  },
  TicketExpenses: null,
  PSOPassengers: null,
  PSOQuotePrices: null,
  PSOInsurance: null,
  InsuranceDetails: null,
  InsuranceExpenses: null,
  PSOTravelProducts: null,
  SalesOrderAdvanceCashCoupon: null,
});

export const expressFee = {
  ExtraFeeItemID: 1,
  ExtraFeeItemDisplayName: '顺丰快递',
  Amount: EXPRESS_FEE,
  CurrencyID,
};

export const usedCoupon = ({ CcpCode, UseShareCode, CcpAmounts }: CashCoupon) => ({
  CurrencyID,
  CashCouponNr: CcpCode,
  ShareCode: UseShareCode,
  CashCouponAmount: CcpAmounts,
  CashCouponPrice: CcpAmounts,
});

interface Sale {
  user: BookingUser;
  param: BookingRequest;
  booking: BookingNote;
  passengers: readonly OrderPassenger[];
  products: readonly NewProductOrder[];
}

/** The whole order. Its own amount is nought: the products have theirs. */
export function saleOrder({ user, param, booking, passengers, products }: Sale) {
  const { Remark, ...contact } = booking;
  const { officeCode, companyCode, staffCode, userCode } = bookingSettings;
  return {
    IsWait: false,
    OfficeCode: officeCode,
    BookerID: user.Account,
    BookerName: contact.ContactPerson,
    ...contact,
    // The name is spelt so.
    LastesDocStatusID: 9,
    CustomerApproveStatusID: ApprovalStatus.none,
    SourceTypeID: Number(ProductCategory.SourceTypeID),
    CompanyCode: companyCode,
    TotalAmount: 0,
    CurrencyID,
    StaffCode: staffCode,
    UserCode: userCode,
    Remark,
    Memo: null,
    SalesOrderRawData: { LatestStatusID: 3, CustomerSONr: param.BTANr?.BTANr },
    SalesOrderAdvanceReceipts: null,
    SalesOrderTags: null,
    Watcher: null,
    Passengers: passengers,
    ProductSalesOrders: products,
    CustContactInfo: contact,
  };
}

/** The order, once it is known whether somebody has to approve it. */
export function withApproval(
  order: ReturnType<typeof saleOrder>,
  CustomerApproveStatusID: ApprovalStatus,
) {
  // Where no rule applies, each kind of order says so in its own way.
  if (CustomerApproveStatusID === ApprovalStatus.none) return order;
  return {
    ...order,
    CustomerApproveStatusID,
    ProductSalesOrders: order.ProductSalesOrders.map((one) =>
      // What only goes with a trip is not asked about.
      one.CustomerApproveStatusID === ApprovalStatus.none
        ? { ...one, CustomerApproveStatusID }
        : one,
    ),
  };
}
