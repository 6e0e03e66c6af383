/** Product orders as servers send them. */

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

/**
 * Place 2 gives ID 3, the type 'CHD' and the certificate type 'ID', as 2 is even. The ticket
 * number takes just the digits of the order: 'P1.2' becomes 12, which makes '999-212345672'. So
 * the same person has different tickets in different orders. Names repeat from place 9 on.
 */
export const passenger = (place: number, StatusID = 22, order = 'P1') => ({
  ID: place + 1,
  Index: place,
  Name: people[place % people.length],
  Type: place === 2 ? 'CHD' : 'ADT',
  CertType: place % 2 ? 'PP' : 'ID',
  CertNr: `99000019880416${1000 + place}`,
  TicketNr: `999-2${order.replaceAll(/\D/g, '')}34567${place}`,
  StatusID,
});

/**
 * The airport's code also serves as its city's code.
 */
const airport = (AirportCode: string, CityName: string, AirportName: string, Terminal = '') => ({
  AirportCode,
  AirportName,
  CityCode: AirportCode,
  CityName,
  Terminal,
});
/**
 * Flights name their airports by the position in this list, 0 to 2, so new ones belong at the end.
 */
const places = [
  airport('CAN', '广州', '广州白云国际机场', 'T2'),
  airport('PEK', '北京', '北京首都国际机场', 'T3'),
  airport('HRB', '哈尔滨', '哈尔滨太平国际机场'),
];

/**
 * ElapsedTime is fixed and not worked out from start and end; 185 minutes fits 08:00 to 11:05.
 */
export const flight = (from: number, to: number, start: string, end: string, number: string) => ({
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

/**
 * Needs at least one flight. The cities come from the first departure and the last arrival, so 0
 * to 1 followed by 1 to 2 reads 广州 to 哈尔滨, without the stop.
 */
export const segment = (Flights: ReturnType<typeof flight>[]) => ({
  DepartureCity: { CityName: Flights[0]!.DepartureAirport!.CityName },
  ArrivalCity: { CityName: Flights.at(-1)!.ArrivalAirport!.CityName },
  Flights,
});

/**
 * One object shared by the orders; its EI text is also the rule of each flight ticket.
 */
const Policy = {
  CostCenterInfo: '市场推广',
  ContrReason: '行程时间紧张',
  ContrContent: '未预订前后 2 小时内的最低价航班',
  EI: '起飞前 24 小时以前退票收取票价 10%。<br />不得签转。',
};

/**
 * The rest is spread last and replaces whole fields, without merging nested ones: a Policy given
 * there drops this one entirely.
 */
export const order = (OrderID: string, rest: object) => ({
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

/**
 * One adult costs 1280 + 50 = 1330, so three travellers make the 3990 that callers pass as
 * TotalAmount. The total isn't worked out here.
 */
export const flights = (OrderID: string, Segments: object[], rest: object) =>
  order(OrderID, {
    Ticket: {
      Rule: Policy.EI,
      Segments,
      Expenses: [{ TicketPrice: 1280, Tax: 50, PassengerTypeCode: 'ADT' }],
    },
    ...rest,
  });

/**
 * Seat lists three berths in one text, and 547 × 3 = 1641 is the total for three passengers.
 * Callers with other passengers change neither.
 */
export const train = (OrderID: string, number: string, start: string, end: string, rest: object) =>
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

/**
 * The guests are places in the list of people. One room at 760 for 3 days makes the total of 2280,
 * which stays the same whatever dates are given.
 */
export const hotel = (name: string, start: string, end: string, guests: number[]) =>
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
