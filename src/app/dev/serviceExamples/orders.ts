/*
 * Pairs operations of the service facades with calls that can be run as they stand, and with the
 * answer fields worth looking at. Nothing is sent on loading, since each call sits in a function.
 * Many operations need something to work on: some examples first place an order or file an
 * application, others look up an order through a notice or take an address from a list. Running
 * them therefore changes the data behind the services, and repeated runs add to it.
 */
import dayjs from 'dayjs';
import { services } from '@/net/services';
import type { ServiceExamples } from './ServiceExample';

const {
  BusinessTrip,
  DeliveryInfo,
  FlightInfo,
  InvoiceInfo,
  Knowledge,
  OrderInfo,
  PaymentInfo,
  PermissionInfo,
} = services;

// People and things of the local agency's demo data.
const booker = '500001';
/**
 * fileApplication names this user as the approver, and the approval example then acts as the same
 * one; the two have to agree.
 */
const manager = '500002';
/**
 * Shared by getCashCoupon and checkUserCashCoupon, so both ask about the same code.
 */
const campaign = '10147461';

/**
 * Counted from today, so the example dates stay in the future: on 1 March, day(14) is 15 March.
 */
const day = (days: number) => dayjs().add(days, 'day').format('YYYY-MM-DD');

/** One flight for one traveller, with the fields that the agency needs. */
const ticketOrder = (days: number) => ({
  ProductCategoryID: 8,
  TotalAmount: 1330,
  PaymentMethodID: 1,
  SettlementTypeID: 11,
  PSOPassengers: [{ PassengerIndex: 0 }],
  TicketDetails: [
    {
      Direction: 1,
      MarketingAirline: 'CZ',
      FlightNr: '3101',
      DepartureAirport: 'CAN',
      ArrivalAirport: 'PKX',
      TakeOffDate: `${day(days)} 08:00:00`,
      ArrivalDate: `${day(days)} 11:05:00`,
      ElapsedMimutes: 185,
      CabinCode: 'M',
    },
  ],
  TicketExpenses: [{ PassengerTypeCode: 'ADT', PassengerQty: 1, TicketPrice: 1280, Tax: 50 }],
});

/**
 * Places a new order on each call, for a flight 30 days ahead. The figures in ticketOrder belong
 * together: 1330 is the price of 1280 plus 50 tax, and 185 minutes lie between 08:00 and 11:05.
 * Its PassengerIndex 0 matches the single entry in Passengers.
 */
const placeOrder = () =>
  OrderInfo.salesOrderAddServer({
    SaleOrder: {
      BookerID: booker,
      ContactPerson: '陈立群',
      ContactMobile: '13900000001',
      CustomerApproveStatusID: 13,
      Passengers: [{ PassengerName: '陈立群', PassengerTypeCode: 'ADT' }],
      ProductSalesOrders: [ticketOrder(30)],
    },
  });

/** The newest order with tickets that a notice tells the booker of. */
async function issuedTrade() {
  // Reads one page of 15 notices; an order whose notice lies further back is not found.
  const notices = await Knowledge.getMsgList({
    RecipientUserCode: booker,
    BusinessTypeID: 109,
    MsgTypeID: 13,
    PageIndex: 1,
    PageSize: 15,
  });
  // Takes the first match, so the order of the list decides which notice counts. The title has to
  // match exactly.
  const issued = notices?.Result.MessageList.find(({ Title }) => Title === '订单已通过审批');
  // The order number stands inside the notice's raw text: '<OrderID>123</OrderID>' gives '123'. A
  // missing notice or tag gives an empty string, which is still sent on.
  const TradeID = /<OrderID>(.+)<\/OrderID>/.exec(issued?.ContentRawData ?? '')?.[1] ?? '';
  return (await OrderInfo.getSimTrade({ TradeID, BookerID: booker }))?.Result.Trade;
}

/**
 * Works on an order found through a notice, not on one just placed, so it depends on such a notice
 * being there.
 */
