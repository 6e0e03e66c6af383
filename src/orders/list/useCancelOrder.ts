import { OrderState } from '@/booking/common/codes';
import type { SaleOrder } from '@/booking/common/orders';
import { useSubmit } from '@/components/load/useSubmit';
import { Toast } from '@/components/Toast';
import { locale } from '@/i18n/locale';
import { refusalOf } from '@/net/answers';
import { OrderInfo } from '@/net/services/OrderInfo';
import { Alert } from '@/platform/Alert';
import { salesOrderCancel } from './requests';

/**
 * Closes an order for good. When the answer got lost, now or at an earlier try that has this one
 * refused, the order itself tells whether it is closed.
 */
async function cancel({ TradeID, BookerID }: SaleOrder) {
  const reply = await salesOrderCancel({ SOShortNr: TradeID, OperatorUserCode: BookerID });
  if (reply && refusalOf(reply) === undefined) return reply;
  const found = await OrderInfo.getSimTrade({ TradeID, BookerID });
  const [first] = found?.Result?.Trade.Orders ?? [];
  return first?.StatusID === OrderState.cancelled ? { Code: 0 } : reply;
}

/** Has the booker confirm that he gives up an order, and cancels it. */
export function useCancelOrder(order: SaleOrder, onCancelled?: () => void) {
  const submit = useSubmit({ loading: locale.cancelOrder, expired: locale.timeOut });
  const confirmed = () =>
    void submit(
      () => cancel(order),
      () => {
        Toast.info(`${locale.orderNum}:${order.TradeID}${locale.canceled}`);
        onCancelled?.();
      },
    );
  return () =>
    Alert.alert(locale.remind, locale.isCancelApplication, [
      { text: locale.cancel, style: 'cancel' },
      { text: locale.ok, onPress: confirmed },
    ]);
}
