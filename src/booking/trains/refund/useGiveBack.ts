/*
 * Sends the picked tickets back and words the outcome: `work` collects the ends, `tell` shows them
 * in an alert that leads back to the tabs, and `tellElsewhere` uses a toast for failures only.
 */
import { hasFailed, refundMessage, type RefundEnd } from '@/booking/common/trade/giveBack';
import type { TrainRefundChangeStore } from '@/booking/common/trade/refundChange';
import { useSubmit } from '@/components/load/useSubmit';
import { Toast } from '@/components/Toast';
import { locale } from '@/i18n/locale';
import { usePage } from '@/navigation';
import { Refused } from '@/net/answers';
import { Alert } from '@/platform/Alert';
import { giveBack } from './giveBack';

/** Gives back the tickets that are picked, and says whose go back and whose don't. */
export function useGiveBack(store: TrainRefundChangeStore) {
  const page = usePage();
  const submit = useSubmit(locale.change_returnTicket, {
    loading: locale.loading,
    expired: locale.loadingFail,
  });
  const work = async () => {
    const ends = await giveBack(store);
    // A partial failure is still a result; only when no ticket went back does it throw. An empty
    // list counts too, as `every` holds for it.
    if (ends.every(hasFailed)) throw new Refused(refundMessage(ends));
    // Not reached after a total failure, so the choice stays for another try.
    store.unselect();
    return ends;
  };
  const tell = (ends: readonly RefundEnd[]) => {
    // The tabs lie below everything.
    const leave = () => page?.onTop && page.navigator.popToTop();
    Alert.alert(locale.remind, refundMessage(ends), [{ text: locale.ok, onPress: leave }]);
  };
  const tellElsewhere = (ends: readonly RefundEnd[]) => {
    if (ends.some(hasFailed)) Toast.aside(refundMessage(ends));
  };
  return () => void submit(work, tell, tellElsewhere);
}
