import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import { Loading } from '@/components/load/Loading';
import { loadAirports } from '@/net/airports';
import { loadStaffInfo } from '@/net/staffInfo';
import { UtilFunc } from '@/net/UtilFunc';
import { orderDetail } from './requests';

/** An order, and what the page knows besides: the adviser and the names of the airports. */
export class SalesOrderDetailStore {
  userInfo = UtilFunc.getStaffInfo();
  AirportInfo = UtilFunc.getAirportInfo();
  readonly order;

  constructor(readonly orderID: string) {
    this.order = new Loading(
      (signal) => orderDetail(orderID, signal),
      undefined,
      '数据获取失败，请稍后再试!',
    );
    makeAutoObservable(
      this,
      { orderID: false, order: false, userInfo: observableRef, AirportInfo: observableRef },
      { autoBind: true },
    );
  }

  get orderInfo() {
    return this.order.result;
  }

  /** The order shows as soon as it is there; the rest joins it. */
  getOrderDetail() {
    void this.order.reload();
    void loadStaffInfo().then((staff) => runInAction(() => (this.userInfo = staff)));
    void loadAirports().then((airports) => runInAction(() => (this.AirportInfo = airports)));
  }

  getAirportName(code: string | undefined) {
    return this.AirportInfo.find(({ AirportCode }) => AirportCode === code)?.AirportName ?? '';
  }
}
