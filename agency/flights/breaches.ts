import { findPolicy } from '../data/policies';
import { daysFrom } from '../dates';
import type { DatedFlight } from './datedFlight';
import { cabinNames, type Cabin } from './fares';

/** What a fare is held against. */
interface Offer {
  flights: DatedFlight[];
  Cabin: Cabin;
  DiscountRate: number;
}

/** They have fares of their own for companies. */
export const contractAirlines = ['CZ', 'MU'];

const cabins: Cabin[] = ['Y', 'P', 'C', 'F'];
const rankOf = (cabin: string) => cabins.indexOf(cabin as Cabin);

/** By the name that the app knows a rule by: what it says, and when a fare breaks it. */
const rules: Record<string, [text: (value: string) => string, isBroken: Breaks]> = {
  HighestCabin: [
    (cabin) => `最高舱位限制：${cabinNames[cabin as Cabin]}`,
    (cabin, { Cabin }) => rankOf(Cabin) > rankOf(cabin),
  ],
  TicketDiscountUpperLimit: [
    (tenths) => `机票价格在${tenths}折以内`,
    (tenths, { DiscountRate }) => DiscountRate > Number(tenths),
  ],
  DepartureTime: [
    (window) => `出发时间：${window}`,
    (window, { flights: [first] }) => {
      const [start = '', end = ''] = window.split('-');
      return first!.start < start || first!.start > end;
    },
  ],
  LatestBooking: [
    (days) => `至少提前${days}天预订`,
    (days, { flights: [first] }) => daysFrom(Date.now(), first!.departure) < Number(days),
  ],
  // Which one is the cheapest only the app can tell, which has all answers.
  TimeLowTicket: [(minutes) => `前后${minutes}分钟内价格最低`, () => false],
  OnlyDirectFlight: [() => '仅限直飞航班', (_, { flights }) => flights.length > 1],
  AgreementAirline: [
    () => '协议航空公司优先',
    (_, { flights }) => flights.some(({ airline }) => !contractAirlines.includes(airline)),
  ],
};
type Breaks = (value: string, offer: Offer) => boolean;

type Setting = string | number | boolean;

/** The rules of a policy, as the answers of a search name them. */
export function flightRules(PolicyID: number | null, isAbroad: boolean) {
  if (!PolicyID) return [];
  const content: Partial<Record<string, Record<string, Setting>>> =
    findPolicy(PolicyID).PolicyContent;
  const section = content[isAbroad ? 'PolicyInternational' : 'PolicyDomestic'] ?? {};
  const { DepartureTimeStart, DepartureTimeEnd, ...others } = section;
  const settings: Record<string, Setting> = others;
  if (DepartureTimeStart) settings.DepartureTime = `${DepartureTimeStart}-${DepartureTimeEnd}`;
  return Object.entries(settings).map(([SysKey, setting]) => {
    const Value = setting === true ? '1' : String(setting);
    return { Id: `${PolicyID}-${SysKey}`, SysKey, Value, Text: rules[SysKey]![0](Value) };
  });
}
export type FlightRule = ReturnType<typeof flightRules>[number];

export const broken = (all: FlightRule[], offer: Offer) =>
  all.filter(({ SysKey, Value }) => rules[SysKey]![1](Value, offer));
