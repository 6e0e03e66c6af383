import { actionBound, computed, makeObservable, observable } from 'mobx';
import type { AirSummary } from '@/booking/common/flights';
import type { FlightLegProps } from '@/booking/common/screenProps';
import type { SortOrder } from '@/booking/common/search/SortedRows';
import { flightFilters, screeningData } from '../list/filters';
import { FlightListStore } from '../list/FlightListStore';
import { isAllowedDirect, sortedAbroad } from '../list/sorting';
import { getAirSummaries, waysToFly } from './journeys';
import { journeySearch, type JourneySearch } from './journeySearch';
import { OpenFlights } from './OpenFlights';

export interface IntlFlightListProps extends FlightLegProps {
  /** From the second leg on: the search of the first one, which may still go on. */
  search?: JourneySearch;
}

/** Stands between the recommended flights and the others. */
export const OTHERS = 'others';
export type ListRow = AirSummary | typeof OTHERS;

/** So many flights are recommended as long as nobody asks for another order than that of prices. */
const RECOMMENDED = 3;

/** The flights of one leg abroad, in journeys that hold what was chosen for the legs before it. */
export class IntlFlightListStore extends FlightListStore {
  readonly run: JourneySearch;
  readonly openFlights = new OpenFlights();
  /** Prices show with their taxes. */
  includingTax = false;
  private isAsFound = true;

  constructor(override readonly passProps: IntlFlightListProps) {
    super(passProps, passProps.isLowPriority ? 'cheapest' : 'direct');
    this.run = passProps.search ?? journeySearch(passProps);
    makeObservable<this, 'isAsFound'>(this, {
      includingTax: observable,
      isAsFound: observable,
      flights: computed,
      filterData: computed,
      accordLastIndex: computed,
      rows: computed,
      directFlight: actionBound,
      setIncludingTax: actionBound,
    });
  }

  /** Until the page closes. The search ends with the page of the first leg. */
  start() {
    const isOwn = !this.passProps.search;
    if (isOwn) this.run.start();
    return () => {
      this.openFlights.stop();
      if (isOwn) this.run.stop();
    };
  }

  /** Chosen for the legs before this one. */
  get earlier() {
    const { selectedFlights = [], sequence } = this.passProps;
    return selectedFlights.slice(0, sequence);
  }

  get multiPriceSummaries() {
    return this.run.found?.rows ?? [];
  }

  get flights(): readonly AirSummary[] {
    return waysToFly(this.multiPriceSummaries, this.earlier);
  }

  protected filters() {
    return flightFilters(this.flights);
  }

  get filterData(): readonly AirSummary[] {
    const allowed = this.flights.filter((one) => screeningData(one, this.flightCondition));
    return sortedAbroad(allowed, this.order);
  }

  /** The end of the recommended flights; -1 where there are none. */
  get accordLastIndex() {
    const isByPrice = this.isAsFound || this.activeTab === 2;
    return isByPrice ? RECOMMENDED - 1 : this.filterData.findLastIndex(isAllowedDirect);
  }

  /** What the list consists of: on the first leg the best flights stand apart. */
  get rows(): readonly ListRow[] {
    const { filterData } = this;
    const end = this.accordLastIndex + 1;
    if (this.passProps.sequence || !end || end >= filterData.length) return filterData;
    return [...filterData.slice(0, end), OTHERS, ...filterData.slice(end)];
  }

  /** What journeys cost that hold the flights chosen for all legs. */
  getAirSummaries(chosen: readonly AirSummary[]) {
    return getAirSummaries(this.multiPriceSummaries, chosen);
  }

  directFlight() {
    this.sort('direct');
  }

  setIncludingTax(includingTax: boolean) {
    this.includingTax = includingTax;
  }

  protected override sort(order: SortOrder) {
    this.isAsFound = false;
    super.sort(order);
  }
}
