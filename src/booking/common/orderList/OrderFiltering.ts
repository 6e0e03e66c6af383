/*
 * Keeps the filter that was last applied and puts the orders it matches into a tab. A search runs
 * on a list of its own, so the tab gets another list only once something was found.
 */
import { makeAutoObservable } from 'mobx';
import { GuardedCall } from '@/components/load/GuardedCall';
import { PagedList, type FetchPage } from '@/components/load/PagedList';
import type { PagedTabs } from '@/components/load/PagedTabs';
import { Toast } from '@/components/Toast';
import { locale } from '@/i18n/locale';
import type { Page } from '@/navigation';
import { Refused } from '@/net/answers';
import { Product } from '../codes';
import { hasCriteria, noFilter, type OrderFilter } from './OrderFilter';

/** Narrows a tab of orders to those that somebody looks for. */
export class OrderFiltering<Row> {
  filter: OrderFilter = { ...noFilter, product: Product.domesticFlight };
  private readonly call: GuardedCall;

  constructor(
    private readonly tabs: PagedTabs<Row>,
    page?: Page | null,
  ) {
    this.call = new GuardedCall(page);
    // Shallow: observers hear of the filter being replaced, not of changes inside it.
    makeAutoObservable(this, {}, { deep: false });
  }

  /** When none are found the orders of the tab stay. Without criteria all of them are back. */
  async apply(filter: OrderFilter, tab: number, fetchPage: FetchPage<Row>) {
    this.filter = filter;
    if (!hasCriteria(filter)) {
      // A search still under way must not put its matches over the full list afterwards.
      this.call.cancel();
      this.tabs.show(tab);
      return;
    }
    const find = async () => {
      const matches = new PagedList(fetchPage);
      await matches.reload();
      // The list keeps a failure as its status; throwing hands it on to the guarded call.
      if (matches.status === 'failed') throw new Refused(matches.message);
      return matches;
    };
    const texts = { loading: locale.loading, failure: locale.loadingFail };
    const found = await this.call.run(find, texts);
    if (found?.empty) Toast.info(locale.noFind);
    else if (found) this.tabs.show(tab, found);
  }
}
