import { searched, type OrderFilter } from '@/booking/common/OrderFilter';
import { OrderFiltering } from '@/booking/common/OrderFiltering';
import { countedPage } from '@/components/load/PagedList';
import { PagedTabs } from '@/components/load/PagedTabs';
import { sure } from '@/components/load/sure';
import type { Page } from '@/navigation';
import { answerOf, Refused } from '@/net/answers';
import type { Trade } from '@/net/services/Trade';
import { bizSimTradeGetList, type ApprovalsQuery } from '../requests';
import { isRefused } from './orderLines';
import { psoCustomerActuallyApprovalAdd } from './requests';

const PAGE_SIZE = 10;

/** The orders that wait for an approver, and those that he has decided. */
export class OrderApprovalsStore {
  readonly tabs = new PagedTabs([0, 1].map((tab) => (page) => this.fetchPage(tab, page)));
  readonly filtering: OrderFiltering<Trade>;

  constructor(
    private readonly approver: string,
    private readonly company: string,
    page?: Page | null,
  ) {
    this.filtering = new OrderFiltering(this.tabs, page);
  }

  /** Narrows the tab that is open; without criteria all its orders are back. */
  applyFilter(filter: OrderFilter) {
    const tab = this.tabs.chosen;
    return this.filtering.apply(filter, tab, (page) => this.fetchPage(tab, page, filter));
  }

  /** Enters a decision. When its answer gets lost, the lists of the approver tell whether it stands. */
  decide(trade: Trade, IsPass: boolean) {
    const request = { SOID: trade.InnerID.ID, IsPass, UserCode: this.approver };
    const enter = async () => {
      const reply = await psoCustomerActuallyApprovalAdd(request);
      if (reply?.Code === 0 && reply.Result.Flag !== 0) throw new Refused(reply.Msg ?? '');
      return reply;
    };
    return sure<object>(enter, async () => {
      const number = { TradeID: trade.TradeID, PageNo: 0, PageSize: 1 };
      const [waiting, decided] = await Promise.all([this.ask(0, number), this.ask(1, number)]);
      const isEntered = decided.Trades.some((one) => isRefused(one) !== IsPass);
      return !waiting.Trades.length && isEntered ? {} : undefined;
    });
  }

  private async ask(tab: number, query: Omit<ApprovalsQuery, 'BookerCompanyCode'>) {
    const whose = { [tab ? 'PSOCAAUserCode' : 'PSOCARPUserCode']: this.approver };
    const request = { BookerCompanyCode: this.company, ...whose, ...query };
    return (await answerOf((signal) => bizSimTradeGetList(request, signal))).Result;
  }

  private async fetchPage(tab: number, page: number, filter?: OrderFilter) {
    const pages = { PageNo: page - 1, PageSize: PAGE_SIZE };
    const found = await this.ask(tab, { ...pages, ...(filter && searched(filter)) });
    return countedPage<Trade>(found.Trades, found.TotalResults, page, PAGE_SIZE);
  }
}
