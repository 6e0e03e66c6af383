import { useLoading } from '@/components/load/Loading';
import { useReturn } from '@/navigation';
import type { BizAccountRecord } from '@/net/records';
import { useLatest } from '@/platform/useLatest';
import { fetchPending, fetchTrip } from './lookups';

export type Lookups = ReturnType<typeof useLookups>;

/** An employee's next trip and what waits for him: asked again whenever he comes back. */
export function useLookups(employee: BizAccountRecord) {
  const latest = useLatest(employee);
  const trip = useLoading((signal) => fetchTrip(latest.current, signal));
  const pending = useLoading((signal) => fetchPending(latest.current, signal));
  useReturn(() => {
    void trip.reload();
    void pending.reload();
  });
  return { trip, pending };
}
