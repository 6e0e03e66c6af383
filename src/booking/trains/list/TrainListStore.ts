import { actionBound, computed, makeObservable, observableRef } from 'mobx';
import type { LegSearchRequest } from '@/booking/common/search/request';
import { SortedRows } from '@/booking/common/search/SortedRows';
import { Loading } from '@/components/load/Loading';
import type { Given } from '@/navigation';
import { answerOf } from '@/net/answers';
import { dayOfTravel, onDay } from '../days';
import type { TrainListProps } from '../pages';
import { journeyOf, queryLeftTicket } from '../requests';
import type { TrainRecord } from '../trains';
import { firstFilter, isShown, trainFilters } from './filters';
import { sorted } from './sorting';

const NONE: readonly TrainRecord[] = [];

/** The trains of one day. Only the day that was chosen last counts, whichever answer comes last. */
export class TrainListStore extends SortedRows {
  /** With the day that shows. */
  request: LegSearchRequest;
  readonly trains = new Loading(async (signal) => {
    const { Result } = await answerOf(() => queryLeftTicket(journeyOf(this.request), signal));
    return Result ?? NONE;
  });

  constructor(private readonly given: Given<TrainListProps>) {
    super('cheapest');
    this.request = given.param;
    this.flightCondition = firstFilter(given);
    makeObservable<this, 'allowed'>(this, {
      request: observableRef,
      day: computed,
      allowed: computed,
      filterData: computed,
      isFinish: computed,
      setDepartureDate: actionBound,
    });
  }

  /** Asks until the page closes. */
  start() {
    void this.trains.reload();
    return this.trains.clear;
  }

  get day() {
    return dayOfTravel(this.request);
  }

  get isFinish() {
    return this.trains.status !== 'loading';
  }

  /** All of the day, whatever the filter hides. */
  get data() {
    return this.trains.result ?? NONE;
  }

  private get allowed() {
    const { data, flightCondition } = this;
    return flightCondition.length ? data.filter((one) => isShown(one, flightCondition)) : data;
  }

  get filterData() {
    return sorted(this.allowed, this.order);
  }

  protected filters() {
    return trainFilters(this.data, this.given);
  }

  /** Another day may have other stations, so the filter begins anew. */
  setDepartureDate(day: string) {
    this.request = onDay(this.request, day);
    this.flightCondition = firstFilter(this.given);
    this.showAnew();
    this.trains.clear();
    void this.trains.reload();
  }
}