async function changeTicket() {
  const trade = await issuedTrade();
  const PSOShortNr = trade?.Orders[0]?.OrderID ?? '';
  // Asked right before the change, because the new number follows from it: a latest SeqNr of 2
  // makes the change number 3, and no answer makes it 1.
  const latest = await OrderInfo.getPSODerivativeSeqNrByPSOID({ PSOShortNr });
  // Names the trade and the product order to be changed and sends a full replacement for the
  // latter, with the flight 40 days ahead where placeOrder has 30.
  return OrderInfo.updateSalesOrder({
    Action: 0,
    OriginalSOShortNr: trade?.TradeID,
    ChangeSeqNr: (latest?.Result.SeqNr ?? 0) + 1,
    OriginalPSOShortNr: PSOShortNr,
    ProductSalesOrders: [ticketOrder(40)],
  });
}

/**
 * Each entry begins with the function to call; the strings after it are paths into its answer.
 */
const orders: ServiceExamples = {
  'OrderInfo.salesOrderAddServer': [placeOrder, 'Code', 'Result.SOShortNr', 'Result.ID'],
  'OrderInfo.getSimTrade': [
    async () => {
      // Places its own order first, so there is one to read whatever the data held before. Each
      // run leaves another order behind.
      const order = await placeOrder();
      // If placing failed, the lookup still runs, with an empty number.
      const TradeID = order?.Result?.SOShortNr ?? '';
      return OrderInfo.getSimTrade({ TradeID, BookerID: booker });
    },
    'Result.Trade.BookerName',
    'Result.Trade.CreateTime',
    'Result.Trade.ServiceStaff.Name',
    'Result.Trade.Orders.StatusName',
    'Result.Trade.Orders.Intro',
    'Result.Trade.Orders.Passengers.Name',
    'Result.Trade.Orders.Ticket.Segments.Flights.DepartureAirport.AirportName',
  ],
  'OrderInfo.getBizSimTrades': [
    () => OrderInfo.getBizSimTrades({ UserCode: booker, PageNo: 0, PageSize: 10 }),
    'Result.TotalResults',
    'Result.Trades.Orders.Intro',
  ],
  'OrderInfo.updateSalesOrder': [changeTicket, 'Result.SOShortNr'],
  'OrderInfo.getPSODerivativeSeqNrByPSOID': [
    async () => {
      // Starts from the same product order as changeTicket, so the SeqNr seen here is the one that
      // changeTicket adds 1 to.
      const trade = await issuedTrade();
      const PSOShortNr = trade?.Orders[0]?.OrderID ?? '';
      return OrderInfo.getPSODerivativeSeqNrByPSOID({ PSOShortNr });
    },
    'Result.SeqNr',
  ],
  'OrderInfo.getCompanyAuthPaymentByCompCode': [
    () => OrderInfo.getCompanyAuthPaymentByCompCode({ CompanyCode: 'C5002' }),
    'CompanyAuthPayment',
  ],
  'FlightInfo.verifyPrice': [
    () =>
      FlightInfo.verifyPrice({
        OfficeIds: ['C5001'],
        Agency: 'CAN001',
        AdultQty: 1,
        ChildQty: 1,
        IntlSegments: [
          {
            IntlFlights: [
              {
                Departure: 'CAN',
                Arrival: 'NRT',
                DepartureDate: `${day(10)} 09:10:00`,
                ArrivalDate: `${day(10)} 14:30:00`,
                Airline: 'CZ',
                FlightNumber: '385',
                Cabin: 'Y',
              },
            ],
          },
        ],
      }),
    'Result.Status',
    'Result.IntlTickets.SourceBasePrice',
    'Result.IntlSegments.IntlFlights.Seats',
    'Result.Pricings.MultiOffices.Total',
    'Result.Pricings.MultiOffices.TicketDetails.Commision',
    'Result.Rule.refund',
  ],
  'PermissionInfo.hasPermission': [
    () => PermissionInfo.hasPermission([{ SysKey: 'Payment_Month' }], 'Payment_Month'),
    'SysKey',
  ],
};

