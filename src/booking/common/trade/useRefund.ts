import { useSubmit } from '@/components/load/useSubmit';
import { Toast } from '@/components/Toast';
import { locale } from '@/i18n/locale';
import { usePage } from '@/navigation';
import { Refused } from '@/net/answers';
import { Alert } from '@/platform/Alert';
import { hasFailed, refundMessage, type RefundEnd } from './giveBack';
import type { MergedPassenger } from './mergedTrade';

interface Refund<Ticket> {
  /** Gives back the tickets that are picked. */
  send: () => Promise<readonly RefundEnd<Ticket>[]>;
  /** Some at least are given back. */
  onDone: (ends: readonly RefundEnd<Ticket>[]) => void;
  /** Those that are left can be tried again: whoever has read why stays with them. */
  staysForOthers?: boolean;
}

/** For the button that gives tickets back: says whose go back, and why others don't. */
export function useRefund<Ticket extends MergedPassenger>({
  send,
  onDone,
  staysForOthers,
}: Refund<Ticket>) {
  const page = usePage();
  const submit = useSubmit(locale.change_returnTicket, {
    loading: locale.loading,
    expired: locale.loadingFail,
  });
  const work = async () => {
    const ends = await send();
    if (ends.every(hasFailed)) throw new Refused(refundMessage(ends));
    onDone(ends);
    return ends;
  };
  const tell = (ends: readonly RefundEnd[]) => {
    const leave = () => {
      if (staysForOthers && ends.some(hasFailed)) return;
      // The tabs lie below everything.
      if (page?.onTop) page.navigator.popToTop();
    };
    Alert.alert(locale.remind, refundMessage(ends), [{ text: locale.ok, onPress: leave }]);
  };
  const tellElsewhere = (ends: readonly RefundEnd[]) => {
    if (ends.some(hasFailed)) Toast.aside(refundMessage(ends));
  };
  return () => void submit(work, tell, tellElsewhere);
}
