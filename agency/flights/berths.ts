import { broken, contractAirlines, type FlightRule } from './breaches';
import { chance } from './chance';
import { isWide, type DatedFlight } from './datedFlight';
import { bookingClass, CHILD_SHARE } from './fares';
import { legPrice, MOST_SEATS, offices, seatsLeft, type Office } from './prices';
import { ticketRules } from './ticketRules';

/** Whom a search is for. */
export interface Buyer {
  hasChildren: boolean;
  /** The company's number at the airlines, and the rules of its travel policy. */
  company?: string;
  rules: FlightRule[];
}

/** What one traveller of a kind pays. */
export const pricing = (PassengerType: 'ADT' | 'CHD', BasePrice: number, Tax: number) => ({
  PassengerType,
  BasePrice,
  SourceBasePrice: BasePrice,
  Tax,
  TicketFee: 0,
  Commission: Math.round(BasePrice * 0.03),
  AgencyFee: 0,
  EncourageFee: 0,
});

/** The fewest of all flights: "A" stands for nine or more, "C" for none. */
export function seatsText(flights: DatedFlight[], letter: string) {
  const isFull = flights.some(({ fate }) => fate === 'full');
  const seats = isFull ? 0 : Math.min(...flights.map((one) => seatsLeft(one, letter)));
  return seats === 0 ? 'C' : seats === MOST_SEATS ? 'A' : String(seats);
}

function mealOn(flights: DatedFlight[], isCheap: boolean, isEconomy: boolean) {
  if (!flights.some(({ minutes, start }) => minutes > 120 && start > '06:30')) return '';
  return isEconomy ? (isCheap ? '' : '点心') : '正餐';
}

/** What travellers may check in; nothing with the cheapest seats. */
export function baggageIn(letter: string) {
  const { Cabin, DiscountRate } = bookingClass(letter);
  return DiscountRate < 4 ? '' : Cabin === 'Y' ? '20公斤' : '30公斤';
}

/** A booking class of a way to fly, as one of the sources sells it. */
export function fareIn(letter: string, flights: DatedFlight[], office: Office, buyer: Buyer) {
  const { Cabin, CabinName, DiscountRate } = bookingClass(letter);
  const { AgencyCode, AgencyRay } = office;
  const { price, tax } = legPrice(flights, letter, office);
  const breaches = broken(buyer.rules, { flights, Cabin, DiscountRate });
  const isEconomy = Cabin === 'Y';
  const key = `${flights.map((one) => one.airline + one.number).join('-')}-${letter}${AgencyCode}`;
  // Airlines themselves take as much for a child as for an adult.
  const hasOwnChildFare = buyer.hasChildren && office !== offices.airline;
  return {
    Cabin,
    FlightCOS: letter,
    CabinName,
    Price: price,
    Tax: tax,
    DiscountRate,
    Seats: seatsText(flights, letter),
    AgencyCode,
    AgencyRay,
    ABFareId: `AB${key}`,
    FQKey: `FQ${key}`,
    Rule: ticketRules(DiscountRate),
    BigCustomerCode: letter === COMPANY_CLASS ? buyer.company : '',
    IsConformPolicy: !breaches.length,
    BreachPolicy: breaches.length ? breaches : null,
    Food: mealOn(flights, DiscountRate < 7, isEconomy),
    CondBaggage: baggageIn(letter),
    TicketPricing: [
      pricing('ADT', price, tax),
      ...(hasOwnChildFare ? [pricing('CHD', price * CHILD_SHARE, tax)] : []),
    ],
  };
}
export type Fare = ReturnType<typeof fareIn>;

const COMPANY_CLASS = 'G';
export const isCompanyFare = (letter: string) => letter === COMPANY_CLASS;

/** By which the airlines know a company that they have agreed with. */
export const companyFareCode = (CompanyCode: string) => `KH${CompanyCode}`;

/** Economy seats at a discount; each flight has three of these classes that follow each other. */
const DISCOUNTS = 'TEVLQHB'.split('');

/** What is sold of a way to fly, by source, each part with its cheapest fare first. */
export function faresOf(flights: DatedFlight[], buyer: Buyer): Fare[][] {
  const [first] = flights;
  const start = chance(first!.airline + first!.number, DISCOUNTS.length - 2);
  const discounts = DISCOUNTS.slice(start, start + 3);
  const isBy = (airlines: string[]) => flights.every(({ airline }) => airlines.includes(airline));
  const hasAllCabins = flights.every(isWide);
  const ownClass = buyer.company && isBy(contractAirlines) ? [COMPANY_CLASS] : [];
  const sold = (office: Office, letters: string[]) =>
    letters
      .map((letter) => fareIn(letter, flights, office, buyer))
      .sort((a, b) => a.Price - b.Price);
  const economy = [...discounts, ...ownClass, 'M', 'Y', ...(hasAllCabins ? ['W'] : [])];
  const [cheapest, ...others] = sold(offices.counter, economy);
  const isGone = first!.fate === 'cheapestGone';
  return [
    [isGone ? { ...cheapest!, Seats: 'C' } : cheapest!, ...others],
    sold(offices.counter, ['D', 'J', ...(hasAllCabins ? ['A', 'F'] : [])]),
    isBy(['CZ']) ? sold(offices.airline, [discounts[1]!, 'M']) : [],
  ];
}
