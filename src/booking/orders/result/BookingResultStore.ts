import { makeAutoObservable, runInAction } from 'mobx';
import { ApprovalStatus, OrderState, PaymentMethod } from '@/booking/common/codes';
import type { BookingResultProps } from '@/booking/common/screenProps';
import { stateName } from '@/booking/common/trade/orderStates';
import { countDown } from '@/components/countDown';
import { Loading } from '@/components/load/Loading';
import { locale } from '@/i18n/locale';
import type { Page } from '@/navigation';
import { answerOf } from '@/net/answers';
import { bookingUser } from '@/net/bookingUser';
import { OrderInfo } from '@/net/services/OrderInfo';
import { askWhile } from '../pay/askWhile';
import { Payment } from '../pay/Payment';

/** So long the back office has for the seats before anybody asks, and for an answer after that. */
const SECONDS = { booking: 10, asking: 60 };

/** What became of an order that was just handed to the back office. */
export class BookingResultStore {
  readonly userInfo = bookingUser();
  /** Asked for once the seats should be booked. */
  readonly order = new Loading(async (signal) => (await this.getOrderState(signal)).Trade);
  readonly payment: Payment;
  private left: number;

  constructor(
    private readonly props: Pick<BookingResultProps, 'bookStateInfo' | 'notice' | 'isShownAgain'>,
    private readonly page: Page | null,
  ) {
    this.payment = new Payment(props.bookStateInfo.OrderNum, this.order);
    this.left = (props.isShownAgain ? 0 : SECONDS.booking) + SECONDS.asking;
    makeAutoObservable<this, 'props' | 'page'>(
      this,
      { userInfo: false, order: false, payment: false, props: false, page: false },
      { autoBind: true },
    );
  }

  get seconds() {
    return Math.max(0, this.left - SECONDS.asking);
  }

  get isSilent() {
    return !this.left;
  }

  /** What was booked, with the state that it has reached. */
  get obj() {
    return { bookStateInfo: { ...this.props.bookStateInfo, ...this.reached } };
  }

  private get reached() {
    if (this.seconds || this.props.bookStateInfo.ToChange) return undefined;
    const state = this.order.result?.Orders[0];
    if (this.needsApproval && !state) return { BookStateID: OrderState.awaitingApproval };
    if (!state || state.StatusID === OrderState.submitted) return undefined;
    const name = stateName(state.StatusID) || state.StatusName;
    const gap = locale.lang === 'EN' ? ' ' : '';
    return { BookStateID: state.StatusID, BookState: `${locale.booking_order}${gap}${name}` };
  }

  private get needsApproval() {
    return this.props.bookStateInfo.CustomerApproveStatusID === ApprovalStatus.needed;
  }

  /** A change costs the difference and a fee: what the order comes to by then, it tells itself. */
  get TotalAmount() {
    const { ToChange, TotalAmount } = this.props.bookStateInfo;
    return ToChange ? this.order.result?.TotalAmount : TotalAmount;
  }

  /** What a change costs is paid in the detail, once that is known. */
  get isPayable() {
    const { PaymentMethodID, ToChange } = this.props.bookStateInfo;
    const isPersonal = PaymentMethodID === PaymentMethod.personal;
    return isPersonal && !ToChange && !!this.order.result?.IsPayable;
  }

  /** A change is with the back office by now. Answers how to stop. */
  begin() {
    if (this.props.bookStateInfo.ToChange) {
      void this.order.reloadBelow();
      return this.order.clear;
    }
    // A failure shows here as long as this page is on top.
    if (this.props.notice) this.props.notice.page = this.page;
    // Its approvers may have decided since.
    if (this.needsApproval) this.renew();
    const isAwaited = () => !this.needsApproval && !this.seconds && !this.isSilent && !this.reached;
    const endings = [
      countDown(this.left, (left) => runInAction(() => (this.left = left))),
      askWhile(this.order, isAwaited),
      this.payment.follow(),
      this.order.clear,
    ];
    return () => endings.forEach((end) => end());
  }

  /** The user may have paid or cancelled the order in its detail. */
  renew() {
    if (!this.seconds || this.props.bookStateInfo.ToChange) void this.order.reloadBelow();
  }

  private getOrderState(signal?: AbortSignal) {
    const request = {
      TradeID: this.props.bookStateInfo.OrderNum,
      BookerID: this.userInfo?.Account ?? '',
    };
    return answerOf(() => OrderInfo.getSimTrade(request, signal)).then(({ Result }) => Result);
  }
}
