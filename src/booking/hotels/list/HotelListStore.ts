import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import type { FilterMenuNode } from '@/components/filter';
import type { Given } from '@/navigation';
import type { HotelListProps } from '../pages';
import type { HotelSearchRequest } from '../request';
import { chooseCheckIn, chooseCheckOut } from '../search/searchRequest';
import { filterOf, hotelFilters } from './filters';
import { FoundHotels } from './FoundHotels';
import {
  beginSearch,
  fetchHotels,
  type HotelListSummary,
  type HotelPage,
  type HotelSorter,
} from './requests';

/** From the last letter to the hotels that it leaves. */
const TYPING_MS = 500;

/** Of the bar below the list: the place of the action that its order comes from. */
const tabs = { Price: 1, Star: 2, Default: 3 } as const;

/** A list of hotels, and how people narrow and order it. The server does both. */
export class HotelListStore {
  /** With the days and guests that were chosen last. */
  request: HotelSearchRequest;
  /** As they stand in their field. */
  keyWords: string;
  sorter: HotelSorter = { Sortord: 'Default' };
  /** The filter that was confirmed last. */
  filterData: readonly FilterMenuNode[] = [];
  summary?: HotelListSummary = undefined;
  /** Grows when people ask for something else to be shown, which they see from its beginning. */
  view = 0;
  readonly hotels = new FoundHotels({
    begin: (signal) => this.begin(signal),
    fetch: (AsyncId, PageNo, signal) => this.fetch(AsyncId, PageNo, signal),
  });
  /** Polls go on with the words that they began with until somebody has typed to the end. */
  private HotelName: string;
  private isSummaryWhole = false;
  private typing?: ReturnType<typeof setTimeout>;

  constructor({ param, keyWords = '' }: Pick<Given<HotelListProps>, 'param' | 'keyWords'>) {
    this.request = param;
    this.keyWords = keyWords;
    this.HotelName = keyWords;
    makeAutoObservable<this, 'HotelName' | 'isSummaryWhole' | 'typing'>(
      this,
      {
        request: observableRef,
        sorter: observableRef,
        filterData: observableRef,
        summary: observableRef,
        hotels: false,
        HotelName: false,
        isSummaryWhole: false,
        typing: false,
      },
      { autoBind: true },
    );
  }

  /** Asks until the page closes. */
  start() {
    this.hotels.start();
    return () => {
      clearTimeout(this.typing);
      this.hotels.stop();
    };
  }

  get activeTab() {
    return tabs[this.sorter.Sortord];
  }

  /** The cheapest first, or whatever the next press on the prices brings. */
  get isLowToHight() {
    return this.sorter.Sortord !== 'Price' || this.sorter.Ascending;
  }

  /** Days or guests are others: that is a new search. */
  edit(values: Partial<HotelSearchRequest>) {
    this.request = { ...this.request, ...values };
    this.showAnew();
    this.hotels.start();
  }

  setCheckInDate() {
    chooseCheckIn(this.request, this.edit);
  }

  setCheckOutDate() {
    chooseCheckOut(this.request, this.edit);
  }

  setKeyWords(keyWords: string) {
    this.keyWords = keyWords;
    clearTimeout(this.typing);
    this.typing = setTimeout(this.askAnew, TYPING_MS);
  }

  orderByDefault() {
    this.sort({ Sortord: 'Default' });
  }

  orderByPrice() {
    this.sort({ Sortord: 'Price', Ascending: !this.isSortedUp('Price') });
  }

  orderByStar() {
    this.sort({ Sortord: 'Star', Ascending: !this.isSortedUp('Star') });
  }

  /** The filter as its popup shows it; empty until it is known what there is to tick. */
  getFilterData() {
    return this.summary ? hotelFilters(this.summary, this.filterData) : [];
  }

  execSifteData(groups: readonly FilterMenuNode[]) {
    this.filterData = groups;
    this.askAnew();
  }

  private isSortedUp(order: 'Price' | 'Star') {
    return this.sorter.Sortord === order && this.sorter.Ascending;
  }

  private sort(sorter: HotelSorter) {
    this.sorter = sorter;
    this.askAnew();
  }

  private askAnew() {
    this.showAnew();
    this.hotels.askAnew();
  }

  private showAnew() {
    clearTimeout(this.typing);
    this.HotelName = this.keyWords;
    this.view++;
  }

  private async begin(signal: AbortSignal) {
    const { AsyncId, Data } = await beginSearch(this.request, signal);
    if (Data && !signal.aborted) runInAction(() => (this.summary = Data));
    return AsyncId;
  }

  private async fetch(AsyncId: string, PageNo: number, signal: AbortSignal) {
    const { HotelName, filterData, sorter, isSummaryWhole } = this;
    const query = {
      AsyncId,
      PageNo,
      Filter: { Keywords: { HotelName }, ...(filterData.length && filterOf(filterData)) },
      Sorter: sorter,
      ...(isSummaryWhole && { ShowSummaryData: false as const }),
    };
    const page = await fetchHotels(query, signal);
    if (!signal.aborted) runInAction(() => this.takeSummary(page));
    return page;
  }

  private takeSummary({ IsCompleted, Summary }: HotelPage) {
    if (IsCompleted) this.isSummaryWhole = true;
    const { Prices } = Summary ?? {};
    // As long as nothing was found there are none.
    if (Prices?.length) this.summary = { ...this.summary, Prices };
  }
}
