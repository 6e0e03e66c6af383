import type { Dayjs } from 'dayjs';
import { makeAutoObservable, observableRef } from 'mobx';
import type { Page } from '@/navigation';
import { changeDays, disableOutside, monthsBetween, type DateValue } from './days';

/** What a product costs on a day. */
export interface DatePriceEntry {
  /** Local midnight, as "2027-01-31T00:00:00". */
  TravelDate: string;
  SalesPrice: number;
  StockQty: number;
}

export interface CalendarOptions {
  /** The first and the last day to choose from. */
  minDate?: DateValue;
  maxDate?: DateValue;
  /** There is no way back: one day is all that is asked for. */
  disabled: boolean;
  /** Gets local days as "2027-01-31", and null where there is no way back. */
  callback: (departure: string, back: string | null) => void;
  getData?: () => Promise<readonly DatePriceEntry[] | null | undefined>;
}

const textOf = (day: Dayjs) => day.format('YYYY-MM-DD');

/** One day, or the days of a journey there and back. */
export class CalendarStore {
  depDate: Dayjs | null = null;
  arrDate: Dayjs | null = null;
  private prices: readonly DatePriceEntry[] = [];

  constructor(
    private readonly options: CalendarOptions,
    private readonly page: Page,
  ) {
    makeAutoObservable<this, 'options' | 'page' | 'prices'>(
      this,
      { options: false, page: false, prices: observableRef },
      { autoBind: true },
    );
  }

  /** Whether the day of the way back comes next. */
  get isReturning() {
    return !this.options.disabled && this.depDate !== null;
  }

  private get months() {
    return monthsBetween(this.options.minDate, this.options.maxDate);
  }

  private get pricedMonths() {
    const prices = new Map(this.prices.map((entry) => [entry.TravelDate, entry]));
    if (!prices.size) return this.months;
    return changeDays(this.months, ({ date, disabled }) => {
      const entry = !disabled && prices.get(date.format('YYYY-MM-DDTHH:mm:ss'));
      return entry && { salesPrice: entry.SalesPrice, stockQty: entry.StockQty };
    });
  }

  get rows() {
    const { depDate, arrDate, isReturning, pricedMonths } = this;
    if (!depDate) return pricedMonths;
    const open = isReturning ? disableOutside(pricedMonths, depDate) : pricedMonths;
    return changeDays(open, ({ date }) => [depDate, arrDate].includes(date) && { chosen: true });
  }

  choose(date: Dayjs) {
    if (!this.page.onTop) return;
    if (!this.isReturning) {
      this.depDate = date;
      if (this.options.disabled) this.handOver(date, null);
    } else {
      this.arrDate = date;
      this.handOver(this.depDate!, date);
    }
  }

  restart() {
    if (!this.page.onTop) return;
    this.depDate = null;
    void this.loadPrices();
  }

  /** Without prices the days can be chosen all the same. */
  async loadPrices() {
    this.showPrices(await this.options.getData?.().catch(() => null));
  }

  private showPrices(prices?: readonly DatePriceEntry[] | null) {
    if (prices) this.prices = prices;
  }

  private handOver(departure: Dayjs, back: Dayjs | null) {
    this.options.callback(textOf(departure), back && textOf(back));
    this.page.pop();
  }
}
