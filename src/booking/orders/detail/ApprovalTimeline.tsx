import { compareShallow, reaction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { OrderState } from '@/booking/common/codes';
import { fetchApproveRouting } from '@/booking/common/order/approvalRoute';
import { approvalAnew } from '@/booking/common/order/approvalAnew';
import { ApproverNotice, openNotice } from '@/booking/common/order/ApproverNotice';
import { ApprovalSteps } from '@/components/ApprovalSteps';
import { Card } from '@/components/Card';
import { Loading } from '@/components/load/Loading';
import { RetryLine } from '@/components/RetryLine';
import { TEXT } from '@/components/theme';
import { locale } from '@/i18n/locale';
import { minutesBetween, timeInChina } from '@/i18n/times';
import { Text } from '@/platform/Text';
import { approvalSteps } from './approval/steps';
import type { OrderDetailStore } from './OrderDetailStore';

const stateOf = ({ trade }: OrderDetailStore) => trade?.Orders[0]?.StatusID;

const noticeOf = ({ trade, isBooker }: OrderDetailStore) =>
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

/** Changes whenever somebody may have been asked, or has decided. */
function progressOf(store: OrderDetailStore) {
  const state = stateOf(store);
  const isOpen = state === OrderState.awaitingApproval;
  return [state, store.hasDecided, isOpen && store.trade, noticeOf(store)];
}

/** How far the approval of an order is. It joins the order once it has come itself. */
export const ApprovalTimeline = observer<{ store: OrderDetailStore }>(({ store }) => {
  const { trade, user } = store;
  const [route] = useState(
    () =>
      new Loading(async (signal) => (store.trade ? fetchApproveRouting(store.trade, signal) : [])),
  );
  useEffect(() => {
    const stop = reaction(
      () => progressOf(store),
      () => void route.reloadBelow(),
      {
        fireImmediately: true,
        equals: compareShallow,
      },
    );
    return () => {
      stop();
      route.clear();
    };
  }, [store, route]);

  if (!trade || stateOf(store) === OrderState.cancelled) return null;
  const notice = noticeOf(store);
  if (notice && !route.result?.length) return <Untold notice={notice} />;
  if (route.result?.length === 0) return <Forgotten store={store} />;
  if (route.failure)
    return (
      <Card>
        <RetryLine message={locale.booking_noRoute} onRetry={() => void route.reload()} />
      </Card>
    );
  if (!route.result) return null;
  return (
    <Card>
      <ApprovalSteps steps={approvalSteps(trade, route.result, user?.Account, timeInChina())} />
    </Card>
  );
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
