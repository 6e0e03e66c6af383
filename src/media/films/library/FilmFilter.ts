import type { Dayjs } from 'dayjs';
import { makeAutoObservable, observableRef } from 'mobx';
import { dayOf, daysLater, dayText, timeInChina } from '@/i18n/times';
import type { FilmQuestion } from '../filmList';
import { filmClasses } from '../records';

/** The names of what films can be chosen by; only the labels come from the server. */
export const videoType = filmClasses.slice(0, 12);
export const uploadTime = ['今天', '昨天', '前天'];
export const roleType = ['全部', '我上传的', '他人上传的'];
const isOwn = [null, true, false];

export type Choice = 'hotLabel' | 'videoType' | 'uploadTime' | 'roleType';

/** What the library is to show. Of each kind of choice there is at most one. */
export class FilmFilter {
  hotLabel: readonly { id: number; name: string }[] = [];
  /** By the place in its list. */
  private chosen: Partial<Record<Choice, number>> = {};
  /** Days, those of `uploadTime` with their first and last second. */
  startDate: string | null = null;
  endDate: string | null = null;

  constructor() {
    makeAutoObservable(this, { hotLabel: observableRef }, { autoBind: true });
  }

  chosenOf(choice: Choice) {
    return this.chosen[choice];
  }

  /** A second time gives the choice up. */
  toggle(choice: Choice, index: number) {
    const isChosen = this.chosen[choice] !== index;
    this.chosen[choice] = isChosen ? index : undefined;
    if (choice !== 'uploadTime') return;
    const day = isChosen && daysLater(timeInChina(), -index);
    this.startDate = day ? `${day}T00:00:00` : null;
    this.endDate = day ? `${day}T23:59:59` : null;
  }

  giveUp(choice: Choice) {
    this.chosen[choice] = undefined;
  }

  pickStart(date: Dayjs) {
    this.giveUp('uploadTime');
    this.startDate = dayText(date);
    if (!this.endDate || this.endDate < this.startDate) this.endDate = dayOf(timeInChina());
  }

  pickEnd(date: Dayjs) {
    this.giveUp('uploadTime');
    this.endDate = dayText(date);
  }

  clear() {
    this.chosen = {};
    this.startDate = null;
    this.endDate = null;
  }

  get conditions(): FilmQuestion {
    const { hotLabel, videoType: type, roleType: role } = this.chosen;
    const { endDate } = this;
    return {
      StartDate: this.startDate,
      // The last day counts as a whole.
      EndDate: endDate && (endDate.includes('T') ? endDate : `${endDate}T23:59:59`),
      LabelID: hotLabel === undefined ? null : `${this.hotLabel[hotLabel]!.id}`,
      ClassID: type === undefined ? null : type + 1,
      IsOwnVideo: role === undefined ? null : isOwn[role],
    };
  }
}
