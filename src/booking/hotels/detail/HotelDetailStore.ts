import { makeAutoObservable } from 'mobx';
import { SearchRun } from '@/booking/common/search/SearchRun';
import { Loading } from '@/components/load/Loading';
import { onlyOnce } from '@/components/load/onlyOnce';
import type { Given } from '@/navigation';
import { analytics } from '@/net/Analytics';
import { Unreadable } from '@/net/answers';
import type { HotelSummary } from '../hotels';
import type { HotelDetailProps } from '../pages';
import type { HotelRate } from '../rates';
import { checkEvent } from './events';
import { OpenRooms } from './OpenRooms';
import {
  getHotelDetail,
  getHotelPrice,
  getHotelPriceAsyncId,
  verifyRoom,
  type HotelPrices,
  type HotelStay,
} from './requests';
import { getGroupRoomInfoList, keyOf } from './roomRows';

type Props = Pick<Given<HotelDetailProps>, 'data' | 'param' | 'employee'>;

/** A hotel, and what its rooms cost while suppliers still answer. */
export class HotelDetailStore {
  readonly record: Loading<HotelSummary>;
  readonly prices: SearchRun<string, HotelPrices, { rows: readonly HotelRate[] }>;
  readonly openRooms = new OpenRooms();
  private readonly stay: HotelStay;

  constructor(private readonly props: Props) {
    const { data, param, employee } = props;
    const stay = { ...param, HotelID: data.HotelID };
    this.stay = stay;
    this.record = new Loading((signal) => getHotelDetail(stay, signal));
    this.prices = new SearchRun({
      begin: (signal) => getHotelPriceAsyncId(stay, signal),
      ask: (AsyncId, signal) => getHotelPrice(AsyncId, employee[0]?.PersonCode, signal),
      isComplete: ({ IsCompleted }) => IsCompleted,
      // Each answer has all rates again, but those to a search that was tried again begin with few.
      take: ({ RateList, IsCompleted }, before) => ({
        rows: IsCompleted ? RateList : onlyOnce([...RateList, ...(before?.rows ?? [])], keyOf),
      }),
    });
    makeAutoObservable<this, 'props' | 'stay'>(
      this,
      { record: false, prices: false, openRooms: false, props: false, stay: false },
      { autoBind: true },
    );
  }

  /** Asks until the page closes. */
  start() {
    this.prices.start();
    void this.record.reload();
    return () => {
      this.prices.stop();
      this.record.clear();
    };
  }

  /** After a failure, which has often met both. */
  retry() {
    this.prices.retry();
    if (this.record.failure) void this.record.reload();
  }

  /** Only a list knows whether the hotel breaks a travel policy. */
  get detail(): HotelSummary {
    return { ...this.props.data, ...this.record.result };
  }

  get roomInfoList() {
    return getGroupRoomInfoList(this.prices.found?.rows ?? []);
  }

  /** The rate as its supplier gives it now. */
  async verifyRoom(rate: HotelRate, signal: AbortSignal) {
    analytics(checkEvent(this.stay, rate));
    const [checked] = await Promise.all([verifyRoom(this.stay, rate, signal), this.needRecord()]);
    return checked;
  }

  /** Whoever has looked for this one hotel may choose a room before its name has come, which orders need. */
  private async needRecord() {
    if (!this.detail.HotelName) await this.record.reload();
    if (!this.detail.HotelName) throw new Unreadable();
  }
}
