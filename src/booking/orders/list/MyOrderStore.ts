/*
 * Keeps the adviser's search filter and loads his orders page by page for each tab. The filter
 * applies to every tab: setting it restarts them, and each page request then reads it together
 * with the tab's own state.
 */
import { makeAutoObservable, observableRef } from 'mobx';
import { noFilter, type OrderFilter } from '@/booking/common/orderList/OrderFilter';
import { countedPage } from '@/components/load/PagedList';
import { PagedTabs } from '@/components/load/PagedTabs';
import { answerOf } from '@/net/answers';
import { loadUserCode } from '@/net/staffInfo';
import { readOrders } from './listedOrders';
import { salesOrdersGet } from './requests';

const PAGE_SIZE = 10;

/** The tabs, with the state of the orders that each has; the first has all. */
export const followedTabs = [
  { name: '全部', DocStatusID: null },
  { name: '待审批', DocStatusID: 2 },
  { name: '待支付', DocStatusID: 3 },
  { name: '已完成', DocStatusID: 29 },
];

/** The orders that the signed-in adviser looks after. */
export class MyOrderStore {
  filter = noFilter;
  readonly tabs = new PagedTabs(
    followedTabs.map(
      ({ DocStatusID }) =>
        (page, signal) =>
          this.fetchPage(DocStatusID, page, signal),
    ),
  );

  constructor() {
    // A filter is replaced whole, so only its reference is watched. `tabs` stays outside this
    // store's annotations, and `autoBind` lets a view pass `applyFilter` on by itself.
    makeAutoObservable(this, { filter: observableRef, tabs: false }, { autoBind: true });
  }

  applyFilter(filter: OrderFilter) {
    this.filter = filter;
    // Must come after the new filter is set, since the page requests read `this.filter`.
    this.tabs.restart();
  }

  private async fetchPage(DocStatusID: number | null, page: number, signal: AbortSignal) {
    // Read before the wait for the user code, so a filter set meanwhile can't slip into this
    // request.
    const { number, traveller, booker, product = null } = this.filter;
    const request = {
      UserCode: await loadUserCode(),
      PageCount: page - 1,
      PageSize: PAGE_SIZE,
      DocStatusID,
      SOShortNr: number || null,
      ProductCategoryID: product,
      StartDate: number ? null : '2011-01-01',
      EndDate: number ? null : '2030-12-31',
      PassengerName: traveller || undefined,
      BookerName: booker || undefined,
    };
    const { RowCount, SalesOrders } = await answerOf(() => salesOrdersGet(request, signal));
    // Without a `RowCount` the `SalesOrders` aren't looked at. The page is counted on the raw
    // rows, because `readOrders` can drop broken ones.
    const found = countedPage(RowCount ? SalesOrders : [], RowCount, page, PAGE_SIZE);
    return { ...found, rows: readOrders(found.rows) };
  }
}
