import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import type { AirSummary } from '@/booking/common/flights';
import { productsMultiSearch, type BundleOffer } from '@/booking/common/products/bundleOffers';
import { log } from '@/platform/log';

/** What tells the flights of a leg from all others on a page. */
export const wayKey = ({ No, Key }: Pick<AirSummary, 'No' | 'Key'>) => `${No}-${Key}`;

/** Which ways to fly show their flights, and what goes well with these. No answer closes them. */
export class OpenFlights {
  /** The one that was opened last, by its key. */
  last?: string = undefined;
  private opened: ReadonlySet<string> = new Set();
  private offers: ReadonlyMap<string, readonly BundleOffer[]> = new Map();
  private readonly asking = new Set<string>();
  private readonly ending = new AbortController();

  constructor() {
    makeAutoObservable<this, 'opened' | 'offers' | 'asking' | 'ending'>(
      this,
      { opened: observableRef, offers: observableRef, asking: false, ending: false },
      { autoBind: true },
    );
  }

  isOpen(way: AirSummary) {
    return this.opened.has(wayKey(way));
  }

  offersFor(way: AirSummary) {
    return this.offers.get(wayKey(way));
  }

  toggle(way: AirSummary) {
    const key = wayKey(way);
    const opened = new Set(this.opened);
    const isClosing = opened.delete(key);
    if (!isClosing) opened.add(key);
    this.opened = opened;
    this.last = isClosing ? undefined : key;
    // What was not found, or not answered, may be there by now.
    if (!isClosing && !this.offersFor(way)?.length) void this.load(way);
  }

  /** For a page that closes. */
  stop() {
    this.ending.abort();
  }

  private async load(way: AirSummary) {
    const key = wayKey(way);
    if (this.asking.has(key)) return;
    this.asking.add(key);
    try {
      const offers = await productsMultiSearch(way, this.ending.signal);
      runInAction(() => {
        this.offers = new Map(this.offers).set(key, offers);
      });
    } catch (error) {
      log.debug('No offers', error);
    } finally {
      this.asking.delete(key);
    }
  }
}
