import { ordersFor, type Approver } from '@/booking/common/order/decideOrder';
import { searched, type OrderFilter } from '@/booking/common/orderList/OrderFilter';
import { OrderFiltering } from '@/booking/common/orderList/OrderFiltering';
import { countedPage } from '@/components/load/PagedList';
import { PagedTabs } from '@/components/load/PagedTabs';
import type { Page } from '@/navigation';
import type { Trade } from '@/net/services/Trade';

const PAGE_SIZE = 10;
const tabs = ['waiting', 'decided'] as const;

/** The orders that wait for an approver, and those that he has decided. */
export class OrderApprovalsStore {
  readonly tabs = new PagedTabs(
    tabs.map((_, tab) => (page, signal) => this.fetchPage(tab, page, signal)),
  );
  readonly filtering: OrderFiltering<Trade>;

  constructor(
    private readonly approver: Approver,
    page?: Page | null,
  ) {
    this.filtering = new OrderFiltering(this.tabs, page);
  }

  /** Narrows the tab that is open; without criteria all its orders are back. */
  applyFilter(filter: OrderFilter) {
    const tab = this.tabs.chosen;
    return this.filtering.apply(filter, tab, (page, signal) =>
      this.fetchPage(tab, page, signal, filter),
    );
  }

  private async fetchPage(tab: number, page: number, signal: AbortSignal, filter?: OrderFilter) {
    const query = { PageNo: page - 1, PageSize: PAGE_SIZE, ...(filter && searched(filter)) };
    const found = await ordersFor(this.approver, tabs[tab]!, query, signal);
    return countedPage<Trade>(found.Trades, found.TotalResults, page, PAGE_SIZE);
  }
}
