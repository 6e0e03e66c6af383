import { makeAutoObservable, observableRef } from 'mobx';
import type { HotelRate } from '../rates';
import { keyOf, placesOf, type RoomGroup } from './roomRows';

const NONE: readonly (readonly [place: string, HotelRate])[] = [];

/**
 * Which rates show below the kinds of room. An answer that comes meanwhile neither closes any nor moves a
 * rate that somebody is about to press: a cheaper one takes the place of that with the same terms.
 */
export class OpenRooms {
  /** The kind of room that was opened last. */
  last?: string = undefined;
  /** The places below each open one, in the order in which they were shown. */
  private open: ReadonlyMap<string, readonly string[]> = new Map();

  constructor() {
    makeAutoObservable<this, 'open'>(this, { open: observableRef }, { autoBind: true });
  }

  /** None while it is folded. */
  of(group: RoomGroup) {
    const shown = this.open.get(keyOf(group));
    if (!shown) return NONE;
    const rates = placesOf(group._RoomList);
    const order = new Set([...shown, ...rates.keys()]);
    return [...order].flatMap((place) => {
      const rate = rates.get(place);
      return rate ? [[place, rate] as const] : [];
    });
  }

  toggle(group: RoomGroup) {
    const key = keyOf(group);
    const open = new Map(this.open);
    const isOpen = open.delete(key);
    if (!isOpen) open.set(key, [...placesOf(group._RoomList).keys()]);
    this.last = isOpen ? undefined : key;
    this.open = open;
  }
}
