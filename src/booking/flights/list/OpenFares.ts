import { makeAutoObservable, observableRef } from 'mobx';
import type { AirSummary, Berth } from '@/booking/common/flights';
import { byPrice, codeOf, fareKey } from '../shopping/groupFlights';

/** The cheapest fare of each cabin, the airline's own economy fare and the full one. */
export function firstFares(fares: readonly Berth[]) {
  const cabins = new Set<string>();
  let choice = fares.filter(({ Cabin }) => !cabins.has(Cabin) && cabins.add(Cabin));
  const direct = fares.find(({ Cabin, AgencyCode }) => Cabin === 'Y' && AgencyCode === 'CZA');
  if (direct && !choice.includes(direct)) choice = [direct, ...choice].sort(byPrice);
  const full = fares.find(({ FlightCOS, AgencyCode }) => FlightCOS === 'Y' && AgencyCode === '1E');
  if (full && !choice.includes(full)) choice = [...choice, full].sort(byPrice);
  return choice;
}

/**
 * Which fares show below the flights of a list. An answer that comes meanwhile brings newer records, but
 * neither closes anything nor moves a fare that somebody is about to press.
 */
export class OpenFares {
  /** The flight that was opened last, by its code. */
  last?: string = undefined;
  private shown: ReadonlyMap<string, readonly string[]> = new Map();

  constructor() {
    makeAutoObservable<this, 'shown'>(this, { shown: observableRef }, { autoBind: true });
  }

  /** None while the flight is closed. */
  of(flight: AirSummary) {
    const shown = this.shown.get(codeOf(flight));
    if (!shown?.length) return [];
    const fares = new Map(flight.BerthList.map((fare) => [fareKey(fare), fare]));
    return shown.flatMap((key) => fares.get(key) ?? []);
  }

  toggle(flight: AirSummary) {
    this.show(flight, this.of(flight).length ? [] : firstFares(flight.BerthList));
  }

  /** The others join below those that show. */
  showAll(flight: AirSummary) {
    this.show(flight, [...new Set([...this.of(flight), ...flight.BerthList])]);
  }

  closeAll() {
    this.last = undefined;
    this.shown = new Map();
  }

  private show(flight: AirSummary, fares: readonly Berth[]) {
    this.last = fares.length ? codeOf(flight) : undefined;
    this.shown = new Map(this.shown).set(codeOf(flight), fares.map(fareKey));
  }
}
