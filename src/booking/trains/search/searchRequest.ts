import dayjs from 'dayjs';
import type { ChangedTrainOrder, TrainHomeProps } from '@/booking/common/screenProps';
import { legCount, SEVERAL_LEGS } from '@/booking/common/search/legCount';
import { nameOf } from '@/booking/common/search/nameOf';
import type { LegSearchRequest } from '@/booking/common/search/request';
import { bookingSettings } from '@/booking/common/settings';
import { dayOf, daysLater, dayText, showTime } from '@/i18n/times';
import type { TradeTrain } from '@/net/services/Trade';
import { firstDay } from '../days';

/** What `tripType` says, unless there are several legs. */
const ONE_LEG = 1;

/** From today to the train of a new search. */
const FIRST_START = 20;

const newDay = () => daysLater(firstDay(), FIRST_START);

export const newRequest = (): LegSearchRequest => ({
  tripType: ONE_LEG,
  ticketType: 0,
  adultQty: 1,
  childQty: 0,
  isPrivate: true,
  berthType: 'Y',
  departures: [],
  departureDates: [newDay()],
  arrivals: [],
  officeIds: [bookingSettings.trainSearchOfficeId],
  clientCode: null,
});

/** The search that another screen has settled. */
export const settledRequest = (given: NonNullable<TrainHomeProps['store']>): LegSearchRequest => ({
  ...given,
  departures: [...given.departures],
  arrivals: [...given.arrivals],
  departureDates: given.departureDates.map((day) => dayText(dayjs(day))),
});

const cityOf = (station?: TradeTrain['DepartureStation']) =>
  station
    ? [{ cityCode: station.CityCode ?? '', cityName: station.CityName, isDomestic: true }]
    : [];

/** Another train in place of an order's: the cities stay, the day may be another one. */
export function initCondition({ Trade }: ChangedTrainOrder): LegSearchRequest {
  const train = Trade.Orders[0]?.EurailP2P?.Segments[0]?.Trains[0];
  return {
    ...newRequest(),
    departures: cityOf(train?.DepartureStation),
    departureDates: [dayOf(train?.DepartureTime) || newDay()],
    arrivals: cityOf(train?.ArrivalStation),
    officeIds: [bookingSettings.trainChangeOfficeId],
  };
}

/** A search as it is kept: with its way back, and without who travelled. */
export function historyEntry(request: LegSearchRequest): LegSearchRequest {
  const entry = { ...request, berthType: 'Y', isPrivate: true, BTANr: undefined };
  if (request.tripType === SEVERAL_LEGS) return entry;
  const ends = [...request.departures.slice(0, 1), ...request.arrivals.slice(0, 1)];
  return {
    ...entry,
    departures: ends,
    arrivals: ends.toReversed(),
    departureDates: request.departureDates.slice(0, 2),
  };
}

/** An earlier search for the form. Days that are over become that of a new one. */
export function takenUp(entry: LegSearchRequest): LegSearchRequest {
  const legs = legCount(entry);
  return {
    ...entry,
    departures: entry.departures.slice(0, legs),
    arrivals: entry.arrivals.slice(0, legs),
    departureDates: entry.departureDates.map((day) => (day < firstDay() ? newDay() : day)),
  };
}

/** 北京-上海 1.21-1.21 */
export function getHistoryItemText({ departures, arrivals, departureDates }: LegSearchRequest) {
  const names = [departures[0], arrivals[0]].map((place) => place && nameOf(place));
  const days = [departureDates[0], departureDates.at(-1)].map((day) => showTime(day, 'M.D'));
  return `${names.join('-')} ${days.join('-')}`;
}
