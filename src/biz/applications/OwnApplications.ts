import { observable, runInAction } from 'mobx';
import { countedPage, PagedList } from '@/components/load/PagedList';
import type { Page } from '@/navigation';
import { answerOf } from '@/net/answers';
import { BusinessTrip, type BusinessTripApplication } from '@/net/services/BusinessTrip';
import { OrderInfo } from '@/net/services/OrderInfo';
import type { Trade } from '@/net/services/Trade';
import { log } from '@/platform/log';
import { orderNrByNrGet } from './requests';

const PAGE_SIZE = 10;
const AN_ORDER = 6;

/** The applications that somebody has filed, and what he has booked under them. */
export class OwnApplications {
  readonly list = new PagedList((page, signal) => this.fetchPage(page, signal));
  /** By the numbers of their applications; they join these as they come. */
  readonly trades = observable.map<string, Trade>({}, { deep: false });

  constructor(
    private readonly AccountNo: string,
    /** Once it is closed nothing more is asked for. */
    private readonly page?: Page | null,
  ) {}

  private async fetchPage(page: number, signal: AbortSignal) {
    const query = { ApplicantUserCode: this.AccountNo, PageSize: PAGE_SIZE, PageCount: page };
    const reply = await answerOf(() => BusinessTrip.BTAByApplicantByCondition(query, signal));
    for (const application of reply.ApplicantUsers) void this.findTrade(application);
    return countedPage(reply.ApplicantUsers, reply.RowCount, page, PAGE_SIZE);
  }

  /** Without an answer the application shows all the same. */
  async findTrade({ BTANr }: Pick<BusinessTripApplication, 'BTANr'>) {
    try {
      const query = { Nr: BTANr, InputIDType: 4, OutputIDType: 1 } as const;
      const { SourceTypeID, OrderShortNr } = (await answerOf(() => orderNrByNrGet(query))).Result;
      if (SourceTypeID !== AN_ORDER || this.page?.closed) return;
      const request = { TradeID: OrderShortNr, BookerID: this.AccountNo };
      const { Trade } = (await answerOf(() => OrderInfo.getSimTrade(request))).Result;
      runInAction(() => this.trades.set(BTANr, Trade));
    } catch (error) {
      log.debug('No order of an application', error);
    }
  }
}
