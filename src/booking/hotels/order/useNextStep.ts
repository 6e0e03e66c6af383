import { useOrderSucceeded } from '@/booking/common/form/useOrderSucceeded';
import { usePlacing } from '@/booking/common/form/usePlacing';
import { locale } from '@/i18n/locale';
import { screen, usePage } from '@/navigation';
import { Alert } from '@/platform/Alert';
import type { HotelOrderProps } from '../pages';
import type { HotelOrderStore } from './HotelOrderStore';
import { roomProblem } from './roomProblem';

/** From the form to the page that shows everything once more. */
export function useConfirming(props: HotelOrderProps, store: HotelOrderStore) {
  const page = usePage()!;
  return () => {
    const problem = roomProblem(store.occupants, store.occupantsQty, props.param);
    if (problem) return Alert.alert(problem);
    return page.push({
      component: screen('HotelOrderFillPage'),
      passProps: { ...props, store },
    });
  };
}

export function useOrdering(store: HotelOrderStore) {
  return usePlacing(store, {
    name: locale.booking_submitOrder,
    done: locale.booking_submit_order_successfully,
    send: () => store.submit(),
    onPlaced: useOrderSucceeded(store),
  });
}
