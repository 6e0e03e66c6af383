import { useState } from 'react';
import { Change, joined } from '@/components/load/Change';
import { useSubmit } from '@/components/load/useSubmit';
import { Toast } from '@/components/Toast';
import { locale } from '@/i18n/locale';
import { answerOf } from '@/net/answers';
import { OrderInfo } from '@/net/services/OrderInfo';
import type { Trade } from '@/net/services/Trade';
import { Alert } from '@/platform/Alert';
import { OrderState } from '../codes';
import { salesOrderCancel } from './requests';

/**
 * Who may cancel an order: its booker, as long as the server says so. That is until it is paid or issued;
 * advisers are not told, and cannot.
 */
export const mayCancel = ({ IsAllowClose }: { IsAllowClose?: boolean }) => !!IsAllowClose;

type Closed = Pick<Trade, 'TradeID' | 'BookerID'>;

/** What became of an order that was to be closed: the order itself tells. */
async function findCancelled({ TradeID, BookerID }: Closed) {
  const { Result } = await answerOf(() => OrderInfo.getSimTrade({ TradeID, BookerID }));
  return Result.Trade.Orders[0]?.StatusID === OrderState.cancelled ? {} : undefined;
}

/** Has the booker confirm that he gives up an order, and cancels it. */
export function useCancelOrder(order: Closed, onCancelled?: () => void) {
  const { TradeID, BookerID } = order;
  const [closing] = useState(() => new Change());
  const submit = useSubmit(locale.cancelOrder, {
    loading: locale.cancelOrder,
    expired: locale.timeOut,
  });
  const cancel = () => salesOrderCancel({ SOShortNr: TradeID, OperatorUserCode: BookerID });
  const confirmed = () =>
    void submit(
      () =>
        joined(`cancel ${TradeID}`, () => closing.run<object>(cancel, () => findCancelled(order))),
      () => {
        Toast.info(`${locale.orderNum}:${TradeID}${locale.canceled}`);
        onCancelled?.();
      },
      onCancelled,
    );
  return () =>
    Alert.alert(locale.remind, locale.isCancelApplication, [
      { text: locale.cancel, style: 'cancel' },
      { text: locale.ok, onPress: confirmed },
    ]);
}
