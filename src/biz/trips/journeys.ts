import dayjs from 'dayjs';
import { Product } from '@/booking/common/codes';
import { locale } from '@/i18n/locale';
import { parseJson } from '@/net/json';
import { listOrNone, number, record, text } from '@/net/shapes';
import type { ApplicationContent, ApplicationSegment, ReferenceFlight } from '../requests';

/** The glyphs of what can be booked; of other kinds each list has its own idea. */
export const productIcons: Partial<Record<number, string>> = {
  [Product.domesticFlight]: '0xe660',
  [Product.internationalFlight]: '0xe660',
  [Product.hotel]: '0xe661',
  [Product.train]: '0xe662',
  [Product.insurance]: '0xe697',
  [Product.visa]: '0xe696',
};

/** 2027-01-30 */
export const dayText = (date: Date) => dayjs(date).format('YYYY-MM-DD');

/** 2027-01-30 08:30; a day alone stays one. */
export const timeText = (time?: string | null) =>
  time
    ?.replace(/[T ]00:00(:00)?.*$/, '')
    .replace('T', ' ')
    .slice(0, 16) ?? '';

/** 08:30 */
export const clock = (time = '') => time.slice(11, 16);

/** 2027.01.30 */
export const dottedDay = (time: string) => time.slice(0, 10).replaceAll('-', '.');

/** The days that somebody is away, the first and the last one among them. */
export const daysBetween = (start: string, end: string) =>
  Math.abs(dayjs(end.slice(0, 10)).diff(start.slice(0, 10), 'day')) + 1;

/** 2027.01.30-2027.02.02  (4天) */
export const tripDates = (
  { DepartureDate: start, ArrivalDate: end }: ApplicationSegment,
  day = locale.traApplicate_day,
) => `${dottedDay(start)}-${dottedDay(end)}  (${daysBetween(start, end)}${day})`;

/** What a card needs to draw a flight; a record without it is left out. */
const airport = record({ cityNameCn: text, cityIataCode: text });
const flight = record({
  Departure: airport,
  Arrival: airport,
  DepartureDate: text,
  ArrivalDate: text,
  TotalPrice: number,
});

/** The flights that the applicant has in mind for one trip, as `ReferenceTripList` takes them. */
export function referencesOf({ ReferenceJourney, ProductCategoryID }: ApplicationContent) {
  const flights = listOrNone<unknown>((one) => one)(parseJson(ReferenceJourney?.Air || '[]'));
  const data = flights.filter((one) => flight(one)) as ReferenceFlight[];
  // Whoever goes by train after all keeps the flights that he had chosen, also those abroad.
  const isAbroad =
    ProductCategoryID === Product.internationalFlight || data.some(({ HashCode }) => !!HashCode);
  return { data, ticketType: isAbroad ? (1 as const) : (0 as const) };
}
