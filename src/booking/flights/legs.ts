import type { FlightSearchRequest } from '@/booking/common/flights';
import { locale } from '@/i18n/locale';
import { daysLater } from '@/i18n/times';

/** Between a flight and the next one, unless somebody chooses another day. */
export const USUAL_DAYS = 5;

/** Moves the days after one that was changed, so that none lies before the one before it. */
export function resetDate(request: Pick<FlightSearchRequest, 'departureDates'>, start: number) {
  const days = [...request.departureDates];
  for (let leg = start; leg < days.length - 1; leg++)
    if (days[leg]! > days[leg + 1]!) days[leg + 1] = daysLater(days[leg]!, USUAL_DAYS);
  request.departureDates = days;
}

/** The search for one leg alone. */
export const getLegOfNum = (request: FlightSearchRequest, leg: number): FlightSearchRequest => ({
  ...request,
  departures: request.departures.slice(leg, leg + 1),
  arrivals: request.arrivals.slice(leg, leg + 1),
  departureDates: request.departureDates.slice(leg, leg + 1),
});

/** 去程, 回程 or 第2程 */
export function getLegTip({ tripType }: Pick<FlightSearchRequest, 'tripType'>, leg: number) {
  if (tripType !== 2) return leg ? locale.flights_returnTrip : locale.flights_trip;
  return locale.lang === 'EN' ? `${leg + 1}leg` : `第${leg + 1}程`;
}
