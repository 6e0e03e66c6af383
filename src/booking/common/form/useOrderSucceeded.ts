import { useRef } from 'react';
import { Toast } from '@/components/Toast';
import { domain } from '@/globals';
import { locale } from '@/i18n/locale';
import { screen, usePage } from '@/navigation';
import type { PlacedOrder } from '@/net/services/OrderInfo';
import type { BookingStore } from '../order/BookingStore';

/** So long people read that it has worked. */
const READING_MS = 3000;

/** The mobile website's page of an order, which leads on to its payment. */
const pageOf = ({ SOShortNr }: PlacedOrder) =>
  `${domain}booking/ordersucceed?id=${encodeURIComponent(JSON.stringify([SOShortNr]))}`;

/** Shows an order that was placed: after a word about it the first time, and at once whenever he comes back. */
export function useOrderSucceeded({ isPlaced }: BookingStore) {
  const page = usePage()!;
  const isKnown = useRef(isPlaced);
  const open = (order: PlacedOrder) =>
    page.push({ component: screen('CustomWebView'), passProps: { url: pageOf(order) } });
  return (order: PlacedOrder) => {
    if (isKnown.current) return open(order);
    isKnown.current = true;
    const hide = Toast.progress(locale.booking_openingOrder);
    setTimeout(() => {
      hide();
      if (page.onTop) open(order);
      else Toast.aside(locale.booking_submit_order_successfully);
    }, READING_MS);
  };
}