/**
 * OwnerTypeID and OwnerCode change together: 1 goes with 'C5001' in the ledger example, 2 with the
 * booker's code in rechargeCoupon. updateCcpInfoStatus lists no fields, so its entry is the call
 * alone.
 */
const payments: ServiceExamples = {
  'PaymentInfo.getLedgerAccountCash': [
    () => PaymentInfo.getLedgerAccountCash({ OwnerTypeID: 1, OwnerCode: 'C5001' }),
    'Result.LedgerAccountCashs.AccountTypeID',
    'Result.LedgerAccountCashs.DepositAmount',
    'Result.LedgerAccountCashs.AvailableBalance',
  ],
  'PaymentInfo.getCouponByCondition': [
    () => PaymentInfo.getCouponByCondition({ UserCode: booker, ShareCode: 'CS0001' }),
    'Result.RebateCashCoupons.CcpCode',
    'Result.ShareCashCoupons.GetAccPhone',
    'Result.ShareCashCoupons.CcpGetDate',
    'Result.ShareCashCoupons.IsRewardShares',
  ],
  'PaymentInfo.getCcpByBookId': [
    () => PaymentInfo.getCcpByBookId({ BookerId: booker }),
    'Result.CouponInfos.CcpAmounts',
    'Result.CouponInfos.PlanName',
    'Result.CouponInfos.ExpirationDate',
    'Result.CouponInfos.IsExpiration',
    'Result.CouponInfos.GoodTypes.SubGoodCode',
  ],
  'PaymentInfo.rechargeCoupon': [
    () =>
      PaymentInfo.rechargeCoupon({
        OwnerTypeID: 2,
        OwnerCode: booker,
        CashCouponNr: '8800000001',
        CashCouponPassword: '8800000001',
        CustomerCode: booker,
        CustomerName: '陈立群',
      }),
    'Result.ReturnCode',
    'Result.ReturnMsg',
  ],
  'PaymentInfo.getCashCoupon': [
    () => PaymentInfo.getCashCoupon({ ChcpnCode: campaign, UserCode: booker, UserTypeCode: 'US4' }),
    'CashCoupons.CcpCode',
    'CashCoupons.PlanName',
  ],
  'PaymentInfo.checkUserCashCoupon': [
    () => PaymentInfo.checkUserCashCoupon({ ChcpnCode: campaign, UserCode: booker }),
    'Flag',
  ],
  'PaymentInfo.updateCcpInfoStatus': [
    () => PaymentInfo.updateCcpInfoStatus({ CcpCode: '5520000003', Status: 4 }),
  ],
};

/**
 * Files a new application on each call, for a return trip from day 14 to day 16, with the manager
 * as the only approver in its plan. The ID in its answer is what withApplication passes on.
 */
const fileApplication = () =>
  BusinessTrip.BusinessTripApplicationCU({
    Action: 1,
    Reason: '拜访客户',
    ApplicantUserCode: booker,
    BTAJourneys: [
      {
        SegmentNr: 1,
        Route: {
          ProductCategoryID: 8,
          Segment: {
            DepartureCityCode: 'SZX',
            DepartureCityName: '深圳',
            DepartureDate: day(14),
            ArrivalCityCode: 'BJS',
            ArrivalCityName: '北京',
            ArrivalDate: day(16),
            TripType: 'RT',
          },
        },
      },
    ],
    BTAApproveRoutingPlans: [
      { RoleID: 22, SeqNr: 1, BTAARPApproveRoleUsers: [{ UserCode: manager }] },
    ],
  });

/** Does something with an application that was just filed. */
const withApplication =
  <Reply>(run: (ID: number) => Promise<Reply>) =>
  async () =>
    run((await fileApplication())?.ID ?? 0);

