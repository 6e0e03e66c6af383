import { makeAutoObservable } from 'mobx';
import type { BundleOffer, SelectedPackage } from '@/booking/common/products/bundleOffers';
import { Loading } from '@/components/load/Loading';
import { dayOf, daysLater, timeInChina, type ServerTime } from '@/i18n/times';
import type { DatePriceEntry } from '@/pickers';
import { daysOnSale, packagesOnSale } from './onSale';

export interface OfferedPackage extends SelectedPackage {
  /** One of them is picked. */
  checked: boolean;
}

/** What was on offer when a choice was handed over: with it the page opens again as it was. */
export interface RecommendStore {
  travelProduct: BundleOffer;
  salesDayItems: readonly DatePriceEntry[];
  PPSalesUnits: readonly OfferedPackage[];
}

/** How many days are asked for at once, and how far the calendar reaches where no end is known. */
const DAYS = 8;
const YEAR = 365;

/** Which package of a travel product goes into the order, for which day, and how many. */
export class ProductRecommendationStore {
  /** Whose packages show. */
  day: string;
  readonly days: Loading<readonly DatePriceEntry[]>;
  readonly packages: Loading<readonly OfferedPackage[]>;
  private start: ServerTime;

  constructor(
    readonly travelProduct: BundleOffer,
    earlier?: RecommendStore,
  ) {
    const isSame = earlier?.travelProduct.ID === travelProduct.ID && earlier.PPSalesUnits.length;
    const known = isSame ? earlier : undefined;
    this.day = known?.PPSalesUnits[0]?.TravelDate ?? '';
    this.days = new Loading((signal) => this.loadDays(signal), known?.salesDayItems);
    this.packages = new Loading((signal) => this.loadPackages(signal), known?.PPSalesUnits);
    const fixed = { travelProduct: false, days: false, packages: false } as const;
    makeAutoObservable(this, fixed, { autoBind: true });
  }

  get salesDayItems() {
    return this.days.result ?? [];
  }

  get PPSalesUnits() {
    return this.packages.result ?? [];
  }

  get isLoading() {
    const awaited = this.salesDayItems.length ? this.packages : this.days;
    return !awaited.result && !awaited.failure;
  }

  /** Until the page closes. */
  open() {
    if (!this.days.result) this.getPPSalesUnitByCondition(this.firstDay);
    return this.clear;
  }

  /** From a day on, with the packages of the first one that is on sale. */
  getPPSalesUnitByCondition(start: ServerTime) {
    this.clear();
    this.start = start;
    void this.days.reload();
  }

  /** Of one day, whatever was asked for before. */
  getProductPricingByID(day: ServerTime) {
    this.packages.clear();
    this.day = dayOf(day);
    void this.packages.reload();
  }

  /** From now on, but not before it can be used: who lands in three weeks needs no ticket for today. */
  get firstDay(): ServerTime {
    const { EffectiveStart } = this.travelProduct;
    const now = timeInChina();
    return dayOf(EffectiveStart) > dayOf(now) ? EffectiveStart : now;
  }

  /** For a calendar: all days on which the product can be used. */
  getPPSalesUnits() {
    const { travelProduct, firstDay } = this;
    const end = travelProduct.EffectiveEnd || daysLater(firstDay, YEAR);
    return daysOnSale(travelProduct, firstDay, end);
  }

  private async loadDays(signal: AbortSignal) {
    const { travelProduct, start } = this;
    const days = await daysOnSale(travelProduct, start, daysLater(start, DAYS), signal);
    if (days[0] && !signal.aborted) this.getProductPricingByID(days[0].TravelDate);
    return days;
  }

  private async loadPackages(signal: AbortSignal) {
    const packages = await packagesOnSale(this.travelProduct, this.day, signal);
    return packages.map((one, place) => ({ ...one, checked: !place }));
  }

  private clear() {
    this.days.clear();
    this.packages.clear();
  }

  pick(picked: OfferedPackage, Qty = picked.Qty) {
    this.packages.edit((packages) =>
      packages.map((one) =>
        one === picked ? { ...one, Qty, checked: true } : { ...one, checked: false },
      ),
    );
  }

  /** What the order takes along. A choice that could not be looked at again stays. */
  get selected(): SelectedPackage | null {
    if (this.days.failure || this.packages.failure) return this.travelProduct.RecommendSelected;
    return this.PPSalesUnits.find(({ checked }) => checked) ?? null;
  }

  get snapshot(): RecommendStore {
    const { travelProduct, salesDayItems, PPSalesUnits } = this;
    return { travelProduct, salesDayItems, PPSalesUnits };
  }
}
