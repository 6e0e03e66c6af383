import { makeAutoObservable, observableRef } from 'mobx';
import { fetchApproveRouting } from '@/booking/common/order/approvalRoute';
import type { OrderDetailProps } from '@/booking/common/screenProps';
import { mergeTrade, type MergedTrade } from '@/booking/common/trade/mergedTrade';
import { stateName } from '@/booking/common/trade/orderStates';
import { Loading } from '@/components/load/Loading';
import { answerOf } from '@/net/answers';
import { bookingUser } from '@/net/bookingUser';
import { OrderInfo } from '@/net/services/OrderInfo';
import { stateOf } from './orderState';

/** An order as those see it who booked it, travel on it or approve it. */
export class OrderDetailStore {
  /** Who looks at it and acts. */
  readonly user = bookingUser();
  readonly order = new Loading(async (signal) => {
    const { OrderId: TradeID, BookerID } = this.props;
    const request = { TradeID, BookerID };
    return mergeTrade((await answerOf(() => OrderInfo.getSimTrade(request, signal))).Result.Trade);
  });

  /** Who has to approve it. */
  readonly route = new Loading(async (signal) =>
    this.trade ? fetchApproveRouting(this.trade, signal) : [],
  );

  /** What an approver has decided here, and on which state of the order: a newer one tells more. */
  private decision?: { name: string; on?: MergedTrade } = undefined;

  constructor(readonly props: OrderDetailProps) {
    makeAutoObservable<this, 'decision'>(
      this,
      { decision: observableRef, user: false, order: false, route: false, props: false },
      { autoBind: true },
    );
  }

  /** Shown once it has come; an earlier one stays until there is a newer one. */
  get trade() {
    return this.order.result;
  }

  load() {
    return this.order.reload();
  }

  decided(name: string) {
    this.decision = { name, on: this.trade };
  }

  /** Nobody decides twice. */
  get hasDecided() {
    return !!this.decision;
  }

  get StatusName() {
    const { decision, trade } = this;
    if (decision && decision.on === trade) return decision.name;
    return stateName(trade && stateOf(trade));
  }

  get isBooker() {
    return !!this.user && this.user.Account === this.trade?.BookerID;
  }
}
