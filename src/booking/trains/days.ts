import type { LegSearchRequest } from '@/booking/common/search/request';
import { dayOf, daysLater, timeInChina } from '@/i18n/times';

/** Tickets are sold from today, as it is where the trains run, so many days ahead. */
const PRESALE = 31;

export const firstDay = () => dayOf(timeInChina());
export const lastDay = () => daysLater(firstDay(), PRESALE);

export const isOnSale = (day: string) => day >= firstDay() && day <= lastDay();

export const dayOfTravel = ({ departureDates }: LegSearchRequest) => departureDates[0]!;

/** The same search for another day of its first leg. */
export const onDay = (request: LegSearchRequest, day: string): LegSearchRequest => ({
  ...request,
  departureDates: [day, ...request.departureDates.slice(1)],
});
