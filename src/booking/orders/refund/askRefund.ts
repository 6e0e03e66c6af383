/*
 * Marks a ticket as 'asking' while its request runs, then puts the amount, 'unknown' or 'missing'
 * in its place. That mark also keeps a second request for the same ticket from starting, and
 * closing the page aborts the one under way.
 */
import type { MergedPassenger } from '@/booking/common/trade/mergedTrade';
import type { FlightRefundChangeStore } from '@/booking/common/trade/refundChange';
import { Toast } from '@/components/Toast';
import type { Page } from '@/navigation';
import { answerOf, Refused, whyOf } from '@/net/answers';
import { number } from '@/net/shapes';
import { airlineRefund } from './requests';

/** Asks what comes back for a ticket. Without an answer it is not given back. */
export async function askRefund(
  store: FlightRefundChangeStore,
  ticket: MergedPassenger,
  page: Page | null,
) {
  if (page?.closed || store.airlineRefunds.get(ticket) === 'asking') return;
  store.setRefund(ticket, 'asking');
  const ending = new AbortController();
  const forget = page?.onClose(() => ending.abort());
  try {
    const reply = await answerOf((signal) => airlineRefund(ticket, signal), undefined, ending);
    const refund = number(reply.RefundFormDetail?.RefundInfo?.AirlineRefund);
    // A refund of 0 stays an amount, since `??` replaces null and undefined alone.
    store.setRefund(ticket, refund ?? 'unknown');
  } catch (error) {
    // The abort on closing lands here too.
    if (page?.closed) return;
    const isRefused = error instanceof Refused;
    store.setRefund(ticket, isRefused ? 'unknown' : 'missing');
    if (!isRefused) Toast.info(whyOf(error));
  } finally {
    forget?.();
  }
}
