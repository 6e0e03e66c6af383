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
  const { num } = order.chosen.data;
  const isTooFew = Number(num) < order.travellers.length;
  return isTooFew ? locale.trains_seatsLeft.replace('#', num) : undefined;
}
