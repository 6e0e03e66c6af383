/*
 * Asks for five independent lists and keeps each in an observable field, so that observers render
 * again as the answers come in. Every request goes through one private method, which passes on a
 * common abort signal, stores the answer under the field's name and logs a failure without passing
 * it on. A list that fails keeps what it had, which is empty at first. Closing aborts whatever is
 * still under way.
 */
import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import { bookingSettings } from '@/booking/common/settings';
import { log } from '@/platform/log';
import {
  fetchAds,
  fetchDestinations,
  fetchFlashSales,
  fetchPlans,
  fetchProducts,
  type Advertisement,
  type Destination,
  type FlashSale,
  type Plan,
  type Product,
} from './requests';

interface Feeds {
  carouselData: readonly Advertisement[];
  secondKillLists: readonly FlashSale[];
  districtInfos: readonly Destination[];
  popularProducts: readonly Product[];
  travelFormulaInfos: readonly Plan[];
}

/** What the home page offers beside flights. What cannot be had is left out, and nobody misses it. */
export class HomeFeeds implements Feeds {
  carouselData: Feeds['carouselData'] = [];
  secondKillLists: Feeds['secondKillLists'] = [];
  districtInfos: Feeds['districtInfos'] = [];
  popularProducts: Feeds['popularProducts'] = [];
  travelFormulaInfos: Feeds['travelFormulaInfos'] = [];
  /**
   * One for all requests. It cannot be reset: after `close` the same object would hand out a
   * signal that is already aborted, so a page that opens again needs a new one.
   */
  private readonly ending = new AbortController();

  constructor() {
    // The lists are replaced as a whole and observed by reference: changing an element inside one
    // would notify nobody. The controller is no state to observe and is left out.
    makeAutoObservable<this, 'ending'>(
      this,
      {
        carouselData: observableRef,
        secondKillLists: observableRef,
        districtInfos: observableRef,
        popularProducts: observableRef,
        travelFormulaInfos: observableRef,
        ending: false,
      },
      { autoBind: true },
    );
  }

  /** All at once: none waits for another. */
  load() {
    // These promises may go unawaited because `fill` catches what its request throws.
    void this.getAdList();
    void this.getPopularDestination();
    void this.getCurrentPosition();
    void this.getTravelFormulaByCondition();
    void this.getSecondKillByCondition();
  }

  /** For a page that closes. */
  close() {
    this.ending.abort();
  }

  getAdList() {
    return this.fill('carouselData', fetchAds);
  }

  getPopularDestination() {
    return this.fill('districtInfos', fetchDestinations);
  }

  /** The same is popular wherever somebody is: nobody is asked for his position. */
  getCurrentPosition() {
    return this.getPopularProducts();
  }

  getPopularProducts() {
    return this.fill('popularProducts', fetchProducts);
  }

  getTravelFormulaByCondition(author = bookingSettings.defaultTravelPlanAuthor) {
    return this.fill('travelFormulaInfos', (signal) => fetchPlans(author, signal));
  }

  getSecondKillByCondition() {
    return this.fill('secondKillLists', fetchFlashSales);
  }

  /**
   * The name ties the request to its field: the types let through no answer that does not fit the
   * list it is stored in.
   */
  private async fill<Name extends keyof Feeds>(
    name: Name,
    ask: (signal: AbortSignal) => Promise<Feeds[Name]>,
  ) {
    try {
      const found = await ask(this.ending.signal);
      // After the `await` the code no longer runs inside the action that began it, so the change
      // needs one of its own.
      runInAction(() => Object.assign(this, { [name]: found }));
    } catch (error) {
      log.debug(`The home page goes without its ${name}`, error);
    }
  }
}
