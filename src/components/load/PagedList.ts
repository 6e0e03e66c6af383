import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import { answerOf, whyOf } from '@/net/answers';
import { Toast } from '../Toast';

export interface RowPage<Row> {
  rows: readonly Row[];
  /** No other page follows. */
  complete: boolean;
}

/**
 * Asks for a page, counted from 1; fails with the server's no, as `answerOf` does. The signal ends the
 * request once nobody sees the list any more, or another choice was made.
 */
export type FetchPage<Row> = (page: number, signal: AbortSignal) => Promise<RowPage<Row>>;

/** A page as most servers answer it: its rows, and how many there are in all. */
export const countedPage = <Row>(
  rows: readonly Row[] = [],
  total = 0,
  page: number,
  pageSize: number,
): RowPage<Row> => ({ rows, complete: !rows.length || (total > 0 && page * pageSize >= total) });

/**
 * - loading: the first page is on its way, there is nothing to show yet
 * - ready: rows are shown (or none: the list is empty), more may follow
 * - more: the next page is on its way
 * - complete: all rows are there
 * - failed: the last page did not come; `message` says why, `more` or `reload` tries again
 */
export type PagedStatus = 'loading' | 'ready' | 'more' | 'complete' | 'failed';

/** Rows that come page by page, one page at a time. */
export class PagedList<Row> {
  rows: readonly Row[] = [];
  status: PagedStatus = 'loading';
  message = '';
  /** The user pulled the list down: the rows stay until the new ones are there. */
  refreshing = false;
  private nextPage = 1;
  /** Counts the choices of the user; an answer to an older one is dropped. */
  private turn = 0;
  private renewal?: Promise<string | undefined> = undefined;
  /** The requests whose answers somebody waits for. */
  private readonly underWay = new Set<AbortController>();
  /** Before anything came. */
  private isStopped = false;
  /** How many show it. */
  private views = 0;

  constructor(private readonly fetchPage: FetchPage<Row>) {
    makeAutoObservable<
      this,
      'fetchPage' | 'nextPage' | 'turn' | 'renewal' | 'underWay' | 'isStopped' | 'views'
    >(
      this,
      {
        rows: observableRef,
        fetchPage: false,
        nextPage: false,
        turn: false,
        renewal: false,
        underWay: false,
        isStopped: false,
        views: false,
      },
      { autoBind: true },
    );
  }

  get empty() {
    return !this.rows.length && (this.status === 'complete' || this.status === 'ready');
  }

  /** Starts anew, after another tab, keyword or filter was chosen. */
  reload(): Promise<void> {
    this.rows = [];
    this.refreshing = false;
    return this.load(1, 'loading');
  }

  /** Whenever a list comes into sight that is not always there: loads unless that is done or under way. */
  start(): Promise<void> {
    const isMissing =
      !this.turn || this.isStopped || (this.status === 'failed' && !this.rows.length);
    return isMissing ? this.reload() : Promise.resolve();
  }

  /** The rows stay until there are new ones. Why none came is said at once: who pulls is at the top. */
  refresh(): Promise<void> {
    this.refreshing = true;
    this.endMore();
    return this.load(1, this.rows.length ? this.status : 'loading');
  }

  /** The next page; does nothing while one is on its way or when all rows are there. */
  more(): Promise<void> {
    const idle = this.status === 'ready' || this.status === 'failed';
    if (!idle || this.refreshing) return Promise.resolve();
    const status = this.rows.length ? 'more' : 'loading';
    if (!this.renewal) return this.load(this.nextPage, status);
    this.status = status;
    return this.renewal.then(this.more);
  }

  /**
   * Asks again for the pages that are there, as they may have changed elsewhere. The rows stay, and the
   * user's place among them, until the new ones have come. Answers why they did not, if so.
   */
  renew(): Promise<string | undefined> {
    const count = this.nextPage - 1;
    if (!count || this.status === 'loading') return Promise.resolve(undefined);
    this.refreshing = false;
    this.endMore();
    this.renewal = this.replace(count);
    return this.renewal;
  }

  /** A view shows the list, until it calls what this answers. Another one may take its place at once. */
  show() {
    this.views++;
    return () => {
      this.views--;
      queueMicrotask(() => this.views || this.stop());
    };
  }

  /** Nobody sees the list any more. Whoever shows it again starts it again. */
  stop() {
    this.isStopped = this.status === 'loading';
    this.renewal = undefined;
    this.refreshing = false;
    this.endMore();
    this.next();
  }

  /** What is under way ends with the next turn. */
  private next() {
    for (const request of this.underWay) request.abort();
    return ++this.turn;
  }

  private ask(page: number) {
    const request = new AbortController();
    this.underWay.add(request);
    return answerOf((signal) => this.fetchPage(page, signal), undefined, request).finally(() =>
      this.underWay.delete(request),
    );
  }

  /** No next page is on its way any more. */
  private endMore() {
    if (this.status === 'more') this.status = 'ready';
  }

  private async replace(count: number) {
    const turn = this.next();
    const numbers = Array.from({ length: count }, (_, index) => index + 1);
    const end = (change: () => void) =>
      runInAction(() => {
        this.renewal = undefined;
        change();
      });
    try {
      const pages = await Promise.all(numbers.map(this.ask));
      if (turn !== this.turn) return undefined;
      end(() => {
        this.rows = pages.flatMap(({ rows }) => rows);
        this.status = pages.at(-1)!.complete ? 'complete' : 'ready';
      });
      return undefined;
    } catch (error) {
      if (turn !== this.turn) return undefined;
      end(this.endMore);
      return whyOf(error);
    }
  }

  /** Changes the rows that are shown, after one was edited or removed on another page. */
  edit(change: (rows: readonly Row[]) => readonly Row[]) {
    this.rows = change(this.rows);
    // What is on its way may be older than the change.
    if (this.renewal) void this.renew();
  }

  private async load(page: number, status: PagedStatus) {
    const turn = this.next();
    this.isStopped = false;
    this.renewal = undefined;
    this.status = status;
    const end = (change: () => void) =>
      turn === this.turn &&
      runInAction(() => {
        change();
        this.refreshing = false;
      });
    try {
      const { rows, complete } = await this.ask(page);
      end(() => {
        this.rows = page === 1 ? rows : [...this.rows, ...rows];
        this.nextPage = page + 1;
        this.status = complete ? 'complete' : 'ready';
      });
    } catch (error) {
      const message = whyOf(error);
      end(() => {
        if (this.refreshing && this.rows.length) return Toast.info(message);
        this.status = 'failed';
        this.message = message;
      });
    }
  }
}
