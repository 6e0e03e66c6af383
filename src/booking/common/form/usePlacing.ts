import { useSubmit } from '@/components/load/useSubmit';
import { Toast } from '@/components/Toast';
import { locale } from '@/i18n/locale';
import type { PlacedOrder } from '@/net/services/OrderInfo';
import { Alert } from '@/platform/Alert';
import type { BookingStore } from '../order/BookingStore';
import { tellFate } from '../order/sent/tellFate';
import type { Submission } from '../order/submission';

interface Placing {
  /** Such as "改签": whoever has left reads under this name when it has failed. */
  name: string;
  send: () => Promise<Submission>;
  /** Runs while the page is on top; with a further press again, as nothing is ordered twice. */
  onPlaced: (order: PlacedOrder) => void;
  /** For whoever has left. */
  tellElsewhere: (submission: Submission) => void;
}

/**
 * For the button with which a form goes out: says why it was refused, and leaves all as it was entered. What
 * an earlier press has sent is waited for.
 */
function usePlacing({ name, send, onPlaced, tellElsewhere }: Placing) {
  const submit = useSubmit(name, { loading: locale.loading, limitSeconds: Infinity });
  const read = (title: string, message: string, next?: () => void) =>
    Alert.alert(title, message, [{ text: locale.booking_determine, onPress: next }]);
  const tell = (submission: Submission) => {
    if (submission.status === 'asked again') return undefined;
    if (submission.status === 'unknown')
      return read(locale.booking_fateUnknown, locale.booking_fateWillBeTold);
    if (submission.status === 'refused') return read(submission.title, submission.message);
    const { order, note } = submission;
    return note ? read('', note, () => onPlaced(order)) : onPlaced(order);
  };
  return () => void submit(send, tell, tellElsewhere);
}

/** For the last step of a new order. */
export const useNewOrder = (store: BookingStore, onPlaced: Placing['onPlaced']) =>
  usePlacing({
    name: locale.booking_submitOrder,
    send: () => store.submit(),
    onPlaced,
    tellElsewhere: (submission) => tellFate(submission, store.sent?.record),
  });

/** For tickets that are exchanged; `done` is what whoever has left reads after a success. */
export const useExchange = ({
  done,
  ...placing
}: Omit<Placing, 'tellElsewhere'> & { done: string }) =>
  usePlacing({
    ...placing,
    tellElsewhere: (submission) =>
      Toast.aside(
        submission.status === 'refused'
          ? [placing.name, submission.title || submission.message].join(locale.state_colon)
          : done,
      ),
  });
