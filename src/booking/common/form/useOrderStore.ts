import { useEffect, useState } from 'react';
import { analytics } from '@/net/Analytics';
import { bookingUser, type BookingUser } from '@/net/bookingUser';
import type { BookingForm } from '../order/BookingForm';

/** What the last step is given: all that was filled in, to be shown once more before it is sent. */
export interface Filled<Store> {
  store: Store;
}

/** The form of an order makes its store, unless nobody has signed in; the last step is given it. */
export function useOrderStore<Store extends BookingForm>(
  given: Store | undefined,
  make: (user: BookingUser) => Store,
) {
  const [store] = useState(() => {
    if (given) return given;
    const user = bookingUser();
    return user && make(user);
  });
  const isLast = !!given;
  // The form lies below the last step and goes on.
  useEffect(() => (isLast ? undefined : store?.start()), [store, isLast]);
  return store;
}

/** Tells the statistics which step somebody has come to. */
export const useStepView = (isLast: boolean) =>
  useEffect(() => {
    const AccessURL = isLast ? '订单确认页' : '填写订单资料页';
    analytics({ AccessURL, PageTypeCode: 'I', PageFunctionCode: 'OT' });
  }, [isLast]);
