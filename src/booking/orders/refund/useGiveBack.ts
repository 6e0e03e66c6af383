import { hasFailed } from '@/booking/common/trade/giveBack';
import type { FlightRefundChangeStore } from '@/booking/common/trade/refundChange';
import { useRefund } from '@/booking/common/trade/useRefund';
import { usePage } from '@/navigation';
import { Refused } from '@/net/answers';
import { askRefund } from './askRefund';
import { giveBack } from './giveBack';

/** Gives back the tickets that are picked, and keeps those for which that has failed. */
export function useGiveBack(store: FlightRefundChangeStore) {
  const page = usePage();
  const send = async () => {
    const ends = await giveBack(store);
    // What goes back may be another amount by now.
    ends
      .filter(({ error }) => error instanceof Refused)
      .flatMap(({ tickets }) => tickets)
      .forEach((ticket) => void askRefund(store, ticket, page));
    return ends;
  };
  return useRefund({
    send,
    onDone: (ends) => {
      store.remove(ends.filter((end) => !hasFailed(end)).flatMap(({ tickets }) => tickets));
      store.onGivenBack?.();
    },
    staysForOthers: true,
  });
}
