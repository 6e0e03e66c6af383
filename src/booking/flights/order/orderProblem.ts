import { travellerProblem, type TravellerRules } from '@/booking/common/form/travellerRules';
import type { FlightOrderProps } from '@/booking/common/screenProps';
import { locale } from '@/i18n/locale';
import type { PassengerAgeSection } from '@/net/services/PassengerInfo';
import { byTelephone } from '../byTelephone';
import type { FlightOrderStore } from './FlightOrderStore';

/** What airlines ask of whoever flies. */
export const rulesOf = ({
  selectedFlights,
}: Pick<FlightOrderStore, 'selectedFlights'>): TravellerRules => ({
  lastDay: selectedFlights.at(-1)?.ArrivalDate,
  chineseNames: true,
});

type Order = Pick<
  FlightOrderStore,
  'employeeList' | 'passengers' | 'proofTypes' | 'selectedFlights' | 'travellers'
>;

/** Why these people can't be booked on these flights; nothing where they can. */
export function orderProblem(
  order: Order,
  { isPrivate, adultQty, childQty }: FlightOrderProps['param'],
): string | undefined {
  const problem = travellerProblem(order, rulesOf(order));
  if (problem) return problem;
  const count = (age: PassengerAgeSection) =>
    order.travellers.filter(({ ageGroup }) => ageGroup === age).length;
  if (count('INF')) return byTelephone();
  // The prices were checked for so many.
  const isAsSearched = count('ADT') === adultQty && count('CHD') === childQty;
  return isPrivate && !isAsSearched ? locale.booking_otherCounts : undefined;
}
