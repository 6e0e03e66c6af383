import { makeAutoObservable, observableRef } from 'mobx';
import { lastSearches } from '@/booking/common/search/lastSearches';
import { SearchTravellers } from '@/booking/common/search/SearchTravellers';
import { bookingSettings } from '@/booking/common/settings';
import { cityListNewApi } from '@/components/city-list-new';
import { locale } from '@/i18n/locale';
import type { Given } from '@/navigation';
import { analytics } from '@/net/Analytics';
import { bookingUser } from '@/net/bookingUser';
import { Alert } from '@/platform/Alert';
import type { HotelDetailProps, HotelListProps } from '../pages';
import type { HotelSearchRequest } from '../request';
import {
  chooseCheckIn,
  chooseCheckOut,
  destinationOf,
  getHistoryItemText,
  newRequest,
  nightsOf,
  problemOf,
  takenUp,
} from './searchRequest';

/** Rates may be for the citizens of some countries only. */
const NATIONALITY = 'CN';

/** The form for a search, and what it leads to. */
export class HotelQueryStore {
  request = newRequest();
  readonly travellers = new SearchTravellers(bookingUser());
  private readonly history = lastSearches<HotelSearchRequest>('hotels');
  /** An earlier search that comes late must not replace what was entered meanwhile. */
  private isTouched = false;
  private readonly ending = new AbortController();

  constructor(readonly isPrivate = true) {
    makeAutoObservable<this, 'history' | 'isTouched' | 'ending'>(
      this,
      {
        request: observableRef,
        isPrivate: false,
        travellers: false,
        history: false,
        isTouched: false,
        ending: false,
      },
      { autoBind: true },
    );
  }

  /** How many nights. */
  get getDiffDays() {
    return nightsOf(this.request);
  }

  get records() {
    return this.history.records;
  }

  get historyTexts() {
    return this.records.map(getHistoryItemText);
  }

  /** So many employees sleep in the rooms of a stay on business. */
  get places() {
    return this.request.Adult * this.request.RoomCount;
  }

  /** Begins with what was looked for last. */
  async getHistory() {
    await this.history.load();
    const last = this.records.at(-1);
    if (last && !this.isTouched) this.edit(takenUp(last));
  }

  setCurrentHistory(place: number) {
    const entry = this.records[place];
    if (entry) this.edit(takenUp(entry));
  }

  clearHistory() {
    void this.history.clear();
  }

  edit(values: Partial<HotelSearchRequest>) {
    this.isTouched = true;
    this.request = { ...this.request, ...values };
  }

  setDistrict() {
    cityListNewApi.showCityList('hotel', (place) => this.edit(destinationOf(place)));
  }

  setCheckInDate() {
    chooseCheckIn(this.request, this.edit);
  }

  setCheckOutDate() {
    chooseCheckOut(this.request, this.edit);
  }

  /** What the next page is given: the list, or that of the one hotel. Nothing while something is missing. */
  search(): Given<HotelListProps> | Given<HotelDetailProps> | undefined {
    const { isPrivate, travellers } = this;
    const problem = this.missingTravellers ?? problemOf(this.request);
    if (problem) {
      Alert.alert(problem);
      return undefined;
    }
    const param = {
      ...this.request,
      Nationality: NATIONALITY,
      OfficeID: bookingSettings.hotelSearchOfficeId,
    };
    void this.history.add(param);
    if (isPrivate) return this.stayOf(param);
    void travellers.completeMyself(this.ending.signal);
    return this.stayOf({ ...param, StaffCode: travellers.employees[0]!.PersonCode });
  }

  /** For a page that closes. */
  close() {
    this.ending.abort();
  }

  private get missingTravellers() {
    const { isPrivate, places, travellers } = this;
    return isPrivate || travellers.employees.length === places
      ? undefined
      : `${locale.select}${places}${locale.employee}`;
  }

  private stayOf(param: HotelSearchRequest) {
    const { isPrivate } = this;
    const stay = { param, isPrivate, employee: isPrivate ? [] : this.travellers.employees };
    if (param.HotelID) return { ...stay, data: { HotelID: param.HotelID } };
    analytics(searchEvent(param));
    return stay;
  }
}

/** What the agency's statistics read of a search. */
function searchEvent(param: HotelSearchRequest) {
  const MQuery = {
    CityCode: param.DistrictCode,
    CheckInDate: param.CheckInDate,
    CheckOutDate: param.CheckOutDate,
    RoomQty: param.RoomCount,
    DayQty: nightsOf(param),
    EachRoomADTQty: param.Adult,
    EachRoomCHDQty: param.Children,
    CurrencyID: 4,
    HotelEachRoomCHDAgeQuerys: param.ChildrenAge.map((Age) => ({ Age })),
  };
  return {
    AccessURL: '酒店查询',
    PageTypeCode: 'I',
    PageFunctionCode: 'CX',
    AccessModeID: 2,
    Hotel: { MQuery },
  } as const;
}
