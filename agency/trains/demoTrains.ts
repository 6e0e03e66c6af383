import { isoTime, moment } from '../dates';
import { classesOf, priceIn } from './kinds';

/** Number, cities, stations, start, minutes on the way, price of the cheapest class. */
const table = `
G6018 深圳-长沙 深圳北 长沙南 09:10 195 388
G80 广州-北京 广州南 北京西 10:00 480 862
D7505 广州-深圳 广州东 深圳 08:32 79 79
G1305 上海-杭州 上海虹桥 杭州东 14:05 45 73
Z100 广州-上海 广州 上海南 20:05 690 203`;

/** Those that the demo orders are for. They stand in the timetable beside all others. */
export const demoTrains = table
  .trim()
  .split('\n')
  .map((line) => {
    const [code = '', cities = '', from = '', to = '', start = '', ...rest] = line.split(' ');
    const [minutes = 0, fare = 0] = rest.map(Number);
    return { code, cities, from, to, start, minutes, fare };
  });

/** What the agency takes for each ticket. */
const FEE = 10;

const demoClass = (code: string) => (code.startsWith('Z') ? '软卧' : '二等座');

/** A train by its line above, and when it starts: so many days from now, or at a moment. */
export function rail(line: number, start: number | string, travellers: number[]) {
  const { code, cities, from, to, minutes, fare, ...train } = demoTrains[line]!;
  const seats = classesOf(code).find(({ name }) => name === demoClass(code))!;
  const price = priceIn(seats, fare);
  const [DepartureCity = '', ArrivalCity = ''] = cities.split('-');
  const DepartureDate = typeof start === 'string' ? start : moment(start, train.start);
  const TotalAmount = (price + FEE) * travellers.length;
  return {
    ProductCategoryID: 3,
    TotalAmount,
    PSOPassengers: travellers.map((PassengerIndex) => ({ PassengerIndex })),
    TrainDetails: [
      {
        TrainNr: code,
        CabinClass: seats.name,
        Seat: '',
        DepartureTrainStationName: from,
        ArrivalTrainStationName: to,
        DepartureCity,
        ArrivalCity,
        DepartureDate,
        ArrivalDate: isoTime(DepartureDate, minutes),
        ElapsedTime: minutes,
      },
    ],
    TrainExpenses: [{ TicketPrice: price, OtherFee: FEE, Qty: travellers.length, TotalAmount }],
  };
}
