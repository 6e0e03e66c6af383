/*
 * Searches trains between two cities, tells a train's stops, and passes changes and refunds of
 * tickets on to the order functions. A search puts every train that it finds into the railway's
 * seen map under its code. A later question for stops brings nothing but that code, so it needs an
 * earlier search or a booking of that train. Changes and refunds touch neither: their fields are
 * declared here, and the vendor functions work on the shared data.
 */
import type { Data } from '../data';
import {
  anything,
  date,
  list,
  number,
  oneOf,
  optional,
  record,
  text,
  webAddress,
  whole,
  type Args,
} from '../fields';
import { rest, type Methods } from '../method';
import { holdSeats, refundTrain, takeSeats } from '../orders/trainVendor';
import { refuse } from '../refusal';
import { trainRecord, trainsOn } from '../trains/offers';
import { railCity } from '../trains/stations';
import { stopsOf, type Ride } from '../trains/stops';

const journey = { travel_time: date, from_station: text, arrive_station: text };

/** All trains of a day. Their numbers are remembered: whoever asks for the stops tells nothing else. */
function search(wanted: Args<typeof journey>, { railway: { seen, count } }: Data) {
  // The tuple type that as const gives lets the pair be spread into the first two parameters of
  // trainsOn.
  const cities = [railCity(wanted.from_station), railCity(wanted.arrive_station)] as const;
  // Compared after railCity, so two different texts that lead to the same city are refused as
  // well.
  if (cities[0] === cities[1]) refuse('出发和抵达城市不能相同');
  // Only the first ten characters count, so 2030-05-01 08:00:00 searches the whole of 2030-05-01.
  const trains = trainsOn(...cities, wanted.travel_time.slice(0, 10), count);
  // A later search overwrites an entry with the same code, so stops are told for the cities and
  // day searched last.
  for (const train of trains) seen.set(train.code, { ...train, cities });
  return trains.map(trainRecord);
}

/** A train that somebody has seen, or booked. */
function findRide(code: string, { railway, bookedOrders }: Data): Ride {
  const seen = railway.seen.get(code);
  if (seen) return seen;
  // Orders without TrainDetails count as empty. If several bookings have the code, the first one
  // in the list decides.
  const booked = bookedOrders
    .flatMap(({ ProductSalesOrders }) => ProductSalesOrders)
    .flatMap(({ TrainDetails = [] }) => TrainDetails)
    .find(({ TrainNr }) => TrainNr === code);
  if (!booked) return refuse('没有查到该车次的时刻表');
  // Rebuilds from the booking what a search would have remembered, with the cities put through
  // railCity as there.
  return {
    code,
    from: booked.DepartureTrainStationName,
    to: booked.ArrivalTrainStationName,
    cities: [railCity(booked.DepartureCity), railCity(booked.ArrivalCity)],
    departure: booked.DepartureDate,
    minutes: Number(booked.ElapsedTime),
  };
}

/**
 * Both ticket queries run the same search, so asking for a single train also remembers the others
 * of that day.
 */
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

  /** Holds seats on another train for people who have tickets. */
  ToChange: rest(
    {
      order_id: text,
      merchant_order_id: text,
      from_station_code: text,
      from_station_name: text,
      to_station_code: text,
      to_station_name: text,
      isChangeTo: oneOf('0'),
      out_ticket_billno: text,
      change_train_no: text,
      change_from_time: date,
      change_to_time: date,
      seat_type: text,
      change_seat_type: text,
      callbackurl: webAddress,
      ticketinfo: list(record({ user_name: text, user_ids: text, old_ticket_no: text })),
      ExpenseInfos: list(
        record({
          PassengerTypeCode: text,
          Qty: whole,
          TicketPrice: number,
          OtherFee: oneOf(0),
          TotalAmount: number,
          CurrencyID: oneOf(4),
        }),
      ),
    },
    (asked, { data }) => holdSeats(asked, data),
  ),

  /** Gives people the tickets for them, in place of those that they have. */
  ConfirmChange: rest(
    {
      order_id: text,
      new_merchant_order_id: text,
      callbackurl: webAddress,
      ToChangeInfo: record({ return_code: oneOf('000') }),
      UseStatus: oneOf(1),
    },
    ({ new_merchant_order_id }, { data }) => takeSeats(new_merchant_order_id, data),
  ),

  RefundTicketV2: rest(
    {
      order_id: text,
      merchant_order_id: text,
      comment: text,
      refund_picture_url: optional(text),
      refund_result_url: webAddress,
      refund_type: oneOf('all', 'part'),
      /** 3: tickets that were changed before. */
      refund_order_type: oneOf('1', '3'),
      refundinfo: list(
        record({
          bx: oneOf('false'),
          ticket_type: oneOf(0, 1),
          id_type: anything,
          user_ids: text,
          user_name: text,
        }),
      ),
    },
    (asked, { data }) => refundTrain(asked, data),
  ),
};
