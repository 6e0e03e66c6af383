import { makeAutoObservable, observableRef } from 'mobx';
import type { AirSummary, FlightSearchRequest } from '@/booking/common/flights';
import type { FlightLegProps } from '@/booking/common/screens';
import type { FilterMenuNode } from '@/components/filter';
import { dayOf, daysLater, timeInChina } from '@/i18n/times';
import type { LegOffers } from '../fares/LegOffers';
import { getLegOfNum, resetDate } from '../legs';
import { domesticSearch } from '../shopping/domesticSearch';
import { toCabins } from '../shopping/narrowing';
import { cabinFilter, flightFilters, screeningData, tickedCabins, withTicksOf } from './filters';
import { OpenFares } from './OpenFares';
import { sorted, type SortOrder } from './sorting';

const NONE: readonly never[] = [];
const isThere = (flight?: AirSummary) => !!flight;

/** The flights of one leg at home. An answer that comes while people choose undoes nothing. */
export class DomesticFlightListStore implements LegOffers {
  readonly run: ReturnType<typeof domesticSearch>;
  readonly openFares = new OpenFares();
  /** The search for this leg alone. */
  domesticFlight: FlightSearchRequest;
  /** The filter that was confirmed last. */
  flightCondition: readonly FilterMenuNode[] = NONE;
  order: SortOrder = 'usual';
  isLowToHight = true;
  isEarlyToLate = false;
  /** Grows when people ask for something else to be shown, which they see from its beginning. */
  view = 0;

  constructor(readonly passProps: FlightLegProps) {
    this.domesticFlight = getLegOfNum(passProps.param, passProps.sequence);
    this.run = domesticSearch(passProps, () => this.domesticFlight);
    makeAutoObservable(
      this,
      {
        run: false,
        openFares: false,
        passProps: false,
        domesticFlight: observableRef,
        flightCondition: observableRef,
      },
      { autoBind: true },
    );
  }

  /** Searches until the page closes. */
  start() {
    this.run.start();
    return () => this.run.stop();
  }

  private get found() {
    return this.run.found?.rows ?? NONE;
  }

  /** Nothing more comes. */
  get isFinish() {
    return this.run.status !== 'searching' && this.run.status !== 'growing';
  }

  get breachPolicy() {
    return this.run.found?.policy ?? NONE;
  }

  /** All that was searched for, whatever the filter hides. */
  get flights(): readonly AirSummary[] {
    const { berthType } = this.domesticFlight;
    return this.found.map(toCabins(berthType === 'ALL' ? undefined : [berthType])).filter(isThere);
  }

  /** The filter as its popup shows it: with the ticks that count, and all that can be ticked by now. */
  getFlightCondition() {
    const groups = [...flightFilters(this.found), cabinFilter(this.domesticFlight.berthType)];
    return this.flightCondition.length ? withTicksOf(this.flightCondition, groups) : groups;
  }

  private get narrow() {
    const cabins = this.flightCondition[4] ?? cabinFilter(this.domesticFlight.berthType);
    return toCabins(tickedCabins(cabins));
  }

  /** What shows, in its order. */
  get filterData(): readonly AirSummary[] {
    const allowed = this.found.filter((one) => screeningData(one, this.flightCondition));
    return sorted(allowed.map(this.narrow).filter(isThere), this.order);
  }

  execSifteData(condition: readonly FilterMenuNode[]) {
    this.flightCondition = condition;
    this.showAnew();
  }

  orderByPrice() {
    this.sort(this.isLowToHight ? 'dearest' : 'cheapest');
    this.isLowToHight = !this.isLowToHight;
  }

  orderByDepartureDate() {
    this.sort(this.isEarlyToLate ? 'latest' : 'earliest');
    this.isEarlyToLate = !this.isEarlyToLate;
  }

  private sort(order: SortOrder) {
    this.order = order;
    this.showAnew();
  }

  private showAnew() {
    this.view++;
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
    param.departureDates = param.departureDates.map((one, leg) => (leg === sequence ? day : one));
    resetDate(param, sequence);
    this.domesticFlight = { ...this.domesticFlight, departureDates: [day] };
    this.flightCondition = NONE;
    this.showAnew();
    this.run.start();
  }
}
