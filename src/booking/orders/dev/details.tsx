/*
 * Holds sample orders for the gallery and the properties with which the order and payment pages
 * are opened during development. The samples have the raw field names of the server and pass
 * through OrderDetail before OrderView draws them, so reading is exercised as well. Changed
 * tickets are built by spreading a small change over a booked product.
 */
import type { AreaExamples } from '@/components/dev/Examples';
import { OrderView } from '../followed/OrderView';
import { OrderDetail } from '../followed/records';

/**
 * Two kinds of certificate, and one name with a dot in it. The flight takes both people, the train
 * only the first.
 */
const travellers = [
  { PassengerName: '李静怡', CertTypeCode: 'ID', CertNr: '990000198804160049' },
  { PassengerName: '买买提·艾力', CertTypeCode: 'PP', CertNr: 'E00000001' },
];

/**
 * The sums agree: 2610 plus 50 tax is 2660, and two travellers make 5320. The second leg leaves
 * out terminals, aircraft and cabin to show a leg with gaps.
 */
const flight = {
  ProductCategoryID: 8,
  Intro: '广州-北京-哈尔滨',
  PSOTypeID: 1,
  CustomerDocStatusID: 11,
  CustomerDocStatusCName: '已出票',
  TotalAmount: 5320,
  TicketDetails: [
    {
      TakeOffDate: '2027-03-04T08:00:00',
      ArrivalDate: '2027-03-04T11:05:00',
      DepartureAirport: 'CAN',
      ArrivalAirport: 'PEK',
      DepartureTerminal: 'T2',
      ArrivalTerminal: 'T3',
      CarrierAirline: 'CZ',
      CarrierFlightNr: '3101',
      AirEquipmentType: '321',
      CabinClass: 'W',
      CabinCode: 'P',
    },
    {
      TakeOffDate: '2027-03-04T13:10:00',
      ArrivalDate: '2027-03-04T15:15:00',
      DepartureAirport: 'PEK',
      ArrivalAirport: 'HRB',
      CarrierAirline: 'CZ',
      CarrierFlightNr: '6202',
    },
  ],
  TicketExpenses: [{ TicketPrice: 2610, Tax: 50 }],
  PSOPassengers: travellers,
};

/**
 * ElapsedTime matches the two times: from 08:00 to 10:30 is 150 minutes.
 */
const train = {
  ProductCategoryID: 3,
  Intro: '广州南-长沙南',
  PSOTypeID: 1,
  CustomerDocStatusID: 11,
  TotalAmount: 314,
  TrainDetails: [
    {
      DepartureDate: '2027-03-08T08:00:00',
      ArrivalDate: '2027-03-08T10:30:00',
      DepartureCity: '广州南',
      ArrivalCity: '长沙南',
      TrainNr: 'G1002',
      ElapsedTime: '150',
      CabinClass: '二等座',
    },
  ],
  PSOPassengers: [
    { ...travellers[0], PassengerTypeCode: 'ADT', TicketNrDisplay: 'E123456789 05车厢12A号' },
  ],
};

/**
 * Has to be spread after the product, so that its type 2 and status 18 replace the 1 and 11 of the
 * booking. Route and price stay as they were.
 */
const change = { PSOTypeID: 2, CustomerDocStatusID: 18, CustomerDocStatusCName: '改签完成' };

/** Orders as the server sends them. */
const orders: Record<string, object> = {
  '机票改签，一位旅客改了航班': {
    CustomerDocStatusCName: '改签完成',
    ProductSalesOrders: [flight, { ...flight, ...change, PSOPassengers: travellers.slice(0, 1) }],
  },
  '火车票改签，因公': {
    CustomerDocStatusCName: '订单提交成功',
    IsContrPolicy: true,
    ProductSalesOrders: [
      {
        ...train,
        TravelNatureCode: 'Public',
        PaymentMethodID: 1,
        SubProductCategoryCName: '火车票',
        TravelPurpose: '拜访客户',
        ContrReason: '未提前 3 天预订',
      },
      { ...train, ...change },
    ],
  },
  没有产品: {},
};

/**
 * Spread before each sample, which may override it. The total is that of the flight and the train
 * together, 5320 + 314 = 5634, and it is the same for all samples, even the one without products.
 */
const common = {
  SOShortNr: 'T1',
  BookerName: '李静怡',
  OrderDate: '2027-03-01',
  TotalAmount: 5634,
};
/**
 * HRB is left out, so the lookup gives an empty name for it and the gallery shows an airport that
 * has none.
 */
const airports: Record<string, string> = { CAN: '广州白云国际机场', PEK: '北京首都国际机场' };

/** One of the local agency that nobody has paid yet. */
const toPay = {
  SOShortNr: 'T700010',
  BookerID: '500001',
  BookerName: '陈立群',
  ContactMobile: '13900000001',
  ContactEmail: 'chen@example.com',
  TotalAmount: 1420,
  BalanceAmount: 1420,
  ReceivedAmount: 0,
};

/**
 * The payment entries are both taken from toPay, so the web page and the order agree on number and
 * amount. Nothing has been received yet, which leaves the full 1420 as the balance.
 */
export const details: AreaExamples = {
  gallery: {
    订单详情: Object.entries(orders).map(([title, order]) => ({
      title,
      // The sample is read when the example is drawn, not when the module loads.
      Example: () => (
        <OrderView
          order={OrderDetail({ ...common, ...order })!}
          getAirportName={(code = '') => airports[code] ?? ''}
        />
      ),
    })),
  },
  properties: {
    OrderDetailPage: { OrderId: 'T700001', BookerID: '500001' },
    SalesOrderDetailPage: { OrderID: 'T700001', BookerID: '500001' },
    WebPayPage: {
      OrderID: toPay.SOShortNr,
      PayMoney: toPay.TotalAmount,
      LoginAccount: toPay.ContactMobile,
      AccountNo: toPay.BookerID,
    },
    PayOrder: { OrderInfo: toPay },
  },
};
