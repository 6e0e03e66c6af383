import { when } from 'mobx';
import { useSubmit } from '@/components/load/useSubmit';
import { Toast } from '@/components/Toast';
import { locale } from '@/i18n/locale';
import type { PlacedOrder } from '@/net/services/OrderInfo';
import { Alert } from '@/platform/Alert';
import type { BookingStore } from '../order/BookingStore';
import type { Submission } from '../order/submission';

interface Placing {
  /** Such as "提交订单": whoever has left reads under this name when it has failed. */
  name: string;
  /** What whoever has left reads after a success. */
  done: string;
  send: () => Promise<Submission | undefined>;
  /** Runs while the page is on top; with a further press again, as nothing is ordered twice. */
  onPlaced: (order: PlacedOrder) => void;
}

/**
 * For the button with which a form goes out: says why it was refused, and leaves all as it was entered. What
 * an earlier press has sent is waited for.
 */
export function usePlacing(store: BookingStore, { name, done, send, onPlaced }: Placing) {
  const submit = useSubmit(name, { loading: locale.loading, limitSeconds: Infinity });
  const work = async () => {
    await when(() => !store.submitting);
    return (await send()) ?? null;
  };
  const tell = (submission: Submission) => {
    if (submission.status === 'refused')
      return Alert.alert(submission.title, submission.message, [
        { text: locale.booking_determine },
      ]);
    const { order, note } = submission;
    if (!note) return onPlaced(order);
    return Alert.alert('', note, [
      { text: locale.booking_determine, onPress: () => onPlaced(order) },
    ]);
  };
  const tellElsewhere = (submission: Submission) =>
    Toast.aside(
      submission.status === 'refused'
        ? [name, submission.title || submission.message].join(locale.state_colon)
        : done,
    );
  return () => void submit(work, tell, tellElsewhere);
}

/** For the last step of a new order. */
export const useNewOrder = (store: BookingStore, onPlaced: Placing['onPlaced']) =>
  usePlacing(store, {
    name: locale.booking_submitOrder,
    done: locale.booking_submit_order_successfully,
    send: () => store.submit(),
    onPlaced,
  });
