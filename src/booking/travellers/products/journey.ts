import type { AirSummary } from '@/booking/common/flights';
import type { TravelPlace } from '@/booking/common/search/request';
import { readCities } from '@/components/city-list-new/cityLists';
import { dayOf } from '@/i18n/times';
import type { MultiProductSearchRequest } from '@/net/services/ProductInfo';
import { loadCityTable } from '@/reference';

/**
 * What a search for flights or trains knows of the journey. An order that is made from the flights of a
 * travel application has none behind it: its days are empty, and it names no places.
 */
export interface SearchedJourney {
  /** 0 at home, 1 abroad. */
  ticketType?: 0 | 1;
  departureDates: readonly string[];
  arrivals?: readonly TravelPlace[];
}

/** The days on which the first and the last leg begin. */
export function travelDays(
  { departureDates }: SearchedJourney,
  flights: readonly AirSummary[],
): [first: string, last: string] {
  const searched = departureDates.filter(Boolean);
  const days = searched.length
    ? searched
    : flights.map(({ DepartureDate }) => dayOf(DepartureDate)).sort();
  return [days[0] ?? '', days.at(-1) ?? ''];
}

/** What every search for products beside a journey says of it. */
export function journeyRequest(
  journey: SearchedJourney,
  flights: readonly AirSummary[],
): MultiProductSearchRequest {
  const [TravelStartDate, TravelEndDate] = travelDays(journey, flights);
  return {
    TravelStartDate,
    TravelEndDate,
    TrafficAir: {
      Departures: flights.map(({ Departure }) => Departure.cityIataCode),
      Arrivals: landings(flights),
      DepartureDates: flights.map(({ DepartureDate }) => DepartureDate),
    },
  };
}

const landings = (flights: readonly AirSummary[]) =>
  flights.map(({ Arrival }) => Arrival.cityIataCode);

/** The city to which the first leg leads. */
export const firstPlace = ({ arrivals }: SearchedJourney, flights: readonly AirSummary[]) =>
  arrivals?.[0] ? arrivals[0].cityCode : landings(flights)[0];

/** The first city that may ask for a visa; nothing on a journey that stays on the mainland. */
export async function firstPlaceAbroad(
  { arrivals }: SearchedJourney,
  flights: readonly AirSummary[],
) {
  if (arrivals?.length) return arrivals.find(({ isDomestic }) => !isDomestic)?.cityCode;
  const cities = readCities((await loadCityTable('flight')).cities, 'flight');
  const atHome = new Set(cities.filter((city) => city.isDomestic).map((city) => city.cityCode));
  return landings(flights).find((code) => !atHome.has(code));
}
