import { makeAutoObservable, observableRef } from 'mobx';
import type { LegSearchRequest } from '@/booking/common/search/request';
import { Loading } from '@/components/load/Loading';
import type { Given } from '@/navigation';
import { answerOf } from '@/net/answers';
import { dayOfTravel, onDay } from '../days';
import type { TrainDetailProps } from '../pages';
import { journeyOf, queryLeftTicketByTrainCode } from '../requests';
import { seatClasses, type TrainRecord } from '../trains';

/** A train with what can be had on it. On another day it may run at other times, or not at all. */
export class TrainDetailStore {
  /** With the day that shows. */
  request: LegSearchRequest;
  readonly found: Loading<{ train?: TrainRecord }>;
  /** Shows until it is known how it runs on another day. */
  private last: TrainRecord;

  constructor({ data, param }: Given<TrainDetailProps>) {
    this.request = param;
    this.last = data;
    this.found = new Loading(
      async (signal) => {
        const query = { ...journeyOf(this.request), train_code: data.train_code };
        const { Result } = await answerOf(() => queryLeftTicketByTrainCode(query, signal));
        return { train: Result };
      },
      { train: data },
    );
    makeAutoObservable<this, 'last'>(
      this,
      { request: observableRef, found: false, last: observableRef },
      { autoBind: true },
    );
  }

  get day() {
    return dayOfTravel(this.request);
  }

  /** Nothing while it is not known, or on a day on which it doesn't run. */
  private get train() {
    return this.found.result?.train;
  }

  get detail() {
    return this.train ?? this.last;
  }

  get data() {
    return this.train ? seatClasses(this.train) : [];
  }

  setDepartureDate(day: string) {
    this.last = this.detail;
    this.request = onDay(this.request, day);
    this.found.clear();
    void this.found.reload();
  }
}
