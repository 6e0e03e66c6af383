import { travellerProblem, type TravellerRules } from '@/booking/common/form/travellerRules';
import { locale } from '@/i18n/locale';
import { ticketOn } from './ticketOn';
import type { TrainBookingStore } from './TrainBookingStore';
import { arrivalTime } from './trainOrder';

/** What the railway asks of whoever travels, and what he gets. */
export const rulesOf = ({ chosen }: Pick<TrainBookingStore, 'chosen'>): TravellerRules => ({
  lastDay: arrivalTime(chosen),
  ticket: ticketOn(chosen.data.type),
});

type Order = Pick<
  TrainBookingStore,
  'employeeList' | 'passengers' | 'proofTypes' | 'travellers' | 'chosen'
>;

/** Why these people can't be booked on this train; nothing where they can. */
export function orderProblem(order: Order): string | undefined {
  const problem = travellerProblem(order, rulesOf(order));
  if (problem) return problem;
  const { num } = order.chosen.data;
  const isTooFew = Number(num) < order.travellers.length;
  return isTooFew ? locale.trains_seatsLeft.replace('#', num) : undefined;
}
