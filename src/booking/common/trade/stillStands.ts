import type { Trade } from '@/net/services/Trade';
import { OrderState } from '../codes';

const FALLEN: readonly number[] = [
  OrderState.refused,
  OrderState.cancelled,
  OrderState.reservationFailed,
];

/** Whether something may still come of an order: of one of its products at least. */
export const stillStands = ({ Orders }: Pick<Trade, 'Orders'>) =>
  Orders.some(({ StatusID }) => !FALLEN.includes(StatusID));
