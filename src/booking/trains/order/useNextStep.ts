/*
 * Provides what the main button does in each step of a train order: check the form and go on,
 * place the order, or ask for a change. Each hook takes the current page while rendering and
 * returns what the step runs later. A new order goes through `useConfirming` and then
 * `useOrdering` with the same store; a change needs only `useChanging`.
 */
import { useRef } from 'react';
import { useExchange, useNewOrder } from '@/booking/common/form/usePlacing';
import { hasRoomOnTrain } from '@/booking/common/travellers/trainLimit';
import { locale } from '@/i18n/locale';
import { screen, usePage } from '@/navigation';
import { Alert } from '@/platform/Alert';
import type { TrainOrderProps } from '../pages';
import { orderProblem } from './orderProblem';
import type { TrainBookingStore } from './TrainBookingStore';

/** From the form to the page that shows everything once more. */
export function useConfirming(props: TrainOrderProps, store: TrainBookingStore) {
  const page = usePage()!;
  return () => {
    // Problems with the travellers or the seats left are told first, and the form stays open.
    const problem = orderProblem(store);
    if (problem) return Alert.alert(problem);
    // The count leaves out the last traveller, so five people ask with 4: is there room for one
    // more?
    if (!hasRoomOnTrain(store.travellers.length - 1)) return undefined;
    return page.push({
      component: screen('TrainOrderFillPage'),
      passProps: { ...props, store },
    });
  };
}

export function useOrdering(store: TrainBookingStore) {
  const page = usePage()!;
  // Starts as true where the store's order was already placed when this step opened. It is a ref
  // because a change of it needs no new rendering.
  const isKnown = useRef(store.isPlaced);
  return useNewOrder(store, ({ SOShortNr }) => {
    // Read before it is set, so the first result of a new order is not marked as shown again, but
    // each later one is.
    const isShownAgain = isKnown.current;
    isKnown.current = true;
    page.push({
      component: screen('BookingResultPage'),
      passProps: {
        bookStateInfo: {
          PaymentMethodID: store.business.info.PaymentMethodID,
          BookStateID: 1,
          BookState: locale.booking_submit_order_successfully,
          OrderNum: SOShortNr,
          TotalAmount: store.billed,
          CustomerApproveStatusID: store.approval.CustomerApproveStatusID,
        },
        notice: store.notice,
        isShownAgain,
      },
    });
  });
}

/** Tickets are asked for in place of these. What becomes of them shows in their order. */
export function useChanging(store: TrainBookingStore) {
  const page = usePage()!;
  return useExchange({
    name: locale.change_changeTicket,
    done: locale.change_asked,
    send: () => store.exchange(),
    // The message may be confirmed after the user has moved on, so the stack is cleared only while
    // this page is still on top.
    onPlaced: () =>
      Alert.alert('', locale.change_asked, [
        { text: locale.confirm, onPress: () => page.onTop && page.navigator.popToTop() },
      ]),
  });
}
