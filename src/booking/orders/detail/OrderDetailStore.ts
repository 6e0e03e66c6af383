import { makeAutoObservable } from 'mobx';
import type { OrderDetailProps } from '@/booking/common/screens';
import { mergeTrade } from '@/booking/common/trade/mergedTrade';
import { Loading } from '@/components/load/Loading';
import { answerOf } from '@/net/answers';
import { bookingUser } from '@/net/bookingUser';
import { OrderInfo } from '@/net/services/OrderInfo';

/** An order as those see it who booked it, travel on it or approve it. */
export class OrderDetailStore {
  /** Who looks at it and acts. */
  readonly user = bookingUser();
  readonly order = new Loading(async (signal) => {
    const { OrderId: TradeID, BookerID } = this.props;
    const request = { TradeID, BookerID };
    return mergeTrade((await answerOf(() => OrderInfo.getSimTrade(request, signal))).Result.Trade);
  });

  constructor(readonly props: OrderDetailProps) {
    makeAutoObservable(this, { user: false, order: false, props: false }, { autoBind: true });
  }

  /** Shown once it has come; an earlier one stays until there is a newer one. */
  get trade() {
    return this.order.result;
  }

  load() {
    return this.order.reload();
  }

  get isBooker() {
    return !!this.user && this.user.Account === this.trade?.BookerID;
  }
}
