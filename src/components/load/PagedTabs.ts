import { makeAutoObservable, observableRef } from 'mobx';
import { Toast } from '../Toast';
import { PagedList, type FetchPage } from './PagedList';

/** Lists beside each other, of which one shows; such as the orders in each of their states. */
export class PagedTabs<Row> {
  lists: readonly PagedList<Row>[];
  /** Counts the changes of what is looked for. */
  turn = 0;
  /** Lists that may have changed elsewhere since they showed: they are renewed once somebody looks. */
  private readonly stale = new Set<PagedList<Row>>();
  private readonly found = new WeakSet<PagedList<Row>>();

  constructor(
    private readonly fetchPages: readonly FetchPage<Row>[],
    public chosen = 0,
  ) {
    this.lists = this.newLists();
    makeAutoObservable<this, 'fetchPages' | 'stale' | 'found'>(
      this,
      { lists: observableRef, fetchPages: false, stale: false, found: false },
      { autoBind: true },
    );
  }

  /** Whether the tab that shows holds only what was looked for. */
  get isSearched() {
    return this.found.has(this.lists[this.chosen]!);
  }

  /** A list loads when its tab is first looked at. */
  choose(tab: number) {
    this.chosen = tab;
    this.begin(tab);
  }

  begin(tab: number, isQuiet = false) {
    const list = this.lists[tab]!;
    if (this.stale.delete(list)) void this.renewList(list, isQuiet);
    void list.start();
  }

  /** All lists begin anew, after another filter was chosen. */
  restart() {
    this.turn++;
    this.lists = this.newLists();
    this.begin(this.chosen);
  }

  /** Shows a tab with other rows, or with its own from the beginning. */
  show(tab: number, found?: PagedList<Row>) {
    const list = found ?? new PagedList(this.fetchPages[tab]!);
    if (found) this.found.add(found);
    this.turn++;
    this.lists = this.lists.map((one, place) => (place === tab ? list : one));
    this.choose(tab);
  }

  /**
   * What is there may have changed elsewhere: orders are paid or cancelled. Quietly after something that
   * the user has just done: that the network failed now would read as if it had not been done.
   */
  renew(isQuiet = false) {
    this.lists.forEach((list) => this.stale.add(list));
    this.begin(this.chosen, isQuiet);
  }

  private async renewList(list: PagedList<Row>, isQuiet: boolean) {
    const problem = await list.renew();
    if (!problem) return;
    this.stale.add(list);
    if (!isQuiet) Toast.info(problem);
  }

  private newLists() {
    return this.fetchPages.map((fetchPage) => new PagedList(fetchPage));
  }
}
