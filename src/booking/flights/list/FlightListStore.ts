import { computed, makeObservable } from 'mobx';
import type { AirSummary } from '@/booking/common/flights';
import type { FlightLegProps } from '@/booking/common/screenProps';
import type { SearchRun } from '@/booking/common/search/SearchRun';
import { SortedRows, type SortOrder } from '@/booking/common/search/SortedRows';
import type { LegOffers } from '../fares/LegOffers';
import type { Found } from '../shopping/shoppingSearch';

const NONE: readonly never[] = [];

/** The list of one leg, at home or abroad. */
export abstract class FlightListStore extends SortedRows implements LegOffers {
  abstract readonly run: Pick<
    SearchRun<unknown, unknown, Found>,
    'status' | 'failure' | 'found' | 'retry'
  >;
  abstract readonly flights: readonly AirSummary[];
  abstract override readonly filterData: readonly AirSummary[];

  constructor(
    readonly passProps: FlightLegProps,
    order: SortOrder,
  ) {
    super(order);
    makeObservable(this, { isFinish: computed });
  }

  get isFinish() {
    return this.run.status !== 'searching' && this.run.status !== 'growing';
  }

  get breachPolicy() {
    return this.run.found?.policy ?? NONE;
  }
}
