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
  /** For a new ticket, and for one that takes the place of another. */
  trainSearchOfficeId: 49,
  trainChangeOfficeId: 49,
  insuranceSearchOfficeId: '49',
  hotelSearchOfficeId: '21',
  hotelDetailOfficeId: '49',
  /** What suppliers of hotels read of the program that their guests book with. */
  hotelUserAgent: 'TovantaApp',
  /** With an order they expect a browser. */
  hotelOrderUserAgent:
    'Mozilla/5.0 (Windows NT 6.1; WOW64) AppleWebKit/537.36 (KHTML, like Gecko) Chrome/60.0.3100.0 Safari/537.36',
  /** Where they take the guests' computer to be, and who sells the rooms by what guests read. */
  hotelCustomerAddress: '127.0.0.1',
  hotelDisplayVendor: 'Travelscape LLC',
  hotelServerCacheId: '00000000-0000-4000-8000-000000000002',
  /** What is looked for beside a journey abroad: the categories of products, joined by commas. */
  insuranceSearchCategories: '4,5,803,837,840,839,810,844,834,867,872,854,724',
  visaSearchCategories: '4,5,768,803,837,840,839,810,844,834,867,872,854,724',
  /** The one insurance for flights at home and for trains. Its price is for a traveller and a leg. */
  domesticInsuranceProduct: {
    ProductCode: '1206',
    PlanCode: 'A',
    Provider: 'HT',
    ProviderPlanCode: '1206',
    OfficeID: '30042',
    ProductPrice: 20,
    SubProductCategoryID: 743,
    Cost: 2.5,
    GDSCode: 'ISP',
  },
  /** Where papers are fetched. */
  pickUpAddress: '广州市天河区体育西路 103 号',
  /** Who insures the flights at home, for whoever wants to read the terms. */
  insurer: { name: '示例保险公司', website: 'www.insurer.example', hotline: '4000000000' },
  /** The agency's office at the reservation system that refunds tickets. */
  reservationOfficeId: 'CAN001',

  /** What the back office does with orders of trains and with refunds of flights. */
  trainOrderFlow: { AutoFlowNr: '1301', FlowRouteNr: '1' },
  flightRefundFlow: { AutoFlowNr: '1302', FlowRouteNr: '1' },
  trainTransferFormula: {
    TransferOrderFormulaID: '00000000-0000-4000-8000-000000001301',
    TransferOrderFormulaNr: '1301',
  },

  /** The older home page: its advertisements, and whose products, flash sales and travel plans it has. */
  homeAdPanelId: 121,
  homeProductOwnerCode: '325',
  homeFlashSaleOwnerCode: 328,
  defaultTravelPlanAuthor: '200002',

  /** A travel policy that stands for none. */
  noPolicyId: 53,
  /** Cash coupons of this plan are for people from Hubei. */
  hubeiCouponPlan: '10147461',
};
