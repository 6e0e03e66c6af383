import { makeAutoObservable, runInAction } from 'mobx';
import { ApprovalStatus, OrderState, PaymentMethod } from '@/booking/common/codes';
import { addApproveRouting, fetchApproveRouting } from '@/booking/common/order/approvalRoute';
import type { BookingResultProps } from '@/booking/common/screens';
import { stateName } from '@/booking/common/trade/orderStates';
import { countDown } from '@/components/countDown';
import { Creation } from '@/components/load/Creation';
import { GuardedCall } from '@/components/load/GuardedCall';
import { Loading } from '@/components/load/Loading';
import { locale } from '@/i18n/locale';
import type { Page } from '@/navigation';
import { answerOf, Refused } from '@/net/answers';
import { bookingUser } from '@/net/bookingUser';
import { OrderInfo } from '@/net/services/OrderInfo';
import { askWhile } from '../pay/askWhile';
import { Payment } from '../pay/Payment';
import type { Telling } from './shownResult';

/** So long the back office has for the seats before anybody asks, and for an answer after that. */
const SECONDS = { booking: 10, asking: 60 };

/** Two tries, each with a look whether the one before has worked after all. */
const TELLING_SECONDS = 180;

/** What became of an order that was just handed to the back office. */
export class BookingResultStore {
  readonly userInfo = bookingUser();
  /** Asked for once the seats should be booked. */
  readonly order = new Loading(async (signal) => (await this.getOrderState(signal)).Trade);
  readonly payment: Payment;
  telling?: Telling = undefined;
  /** Why the approvers don't know of it. */
  problem?: string = undefined;
  private left = SECONDS.booking + SECONDS.asking;
  private readonly routing = new Creation(
    () => this.addApproveRouting(),
    () => this.findRouting(),
  );
  private readonly call: GuardedCall;

  constructor(
    private readonly props: Pick<BookingResultProps, 'bookStateInfo'>,
    page: Page | null,
  ) {
    this.payment = new Payment(props.bookStateInfo.OrderNum, this.order);
    this.call = new GuardedCall(page);
    makeAutoObservable<this, 'props' | 'routing' | 'call'>(
      this,
      {
        userInfo: false,
        order: false,
        payment: false,
        props: false,
        routing: false,
        call: false,
      },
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

  get isPayable() {
    const { PaymentMethodID } = this.props.bookStateInfo;
    return PaymentMethodID === PaymentMethod.personal && !!this.order.result?.IsPayable;
  }

  /** A change is with the back office by now. Answers how to stop. */
  begin() {
    if (this.props.bookStateInfo.ToChange) return undefined;
    if (this.needsApproval) void this.tellApprovers();
    const isAwaited = () => !this.needsApproval && !this.seconds && !this.isSilent && !this.reached;
    const endings = [
      countDown(this.left, (left) => runInAction(() => (this.left = left))),
      askWhile(this.order, isAwaited),
      this.payment.follow(),
    ];
    return () => endings.forEach((end) => end());
  }

  /** He may have paid or cancelled it in its detail. */
  renew() {
    if (!this.seconds && !this.props.bookStateInfo.ToChange) void this.order.reloadBelow();
  }

  private getOrderState(signal?: AbortSignal) {
    const request = {
      TradeID: this.props.bookStateInfo.OrderNum,
      BookerID: this.userInfo?.Account ?? '',
    };
    return answerOf(() => OrderInfo.getSimTrade(request, signal)).then(({ Result }) => Result);
  }

  /** Goes on when he leaves: an order of which nobody knows would wait for ever. */
  async tellApprovers() {
    this.telling = 'telling';
    const told = await this.call.run(() => this.enterRouting(), {
      change: locale.booking_tellApprovers,
      limitSeconds: TELLING_SECONDS,
      tell: (problem) => runInAction(() => (this.problem = problem)),
    });
    runInAction(() => (this.telling = told ? 'told' : 'failed'));
  }

  private enterRouting() {
    const enter = () => this.routing.run({});
    return enter().catch((error: unknown) => {
      if (error instanceof Refused) throw error;
      return enter();
    });
  }

  private addApproveRouting(): Promise<object> {
    const { bookStateInfo } = this.props;
    return addApproveRouting(bookStateInfo, bookStateInfo.ID ?? '', this.userInfo?.DeptCode ?? '');
  }

  private async findRouting() {
    const route = await fetchApproveRouting((await this.getOrderState()).Trade);
    return route.length ? {} : undefined;
  }
}
