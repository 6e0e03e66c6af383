import { locale } from '@/i18n/locale';
import { Refused } from '@/net/answers';
import type { PlacedOrder } from '@/net/services/OrderInfo';
import type { CashCoupon } from '@/net/services/PaymentInfo';
import type { BusinessInfo } from './BusinessTerms';
import type { saleOrder } from './salesOrder';

/** How a submission ended. Whoever was refused may try again: nothing is ordered twice. */
export type Submission =
  | {
      status: 'placed';
      order: PlacedOrder;
      /** For whoever has changed the form since: the order doesn't know of that. */
      note?: string;
    }
  | { status: 'refused'; title: string; message: string };

/** What an order costs, and the coupon that pays for a part of it. */
export interface Paid {
  total: number;
  coupon?: CashCoupon;
}

/** All that the form said when its button was pressed: that is ordered, whatever becomes of the form. */
export interface Wish extends Paid {
  order: ReturnType<typeof saleOrder> & { OrderDate: string };
  info: BusinessInfo;
  hasPassengers: boolean;
}

export const notSubmitted = () =>
  locale.booking_failed_to_submit_the_order_please_check_the_network_and_try_again;

/** These say when something was composed, not what was wished for. */
const MOMENTS = ['CreateDate', 'PaymentTimeLimit', 'PreBookingDay'];
const textOf = (wish: Wish) =>
  JSON.stringify(wish, (field, value: unknown) => (MOMENTS.includes(field) ? undefined : value));

/** Whether the form says what it said before. */
export const isSameWish = (one: Wish, other: Wish) => textOf(one) === textOf(other);

export class OrderRefused extends Refused {
  constructor(
    reason: string,
    /** Above the reason; not every refusal has one. */
    readonly title = '',
  ) {
    super(reason);
  }
}
