import { serviceCall } from './facade';
import type { AirportTable } from './records';
import { UtilFunc } from './UtilFunc';

const airports = serviceCall<{ List?: AirportTable[] }>('Base.ComparisonTable.Airports');

let asked: Promise<AirportTable[]> | undefined;

/**
 * The names of the airports, for the orders that only know their codes; empty when they cannot be
 * had. Asked for once, and again after a failure.
 */
export function loadAirports(): Promise<AirportTable[]> {
  asked ??= fetchAirports();
  return asked;
}

async function fetchAirports() {
  const reply = await airports({});
  if (reply?.List) UtilFunc.setAirportInfo(reply.List);
  else asked = undefined;
  return reply?.List ?? [];
}
