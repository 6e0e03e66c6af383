/*
 * Cuts a search of several legs down to one, and names a leg for display; legs count from zero.
 */
import type { LegSearchRequest } from '@/booking/common/search/request';
import { locale } from '@/i18n/locale';

/** The search for one leg alone. */
export const getLegOfNum = (request: LegSearchRequest, leg: number): LegSearchRequest => ({
  ...request,
  departures: request.departures.slice(leg, leg + 1),
  arrivals: request.arrivals.slice(leg, leg + 1),
  departureDates: request.departureDates.slice(leg, leg + 1),
});

/** 去程, 回程 or 第2程 */
export function getLegTip({ tripType }: Pick<LegSearchRequest, 'tripType'>, leg: number) {
  if (tripType !== 2) return leg ? locale.flights_returnTrip : locale.flights_trip;
  // Leg 1 thus reads 第2程, or 2leg in English.
  return locale.lang === 'EN' ? `${leg + 1}leg` : `第${leg + 1}程`;
}
