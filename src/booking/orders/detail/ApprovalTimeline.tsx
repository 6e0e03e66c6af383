/*
 * Fetches the approval route of an order and draws its steps. A reaction loads the route on mount
 * and again whenever a value from progressOf changes; the card then renders from the trade and the
 * route, both held by the shared store.
 */
import { compareShallow, reaction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { OrderState } from '@/booking/common/codes';
import { ApprovalSteps } from '@/components/ApprovalSteps';
import { Card } from '@/components/Card';
import { RetryLine } from '@/components/RetryLine';
import { locale } from '@/i18n/locale';
import { timeInChina } from '@/i18n/times';
import { approvalSteps } from './approval/steps';
import type { OrderDetailStore } from './OrderDetailStore';
import { noticeOf } from './UntoldApprovers';

const stateOf = ({ trade }: OrderDetailStore) => trade?.Orders[0]?.StatusID;

/** Changes whenever somebody may have been asked, or has decided. */
function progressOf(store: OrderDetailStore) {
  const state = stateOf(store);
  const isOpen = state === OrderState.awaitingApproval;
  // While approval is awaited the trade itself counts, so each newly loaded one fetches the route
  // again even if the state is the same. In other states it is false, and a reload alone changes
  // nothing. The array is new each time, hence compareShallow.
  return [state, store.hasDecided, isOpen && store.trade, noticeOf(store)];
}

/** How far the approval of an order is. It joins the order once it has come itself. */
export const ApprovalTimeline = observer<{ store: OrderDetailStore }>(({ store }) => {
  const { trade, user, route } = store;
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
  // An open notice goes before the failure: UntoldApprovers has a card for it while there is no
  // route.
  if (route.failure && !noticeOf(store))
    return (
      <Card>
        <RetryLine message={locale.booking_noRoute} onRetry={() => void route.reload()} />
      </Card>
    );
  if (!route.result?.length) return null;
  return (
    <Card>
      <ApprovalSteps steps={approvalSteps(trade, route.result, user?.Account, timeInChina())} />
    </Card>
  );
});