/**
 * Entries made with withApplication file an application of their own on every run, so approving
 * one or changing its status does not disturb the others, and they can run in any order. If filing
 * gives no ID, the operation is called with 0. The list by applicant files nothing and shows what
 * is already there.
 */
const applications: ServiceExamples = {
  'BusinessTrip.BusinessTripApplicationCU': [fileApplication, 'ID'],
  'BusinessTrip.BTAByApplicantByCondition': [
    () =>
      BusinessTrip.BTAByApplicantByCondition({
        ApplicantUserCode: '500001',
        PageSize: 5,
        PageCount: 1,
      }),
    'RowCount',
    'ApplicantUsers.BTANr',
  ],
  'BusinessTrip.BusinessTripApplicationByID': [
    withApplication((ID) => BusinessTrip.BusinessTripApplicationByID({ ID })),
    'Detail.BTANr',
    'Detail.ApplicantUserName',
    'Detail.StatusCName',
    'Detail.Contents.Content.Segment.ArrivalCityName',
    'Detail.AApproveUser.UserName',
  ],
  'BusinessTrip.ActuallyApprovalAdd': [
    withApplication((BTAID) =>
      BusinessTrip.ActuallyApprovalAdd({ BTAID, UserCode: manager, IsPass: true, Remark: '同意' }),
    ),
  ],
  'BusinessTrip.BTAUpdateStatus': [
    withApplication((ID) => BusinessTrip.BTAUpdateStatus({ ID, StatusID: 6 })),
  ],
};

/**
 * Shared by adding and updating. It has no DeliveryAddressCode, which the update has to supply.
 */
const newAddress = {
  AccountCode: booker,
  Consignee: '陈立群',
  Phone: '13900000001',
  Address: '体育东路 8 号',
  IsDefault: true,
  CityCode: 'CNCAN',
  CountyCode: 'CNCANTHQ',
};

/**
 * Reading comes before writing in each pair, but the entries do not rely on that: the update
 * fetches the list for itself.
 */
const papers: ServiceExamples = {
  'DeliveryInfo.getList': [
    () => DeliveryInfo.getList({ AccountCode: booker }),
    'Result.DeliveryAddressDetails.DeliveryAddressCode',
    'Result.DeliveryAddressDetails.Consignee',
    'Result.DeliveryAddressDetails.IsDefault',
    'Result.DeliveryAddressDetails.Area.DistrictName',
  ],
  'DeliveryInfo.addDeliveryAddress': [() => DeliveryInfo.addDeliveryAddress(newAddress)],
  'DeliveryInfo.updateDeliveryAddress': [
    async () => {
      // An update needs the code of an existing address, so the booker's list is read first and
      // its first entry is taken.
      const known = await DeliveryInfo.getList({ AccountCode: booker });
      // The empty object covers both a missing reply and an empty list; the code is then undefined
      // and the update is sent all the same.
      const { DeliveryAddressCode } = known?.Result.DeliveryAddressDetails[0] ?? {};
      // Overwrites the first address with the example values, keeping nothing of it but its code.
      return DeliveryInfo.updateDeliveryAddress({ ...newAddress, DeliveryAddressCode });
    },
  ],
  'InvoiceInfo.getList': [
    () => InvoiceInfo.getList({ UserCode: booker }),
    'Result.InvoiceLists.ID',
    'Result.InvoiceLists.InvoiceTitle',
    'Result.InvoiceLists.TaxpayerIDNr',
  ],
  'InvoiceInfo.userInvoiceCU': [
    () =>
      InvoiceInfo.userInvoiceCU({
        UserCode: booker,
        InvoiceTypeID: '2',
        InvoiceTitle: '示范科技有限公司广州分公司',
        TaxpayerIDNr: '91440100000000003X',
      }),
  ],
};

/** Orders, what they are paid with, the journeys that they are for, and their papers. */
export const orderExamples = { ...orders, ...payments, ...applications, ...papers };
