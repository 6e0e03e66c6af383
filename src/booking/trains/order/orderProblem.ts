import { travellerProblem } from '@/booking/common/form/travellerRules';
import { locale } from '@/i18n/locale';
import type { TrainBookingStore } from './TrainBookingStore';

type Order = Pick<
  TrainBookingStore,
  'employeeList' | 'passengers' | 'proofTypes' | 'travellers' | 'chosen'
>;

/** Why these people can't be booked on this train; nothing where they can. */
export function orderProblem(order: Order): string | undefined {
  const problem = travellerProblem(order, {});
  if (problem) return problem;
  const { type, num } = order.chosen.data;
  // Whoever has more to say than a number doesn't count them.
  if (Number(num) >= order.travellers.length || Number.isNaN(Number(num))) return undefined;
  return locale.trains_seatsLeft.replace('#', `${type}${num}`);
}
