/*
 * Holds the search form and turns it into the props of the first list of flights. It starts from a
 * ticket to change, an approved application or an empty request, and the first two fix the route
 * and switch the history off. Changes to the form go through `edit`, which replaces the request as
 * a whole; methods that may alter the destination then adjust the cabin. `searchFlight` checks
 * travellers, legs and permission in that order before it remembers the search and hands it over.
 */
import { makeAutoObservable, observableRef } from 'mobx';
import type { FlightLegProps, FlightSearchProps } from '@/booking/common/screenProps';
import { lastSearches } from '@/booking/common/search/lastSearches';
import { SEVERAL_LEGS } from '@/booking/common/search/legCount';
import {
  withDays,
  withNewLeg,
  withoutLeg,
  withPlace,
  withPlacesSwapped,
  type LegEnd,
} from '@/booking/common/search/legEdits';
import { legProblem } from '@/booking/common/search/legProblem';
import type { LegSearchRequest, TravelPlace } from '@/booking/common/search/request';
import { SearchTravellers } from '@/booking/common/search/SearchTravellers';
import { cityListNewApi } from '@/components/city-list-new';
import { locale } from '@/i18n/locale';
import type { Given } from '@/navigation';
import { bookingUser } from '@/net/bookingUser';
import { CabinInfo, type CabinOption } from '@/net/services/CabinInfo';
import { PermissionInfo } from '@/net/services/PermissionInfo';
import { calendarApi } from '@/pickers';
import { Alert } from '@/platform/Alert';
import { wayBetween } from '../formerWay';
import {
  dataTransfer,
  firstDay,
  getHistoryItemText,
  getTicketType,
  historyEntry,
  newRequest,
  RETURN,
  takenUp,
} from './searchRequest';
import { changedTravellers, initCondition, tripRequest } from './settledRequests';

/**
 * Indexed by ticket type, 0 for domestic and 1 for abroad, so the order matters.
 */
const rights = ['ProductBooking_DomesticAir', 'ProductBooking_IntlAir'] as const;

/** The form for a search, and what it leads to. */
export class FlightSearchStore {
  /**
   * Observed by reference only: changing it in place would go unnoticed by the views.
   */
  request: LegSearchRequest;
  readonly travellers: SearchTravellers;
  /**
   * Read once, when the store is made; a later change of user does not reach it.
   */
  private readonly user = bookingUser();
  private readonly history = lastSearches<LegSearchRequest>('flights');
  /** An earlier search that comes late must not replace what was entered meanwhile. */
  private isTouched = false;
  /**
   * Stops the running lookup of the booker's own data; replaced for each new one.
   */
  private ending = new AbortController();

  constructor(private readonly given: Given<FlightSearchProps>) {
    const { store, orderDetail, staffData } = given;
    this.request = store ? tripRequest(store) : newRequest();
    // A ticket wins over an application if both are given.
    if (orderDetail) this.request = initCondition(orderDetail, this.user);
    this.travellers = new SearchTravellers(
      this.user,
      orderDetail ? changedTravellers(orderDetail) : staffData,
    );
    // An application that names nobody is taken to be for the booker.
    if (store && !staffData && !orderDetail) this.travellers.toggleMyself();
    makeAutoObservable<this, 'given' | 'user' | 'history' | 'isTouched' | 'ending'>(
      this,
      {
        request: observableRef,
        travellers: false,
        given: false,
        user: false,
        history: false,
        isTouched: false,
        ending: false,
      },
      { autoBind: true },
    );
  }

  /** A ticket or an application has settled where to. */
  get isFixed() {
    return !!this.given.store || this.isChange;
  }

  get isChange() {
    return !!this.given.orderDetail;
  }

  /** The other way: a ticket changes only to flights between its own cities. */
  get maySwap() {
    // With a ticket from Guangzhou to Beijing, `back` is Beijing to Guangzhou, and swapping needs
    // such a way in the first order.
    const { orderDetail } = this.given;
    const [from, to] = [this.request.departures[0], this.request.arrivals[0]];
    const back = [to?.cityCode, from?.cityCode];
    return !orderDetail || !!wayBetween(orderDetail.Trade.Orders[0], back);
  }

  /** Only employees travel on business; those who have to apply for that first came to book privately. */
  get mayChooseNature() {
    return this.user?.kind === 'employee' && !this.isFixed && !this.given.isPrivate;
  }

  /** Travel applications are for one cabin. */
  get cabins(): CabinOption[] {
    const cabins = CabinInfo.getCabinList();
    return this.request.ticketType || this.given.store
      ? cabins
      : [...cabins, { value: 'ALL', label: locale.flights_allCabins }];
  }

  get records() {
    return this.isFixed ? [] : this.history.records;
  }

  get historyTexts() {
    return this.records.map(getHistoryItemText);
  }

  /** Begins with what was looked for last. */
  async getHistory() {
    if (this.isFixed) return;
    await this.history.load();
    // The newest entry stands last. `isTouched` is read only now, after the wait, so edits made
    // during loading count.
    const last = this.history.records.at(-1);
    if (last && !this.isTouched) this.takeUp(last, true);
  }

  setCurrentHistory(place: number) {
    // `place` is an index into `historyTexts`, which has the order of `records`; one without an
    // entry is ignored.
    const entry = this.records[place];
    if (entry) this.takeUp(entry, !!this.given.isPrivate);
  }

