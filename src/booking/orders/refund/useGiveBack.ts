import { hasFailed, refundMessage, type RefundEnd } from '@/booking/common/trade/giveBack';
import type { FlightRefundChangeStore } from '@/booking/common/trade/refundChange';
import { useSubmit } from '@/components/load/useSubmit';
import { Toast } from '@/components/Toast';
import { locale } from '@/i18n/locale';
import { usePage } from '@/navigation';
import { Refused } from '@/net/answers';
import { Alert } from '@/platform/Alert';
import { askRefund } from './askRefund';
import { giveBack } from './giveBack';

/** Gives back the tickets that are picked, and says how it ended. Those that are left can be tried again. */
export function useGiveBack(store: FlightRefundChangeStore) {
  const page = usePage();
  const submit = useSubmit(locale.change_returnTicket, {
    loading: locale.loading,
    expired: locale.loadingFail,
  });

  const work = async () => {
    const ends = await giveBack(store);
    const failed = ends.filter(hasFailed);
    // What goes back may be another amount by now.
    failed
      .filter(({ error }) => error instanceof Refused)
      .flatMap(({ tickets }) => tickets)
      .forEach((ticket) => void askRefund(store, ticket, page));
    if (failed.length === ends.length) throw new Refused(refundMessage(ends));
    store.remove(ends.filter((end) => !hasFailed(end)).flatMap(({ tickets }) => tickets));
    return ends;
  };
  const tell = (ends: readonly RefundEnd[]) => {
    const leave = () => {
      // The tabs lie below everything.
      if (!ends.some(hasFailed) && page?.onTop) page.navigator.popToTop();
    };
    Alert.alert(locale.remind, refundMessage(ends), [{ text: locale.ok, onPress: leave }]);
  };
  const tellElsewhere = (ends: readonly RefundEnd[]) => {
    if (ends.some(hasFailed)) Toast.aside(refundMessage(ends));
  };
  return () => void submit(work, tell, tellElsewhere);
}
