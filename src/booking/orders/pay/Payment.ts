import { makeAutoObservable, observable, runInAction } from 'mobx';
import { roundYuan } from '@/booking/common/money';
import type { PaymentEnd, WebPayProps } from '@/booking/common/screenProps';
import { screen, type Page } from '@/navigation';
import type { Trade } from '@/net/services/Trade';
import { askWhile, type ShownOrder } from './askWhile';

/** So long a payment may take to show in its order, after the pay page has closed. */
const SECONDS: Record<PaymentEnd, number> = { paid: 60, unknown: 20, unpaid: 0 };

/** What a payment changes, whether it succeeds or fails. */
const standing = ({ IsPayable, ReceivedAmount, Orders }: Trade) =>
  [IsPayable, ReceivedAmount, Orders[0]?.StatusID].join();

/** The orders whose money may be on its way, and how they stood before: all their pages heed it. */
const expected = observable.map<string, { before: string }>({}, { deep: false });

function expectMoney(OrderID: string, before: string, seconds: number) {
  const payment = { before };
  runInAction(() => expected.set(OrderID, payment));
  const forget = () => expected.get(OrderID) === payment && expected.delete(OrderID);
  setTimeout(() => runInAction(forget), seconds * 1000);
}

/** For lists, which know only little of an order. */
export const isMoneyExpected = (OrderID: string) => expected.has(OrderID);

/** Lets an order be paid, and never twice: what is on its way may show in the order only later. */
export class Payment {
  constructor(
    /** The number that people see. */
    private readonly OrderID: string,
    /** Asked again once the pay page has closed. */
    private readonly order: ShownOrder,
  ) {
    makeAutoObservable<this, 'OrderID' | 'order'>(
      this,
      { OrderID: false, order: false },
      { autoBind: true },
    );
  }

  /** What is still owed, in yuan. */
  get due() {
    const { TotalAmount = 0, ReceivedAmount = 0 } = this.order.result ?? {};
    return roundYuan(TotalAmount - ReceivedAmount);
  }

  /** No other payment is offered meanwhile, nor is the order cancelled. */
  get isUnderWay() {
    const payment = expected.get(this.OrderID);
    const { result } = this.order;
    return !!payment && (!result || standing(result) === payment.before);
  }

  /** Opens the pay page, where whoever books pays unless somebody else is named. */
  pay(page: Page | null, payer: Pick<WebPayProps, 'LoginAccount' | 'AccountNo'> = {}) {
    const { OrderID, order, due } = this;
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
      passProps: { ...payer, OrderID, PayMoney: due, onClosed },
    });
  }

  /** For as long as a page shows the order: asks how it stands while money is on its way. */
  follow() {
    return askWhile(this.order, () => this.isUnderWay);
  }
}
