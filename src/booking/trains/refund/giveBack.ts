import { giveBackTickets } from '@/booking/common/trade/giveBack';
import { firstNumber, isDerived } from '@/booking/common/trade/mergedTrade';
import type { TrainRefundChangeStore, TrainTicket } from '@/booking/common/trade/refundChange';
import { locale } from '@/i18n/locale';
import { restCall } from '@/net/facade';
import { accepted, tellAt, type VendorAnswer } from '../railway';

/** The vendor takes names for those that have no number. */
const certificateTypes = (): Partial<Record<string, number | string>> => ({
  ID: 2,
  13: 3,
  12: 4,
  PP: 5,
  10: locale.militaryCard,
  11: locale.reentryPermit,
});

/** The tickets of one product order; the vendor knows them by the order that was booked first. */
function refundRequest(
  { orderDetail, list }: TrainRefundChangeStore,
  tickets: readonly TrainTicket[],
) {
  const { OrderID } = tickets[0]!;
  const { Orders } = orderDetail.Trade;
  const booked = Orders.flatMap(({ parts }) => parts);
  const first = booked.find((one) => one.OrderID === firstNumber(OrderID)) ?? Orders[0]!;
  return {
    order_id: first.EurailP2P?.MiddleVendorOrderID ?? '',
    merchant_order_id: first.OrderID,
    comment: '火车票退款',
    refund_picture_url: null,
    refund_result_url: tellAt('RefundResult'),
    refund_type: tickets.length === list.length ? 'all' : 'part',
    refund_order_type: isDerived({ OrderID }) ? '3' : '1',
    refundinfo: tickets.map(({ Type, CertType, CertNr, Name }) => ({
      bx: 'false',
      ticket_type: Type === 'ADT' ? 0 : 1,
      id_type: certificateTypes()[CertType] ?? locale.other,
      user_ids: CertNr,
      user_name: Name,
    })),
  };
}

const refundTicket = restCall<VendorAnswer | null, ReturnType<typeof refundRequest>>(
  'Train.RefundTicketV2',
);

/** Gives back the tickets that are picked, with a request for each of their orders. */
export const giveBack = (store: TrainRefundChangeStore) =>
  giveBackTickets(store.orderDetail.Trade, store.picked, async (tickets) =>
    accepted(await refundTicket(refundRequest(store, tickets)), ({ Result }) => Result),
  );
