/*
 * Builds the filter menus for a list of flights and tests flights against what is ticked.
 * flightFilters offers the airports, numbers of flights and airlines that occur in the flights it
 * gets, so the menu follows the list. The tests in screeningData stand in the order of those
 * groups: time, airport, stops, airline; keep the two in step. Cabins go apart from this:
 * cabinFilter builds their menu and tickedCabins reads it back.
 */
import type { AirSummary } from '@/booking/common/flights';
import { flightsOf } from '@/booking/common/flights/flightsOf';
import {
  distinct,
  isIn,
  section,
  showsRow,
  timeGroup,
  type FilterEntry,
} from '@/booking/common/search/filterGroups';
import { airlineLogo, airportOf } from '@/booking/common/show/flightTexts';
import type { FilterMenuNode } from '@/components/filter';
import { locale } from '@/i18n/locale';
import { clock } from '@/i18n/times';
import { CabinInfo } from '@/net/services/CabinInfo';

/**
 * Takes the number of flights, not of stops: 1 gives the text for non-stop, and 3 gives "2stop" in
 * English.
 */
function stopsText(flights: number) {
  if (locale.lang === 'EN') return flights === 1 ? 'non-Stops' : `${flights - 1}stop`;
  return flights === 1
    ? locale.flights_filter_nonStop
    : locale.flights_filter_transit + (flights - 1) + locale.flights_frequency;
}

/**
 * The value is the same in both languages, since screeningData compares it with MarketingAirline;
 * only the label changes.
 */
const airlineOf = ({ MarketingAirline: value, MarketingAirlineName }: AirSummary): FilterEntry => ({
  value,
  label: locale.lang === 'EN' ? value : MarketingAirlineName,
  icon: airlineLogo(value),
});

/** What the flights of a list can be narrowed down by, at home and abroad. */
export function flightFilters(flights: readonly AirSummary[]): FilterMenuNode[] {
  // Each end gets a section of its own, so one airport can be offered both for leaving and for
  // landing.
  const airports = (end: 'Departure' | 'Arrival') =>
    distinct(flights.map((one) => ({ label: airportOf(one[end]), value: one[end].airportCode })));
  // The entries keep the number of flights as their value, because screeningData compares just
  // that: the one labelled "1stop" has the value 2.
  const stops = flights.map((one) => flightsOf(one).length);
  return [
    timeGroup(),
    {
      value: 2,
      label: locale.flights_filter_airPort,
      children: [
        ...section(1, airports('Departure'), locale.flights_filter_departureAirport),
        ...section(2, airports('Arrival'), locale.flights_filter_arrivalAirport),
      ],
    },
    {
      value: 3,
      label: locale.flights_filter_turn,
      children: section(1, distinct(stops.map((value) => ({ label: stopsText(value), value })))),
    },
    {
      value: 4,
      label: locale.flights_filter_airlineCompany,
      children: section(1, distinct(flights.map(airlineOf))),
    },
  ];
}

/** The cabins, with the one ticked that the search was for. */
export const cabinFilter = (berthType: string): FilterMenuNode => ({
  value: 5,
  label: locale.flights_cabin_level,
  children: section(
    1,
    CabinInfo.getCabinList().map((one) => ({ ...one, checked: one.value === berthType })),
  ),
});

/** Whether a flight shows; its cabins are for the list at home to narrow. */
export const screeningData = showsRow<AirSummary>([
  (flight, value, isArrival) =>
    isIn(value, clock(isArrival ? flight.ArrivalDate : flight.DepartureDate)),
  (flight, value, isArrival) =>
    value === (isArrival ? flight.Arrival : flight.Departure).airportCode,
  (flight, value) => value === flightsOf(flight).length,
  (flight, value) => value === flight.MarketingAirline,
]);

/** The ticked cabins; nothing while all show. */
export function tickedCabins({ children = [] }: FilterMenuNode) {
  const ticked = children.filter(({ checked }) => checked);
  // With nothing ticked this is an empty array, not undefined, as some() is false for an empty
  // list. A caller has to tell the two apart.
  return ticked.some(({ all }) => all) ? undefined : ticked.map(({ value }) => value as string);
}
