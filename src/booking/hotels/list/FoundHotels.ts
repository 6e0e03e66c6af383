import { makeAutoObservable, observableRef } from 'mobx';
import { SearchRun } from '@/booking/common/search/SearchRun';
import { onlyOnce } from '@/components/load/onlyOnce';
import { countedPage, PagedList } from '@/components/load/PagedList';
import { Refused } from '@/net/answers';
import type { HotelSummary } from '../hotels';
import { PAGE_SIZE, type HotelPage } from './requests';

interface Server {
  /** Answers by what name the search is asked for. */
  begin: (signal: AbortSignal) => Promise<string>;
  /** A page, from 0, of what was found by now. */
  fetch: (AsyncId: string, PageNo: number, signal: AbortSignal) => Promise<HotelPage>;
}

interface FirstPage {
  hotels: readonly HotelSummary[];
  /** With those that an earlier answer had there: by now they stand on a later page. */
  rows: readonly HotelSummary[];
  total: number;
}

export const keyOf = ({ HotelID }: HotelSummary) => HotelID;

const NONE: readonly HotelSummary[] = [];

/**
 * Hotels in the order of the server. While it still looks for some, the first page is asked for again
 * and again; the others follow once all are found.
 */
export class FoundHotels {
  readonly run: SearchRun<string, HotelPage, FirstPage>;
  /** All pages but the first, once somebody has asked for them. */
  private pages?: PagedList<HotelSummary> = undefined;
  /** Showed when a search had to begin anew. */
  private before = NONE;
  private AsyncId = '';
  /** The server knows nothing of the search any more. */
  private isForgotten = false;

  constructor(private readonly server: Server) {
    this.run = new SearchRun({
      begin: server.begin,
      ask: (AsyncId, signal) => {
        this.AsyncId = AsyncId;
        return server.fetch(AsyncId, 0, signal);
      },
      isComplete: ({ IsCompleted }) => IsCompleted,
      take: ({ HotelList, TotalResults }, before) => ({
        hotels: HotelList,
        rows: onlyOnce([...HotelList, ...(before?.rows ?? NONE)], keyOf),
        total: TotalResults,
      }),
    });
    makeAutoObservable<this, 'pages' | 'before' | 'server' | 'AsyncId' | 'isForgotten'>(
      this,
      {
        run: false,
        pages: observableRef,
        before: observableRef,
        server: false,
        AsyncId: false,
        isForgotten: false,
      },
      { autoBind: true },
    );
  }

  get rows() {
    const { found } = this.run;
    if (!found) return NONE;
    const inOrder = [...found.hotels, ...(this.pages?.rows ?? NONE)];
    // Nobody shall lose a hotel that he looks at because its page has not come yet.
    const seen = this.isCompleted ? NONE : [...found.rows, ...this.before];
    return onlyOnce([...inOrder, ...seen], keyOf);
  }

  get isSearching() {
    const { status } = this.run;
    return status === 'searching' || status === 'growing';
  }

  /** Every hotel has been received. */
  get isCompleted() {
    const { status, found } = this.run;
    if (status === 'none') return true;
    return (
      status === 'complete' && (found!.total <= PAGE_SIZE || this.pages?.status === 'complete')
    );
  }

  /** What the list ends with. */
  get end() {
    const { status, failure } = this.run;
    if (status === 'ended') return { kind: 'failed', failure } as const;
    if (status !== 'complete' || this.isCompleted) return undefined;
    const { pages } = this;
    if (pages?.status === 'failed') return { kind: 'failed', failure: pages.message } as const;
    return { kind: pages && pages.status !== 'ready' ? 'loading' : 'more' } as const;
  }

  /** Looks for other hotels. */
  start() {
    this.clear();
    this.run.start();
  }

  /** The same hotels in another order, or through another filter. */
  askAnew() {
    this.clear();
    this.run.askAnew();
  }

  more() {
    if (this.end?.kind !== 'more') return;
    if (this.pages) return void this.pages.more();
    this.pages = new PagedList(this.fetchPage);
    void this.pages.reload();
  }

  /** After a failure. */
  retry() {
    if (this.run.status === 'complete' && !this.isForgotten) return void this.pages?.more();
    const { rows } = this;
    this.clear();
    this.before = rows;
    this.run.retry();
  }

  /** For a screen that closes. */
  stop() {
    this.pages?.stop();
    this.run.stop();
  }

  private clear() {
    this.pages?.stop();
    this.pages = undefined;
    this.before = NONE;
    this.isForgotten = false;
  }

  private async fetchPage(page: number, signal: AbortSignal) {
    try {
      const { HotelList, TotalResults } = await this.server.fetch(this.AsyncId, page, signal);
      return countedPage(HotelList, TotalResults, page + 1, PAGE_SIZE);
    } catch (error) {
      this.isForgotten = error instanceof Refused;
      throw error;
    }
  }
}
