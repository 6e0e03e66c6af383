/*
 * Holds what is entered in the train search and turns it into the props of the list. The form
 * starts from an order to change, from a search settled elsewhere, or empty; only the empty one is
 * filled from the history. Edits to the search go through `edit`, which replaces `request` and
 * marks the form as touched, so a late history can't overwrite them. `search` checks travellers
 * and legs, keeps the entry and returns the props, or nothing after an alert.
 */
import { makeAutoObservable, observableRef } from 'mobx';
import type { TrainHomeProps } from '@/booking/common/screenProps';
import { lastSearches } from '@/booking/common/search/lastSearches';
import {
  withDays,
  withNewLeg,
  withoutLeg,
  withPlace,
  withPlacesSwapped,
  type LegEnd,
} from '@/booking/common/search/legEdits';
import { legProblem } from '@/booking/common/search/legProblem';
import type { LegSearchRequest } from '@/booking/common/search/request';
import { SearchTravellers } from '@/booking/common/search/SearchTravellers';
import { cityListModalApi } from '@/components/city-list-modal';
import { locale } from '@/i18n/locale';
import type { Given } from '@/navigation';
import { bookingUser } from '@/net/bookingUser';
import { calendarApi } from '@/pickers';
import { Alert } from '@/platform/Alert';
import { firstDay, lastDay } from '../days';
import type { TrainListProps } from '../pages';
import {
  getHistoryItemText,
  historyEntry,
  initCondition,
  newRequest,
  settledRequest,
  takenUp,
} from './searchRequest';

/** The form for a search, and what it leads to. */
export class TrainSearchStore {
  /**
   * Observed by reference: replace it, as `edit` does. A change inside it would go unnoticed by
   * the page.
   */
  request: LegSearchRequest;
  /** Only fast trains are wanted. */
  high_speed = false;
  readonly travellers: SearchTravellers;
  private readonly history = lastSearches<LegSearchRequest>('trains');
  /** An earlier search that comes late must not replace what was entered meanwhile. */
  private isTouched = false;
  /**
   * Aborted by `close`; its signal goes along with the completion of the user's own record.
   */
  private readonly ending = new AbortController();

  constructor(private readonly given: Given<TrainHomeProps>) {
    const { store, orderDetail, staffData } = given;
    this.request = store ? settledRequest(store) : newRequest();
    // An order outranks a given `store`, as its cities are those of the tickets.
    if (orderDetail) this.request = initCondition(orderDetail);
    this.travellers = new SearchTravellers(bookingUser(), staffData);
    // A settled search without a list of staff begins with the user as traveller. An empty list
    // counts as given and leaves the choice open.
    if (store && !staffData) this.travellers.toggleMyself();
    // Comes after `request` and `travellers` are set, since it works on the fields that the object
    // has by then. `autoBind` lets the form and the page pass methods such as `addLeg` and `close`
    // as bare callbacks.
    makeAutoObservable<this, 'given' | 'history' | 'isTouched' | 'ending'>(
      this,
      {
        request: observableRef,
        travellers: false,
        given: false,
        history: false,
        isTouched: false,
        ending: false,
      },
      { autoBind: true },
    );
  }

  /** A ticket or an application has settled where to. */
  get isFixed() {
    return !!this.given.orderDetail || !!this.given.processV2;
  }

  /** Tickets that change are for one way. */
  get maySwap() {
    return !this.given.orderDetail;
  }

  /** Tickets that change belong to somebody already. */
  private get isForEmployees() {
    return !this.request.isPrivate && !this.given.orderDetail;
  }

  get mayChooseTravellers() {
    // Orders are already ruled out by `isForEmployees`; `isFixed` adds the trips with a
    // `processV2`, whose travellers count but can't be chosen here.
    return this.isForEmployees && !this.isFixed;
  }

  get records() {
    return this.given.orderDetail || this.given.store ? [] : this.history.records;
  }

  get historyTexts() {
    return this.records.map(getHistoryItemText);
  }

  /** Begins with what was looked for last. */
  async getHistory() {
    if (this.given.orderDetail || this.given.store) return;
    await this.history.load();
    const last = this.records[0];
    // Looked at after the wait, because the user may have edited in the meantime. `edit` itself
    // sets the mark, so a second call leaves the form alone.
    if (last && !this.isTouched) this.edit(takenUp(last));
  }

  setCurrentHistory(place: number) {
    const entry = this.records[place];
    // Entries are kept as private ones, so the kind of trip has to come from the page's own props.
    const { isPrivate = true } = this.given;
    if (entry) this.edit({ ...takenUp(entry), isPrivate });
  }

  clearHistory() {
    void this.history.clear();
  }

  private edit(values: Partial<LegSearchRequest>) {
    this.isTouched = true;
    this.request = { ...this.request, ...values };
  }

  setHighSpeed(high_speed: boolean) {
    this.high_speed = high_speed;
  }

  setDepartures(leg: number, end: LegEnd) {
    // `this.request` is read when a place is picked, not when the list opens, so edits made in
    // between aren't lost.
    cityListModalApi.showCityList('train', (place) =>
      this.edit(withPlace(this.request, leg, end, place)),
    );
  }

  swapPlaces(leg: number) {
    this.edit(withPlacesSwapped(this.request, leg));
  }

  setDepartureDates(leg: number) {
    calendarApi.showCalendar(firstDay(), lastDay(), true, (day) =>
      this.edit(withDays(this.request, leg, [day])),
    );
  }

  addLeg() {
    // A new leg needs sound ones before it; otherwise the alert of `validate` is all that happens.
    if (this.validate()) this.edit(withNewLeg(this.request));
  }

  removeLeg(leg: number) {
    this.edit(withoutLeg(this.request, leg));
  }

  /** What the list is given; nothing while something is missing. */
  search(): Given<TrainListProps> | undefined {
    const { request, travellers, given, high_speed } = this;
    const { employees } = travellers;
    // Travellers come before the legs, so one press never brings both alerts.
    if (this.isForEmployees && !employees.length) {
      Alert.alert(null, locale.flights_alert_employeeSelect, [{ text: locale.confirm }]);
      return undefined;
    }
    if (!this.validate()) return undefined;
    // `historyEntry` adds the way back: 北京 to 上海 is kept with departures 北京, 上海 and arrivals 上海,
    // 北京. `takenUp` later cuts this to the legs of the search.
    void this.history.add(historyEntry(request));
    // Not awaited: the list opens at once with the employees read above.
    if (this.isForEmployees) void travellers.completeMyself(this.ending.signal);
    const { BTANr, orderDetail, toChange } = given;
    return {
      param: { ...request, ...(BTANr && { BTANr }) },
      employee: request.isPrivate ? [] : employees,
      high_speed,
      toChange,
      orderDetail,
    };
  }

  /** For a page that closes. */
  close() {
    this.ending.abort();
  }

  private validate() {
    // The problem is a key of `locale`, so a new kind of problem needs a text under the same name.
    const problem = legProblem(this.request, firstDay());
    if (problem) Alert.alert(locale[problem]);
    return !problem;
  }
}
