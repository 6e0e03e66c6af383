import type { ReferenceFlight } from '@/booking/common/flights';
import { showYuan, totalYuan } from '@/booking/common/money';
import type { ApplicationContent } from '@/net/services/BusinessTrip';
import { referencesOf } from './trips';

const breachesOf = ({ selectedCabin: fare }: ReferenceFlight) =>
  (fare?.BreachPolicy ?? []).map(({ Text }) => Text);

const breaksPolicy = ({ selectedCabin: fare }: ReferenceFlight) =>
  fare?.IsConformPolicy === false || !!fare?.BreachPolicy?.length;

/** What the flights would cost that the applicant has in mind for a trip, and what the policy says. */
export function referenceCost(content: ApplicationContent) {
  const { data: flights, ticketType } = referencesOf(content);
  const [first] = flights;
  if (!first) return {};
  // Flights abroad are one itinerary: each of them has the price of all.
  const priced = ticketType === 1 ? [first] : flights;
  const price = totalYuan(priced.map(({ TotalPrice }) => TotalPrice));
  const travellers = first.PassengerQty ?? 1;
  return {
    price: showYuan(price) + (travellers > 1 ? `×${travellers}` : ''),
    breach: flights.some(breaksPolicy)
      ? [...new Set(flights.flatMap(breachesOf))].join('\n')
      : undefined,
  };
}
