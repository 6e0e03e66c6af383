/*
 * Leads from the form to the confirming page, and from there to a placed order. `useConfirming`
 * gives a handler that stops with an alert while the guests don't fit the search, and
 * `useOrdering` ties placing to what follows success.
 */
import { useOrderSucceeded } from '@/booking/common/form/useOrderSucceeded';
import { useNewOrder } from '@/booking/common/form/usePlacing';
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
    // Hands over the same store, not a copy, so the next page works with what was typed here.
    return page.push({
      component: screen('HotelOrderFillPage'),
      passProps: { ...props, store },
    });
  };
}

export const useOrdering = (store: HotelOrderStore) => useNewOrder(store, useOrderSucceeded(store));
