import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { OrderState } from '@/booking/common/codes';
import { approvalAnew } from '@/booking/common/order/approvalAnew';
import { ApproverNotice, openNotice } from '@/booking/common/order/ApproverNotice';
import { Card } from '@/components/Card';
import { RetryLine } from '@/components/RetryLine';
import { TEXT } from '@/components/theme';
import { locale } from '@/i18n/locale';
import { minutesBetween, timeInChina } from '@/i18n/times';
import { Text } from '@/platform/Text';
import type { OrderDetailStore } from './OrderDetailStore';

export const noticeOf = ({ trade, isBooker }: OrderDetailStore) =>
  trade && isBooker ? openNotice(trade.TradeID) : undefined;

/** So long the device that has placed an order has to name its approvers. */
const OTHERS_MINUTES = 3;

/**
 * For an order that waits for approvers who never heard of it, although no device sees to that: its booker
 * can. They are worked out anew.
 */
function forgottenNotice({ trade, user, isBooker }: OrderDetailStore) {
  if (!trade || !user || !isBooker) return undefined;
  const isLate = (minutesBetween(trade.CreateTime, timeInChina()) ?? 0) >= OTHERS_MINUTES;
  if (!isLate || trade.Orders[0]?.StatusID !== OrderState.awaitingApproval) return undefined;
  const order = { SOShortNr: trade.TradeID, ID: trade.InnerID.ID };
  return new ApproverNotice(user, order, () => approvalAnew(trade, user), 'failed');
}

/** Above an order that waits for approvers who don't know of it. */
export const UntoldApprovers = observer<{ store: OrderDetailStore }>(({ store }) => {
  const { trade, route } = store;
  if (!trade || route.result?.length || trade.Orders[0]?.StatusID === OrderState.cancelled)
    return null;
  const notice = noticeOf(store);
  if (notice) return <Untold notice={notice} />;
  return route.result && <Forgotten store={store} />;
});

/** Offered as soon as it is certain that nobody else sees to it. */
const Forgotten = ({ store }: { store: OrderDetailStore }) => {
  const [notice, setNotice] = useState(() => forgottenNotice(store));
  useEffect(() => {
    if (notice) return undefined;
    const timer = setInterval(() => setNotice(forgottenNotice(store)), 10_000);
    return () => clearInterval(timer);
  }, [notice, store]);
  return notice ? <Untold notice={notice} /> : null;
};

/** Nobody is asked yet: the booker can see to it. */
const Untold = observer(({ notice: { telling, problem, tell } }: { notice: ApproverNotice }) => (
  <Card>
    {telling === 'failed' ? (
      <RetryLine
        message={[locale.booking_approversNotTold, problem]
          .filter(Boolean)
          .join(locale.state_colon)}
        action={locale.booking_tellAgain}
        onRetry={() => void tell()}
      />
    ) : (
      <Text role="status" style={TEXT.body}>
        {locale.booking_tellingApprovers}
      </Text>
    )}
  </Card>
));
