import { Product } from '@/booking/common/codes';
import type { ReferenceFlight } from '@/booking/common/flights';
import { locale } from '@/i18n/locale';
import { daysBetween, dottedDay } from '@/i18n/times';
import { parseJson } from '@/net/json';
import type { ApplicationContent, ApplicationSegment } from '@/net/services/BusinessTrip';
import { listOrNone, number, record, text } from '@/net/shapes';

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
