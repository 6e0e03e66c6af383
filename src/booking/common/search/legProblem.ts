import type { TextKey } from '@/i18n/locale';
import type { Legs } from './legEdits';

/** The first thing that keeps a journey of so many legs from being looked for. */
export function legProblem(
  { departures, arrivals, departureDates }: Legs,
  legs: number,
  today: string,
): TextKey | undefined {
  for (let leg = 0; leg < legs; leg++) {
    const [from, to] = [departures[leg], arrivals[leg]];
    if (!from) return 'flights_please_select_departure';
    if (!to) return 'flights_please_select_arrival';
    if (departureDates[leg]! < today) return 'flights_DepartureTimeLtNowTime';
    if (from.cityCode === to.cityCode) return 'flights_cityNotTheSame';
  }
  return undefined;
}
