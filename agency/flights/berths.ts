import { broken, contractAirlines, type FlightRule } from './breaches';
import { chance } from './chance';
import type { DatedFlight } from './datedFlight';
import { bookingClass } from './fares';
import { legPrice, MOST_SEATS, offices, seatsLeft, type Office } from './prices';

/** Whom a search is for. */
export interface Buyer {
  hasChildren: boolean;
  /** The company's number at the airlines, and the rules of its travel policy. */
  company?: string;
  rules: FlightRule[];
}

/** Children fly for half the price where a fare knows them; taxes are the same. */
export const CHILD_SHARE = 0.5;

/** What one traveller of a kind pays, line by line. */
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

/** "A" stands for nine or more, "C" for none. */
function seatsText(flights: DatedFlight[], letter: string) {
  const isFull = flights.some(({ fate }) => fate === 'full');
  const seats = isFull ? 0 : Math.min(...flights.map((one) => seatsLeft(one, letter)));
  return seats === 0 ? 'C' : seats === MOST_SEATS ? 'A' : String(seats);
}

/** The dearer the ticket, the more it allows. */
function ruleText(tenths: number) {
  const [early, late] = tenths >= 10 ? ['免费', '票价的 5%'] : ['票价的 10%', '票价的 30%'];
  const [refund, change] =
    tenths < 5
      ? ['不得退票，仅退机场建设费和燃油费', '不得改期']
      : [
          `起飞前 24 小时以前${early === '免费' ? early : `收取${early}`}，以后收取${late}`,
          `起飞前 2 小时以前免费一次，以后收取${late}`,
        ];
  return `退票：${refund}。<br />改签：${change}；升舱补足差价。<br />签转：${tenths >= 10 ? '可以' : '不得'}签转。`;
}

/** The fares of one source in these booking classes, the cheapest first. */
function fares(flights: DatedFlight[], letters: string[], office: Office, buyer: Buyer) {
  const key = flights.map((one) => one.airline + one.number).join('-');
  const { AgencyCode, AgencyRay } = office;
  const byPrice = letters.sort((a, b) => bookingClass(a).tenths - bookingClass(b).tenths);
  return byPrice.map((letter) => {
    const { Cabin, CabinName, DiscountRate } = bookingClass(letter);
    const { price, tax } = legPrice(flights, letter, office);
    const BreachPolicy = broken(buyer.rules, { flights, Cabin, DiscountRate });
    const isDirect = office === offices.airline;
    const hasMeal = flights.some(({ minutes, start }) => minutes > 120 && start > '06:30');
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
      ABFareId: `AB${key}-${letter}${AgencyCode}`,
      FQKey: `FQ${key}-${letter}${AgencyCode}`,
      Rule: ruleText(DiscountRate),
      BigCustomerCode: letter === 'G' ? buyer.company : '',
      IsConformPolicy: !BreachPolicy.length,
      BreachPolicy: BreachPolicy.length ? BreachPolicy : null,
      Food: hasMeal && Cabin !== 'Y' ? '正餐' : hasMeal && DiscountRate >= 7 ? '点心' : '',
      CondBaggage: DiscountRate < 4 ? '' : Cabin === 'Y' ? '20公斤' : '30公斤',
      // Airlines themselves take as much for a child as for an adult.
      TicketPricing: [
        pricing('ADT', price, tax),
        ...(buyer.hasChildren && !isDirect ? [pricing('CHD', price * CHILD_SHARE, tax)] : []),
      ],
    };
  });
}
export type Fare = ReturnType<typeof fares>[number];

/** Economy seats at a discount; each flight has three of these classes that follow each other. */
const DISCOUNTS = 'TEVLQHB'.split('');

/** What is sold of a way to fly, in parts that are found one after the other. */
export function faresOf(flights: DatedFlight[], buyer: Buyer): Fare[][] {
  const [first] = flights;
  const from = chance(first!.airline + first!.number, DISCOUNTS.length - 3);
  const discounts = DISCOUNTS.slice(from, from + 3);
  const isOn = (airlines: string[]) => flights.every(({ airline }) => airlines.includes(airline));
  const isLarge = flights.every(({ equipment }) => /^(3[35]|7[78])/.test(equipment));
  const ownClass = buyer.company && isOn(contractAirlines) ? ['G'] : [];
  const economy = [...discounts, ...ownClass, 'M', 'Y', ...(isLarge ? ['W'] : [])];
  return [
    fares(flights, economy, offices.counter, buyer),
    fares(flights, ['D', 'J', ...(isLarge ? ['A', 'F'] : [])], offices.counter, buyer),
    isOn(['CZ']) ? fares(flights, [discounts[1]!, 'M'], offices.airline, buyer) : [],
  ];
}
