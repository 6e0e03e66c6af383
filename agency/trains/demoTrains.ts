import { isoTime, moment } from '../dates';

/** A train, two stations with their cities, the start, the minutes on the way, the price, the seats. */
const trains = `
G6018 深圳北 深圳 长沙南 长沙 09:10 195 388
G80 广州南 广州 北京西 北京 10:00 480 862
D7505 广州东 广州 深圳 深圳 08:32 79 79
G1305 上海虹桥 上海 杭州东 杭州 14:05 45 73
D936 广州南 广州 上海虹桥 上海 20:05 690 641 软卧`
  .trim()
  .split('\n');

const FEE = 10;

/** A train by its line above and the days until it starts. */
export function rail(line: number, days: number, travellers: number[]) {
  const [TrainNr = '', from = '', fromCity = '', to = '', toCity = '', start = '', ...rest] =
    trains[line]!.split(' ');
  const [minutes = 0, price = 0] = rest.map(Number);
  const CabinClass = rest[2] ?? '二等座';
  const DepartureDate = moment(days, start);
  return {
    ProductCategoryID: 3,
    TotalAmount: (price + FEE) * travellers.length,
    PSOPassengers: travellers.map((PassengerIndex) => ({ PassengerIndex })),
    TrainDetails: [
      {
        TrainNr,
        CabinClass,
        Seat: travellers.map((index) => `${index + 3}F`).join(''),
        DepartureTrainStationName: from,
        ArrivalTrainStationName: to,
        DepartureCity: fromCity,
        ArrivalCity: toCity,
        DepartureDate,
        ArrivalDate: isoTime(DepartureDate, minutes),
        ElapsedTime: minutes,
      },
    ],
    TrainExpenses: [{ TicketPrice: price, Qty: travellers.length }],
  };
}
