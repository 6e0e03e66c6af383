import { observable } from 'mobx';
import { loadAirData } from '@/reference';

const names = observable.box<ReadonlyMap<string, string>>(new Map(), { deep: false });

/** The table is large: it comes when the first flight is shown. */
export async function loadAirlineNames() {
  if (names.get().size) return;
  const { NewDataSet } = await loadAirData();
  const known = new Map<string, string>();
  for (const { carriercode, shortname = '' } of NewDataSet.AirDataList) {
    if (!known.has(carriercode)) known.set(carriercode, shortname);
  }
  names.set(known);
}

/** The short name by the code; empty while it is not known. */
export const airlineName = (code = '') => names.get().get(code) ?? '';
