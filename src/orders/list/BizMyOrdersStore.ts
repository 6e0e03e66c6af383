import { makeAutoObservable, observableRef } from 'mobx';
import { Product } from '../../booking/common/codes';
import { GuardedCall } from '../../components/load/GuardedCall';
import { countedPage, PagedList } from '../../components/load/PagedList';
import { PagedTabs } from '../../components/load/PagedTabs';
import { Toast } from '../../components/Toast';
import { locale } from '../../i18n/locale';
import type { Page } from '../../navigation';
import { answerOf, Refused } from '../../net/answers';
import { OrderInfo } from '../../net/services/OrderInfo';
import { closed, readTrades, type ListedOrder } from './listedOrders';
import { hasCriteria, noFilter, type OrderFilter } from './OrderFilter';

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
    this.filter = filter;
    if (!hasCriteria(filter)) {
      this.search.cancel();
      this.tabs.show(0);
      return;
    }
    const found = await this.search.run(() => this.find(filter), {
      loading: locale.loading,
      failure: locale.loadingFail,
    });
    if (found?.empty) Toast.info(locale.noFind);
    else if (found) this.tabs.show(0, found);
  }

  /** It may stand in several tabs, and at another place in each. */
  markCancelled({ TradeID }: ListedOrder) {
    for (const list of this.tabs.lists)
      list.edit((rows) =>
        rows.map((one) => (one.TradeID === TradeID ? closed(one, locale.canceled) : one)),
      );
  }

  private async fetchPage({ PageSize, StatusID }: (typeof tabs)[number], page: number) {
    const request = { UserCode: this.accountNo, StatusID, PageNo: page - 1, PageSize };
    const { Result } = await answerOf((signal) => OrderInfo.getBizSimTrades(request, signal));
    const found = countedPage<unknown>(Result.Trades, Result.TotalResults, page, PageSize);
    return { ...found, rows: readTrades(found.rows) };
  }

  private async find({ number, traveller, booker, product, from, to }: OrderFilter) {
    const request = {
      TradeID: number,
      PassengerName: traveller,
      BookerName: booker || undefined,
      UserCode: this.accountNo,
      OrderType: product,
      StartDate: number ? '' : (from?.format('YYYY-MM-DD') ?? '2010-01-01'),
      EndDate: number ? '' : (to?.format('YYYY-MM-DD') ?? ''),
    };
    const matches = new PagedList(async () => {
      const { Result } = await answerOf((signal) => OrderInfo.getBizSimTrades(request, signal));
      return { rows: readTrades(Result.Trades), complete: true };
    });
    await matches.reload();
    if (matches.status === 'failed') throw new Refused(matches.message);
    return matches;
  }
}