  clearHistory() {
    void this.history.clear();
  }

  /**
   * Also marks the form as touched, so a history that arrives later leaves it alone.
   */
  edit(values: Partial<LegSearchRequest>) {
    this.isTouched = true;
    this.request = { ...this.request, ...values };
  }

  setTripType(tripType: LegSearchRequest['tripType']) {
    this.edit({ tripType });
    // Keeps the chosen cabin unless the change makes a domestic search an international one or the
    // reverse.
    this.checkCabin();
  }

  setDepartures(leg: number, end: LegEnd) {
    cityListNewApi.showCityList('flight', (place) => this.setPlace(leg, end, place));
  }

  /**
   * Resets the cabin even if the ticket type stays the same.
   */
  setPlace(leg: number, end: LegEnd, place: TravelPlace) {
    this.edit(withPlace(this.request, leg, end, place));
    this.resetCabin();
  }

  swapPlaces(leg: number) {
    this.edit(withPlacesSwapped(this.request, leg));
  }

  /** The day of a leg, those there and back together, or that of the way back alone. */
  setDepartureDates(leg: number, isBack = false) {
    const { tripType, departureDates } = this.request;
    // Index into `departureDates`: for leg 0 the way there is 0 and the way back 1.
    const place = isBack ? leg + 1 : leg;
    // These days may not precede the one before them, so the calendar starts there; other days
    // start from the first day allowed.
    const isAfter = isBack || (tripType === SEVERAL_LEGS && leg > 0);
    const first = isAfter ? departureDates[place - 1] : firstDay(this.request);
    // A range is asked for only on the way there of a return trip; elsewhere `back` stays empty
    // and one day is set.
    calendarApi.showCalendar(first, null, isBack || tripType !== RETURN, (day, back) =>
      this.edit(withDays(this.request, place, back ? [day, back] : [day])),
    );
  }

  addLeg() {
    // A new leg needs the last one to be complete, so nothing is added while a problem is
    // reported.
    if (this.validate()) this.edit(withNewLeg(this.request));
  }

  removeLeg(leg: number) {
    this.edit(withoutLeg(this.request, leg));
    this.checkCabin();
  }

  /** What the list of the first leg is given; nothing while something is missing. */
  searchFlight(): Given<FlightLegProps> | undefined {
    const { request, travellers, given } = this;
    const { employees } = travellers;
    // Asked before the legs are checked, so only one alert shows at a time.
    if (!request.isPrivate && !employees.length) {
      Alert.alert(null, locale.flights_alert_employeeSelect, [{ text: locale.confirm }]);
      return undefined;
    }
    if (!this.validate() || !this.mayBook()) return undefined;
    // Changes of a ticket are not remembered; searches for an application are, though its own form
    // does not list them.
    if (!given.orderDetail) void this.history.add(historyEntry(request));
    // Not awaited: the next page gets the list of employees at once, and the booker's full record
    // is put into it later.
    if (!this.isFixed && !request.isPrivate) this.completeMyself();
    const { store: routetrip, info, orderDetail, toChange, BTANr } = given;
    return {
      sequence: 0,
      param: {
        ...dataTransfer(request, employees[0]?.PersonCode ?? request.clientCode),
        // On business, too: its order can no longer ask what a child pays.
        ...(orderDetail && { childQty: request.childQty }),
        ...(BTANr && { BTANr }),
      },
      employee: request.isPrivate && !orderDetail ? [] : employees,
      routetrip,
      info,
      orderDetail,
      toChange,
    };
  }

  /** For a page that closes. */
  close() {
    // Harmless when nothing is running, or when called twice.
    this.ending.abort();
  }

  private completeMyself() {
    // Ends the lookup of an earlier search first. An aborted controller stays aborted, hence the
    // new one.
    this.close();
    this.ending = new AbortController();
    void this.travellers.completeMyself(this.ending.signal);
  }

  private validate() {
    const problem = legProblem(this.request, firstDay(this.request));
    if (problem) Alert.alert(locale[problem]);
    return !problem;
  }

  /** Companies say who of their people may; everybody else may. */
  private mayBook() {
    const { user, request } = this;
    if (user?.kind !== 'employee') return true;
    const list = user.Permission?.DataAccessPermissions;
    // `list` may be missing for an employee; the result is turned into a plain boolean below.
    const mayBook = PermissionInfo.hasPermission(list, rights[getTicketType(request)]);
    if (!mayBook) Alert.alert('', locale.flights_notAllowed);
    return !!mayBook;
  }

  private takeUp(entry: LegSearchRequest, isPrivate: boolean) {
    // Whatever the caller wants, a user who is no employee gets a private search.
    this.edit({ ...takenUp(entry), isPrivate: isPrivate || this.user?.kind !== 'employee' });
    this.resetCabin();
  }

  /** Other legs count than before: together they may lead elsewhere. */
  private checkCabin() {
    // The stored `ticketType` is the one the cabin was chosen for; the other is worked out from
    // the legs that count now.
    if (getTicketType(this.request) !== this.request.ticketType) this.resetCabin();
  }

  private resetCabin() {
    const ticketType = getTicketType(this.request);
    // Type and cabin change together, so a cabin for abroad cannot outlast a return to domestic: 1
    // gives 'Y', 0 gives 'ALL'.
    this.edit({ ticketType, berthType: ticketType ? 'Y' : 'ALL' });
  }
}
