import { legCount, SEVERAL_LEGS } from '@/booking/common/search/legCount';
import { resetDate, USUAL_DAYS, withSpareDay } from '@/booking/common/search/legEdits';
import { nameOf } from '@/booking/common/search/nameOf';
import type { LegSearchRequest, TravelPlace } from '@/booking/common/search/request';
import { bookingSettings } from '@/booking/common/settings';
import { locale } from '@/i18n/locale';
import { dayOf, daysLater, dayText, showTime, timeInChina } from '@/i18n/times';

/** What `tripType` says, unless there are several legs. */
export const ONE_WAY = 0;
export const RETURN = 1;

/** From today to the first flight of a new search. */
const FIRST_START = 20;

/** As the calendar has it. */
export const today = () => dayText(new Date());

const newDay = (place: number) => daysLater(today(), FIRST_START + place * USUAL_DAYS);

export const newRequest = (): LegSearchRequest => ({
  tripType: RETURN,
  ticketType: 0,
  adultQty: 1,
  childQty: 0,
  isPrivate: true,
  berthType: 'Y',
  departures: [],
  arrivals: [],
  departureDates: [newDay(0), newDay(1)],
  officeIds: [bookingSettings.flightShoppingOfficeId],
  clientCode: null,
});

type Places = Pick<LegSearchRequest, 'tripType' | 'departures' | 'arrivals'>;

/** 1 where a flight leads abroad. Legs that were entered for another kind of trip don't count. */
export function getTicketType(request: Places): 0 | 1 {
  const legs = legCount(request);
  const places = [...request.departures.slice(0, legs), ...request.arrivals.slice(0, legs)];
  return places.every(({ isDomestic }) => isDomestic) ? 0 : 1;
}

/** The first day that can be chosen: at home by the clock of China, wherever the phone is. */
export const firstDay = (request: Places) =>
  getTicketType(request) ? today() : dayOf(timeInChina());

/** Only what belongs to the trip, leg by leg: the way back is a leg of its own. */
function legsOf(request: LegSearchRequest) {
  const { tripType, departureDates } = request;
  const legs = legCount(request);
  const [from, to] = [request.departures.slice(0, legs), request.arrivals.slice(0, legs)];
  if (tripType !== RETURN)
    return { departures: from, arrivals: to, departureDates: departureDates.slice(0, legs) };
  return {
    departures: [...from, ...to],
    arrivals: [...to, ...from],
    departureDates: departureDates.slice(0, 2),
  };
}

/** Lists and orders show the names. */
const named = (place: TravelPlace) => ({ ...place, cityName: nameOf(place) });

/** What the lists are given, up to the order. */
export function dataTransfer(
  request: LegSearchRequest,
  /** For whom on business. */
  clientCode: string | null = null,
): LegSearchRequest {
  const { departures, arrivals, departureDates } = legsOf(request);
  return {
    ...request,
    ticketType: getTicketType(request),
    departures: departures.map(named),
    arrivals: arrivals.map(named),
    departureDates,
    officeIds: [bookingSettings.flightShoppingOfficeId],
    // The colleagues are counted by the order.
    ...(request.isPrivate ? { clientCode: null } : { clientCode, adultQty: 1, childQty: 0 }),
  };
}

/** A search as it is kept: with its way back, whatever the kind of trip, and without who travelled. */
export function historyEntry(request: LegSearchRequest): LegSearchRequest {
  const { tripType, adultQty, childQty } = request;
  return {
    ...newRequest(),
    ...legsOf(tripType === SEVERAL_LEGS ? request : { ...request, tripType: RETURN }),
    tripType,
    ticketType: getTicketType(request),
    adultQty,
    childQty,
    isPrivate: false,
  };
}

/** An earlier search for the form. Days that are over become those of a new one. */
export function takenUp(entry: LegSearchRequest): LegSearchRequest {
  const legs = legCount(entry);
  const first = firstDay(entry);
  const departureDates = entry.departureDates.map((day, place) =>
    day < first ? newDay(place) : day,
  );
  const request = {
    ...entry,
    departures: entry.departures.slice(0, legs),
    arrivals: entry.arrivals.slice(0, legs),
    departureDates: withSpareDay(departureDates, legs),
  };
  resetDate(request, 0);
  return request;
}

export const tripTypeNames = () => [
  locale.flights_tabbar_oneway,
  locale.flights_tabbar_roundtrip,
  locale.flights_tabbar_multitrip,
];

/** 往返 广州-北京 1.21-1.26 */
export function getHistoryItemText(entry: LegSearchRequest) {
  const { tripType, departures, arrivals, departureDates } = entry;
  const legs = legCount(entry);
  const places = departures
    .slice(0, legs)
    .flatMap((from, leg) => [from, arrivals[leg]!])
    .map(nameOf)
    .filter((name, place, names) => name !== names[place - 1]);
  const days = [departureDates[0], departureDates.at(-1)].map((day) => showTime(day, 'M.D'));
  return `${tripTypeNames()[tripType]} ${places.join('-')} ${days.join('-')}`;
}
