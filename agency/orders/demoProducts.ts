import dayjs from 'dayjs';
import { cityOfAirport, findCity } from '../data/cities';
import { hotelsOf } from '../data/hotels';
import { day } from '../dates';
import { isoTime } from './bookedOrder';

/** An airline and its number, two airports, the start, the minutes on the way, the price. */
const flights = `
CZ 3101 CAN PKX 08:00 185 1280
CZ 3106 PKX CAN 17:30 195 1350
MU 5302 SHA CAN 09:25 150 960
ZH 9101 SZX PEK 10:15 190 1420
CA 4307 CTU SZX 13:40 145 890
HU 7808 PEK SZX 19:05 200 1180
CZ 385 CAN NRT 09:10 260 2860
CZ 386 NRT CAN 15:20 305 2860`
  .trim()
  .split('\n');

/** A train, two stations with their cities, the start, the minutes on the way, the price. */
const trains = `
G6018 深圳北 深圳 长沙南 长沙 09:10 195 388
G80 广州南 广州 北京西 北京 10:00 480 862
D7505 广州东 广州 深圳 深圳 08:32 79 79
G1305 上海虹桥 上海 杭州东 杭州 14:05 45 73`
  .trim()
  .split('\n');

export const RULES =
  '起飞前 24 小时以前退票收取票价 10%，以后收取 30%。<br />同舱位改期免费，升舱补足差价。<br />不得签转。';

/** Where flights leave and arrive, at airports that have several. */
const terminals: Record<string, string> = { CAN: 'T2', PEK: 'T3', SHA: 'T2', CTU: 'T2', NRT: 'T1' };

export const AIRPORT_TAX = 50;
const TRAIN_FEE = 10;

const times = (days: number, start = '', minutes = '0') => {
  const departure = dayjs(`${day(days)}T${start}`);
  return [isoTime(departure), isoTime(departure.add(Number(minutes), 'minute'))] as const;
};

const indexes = (travellers: number[]) => travellers.map((PassengerIndex) => ({ PassengerIndex }));

export function flight(line: number, days: number, Direction: number) {
  const [MarketingAirline = '', FlightNr = '', from = '', to = '', start, minutes, price] =
    flights[line]!.split(' ');
  const [TakeOffDate, ArrivalDate] = times(days, start, minutes);
  return {
    Direction,
    MarketingAirline,
    FlightNr,
    DepartureAirport: from,
    DepartureTerminal: terminals[from],
    ArrivalAirport: to,
    ArrivalTerminal: terminals[to],
    TakeOffDate,
    ArrivalDate,
    AirEquipmentType: '321',
    ElapsedMimutes: Number(minutes),
    CabinClass: 'Y',
    CabinCode: 'M',
    price: Number(price),
  };
}

/** Flights by their lines above and the days until they start. */
export function air(legs: [line: number, days: number][], travellers: number[]) {
  const TicketDetails = legs.map(([line, days], index) => flight(line, days, index + 1));
  const TicketPrice = TicketDetails.reduce((total, { price }) => total + price, 0);
  const isAbroad = TicketDetails.some((one) => !cityOfAirport(one.ArrivalAirport)?.IsInternal);
  return {
    ProductCategoryID: isAbroad ? 9 : 8,
    TotalAmount: (TicketPrice + AIRPORT_TAX) * travellers.length,
    PSOPassengers: indexes(travellers),
    TicketDetails,
    TicketExpenses: [{ TicketPrice, Tax: AIRPORT_TAX, OtherFee: 0 }],
    PSOQuotePrices: [{ Discount: 8.5 }],
  };
}

export function rail(line: number, days: number, travellers: number[]) {
  const [TrainNr = '', from = '', fromCity = '', to = '', toCity = '', start, minutes, price] =
    trains[line]!.split(' ');
  const [DepartureDate, ArrivalDate] = times(days, start, minutes);
  return {
    ProductCategoryID: 3,
    TotalAmount: (Number(price) + TRAIN_FEE) * travellers.length,
    PSOPassengers: indexes(travellers),
    TrainDetails: [
      {
        TrainNr,
        CabinClass: '二等座',
        Seat: travellers.map((index) => `${index + 3}F`).join(''),
        DepartureTrainStationName: from,
        ArrivalTrainStationName: to,
        DepartureCity: fromCity,
        ArrivalCity: toCity,
        DepartureDate,
        ArrivalDate,
        ElapsedTime: Number(minutes),
      },
    ],
    TrainExpenses: [{ TicketPrice: Number(price), Qty: travellers.length }],
  };
}

/** A room for each traveller. */
export function stay(
  city: string,
  house: number,
  [from, nights]: [days: number, nights: number],
  travellers: number[],
) {
  const hotel = hotelsOf(findCity(city)!)[house]!;
  const room = { RoomTypeName: '高级大床房', BreakfastName: '含双早' };
  return {
    ProductCategoryID: 2,
    TotalAmount: hotel.Price * nights * travellers.length,
    PSOPassengers: indexes(travellers),
    PSOHotel: {
      HotelCName: hotel.HotelName,
      HotelEName: hotel.HotelEName,
      HotelAddress: hotel.Address,
      HotelReceptionTel: hotel.Tel,
      CheckInDate: day(from),
      CheckOutDate: day(from + nights),
      HotelRoomTypes: [
        { ...room, RoomPrice: hotel.Price, RoomQty: travellers.length, DayQty: nights },
      ],
    },
    HotelDetails: travellers.map(() => room),
  };
}

export const insurance = (from: number, until: number, travellers: number) => ({
  ProductCategoryID: 4,
  TotalAmount: 90 * travellers,
  PSOInsurance: {
    ProductCode: '2101',
    ProductName: '环球旅行保障计划（尊享版）',
    EffectiveStart: `${day(from)}T00:00:00`,
    EffectiveEnd: `${day(until)}T23:59:59`,
  },
});

export const visa = (travellers: number) => ({
  ProductCategoryID: 5,
  TotalAmount: 350 * travellers,
  PSOVisa: { VisaName: '日本单次旅游签证', StopMaxDay: 15, ValidDay: 90 },
});

/** Something to do, on a day from today. */
export const activity = (ProductName: string, price: number, days: number, travellers: number) => ({
  ProductCategoryID: 796,
  TotalAmount: price * travellers,
  PSOTravelProducts: [{ ProductName, UseDate: `${day(days)}T09:00:00` }],
});

export const car = (from: string, to: string, days: number, price: number) => ({
  ProductCategoryID: 809,
  TotalAmount: price,
  PSOCarRentals: [
    {
      PickUpLocation: from,
      ReturnLocation: to,
      PickUpDate: `${day(days)}T09:30:00`,
      BrandName: '舒适型 5 座轿车',
    },
  ],
});
