/*
 * Asks for the trains of a day, or for one train by its code, and reads the replies into
 * `TrainRecord`s. `journeyOf` makes the body from a search, and both queries share `readTrain`.
 * Where no trains can be read, the first gives an empty list and the second `undefined`.
 */
import type { LegSearchRequest } from '@/booking/common/search/request';
import { restCall, shaped } from '@/net/facade';
import { listOrNone, or, record, textOrNumber, word, type Shape } from '@/net/shapes';
import type { TrainRecord } from './trains';

const seats = or(textOrNumber, '-');

const minutes: Shape<number> = (value) => {
  // `Number('')` would be 0, a journey without length; `|| NaN` turns empty text into `undefined`
  // instead. "95" gives 95.
  const read = Number(textOrNumber(value) || NaN);
  return Number.isNaN(read) ? undefined : read;
};

/** Classes that are missing can't be booked. */
export const readTrain: Shape<TrainRecord> = record({
  train_code: textOrNumber,
  from_station: word,
  arrive_station: word,
  from_time: word,
  arrive_time: word,
  cost_time: minutes,
  rz2_num: seats,
  rz1_num: seats,
  tdz_num: seats,
  swz_num: seats,
  yz_num: seats,
  yw_num: seats,
  rw_num: seats,
  gw_num: seats,
  wz_num: seats,
  rz2: seats,
  rz1: seats,
  tdz: seats,
  swz: seats,
  yz: seats,
  ywx: seats,
  rwx: seats,
  gwx: seats,
  wz: seats,
});

/** Cities go by their names. */
interface Journey {
  travel_time: string;
  from_station: string;
  arrive_station: string;
}

/**
 * Only the first leg is asked for. It needs both cities: with an empty list, reading `cityName`
 * throws.
 */
export const journeyOf = ({ departures, arrivals, departureDates }: LegSearchRequest): Journey => ({
  travel_time: departureDates[0]!,
  from_station: departures[0]!.cityName,
  arrive_station: arrivals[0]!.cityName,
});

/** All trains of a day. */
export const queryLeftTicket = shaped(
  restCall<object | null, Journey>('Train.QueryLeftTicket'),
  (answer) => record({ train_data: listOrNone(readTrain) })(answer)?.train_data ?? [],
);

/** One of them: nothing on a day on which it doesn't run. */
export const queryLeftTicketByTrainCode = shaped(
  restCall<object | null, Journey & Pick<TrainRecord, 'train_code'>>(
    'Train.QueryLeftTicketByTrainCode',
  ),
  (answer) => record({ train_data: readTrain })(answer)?.train_data,
);
