/*
 * Loads a traveller's orders from one service in two ways: page by page for each of four tabs, and
 * all at once for a search, whose result goes into the first tab. `start` has to be called once
 * for the tabs to begin loading. Both ways turn trades into listed orders, so a cancellation can
 * be marked in the rows without asking the server again.
 */
import { searched, type OrderFilter } from '@/booking/common/orderList/OrderFilter';
import { OrderFiltering } from '@/booking/common/orderList/OrderFiltering';
import { countedPage } from '@/components/load/PagedList';
import { PagedTabs } from '@/components/load/PagedTabs';
import { locale } from '@/i18n/locale';
import type { Page } from '@/navigation';
import { answerOf } from '@/net/answers';
import { OrderInfo } from '@/net/services/OrderInfo';
import { closed, listedOrderOf, type ListedOrder } from './listedOrders';

/**
 * The first tab names no status and so asks for orders in any; its place, 0, is also the one that
 * `applyFilter` fills.
 */
const tabs = [
  { PageSize: 10 },
  { PageSize: 5, StatusID: 2 },
  { PageSize: 5, StatusID: 3 },
  { PageSize: 5, StatusID: 29 },
];

/** The orders that somebody has booked for himself or his company. */
export class BizMyOrdersStore {
  readonly tabs = new PagedTabs(
    tabs.map((tab) => (page, signal) => this.fetchPage(tab, page, signal)),
  );
  readonly filtering: OrderFiltering<ListedOrder>;

  constructor(
    private readonly accountNo: string,
    page: Page | null,
  ) {
    // Made here and not in a field, because it needs `page`, which the store doesn't keep.
    this.filtering = new OrderFiltering(this.tabs, page);
  }

  start() {
    tabs.forEach((_, tab) => this.tabs.begin(tab));
  }

  /** The orders that are found take the place of all; without criteria all are back. */
  applyFilter(filter: OrderFilter) {
    return this.filtering.apply(filter, 0, async (_, signal) => {
      const request = { ...searched(filter), PassengerName: filter.traveller };
      const { Result } = await answerOf(() =>
        OrderInfo.getBizSimTrades({ ...request, UserCode: this.accountNo }, signal),
      );
      // `TotalResults` is left aside: the one answer counts as the whole list, so scrolling asks
      // for nothing more.
      return { rows: Result.Trades.map(listedOrderOf), complete: true };
    });
  }

  /** It may stand in several tabs, and at another place in each. */
  markCancelled({ TradeID }: ListedOrder) {
    for (const list of this.tabs.lists)
      list.edit((rows) =>
        rows.map((one) => (one.TradeID === TradeID ? closed(one, locale.canceled) : one)),
      );
  }

  private async fetchPage(
    { PageSize, StatusID }: (typeof tabs)[number],
    page: number,
    signal: AbortSignal,
  ) {
    // The service counts pages from zero and the lists from one: page 1 goes out as `PageNo` 0.
    const request = { UserCode: this.accountNo, StatusID, PageNo: page - 1, PageSize };
    const { Result } = await answerOf(() => OrderInfo.getBizSimTrades(request, signal));
    const { rows, complete } = countedPage(Result.Trades, Result.TotalResults, page, PageSize);
    return { rows: rows.map(listedOrderOf), complete };
  }
}
