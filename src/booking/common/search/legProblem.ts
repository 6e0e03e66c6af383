import type { TextKey } from '@/i18n/locale';
import { legCount } from './legCount';
import type { LegSearchRequest, TravelPlace } from './request';

/** Tickets may tell a city without its code. */
const keyOf = ({ cityCode, cityName }: TravelPlace) => cityCode || cityName;

/** The first thing that keeps flights or trains from being looked for. */
export function legProblem(request: LegSearchRequest, today: string): TextKey | undefined {
  const { departures, arrivals, departureDates } = request;
  for (let leg = 0; leg < legCount(request); leg++) {
    const [from, to] = [departures[leg], arrivals[leg]];
    if (!from) return 'flights_please_select_departure';
    if (!to) return 'flights_please_select_arrival';
    if (departureDates[leg]! < today) return 'flights_DepartureTimeLtNowTime';
    if (keyOf(from) === keyOf(to)) return 'flights_cityNotTheSame';
  }
  return undefined;
}
