import { mergeTrade } from '@/booking/common/trade/mergedTrade';
import { readTrade } from '@/net/services/Trade';

/** Orders as servers send them. */

const people = [
  '李静怡',
  '买买提·艾力',
  '周以宁',
  '欧阳震华',
  'O’BRIEN/MARY',
  '陈小满',
  '林一',
  '郑二',
  '王三',
];

const passenger = (place: number, StatusID = 22, order = 'P1') => ({
  ID: place + 1,
  Index: place,
  Name: people[place % people.length],
  Type: place === 2 ? 'CHD' : 'ADT',
  CertType: place % 2 ? 'PP' : 'ID',
  CertNr: `99000019880416${1000 + place}`,
  TicketNr: `999-2${order.replaceAll(/\D/g, '')}34567${place}`,
  StatusID,
});

const airport = (AirportCode: string, CityName: string, AirportName: string, Terminal = '') => ({
  AirportCode,
  AirportName,
  CityCode: AirportCode,
  CityName,
  Terminal,
});
const places = [
  airport('CAN', '广州', '广州白云国际机场', 'T2'),
  airport('PEK', '北京', '北京首都国际机场', 'T3'),
  airport('HRB', '哈尔滨', '哈尔滨太平国际机场'),
];

const flight = (from: number, to: number, start: string, end: string, number: string) => ({
  FlightNumber: number,
  Equipment: '321',
  MarketingAirline: { Code: 'CZ' },
  DepartureTime: start,
  ArrivalTime: end,
  ElapsedTime: 185,
  CabinLevel: 'Y',
  Cabin: 'M',
  DepartureAirport: places[from],
  ArrivalAirport: places[to],
});

const segment = (Flights: ReturnType<typeof flight>[]) => ({
  DepartureCity: { CityName: Flights[0]!.DepartureAirport!.CityName },
  ArrivalCity: { CityName: Flights.at(-1)!.ArrivalAirport!.CityName },
  Flights,
});

const Policy = {
  CostCenterInfo: '市场推广',
  ContrReason: '行程时间紧张',
  ContrContent: '未预订前后 2 小时内的最低价航班',
  EI: '起飞前 24 小时以前退票收取票价 10%。<br />不得签转。',
};

const order = (OrderID: string, rest: object) => ({
  OrderID,
  OrderType: 8,
  BusinessTypeID: 1,
  StatusID: 11,
  StatusName: '已出票',
  TravelNatureCode: 'Public',
  TravelPurpose: '拜访客户',
  Policy,
  QuotePrices: [{ Discount: 8.5 }],
  ...rest,
});

const flights = (OrderID: string, Segments: object[], rest: object) =>
  order(OrderID, {
    Ticket: {
      Rule: Policy.EI,
      Segments,
      Expenses: [{ TicketPrice: 1280, Tax: 50, PassengerTypeCode: 'ADT' }],
    },
    ...rest,
  });

const out = segment([
  flight(0, 1, '2027-03-04T08:00:00', '2027-03-04T11:05:00', '3101'),
  flight(1, 2, '2027-03-04T13:10:00', '2027-03-05T00:15:00', '6202'),
]);
const later = segment([flight(0, 2, '2027-03-05T08:00:00', '2027-03-05T12:05:00', '3203')]);
const back = segment([flight(2, 0, '2027-03-08T18:00:00', '2027-03-08T22:40:00', '3204')]);

const there = { Intro: '广州-哈尔滨' };
const home = { Intro: '哈尔滨-广州' };

const changed = [
  flights('P1', [out], {
    ...there,
    TotalAmount: 3990,
    Passengers: [passenger(0, 18), passenger(1), passenger(2, 32)],
  }),
  flights('P2', [back], {
    ...home,
    TotalAmount: 3990,
    Passengers: [0, 1, 2].map((place) => passenger(place, 22, 'P2')),
  }),
  flights('P1.1', [later], {
    ...there,
    BusinessTypeID: 2,
    StatusID: 18,
    StatusName: '改签完成',
    TotalAmount: 120,
    Passengers: [passenger(0, 22, 'P1.1')],
  }),
  flights('P1.2', [out], {
    ...there,
    BusinessTypeID: 4,
    StatusID: 20,
    StatusName: '退款完成',
    TotalAmount: -1202,
    Passengers: [passenger(2, 32, 'P1.2')],
  }),
];

