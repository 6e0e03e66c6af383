import { OrderState, PaymentMethod } from '@/booking/common/codes';
import type { Telling } from '@/booking/common/order/ApproverNotice';
import type { BookStateInfo } from '@/booking/common/screenProps';
import { locale } from '@/i18n/locale';

/** What became of a booking, as its page shows it. */
export interface ShownResult extends Pick<BookStateInfo, 'OrderNum'> {
  /** Of the whole order; none while it is not known. */
  TotalAmount?: number;
  state: string;
  remark?: string;
  /** Until the seats are known; behind the remark. */
  secondsLeft?: number;
  /** No seats: the adviser will call. */
  isFailed?: boolean;
  /** Something did not work that can be tried again. */
  isUnfinished?: boolean;
  /** The next step, as its button calls it. */
  action?: string;
}

export interface Situation {
  bookStateInfo: BookStateInfo;
  /** Until the order is asked for. */
  seconds: number;
  /** It was asked for in vain, long enough. */
  isSilent: boolean;
  telling?: Telling;
  /** Why the approvers don't know. */
  problem?: string;
  isPayable: boolean;
  /** The money may be on its way. */
  isPaying: boolean;
}

type Remark = Omit<ShownResult, 'state' | 'OrderNum' | 'TotalAmount'>;

const booking = ({ seconds, isSilent }: Situation): Remark => {
  if (isSilent) return { remark: locale.booking_seeDetail };
  const remark = `${locale.booking_you_are_working_for_a_reservation_please_wait}...`;
  return seconds ? { remark, secondsLeft: seconds } : { remark };
};

const approval = ({ telling, problem }: Situation): Remark => {
  if (!telling) return {};
  return {
    telling: { remark: locale.booking_tellingApprovers },
    told: {
      remark:
        locale.booking_the_order_is_subject_to_approval_and_has_been_sent_to_the_appropriate_approver_for_approval,
    },
    failed: {
      remark: [locale.booking_approversNotTold, problem].filter(Boolean).join(locale.state_colon),
      isUnfinished: true,
      action: locale.booking_tellAgain,
    },
  }[telling];
};

const payment = ({ bookStateInfo, isPayable, isPaying }: Situation): Remark => {
  if (isPaying) return { remark: locale.booking_confirmingPayment };
  const { BookStateID } = bookStateInfo;
  return {
    remark: BookStateID === OrderState.awaitingPayment ? locale.booking_orderState3 : undefined,
    isUnfinished: BookStateID === OrderState.paymentFailed,
    action: isPayable ? locale.booking_pay_immediately : undefined,
  };
};

function remarkOf(situation: Situation): Remark {
  const { BookStateID, PaymentMethodID } = situation.bookStateInfo;
  if (BookStateID === OrderState.submitted) return booking(situation);
  if (BookStateID === OrderState.awaitingApproval) return approval(situation);
  if (BookStateID === OrderState.reservationFailed)
    return { remark: locale.booking_orderState15, isFailed: true };
  if (PaymentMethodID === PaymentMethod.personal) return payment(situation);
  const isIssuing = BookStateID === OrderState.issuing && PaymentMethodID === PaymentMethod.monthly;
  return isIssuing ? { remark: locale.booking_orderState26 } : {};
}

export function shownResult(situation: Situation): ShownResult {
  const { BookState: state, OrderNum, TotalAmount } = situation.bookStateInfo;
  return { state, OrderNum, TotalAmount, ...remarkOf(situation) };
}
