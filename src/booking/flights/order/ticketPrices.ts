import type { AirSummary, FarePricing } from '@/booking/common/flights';
import { pricingsOf } from '@/booking/common/flights/pricings';
import { totalYuan } from '@/booking/common/money';
import type { ChangedOrder } from '@/booking/common/screenProps';
import type { PassengerAgeSection } from '@/net/services/PassengerInfo';

/** What one traveller pays, and what the agency pays for him. */
export interface TicketPrice {
  ticket: number;
  tax: number;
  /** Of the agency, for issuing it. */
  fee: number;
  total: number;
  /** What the agency pays: the vendor's own fare, and all together. */
  fare: number;
  cost: number;
}

/** The price of one leg; abroad the last one has that of the whole journey. */
export const lineOf = (leg: AirSummary, age: PassengerAgeSection): FarePricing | undefined =>
  (leg.Pricings ?? (leg.selectedCabin ? pricingsOf(leg.selectedCabin) : [])).find(
    ({ PassengerType }) => PassengerType === age,
  );

/**
 * What legs cost a traveller of this age together. The customer pays their `Total`: what is neither tax nor
 * fee in it is the ticket's price, so that the lines always add up to it.
 */
export function ticketPrice(legs: readonly AirSummary[], age: PassengerAgeSection): TicketPrice {
  const lines = legs.flatMap((leg) => lineOf(leg, age) ?? []);
  const sum = (amount: (line: FarePricing) => number) => totalYuan(lines.map(amount));
  return {
    ticket: sum(({ Total, Tax, TicketFee }) => Total - Tax - TicketFee),
    tax: sum(({ Tax }) => Tax),
    fee: sum(({ TicketFee }) => TicketFee),
    total: sum(({ Total }) => Total),
    fare: sum(({ BasePrice }) => BasePrice),
    cost: sum(({ VendorTotalAmount }) => VendorTotalAmount),
  };
}

/** Whose price stands beside changed tickets: an adult's, unless they are for children alone. */
export const changedAge = ({ Trade }: ChangedOrder): PassengerAgeSection =>
  Trade.Orders[0]?.Passengers.every(({ Type }) => Type === 'CHD') ? 'CHD' : 'ADT';

/** The legs whose prices make up that of the journey. */
export const pricedLegs = (legs: readonly AirSummary[], ticketType?: 0 | 1) =>
  ticketType === 1 ? legs.slice(-1) : legs;
