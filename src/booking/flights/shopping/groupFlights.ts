import type { AirSummary, Berth } from '@/booking/common/flights';
import { seatsLeft } from '@/booking/common/flights/seatsLeft';
import { totalYuan } from '@/booking/common/money';

/** What tells one way to fly from the others: the same flights have the same, whoever sells them. */
export const codeOf = ({ Segment }: AirSummary) => Segment.SegmentCode;

/**
 * What tells one fare of a flight from the others, for people. The same may come again with other seats,
 * or from a search that began anew with other ids.
 */
export const fareKey = (fare: Berth) =>
  [
    fare.AgencyCode,
    fare.AgencyRay,
    fare.Cabin,
    fare.FlightCOS,
    fare.Price,
    fare.BigCustomerCode,
    fare.CondBaggage,
  ].join();

interface Offer {
  fare: Berth;
  /** What the option that brought it costs: cheap options come first. */
  optionPrice: number;
}

/** All that was ever found for the same flights, each fare once. */
interface Group {
  cheapest: AirSummary;
  offers: ReadonlyMap<string, Offer>;
  /** As people see it. */
  flight: AirSummary;
}

export interface FoundFlights {
  rows: readonly AirSummary[];
  groups: ReadonlyMap<string, Group>;
}

export const byPrice = (one: { Price: number }, other: { Price: number }) =>
  one.Price - other.Price;

/** The flight with these fares alone: what it costs is what the cheapest of them costs. */
export function withFares(flight: AirSummary, BerthList: Berth[]): AirSummary {
  const [cheapest] = [...BerthList].sort(byPrice);
  if (!cheapest) return { ...flight, BerthList };
  const { Price, Tax } = cheapest;
  return { ...flight, Price, Tax, TotalPrice: totalYuan([Price, Tax]), BerthList };
}

/** Fares of the reservation system by price, then one of the airline itself. Others aren't sold. */
function faresOf(offers: Group['offers']) {
  const fares = [...offers.values()]
    .sort((one, other) => one.optionPrice - other.optionPrice)
    .map(({ fare }) => fare)
    .filter(({ Seats }) => seatsLeft(Seats) > 0);
  const direct = fares.find(({ AgencyCode }) => AgencyCode === 'CZA');
  const others = fares.filter(({ AgencyCode }) => AgencyCode === '1E').sort(byPrice);
  return direct ? [...others, direct] : others;
}

/** Answers may repeat what an earlier one told. */
const tellsNews = ({ BerthList }: AirSummary, { offers }: Group) =>
  BerthList.some((fare) => offers.get(fareKey(fare))?.fare.Seats !== fare.Seats);

function grouped(options: readonly AirSummary[], before?: Group): Group {
  if (before && !options.some((option) => tellsNews(option, before))) return before;
  const offers = new Map(before?.offers);
  for (const { BerthList, Price: optionPrice } of options)
    for (const fare of BerthList) offers.set(fareKey(fare), { fare, optionPrice });
  const known = before ? [before.cheapest, ...options] : options;
  const cheapest = [...known].sort(byPrice)[0]!;
  return { cheapest, offers, flight: withFares(cheapest, faresOf(offers)) };
}

const NOTHING: FoundFlights = { rows: [], groups: new Map() };

/**
 * Several options may sell the same flights: people see one, with the fares of all. Only flights of
 * which an answer tells something new are worked out anew; all others stay the records that they were.
 */
export function groupFlights(options: readonly AirSummary[], before = NOTHING): FoundFlights {
  const told = new Map<string, AirSummary[]>();
  for (const option of options) {
    const code = codeOf(option);
    const same = told.get(code);
    if (same) same.push(option);
    else told.set(code, [option]);
  }
  const groups = new Map(before.groups);
  for (const [code, same] of told) groups.set(code, grouped(same, groups.get(code)));
  return { groups, rows: [...groups.values()].map(({ flight }) => flight) };
}
