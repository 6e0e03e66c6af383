import { makeAutoObservable, observable, reaction, runInAction } from 'mobx';
import type { PaymentEnd, WebPayProps } from '@/booking/common/screens';
import type { Loading } from '@/components/load/Loading';
import { screen, type Page } from '@/navigation';
import type { Trade } from '@/net/services/Trade';

/** So long a payment may take to show in its order, after the pay page has closed. */
const SECONDS: Record<PaymentEnd, number> = { paid: 60, unknown: 20, unpaid: 0 };
const PAUSE_MS = 3000;

/** What a payment changes, whether it succeeds or fails. */
const standing = ({ IsPayable, ReceivedAmount, Orders }: Trade) =>
  [IsPayable, ReceivedAmount, Orders[0]?.StatusID].join();

/** The orders whose money may be on its way, and how they stood before: all their pages heed it. */
const expected = observable.map<string, { before: string }>({}, { deep: false });

const expectMoney = (OrderID: string, before: string, seconds: number) =>
  runInAction(() => {
    const payment = { before };
    expected.set(OrderID, payment);
    const forget = () => {
      if (expected.get(OrderID) === payment) runInAction(() => expected.delete(OrderID));
    };
    setTimeout(forget, seconds * 1000);
  });

/** Lets an order be paid, and never twice: what is on its way may show in the order only later. */
export class Payment {
  constructor(
    /** The number that people see. */
    private readonly OrderID: string,
    /** Asked again once the pay page has closed. */
    private readonly order: Pick<Loading<Trade>, 'result' | 'status' | 'reloadBelow'>,
  ) {
    makeAutoObservable<this, 'OrderID' | 'order'>(
      this,
      { OrderID: false, order: false },
      { autoBind: true },
    );
  }

  /** No other payment is offered meanwhile, nor is the order cancelled. */
  get isUnderWay() {
    const payment = expected.get(this.OrderID);
    const { result } = this.order;
    return !!payment && (!result || standing(result) === payment.before);
  }

  pay(page: Page | null, what: Omit<WebPayProps, 'navigator' | 'OrderID' | 'onClosed'>) {
    const { OrderID, order } = this;
    if (!order.result || this.isUnderWay) return;
    const before = standing(order.result);
    const onClosed = (end: PaymentEnd) => {
      if (SECONDS[end]) expectMoney(OrderID, before, SECONDS[end]);
      else void order.reloadBelow();
    };
    page?.push({
      component: screen('WebPayPage'),
      // A finger that moves the site's page must not close it.
      type: 'noScroll',
      passProps: { ...what, OrderID, onClosed },
    });
  }

  /** For as long as a page shows the order: asks how it stands while money is on its way. */
  follow() {
    let timer: ReturnType<typeof setInterval> | undefined;
    const ask = () => {
      if (this.order.status !== 'loading') void this.order.reloadBelow();
    };
    const stop = reaction(
      () => this.isUnderWay,
      (isUnderWay) => {
        clearInterval(timer);
        if (!isUnderWay) return;
        ask();
        timer = setInterval(ask, PAUSE_MS);
      },
      { fireImmediately: true },
    );
    return () => {
      stop();
      clearInterval(timer);
    };
  }
}
