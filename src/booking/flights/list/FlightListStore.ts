import { actionBound, computed, makeObservable, observable, observableRef } from 'mobx';
import type { AirSummary } from '@/booking/common/flights';
import type { FlightLegProps } from '@/booking/common/screens';
import type { SearchRun } from '@/booking/common/search/SearchRun';
import type { FilterMenuNode } from '@/components/filter';
import type { LegOffers } from '../fares/LegOffers';
import type { Found } from '../shopping/shoppingSearch';
import { withTicksOf } from './filters';
import type { SortOrder } from './sorting';

const NONE: readonly never[] = [];

/** Of the bar below a list: the place of the action that its order comes from. */
const tabs: Record<SortOrder, number> = {
  earliest: 1,
  latest: 1,
  usual: 2,
  cheapest: 2,
  dearest: 2,
  direct: 3,
};

/** The list of one leg, at home or abroad: how people look at what a search finds. */
export abstract class FlightListStore implements LegOffers {
  /** The filter that was confirmed last. */
  flightCondition: readonly FilterMenuNode[] = NONE;
  isLowToHight = true;
  isEarlyToLate = false;
  /** Grows when people ask for something else to be shown, which they see from its beginning. */
  view = 0;
  abstract readonly run: Pick<
    SearchRun<unknown, unknown, Found>,
    'status' | 'failure' | 'found' | 'start'
  >;
  abstract readonly flights: readonly AirSummary[];
  /** What shows, in its order. */
  abstract readonly filterData: readonly AirSummary[];

  constructor(
    readonly passProps: FlightLegProps,
    public order: SortOrder,
  ) {
    makeObservable(this, {
      flightCondition: observableRef,
      order: observable,
      isLowToHight: observable,
      isEarlyToLate: observable,
      view: observable,
      isFinish: computed,
      execSifteData: actionBound,
      orderByPrice: actionBound,
      orderByDepartureDate: actionBound,
    });
  }

  /** Nothing more comes. */
  get isFinish() {
    return this.run.status !== 'searching' && this.run.status !== 'growing';
  }

  get breachPolicy() {
    return this.run.found?.policy ?? NONE;
  }

  get activeTab() {
    return tabs[this.order];
  }

  /** All that can be ticked by now. */
  protected abstract filters(): FilterMenuNode[];

  /** The filter as its popup shows it: with the ticks that count. */
  getFlightCondition() {
    const groups = this.filters();
    return this.flightCondition.length ? withTicksOf(this.flightCondition, groups) : groups;
  }

  execSifteData(condition: readonly FilterMenuNode[]) {
    this.flightCondition = condition;
    this.showAnew();
  }

  orderByPrice() {
    // Whoever comes from the direct flights gets what the bar offers.
    if (this.order !== 'direct') this.isLowToHight = !this.isLowToHight;
    this.sort(this.isLowToHight ? 'cheapest' : 'dearest');
  }

  orderByDepartureDate() {
    this.sort(this.isEarlyToLate ? 'latest' : 'earliest');
    this.isEarlyToLate = !this.isEarlyToLate;
  }

  protected sort(order: SortOrder) {
    this.order = order;
    this.showAnew();
  }

  protected showAnew() {
    this.view++;
  }
}
