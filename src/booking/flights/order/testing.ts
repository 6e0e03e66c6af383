/*
 * Makes orders for tests by the path that a search takes: ask for flights, read the replies, pick
 * one with a fare, check its price and give it to a `FlightOrderStore`. At home `flight` does this
 * for one leg and `journey` joins two of them; `abroad` asks for both ways in one search. The legs
 * built by `search` take their dates from `days`, so they fit together.
 */
import type { AirSummary } from '@/booking/common/flights';
import { verifyIntlPrice } from '@/booking/common/flights/verifyIntlPrice';
import { verifyPrice } from '@/booking/common/flights/verifyPrice';
import { BOOKER } from '@/booking/common/order/testing';
import type { FlightOrderProps } from '@/booking/common/screenProps';
import type { LegSearchRequest } from '@/booking/common/search/request';
import { daysLater, timeInChina } from '@/i18n/times';
import type { BookingUser } from '@/net/bookingUser';
import { FlightShopping } from '@/net/services/FlightShopping';
import { withFare } from '../fares/fares';
import { takeJourneys } from '../journeys/journeys';
import { groupFlights } from '../shopping/groupFlights';
import { readReply, readReplyAbroad } from '../shopping/readReply';
import { FlightOrderStore } from './FlightOrderStore';

/** For tests: orders of flights that the local agency sells. */

export type Days = [string, string];
/**
 * Counted from today when the module loads, so the flights lie ahead whenever the tests run.
 */
export const days = [20, 25].map((later) => daysLater(timeInChina(), later)) as Days;
/** The user books privately. */
const user = {
  Account: BOOKER,
  EmpName: '陈立群',
  Phone: '139',
  Email: '',
  OUSubTypeCode: 'US4',
} as BookingUser;

export const place = (cityCode: string) => ({ cityCode, cityName: cityCode });
/**
 * Leg 0 goes from CAN to BJS on the first of `days`, leg 1 comes back on the second. There are two
 * days, so no other number fits.
 */
export const search = (leg: number): LegSearchRequest => ({
  tripType: 1,
  ticketType: 0,
  isPrivate: true,
  berthType: 'ALL',
  adultQty: 1,
  childQty: 1,
  departures: [place(leg ? 'BJS' : 'CAN')],
  arrivals: [place(leg ? 'CAN' : 'BJS')],
  departureDates: [days[leg]!],
  officeIds: [49],
  clientCode: null,
});

/** A flight of one way with its cheapest fare, at what it costs when it is ordered. */
export async function flight(
  leg: number,
  isMeant: (code: string, flights: number) => boolean,
  more: Partial<LegSearchRequest> = {},
) {
  const request = { ...search(leg), ...more };
  const jobID = await FlightShopping.searchFlight({ ...request, Language: null });
  // Kept between the replies: each new one is grouped together with what was found before.
  let found: ReturnType<typeof groupFlights> | undefined;
  // Asks again as soon as a reply has been read. The end is noted after grouping, so the flights
  // of the last reply count too.
  for (let isFinish = false; !isFinish;) {
    const poll = { jobID: jobID as string, language: 'zh' } as const;
    const reply = readReply(await FlightShopping.getDomesticAir(poll));
    found = groupFlights(reply.airSummary, found);
    isFinish = reply.isFinish;
  }
  // `isMeant` gets the airline and number in one, such as `ZH4330`, and how many flights the leg
  // has. Where nothing fits, the next line throws.
  const chosen = found!.rows.find(({ MarketingAirline, FlightNumber, Segment }) =>
    isMeant(MarketingAirline + FlightNumber, Segment.ClassAvail.length),
  )!;
  // The price is checked for a flight that has its fare chosen, so the first of its fares is put
  // on it beforehand.
  const listed = withFare(chosen, chosen.BerthList[0]!);
  const checked = await verifyPrice(request, listed, new AbortController().signal);
  return checked.flight;
}

/** There and back: dearer than its list said, and with a change of airlines. */
export const journey = async () => {
  // The way out is picked by its number, the way back by having two flights, whatever their
  // numbers are.
  const out = await flight(0, (code) => code === 'ZH4330');
  const back = await flight(1, (_, flights) => flights === 2);
  return [out, back];
};

/**
 * `more` is spread last, so a test can replace the search and the flights too.
 */
export const orderOf = (selectedFlights: AirSummary[], more: Partial<FlightOrderProps> = {}) =>
  new FlightOrderStore({ param: search(0), employee: [], selectedFlights, ...more }, user);

/**
 * Looks every 10 ms and returns at once where it holds already. It has no limit of its own.
 */
export const until = async (holds: () => boolean) => {
  while (!holds()) await new Promise((resolve) => setTimeout(resolve, 10));
};

/** There and back, at what it costs by now; offers go with airlines of China. */
export async function abroad(param: LegSearchRequest) {
  const jobID = (await FlightShopping.searchFlight(param)) as string;
  const found = readReplyAbroad(await FlightShopping.getInterAir({ jobID, language: 'zh' }));
  const { rows } = takeJourneys(found.airSummary, 2);
  const isMeant = ({ MarketingAirline }: AirSummary) => /^(MU|3U|HU)$/.test(MarketingAirline);
  // Both ways have to be with one of these airlines. `source` has the legs as they were found,
  // which is what the price check takes.
  const { source } = rows.find((one) => one.source.every(isMeant))!;
  return verifyIntlPrice(param, source, { signal: new AbortController().signal });
}
