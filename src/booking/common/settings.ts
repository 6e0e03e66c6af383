/**
 * The codes by which the agency's back office and its suppliers know this app and its orders. They
 * are no secrets. An agency with a back office of its own enters its codes here.
 */
export const bookingSettings = {
  /** Who places the orders. */
  officeCode: '1001',
  companyCode: 'USADM',
  staffCode: '100001',
  userCode: '200001',

  /** Where flights, insurance and hotels are searched, and where a hotel's rooms are. */
  flightShoppingOfficeId: 49,
  insuranceSearchOfficeId: '49',
  hotelSearchOfficeId: '21',
  hotelDetailOfficeId: '49',
  /** The agency's office at the reservation system that refunds tickets. */
  reservationOfficeId: 'CAN001',

  /** What the back office does with orders of trains and with refunds of flights. */
  trainOrderFlow: { AutoFlowNr: '1301', FlowRouteNr: '1' },
  flightRefundFlow: { AutoFlowNr: '1302', FlowRouteNr: '1' },
  trainTransferFormula: {
    TransferOrderFormulaID: '00000000-0000-4000-8000-000000001301',
    TransferOrderFormulaNr: '1301',
  },

  /** A travel policy that stands for none. */
  noPolicyId: 53,
  /** Cash coupons of this plan are for people from Hubei. */
  hubeiCouponPlan: '10147461',
};
