/*
 * Runs flight searches that the client asks about again and again. searchFlight checks the
 * request, sets up a series of answers and keeps it as a job in data.flightSearches under a new
 * id. The two other methods give that id to nextAnswer, which takes one more answer from the
 * series at each call. So the search must come first, and its id works only with the method for
 * the same kind of flight, domestic or abroad.
 */
import type { Data } from '../data';
import { findCity } from '../data/cities';
import { findEmployee, type Employee } from '../data/employees';
import {
  anything,
  code,
  date,
  flag,
  list,
  oneOf,
  optional,
  record,
  text,
  whole,
  type Args,
} from '../fields';
import { companyFareCode } from '../flights/berths';
import { flightRules } from '../flights/breaches';
import { journeysFound } from '../flights/journeys';
import { flightsFound } from '../flights/search';
import { newId } from '../ids';
import { xml, type Methods } from '../method';
import { refuse } from '../refusal';

const place = record({
  cityCode: text,
  isAirport: optional(flag),
  airportCode: optional(text),
});

const request = record({
  tripType: oneOf(0, 1, 2),
  ticketType: oneOf(0, 1),
  adultQty: whole,
  childQty: whole,
  berthType: oneOf('Y', 'P', 'C', 'F', 'ALL'),
  departures: list(place),
  arrivals: list(place),
  departureDates: list(date),
  officeIds: list(code),
  clientCode: optional(text),
  Language: optional(anything),
});

/** Kept at a time: who asks for an older one has long looked for something else. */
const KEPT_SEARCHES = 5;

function placeOf({ cityCode, isAirport, airportCode }: Args<typeof place>) {
  const city = findCity(cityCode);
  // A city that is known but has no IATACode is refused just like an unknown one.
  if (!city?.IATACode) return refuse(`城市 ${cityCode} 没有机场`);
  // An airport code counts only together with isAirport. Otherwise, or if the code is empty,
  // airport is undefined and just the city is given.
  return { city, airport: (isAirport && airportCode) || undefined };
}

/** The fares for an employee are held against the travel policy of his company. */
function buyerOf(employees: Employee[], childQty: number, isAbroad: boolean, clientCode = '') {
  const hasChildren = childQty > 0;
  // Without a client code no employee is looked up: there are no rules to hold fares against and
  // no company fare code.
  if (!clientCode) return { hasChildren, rules: [] };
  const { CompanyCode, PolicyID } = findEmployee(employees, clientCode);
  return {
    hasChildren,
    company: companyFareCode(CompanyCode),
    rules: flightRules(PolicyID, isAbroad),
  };
}

function legsOf({ departures, arrivals, departureDates }: Args<typeof request>) {
  // Departures and arrivals are paired by position, so their numbers must agree. Dates are checked
  // leg by leg below: a missing one is refused, one too many is ignored.
  if (!departures.length || departures.length !== arrivals.length) refuse('请选择出发和抵达城市');
  return departures.map((departure, leg) => {
    const [from, to] = [placeOf(departure), placeOf(arrivals[leg]!)];
    // The cities are compared, not the airports, so a flight between two airports of one city is
    // refused as well.
    if (from.city === to.city) refuse('出发和抵达城市不能相同');
    return { from, to, day: (departureDates[leg] ?? refuse('请选择出发日期')).slice(0, 10) };
  });
}

/** What has been found since the last time; who asks again after the end gets the last answer. */
function nextAnswer({ flightSearches: { jobs } }: Data, jobID: string, isAbroad: boolean) {
  const job = jobs.get(jobID);
  // A job that is unknown or already dropped gives undefined here, which equals neither true nor
  // false. One test therefore covers both a missing job and one of the other kind.
  if (job?.isAbroad !== isAbroad) return refuse('查询已过期，请重新查询');
  const { value, done } = job.answers.next();
  // When the series has ended, its value is no answer any more, so last keeps the one before it
  // and is returned from then on.
  if (!done) job.last = value;
  return job.last;
}

const poll = { jobID: text, language: oneOf('zh', 'en') };

export const TicketAir: Methods = {
  /** Begins a search. Its answer is the id to ask with from then on. */
  'Shopping.searchFlight': xml(request, (given, { data }) => {
    const { jobs, size } = data.flightSearches;
    const isAbroad = given.ticketType === 1;
    const legs = legsOf(given);
    // Only journeys abroad may have several legs in one search; domestic ones need a search for
    // each leg.
    if (!isAbroad && legs.length > 1) refuse('国内航班请逐程查询');
    const buyer = buyerOf(data.employees, given.childQty, isAbroad, given.clientCode);
    const search = { legs, cabin: given.berthType, buyer, ...size };
    const id = `FS${newId()}`;
    // The kind is stored with the job because nextAnswer compares it with the method that asks.
    jobs.set(id, { isAbroad, answers: isAbroad ? journeysFound(search) : flightsFound(search) });
    // A Map lists its keys in the order they were added, so the first is the oldest. With five
    // jobs kept, a sixth search drops the first one. Asking for answers does not move a job back
    // in this order.
    const [oldest] = jobs.keys();
    if (jobs.size > KEPT_SEARCHES) jobs.delete(oldest!);
    return id;
  }),

  'DomesticAir.getDomesticAir': xml(poll, ({ jobID }, { data }) => nextAnswer(data, jobID, false)),

  'InterAir.getInterAir': xml({ ...poll, allFlights: flag }, ({ jobID }, { data }) =>
    nextAnswer(data, jobID, true),
  ),
};
