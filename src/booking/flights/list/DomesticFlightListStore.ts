/*
 * Holds the state of a domestic flight list for one leg: the search, the filter, the order, the
 * opened fares and the day. Found rows pass through computed values, first the filter, then the
 * ticked cabins, then the order, so each new answer flows into the list without touching what the
 * user has set. A change of day is the exception: it clears the filter, closes the fares and
 * starts the search again.
 */
import { actionBound, computed, makeObservable, observableRef } from 'mobx';
import type { AirSummary } from '@/booking/common/flights';
import type { FlightLegProps } from '@/booking/common/screenProps';
import { resetDate } from '@/booking/common/search/legEdits';
import type { LegSearchRequest } from '@/booking/common/search/request';
import { dayOf, daysLater, timeInChina } from '@/i18n/times';
import { getLegOfNum } from '../legs';
import { domesticSearch } from '../shopping/domesticSearch';
import { toCabins } from '../shopping/narrowing';
import { cabinFilter, flightFilters, screeningData, tickedCabins } from './filters';
import { FlightListStore } from './FlightListStore';
import { OpenFares } from './OpenFares';
import { sorted } from './sorting';

const isThere = (flight?: AirSummary) => !!flight;

/** The flights of one leg at home. An answer that comes while people choose undoes nothing. */
export class DomesticFlightListStore extends FlightListStore {
  /**
   * The request is a function because domesticFlight is assigned only later, in the constructor,
   * and replaced with each new day.
   */
  readonly run = domesticSearch(this.passProps, () => this.domesticFlight);
  readonly openFares = new OpenFares();
  /** The search for this leg alone. */
  domesticFlight: LegSearchRequest;

  constructor(passProps: FlightLegProps) {
    super(passProps, 'usual');
    this.domesticFlight = getLegOfNum(passProps.param, passProps.sequence);
    makeObservable<this, 'found' | 'narrow'>(this, {
      domesticFlight: observableRef,
      found: computed,
      flights: computed,
      narrow: computed,
      filterData: computed,
      addDays: actionBound,
      setDepartureDate: actionBound,
    });
  }

  /** Searches until the page closes. */
  start() {
    this.run.start();
    return () => this.run.stop();
  }

  private get found() {
    return this.run.found?.rows ?? [];
  }

  /** All that was searched for, whatever the filter hides. */
  get flights(): readonly AirSummary[] {
    const { berthType } = this.domesticFlight;
    return this.found.map(toCabins(berthType === 'ALL' ? undefined : [berthType])).filter(isThere);
  }

  protected filters() {
    return [...flightFilters(this.found), cabinFilter(this.domesticFlight.berthType)];
  }

  private get narrow() {
    // The cabin group is read by its place, so flightFilters has to yield exactly four groups
    // before it. With no filter set, the cabin searched for applies.
    const cabins = this.flightCondition[4] ?? cabinFilter(this.domesticFlight.berthType);
    return toCabins(tickedCabins(cabins));
  }

  get filterData(): readonly AirSummary[] {
    const allowed = this.found.filter((one) => screeningData(one, this.flightCondition));
    return sorted(allowed.map(this.narrow).filter(isThere), this.order);
  }

  protected override showAnew() {
    super.showAnew();
    this.openFares.closeAll();
  }

  get day() {
    return this.domesticFlight.departureDates[0]!;
  }

  /** Nobody leaves before today, or before the leg that comes first. */
  get firstDay() {
    const { param, sequence } = this.passProps;
    return sequence ? param.departureDates[sequence - 1]! : dayOf(timeInChina());
  }

  addDays(days: number) {
    this.setDepartureDate(daysLater(this.day, days));
  }

  /** Looks for the flights of another day; the days of later legs make way. */
  setDepartureDate(day: string) {
    const { param, sequence } = this.passProps;
    // The new date must be in place before resetDate adjusts the later legs to it.
    param.departureDates = param.departureDates.map((one, leg) => (leg === sequence ? day : one));
    resetDate(param, sequence);
    // Only the reference is observed, so a new object is needed; changing the old one would notify
    // nobody.
    this.domesticFlight = { ...this.domesticFlight, departureDates: [day] };
    this.flightCondition = [];
    this.showAnew();
    this.run.start();
  }
}
