import { makeAutoObservable, observableRef } from 'mobx';
import { PagedList, type RowPage } from '../../components/load/PagedList';
import { Toast } from '../../components/Toast';
import type { ListedOrder } from './listedOrders';

/** Lists of orders, or of what belongs to them, one for each state in which people look for them. */
export class OrderTabs<Row = ListedOrder> {
  chosen = 0;
  lists: readonly PagedList<Row>[];
  /** Counts the changes of what is looked for. */
  turn = 0;
  private readonly begun = new WeakSet<PagedList<Row>>();

  constructor(private readonly fetchPages: readonly ((page: number) => Promise<RowPage<Row>>)[]) {
    this.lists = this.newLists();
    makeAutoObservable<this, 'fetchPages' | 'begun'>(
      this,
      { lists: observableRef, fetchPages: false, begun: false },
      { autoBind: true },
    );
  }

  /** A list loads when its tab is first looked at. */
  choose(tab: number) {
    this.chosen = tab;
    this.begin(tab);
  }

  begin(tab: number) {
    const list = this.lists[tab]!;
    if (this.begun.has(list)) return;
    this.begun.add(list);
    void list.reload();
  }

  /** All lists begin anew, after another filter was chosen. */
  restart() {
    this.turn++;
    this.lists = this.newLists();
    this.begin(this.chosen);
  }

  /** Shows a tab with other orders, or with its own from the beginning. */
  show(tab: number, found?: PagedList<Row>) {
    const list = found ?? new PagedList(this.fetchPages[tab]!);
    if (found) this.begun.add(found);
    this.turn++;
    this.lists = this.lists.map((one, place) => (place === tab ? list : one));
    this.choose(tab);
  }

  /** Orders may have been paid or cancelled elsewhere. */
  async renew() {
    const problems = await Promise.all(this.lists.map((list) => list.renew()));
    const problem = problems.find(Boolean);
    if (problem) Toast.info(problem);
  }

  private newLists() {
    return this.fetchPages.map((fetchPage) => new PagedList(fetchPage));
  }
}