const train = (OrderID: string, number: string, start: string, end: string, rest: object) =>
  order(OrderID, {
    OrderType: 3,
    Intro: '广州南-上海虹桥',
    EurailP2P: {
      Segments: [
        {
          Trains: [
            {
              TrainNumber: number,
              DepartureTime: start,
              ArrivalTime: end,
              DepartureStation: { StationName: '广州南' },
              ArrivalStation: { StationName: '上海虹桥' },
              CabinLevel: '二等卧',
              CabinCode: '09车',
              Seat: '03号上铺,03号下铺,04号上铺',
            },
          ],
        },
      ],
      Expenses: [{ TicketPrice: 547, PassengerQty: 3 }],
    },
    ...rest,
  });

const trains = [
  train('R1', 'D938', '2027-03-04T20:20:00', '2027-03-05T07:24:00', {
    TotalAmount: 1641,
    Passengers: [passenger(0), passenger(1), passenger(2, 18)],
  }),
  train('R1.1', 'D936', '2027-03-05T19:55:00', '2027-03-06T06:58:00', {
    BusinessTypeID: 2,
    StatusID: 18,
    Passengers: [passenger(2)],
  }),
  train('R1.2', 'D940', '2027-03-06T19:55:00', '2027-03-07T06:58:00', {
    BusinessTypeID: 2,
    StatusID: 48,
    Passengers: [passenger(1, 0)],
  }),
];

const hotel = (name: string, start: string, end: string, guests: number[]) =>
  order('H', {
    OrderType: 2,
    Intro: name,
    TotalAmount: 2280,
    Passengers: guests.map((place) => passenger(place)),
    Hotal: {
      HotelName: name,
      HotelAddress: '上海市黄浦区滨江大道 1 号',
      CheckInDate: start,
      CheckOutDate: end,
      Rooms: [{ RoomTypeName: '高级双床房', BreakfastName: '含双早' }],
      Expenses: [{ RoomPrice: 760, RoomQty: 1, DayQty: 3 }],
    },
  });

const addOns = [
  order('I', {
    OrderType: 4,
    Intro: '环球旅行保障计划（尊享版）',
    TotalAmount: 180,
    Insure: {
      ProductCode: '2101',
      EffectiveStart: '2027-03-04T00:00:00',
      EffectiveEnd: '2027-03-08T23:59:59',
    },
  }),
  order('V', {
    OrderType: 5,
    Intro: '日本单次旅游签证',
    TotalAmount: 700,
    Visa: { StopMaxDay: 15, ValidDay: 90 },
  }),
];

const tradeOf = (Orders: object[], rest?: object) =>
  mergeTrade(
    readTrade({
      TradeID: 'T270101000318',
      BookerID: '500001',
      BookerName: '陈立群',
      CreateTime: '2027-03-01T10:20:00',
      TotalAmount: 6898,
      PaymentMethodID: 5,
      ContactPerson: '陈立群',
      ContactMobile: '13900000001',
      ContactEmail: 'liqun.chen@example.com',
      Orders,
      ...rest,
    })!,
  );

export const trades = {
  '往返机票：一人改签，一人退票': tradeOf(changed, { Remark: '两位同事请安排相邻座位。' }),
  '国际机票、保险与签证': tradeOf([
    flights('A', [out, back], {
      ...there,
      OrderType: 9,
      TotalAmount: 6120,
      Passengers: [passenger(1)],
    }),
    ...addOns,
  ]),
  '夜车：一人改签，一次改签失败': tradeOf(trains),
  两家酒店: tradeOf([
    hotel('上海锦溪国际酒店', '2027-03-04', '2027-03-07', [0, 1]),
    hotel('苏州平江路临顿里精品酒店暨会议中心', '2027-03-07', '2027-03-08', [2]),
  ]),
  只有保险: tradeOf(addOns.slice(0, 1), { PaymentMethodID: 1 }),
};

/** Many travellers on many flights. */
export const largeTrade = (travellers: number, legs: number) =>
  tradeOf(
    Array.from({ length: legs }, (_, leg) => {
      const day = `2027-03-${10 + leg}`;
      const way = flight(
        leg % 2,
        1 - (leg % 2),
        `${day}T08:00:00`,
        `${day}T11:05:00`,
        `${3100 + leg}`,
      );
      return flights(`P${leg}`, [segment([way])], {
        Intro: `第${leg + 1}程`,
        TotalAmount: 1330 * travellers,
        Passengers: Array.from({ length: travellers }, (__, place) =>
          passenger(place, 22, `P${leg}`),
        ),
      });
    }),
  );
