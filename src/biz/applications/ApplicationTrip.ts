import dayjs from 'dayjs';
import { makeAutoObservable, observableRef, observableShallow, runInAction } from 'mobx';
import type { AirSummary } from '@/booking/common/flights';
import { dayText } from '@/i18n/times';
import type { CityPickResult } from '@/net/places';

export const PLANE = 1;
export const TRAIN = 2;

/** For the first trip, in days from today. */
const FIRST_START = 20;
const LENGTH = 5;

const daysAfter = (date: Date, days: number) => dayjs(date).add(days, 'day').toDate();

let made = 0;

/** One trip of a travel application that is being written: the flight search takes it as it is. */
export class ApplicationTrip {
  /** Tells it from the others on the page. */
  readonly id = ++made;
  transportation: typeof PLANE | typeof TRAIN = PLANE;
  /** 0 one way, 1 there and back. */
  tripType: 0 | 1 = 1;
  readonly adultQty = 1;
  readonly childQty = 0;
  readonly isPrivate = false;
  readonly berthType = 'Y';
  /** At most one place each. */
  departures: CityPickResult[];
  arrivals: CityPickResult[] = [];
  /** The first day and the last one. */
  departureDates: [Date, Date];
  referenceTrips: AirSummary[] = [];
  /** 0 for flights at home, 1 for those abroad. */
  ticketType: 0 | 1 = 0;

  /** Begins where and when the one before it ends. */
  constructor(last?: ApplicationTrip) {
    const start = last?.departureDates[1] ?? daysAfter(new Date(), FIRST_START);
    this.departureDates = [start, daysAfter(start, LENGTH)];
    this.departures = last?.arrivals ?? [];
    makeAutoObservable(this, {
      departures: observableRef,
      arrivals: observableRef,
      departureDates: observableRef,
      referenceTrips: observableShallow,
    });
  }

  get endsAtStart() {
    const [departure, arrival] = [this.departures[0], this.arrivals[0]];
    return !!arrival && arrival.cityCode === departure?.cityCode;
  }

  get isByPlane() {
    return this.transportation === PLANE;
  }

  get isAbroad() {
    return [...this.departures, ...this.arrivals].some(({ isDomestic }) => !isDomestic);
  }

  setPlace(end: 'departures' | 'arrivals', place: CityPickResult) {
    // Stations that were found by typing don't say where they are: trains hardly leave the country.
    const isDomestic = this.isByPlane ? place.isDomestic : place.isDomestic !== false;
    this.change(() => {
      this[end] = [{ ...place, isDomestic }];
      this.ticketType = this.isAbroad ? 1 : 0;
    });
  }

  /** Those who come along fly too; the search knows only of the applicant. */
  countTravellers(PassengerQty: number) {
    const flights = this.referenceTrips;
    if (flights.every((flight) => flight.PassengerQty === PassengerQty)) return;
    runInAction(() => {
      this.referenceTrips = flights.map((flight) => ({ ...flight, PassengerQty }));
    });
  }

  edit(values: Partial<Pick<ApplicationTrip, 'transportation' | 'tripType' | 'departureDates'>>) {
    this.change(() => Object.assign(this, values));
  }

  /** Flights that were chosen for another journey go: approvers would read one thing, and others be ordered. */
  private change(act: () => void) {
    const before = this.journey;
    act();
    if (this.journey !== before) this.referenceTrips = [];
  }

  /** All that flights are chosen by. */
  private get journey() {
    const cities = [this.departures, this.arrivals].map(([place]) => place?.cityCode);
    const days = this.departureDates.map(dayText);
    return [this.ticketType, this.tripType, ...cities, ...days].join();
  }
}
