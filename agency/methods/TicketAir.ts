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
import { flightRules } from '../flights/breaches';
import { answersTo, type Search } from '../flights/search';
import { newId } from '../ids';
import { xml, type Methods } from '../method';
import { refuse } from '../refusal';

const place = record({
  cityCode: text,
  isAirport: optional(flag),
  airportCode: optional(text),
});

const searchFields = {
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
};

/** Kept at a time: who asks for an older one has long looked for something else. */
const KEPT_SEARCHES = 10;

function placeOf({ cityCode, isAirport, airportCode }: Args<typeof place>) {
  const city = findCity(cityCode);
  if (!city?.IATACode) return refuse(`城市 ${cityCode} 没有机场`);
  return { city, airport: (isAirport && airportCode) || undefined };
}

/** The fares for an employee are held against the travel policy of his company. */
function buyerOf(employees: Employee[], childQty: number, clientCode = '', isAbroad = false) {
  const hasChildren = childQty > 0;
  if (!clientCode) return { hasChildren, rules: [] };
  const { CompanyCode, PolicyID } = findEmployee(employees, clientCode);
  return { hasChildren, company: `KH${CompanyCode}`, rules: flightRules(PolicyID, isAbroad) };
}

export const TicketAir: Methods = {
  /** Begins a search. Its answer is the id to ask with from then on. */
  'Shopping.searchFlight': xml(searchFields, (request, { data }) => {
    const [departure, arrival] = [request.departures[0], request.arrivals[0]];
    const [day] = request.departureDates;
    if (!departure || !arrival || !day) return refuse('请选择出发、抵达城市和日期');
    const { jobs, size } = data.flightSearches;
    const search: Search = {
      from: placeOf(departure),
      to: placeOf(arrival),
      day: day.slice(0, 10),
      buyer: buyerOf(
        data.employees,
        request.childQty,
        request.clientCode,
        request.ticketType === 1,
      ),
      ...size,
    };
    if (search.from.city === search.to.city) refuse('出发和抵达城市不能相同');
    const id = `FS${newId()}`;
    jobs.set(id, { answers: answersTo(search) });
    const [oldest] = jobs.keys();
    if (jobs.size > KEPT_SEARCHES) jobs.delete(oldest!);
    return id;
  }),

  /** What has been found since the last time; who asks again after the end gets the last answer. */
  'DomesticAir.getDomesticAir': xml(
    { jobID: text, language: oneOf('zh', 'en') },
    ({ jobID }, { data }) => {
      const job = data.flightSearches.jobs.get(jobID) ?? refuse('查询已过期，请重新查询');
      const { value, done } = job.answers.next();
      if (!done) job.last = value;
      return job.last;
    },
  ),
};
