import { actionBound, computed, makeObservable, observable, observableRef } from 'mobx';
import type { FilterMenuNode } from '@/components/filter';
import { withTicksOf } from './filterGroups';

/** A list comes in its usual order, or in one that people ask for. */
export type SortOrder = 'usual' | 'cheapest' | 'dearest' | 'earliest' | 'latest' | 'direct';

/** Of the bar below a list: the place of the action that its order comes from. */
const tabs: Record<SortOrder, number> = {
  earliest: 1,
  latest: 1,
  usual: 2,
  cheapest: 2,
  dearest: 2,
  direct: 3,
};

const NONE: readonly never[] = [];

/** How people look at what a search finds: through a filter, and in the order that the bar marks. */
export abstract class SortedRows {
  /** The filter that was confirmed last. */
  flightCondition: readonly FilterMenuNode[] = NONE;
  isLowToHight = true;
  isEarlyToLate = false;
  /** Grows when people ask for something else to be shown, which they see from its beginning. */
  view = 0;
  /** What shows, in its order. */
  abstract readonly filterData: readonly unknown[];
  /** Nothing more comes. */
  abstract readonly isFinish: boolean;
  /** Since the direct flights came first nobody has asked for the order of prices that the bar names. */
  private isPriceOffered: boolean;

  constructor(public order: SortOrder) {
    this.isPriceOffered = order === 'direct';
    makeObservable(this, {
      flightCondition: observableRef,
      order: observable,
      isLowToHight: observable,
      isEarlyToLate: observable,
      view: observable,
      activeTab: computed,
      execSifteData: actionBound,
      orderByPrice: actionBound,
      orderByDepartureDate: actionBound,
    });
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
    if (!this.isPriceOffered) this.isLowToHight = !this.isLowToHight;
    this.isPriceOffered = false;
    this.sort(this.isLowToHight ? 'cheapest' : 'dearest');
  }

  orderByDepartureDate() {
    this.sort(this.isEarlyToLate ? 'latest' : 'earliest');
    this.isEarlyToLate = !this.isEarlyToLate;
  }

  protected sort(order: SortOrder) {
    this.order = order;
    if (order === 'direct') this.isPriceOffered = true;
    this.showAnew();
  }

  protected showAnew() {
    this.view++;
  }
}
