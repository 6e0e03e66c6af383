import type { AirSummary } from '@/booking/common/flights';
import { verifyIntlPrice } from '@/booking/common/flights/verifyIntlPrice';
import { verifyPrice } from '@/booking/common/flights/verifyPrice';
import { bookingSettings } from '@/booking/common/settings';
import { Refused } from '@/net/answers';

const query = {
  officeIds: [bookingSettings.flightShoppingOfficeId],
  adultQty: 1,
  childQty: 1,
};

/** At home each flight has a price of its own, abroad all have one together. */
async function check(flights: readonly AirSummary[], isAbroad: boolean, signal: AbortSignal) {
  if (isAbroad) return [await verifyIntlPrice(query, flights, { signal, codes: flights.at(-1)! })];
  const checks = await Promise.all(flights.map((one) => verifyPrice(query, one, signal)));
  return checks.map(({ flight, ...more }) => ({ ...more, selectedFlights: [flight] }));
}

/** What chosen flights cost once a child comes along. Fails when they can't be had any more. */
export async function askChildFares(...chosen: Parameters<typeof check>) {
  const checks = await check(...chosen);
  const problem = checks.map((one) => one.problem).find(Boolean);
  if (problem) throw new Refused(problem);
  const { RawData, ReturnRawData } = checks.at(-1)!;
  return { flights: checks.flatMap((one) => one.selectedFlights), RawData, ReturnRawData };
}
