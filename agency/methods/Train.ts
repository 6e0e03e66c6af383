import type { Data } from '../data';
import { date, text, type Args } from '../fields';
import { rest, type Methods } from '../method';
import { refuse } from '../refusal';
import { trainRecord, trainsOn } from '../trains/offers';
import { railCity } from '../trains/stations';
import { stopsOf, type Ride } from '../trains/stops';

const journey = { travel_time: date, from_station: text, arrive_station: text };

/** All trains of a day. Their numbers are remembered: whoever asks for the stops tells nothing else. */
function search(wanted: Args<typeof journey>, { trainSearches: { seen, count } }: Data) {
  const cities = [railCity(wanted.from_station), railCity(wanted.arrive_station)] as const;
  if (cities[0] === cities[1]) refuse('出发和抵达城市不能相同');
  const trains = trainsOn(...cities, wanted.travel_time.slice(0, 10), count);
  for (const train of trains) seen.set(train.code, { ...train, cities });
  return trains.map(trainRecord);
}

/** A train that somebody has seen, or booked. */
function findRide(code: string, { trainSearches, bookedOrders }: Data): Ride {
  const seen = trainSearches.seen.get(code);
  if (seen) return seen;
  const booked = bookedOrders
    .flatMap(({ ProductSalesOrders }) => ProductSalesOrders)
    .flatMap(({ TrainDetails = [] }) => TrainDetails)
    .find(({ TrainNr }) => TrainNr === code);
  if (!booked) return refuse('没有查到该车次的时刻表');
  return {
    code,
    from: booked.DepartureTrainStationName,
    to: booked.ArrivalTrainStationName,
    cities: [railCity(booked.DepartureCity), railCity(booked.ArrivalCity)],
    departure: booked.DepartureDate,
    minutes: Number(booked.ElapsedTime),
  };
}

export const Train: Methods = {
  /** Cities go by their names. */
  QueryLeftTicket: rest(journey, (wanted, { data }) => ({ train_data: search(wanted, data) })),

  /** One of them, or nothing on a day on which it has left or does not run. */
  QueryLeftTicketByTrainCode: rest(
    { ...journey, train_code: text },
    ({ train_code, ...wanted }, { data }) => ({
      train_data: search(wanted, data).find((one) => one.train_code === train_code) ?? null,
    }),
  ),

  QueryStopStation: rest({ train_code: text }, ({ train_code }, { data }) => ({
    train_stationinfo: stopsOf(findRide(train_code, data)),
  })),
};
