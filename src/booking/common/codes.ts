/**
 * What is ordered: `ProductCategoryID` of an order that is sent, `OrderType` of one that is read.
 * Certificates and sub-categories call trains 94: for those see `ProductCategory` of src/net.
 */
export const Product = {
  hotel: 2,
  train: 3,
  insurance: 4,
  visa: 5,
  domesticFlight: 8,
  internationalFlight: 9,
  /** Tickets, day trips and other things to do. */
  travelProduct: 796,
  carHire: 809,
} as const;
export type Product = (typeof Product)[keyof typeof Product];

export const isFlight = (product: number) =>
  product === Product.domesticFlight || product === Product.internationalFlight;

/** How a traveller or his company pays for a booking. */
export const PaymentMethod = {
  personal: 1,
  /** The company, by the month. */
  monthly: 5,
  /** The company, at once from its deposit. */
  cashAccount: 9,
} as const;
export type PaymentMethod = (typeof PaymentMethod)[keyof typeof PaymentMethod];

/** `SettlementTypeID` of a product order. */
export const Settlement = { cashAccount: 8, authorised: 9, usual: 11 } as const;

/** `CustomerApproveStatusID`: whether the customer's company has to approve an order. */
export const ApprovalStatus = {
  /** Its rule asks for none. */
  notNeeded: 0,
  /** No rule applies, as on private trips and those that were approved beforehand. */
  none: 13,
  /** Its approvers decide first. */
  needed: 25,
} as const;
export type ApprovalStatus = (typeof ApprovalStatus)[keyof typeof ApprovalStatus];

/** States of orders on which something depends; their names come with the orders. */
export const OrderState = {
  submitted: 1,
  awaitingApproval: 2,
  awaitingPayment: 3,
  approved: 6,
  refused: 7,
  paymentFailed: 8,
  issued: 11,
  cancelled: 14,
  reservationFailed: 15,
  changing: 17,
  changed: 18,
  refunding: 19,
  refunded: 20,
  awaitingReservation: 21,
  waitingList: 22,
  reserved: 23,
  issuing: 26,
  finished: 29,
  changeFailed: 48,
  refundFailed: 49,
} as const;

/** `PSOTypeID` or `BusinessTypeID`: how a product order came about. */
export const OrderOrigin = { booked: 1, change: 2, refund: 4 } as const;

/** `StatusID` of a passenger of an order. */
export const TicketState = {
  /** Issued; it can still be changed or refunded. */
  valid: 22,
  refunded: 32,
} as const;
