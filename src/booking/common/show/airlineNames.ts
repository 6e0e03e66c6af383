import { observable, runInAction } from 'mobx';
import { useEffect } from 'react';
import { log } from '@/platform/log';
import { loadAirData } from '@/reference';
import type { LegCardData } from './FlightLegCard';

const names = observable.box<ReadonlyMap<string, string>>(new Map(), { deep: false });

/** The table is large: it comes when the first flight is shown. */
export async function loadAirlineNames() {
  if (names.get().size) return;
  const { NewDataSet } = await loadAirData();
  const known = new Map<string, string>();
  for (const { carriercode, shortname = '' } of NewDataSet.AirDataList) {
    if (!known.has(carriercode)) known.set(carriercode, shortname);
  }
  runInAction(() => names.set(known));
}

/** The short name by the code; empty while it is not known. */
export const airlineName = (code = '') => names.get().get(code) ?? '';

/** For whoever shows flights of an order. Until the names have come the codes tell enough. */
export const useAirlineNames = (isShown = true) =>
  useEffect(() => {
    if (isShown) loadAirlineNames().catch((error: unknown) => log.debug('No airlines', error));
  }, [isShown]);

export const withAirlineNames = (leg: LegCardData): LegCardData => ({
  ...leg,
  list: leg.list.map((one) => ({
    ...one,
    MarketingAirlineName: airlineName(one.MarketingAirline),
  })),
});
