/*
 * Supplies tests with booking stores for trains that the local agency offers. `seats` asks it for
 * the trains of a day and picks the first that suits; its result goes to `orderOf`, which adds a
 * fixed user. The request made by `search` is used for the query and then kept as part of the
 * chosen train.
 */
import { BOOKER } from '@/booking/common/order/testing';
import type { LegSearchRequest } from '@/booking/common/search/request';
import { daysLater, timeInChina } from '@/i18n/times';
import type { BookingUser } from '@/net/bookingUser';
import { restCall } from '@/net/facade';
import type { TrainOrderProps } from '../pages';
import { canBook, seatClasses, type TrainRecord } from '../trains';
import { TrainBookingStore } from './TrainBookingStore';

/** For tests: orders of trains that the local agency sells. */

const queryLeftTicket = restCall<{ train_data: TrainRecord[] }>('Train.QueryLeftTicket');

const place = (cityCode: string, cityName: string) => ({ cityCode, cityName });

/**
 * `more` is spread last, so a test can replace any of these defaults. The date is counted from
 * today in China, which keeps it in the future whenever the tests run.
 */
export const search = (more: Partial<LegSearchRequest> = {}): LegSearchRequest => ({
  tripType: 0,
  ticketType: 0,
  isPrivate: true,
  berthType: 'ALL',
  adultQty: 1,
  childQty: 0,
  departures: [place('CAN', '广州')],
  arrivals: [place('CSX', '长沙')],
  departureDates: [daysLater(timeInChina(), 20)],
  officeIds: [],
  clientCode: null,
  ...more,
});

/** On a fast train, unless it is to be another one: seats of a class of which there are enough for all. */
export async function seats(
  type = '二等座',
  isMeant: (train: TrainRecord) => boolean = () => true,
  param = search(),
) {
  const reply = await queryLeftTicket({
    travel_time: param.departureDates[0],
    from_station: param.departures[0]!.cityName,
    arrive_station: param.arrivals[0]!.cityName,
  });
  const found = reply!.Result.train_data.filter(isMeant).flatMap((detail) => {
    const data = seatClasses(detail).find((one) => one.type === type);
    // Each train adds one entry or none, in the agency's order. More than five seats must be left:
    // '6' will do, '5' won't.
    return data && canBook(data) && Number(data.num) > 5 ? [{ param, detail, data }] : [];
  });
  // At least one train has to fit; the assertion checks nothing, and an empty list gives
  // undefined.
  return found[0]!;
}

const user = {
  Account: BOOKER,
  EmpName: '陈立群',
  Phone: '139',
  Email: '',
  CorpCode: 'C5001',
} as BookingUser;

/**
 * `employee` is empty unless `chosen` brings its own, and `more` replaces single fields of the
 * user.
 */
export const orderOf = (
  chosen: Pick<TrainOrderProps, 'param' | 'detail' | 'data'> & Partial<TrainOrderProps>,
  more: Partial<BookingUser> = {},
) => new TrainBookingStore({ employee: [], ...chosen }, { ...user, ...more });
