import { dayOf, readTime, timeInChina, type ServerTime } from '@/i18n/times';
import type { PassengerAgeSection } from '@/net/services/PassengerInfo';

/** Of an adult of whom nothing is known: so many years ago the wheels of his birthday begin. */
export const LIKELY_AGE = 35;

/** As what somebody travels by his birthday; without one as an adult. */
export type AgeRule = (birthday: string | null) => PassengerAgeSection;

/**
 * Airlines count the age on the day of the first flight, and from twelve on as an adult's. Hotels,
 * trains and whatever is stored of somebody go by `PassengerInfo.getPassengerAgeSection`.
 */
export const flightAges = (firstFlight: ServerTime): AgeRule => {
  const day = readTime(dayOf(firstFlight) || timeInChina());
  return (birthday) => {
    const born = readTime(dayOf(birthday));
    const age = born && day ? day.diff(born, 'year') : Infinity;
    if (age >= 12) return 'ADT';
    return age >= 2 ? 'CHD' : 'INF';
  };
};
