import { chinaTime, dayOf } from '../dates';
import type { testAgency } from '../testing';
import type { TrainRecord } from '../trains/offers';
import { later, orderDesk, personal } from './orderDesk';

const today = Date.now();
/** So many days from now, also when the agency's clock has gone past midnight. */
export const on = (days: number) => dayOf(today, days);

export const people = ['甲', '乙', '丙'].map((PassengerName) => ({
  PassengerName,
  PassengerTypeCode: 'ADT',
  CertNr: `C${PassengerName}`,
}));

/** The first with this many second-class seats left, or enough. */
export const withSeats = (all: TrainRecord[], left?: number) =>
  all.find(({ rz2_num }) => (left ? Number(rz2_num) === left : Number(rz2_num) > 7))!;

/** Seats as the app orders them; for somebody on the first, and so on. */
export function seats(train: TrainRecord, date: string, count: number, more: object = {}) {
  const departure = `${date}T${train.from_time}`;
  const TicketPrice = Number(train.rz2);
  const TotalAmount = (TicketPrice + 10) * count;
  return {
    ...personal,
    ProductCategoryID: 3,
    TotalAmount,
    PSOPassengers: people.slice(0, count).map((_, PassengerIndex) => ({ PassengerIndex })),
    TrainDetails: [
      {
        TrainNr: train.train_code,
        CabinClass: '二等座',
        Seat: '',
        DepartureTrainStationName: train.from_station,
        ArrivalTrainStationName: train.arrive_station,
        DepartureCity: '广州',
        ArrivalCity: '北京',
        DepartureDate: departure,
        ArrivalDate: chinaTime(departure).add(train.cost_time, 'minute').format('YYYY-MM-DDTHH:mm'),
        ElapsedTime: train.cost_time,
        ...more,
      },
    ],
    TrainExpenses: [{ TicketPrice, OtherFee: 10, Qty: count, TotalAmount }],
  };
}

/** Orders seats on trains from Guangzhou to Beijing. */
export function trainDesk(agency: ReturnType<typeof testAgency>) {
  const desk = orderDesk(agency);
  const { pay, place, read } = desk;

  async function trains(travel_time: string) {
    const args = { travel_time, from_station: '广州', arrive_station: '北京' };
    const { Result } = await agency.rest('Train.QueryLeftTicket', args);
    return (Result as { train_data: TrainRecord[] }).train_data;
  }

  /** With everybody's ticket for the first train that has seats. */
  async function issued(date: string, count: number, more: object = {}) {
    const train = withSeats(await trains(date));
    const order = await place([{ ...seats(train, date, count), ...more }], {
      Passengers: people.slice(0, count),
    });
    later(10);
    if ((await read(order)).IsPayable) await pay(order);
    later(60);
    return { order, train };
  }

  return { ...desk, trains, issued };
}
