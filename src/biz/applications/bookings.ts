import dayjs from 'dayjs';
import { isFlight, Product } from '@/booking/common/codes';
import type { AirSummary, ReferenceFlight } from '@/booking/common/flights';
import type { PriceQuery } from '@/booking/common/flights/priceCheck';
import { verifyIntlPrice } from '@/booking/common/flights/verifyIntlPrice';
import { verifyPrice } from '@/booking/common/flights/verifyPrice';
import { locale } from '@/i18n/locale';
import { dayOf } from '@/i18n/times';
import type { ScreenProps } from '@/navigation';
import { answerOf, Refused } from '@/net/answers';
import type { ApplicationSegment, BusinessTripApplication } from '@/net/services/BusinessTrip';
import type { EmployeeRecord } from '@/net/services/EmployeeInfo';
import { log } from '@/platform/log';
import { referencesOf } from './trips';

/** What the pages of bookings are given for a journey that was approved. */

const contentsOf = ({ Contents }: BusinessTripApplication) =>
  Contents.map(({ Content }) => Content);

const isAbroad = (application: BusinessTripApplication) =>
  contentsOf(application).some((one) => one.ProductCategoryID === Product.internationalFlight);

const settledBy = ({ ID, BTANr, CostCenterID, Reason }: BusinessTripApplication) => ({
  BTANr: { ID, BTANr },
  info: { costCenterID: CostCenterID, reason: Reason },
});

/** The person codes of all who travel, the applicant first. */
export const travellersOf = ({ Persons }: BusinessTripApplication, applicant: string) => [
  ...new Set([applicant, ...(Persons ?? []).map(({ PersonCode }) => PersonCode)]),
];

/** In the order of their codes, each once. */
export const inOrder = (employees: readonly EmployeeRecord[], codes: readonly string[]) =>
  codes.flatMap((code) => employees.find(({ PersonCode }) => PersonCode === code) ?? []);

/** With the chosen fare as its only one, as price checks want it. */
const withFare = (flight: ReferenceFlight): AirSummary => ({
  ...flight,
  BerthList: flight.selectedCabin ? [flight.selectedCabin] : [],
});

/** At home each flight has a price of its own. */
async function checkedAtHome(query: PriceQuery, flights: AirSummary[], signal: AbortSignal) {
  const checks = await Promise.all(flights.map((one) => verifyPrice(query, one, signal)));
  return {
    selectedFlights: checks.map(({ flight }) => flight),
    problem: checks.find(({ problem }) => problem)?.problem,
  };
}

/** What it costs now; nothing when nobody can tell. */
const checked = (query: PriceQuery, journey: AirSummary[], ticketType: 0 | 1) =>
  answerOf((signal) =>
    ticketType
      ? verifyIntlPrice(query, journey, { signal })
      : checkedAtHome(query, journey, signal),
  ).catch((error: unknown) => {
    log.debug('The prices are not checked', error);
    return undefined;
  });

/** Books these very flights at what they cost now, if that can be known. Fails when their seats are gone. */
export async function referenceOrder(
  application: BusinessTripApplication,
  employee: EmployeeRecord[],
  company: string,
): Promise<Omit<ScreenProps<'FlightOrderPage'>, 'navigator'>> {
  const { BTANr, info } = settledBy(application);
  const trips = contentsOf(application)
    .map(referencesOf)
    .filter(({ data }) => data.length);
  const ticketType = trips.some((trip) => trip.ticketType) ? 1 : 0;
  const kept = trips.flatMap(({ data }) => data.map(withFare));
  const query = { officeIds: [company], adultQty: 1, childQty: 0 };
  const current = await checked(query, kept, ticketType);
  if (current?.problem) throw new Refused(current.problem);
  // An order abroad has one price: that of a single trip would stand for all of them.
  if (ticketType && !current && trips.length > 1) throw new Refused(locale.loadingFail);
  const selectedFlights = current?.selectedFlights ?? kept;
  return {
    param: {
      ticketType,
      tripType: 1,
      adultQty: 1,
      childQty: 0,
      departureDates: selectedFlights.map(() => ''),
      isPrivate: false,
      BTANr,
    },
    info,
    employee,
    selectedFlights,
  };
}

interface Leg {
  from: 'Departure' | 'Arrival';
  to: 'Departure' | 'Arrival';
  segment: ApplicationSegment;
  day: string;
}

/** Every flight on its own, the way back among them. */
const legsOf = (segment: ApplicationSegment): Leg[] => [
  { from: 'Departure', to: 'Arrival', segment, day: segment.DepartureDate },
  ...(segment.TripType === 'RT'
    ? [{ from: 'Arrival', to: 'Departure', segment, day: segment.ArrivalDate } as const]
    : []),
];

/** Looks for flights on the ways and days that were approved. */
export function flightSearch(
  application: BusinessTripApplication,
  staffData: EmployeeRecord[],
  company: string,
): Omit<ScreenProps<'FlightSearchPage'>, 'navigator'> {
  const abroad = isAbroad(application);
  const segments = contentsOf(application)
    .filter((one) => isFlight(one.ProductCategoryID))
    .map(({ Segment }) => Segment);
  const legs = segments.flatMap(legsOf);
  // Only there and back alone is one leg with two dates.
  const isReturn = segments.length === 1 && legs.length === 2;
  const shown = isReturn ? legs.slice(0, 1) : legs;
  const place = (end: Leg['from'], segment: ApplicationSegment) => ({
    cityName: segment[`${end}CityName`],
    cityCode: segment[`${end}CityCode`],
    isAirport: false,
    isDomestic: !abroad,
  });
  return {
    store: {
      tripType: isReturn ? 1 : 2,
      adultQty: 1,
      childQty: 0,
      transportation: 1,
      isPrivate: false,
      berthType: 'Y',
      ticketType: abroad ? 1 : 0,
      officeIds: [company],
      departureDates: legs.map(({ day }) => dayjs(dayOf(day)).toDate()),
      departures: shown.map(({ from, segment }) => place(from, segment)),
      arrivals: shown.map(({ to, segment }) => place(to, segment)),
    },
    staffData,
    processV2: true,
    ...settledBy(application),
  };
}
