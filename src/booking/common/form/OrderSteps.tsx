/*
 * Frames the two steps of an order: filling in the form, and seeing everything once more before it
 * goes out. Both show the same store, with `PlacedOrder` and the price bar below the cards.
 */
import { useState, type ReactNode } from 'react';
import type { HostProps } from '@/components/HostScreen';
import { useAskToLeave } from '@/components/useAskToLeave';
import { locale } from '@/i18n/locale';
import type { BookingStore } from '../order/BookingStore';
import type { PriceDetailItem } from '../show/PriceBar';
import { PaymentCard } from '../show/PaymentCard';
import { OrderBar, OrderFormPage } from './OrderFormPage';
import { PlacedOrder } from './PlacedOrder';
import { useFormCheck } from './useFormCheck';

interface Props extends HostProps {
  store: BookingStore & { readonly getDetailData: readonly PriceDetailItem[] };
  /**
   * The first step calls this through the form check, the last one straight from its button.
   */
  onNext: () => void;
  children: ReactNode;
}

/** The form of an order: goes on once nothing is missing in it. */
export function FillingStep({ store, navigator, onNext, children }: Props) {
  const { rows, press } = useFormCheck(store, onNext);
  // Kept from the first render, as later ones ignore the initial value: it is what changes are
  // measured against.
  const [untouched] = useState(() => store.entered);
  // A function, so that it can read the store when leaving comes up. An order on its way or an
  // unchanged form needs no question.
  useAskToLeave(() => !store.isOnItsWay && store.entered !== untouched);
  return (
    <OrderFormPage
      title={locale.booking_fill_in_information}
      navigator={navigator}
      rows={rows}
      bar={
        <>
          <PlacedOrder store={store} />
          <OrderBar store={store} onNext={press} />
        </>
      }
    >
      {children}
    </OrderFormPage>
  );
}

/** Everything once more, and on business how it is paid: from here the order goes out. */
export const LastStep = ({ store, navigator, children, ...bar }: Props & { lastText?: string }) => (
  <OrderFormPage
    title={locale.booking_confirmation_data}
    navigator={navigator}
    bar={
      <>
        <PlacedOrder store={store} />
        <OrderBar isLast store={store} {...bar} />
      </>
    }
  >
    {!store.param.isPrivate && <PaymentCard terms={store.business} />}
    {children}
  </OrderFormPage>
);
