import { observable, runInAction } from 'mobx';
import { orderNrByNrGet } from '@/booking/common/order/requests';
import { countedPage, PagedList } from '@/components/load/PagedList';
import type { Page } from '@/navigation';
import { answerOf } from '@/net/answers';
import { BusinessTrip, type BusinessTripApplication } from '@/net/services/BusinessTrip';
import { OrderInfo } from '@/net/services/OrderInfo';
import type { Trade } from '@/net/services/Trade';
import { log } from '@/platform/log';

const PAGE_SIZE = 10;
const AN_ORDER = 6;

/** The applications that somebody has filed, and what he has booked under them. */
export class OwnApplications {
  readonly list = new PagedList((page, signal) => this.fetchPage(page, signal));
  /** By the numbers of their applications; they join these as they come. */
  readonly trades = observable.map<string, Trade>({}, { deep: false });

  private readonly leaving = new AbortController();

  constructor(
    private readonly AccountNo: string,
    /** Once it is closed nothing more is asked for: ten look-ups would hold up the next page. */
    page?: Page | null,
  ) {
    page?.onClose(() => this.leaving.abort());
  }

  private async fetchPage(page: number, signal: AbortSignal) {
    const query = { ApplicantUserCode: this.AccountNo, PageSize: PAGE_SIZE, PageCount: page };
    const reply = await answerOf(() => BusinessTrip.BTAByApplicantByCondition(query, signal));
    for (const application of reply.ApplicantUsers) void this.findTrade(application);
    return countedPage(reply.ApplicantUsers, reply.RowCount, page, PAGE_SIZE);
  }

  /** Without an answer the application shows all the same. */
  async findTrade({ BTANr }: Pick<BusinessTripApplication, 'BTANr'>) {
    const { signal } = this.leaving;
    try {
      const query = { Nr: BTANr, InputIDType: 4, OutputIDType: 1 } as const;
      const found = (await answerOf(() => orderNrByNrGet(query, signal))).Result;
      if (found.SourceTypeID !== AN_ORDER) return;
      const request = { TradeID: found.OrderShortNr, BookerID: this.AccountNo };
      const { Trade } = (await answerOf(() => OrderInfo.getSimTrade(request, signal))).Result;
      runInAction(() => this.trades.set(BTANr, Trade));
    } catch (error) {
      log.debug('No order of an application', error);
    }
  }
}
