/*
 * Keeps the order lists of one account and the filter applied to them. Each tab fetches its own
 * pages through `fetchPage`, while a search makes one separate call and puts its result into the
 * first tab. Both turn the server's trades into rows with `readTrades`, so `markCancelled` can
 * treat all lists alike.
 */
import { makeAutoObservable, observableRef } from 'mobx';
import { Product } from '../../booking/common/codes';
import {
  hasCriteria,
  noFilter,
  searched,
  type OrderFilter,
} from '../../booking/common/OrderFilter';
import { searchTab } from '../../booking/common/searchTab';
import { GuardedCall } from '../../components/load/GuardedCall';
import { countedPage } from '../../components/load/PagedList';
import { PagedTabs } from '../../components/load/PagedTabs';
import { locale } from '../../i18n/locale';
import type { Page } from '../../navigation';
import { answerOf } from '../../net/answers';
import { OrderInfo } from '../../net/services/OrderInfo';
import { closed, readTrades, type ListedOrder } from './listedOrders';

/**
 * The place in this array is the tab's number. The first has no `StatusID` and so is not narrowed
 * to one; `applyFilter` relies on it being tab 0.
 */
const tabs = [
  { PageSize: 10 },
  { PageSize: 5, StatusID: 2 },
  { PageSize: 5, StatusID: 3 },
  { PageSize: 5, StatusID: 29 },
];

/** The orders that somebody has booked for himself or his company. */
export class BizMyOrdersStore {
  filter: OrderFilter = { ...noFilter, product: Product.domesticFlight };
  readonly tabs = new PagedTabs(tabs.map((tab) => (page) => this.fetchPage(tab, page)));
  private readonly search: GuardedCall;

  constructor(
    private readonly accountNo: string,
    page: Page | null,
  ) {
    this.search = new GuardedCall(page);
    // The filter is observed by reference: it has to be replaced as a whole, as a change inside it
    // would go unnoticed. Private members must be named in the type argument before they can be
    // excluded.
    makeAutoObservable<this, 'search' | 'accountNo'>(
      this,
      { filter: observableRef, tabs: false, search: false, accountNo: false },
      { autoBind: true },
    );
  }

  start() {
    tabs.forEach((_, tab) => this.tabs.begin(tab));
  }

  /** The orders that are found take the place of all; without criteria all are back. */
  async applyFilter(filter: OrderFilter) {
    // Set before the search, so the chosen filter stays even when the search fails.
    this.filter = filter;
    if (!hasCriteria(filter)) {
      // A search still under way is cancelled first, as its result is meant for the same tab.
      this.search.cancel();
      this.tabs.show(0);
      return;
    }
    // The search asks for no page number, so what it finds is handed over as complete and no
    // further page follows.
    await searchTab(this.search, this.tabs, 0, async () => {
      const request = { ...searched(filter), PassengerName: filter.traveller };
      const { Result } = await answerOf((signal) =>
        OrderInfo.getBizSimTrades({ ...request, UserCode: this.accountNo }, signal),
      );
      return { rows: readTrades(Result.Trades), complete: true };
    });
  }

  /** It may stand in several tabs, and at another place in each. */
  markCancelled({ TradeID }: ListedOrder) {
    // Lists without this order keep their rows as they are; in the others only the matching row is
    // replaced, so the order of rows stays.
    for (const list of this.tabs.lists)
      list.edit((rows) =>
        rows.map((one) => (one.TradeID === TradeID ? closed(one, locale.canceled) : one)),
      );
  }

  private async fetchPage({ PageSize, StatusID }: (typeof tabs)[number], page: number) {
    // Pages count from 1 here and from 0 at the server: page 3 is asked for as `PageNo` 2.
    const request = { UserCode: this.accountNo, StatusID, PageNo: page - 1, PageSize };
    const { Result } = await answerOf((signal) => OrderInfo.getBizSimTrades(request, signal));
    // The page is counted with the rows as delivered; they are converted only afterwards, so the
    // paging does not depend on what `readTrades` makes of them.
    const found = countedPage<unknown>(Result.Trades, Result.TotalResults, page, PageSize);
    return { ...found, rows: readTrades(found.rows) };
  }
}
