/*
 * Offers the actions on an order: changing or refunding tickets, deciding on its approval,
 * cancelling and paying. offeredTo chooses them from the viewer's role and the trade, and several
 * bars can show at once. A payment under way replaces them all.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { BarButton } from '@/booking/common/show/BarButton';
import { BottomBar } from '@/booking/common/show/BottomBar';
import { useCancelOrder } from '@/booking/common/order/useCancelOrder';
import { locale } from '@/i18n/locale';
import { usePage } from '@/navigation';
import { Payment } from '../pay/Payment';
import { offeredTo } from './operations/offered';
import { PayBar, PaymentUnderWay } from './operations/PayBar';
import { TicketsBar } from './operations/TicketsBar';
import { useDecision } from './operations/useDecision';
import type { OrderDetailStore } from './OrderDetailStore';

/** What can be done with an order, in a bar at the foot of its page. */
export const OrderOperations = observer(({ store }: { store: OrderDetailStore }) => {
  const { trade, order, isBooker, hasDecided, props } = store;
  const { OrderId, BookerID, LoginAccount, AccountNo, IsApproval = false, RefreshEvent } = props;
  const page = usePage();
  const [payment] = useState(() => new Payment(OrderId, order));
  // What follow() returns becomes the cleanup of the effect.
  useEffect(() => payment.follow(), [payment]);
  const decide = useDecision(store);
  const cancelOrder = useCancelOrder({ TradeID: OrderId, BookerID }, () => {
    RefreshEvent?.();
    // RefreshEvent is called even if the page has closed meanwhile; the order is reloaded only if
    // it hasn't, or if there is no page to ask.
    if (!page?.closed) void order.reloadBelow();
  });
  const toPayOrder = () => payment.pay(page, { LoginAccount, AccountNo });

  // Has to stay below the hooks, which React needs in the same order on every render, also before
  // the trade has come.
  if (!trade) return null;
  if (payment.isUnderWay) return <PaymentUnderWay />;
  // IsApproval comes from whoever opened the page and counts as false if left out; isBooker is
  // worked out from the accounts.
  const offered = offeredTo({ isBooker, isApprover: IsApproval, hasDecided }, trade);
  return (
    <>
      {(offered.change || offered.refund) && (
        <TicketsBar store={store} trade={trade} {...offered} />
      )}
      {offered.decide && (
        <BottomBar>
          <BarButton wide text={locale.refuseApproval} onPress={() => decide(false)} />
          <BarButton main wide text={locale.agreeApproval} onPress={() => decide(true)} />
        </BottomBar>
      )}
      {(offered.pay || offered.cancel) && (
        <PayBar
          amount={payment.due}
          onCancel={offered.cancel ? cancelOrder : undefined}
          onPay={offered.pay ? toPayOrder : undefined}
        />
      )}
    </>
  );
});
