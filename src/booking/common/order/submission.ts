import { locale } from '@/i18n/locale';
import { Refused } from '@/net/answers';
import { md5 } from '@/net/crypto';
import type { PlacedOrder } from '@/net/services/OrderInfo';
import type { CashCoupon } from '@/net/services/PaymentInfo';
import type { BusinessInfo } from './BusinessTerms';
import type { saleOrder } from './salesOrder';
import type { Fate } from './sent/orderRecords';

/** How a submission ended. Whoever was refused may try again: nothing is ordered twice. */
export type Submission =
  | {
      status: 'placed';
      order: PlacedOrder;
      /** For whoever has changed the form since: the order doesn't know of that. */
      note?: string;
    }
  | { status: 'refused'; title: string; message: string }
  /** Nobody can tell for now whether it stands. Its booker hears of it as soon as that is known. */
  | { status: 'unknown' }
  /** Another press has followed, and tells the user. */
  | { status: 'asked again' };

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

/** These say when something was composed, or what was on offer then: not what was wished for. */
const MOMENTS = [
  'OrderDate',
  'CreateDate',
  'PaymentTimeLimit',
  'PreBookingDay',
  'Availability',
  'selectedCabin',
  'Pricings',
  'RawData',
  'ReturnRawData',
  'PriceSourceRawData',
];

/** Tells whether two forms say the same, without saying what. */
export const printOf = (wish: Wish) =>
  md5(
    JSON.stringify(wish, (field, value: unknown) => (MOMENTS.includes(field) ? undefined : value)),
  );

/** An order of which nobody at the agency knows. */
const notThere = (): Submission => ({
  status: 'refused',
  title: locale.booking_notSubmitted,
  message: locale.booking_notPlaced,
});

/** What its form says when this has become of an order. */
export const submissionOf = (fate: Fate): Submission =>
  fate.status === 'lost' ? notThere() : fate;

export class OrderRefused extends Refused {
  constructor(
    reason: string,
    /** Above the reason; not every refusal has one. */
    readonly title = '',
  ) {
    super(reason);
  }
}
