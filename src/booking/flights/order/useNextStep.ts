/*
 * Gives the order form its steps: confirming, ordering and asking for changed tickets. Each hook
 * returns a handler that checks first and then goes on, stops with a message or asks the user.
 * They work on the same `FlightOrderStore`, which confirming also passes to the page it opens, so
 * that nothing has to be entered or loaded again.
 */
import { useOrderSucceeded } from '@/booking/common/form/useOrderSucceeded';
import { useExchange, useNewOrder } from '@/booking/common/form/usePlacing';
import type { ChangedOrder, FlightOrderProps } from '@/booking/common/screenProps';
import { useAsk } from '@/components/load/useSubmit';
import { locale } from '@/i18n/locale';
import { screen, usePage } from '@/navigation';
import { Alert } from '@/platform/Alert';
import type { FlightOrderStore } from './FlightOrderStore';
import { missedFlights } from './missedFlights';
import { orderProblem } from './orderProblem';

/** From the form to the page that shows everything once more, at the price that is paid. */
export function useConfirming(props: FlightOrderProps, store: FlightOrderStore) {
  const page = usePage()!;
  const check = useAsk({ loading: locale.flights_checkingPrice });
  const goOn = () => {
    // `sequence` goes up by one with each page opened, starting at 1 where there was none.
    const { sequence = 0, ...order } = props;
    const passProps = { ...order, sequence: sequence + 1, store };
    page.push({ component: screen('FlightOrderPage'), passProps });
  };
  // Problems with the travellers come first, as finding them needs no request. Fares for children
  // are asked for just where the store lacks them, and `goOn` then waits for the answer.
  return () => {
    const problem = orderProblem(store, props.param);
    if (problem) return Alert.alert(problem);
    if (!store.lacksChildFares) return goOn();
    return void check((signal) => store.checkChildFares(signal), goOn);
  };
}

/**
 * Cancelling has no handler, so the question closes and nothing is sent.
 */
const goOnAfter = (question: string, goOn: () => void) =>
  Alert.alert('', question, [
    { text: locale.booking_cancel, style: 'cancel' },
    { text: locale.booking_determine, onPress: goOn },
  ]);

/** The order goes out, unless somebody has booked these flights for the same people already. */
export function useOrdering(store: FlightOrderStore) {
  const place = useNewOrder(store, useOrderSucceeded(store));
  const askFirst = (question: string) => goOnAfter(question, place);
  const check = useAsk({
    loading: locale.loading,
    // Not knowing about earlier orders doesn't stop this one: when the check fails, the user
    // decides.
    tell: () => askFirst(locale.booking_bookedAlreadyUnknown),
  });
  return () =>
    void check(
      async (signal) => ({ orders: await store.checkPassengerJournal(signal) }),
      ({ orders }) => (orders.length ? askFirst(locale.booking_bookedAlready) : place()),
    );
}

/** Other tickets are asked for in place of these, also where they don't go with the rest of the journey. */
export function useChanging(store: FlightOrderStore, order: ChangedOrder) {
  const page = usePage()!;
  const place = useExchange({
    name: locale.change_changeTicket,
    done: locale.booking_changeAsked,
    send: () => store.updateSalesOrder(),
    // The result page is told what to show from here, with the number from the reply and the price
    // from the store.
    onPlaced: ({ SOShortNr }) =>
      page.push({
        component: screen('BookingResultPage'),
        passProps: {
          bookStateInfo: {
            PaymentMethodID: store.business.info.PaymentMethodID,
            BookStateID: 999,
            ToChange: true,
            BookState: locale.booking_changeAsked,
            OrderNum: SOShortNr,
            TotalAmount: store.getTotalPrice,
          },
        },
      }),
  });
  return () => {
    // The first chosen flight is the one compared. Each flight that would be missed gets a line of
    // its own below the question.
    const missed = missedFlights(order, store.selectedFlights[0]!);
    if (!missed.length) return place();
    return goOnAfter([locale.order_missesFlights, ...missed].join('\n'), place);
  };
}
