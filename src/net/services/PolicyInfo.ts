import { locale, type TextKey } from '@/i18n/locale';
import { restCall } from '../facade';
import { CabinInfo } from './CabinInfo';
import { seatName } from './seats';

/** The rules of a travel policy for one kind of booking; a rule that is not set does not hold. */
export interface PolicySection {
  // Flights.
  HighestCabin?: string;
  /** In tenths of the full fare. */
  TicketDiscountUpperLimit?: number;
  DepartureTimeStart?: string;
  DepartureTimeEnd?: string;
  ArriveTimeStart?: string;
  ArriveTimeEnd?: string;
  /** Days before departure. */
  LatestBooking?: number;
  /** Minutes around the chosen flight within which it must be the cheapest. */
  TimeLowTicket?: number;
  DepartureTime?: string;
  ArriveTime?: string;
  OnlyDirectFlight?: boolean | string;
  /** Airlines under contract first; in the section of hotels, hotels under contract. */
  AgreementAirline?: boolean;
  // Hotels. Prices are in yuan for a room and night.
  ConfigCityPriceLimits?: { Cities?: { Name: string }[]; Price: number }[];
  OtherCityPriceLimit?: number;
  /** 1 to 5 stars; 0 for any. */
  StarLimit?: number;
  // Trains: codes of seats and berths.
  ExpreeTrainClassLimit?: string;
  BerthClassLimit?: string;
  OtherClassLimit?: string;
}

export interface PolicyContent {
  PolicyDomestic?: PolicySection;
  PolicyInternational?: PolicySection;
  PolicyHotel?: PolicySection;
  PolicyDomesticTrain?: PolicySection;
}

export interface PolicyDetail {
  PolicyID: number;
  PolicyName: string;
  PolicyContent?: PolicyContent;
}

/** 0 domestic flights, 1 international flights, 2 hotels, 3 trains. */
export type PolicyKind = 0 | 1 | 2 | 3;

const stars: Record<string, TextKey> = {
  0: 'noRestrictonStar',
  1: 'oneStar',
  2: 'twoStar',
  3: 'threeStar',
  4: 'fourStar',
  5: 'fiveStar',
};

function starName(code: number | string = '') {
  const key = stars[code];
  return key && locale[key];
}

export class PolicyInfo {
  static getList = restCall<{ PolicyDetails: PolicyDetail[] }, { CompanyCode: string }>(
    'Biz3.PolicyGetList',
  );
  static getPolicy = restCall<{ PolicyDetail: PolicyDetail }, { PolicyID: number }>(
    'Biz3.PolicyByIDGet',
  );

  /** A line for each rule; a section without rules has the one line `noBusinessTripPolicy`. */
  static getPolicyDetail(kind: PolicyKind, section?: PolicySection | null): string[] {
    const lines = (describe[kind]?.(section ?? {}) ?? []).filter((line) => !!line) as string[];
    return lines.length ? lines : [locale.noBusinessTripPolicy];
  }

  static hotelMapping = starName;
  static trainMapping = seatName;
}

/** A rule that is set gives a line, any other something empty. */
type Lines = unknown[];

const flightLines = (rules: PolicySection): Lines => [
  rules.HighestCabin &&
    locale.TravelPolicyDesc_txt1 + CabinInfo.getCabinName(rules.HighestCabin, rules.HighestCabin),
  rules.TicketDiscountUpperLimit &&
    locale.TravelPolicyDesc_txt2 + rules.TicketDiscountUpperLimit + locale.TravelPolicyDesc_txt10,
  rules.DepartureTimeStart &&
    rules.DepartureTimeEnd &&
    departure(`${rules.DepartureTimeStart}-${rules.DepartureTimeEnd}`),
  rules.ArriveTimeStart &&
    rules.ArriveTimeEnd &&
    arrival(`${rules.ArriveTimeStart}-${rules.ArriveTimeEnd}`),
  rules.LatestBooking && locale.TravelPolicyDesc_txt6 + rules.LatestBooking + locale.day,
  rules.AgreementAirline && locale.TravelPolicyDesc_txt7,
  rules.TimeLowTicket &&
    locale.TravelPolicyDesc_txt8 + rules.TimeLowTicket + locale.TravelPolicyDesc_txt9,
  rules.DepartureTime && departure(rules.DepartureTime),
  rules.ArriveTime && arrival(rules.ArriveTime),
];

const departure = (time: string) =>
  `${locale.TravelPolicyDesc_txt3} ${time} ${locale.TravelPolicyDesc_txt4}`;
const arrival = (time: string) =>
  `${locale.TravelPolicyDesc_txt5} ${time} ${locale.TravelPolicyDesc_txt4}`;

const PER_NIGHT = '元/间/夜';

function hotelLines(rules: PolicySection): Lines {
  const named = rules.ConfigCityPriceLimits?.[0];
  const cities = named?.Cities?.map(({ Name }) => Name).join(' ') ?? '';
  return [
    named &&
      `${locale.appointHotelPriceRestriction}:${cities},${locale.highestPrice}:${named.Price}${PER_NIGHT}`,
    rules.OtherCityPriceLimit && `其他城市价格限制:${rules.OtherCityPriceLimit}${PER_NIGHT}`,
    rules.AgreementAirline && locale.hotelPriority,
    limit(locale.starRestriction, rules.StarLimit, starName(rules.StarLimit)),
  ];
}

const trainLines = (rules: PolicySection): Lines => [
  seatLimit(locale.expressSeatRestriction, rules.ExpreeTrainClassLimit),
  seatLimit(locale.sleepingBerthRestriction, rules.BerthClassLimit),
  seatLimit(locale.ordinarySeatRestriction, rules.OtherClassLimit),
];

/** A limit without a name still holds: people see its code. */
const limit = (title: string, code?: number | string, name?: string) =>
  code && `${title}:${name ?? code}`;
const seatLimit = (title: string, code?: string) => limit(title, code, seatName(code));

const describe: Record<PolicyKind, (rules: PolicySection) => Lines> = {
  0: flightLines,
  1: (rules) => [...flightLines(rules), rules.OnlyDirectFlight && locale.OnlyDirectFlight],
  2: hotelLines,
  3: trainLines,
};
