import type { AirSummary } from '@/booking/common/flights';
import { flightsOf } from '@/booking/common/flights/flightsOf';
import { airlineLogo, airportOf } from '@/booking/common/show/flightTexts';
import type { FilterMenuNode } from '@/components/filter';
import { locale } from '@/i18n/locale';
import { clock } from '@/i18n/times';
import { CabinInfo } from '@/net/services/CabinInfo';

type Value = NonNullable<FilterMenuNode['value']>;
type Entry = Pick<FilterMenuNode, 'label' | 'icon'> & { value: Value };

/** A part of a group: its "不限", and what can be ticked in its place. */
const section = (id: number, entries: readonly Entry[], subtitle?: string): FilterMenuNode[] => [
  { id, label: locale.flights_filter_unlimited, subtitle, checked: true, all: true },
  ...entries.map((entry) => ({ ...entry, parentid: id, checked: false })),
];

/** Each once, in the order in which they first come. */
const distinct = (entries: readonly Entry[]) => [
  ...new Map(entries.map((entry) => [entry.value, entry])).values(),
];

const timesOfDay = (): Entry[] => [
  { label: `${locale.flights_filter_morning}（06:00-12:00）`, value: ['06:00', '12:00'] },
  { label: `${locale.flights_filter_afternoon}（12:00-18:00）`, value: ['12:00', '18:00'] },
  { label: `${locale.flights_filter_night}（18:00-24:00）`, value: ['18:00', '24:00'] },
  { label: `${locale.flights_filter_beforeDawn}（00:00-06:00）`, value: ['00:00', '06:00'] },
];

function stopsText(flights: number) {
  if (locale.lang === 'EN') return flights === 1 ? 'non-Stops' : `${flights - 1}stop`;
  return flights === 1
    ? locale.flights_filter_nonStop
    : locale.flights_filter_transit + (flights - 1) + locale.flights_frequency;
}

const airlineOf = ({ MarketingAirline: value, MarketingAirlineName }: AirSummary): Entry => ({
  value,
  label: locale.lang === 'EN' ? value : MarketingAirlineName,
  icon: airlineLogo(value),
});

/** What the flights of a list can be narrowed down by, at home and abroad. */
export function flightFilters(flights: readonly AirSummary[]): FilterMenuNode[] {
  const airports = (end: 'Departure' | 'Arrival') =>
    distinct(flights.map((one) => ({ label: airportOf(one[end]), value: one[end].airportCode })));
  const stops = flights.map((one) => flightsOf(one).length);
  return [
    {
      value: '1',
      label: locale.flights_filter_departureArrivalTime,
      children: [
        ...section(1, timesOfDay(), locale.flights_filter_departureTime),
        ...section(2, timesOfDay(), locale.flights_filter_arrivalTime),
      ],
    },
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
export function cabinFilter(berthType: string): FilterMenuNode {
  const [any, ...cabins] = section(1, CabinInfo.getCabinList());
  const isOne = cabins.some(({ value }) => value === berthType);
  return {
    value: 5,
    label: locale.flights_cabin_level,
    children: [
      { ...any!, checked: !isOne },
      ...cabins.map((one) => ({ ...one, checked: one.value === berthType })),
    ],
  };
}

/** The ticks of one list in a newer one, which may have more to tick. */
export function withTicksOf(ticked: readonly FilterMenuNode[], groups: FilterMenuNode[]) {
  const same = (one: FilterMenuNode, other: FilterMenuNode) =>
    one.id === other.id &&
    one.parentid === other.parentid &&
    JSON.stringify(one.value) === JSON.stringify(other.value);
  return groups.map((group, place) => ({
    ...group,
    children: group.children?.map((entry) => ({
      ...entry,
      checked: !!ticked[place]?.children?.find((one) => same(one, entry))?.checked,
    })),
  }));
}

/** Whether something ticked fits in each section that isn't left open. */
function allows(
  { children = [] }: FilterMenuNode,
  fits: (value: Value, isArrival: boolean) => boolean,
) {
  return children
    .filter(({ id, checked }) => id !== undefined && !checked)
    .every(({ id }) =>
      children.some((one) => one.parentid === id && one.checked && fits(one.value!, id === 2)),
    );
}

const tests: ((flight: AirSummary, value: Value, isArrival: boolean) => boolean)[] = [
  (flight, value, isArrival) => {
    const time = clock(isArrival ? flight.ArrivalDate : flight.DepartureDate);
    const [from, to] = value as string[];
    return time >= from! && time <= to!;
  },
  (flight, value, isArrival) =>
    value === (isArrival ? flight.Arrival : flight.Departure).airportCode,
  (flight, value) => value === flightsOf(flight).length,
  (flight, value) => value === flight.MarketingAirline,
];

/** Whether a flight shows; its cabins are for the list at home to narrow. */
export const screeningData = (flight: AirSummary, groups: readonly FilterMenuNode[]) =>
  tests.every((fits, place) =>
    allows(groups[place] ?? { label: '' }, (value, isArrival) => fits(flight, value, isArrival)),
  );

/** The ticked cabins; nothing while all show. */
export function tickedCabins({ children = [] }: FilterMenuNode) {
  const ticked = children.filter(({ checked }) => checked);
  return ticked.some(({ all }) => all) ? undefined : ticked.map(({ value }) => value as string);
}
